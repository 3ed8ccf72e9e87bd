/*
 * Keeps reservations in the client's list and derives from it how many places an event has left.
 * What reserve appends there is counted by placesLeft from then on, one place per person. Whether
 * a reservation is approved is worked out by isApproved on reading, since the status of its order
 * may change later.
 */
import { randomBytes } from 'node:crypto';
import type { Id } from '../../src/app/core/data/records';
import type { ReservationPerson } from '../../src/app/core/shop/cart-item';
import { type ClientApp, newId } from '../client/client-app';
import type { PostRecord } from '../client/content';
import type { ReservationRecord } from '../client/reservations';

interface Ticket {
  id: number;
  name: string;
  price: number;
  image: string;
}

export const ticketsOf = ({ reservation_products }: PostRecord) => (reservation_products ?? []) as Ticket[];

/** How many can still come to an event; without a limit, everybody. */
export function placesLeft({ posts, reservations }: ClientApp, event: Id): number {
  // Ids may be texts or numbers, so both sides are converted. Unpaid reservations take places too:
  // with 20 places and parties of 4 and 3, 13 are left. Without a limit the result stays Infinity.
  const taken = reservations.filter(({ post_id }) => Number(post_id) === Number(event));
  return (
    Number(posts[event].places ?? Infinity) - taken.reduce((sum, { persons }) => sum + persons.length, 0)
  );
}

/** A reservation, however it was made. */
interface Wishes {
  name?: unknown;
  email?: unknown;
  phone_number?: unknown;
  phone_code?: unknown;
}

/** Gives everybody a code. */
export function reserve(
  client: ClientApp,
  contact: Wishes,
  persons: ReservationPerson[],
  rest: Pick<ReservationRecord, 'post_id' | 'user_id' | 'order_id' | 'tickets'>,
): ReservationRecord {
  const { phone_number, phone_code } = contact;
  // Phone numbers are stored as JSON texts of number and code, for the contact as for each person.
  // The code of a person is eight hexadecimal digits from four random bytes.
  const reservation: ReservationRecord = {
    ...rest,
    id: newId(client),
    date_created: new Date().toISOString(),
    // The crew looks at larger parties first.
    isApproved: persons.length <= 4,
    name: String(contact.name),
    email: String(contact.email),
    phone_number: JSON.stringify({ phone_number, phone_code }),
    persons: persons.map(({ fullname, email, nohandphone, phonecode }) => ({
      name: fullname,
      email,
      phone_number: JSON.stringify({ phone_number: nohandphone, phone_code: phonecode }),
      code: `KLB-${randomBytes(4).toString('hex').toUpperCase()}`,
    })),
  };
  client.reservations.push(reservation);
  return reservation;
}

/** Tickets count once they are paid. */
export function isApproved({ orders }: ClientApp, { order_id, isApproved }: ReservationRecord): boolean {
  // A matching order decides alone, whatever flag was stored: a party of two with an unpaid order
  // isn't approved. The flag from reserve counts only when no order is found.
  const order = orders.find((one) => one.order_id === order_id);
  return order ? ['Settlement', 'Success', 'Completed'].includes(order.status) : isApproved;
}
