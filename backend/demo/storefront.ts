/*
 * Assembles the shop's front page in two variants, together with the posts and sections they show.
 * Banners and errands are tuples turned into posts with ids counted from fixed starting numbers,
 * and sections finds them again by the same arithmetic. Every product also gets a small term of
 * its own that points at the product. The exported terms combine the two front pages, the
 * sections, those product terms and the opening hours; homeTerms tells which front page belongs to
 * which layout name. Many children are ids defined in other modules, so the pages are complete
 * only after terms.ts has joined everything.
 */
import type { Id } from '../../src/app/core/data/records';
import type { Metas, PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { products } from './shop/shelves';
import { table } from './texts';
import { people, prose } from './writing';

/**
 * The fixed length lets a title be spread into words and lets the errand texts be taken apart into
 * exactly three languages.
 */
type Words = [english: string, indonesia: string, france: string];

/**
 * Builds the meta of a banner that leads to a place within the app. The value is stored exactly as
 * given, with or without a leading slash. A path such as product-list-1/14 consists of a term's
 * feature_type and its id, so it has to be edited by hand if either changes.
 */
const inside = (actionlink_value: string): Metas => ({
  actionlink_type: 'home_internal_link',
  actionlink_value,
});

/** The pictures at the top of the shop window, and where they lead. */
const banners: [PictureName, Words, Metas][] = [
  [
    'roastery-wide',
    ['Roasted this morning', 'Disangrai pagi ini', 'Torréfié ce matin'],
    inside('product-list-1/14'),
  ],
  [
    'harbour-wide',
    ['The morning boat', 'Perahu pagi', 'Le bateau du matin'],
    inside('/article-detail-1/101'),
  ],
  ['reef-wide', ['East reef', 'Terumbu timur', 'Le récif est'], inside('image-only/202')],
  [
    'ridge-wide',
    ['The hill on the web', 'Bukit kami di internet', 'La colline sur la toile'],
    {
      actionlink_type: 'home_external_link',
      actionlink_value: 'https://kelombari.example/hill',
    },
  ],
  ['rain-wide', ['Closed when it rains', 'Tutup kalau hujan', 'Fermé quand il pleut'], {}],
  [
    'lanterns-wide',
    ['Lantern night on Saturday', 'Malam lentera hari Sabtu', 'Samedi, nuit des lanternes'],
    inside('/search'),
  ],
];

/** Work for an afternoon, and what it is worth. */
const errands: [PictureName, Words, Words, need: string, get: string][] = [
  [
    'planting-day',
    ['Planting day', 'Hari tanam', 'Jour de plantation'],
    [
      'Low water, bare feet, ten minutes. Class six tells you where.',
      'Air surut, kaki telanjang, sepuluh menit. Anak kelas enam yang menunjukkan tempatnya.',
      'Marée basse, pieds nus, dix minutes. La classe de sixième vous dit où.',
    ],
    'bare feet',
    'a tree',
  ],
  [
    'coffee-cherries',
    ['Harvest week', 'Minggu panen', 'Semaine de récolte'],
    [
      'Only the red ones. You will think that you know red, until Maren looks into your basket.',
      'Yang merah saja. Anda akan merasa tahu warna merah, sampai Maren melihat keranjang Anda.',
      'Seulement les rouges. Vous croirez savoir ce qu’est le rouge, jusqu’à ce que Maren regarde votre panier.',
    ],
    'two hands',
    'breakfast',
  ],
  [
    'lanterns',
    ['Forty lanterns to hang', 'Empat puluh lentera untuk digantung', 'Quarante lanternes à accrocher'],
    [
      'We have the lanterns and the rope. What we lack is height.',
      'Lentera dan talinya ada. Yang kurang tinggi badan.',
      'Nous avons les lanternes et la corde. Il nous manque la taille.',
    ],
    'a ladder',
    '',
  ],
];

/**
 * The two ranges share one posts object, so the banners, counted from 2700, may number at most
 * twenty before they reach the first errand at 2720.
 */
const [firstBanner, firstErrand] = [2700, 2720];
/**
 * Recomputes the ids that the posts below receive, without looking at them. It works only while
 * both sides count from the same start and over the same unfiltered list: three errands from 2720
 * give 2720, 2721 and 2722. An empty list gives no ids.
 */
const idsFrom = (first: number, list: unknown[]) => list.map((_, index) => first + index);

/**
 * Both lists become [id, post] pairs in one array, which Object.fromEntries turns into the record;
 * on equal ids the later pair, an errand, would win. The return type on each callback keeps the
 * pair a tuple, where inference alone would widen it to an array of mixed values. Banners take
 * their link data directly as meta. Errands run prose on each language separately before words
 * combines them, so that the paragraphs are formed within one language.
 */
export const posts: Record<Id, PostRecord> = Object.fromEntries([
  ...banners.map(([picture, title, meta], index): [number, PostRecord] => [
    firstBanner + index,
    {
      title: words(...title),
      feature_type: 'gallery-detail-1',
      featured_image_path: `/pictures/${picture}.svg`,
      meta,
    },
  ]),
  ...errands.map(([picture, title, [english, indonesia, france], need, get], index): [number, PostRecord] => [
    firstErrand + index,
    {
      title: words(...title),
      feature_type: 'article-detail-1',
      published_date: '1 May 2025',
      featured_image_path: `/pictures/${picture}.svg`,
      content: words(prose(english), prose(indonesia), prose(france)),
      meta: { need, get },
      like: people(12 + index),
    },
  ]),
]);

/** Everything in the shop, each thing as a way to itself. */
const firstThing = 600;
/**
 * Numbers follow the ascending product ids, not anything stored with the product, so adding a
 * product with a low id moves the later ones up by one. That does no harm inside this module,
 * because section 515 reads the ids from this same list. Object.entries yields the product id as a
 * string, hence the Number for single_post. The feature_type is copied from the product, so the
 * term names the same layout as the post it leads to.
 */
const things = Object.entries(products).map(([id, product], index): [number, TermRecord] => [
  firstThing + index,
  {
    title: product.title,
    feature_type: product.feature_type,
    featured_image_path: product.featured_image_path,
    single_post: Number(id),
  },
]);

/**
 * Positions in banners matter here: 510 takes the first five, 2700 to 2704, and 513 shows the
 * sixth, 2705, on its own. Putting a new banner anywhere before the lantern night would therefore
 * push that one out of 513, and one added at the end appears in neither section. Section 512 names
 * its products by hand, so those four ids must exist in the catalogue; their order is the written
 * one, not ascending. Section 516 has an empty posts list, which gives the page a section with
 * nothing in it.
 */
const sections: Record<Id, TermRecord> = {
  510: {
    title: words('This week', 'Minggu ini', 'Cette semaine'),
    feature_type: 'gallery-list-1',
    post_template_group_id: 2,
    posts: idsFrom(firstBanner, banners).slice(0, 5),
  },
  511: {
    title: words('What brings you here?', 'Apa yang membawa Anda kemari?', 'Qu’est-ce qui vous amène ?'),
    feature_type: 'home-3',
    featured_image_path: '/pictures/welcome.svg',
    children: [14, 15, 16, 10, 17, 13, 20, 250],
  },
  512: {
    title: words('Small enough for your bag', 'Muat di tas Anda', 'Pour votre valise'),
    feature_type: 'product-list-2',
    post_template_group_id: 15,
    posts: [307, 314, 301, 328],
    meta: { deliverable: true, quantity_visible: true, origin_country: 'IDN', product_currency: 'IDR' },
  },
  513: {
    title: words('On Saturday', 'Hari Sabtu', 'Samedi'),
    feature_type: 'gallery-list-1',
    post_template_group_id: 7,
    posts: [firstBanner + 5],
  },
  514: {
    title: words('Lend a hand', 'Mari membantu', 'Un coup de main'),
    feature_type: 'article-list-1',
    posts: idsFrom(firstErrand, errands),
  },
  515: {
    title: words('Everything there is', 'Semua yang ada', 'Tout ce qu’il y a'),
    feature_type: 'home-3-2',
    featured_image_path: '/pictures/market.svg',
    children: things.map(([id]) => id),
  },
  516: {
    title: words('Back with the next boat', 'Datang dengan perahu berikutnya', 'Par le prochain bateau'),
    feature_type: 'product-list-3',
    post_template_group_id: 13,
    posts: [],
  },
};

/** An entry of this id only says something. */
const openingHours: TermRecord = {
  title: words(
    'Open every day, 6:00 to 21:00',
    'Buka setiap hari, 6.00–21.00',
    'Ouvert tous les jours, 6 h – 21 h',
  ),
  feature_type: 'no-click',
  icon_code: 'time-outline',
  post_template_group_id: 4,
};

/**
 * Both variants share one list of children and differ only in layout name and meta. The given meta
 * is spread after show_login, so a caller can add settings or override that one: 500 ends up with
 * show_login and show_search, 501 with show_login alone. The children mix sections from this
 * module with terms from others, such as 14 from the shop and 10 from the main tree, and close
 * with the opening hours at -5.
 */
const shopWindow = (feature_type: string, meta: Metas): TermRecord => ({
  title: words('The shop window', 'Etalase', 'La vitrine'),
  feature_type,
  featured_image_path: '/pictures/welcome.svg',
  children: [510, 511, 14, 513, 15, 16, 512, 10, 514, 515, 253, 251, 516, 17, 18, 19, -5],
  meta: { show_login: true, ...meta },
});

/**
 * Later entries would replace earlier ones with the same id, so 500, 501, the sections from 510
 * and the product terms from 600 need separate ranges. The brackets around -5 are required, since
 * a negative number cannot be written as a plain property name; the key is stored as the string
 * "-5".
 */
export const terms: Record<Id, TermRecord> = {
  500: shopWindow('home-custom-1', { show_search: true }),
  501: shopWindow('home-custom-2', {}),
  ...sections,
  ...Object.fromEntries(things),
  [-5]: openingHours,
};
/**
 * Each key repeats the feature_type given to shopWindow for that id, so a new variant needs an
 * entry in both places.
 */
export const homeTerms: Record<string, Id> = { 'home-custom-1': 500, 'home-custom-2': 501 };

/**
 * Uses the same shape as the texts in texts.ts, a group name leading to a table, and adds a group
 * that is not defined there.
 */
export const texts = {
  ui_texts_service: table({
    ui_text_open: ['Open', 'Buka', 'Ouvert'],
    ui_text_closed: ['Closed', 'Tutup', 'Fermé'],
  }),
};
