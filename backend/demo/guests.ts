/*
 * Builds two areas of content: guests' comments gathered under one post, and wishes that become
 * one post each. wishPosts turns the wishes into pairs of id and post, and both exports draw on
 * those pairs, so the term's list of ids can't drift from the posts themselves. The testimonial
 * post and the terms have fixed ids, while wishes count up from 3310 and comments from 3320 by
 * their place in the list. Removing or reordering an entry therefore renumbers others.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { prose } from './writing';

/**
 * The order is a rule: words is given the languages in this order, and metasIn reads them by
 * position, 0, 1 or 2. The fixed length makes a missing translation a type error, but two swapped
 * ones would compile.
 */
type Trio = [english: string, indonesia: string, france: string];

/** What guests say of their stay, newest first. Sanna has an account, and can change her mind. */
const said: [author: string, user_id: number, content: string][] = [
  ['Ilse Verkamp', 710, 'We booked three nights. Our neighbours are still feeding the cat.'],
  [
    'Sanna Ekberg',
    501,
    'I asked for a quiet room and got the lighthouse. Nobody knocks after ninety-one steps.',
  ],
  ['Joko Maleran', 711, 'Kopinya enak, perahunya tepat waktu. Yang terlambat cuma saya.'],
  ['Céleste Arnaudin', 712, 'Le hamac est trop petit pour deux. Nous y avons passé la semaine.'],
  ['Bram Otello', 713, 'The dog chose us at the jetty and showed us to our room. Nobody had asked him to.'],
];

/**
 * One wish as it is written down here. A field added to this type but not named in the pattern of
 * wishPosts ends up in the post's meta, beside the amounts.
 */
interface Wish {
  picture: PictureName;
  /**
   * These become image_list; a wish without them gets an empty list there, not a missing one.
   */
  others?: PictureName[];
  title: Trio;
  subtitle: Trio;
  subcategory: Trio;
  text: Trio;
  price: number;
  /**
   * The goal, with get as what has come in so far: 184 of 300 seedlings, and 40 of 40 lanterns,
   * whose subtitle says they are all there.
   */
  need: number;
  get: number;
}

const wishes: Wish[] = [
  {
    picture: 'seedling',
    others: ['planting-day', 'mangroves'],
    title: ['Seedlings for the bay', 'Bibit untuk teluk', 'Des plants pour la baie'],
    subtitle: ['For the low water in June', 'Untuk air surut bulan Juni', 'Pour la marée basse de juin'],
    subcategory: ['Mangrove fund', 'Dana bakau', 'Fonds mangrove'],
    text: [
      'Class six plants them barefoot and gives every one a name. Two are called Kevin already, so please leave the naming to them.',
      'Kelas enam menanamnya tanpa alas kaki dan memberi nama setiap batang. Sudah ada dua Kevin, jadi soal nama serahkan saja kepada mereka.',
      'La classe de sixième les plante pieds nus et donne un nom à chacun. Il y a déjà deux Kevin : laissez-leur donc le choix du nom.',
    ],
    price: 15_000,
    need: 300,
    get: 184,
  },
  {
    picture: 'kettle',
    others: ['morning-boat'],
    title: ['A kettle for the jetty', 'Ketel untuk dermaga', 'Une bouilloire pour le ponton'],
    subtitle: [
      'Whoever waits for the boat has cold hands',
      'Yang menunggu perahu tangannya dingin',
      'Qui attend le bateau a les mains froides',
    ],
    subcategory: ['Harbour', 'Pelabuhan', 'Port'],
    text: [
      'The old one whistled so well that the boat came in early. It went overboard in the excitement.',
      'Ketel lama siulannya begitu nyaring sampai perahu datang lebih awal. Saking hebohnya, ketelnya tercebur.',
      'L’ancienne sifflait si bien que le bateau arrivait en avance. Dans l’agitation, elle est passée par-dessus bord.',
    ],
    price: 385_000,
    need: 2,
    get: 1,
  },
  {
    picture: 'reef',
    title: ['Masks for small faces', 'Masker untuk wajah kecil', 'Des masques pour petits visages'],
    subtitle: ['Ages six to ten', 'Umur enam sampai sepuluh', 'De six à dix ans'],
    subcategory: ['Reef school', 'Sekolah terumbu', 'École du récif'],
    text: [
      'Inaya shows the fish to the island’s children on Sundays. For now they take turns, and the fish don’t wait.',
      'Setiap Minggu Inaya memperkenalkan ikan kepada anak-anak pulau. Sementara ini bergantian, padahal ikannya tidak mau menunggu.',
      'Le dimanche, Inaya présente les poissons aux enfants de l’île. Pour l’instant ils se relaient, et les poissons n’attendent pas.',
    ],
    price: 120_500,
    need: 12,
    get: 3,
  },
  {
    picture: 'lanterns',
    title: [
      'Lanterns for the path to school',
      'Lentera untuk jalan ke sekolah',
      'Des lanternes pour le chemin de l’école',
    ],
    subtitle: ['All there. Thank you!', 'Sudah lengkap. Terima kasih!', 'Elles y sont toutes. Merci !'],
    subcategory: ['School', 'Sekolah', 'École'],
    text: [
      'Forty lanterns, forty hooks. The path is now brighter than some of the homework.',
      'Empat puluh lentera, empat puluh gantungan. Jalannya kini lebih terang daripada sebagian PR.',
      'Quarante lanternes, quarante crochets. Le chemin est désormais plus clair que certains devoirs.',
    ],
    price: 60_000,
    need: 40,
    get: 40,
  },
];

