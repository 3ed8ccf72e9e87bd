/*
 * Sets up events that can be reserved, the list that groups them, sample reservations, and the
 * interface texts in three languages. Everything is built once, while the module loads: form
 * fields become JSON strings inside the posts, the keys of the posts fill the list, and short
 * strings of names grow into full reservations. A reservation is tied to its event by post_id
 * alone, so that number has to be a key of posts. The form fields and the helpers have to be
 * declared before the constants that use them, because nothing here waits until it is asked for.
 */
import type { Id } from '../../src/app/core/data/records';
import type { CustomFormField } from '../../src/app/core/forms/field';
import type { PostRecord, TermRecord } from '../client/content';
import type { ReservationRecord } from '../client/reservations';
import { words } from '../client/texts';
import { table } from './texts';
import { prose } from './writing';

/**
 * The options of a radio field are one string, cut at the semicolons: "Everything;No meat;No fish"
 * holds three of them, so no option may contain a semicolon itself. A field without required is
 * left optional here, and yes is a string, not a boolean. The radio and text types occur in this
 * form and not in the reef count below, so dropping them here would leave the demo without an
 * example of either.
 */
const supper: CustomFormField[] = [
  {
    field_key: 'food',
    field_name: 'What do you eat?',
    type: 'radio',
    required: 'yes',
    additional_option: 'Everything;No meat;No fish',
  },
  { field_key: 'boat_date', field_name: 'The day you arrive', type: 'date' },
  { field_key: 'song', field_name: 'A song that you know by heart', type: 'text' },
];

/** Whoever counts fish has to be known well: one field of each type. */
const reefCount: CustomFormField[] = [
  { field_key: 'reason', field_name: 'Why do you want to count fish?', type: 'textarea', required: 'yes' },
  { field_key: 'home_phone', field_name: 'Somebody to call at home', type: 'phone_number', required: 'yes' },
  { field_key: 'doctor', field_name: 'Your doctor’s e-mail', type: 'email' },
  { field_key: 'dives', field_name: 'Dives so far', type: 'number' },
  { field_key: 'last_date', field_name: 'Your last one', type: 'date' },
  { field_key: 'breakfast', field_name: 'Breakfast at', type: 'time' },
  { field_key: 'suit', field_name: 'Size of your suit', type: 'dropdown', additional_option: 'S;M;L;XL' },
  {
    field_key: 'fish',
    field_name: 'Fish that you know',
    type: 'checkbox',
    additional_option: [
      { name: 'Clownfish', checked: true },
      { name: 'Parrotfish', checked: false },
      { name: 'The one with the eyebrows', checked: false },
    ],
  },
  {
    field_key: 'language',
    field_name: 'The language you count in',
    type: 'search_selectable',
    additional_option:
      'Balinese;Dutch;English;French;German;Indonesian;Italian;Javanese;Malay;Portuguese;Spanish',
  },
  { field_key: 'calm', field_name: 'How calm are you under water?', type: 'rating' },
  { field_key: 'certificate', field_name: 'Your diving licence', type: 'image' },
  { field_key: 'hut', field_name: 'Where are you staying?', type: 'location' },
  { field_key: 'word', field_name: 'A password for your locker', type: 'password' },
];

/**
 * Fills in what the events have in common, so that an entry below only adds its own meta, places
 * and products. The type of rest admits a title and a summary, and those come in three languages,
 * while the long text is given in English alone. The picture is a bare name: "market" becomes
 * /pictures/market.svg. It is typed as a plain string, so the compiler won't notice a misspelt
 * one.
 */
const event = (picture: string, text: string, rest: Pick<PostRecord, 'title' | 'summary'>): PostRecord => ({
  ...rest,
  feature_type: 'online-reservation-1',
  featured_image_path: `/pictures/${picture}.svg`,
  content: prose(text),
});

/**
 * The four events differ on purpose in what they carry: 3250 has a form and 60 places, 3251 has
 * payment and three products, 3252 has a long form and no places, and 3253 has places but no meta
 * at all. Code that reads these records has to cope with a missing meta, places or
 * reservation_products. The forms are turned into JSON here, so a later change to the arrays would
 * not reach the posts.
 */
