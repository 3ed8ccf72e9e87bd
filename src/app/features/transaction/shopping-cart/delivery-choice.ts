import { computed, inject, Injectable, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { parseJson, parseList } from '@core/data/json';
import { Choice } from '@core/forms/field';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { CartOptions } from './cart-options';
import { CartPayment } from './cart-payment';
import { CartVendor } from './cart-vendor';
import { DeliveryAlerts } from './delivery-alerts';
import {
  deliveryNames,
  firstService,
  fixedNames,
  hasDeliveryField,
  isKnownService,
  offeredServices,
  SelectedServices,
} from './delivery-services';
import { Inquiry } from './inquiry';

/** Which service takes the goods to the buyer. */
@Injectable()
export class DeliveryChoice {
  private readonly alerts = inject(DeliveryAlerts);
  private readonly buyer = inject(CartBuyer);
  private readonly cartOptions = inject(CartOptions);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly payment = inject(CartPayment);
  private readonly services = inject(ApiService);
  private readonly vendor = inject(CartVendor);
  private readonly names = uiTexts(deliveryNames);

  /** A school may do without deliveries where the client doesn't. */
  private readonly switches = {
    isOn: (option: string) =>
      option === 'no_delivery_enabled'
        ? this.cartOptions.getOption(option) === 'YES'
        : this.options.isOn(option),
  };
  private readonly selection = computed<SelectedServices>(
    () =>
      parseJson<SelectedServices>(this.vendor.getCourierOption('rajaongkir_selected_services')) ?? {
        jne: true,
        tiki: true,
        pos: true,
      },
  );

  /** Any word hands the list over to the back-end, and no switch counts any more. */
  private readonly isListed = computed(() => Boolean(this.options.getOption('order_delivery')));
  /** Absent until the back-end has told. */
  private readonly listed = signal<string[] | undefined>(undefined);
  private readonly listInquiry = new Inquiry(
    () => (this.isListed() ? {} : undefined),
    () => this.services.get<{ success?: unknown; data?: string }>('get_order_delivery'),
    (answer) => {
      this.isSettled.set(true);
      if (!answer) return void this.alerts.deliveryServiceNotFound();
      const entries = answer.success ? parseList<{ code: string }>(answer.data) : [];
      this.listed.set(entries.map(({ code }) => code));
    },
  );
  readonly isAsking = this.listInquiry.isOpen;
  private readonly isSettled = signal(false);
  /** The form comes after the list, whatever became of it. */
  readonly isReady = computed(() => !this.isListed() || this.isSettled());

  /** Absent while it isn't known. */
  private readonly offered = computed(() =>
    this.isListed()
      ? this.listed()?.filter(isKnownService)
      : offeredServices(this.switches, this.selection()),
  );
  readonly defaultDeliveryList = computed<Choice[]>(() =>
    (this.offered() ?? []).map((value) => ({ value, label: this.nameOf(value) })),
  );

  /** Whether anything in the cart travels at all. */
  private readonly isNeeded = computed(() => {
    const { isAllService, isAllCrowdfunding, deliverable } = this.lines.kinds();
    return deliverable && !isAllService && !isAllCrowdfunding;
  });
  readonly isPaidOnDelivery = computed(() => this.payment.payment_type() === 'cod');
  /** Whoever pays on delivery may have to come for the goods. */
  private readonly isFetched = computed(() =>
    ['pick_up_delivery_enabled', 'pickup_cod_enabled'].every((option) => this.options.isOn(option)),
  );
  /** What there is to choose from, if there is a choice. */
  readonly choices = computed(() => {
    if (!this.isNeeded()) return undefined;
    if (this.isPaidOnDelivery()) {
      const pickup = { value: 'pickup', label: this.nameOf('pickup') };
      return this.isFetched() && !this.lines.kinds().isAllHotel ? [pickup] : undefined;
    }
    const listed = (this.isListed() && this.offered()) || [];
    return hasDeliveryField(this.switches, listed) ? this.defaultDeliveryList() : undefined;
  });

  private readonly chosen = this.buyer.perPurchase<string | undefined>(undefined);
  readonly delivery_service = computed(() => {
    const { isAllHotel } = this.lines.kinds();
    if (!this.isNeeded()) return 'no_service';
    if (this.isPaidOnDelivery()) return this.isFetched() && !isAllHotel ? 'pickup' : 'no_service';
    const chosen = this.chosen();
    if (chosen !== undefined && this.offered()?.includes(chosen)) return chosen;
    if (isAllHotel) return 'no_service';
    return this.isListed() ? (this.listed()?.[0] ?? '') : firstService(this.switches, this.selection());
  });
  /** Whether there is nobody who could take the goods anywhere. */
  readonly isWithoutService = computed(
    () => this.offered()?.length === 0 && !isKnownService(this.delivery_service()),
  );

  changeDeliveryService(service: string): void {
    this.chosen.set(service);
  }

  askAgain(): void {
    this.listInquiry.askAgain();
  }

  private nameOf(service: string): string {
    return fixedNames[service] ?? this.names()[service] ?? service;
  }
}
