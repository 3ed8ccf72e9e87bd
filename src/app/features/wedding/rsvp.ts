import { toList, toNumber } from '@core/data/json';
import { ContentPost, Id } from '@core/data/records';
import { Field } from '@core/forms/field';
import { money } from '@core/shop/prices';

/** The answers to the form of an event, which the back-end keeps as they are. */
export interface ReservationRsvp {
  [field_key: string]: unknown;
  /** The chosen ticket, where the event has such */
  reservation_product_id?: string;
  rsvp_persons: number;
}

/** A ticket to an event. */
export interface ReservationProduct {
  id: Id;
  name: string;
  price?: number | string | null;
  image?: string;
}

export interface EventPost extends ContentPost {
  reservation_products?: ReservationProduct[];
}

/** Nobody buys what has no price. What is free has the price 0. */
export function isForSale({ price }: ReservationProduct): boolean {
  return price !== '' && toNumber(price) !== undefined;
}

/** The choice among the tickets of an event. */
export function ticketField({ reservation_products }: EventPost, name: string, currency: string): Field {
  const choices = toList(reservation_products)
    .filter(isForSale)
    .map(({ id, name, price }) => ({ value: String(id), label: `${name} - ${money(currency, price!)}` }));
  return {
    field_key: 'reservation_product_id',
    field_name: name,
    type: 'dropdown',
    required: 'yes',
    choices,
  };
}

const dateForm = /^\d{4}-\d\d-\d\d([T ]\d\d:\d\d\S*)?$/;

/** What the keys call dates, as points in time. An answer that is none is sent as it was typed. */
export function withDates(answers: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(answers).map(([key, answer]) => [
      key,
      key.indexOf('_date') > 0 ? toMoment(answer) : answer,
    ]),
  );
}

function toMoment(answer: unknown): unknown {
  if (typeof answer !== 'string' || !dateForm.test(answer)) return answer;
  const moment = new Date(answer.replace(' ', 'T'));
  return Number.isNaN(moment.getTime()) ? answer : moment.toISOString();
}
