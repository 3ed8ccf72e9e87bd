/*
 * Checks what is read out for each kind of answer to a scanned code, comparing header and message
 * as a whole, line breaks included.
 */
import { AttendReservationResult, readCheckIn } from './check-in';

/**
 * The markup in the name has to come back unchanged, as plain text.
 */
const reservation_master = { id: 1, order_id: 'KLB-1', name: 'Ann <b>', email: 'ann@island.example' };
/**
 * Expected for a refusal, for 'YES' in place of true and for no answer at all. Neither the
 * back-end's message nor the order number may show through.
 */
const failed = { header: 'Reservation', message: 'Failed to update reservation status' };

it.each<[what: string, answer: AttendReservationResult | undefined, told: object]>([
  [
    'a reservation without tickets',
    { success: true, message: 'Welcome', reservation_master, detailTicket: [] },
    { header: 'KLB-1', message: 'Welcome\n Name: Ann <b>\n Email: ann@island.example' },
  ],
  [
    'two tickets',
    {
      success: true,
      message: 'Welcome',
      reservation_master,
      detailTicket: [
        { key: 'Row', value: '3' },
        { key: 'Seat', value: '12' },
      ],
    },
    {
      header: 'KLB-1',
      message:
        'Welcome\n Name: Ann <b>\n Email: ann@island.example\n\n Ticket Details : \nRow : 3\nSeat : 12',
    },
  ],
  ['nobody', { success: true, message: 'Welcome' }, { header: 'Reservation', message: 'Welcome' }],
  ['a refusal', { success: false, message: 'Used', reservation_master }, failed],
  ['a yes in other words', { success: 'YES', reservation_master }, failed],
  ['no answer', undefined, failed],
])('an answer about %s is read out', (_, answer, told) => {
  expect(readCheckIn(answer)).toEqual(told);
});
