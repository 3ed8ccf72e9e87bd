import { parseJson, toText } from '@core/data/json';
import { getMetaArray } from '@core/data/meta';
import { MetaEntry } from '@core/data/records';
import { Choice, Field, FieldType } from './field';

/**
 * What a control holds: mostly what was typed or chosen, as text. Several choices are a list, a day is
 * "YYYY-MM-DD", a time "HH:mm", a picture its data address, a place the JSON text of a `LocationValue`. What was
 * typed for a number and is none is NaN.
 */
export type Value = string | number | string[] | null;
/** By `field_key`. */
export type Values = Record<string, Value>;
/** By `field_key`, too, but as the back-end stores them: mostly texts. */
export type Answers = Record<string, unknown>;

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

/** Fields may share a key, for several forms say, each with choices of its own. */
const ofKey = (fields: Field[], key: string) => fields.filter(({ field_key }) => field_key === key);

/** Without the choices that no field of their key offers any longer. */
export function stillOffered(fields: Field[], chosen: Values): Values {
  const left = { ...chosen };
  for (const [key, held] of Object.entries(chosen)) {
    const askers = ofKey(fields, key);
    if (isEmpty(held) || !askers.length) continue;
    const offered = [held].flat().filter((one) => askers.some((field) => takes(field, one)));
    if (!offered.length) delete left[key];
    else if (Array.isArray(held)) left[key] = offered as string[];
  }
  return left;
}

/** What is typed need not stand in a list, nor what was scanned. */
function takes({ type, choices }: Field, one: Value): boolean {
  return !choices || type === 'scan_barcode' || choices.some(({ value }) => value === one);
}

// ---- What is sent

/** Turns what a control holds into what the back-end gets. A phone number comes with the dialling code beside it. */
export type Converter = (held: Value, field_key: string, phone_code?: string) => unknown;

export const asHeld: Converter = (held) => held;
export const asText = (held: Value): string => String(held ?? '');

export const asNumber: Converter = (held) => (held ? toNumber(String(held)) : held);

/** A phone number as it is dialled from abroad: digits alone, without the leading 0, nor the code that goes with it. */
export const asDialledText = (held: Value, _?: string, phone_code = ''): string => {
  const number = asText(held).replace(/[^\d+]/g, '');
  const code = `+${phone_code}`;
  const rest = number.startsWith(code) ? number.slice(code.length) : '';
  return onlyDigits(rest || number).replace(/^0+/, '');
};
export const asDialledNumber: Converter = (held, key, phone_code) =>
  asNumber(asDialledText(held, key, phone_code), key);

export const joined: Converter = (held) => (Array.isArray(held) ? held.join(',') : held);

/** A day as the point in time at which it begins in Greenwich, wherever the user is. */
export const asMidnight: Converter = (held) =>
  readDay(held) ? `${readDay(held)}T00:00:00.000Z` : held || null;

/**
 * An account, an identity card or a postcode may be too long for a number, or begin with a 0: it stays text. So does
 * "150.000", which is a hundred and fifty thousand in many countries.
 */
function toNumber(text: string): number | string {
  const number = Number(text);
  const isTooLong = Number.isInteger(number) && !Number.isSafeInteger(number);
  return isTooLong || /^0\d|\.\d{3}/.test(text) ? text : number;
}

export function onlyDigits(text: Value): string {
  return String(text ?? '').replace(/\D/g, '');
}

// ---- What comes back

/** What a user has answered to such fields before, from the user's metas. */
export function storedAnswers(fields: Field[], metas: MetaEntry[] | null | undefined): Answers {
  const answers = fields.map(({ field_key }) => [field_key, getMetaArray(metas, field_key)[0]?.value]);
  return Object.fromEntries(answers.filter(([, answer]) => answer));
}

/** What the controls make of such answers. The dialling code is that of the last phone number. */
export function asEntered(fields: Field[], answers: Answers): Values {
  const phone_code = fields
    .filter(({ type }) => type === 'phone_number')
    .map(({ field_key }) => readPhone(answers[field_key]).phone_code)
    .findLast(Boolean);
  const values = fields
    .filter(({ field_key }) => Object.hasOwn(answers, field_key))
    .map(({ type, field_key }) => {
      const offered = ofKey(fields, field_key).flatMap(({ choices }) => choices ?? []);
      return [field_key, enteredAs(type, answers[field_key], offered)];
    });
  return { ...Object.fromEntries(values), ...(phone_code && { phone_code }) };
}

function enteredAs(type: FieldType, answer: unknown, offered: Choice[]): Value {
  if (type === 'phone_number') return readPhone(answer).phone_number;
  const text = toText(answer);
  if (text === undefined) return null;
  if (type === 'checkbox') return splitChoices(text, offered);
  return (type === 'date' && readDay(text)) || text;
}

/** Between the choices stand commas, and some have commas in their own names. */
function splitChoices(text: string, offered: Choice[]): string[] {
  const first = offered
    .map(({ value }) => value)
    .filter((name) => `${text},`.startsWith(`${name},`))
    .reduce((longest, name) => (name.length > longest.length ? name : longest), text.split(',', 1)[0]);
  return first === text ? [first] : [first, ...splitChoices(text.slice(first.length + 1), offered)];
}

/** An earlier answer on its way back. A phone number travels as the record that its text holds. */
export function asItCame(type: FieldType, answer: unknown): unknown {
  return type === 'phone_number' ? (readRecord(answer) ?? answer) : answer;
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

const phoneLocale = new Intl.DateTimeFormat().resolvedOptions().locale;
/**
 * The phone's language, but with our months: a Persian phone has others. Some browsers know no such names in
 * Pashto, which leaves English.
 */
export const [dayLocale] = Intl.DateTimeFormat.supportedLocalesOf([
  new Intl.Locale(phoneLocale, { calendar: 'gregory' }),
  'en',
]);

/** "2026-03-05" as "Mar 05, 2026", or with the same pieces in another order; "DDD" stands for the weekday. */
export function showDay(date: string, order = 'MMM DD, YYYY'): string {
  const day = readDay(date);
  if (!day) return date;
  const name = (part: 'month' | 'weekday') =>
    new Date(day).toLocaleString(dayLocale, { [part]: 'short', timeZone: 'UTC' });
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
