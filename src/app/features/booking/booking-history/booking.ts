import { capitalize } from '@core/client/language-provider';
import { toText } from '@core/data/json';
import { getPostMeta, withMetas } from '@core/data/meta';
import { Id, MetaEntry } from '@core/data/records';

/** What a user has booked, as the back-end keeps it. */
export interface Booking {
  id: Id;
  /** The post whose form it came from. */
  post_id: Id;
  booking_number?: Id | null;
  booking_status?: string | null;
  /** The answers to the form. Number and status may stand here too, and count then. */
  user_post_meta?: MetaEntry[] | null;
}

export function readBooking({ user_post_meta, booking_number, booking_status }: Booking) {
  const meta = (key: string) => getPostMeta(user_post_meta, key) ?? '';
  const status = meta('booking_status') || (toText(booking_status) ?? '');
  return {
    number: meta('booking_number') || (toText(booking_number) ?? ''),
    // Exactly "placed" can be canceled, whatever it looks like on screen.
    isPlaced: status === 'placed',
    status: capitalize(status),
    name: meta('name'),
    date: meta('booking_date'),
    time: meta('booking_time'),
  };
}

export function asCanceled(booking: Booking): Booking {
  return { ...booking, user_post_meta: withMetas(booking.user_post_meta, { booking_status: 'canceled' }) };
}
