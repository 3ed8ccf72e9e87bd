/*
 * Checks which answers to an event's form become points in time, and which tickets are offered.
 */
import { ticketField, withDates } from './rsvp';

// The key "_date_of_birth" is left alone because something must stand before "_date". "2030-13-45"
// has the right form but is no real day, so it stays as typed. 10:30 at +02:00 becomes 08:30 in
// UTC.
it.each([
  ['arrival_date', '2030-05-04', '2030-05-04T00:00:00.000Z'],
  ['arrival_date', '2030-05-04T10:30:00+02:00', '2030-05-04T08:30:00.000Z'],
  ['arrival_date', '2030-05-04 10:30Z', '2030-05-04T10:30:00.000Z'],
  ['arrival_date_text', 'after Easter', 'after Easter'],
  ['arrival_date', '2030-05-04 or later', '2030-05-04 or later'],
  ['arrival_date', '2030-13-45', '2030-13-45'],
  ['arrival_date', '', ''],
  ['arrival_date', 2030, 2030],
  ['_date_of_birth', '2030-05-04', '2030-05-04'],
  ['birthday', '2030-05-04', '2030-05-04'],
])('the answer %s: %j is sent as %j', (key, typed, sent) => {
  expect(withDates({ [key]: typed })).toEqual({ [key]: sent });
});

// A price of 0 counts as a price, while an absent or empty one takes the ticket off the list.
it('offers the tickets that have a price', () => {
  const reservation_products = [
    { id: 7, name: 'Front row', price: 150_000 },
    { id: 8, name: 'Floor', price: 0 },
    { id: 9, name: 'Nobody knows' },
    { id: 10, name: 'Nor here', price: '' },
  ];
  const choicesOf = (more: object) => ticketField({ id: 1, title: '', ...more }, 'Ticket', 'Rp.').choices;
  expect(choicesOf({ reservation_products })).toEqual([
    { value: '7', label: 'Front row - Rp. 150,000.00' },
    { value: '8', label: 'Floor - Rp. 0.00' },
  ]);
  expect(choicesOf({})).toEqual([]);
});
