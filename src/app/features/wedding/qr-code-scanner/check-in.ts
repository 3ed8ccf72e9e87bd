import { toList, toText } from '@core/data/json';
import { MetaEntry } from '@core/data/records';
import { Reservation } from '../reservation';

/** What the back-end says to a scanned code. */
export interface AttendReservationResult {
  success?: unknown;
  message?: unknown;
  reservation_master?: Reservation | null;
  detailTicket?: MetaEntry[] | null;
}

/** What whoever stands at the door reads of it. Only a clear yes lets anybody in. */
export function readCheckIn(answer?: AttendReservationResult | null): { header: string; message: string } {
  if (answer?.success !== true) {
    return { header: 'Reservation', message: 'Failed to update reservation status' };
  }
  const { message, reservation_master, detailTicket } = answer;
  const { order_id, name, email } = reservation_master ?? {};
  const tickets = toList(detailTicket).map(({ key, value }) => `${key} : ${value}`);
  const lines = [
    toText(message),
    name && ` Name: ${name}`,
    email && ` Email: ${email}`,
    ...(tickets.length ? ['', ' Ticket Details : ', ...tickets] : []),
  ];
  return {
    header: order_id || 'Reservation',
    message: lines.filter((line) => line !== undefined).join('\n'),
  };
}
