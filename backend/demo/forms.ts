/*
 * Describes a harvest form and a contact form, the menu terms that open them, and one filled-in
 * answer to the first. The field_key values hold it together: they name the fields in the form's
 * definition, the products that belong to the barcode field, and the values in the answer.
 * Renaming a key therefore means changing it in all three places. The definition is kept as typed
 * objects and becomes a JSON string only when it is put into the post.
 */
import type { Id } from '../../src/app/core/data/records';
import type { CustomFormField } from '../../src/app/core/forms/field';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { UserPostRecord } from '../client/user-posts';
import { prose } from './writing';

/** Whoever picks coffee with us fills this in: one field of each type. */
const harvest: CustomFormField[] = [
  { field_key: 'full_name', field_name: 'Your name', type: 'text', required: 'yes' },
  { field_key: 'email', field_name: 'E-mail', type: 'email', required: 'yes' },
  { field_key: 'phone', field_name: 'Phone number', type: 'phone_number', required: 'yes' },
  { field_key: 'pickers', field_name: 'How many of you are coming?', type: 'number', required: 'yes' },
  { field_key: 'arrival', field_name: 'Day of arrival', type: 'date', required: 'yes' },
  { field_key: 'breakfast', field_name: 'Breakfast at', type: 'time' },
  {
    field_key: 'boat',
    field_name: 'Which boat do you take?',
    type: 'radio',
    additional_option: 'The morning boat;The evening boat;My own',
  },
  {
    field_key: 'hat',
    field_name: 'Size of your hat',
    type: 'dropdown',
    additional_option: 'Small;Medium;Large',
  },
  {
    field_key: 'work',
    field_name: 'What would you like to do?',
    type: 'checkbox',
    additional_option: [
      { name: 'Pick', checked: true },
      { name: 'Carry', checked: false },
      { name: 'Taste', checked: true },
    ],
  },
  {
    field_key: 'home',
    field_name: 'Your home island',
    type: 'search_selectable',
    additional_option:
      'Bali;Bangka;Batam;Belitung;Biak;Buru;Flores;Halmahera;Java;Kalimantan;Kelombari;Komodo;Lombok;' +
      'Madura;Natuna;Nias;Rote;Seram;Sulawesi;Sumatra;Sumba;Sumbawa;Ternate;Timor;Weh',
  },
  { field_key: 'pick_up', field_name: 'Where do we meet you?', type: 'location' },
  { field_key: 'portrait', field_name: 'A picture for your name tag', type: 'image' },
  { field_key: 'bag', field_name: 'The coffee that brought you here', type: 'scan_barcode' },
  { field_key: 'mornings', field_name: 'How much do you like getting up early?', type: 'rating' },
  { field_key: 'locker', field_name: 'A secret word for your locker', type: 'password' },
  { field_key: 'notes', field_name: 'Anything that we should know', type: 'textarea' },
];

/**
 * Shared by post 2601 and term 23, so their titles cannot drift apart. The harvest title is
 * written out twice instead, in post 2600 and in term 22.
 */
const writeToUs = words('Write to us', 'Tulis kepada kami', 'Écrivez-nous');

/**
 * The field list travels as JSON text, so it can hold only what JSON can carry. Its
 * additional_option has two shapes: one string with semicolons between the choices for radio,
 * dropdown and search_selectable, and a list of names with a checked flag for the checkbox. Hence
 * a choice in the string form cannot contain a semicolon. The entry bag under barcode_products
 * goes with the field whose key is bag.
 */
export const posts: Record<Id, PostRecord> = {
  2600: {
    title: words('Join the harvest', 'Ikut panen', 'Participez à la récolte'),
    feature_type: 'form-1',
    featured_image_path: '/pictures/ridge.svg',
    summary: words(
      'Two weeks in July, and nobody has ever regretted the second one.',
      'Dua minggu di bulan Juli, dan belum ada yang menyesali minggu kedua.',
      'Deux semaines en juillet, et personne n’a jamais regretté la seconde.',
    ),
    content: prose(
      'We pick from six until the sun has found the last row. You sleep in the hill cabin, eat with the crew, and take home what fits into your hat.',
    ),
    meta: { custom_form_fields: JSON.stringify(harvest), reply_to_enabled: true },
    barcode_products: {
      bag: [
        { name: 'Harbour Blend, 250 g', sku: '8990000000017' },
        { name: 'Ridge Washed, 250 g', sku: '8990000000024' },
        { name: 'Lantern Decaf, 250 g', sku: '8990000000031' },
      ],
    },
  },
  2601: { title: writeToUs, feature_type: 'contact-form-1' },
};

/**
 * Each term repeats the feature_type of the post that it points to: 22 and 2600 are both form-1,
 * 23 and 2601 both contact-form-1. Change them in pairs.
 */
export const terms: Record<Id, TermRecord> = {
  22: {
    title: words('Join the harvest', 'Ikut panen', 'Participez à la récolte'),
    feature_type: 'form-1',
    icon_code: 'basket-outline',
    featured_image_path: '/pictures/ridge.svg',
    single_post: 2600,
  },
  23: {
    title: writeToUs,
    feature_type: 'contact-form-1',
    icon_code: 'mail-outline',
    featured_image_path: '/pictures/harbour.svg',
    single_post: 2601,
  },
};

/**
 * One answer to form 2600, with a value for each of its fields in the form that suits the type.
 * The phone is an object of number and code, and the code is repeated at the end as phone_code.
 * The ticked boxes are joined by a comma, so Pick and Taste give 'Pick,Taste'. The place is a JSON
 * string with a name and coordinates, and the barcode field holds the product's name, not its sku.
 * The boat, the hat and the island must be spelled as in the form's own choices.
 */
export const userPosts: UserPostRecord[] = [
  {
    id: 40_001,
    post_id: 2600,
    user_id: 501,
    content: '',
    values: {
      full_name: 'Sanna Ekberg',
      email: 'sanna@kelombari.example',
      phone: { phone_number: '81200004410', phone_code: '62' },
      pickers: 2,
      arrival: '2025-07-07T00:00:00.000Z',
      breakfast: '05:30',
      boat: 'The morning boat',
      hat: 'Medium',
      work: 'Pick,Taste',
      home: 'Flores',
      pick_up: JSON.stringify({ name: 'Harbour, Kelombari', lat: -8.4731, lng: 119.8652 }),
      portrait: '/pictures/sanna.svg',
      bag: 'Harbour Blend, 250 g',
      mornings: 4,
      locker: 'heron',
      notes: 'My sister is afraid of geckos.',
      phone_code: '62',
    },
    replies: [
      'You are both on the list. The geckos have been told.',
      'The morning boat leaves at ten to six. Yusra waits for nobody.',
    ],
  },
];
