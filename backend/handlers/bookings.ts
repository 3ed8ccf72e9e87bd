/*
 * Shows users their bookings and lets them withdraw one. Bookings live inside `client.user_posts`,
 * next to posts without a booking, so both handlers look for the `booking` part first.
 */
import { Call, Route } from '../wire/call';
import { wireMetas } from '../wire/metas';
import { pageOf } from '../wire/paging';
import { findUser } from './accounts';

/** What users have booked by the forms of posts. `user-posts.ts` takes the bookings in. */
export const bookingRoutes: Route[] = [
  { name: 'get_content', at: 'GET /v1/booking-history/:user_id', token: 'bearer', answer: list },
  { name: 'cancel_booking', at: 'GET /v1/cancel-booking/:id', token: 'bearer', answer: cancel },
];

/** The newest first. */
function list({ client, params, query }: Call) {
  const user = findUser(client, params.user_id);
  // Filtering copies the list, so the reversal doesn't disturb the stored order.
  const own = client.user_posts.filter(({ user_id, booking }) => booking && user_id === user.id).reverse();
  const { entries, ...paging } = pageOf(own, query.page);
  const user_post = entries.map(({ id, post_id, values, booking }) => ({
    id,
    post_id,
    ...booking,
    user_post_meta: wireMetas(values),
  }));
  return { user_post, ...paging };
}

/** Only what nobody has confirmed yet. */
function cancel({ client, params }: Call) {
  const booking = client.user_posts.find(({ id }) => String(id) === params.id)?.booking;
  // An unknown id and a post without a booking both give undefined here and fail like a status
  // other than "placed"; so does canceling twice.
  if (booking?.booking_status !== 'placed') return { success: false };
  booking.booking_status = 'canceled';
  return { success: true };
}
