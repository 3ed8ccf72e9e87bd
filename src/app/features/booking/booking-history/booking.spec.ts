import { asCanceled, Booking, readBooking } from './booking';

const nothing = { number: '', status: '', isPlaced: false, name: '', date: '', time: '' };

it.each<[what: string, booking: Partial<Booking>, read: Partial<typeof nothing>]>([
  ['nothing but ids', {}, {}],
  [
    'no metas',
    { booking_number: 7, booking_status: 'placed' },
    { number: '7', status: 'Placed', isPlaced: true },
  ],
  ['another spelling', { booking_status: 'Placed' }, { status: 'Placed' }],
  [
    'newer metas',
    {
      booking_number: 'A',
      booking_status: 'placed',
      user_post_meta: [
        { key: 'booking_status', value: 'Placed by phone' },
        { key: 'booking_number', value: '' },
        { key: 'name', value: 'Sanna' },
        { key: 'booking_date', value: '2030/03/05' },
        { key: 'booking_time', value: '09:05' },
      ],
    },
    { number: 'A', status: 'Placed By Phone', name: 'Sanna', date: '2030/03/05', time: '09:05' },
  ],
])('reads a booking with %s, and that it has been canceled', (_, rest, read) => {
  const booking = { id: 1, post_id: 2, ...rest };
  expect(readBooking(booking)).toEqual({ ...nothing, ...read });
  expect(readBooking(asCanceled(booking))).toEqual({
    ...nothing,
    ...read,
    status: 'Canceled',
    isPlaced: false,
  });
});