export const posts: Record<Id, PostRecord> = {
  3250: {
    ...event(
      'market',
      'One table from the fish hall to the ice house. Everybody brings a chair, we bring the rest. Yusra sings after the second course, and nobody has found a way to stop that.',
      {
        title: words('The long table', 'Meja panjang', 'La grande tablée'),
        summary: words(
          'Supper on the quay, first Saturday of the month. It costs nothing but a song.',
          'Makan malam di dermaga, Sabtu pertama tiap bulan. Bayarnya cukup dengan lagu.',
          'Souper sur le quai, le premier samedi du mois. Une chanson suffit pour payer.',
        ),
      },
    ),
    meta: { custom_form_fields: JSON.stringify(supper), max_invite_guest: 30 },
    places: 60,
  },
  3251: {
    ...event(
      'lanterns',
      'Four musicians, one lighthouse, no microphones. The stairs are the balcony. Bring something warm, the wind has a ticket too.',
      {
        title: words('Concert in the lighthouse', 'Konser di mercusuar', 'Concert au phare'),
        summary: words(
          'Four musicians and a hundred and twelve steps.',
          'Empat pemusik dan seratus dua belas anak tangga.',
          'Quatre musiciens et cent douze marches.',
        ),
      },
    ),
    meta: { reservation_with_payment: true, max_invite_guest: 8 },
    places: 40,
    reservation_products: [
      { id: 9101, name: 'On the stairs', price: 85_000, image: '/pictures/lighthouse.svg' },
      { id: 9102, name: 'Beside the lamp', price: 150_000, image: '/pictures/lanterns.svg' },
      { id: 9103, name: 'Children', price: 0, image: '/pictures/lighthouse.svg' },
    ],
  },
  3252: {
    ...event(
      'reef',
      'Once a year we count everybody who lives on the reef. You get a slate, a pencil that writes under water, and a partner who can tell a parrotfish from a wrasse.',
      {
        title: words('The great reef count', 'Sensus terumbu', 'Le recensement du récif'),
        summary: words(
          'A day under water with a pencil. We ask a lot before we let you in.',
          'Sehari di bawah air dengan pensil. Banyak yang kami tanyakan sebelumnya.',
          'Une journée sous l’eau avec un crayon. Nous posons beaucoup de questions avant.',
        ),
      },
    ),
    meta: { custom_form_fields: JSON.stringify(reefCount), max_invite_guest: 2 },
  },
  3253: {
    ...event(
      'cupping',
      'Maren opens the roaster at five in the morning. There are six stools around it, and four of them have names on.',
      {
        title: words(
          'Six stools at the roaster',
          'Enam bangku di mesin sangrai',
          'Six tabourets au torréfacteur',
        ),
        summary: words(
          'Early, loud, and nearly full.',
          'Pagi buta, bising, dan hampir penuh.',
          'Tôt, bruyant, et presque complet.',
        ),
      },
    ),
    places: 6,
  },
};

/**
 * The list is derived from the keys of posts, so a new event joins it without a change here.
 * Object keys are strings, hence Number. Keys that look like whole numbers come out in ascending
 * order, whatever their order in the source, which gives 3250, 3251, 3252, 3253.
 */
export const terms: Record<Id, TermRecord> = {
  3290: {
    title: words('Save a place', 'Pesan tempat', 'Réserver une place'),
    feature_type: 'online-reservation-list-1',
    icon_code: 'ticket-outline',
    featured_image_path: '/pictures/market.svg',
    posts: Object.keys(posts).map(Number),
    meta: { deliverable: false },
  },
};

/**
 * The dialling code is kept twice, bare in value and readable in phone_code, and both have to be
 * changed together.
 */
const indonesia = { value: '62', phone_code: 'Indonesia(+62)' };
/**
 * A phone number is stored as a JSON string, not as an object, so whoever reads it has to parse it
 * first. The name phone_code appears on two levels: outside it holds the whole country entry,
 * inside it is the label.
 */
const phone = (phone_number: string) => JSON.stringify({ phone_number, phone_code: indonesia });

/** A party whose first name made the reservation. Those marked with a star have come. */
function party(
  id: number,
  post_id: number,
  names: string,
  rest: Partial<ReservationRecord> = {},
): ReservationRecord {
  const persons = names.split(', ').map((name, index) => ({
    name: name.replace('*', ''),
    email: `${name.split(' ')[0].toLowerCase()}@kelombari.example`,
    phone_number: phone(`812000044${10 + index}`),
    code: `KLB-${id}-${index + 1}`,
    hasCome: name.endsWith('*'),
  }));
  // There is a first person even for an empty string, because split then gives back one empty
  // piece, so this never fails.
  const [{ name, email, phone_number }] = persons;
  // The last digit of the id picks the day: 3281 gives 11 April, 3285 gives 15 April. The sum
  // stays between 10 and 19, so the day has two digits and the date remains valid. Ids that are
  // ten apart share a day.
  const date_created = `2026-04-${10 + (id % 10)}T08:30:00Z`;
  // The contact details are copied from the first person, and rest comes last so that it can
  // replace any of the defaults, such as user 502 and the approval.
  return {
    id,
    post_id,
    user_id: 502,
    date_created,
    isApproved: true,
    name,
    email,
    phone_number,
    persons,
    ...rest,
  };
}

