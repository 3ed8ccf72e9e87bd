/*
 * Provides three bookable posts, the term that lists them, one user's booking history and the
 * wording of the booking pages. The term takes its list from the keys of posts, while the rows of
 * the history name their post by id and are turned into full records further down. Dates in the
 * history are counted from the current day when the module loads, so past bookings stay past and
 * coming ones stay ahead at each start.
 */
import type { Id } from '../../src/app/core/data/records';
import type { CustomFormField } from '../../src/app/core/forms/field';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { UserPostRecord } from '../client/user-posts';
import { table } from './texts';
import { people, prose } from './writing';

/** The usual fields of a booking, under names of this supper's own. */
const supper: CustomFormField[] = [
  { field_key: 'name', field_name: 'Who is coming?', type: 'text', required: 'yes' },
  { field_key: 'booking_date', field_name: 'Which evening?', type: 'date', required: 'yes' },
  { field_key: 'booking_time', field_name: 'Hungry from', type: 'time', required: 'yes' },
];
/**
 * Fields without "required" may be left empty, here the e-mail, the place to be fetched and the
 * notes. Like the list above, this one reaches its post as JSON text in meta, so it can hold only
 * what JSON can carry.
 */
const supperExtras: CustomFormField[] = [
  { field_key: 'guests', field_name: 'How many of you?', type: 'number', required: 'yes' },
  { field_key: 'phone', field_name: 'Phone number', type: 'phone_number', required: 'yes' },
  { field_key: 'email', field_name: 'E-mail', type: 'email' },
  { field_key: 'pick_up', field_name: 'Where do we fetch you?', type: 'location' },
  { field_key: 'notes', field_name: 'What you don’t eat', type: 'textarea' },
];

/**
 * Spread first into each post, so that a field written after it would win. "as const" keeps
 * feature_type a literal instead of a plain string. people is called once, so the three posts
 * share one result.
 */
const bookable = { feature_type: 'booking-detail-1', comment_status: 1, like: people(12) } as const;

/**
 * The three posts differ in their meta: 3201 sets nothing about booking, 3202 asks for payment,
 * and 3203 brings its own form fields. The price of 3202 is also written out in its content, so
 * the two have to be changed together.
 */
export const posts: Record<Id, PostRecord> = {
  3201: {
    ...bookable,
    title: words('A table by the water', 'Meja di tepi air', 'Une table au bord de l’eau'),
    published_date: 'Every day, 7 am to 9 pm',
    featured_image_path: '/pictures/terrace-cup.svg',
    summary: words(
      'Six tables, one heron. The heron has no booking.',
      'Enam meja, satu bangau. Bangaunya tidak memesan tempat.',
      'Six tables, un héron. Le héron n’a pas réservé.',
    ),
    content: prose(
      'We keep your table for a quarter of an hour, and your cup for as long as it stays warm. A booking costs nothing.',
    ),
    meta: { image_list: ['/pictures/breakfast.svg', '/pictures/harbour.svg'] },
  },
  3202: {
    ...bookable,
    title: words(
      'The morning boat, all yours',
      'Perahu pagi untuk Anda sendiri',
      'Le bateau, rien que pour vous',
    ),
    published_date: 'Any morning but Sunday',
    featured_image_path: '/pictures/morning-boat.svg',
    summary: words(
      'Four hours with Yusra, who knows where the wind is.',
      'Empat jam bersama Yusra, yang tahu di mana anginnya.',
      'Quatre heures avec Yusra, qui sait où est le vent.',
    ),
    content: prose(
      'Up to eight people, a basket of breakfast and one whale story. The boat is Rp. 650,000 for the morning, whether the whale comes or not.',
    ),
    meta: { booking_with_payment: true, booking_price: 650_000 },
  },
  3203: {
    ...bookable,
    title: words('Supper by the fire', 'Makan malam di dekat api', 'Souper au coin du feu'),
    published_date: 'When it doesn’t rain',
    featured_image_path: '/pictures/bonfire.svg',
    summary: words(
      'What the boats brought, on sticks.',
      'Hasil perahu hari ini, ditusuk dan dibakar.',
      'Ce que les bateaux ont rapporté, en brochettes.',
    ),
    content: prose('Tell us who you are and what you don’t eat; the fish will be told nothing.'),
    meta: {
      default_booking_fields: JSON.stringify(supper),
      custom_booking_fields: JSON.stringify(supperExtras),
    },
  },
};

/**
 * Object.keys gives strings, hence the conversion to numbers. Keys that are whole numbers come in
 * ascending order, so the list is 3201, 3202, 3203 however the posts are arranged above.
 */
