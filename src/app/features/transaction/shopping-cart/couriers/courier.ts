import { inject } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { FuncPageLoader } from '@core/backend/func-page-loader';
import { UiTextTable } from '@core/client/ui-texts';
import { Address, Id } from '@core/data/records';
import { Alerts, AlertText } from '@core/overlays/alerts';
import { CartItem } from '@core/shop/cart-item';
import { amount } from '@core/shop/product';
import { Destination } from '../destination';
import { OrderAddition } from '../order-body';
import { Parcel } from '../parcel';

/** What couriers are asked through. */
export function courierSources() {
  return { services: inject(ApiService), pageLoader: inject(FuncPageLoader), alerts: inject(Alerts) };
}
export type Sources = ReturnType<typeof courierSources>;

export interface Point {
  lat: number;
  lng: number;
}

/** A part of the destination that the buyer picks: a province, a zone, a point on the map. */
export interface Place {
  id: Id;
  name: string;
  /** What the order calls it, where the buyer's list says more */
  ordered?: string;
  /** By which the order knows a country */
  country_id?: Id;
  point?: Point;
}

/** One of the questions that lead to the destination. It opens once the one before is answered. */
export interface Step {
  /** Under which the choice is kept */
  key: string;
  /** A title that is the same in every language has no place among the texts. */
  title: UiTextTable[string] | string;
  /** Left out for a point on the map */
  load?: (sources: Sources, above: Place | undefined) => Promise<Place[]>;
  /** Whether the list is too short to be searched */
  isShort?: true;
  /** Said where the client has no map */
  withoutMap?: AlertText;
}

/** What a courier gets to know before it names its prices. */
export interface Shipment {
  service: string;
  /** Absent without an address book */
  address: Address | undefined;
  /** The address, as couriers know it */
  destination: Destination;
  /** By the steps' keys */
  picked: Record<string, Place | undefined>;
  parcel: Parcel;
  cart: readonly CartItem[];
  /** The buyer's name */
  username: string | undefined;
  company_id: Id;
  vendor_id: Id;
  isOn: (option: string) => boolean;
  /** The vendor's setting, or else the client's */
  getCourierOption: (key: string) => string | undefined;
}

/** A price for the parcel, and what is shown and ordered with it. */
export interface Rate {
  label: string;
  price: number;
  /** The order names neither where the courier doesn't. */
  courier?: string;
  method?: string;
  rate_id?: Id;
  min_day?: number;
  max_day?: number;
  /** What else the order says of it */
  fields?: Record<string, unknown>;

  /** How long it takes */
  time?: string;
  /** What its card tells, by the texts that stand above. */
  facts?: Partial<Record<keyof typeof factTexts, string>>;
  /** The last line of its card; in a list of radios, the second one */
  note?: string;
  /** Left out, the shop's */
  currency?: string;
  /** The price as the courier writes it */
  written?: string;
  /** Whether a free delivery leaves the shown price as it is */
  isFirm?: true;
}

export const factTexts = {
  ui_text_delivery_destination_area: ['Delivered to', 'ui_texts_shopping_cart'],
  ui_text_expected_delivery_date: ['Expected Delivery Date', 'ui_texts_transactions'],
  ui_text_expected_transit_time: ['Expected Transit Time', 'ui_texts_transactions'],
} satisfies UiTextTable;

/** What a courier's own words are taken from. */
export const courierTexts = {
  ...factTexts,
  ui_text_delivery_pick_service: ['Delivery Service', 'ui_texts_shopping_cart'],
  text_rajaongkir_select_service: ['Select Service', 'ui_texts_shopping_cart'],
  text_rajaongkir_total_ongkir: ['Cost', 'ui_texts_shopping_cart'],
  ui_text_delivery_summary: ['Delivery Summary', 'ui_texts_shopping_cart'],
  ui_text_delivered_from: ['Delivered from : ', 'ui_texts_shopping_cart'],
  list_header_delivery: ['Delivery', 'ui_texts_shopping_cart'],
} satisfies UiTextTable;
export type CourierText = keyof typeof courierTexts;

/**
 * A courier, as far as it differs from the others. `request` says what its prices depend on besides the goods
 * and the address: as soon as any of these changes, the rates and the buyer's choice are forgotten, and the
 * courier is asked anew.
 */
export interface Courier {
  /** Where the goods go, for a courier that has to ask. */
  steps: Step[];
  /** Whether it doesn't ask where there is an address. */
  isByAddress?: true;
  /** Whether it asks again each time it is chosen. */
  isForgetful?: true;
  /** Where the parcel starts, for a courier that tells. */
  origin?: (shipment: Shipment) => string;
  /** Whether no order leaves without its price, whatever the client's switches say. */
  needsPrice?: true;
  /** Nothing while the destination isn't known. */
  request: (shipment: Shipment) => Record<string, unknown> | undefined;
  /** Whether taxes are a part of what the goods are worth */
  isTaxed?: true;
  /**
   * `value` is what the goods are worth. Settles with what the courier says when it refuses the parcel, and
   * rejects when there was no answer.
   */
  ask: (
    sources: Sources,
    request: Record<string, unknown>,
    value: number,
    shipment: Shipment,
  ) => Promise<Rate[] | string>;
  /** Said when there is nothing to choose from; left out, a short notice. */
  withoutRates?: AlertText | 'nothing';

  /** How the buyer chooses: left out, from a short list. A courier with a single price leaves no choice. */
  choice?: 'search' | 'radios' | 'none';
  /** The field's name and placeholder; left out, "Delivery Service" */
  words?: (shipment: Shipment) => [CourierText | 'Rates', CourierText | 'Select Rates'];
  /** Where the price stands: left out, on a card; else in a line that is always there, or in the list alone. */
  priceLine?: 'text_rajaongkir_total_ongkir' | 'ui_text_delivery_summary' | 'none';
  /** What the order says of the destination. */
  addition?: (shipment: Shipment) => OrderAddition;
}

/** Nobody can be charged a price that can't be read. */
export function readPrice(price: unknown): number | undefined {
  const value = amount(price as number | string | undefined);
  return value !== undefined && Number(value) >= 0 ? Number(value) : undefined;
}

/** The entries that have a price, as rates. */
export function ratesFrom<T>(
  entries: T[],
  priceOf: (entry: T) => unknown,
  rateOf: (entry: T, price: number) => Rate,
) {
  return entries.flatMap((entry) => {
    const price = readPrice(priceOf(entry));
    return price === undefined ? [] : [rateOf(entry, price)];
  });
}

/** "Select Service" */
export const selectService: NonNullable<Courier['words']> = () => [
  'ui_text_delivery_pick_service',
  'text_rajaongkir_select_service',
];