/**
 * Two reservations belong to user 501, the others fall back to 502, and two are still waiting for
 * approval. In 3281 two of three guests have come, which shows a party that is partly there. The
 * four people of 3284 are the four names on the stools of event 3253. Nobody has reserved 3251, so
 * that event shows the case without reservations.
 */
export const reservations: ReservationRecord[] = [
  party(3281, 3250, 'Sanna Ekberg*, Ivo Ekberg*, Mina Ekberg', { user_id: 501 }),
  party(3282, 3250, 'Yusra Denalo, Bintang Arel, Oke Salim, Runa Bahri, Tirto Wen, Laila Most, Ambar Diaz', {
    isApproved: false,
  }),
  party(3283, 3250, 'Pim Oster*, Koen Oster*'),
  party(3284, 3253, 'Lotte Varga, Emil Varga, Noor Issa, Sari Putra'),
  party(3285, 3252, 'Sanna Ekberg', { user_id: 501, isApproved: false }),
];

/**
 * The texts of a row stand in the order English, Indonesian, French, like the arguments of words
 * above. Several keys look alike but are separate entries: ui_text_participant says
 * "Participant(s)", while text_participant and ui_item_header_participant say "Participant". A new
 * wording for one leaves the others as they are.
 */
export const reservationTexts = {
  ui_texts_online_reservation: table({
    ui_button_get_ticket: ['Get Tickets', 'Ambil tiket', 'Prendre des places'],
    ui_text_participant: ['Participant(s)', 'Jumlah peserta', 'Participants'],
    ui_text_choose_ticket: ['Choose Ticket', 'Pilih tiket', 'Choisissez un billet'],
    text_get_location: ['Get Location', 'Pilih lokasi', 'Choisir un lieu'],
    alert_header_reservation: ['Reservation', 'Reservasi', 'Réservation'],
    alert_content_please_login: [
      'Please login before making any reservation',
      'Masuk dulu untuk membuat reservasi',
      'Connectez-vous pour réserver',
    ],
    ui_text_select_phone_code: ['Phone Code', 'Kode negara', 'Indicatif'],
    ui_list_header_fill_contact: ['Fill In Contact Detail', 'Isi data pemesan', 'Qui réserve ?'],
    ui_list_header_fill_participant: ['Fill In Participant Detail', 'Isi data peserta', 'Qui vient ?'],
    ui_item_header_participant: ['Participant', 'Peserta', 'Participant'],
    ui_item_label_name: ['Name', 'Nama', 'Nom'],
    ui_item_label_email: ['Email', 'Email', 'E-mail'],
    ui_item_label_phone: ['Mobile Phone', 'Nomor ponsel', 'Portable'],
    ui_text_same_with_contact: ['Same as Contact Detail', 'Sama dengan pemesan', 'Comme ci-dessus'],
    ui_button_reserve: ['Reserve', 'Pesan', 'Réserver'],
    alert_content_reservation_success: [
      'Thank you for your reservation. Please wait until receiving a confirmation for us',
      'Terima kasih atas reservasi Anda. Tunggu konfirmasi dari kami',
      'Merci pour votre réservation. Attendez notre confirmation',
    ],
    alert_content_reservation_failed: [
      'Failed to submit your reservation, please check your input and try again',
      'Reservasi gagal dikirim. Periksa isian Anda lalu coba lagi',
      'La réservation n’a pas pu partir. Vérifiez vos réponses et réessayez',
    ],
    title_reservation: ['Reservation List', 'Daftar reservasi', 'Mes places réservées'],
    text_approved: ['APPROVED', 'DISETUJUI', 'CONFIRMÉE'],
    text_not_approved: ['NOT APPROVED', 'BELUM DISETUJUI', 'EN ATTENTE'],
    text_contact_details: ['Contact Details', 'Data pemesan', 'Contact'],
    text_participant_details: ['Participant Details', 'Data peserta', 'Participants'],
    text_participant: ['Participant', 'Peserta', 'Participant'],
    text_qr_not_generated: [
      'QR Code has not been generated',
      'Kode QR belum dibuat',
      'Le QR code n’existe pas encore',
    ],
    text_attendance: ['Attendance', 'Kehadiran', 'Présence'],
    ui_text_ticket_details: ['Ticket Details', 'Rincian tiket', 'Billet'],
  }),
};