const address = (picture: PictureName) => `/pictures/${picture}.svg`;

/**
 * Has to stand above posts and terms, which both read it while the module loads. amounts collects
 * whatever the pattern doesn't name: for the kettle, price 385000, need 2 and get 1.
 */
const wishPosts = wishes.map(
  ({ picture, others = [], title, subtitle, subcategory, text, ...amounts }, index): [number, PostRecord] => {
    // The two meta fields that are translated. English goes into meta itself, the others into
    // language_meta under the language's name, without the amounts and pictures, which don't
    // depend on the language.
    const metasIn = (language: number) => ({
      subtitle: subtitle[language],
      subcategory: subcategory[language],
    });
    // The kettle, index 1, becomes post 3311. The cast on the content restores the length of
    // three, which map drops from the type though not from the value.
    return [
      3310 + index,
      {
        title: words(...title),
        feature_type: 'wishlist-detail-1',
        featured_image_path: address(picture),
        content: words(...(text.map((one) => prose(one)) as Trio)),
        meta: { ...metasIn(0), ...amounts, image_list: others.map(address) },
        language_meta: { indonesia: metasIn(1), france: metasIn(2) },
      },
    ];
  },
);

/**
 * Post 3300 carries the five comments, numbered 3320 to 3324 in list order. The wishes are spread
 * in behind it and would replace it if they shared its id, which counting up from 3310 rules out.
 */
export const posts: Record<Id, PostRecord> = {
  3300: {
    title: words('What guests say', 'Kata para tamu', 'Ce que disent nos hôtes'),
    feature_type: 'testimonial-1',
    comment_status: 1,
    comment: said.map(([author, user_id, content], index) => ({
      id: 3320 + index,
      author,
      user_id,
      content,
      date_created: '',
    })),
  },
  ...Object.fromEntries(wishPosts),
};

/**
 * The first term leads to a single post, the second to a list of ids taken from wishPosts, 3310 to
 * 3313, in the order of wishes. A new wish joins it without an edit here.
 */
export const terms: Record<Id, TermRecord> = {
  3301: {
    title: words('What guests say', 'Kata para tamu', 'Ce que disent nos hôtes'),
    feature_type: 'testimonial-1',
    icon_code: 'chatbubbles-outline',
    featured_image_path: '/pictures/terrace-cup.svg',
    single_post: 3300,
  },
  3302: {
    title: words('Our wish list', 'Daftar keinginan kami', 'Notre liste de souhaits'),
    feature_type: 'wishlist-1',
    icon_code: 'gift-outline',
    featured_image_path: '/pictures/planting-day.svg',
    posts: wishPosts.map(([id]) => id),
  },
};
