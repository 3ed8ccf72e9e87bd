/*
 * Takes reservations for events, lets the guests in by their codes, and lists both for users and
 * organisers. A reservation holds its persons, and each person has a code and a mark for having
 * come. Approval belongs to the reservation as a whole and decides whether its codes are shown and
 * accepted. The wire functions build the answers: wireMaster for the summary, wireReservation for
 * the full view around it, and wirePerson for one guest.
 */
import type { ReservationPerson } from '../../src/app/core/shop/cart-item';
import type { ClientApp } from '../client/client-app';
import type { ReservationRecord } from '../client/reservations';
import { isApproved, placesLeft, reserve, ticketsOf } from '../shop/reservations';
import { Call, found, Route } from '../wire/call';
import { wirePost } from '../wire/content';
import { wireMetas } from '../wire/metas';
import { pageOf } from '../wire/paging';
import { findUser } from './accounts';
import { findPost } from './content';

/** Places at events, and those who come. */
export const reservationRoutes: Route[] = [
  {
    name: 'get_reservation_product',
    at: 'GET /v1/get-reservation-product/:post_id/:reservation_product_id',
    answer: ({ client, params }) => {
      // An id that matches no ticket still gives success, with data undefined.
      const tickets = ticketsOf(client.posts[findPost(client, params.post_id)]);
      return { success: true, data: tickets.find(({ id }) => String(id) === params.reservation_product_id) };
    },
  },
  { name: 'post_reservation', at: 'POST /v1/create-reservation/:user_id/:post_id', answer: create },
  { name: 'attend_reservation', at: 'GET /v1/attend-reservation/:id', answer: attend },
  { name: 'get_content', at: 'GET /v1/get-all-reservation/:user_id', token: 'bearer', answer: listOwn },
  {
    name: 'get_content',
    at: 'GET /v1/reservation-detail/:id',
    token: 'bearer',
    answer: ({ client, params, lang }) => {
      const reservation = client.reservations.find(({ id }) => String(id) === params.id);
      return wireReservation(client, found(reservation, 'reservation'), lang);
    },
  },
  { name: 'get_content', at: 'GET /v1/get-admin-reservation-list/:id', token: 'bearer', answer: listEvents },
  {
    name: 'get_content',
    at: 'GET /v1/get-admin-reservation-detail/:id',
    token: 'bearer',
    answer: listPersons,
  },
];

function create({ client, params, body }: Call) {
  const post_id = findPost(client, params.post_id);
  const user_id = findUser(client, params.user_id).id;
  const persons = JSON.parse(String(body.persons)) as ReservationPerson[];
  // Events that sell tickets are turned away here, before the persons are looked at.
  if (ticketsOf(client.posts[post_id]).length) return { success: false, message: 'This event has tickets.' };
  // One person without a name or an address refuses the whole party.
  if (!persons.length || persons.some(({ fullname, email }) => !fullname || !email))
    return { success: false };
  // A party is taken whole or not at all: with 2 places left and 3 persons, nothing is reserved
  // and the message offers room for 2.
  const left = placesLeft(client, post_id);
  if (left < persons.length) {
    return { success: false, message: left > 0 ? `There is room for ${left} more.` : 'Every seat is taken.' };
  }
  const { id } = reserve(client, body, persons, { post_id, user_id });
  return { success: true, reservation: { id } };
}

/** A code lets one person in, once. */
function attend({ client, params }: Call) {
  // The code belongs to a person but approval to the reservation, so each person is paired with
  // the reservation it came from.
  const all = client.reservations.flatMap((reservation) =>
    reservation.persons.map((person) => ({ reservation, person })),
  );
  // Without a match both names are undefined, so the test of person below covers reservation as
  // well.
  const { reservation, person } = all.find(({ person }) => person.code === params.id) ?? {};
  if (!person || person.hasCome || !isApproved(client, reservation!)) return { success: false };
  person.hasCome = true;
  // Built after hasCome is set, so the answer already shows this person with attend YES.
  const { reservation_master, detail_ticket } = wireReservation(client, reservation!, '');
  return {
    success: true,
    message: `Welcome, ${person.name}`,
    reservation_master,
    detailTicket: detail_ticket,
  };
}

function wireMaster(client: ClientApp, reservation: ReservationRecord, lang: string) {
  // Without an order_id, reservation 12 goes by RSV-12. A date such as 2026-05-04T09:30:00 is cut
  // to 16 characters and becomes 2026-05-04 09:30.
  const { id, order_id, date_created, post_id, name, email, phone_number } = reservation;
  return {
    id,
    name,
    email,
    phone_number,
    order_id: order_id ?? `RSV-${id}`,
    date_created: date_created.slice(0, 16).replace('T', ' '),
    approve: isApproved(client, reservation) ? 'YES' : 'NO',
    post: wirePost(client, post_id, lang),
  };
}

function wireReservation(client: ClientApp, reservation: ReservationRecord, lang: string) {
  const { persons, tickets } = reservation;
  // The code is split from the person and leaves only inside the picture's path, and only once the
  // reservation is approved.
  return {
    reservation_master: wireMaster(client, reservation, lang),
    reservation_details: persons.map(({ code, ...person }) => ({
      ...wirePerson(person),
      qr_code: isApproved(client, reservation) ? `/pictures/codes/${code}.svg` : '',
    })),
    detail_ticket: wireMetas(tickets),
  };
}

/**
 * The parameter type leaves out code, which obliges callers to remove it before a person is sent.
 */
const wirePerson = ({ hasCome, ...person }: Omit<ReservationRecord['persons'][0], 'code'>) => ({
  ...person,
  attend: hasCome ? 'YES' : 'NO',
});

function listOwn({ client, params, query, lang }: Call) {
  const user = findUser(client, params.user_id);
  // Filter makes a new array, so reversing it leaves the stored order alone.
  const own = client.reservations.filter(({ user_id }) => user_id === user.id).reverse();
  const { entries, ...paging } = pageOf(own, query.page);
  return { reservations: entries.map((one) => wireMaster(client, one, lang)), ...paging };
}

function listEvents({ client, query, lang }: Call) {
  const events = Object.keys(client.posts).filter(
    (id) => client.posts[id].feature_type === 'online-reservation-1',
  );
  const { entries, ...paging } = pageOf(events, query.page);
  return { posts: entries.map((id) => wirePost(client, id, lang)), ...paging };
}

function listPersons({ client, params, query }: Call) {
  const event = findPost(client, params.id);
  // Number lets a post_id kept as text match the numeric id of the event. Flattening comes before
  // paging, so pages count persons and not reservations.
  const persons = client.reservations
    .filter(({ post_id }) => Number(post_id) === event)
    .flatMap(({ persons }) => persons);
  const { entries, ...paging } = pageOf(persons, query.page);
  // This list drops the codes altogether, approved or not.
  return { person: entries.map(({ code: _, ...person }) => wirePerson(person)), ...paging };
}
