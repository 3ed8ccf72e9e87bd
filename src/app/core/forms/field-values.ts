import { parseJson } from '@core/data/json';
import { getMetaArray } from '@core/data/meta';
import { MetaEntry } from '@core/data/records';
import { Field, FieldType } from './field';

/**
 * What a control holds: mostly what was typed or chosen, as text. Several choices are a list, a day is
 * "YYYY-MM-DD", a time "HH:mm", a picture its data address, a place the JSON text of a `LocationValue`.
 */
export type Value = string | number | string[] | null;
/** By `field_key`. */
export type Values = Record<string, Value>;

export interface PhoneNumberValue {
  phone_number: string;
  phone_code: string;
}

export interface LocationValue {
  name: string;
  lat: number;
  lng: number;
}

export function isEmpty(value: Value): boolean {
  return value === null || value === '' || (Array.isArray(value) && value.length === 0);
}

// ---- What is sent

/** Turns what a control holds into what the back-end gets. */
export type Converter = (held: Value, field_key: string) => unknown;

export const asHeld: Converter = (held) => held;
export const asText: Converter = (held) => String(held ?? '');

export const asNumber: Converter = (held) => (held ? toNumber(String(held)) : held);

/** A phone number as it is dialled from abroad: digits alone, without the leading 0. */
export const asDialledText = (held: Value): string => onlyDigits(held).replace(/^0+/, '');

export const joined: Converter = (held) => (Array.isArray(held) ? held.join(',') : held);

/** A day as the point in time at which it begins in Greenwich, wherever the user is. */
export const asMidnight: Converter = (held) =>
  readDay(held) ? `${readDay(held)}T00:00:00.000Z` : held || null;

/** A number of an account or of an identity card may be too long for a number: it stays text. */
function toNumber(text: string): number | string {
  const number = Number(text);
  return Number.isInteger(number) && !Number.isSafeInteger(number) ? text : number;
}

export function onlyDigits(text: Value): string {
  return String(text ?? '').replace(/\D/g, '');
}

// ---- What comes back

/** What a user has answered to such fields before, from the user's metas. */
export function storedValues(fields: Field[], metas: MetaEntry[] | null | undefined): Values {
  const stored = (key: string) => getMetaArray(metas, key)[0]?.value;
  const phones = fields
    .filter(({ type }) => type === 'phone_number')
    .map(({ field_key }) => stored(field_key));
  const phone_code = phones.map((phone) => readPhone(phone).phone_code).findLast(Boolean);

  return Object.fromEntries(
    fields.flatMap(({ type, field_key }): [string, Value][] => {
      const text = (type === 'phone_code' && phone_code) || stored(field_key);
      return text ? [[field_key, asEntered(type, text)]] : [];
    }),
  );
}

function asEntered(type: FieldType, text: string): Value {
  if (type === 'checkbox') return text.split(',');
  if (type === 'phone_number') return readPhone(text).phone_number;
  return (type === 'date' && readDay(text)) || text;
}

/** A phone number that was stored as a record. What is none is the number alone. */
export function readPhone(value: unknown): PhoneNumberValue {
  const phone = readRecord<PhoneNumberValue>(value) ?? { phone_number: value, phone_code: '' };
  return { phone_number: String(phone.phone_number ?? ''), phone_code: String(phone.phone_code ?? '') };
}

export function readPlace(value: unknown): LocationValue | undefined {
  return readRecord<LocationValue>(value);
}

/** A record that came as it is, or as JSON text. */
function readRecord<T extends object>(value: unknown): T | undefined {
  const record = typeof value === 'string' ? parseJson<T>(value) : value;
  return typeof record === 'object' && record !== null ? (record as T) : undefined;
}

/** The calendar day that a date names. As a point in time, it would be another day west of Greenwich. */
export function readDay(date: unknown): string | undefined {
  return /^\d{4}-\d\d-\d\d/.exec(String(date))?.[0];
}

// ---- What is shown

/** "2026-03-05" as "Mar 05, 2026", or with the same pieces in another order; "DDD" stands for the weekday. */
export function showDay(date: string, order = 'MMM DD, YYYY'): string {
  const day = readDay(date);
  if (!day) return date;
  const name = (part: 'month' | 'weekday') =>
    new Date(day).toLocaleString(undefined, { [part]: 'short', timeZone: 'UTC' });
  const pieces: Record<string, () => string> = {
    YYYY: () => day.slice(0, 4),
    MMM: () => name('month'),
    DDD: () => name('weekday'),
    DD: () => day.slice(8),
  };
  return order.replace(/YYYY|MMM|DDD|DD/g, (piece) => pieces[piece]());
}

/** An answer in words. Pictures and stars are for a component to draw. */
export function showAnswer(type: FieldType, answer: unknown): string {
  if (answer === null || answer === undefined || answer === '') return '';
  switch (type) {
    case 'password':
      return '••••••';
    case 'phone_number': {
      const { phone_code, phone_number } = readPhone(answer);
      return phone_code + phone_number;
    }
    case 'location':
      return String(readPlace(answer)?.name ?? answer);
    case 'date':
      return showDay(String(answer));
    case 'checkbox':
      return String(answer as string | string[])
        .split(/, */)
        .join(', ');
    default:
      return Array.isArray(answer) ? answer.join(', ') : String(answer);
  }
}
