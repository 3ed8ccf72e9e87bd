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
import { courierSources, Shipment } from './couriers/courier';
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
  /** Absent until all is known that the courier has to know. */
  private readonly request = computed(() => {
    const shipment = this.shipment();
    return shipment.cart.length ? this.courier()?.request(shipment) : undefined;
  });
  readonly canAsk = computed(() => this.request() !== undefined);
  /** Whether the address doesn't say all that the courier wants to know of it. */
  readonly lacksAddress = computed(
    () =>
      this.address.activeAddress() &&
      this.courier() !== undefined &&
      !this.canAsk() &&
      this.destination.openSteps().every(({ picked }) => picked),
  );

  readonly inquiry = new Inquiry({
    question: () => {
      const request = this.request();
      const { service, destination, address, cart } = this.shipment();
      // The address of a guest has no id that could stand for the rest of it.
      const { shipping_address, postal } = address ?? {};
      const goods = cart.map(({ id, qty }) => [id, qty]);
      return request && { service, destination, shipping_address, postal, goods, request };
    },
    isEarly: () => !this.isValueKnown() || !this.vendor.inquiry.isKnown(),
    within: this.buyer.purchase,
    ask: ({ request }) => {
      const courier = this.courier()!;
      const value = courier.isTaxed ? this.tax.taxed() : this.discounts.subtotal();
      return courier.ask(this.sources, request, asShown(value), this.shipment());
    },
    take: (answer) => {
      if (answer === undefined) void this.alerts.deliveryServiceNotFound();
      else if (typeof answer === 'string') void this.alerts.toastRefusal(answer);
      else if (!answer.length) void this.alerts.tellNoRates(this.courier()?.withoutRates);
    },
  });
  private readonly isValueKnown = computed(
    () => this.discounts.isKnown() && (!this.courier()?.isTaxed || this.tax.inquiry.isKnown()),
  );

  /** Absent until the courier has answered. A refusal is a text. */
  readonly rates = computed(() => {
    const answer = this.inquiry.answer();
    return typeof answer === 'string' ? [] : answer;
  });
  /** Where there is a single price, nobody has to choose it. */
  readonly selected = linkedSignal<unknown, number | undefined>({
    source: this.rates,
    computation: () => (this.courier()?.choice === 'none' ? 0 : undefined),
  });
  readonly rate = computed(() => this.rates()?.[this.selected() ?? -1]);

  readonly addition = computed(() => this.courier()?.addition?.(this.shipment()) ?? {});
}
