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
    isForgetful: (answer) => typeof answer === 'string' || !answer.length,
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
  /** What the buyer has chosen. When the courier is asked anew, it stays as long as it costs the same. */
  private readonly chosen = linkedSignal<unknown, string | undefined>({
    source: this.inquiry.text,
    computation: () => undefined,
  });
  readonly rate = computed(() => {
    // Where there is a single price, nobody has to choose it.
    if (this.courier()?.choice === 'none') return this.rates()?.[0];
    return this.rates()?.find((rate) => rateKey(rate) === this.chosen());
  });

  readonly addition = computed(() => this.courier()?.addition?.(this.shipment()) ?? {});

  choose(key: string): void {
    this.chosen.set(key);
  }
}

/** What tells a rate from others. Its place doesn't: a list may be open while the courier is asked anew. */
export function rateKey({ label, method, rate_id, price }: Rate): string {
  return [label, method, rate_id, price].join(' ');
}
