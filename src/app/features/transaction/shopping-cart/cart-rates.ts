import { computed, inject, Injectable, linkedSignal } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { asShown } from '@core/shop/prices';
import { CartAddress } from './cart-address';
import { CartBuyer } from './cart-buyer';
import { CartDestination } from './cart-destination';
import { CartDiscounts } from './cart-discounts';
import { CartLines } from './cart-lines';
import { CartTax } from './cart-tax';
import { priceOf } from './cart-totals';
import { CartVendor } from './cart-vendor';
import { courierSources, Rate, Shipment } from './couriers/courier';
import { DeliveryAlerts } from './delivery-alerts';
import { DeliveryChoice } from './delivery-choice';
import { Inquiry } from './inquiry';

/**
 * What the chosen courier asks for the parcel. Its rates, and the buyer's choice among them, belong to the
 * question that they answer, and are gone with it: no price outlives its service, destination or parcel.
 */
@Injectable()
export class CartRates {
  private readonly address = inject(CartAddress);
  private readonly alerts = inject(DeliveryAlerts);
  private readonly appData = inject(AppData);
  private readonly buyer = inject(CartBuyer);
  private readonly choice = inject(DeliveryChoice);
  private readonly destination = inject(CartDestination);
  private readonly discounts = inject(CartDiscounts);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly tax = inject(CartTax);
  private readonly vendor = inject(CartVendor);
  private readonly sources = courierSources();

  readonly courier = this.destination.courier;
  readonly shipment = computed<Shipment>(() => ({
    service: this.choice.delivery_service(),
    address: this.address.userAddress(),
    destination: this.address.destination(),
    picked: this.destination.picked(),
    parcel: this.lines.parcel(),
    cart: this.lines.cart().map((line) => ({ ...line, price: priceOf(line) })),
    username: this.buyer.user()?.username,
    company_id: this.appData.appId,
    vendor_id: this.vendor.vendor_id(),
    isOn: (option) => this.options.isOn(option),
    getCourierOption: (key) => this.vendor.getCourierOption(key),
  }));
  private readonly question = computed(
    () => {
      const { cart, service, address } = this.shipment();
      const request = cart.length ? this.courier()?.request(this.shipment()) : undefined;
      const goods = cart.map(({ id, qty }) => [id, qty]);
      return request && { purchase: this.buyer.purchase(), service, address: address?.id, goods, request };
    },
    { equal: (one, other) => JSON.stringify(one) === JSON.stringify(other) },
  );
  /** Whether all is known that the courier has to know. */
  readonly canAsk = computed(() => this.question() !== undefined);

  /** Absent until the courier has answered. */
  readonly rates = linkedSignal<unknown, Rate[] | undefined>({
    source: this.question,
    computation: () => undefined,
  });
  readonly selected = linkedSignal<unknown, number | undefined>({
    source: this.question,
    computation: () => undefined,
  });
  readonly rate = computed(() => this.rates()?.[this.selected() ?? -1]);

  private readonly inquiry = new Inquiry(
    () => {
      // The first question waits until it is known who sells the goods, and what they are worth.
      const isValueKnown = !this.discounts.isAsking() && !(this.courier()?.isTaxed && this.tax.isAsking());
      const isEarly = this.vendor.isAsking() || !isValueKnown;
      return this.rates() === undefined && isEarly ? undefined : this.question();
    },
    ({ request }) => {
      const courier = this.courier()!;
      const value = courier.isTaxed ? this.tax.taxed() : this.discounts.subtotal();
      return courier.ask(this.sources, request, asShown(value), this.shipment());
    },
    (answer) => {
      if (answer === undefined) return void this.alerts.deliveryServiceNotFound();
      const rates = typeof answer === 'string' ? [] : answer;
      this.rates.set(rates);
      if (typeof answer === 'string') void this.alerts.toastRefusal(answer);
      else if (!rates.length) void this.alerts.tellNoRates(this.courier()?.withoutRates);
      else if (this.courier()?.choice === 'none') this.selected.set(0);
    },
  );
  readonly isAsking = this.inquiry.isOpen;
  readonly addition = computed(() => this.courier()?.addition?.(this.shipment()) ?? {});

  retry(): void {
    this.inquiry.retry();
  }
}
