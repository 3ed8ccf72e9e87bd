/*
 * Holds what the checkout of the demo shop works with: voucher codes, taxes, terms of sale, and
 * additional questions for the customer. A voucher takes off either a percentage or a fixed value,
 * and some carry a condition such as a minimum, a single use or a group. Two are marked as
 * refused, with a reason and no message, so that the failing cases can be shown as well.
 */
import { words } from '../../client/texts';
import type { VoucherRecord } from '../../client/vouchers';
import { prose } from '../writing';

/** The codes that go round on the island. */
export const vouchers: VoucherRecord[] = [
  {
    code: 'LOWTIDE',
    percent: 10,
    message: words(
      'A tenth off, as long as the tide is out.',
      'Potongan sepersepuluh, selama air surut.',
      'Un dixième de moins, tant que la mer est basse.',
    ),
  },
  {
    code: 'KOPI25',
    value: 25_000,
    from: 200_000,
    message: words(
      '25,000 off. Thank you for the big bag.',
      'Potongan 25.000. Terima kasih sudah beli banyak.',
      '25 000 de moins. Merci pour le grand sac.',
    ),
  },
  {
    code: 'HELLO',
    value: 15_000,
    isOnce: true,
    message: words('Welcome to the island!', 'Selamat datang di pulau kami!', 'Bienvenue sur l’île !'),
  },
  {
    code: 'CREWCUP',
    percent: 50,
    group_id: 3,
    message: words(
      'Half price for those who carry.',
      'Setengah harga untuk yang mengangkut.',
      'Moitié prix pour ceux qui portent.',
    ),
  },
  { code: 'MONSOON', percent: 20, refused: 'expired', message: '' },
  { code: 'FIRSTBOAT', value: 50_000, refused: 'sold_out', message: '' },
];

/**
 * Percentages are written as whole numbers, as in the vouchers, where 10 stands for a tenth.
 */
export const taxes = [
  { label: 'Sales tax', percent: 10 },
  { label: 'Harbour levy', percent: 1 },
];

/**
 * Headings and paragraphs are handed over as separate arguments, and may contain markup. The
 * promises are plain text: the Thursday boat is also named in the delivery rates, so a new day has
 * to be changed in both places.
 */
export const termsOfSale = prose(
  '<h2>What you can count on</h2>',
  'We pack on Wednesdays, and the boat leaves on Thursdays. When the sea says no, we write to you.',
  'Coffee that doesn’t taste the way it should comes back to us, and the next bag goes to you. No form, no fee.',
  '<h2>What we count on</h2>',
  'That you pay within three days. After that, the beans go back on the shelf.',
  'Questions? <a href="mailto:hello@kelombari.example">Write to us</a>, or ask whoever stands behind the counter.',
);

/** What we ask of everybody who orders. */
export const checkoutFields = [
  {
    field_key: 'notes',
    field_name: 'Anything we should know?',
    type: 'textarea',
    required: 'no',
  },
  {
    field_key: 'grind',
    field_name: 'How shall we grind it?',
    type: 'dropdown',
    required: 'yes',
    additional_option: 'Whole beans;Filter;Moka pot;Espresso',
  },
  {
    field_key: 'extras',
    field_name: 'Into the parcel',
    type: 'checkbox',
    required: 'no',
    additional_option: [{ name: 'A card' }, { name: 'The ferry times' }, { name: 'Nothing printed' }],
  },
];
