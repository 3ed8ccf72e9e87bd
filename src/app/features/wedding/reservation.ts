import { parseJson, toText } from '@core/data/json';
import { ContentPost, Id } from '@core/data/records';

export interface Reservation {
  id: Id;
  order_id?: string;
  date_created?: string;
  /** "YES" once the client has confirmed it */
  approve?: string;
  post?: ContentPost | null;
  /** Who has made it */
  name?: string;
  email?: string;
  phone_number?: unknown;
}

export interface ReservationParticipant {
  name?: string;
  email?: string;
  phone_number?: unknown;
  /** The address of a picture; empty while there is none */
  qr_code?: string | null;
  /** "YES" once they have come */
  attend?: string;
}

interface Phone {
  phone_number?: unknown;
  /** Its digits, or the whole entry of the list of codes */
  phone_code?: string | { value?: unknown } | null;
}

/** A phone number as it is dialled from abroad. What can't be read stays as it came. */
export function showPhone(phone: unknown): string {
  const { phone_code, phone_number } = parseJson<Phone>(phone) ?? {};
  const code = toText(typeof phone_code === 'object' ? phone_code?.value : phone_code);
  const number = toText(phone_number);
  return Number(code) > 0 && number !== undefined ? `+${code}${number}` : (toText(phone) ?? '');
}
