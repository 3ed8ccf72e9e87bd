import { inject } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { FuncPageLoader } from '@core/backend/func-page-loader';
import { UiTextTable } from '@core/client/ui-texts';
import { Address, Id } from '@core/data/records';
import { amount } from '@core/shop/product';
import { Destination } from '../destination';
import { OrderAddition } from '../order-body';
import { Parcel } from '../parcel';

/** What couriers are asked through. */
export function courierSources() {
  return { services: inject(ApiService), pageLoader: inject(FuncPageLoader) };
}
type Sources = ReturnType<typeof courierSources>;

/** A part of the destination that the buyer picks from a list: a province, a zone. */
export interface Place {
  id: Id;
  name: string;
}

/** One of the lists that lead to the destination. It opens once something is picked in the one before. */
export interface Step {
  /** Under which the choice is kept */
  key: string;
  title: UiTextTable[string];
  load: (sources: Sources, above: Place | undefined) => Promise<Place[]>;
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
  company_id: Id;
  vendor_id: Id;
  isOn: (option: string) => boolean;
  /** The vendor's setting, or else the client's */
  getCourierOption: (key: string) => string | undefined;
}

/** A price for the parcel, and what the order says of it. */
export interface Rate {
  label: string;
  price: number;
  courier: string;
  method: string;
  rate_id?: Id;
  min_day?: number;
  max_day?: number;
  /** The destination in the courier's words */
  area?: string;
}

/**
 * A courier, as far as it differs from the others. `request` says all that its prices depend on: as soon as
 * that changes, the rates and the buyer's choice are forgotten, and the courier is asked anew.
 */
export interface Courier {
  /** Where the goods go, for a courier that has to ask. */
  steps: Step[];
  /** Whether it doesn't ask where there is an address. */
  isByAddress: boolean;
  /** Nothing while the destination isn't known. */
  request: (shipment: Shipment) => Record<string, unknown> | undefined;
  /** `value` is what the goods are worth. Rejects when there was no answer. */
  ask: (
    sources: Sources,
    request: Record<string, unknown>,
    value: number,
    shipment: Shipment,
  ) => Promise<Rate[]>;
  /** What the order says of the destination. */
  addition: (shipment: Shipment) => OrderAddition;
}

/** Nobody can be charged a price that can't be read. */
export function readPrice(price: unknown): number | undefined {
  const value = amount(price as number | string | undefined);
  return value !== undefined && Number(value) >= 0 ? Number(value) : undefined;
}

/** "2-4 days" */
export function daysText({ min_day = 0, max_day = 0 }: Rate): string {
  return `${min_day < max_day ? `${min_day}-${max_day}` : min_day} days`;
}
