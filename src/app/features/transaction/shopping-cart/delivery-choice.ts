/*
 * Works out which delivery services the buyer can choose from and which one applies. The services
 * come either from a list that the back-end sends or from the client's switches, and the accounts
 * with couriers are asked for separately. Computed signals carry these sources into offered, then
 * with the buyer's choice into state, from which delivery_service follows. Throughout, undefined
 * means not known yet and an empty list means that there is nothing, so a slow answer isn't
 * mistaken for a lack of services.
 */
import { computed, inject, Injectable, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { parseJson, parseList, toList } from '@core/data/json';
import { Choice } from '@core/forms/field';
import { onDelivery } from '@core/shop/payment-services';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { CartOptions } from './cart-options';
import { CartPayment } from './cart-payment';
import { CartVendor } from './cart-vendor';
import { DeliveryAlerts } from './delivery-alerts';
import {
  deliveryNames,
  DeliveryState,
  firstService,
  fixedNames,
  hasDeliveryField,
  isDelivered,
  isKnownService,
  offeredServices,
  SelectedServices,
  serviceOf,
} from './delivery-services';
import { Inquiry } from './inquiry';

interface ListedService {
  code: string;
  type?: string;
}

/** With a house of couriers */
interface Account {
  shipper_id: string;
  description?: string;
}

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
    // One option is read from the cart's options and must be exactly "YES"; the others are asked
    // of the client's options.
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
  readonly list = new Inquiry({
    // An empty question is still a question: {} has the list fetched, while undefined leaves the
    // back-end alone.
    question: () => (this.isListed() ? {} : undefined),
    ask: () => this.services.get<{ success?: unknown; data?: string }>('get_order_delivery'),
    take: (answer) => {
      this.isSettled.set(true);
      if (!answer) void this.alerts.deliveryServiceNotFound();
    },
  });
  /** Absent until the back-end has told. */
  private readonly listed = computed(() => {
    const answer = this.list.answer();
    // An answer without success counts as an empty list. No answer yet stays undefined, which
    // offered and its readers must be able to tell apart.
    return answer && (answer.success ? parseList<ListedService>(answer.data) : []);
  });
  /**
   * Set before the failure is told, so the form appears even when the list couldn't be had.
   */
  private readonly isSettled = signal(false);
  /** The form comes after the list, whatever became of it. */
  readonly isReady = computed(() => !this.isListed() || this.isSettled());

  private readonly hasAccounts = computed(() =>
    this.isListed()
      ? Boolean(this.listed()?.some(isListedAccount))
      : this.options.isOn('postmen_delivery_enabled'),
  );
  readonly accountList = new Inquiry({
    // The accounts aren't asked for while the cart is empty, even when they are switched on.
    question: () => (this.hasAccounts() && this.lines.cart().length ? {} : undefined),
    ask: () => this.services.get<{ shipper_accounts?: Account[] }>('get_shipper_account'),
    take: (answer) => {
      this.areAccountsNamed.set(true);
      if (!answer) void this.alerts.deliveryServiceNotFound();
    },
  });
  /** As far as they ever will be: an account without a description goes by its code. */
  private readonly areAccountsNamed = signal(false);
  /** Absent until the back-end has told. */
  private readonly accounts = computed(() => {
    const answer = this.accountList.answer();
    return answer && toList(answer.shipper_accounts);
  });

  /** Absent while it isn't known. */
  private readonly offered = computed(() => {
    if (this.isListed()) {
      // A list that is open follows a service that is added, not one that changes its name.
      const areNamed = this.areAccountsNamed();
      // Accounts join when their names have come, or when the request for them is over. With "jne"
      // and one account listed, the offer is first "jne" alone and then both, in the list's own
      // order.
      const offered = this.listed()?.filter(
        (entry) => isKnownService(entry.code) || (areNamed && isListedAccount(entry)),
      );
      // When accounts are all there is, leaving them out would make the list look empty. It counts
      // as unknown until they are named, so isWithoutService doesn't report too soon.
      const isEarly = !offered?.length && this.hasAccounts() && !areNamed;
      return isEarly ? undefined : offered?.map(({ code }) => code);
    }
    const own = offeredServices(this.switches, this.selection());
    const accounts = this.hasAccounts() ? this.accounts() : [];
    // The client's own services can be offered while the accounts are still on their way. Without
    // any, an empty list would be premature; with the accounts switched off it is right, since
    // accounts is then [] and not undefined.
    if (!own.length && !accounts) return undefined;
    return [...own, ...(accounts ?? []).map(({ shipper_id }) => shipper_id)];
  });
  readonly defaultDeliveryList = computed<Choice[]>(() =>
    (this.offered() ?? []).map((value) => ({ value, label: this.nameOf(value) })),
  );

  readonly isPaidOnDelivery = computed(() => this.payment.payment_type() === onDelivery);
  private readonly chosen = this.buyer.perPurchase<string | undefined>(undefined);
  /**
   * Gathers all that serviceOf needs, so that the choice of a service stays a plain function of
   * this state. Fetching needs both of its switches on. The first service of a list is taken
   * before any filtering, so it may be one that isn't in offered.
   */
  private readonly state = computed<DeliveryState>(() => ({
    kinds: this.lines.kinds(),
    isPaidOnDelivery: this.isPaidOnDelivery(),
    canBeFetched: ['pick_up_delivery_enabled', 'pickup_cod_enabled'].every((option) =>
      this.options.isOn(option),
    ),
    offered: this.offered() ?? [],
    chosen: this.chosen(),
    first: this.isListed() ? (this.listed()?.[0]?.code ?? '') : firstService(this.switches, this.selection()),
  }));
  readonly delivery_service = computed(() => serviceOf(this.state()));

  /** What there is to choose from, if there is a choice. */
  readonly choices = computed(() => {
    if (!isDelivered(this.lines.kinds())) return undefined;
    // Payment on delivery leaves no list to choose from. Pickup is shown as the single choice when
    // it is the service that applies; otherwise there is no field.
    if (this.isPaidOnDelivery()) {
      const isPickup = this.delivery_service() === 'pickup';
      return isPickup ? [{ value: 'pickup', label: this.nameOf('pickup') }] : undefined;
    }
    // Stays empty when the switches decide, so hasDeliveryField gets services here just when the
    // back-end sends the list.
    const listed = (this.isListed() && this.offered()) || [];
    return hasDeliveryField(this.switches, listed) ? this.defaultDeliveryList() : undefined;
  });
  /** Whether there is nobody who could take the goods anywhere. */
  readonly isWithoutService = computed(
    () => this.offered()?.length === 0 && !isKnownService(this.delivery_service()),
  );

  changeDeliveryService(service: string): void {
    this.chosen.set(service);
  }

  private nameOf(service: string): string {
    const account = this.accounts()?.find(({ shipper_id }) => shipper_id === service);
    // Fixed names go first, then the translated ones, then the account's description. The last
    // step uses ||, so an empty description also gives way to the bare code.
    return fixedNames[service] ?? this.names()[service] ?? (account?.description || service);
  }
}

function isListedAccount({ type }: ListedService): boolean {
  return type === 'postmen_delivery';
}