export const terms: Record<Id, TermRecord> = {
  3200: {
    title: words('Keep a place', 'Pesan tempat', 'Réserver'),
    feature_type: 'booking-list-1',
    icon_code: 'bookmark-outline',
    featured_image_path: '/pictures/terrace-cup.svg',
    posts: Object.keys(posts).map(Number),
  },
};

/** "2026/03/05", so many days from now. */
function dayIn(days: number): string {
  // toISOString works in UTC, so the day is the UTC one, whatever the server's time zone. Its
  // first ten characters, such as "2026-03-05", are the date, and the dashes then become slashes.
  // Negative days go back in time.
  return new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10).replaceAll('-', '/');
}

/**
 * Runs from the oldest to the newest, and a row's place decides its id, so new rows belong at the
 * end if the others are to keep theirs. The first seven are weekly breakfasts made from their day
 * counts; the return type there makes each a tuple rather than a loose array. Only the last two
 * are "placed", and so can still be canceled.
 */
const booked: [days: number, post_id: Id, booking_time: string, booking_status: string][] = [
  ...[-90, -83, -76, -69, -62, -55, -48].map((days): (typeof booked)[0] => [
    days,
    3201,
    '07:30',
    'completed',
  ]),
  [-41, 3203, '19:00', 'canceled'],
  [-30, 3203, '19:00', 'completed'],
  [3, 3201, '08:00', 'confirmed'],
  [10, 3201, '08:00', 'placed'],
  [12, 3203, '19:30', 'placed'],
];

/**
 * The id and the booking number share one count: the first row becomes 40101 and "KLB-40101", the
 * twelfth 40112. The keys in values match the field_key names of the supper's first three fields.
 * All the rows belong to user 501.
 */
export const userPosts = booked.map(
  ([days, post_id, booking_time, booking_status], index): UserPostRecord => ({
    id: 40_101 + index,
    post_id,
    user_id: 501,
    content: 'place a booking',
    values: { name: 'Sanna Ekberg', booking_date: dayIn(days), booking_time },
    booking: { booking_number: `KLB-${40_101 + index}`, booking_status },
  }),
);

/**
 * Wording is kept for each group of pages by itself: ui_text_select_phone_code is "Kode telepon"
 * here and "Kode negara" among the address texts, so changing one leaves the other as it is.
 */
export const texts = {
  ui_texts_bookings: table({
    title_text_booking_history: ['Booking History', 'Riwayat pemesanan', 'Mes réservations'],
    title_text_booking: ['Booking', 'Pemesanan', 'Réservation'],
    title_text_login: ['Login', 'Masuk', 'Connexion'],
    input_text_name: ['Name', 'Nama', 'Nom'],
    input_text_booking_date: ['Booking Date', 'Tanggal', 'Date'],
    input_text_booking_time: ['Booking Time', 'Waktu', 'Heure'],
    button_text_book_now: ['Book Now', 'Pesan sekarang', 'Réserver'],
    button_text_cancel_booking: ['Cancel Booking', 'Batalkan pesanan', 'Annuler la réservation'],
    button_text_please_login: [
      'Please login to place a booking',
      'Masuk untuk memesan',
      'Connectez-vous pour réserver',
    ],
    button_text_login_now: ['Login Now', 'Masuk sekarang', 'Se connecter'],
    ui_text_please_login: [
      'Please Login Before Access Booking',
      'Masuk untuk melihat pesanan Anda',
      'Connectez-vous pour voir vos réservations',
    ],
    ui_text_booking_success: ['Booking Submitted', 'Pesanan terkirim', 'Réservation envoyée'],
    ui_text_booking_failed: ['Booking Failed', 'Pemesanan gagal', 'La réservation a échoué'],
    ui_text_select_phone_code: ['Phone Code', 'Kode telepon', 'Indicatif'],
    text_get_location: ['Get Location', 'Pilih lokasi', 'Choisir un lieu'],
    alert_text_booking_number: ['Booking Number', 'Nomor pesanan', 'Numéro de réservation'],
    alert_text_submitted: ['Submitted', 'Terkirim', 'Envoyée'],
    alert_text_booking_cancelled_success: [
      'Successfully cancelled booking.',
      'Pesanan sudah dibatalkan.',
      'La réservation est annulée.',
    ],
    alert_text_booking_cancelled_failed: [
      'Failed to cancel booking.',
      'Pesanan tidak dapat dibatalkan.',
      'La réservation n’a pas pu être annulée.',
    ],
  }),
};
