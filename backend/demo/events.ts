/*
 * Builds the posts for a few events and job openings, and the menu terms that list them. Both
 * kinds start as compact rows, which one shared function turns into posts; each row's place in its
 * array then gives the post its id. The pairs of id and post are kept as arrays for a while,
 * because they are needed twice: once to make the exported record and once to fill the terms with
 * ids. A new row therefore reaches the lists without any change to the terms.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { people, prose } from './writing';

/**
 * The order matters more than the labels: a trio is spread straight into words, which is called
 * with English, Indonesian and French in that order throughout. Two languages swapped would still
 * be three strings, so the compiler would not notice.
 */
type Trio = [english: string, indonesia: string, france: string];
/**
 * The third place is free text, not a date: it holds 'Saturday, 6 pm' or 'From July' and ends up
 * in published_date as it stands. The last text exists in English only, unlike the title and the
 * summary.
 */
type Row = [picture: PictureName, title: Trio, when: string, summary: Trio, text: string];

/**
 * Row order gives the ids: the lanterns become 2800, the cupping 2801 and the bonfire 2802. Put
 * new events at the end, or the ids of the later ones move.
 */
const events: Row[] = [
  [
    'lanterns',
    ['Lantern night', 'Malam lentera', 'La nuit des lanternes'],
    'Saturday, 6 pm',
    [
      'Forty lanterns, one match. Bring a steady hand.',
      'Empat puluh lentera, satu korek. Bawalah tangan yang mantap.',
      'Quarante lanternes, une allumette. Venez la main sûre.',
    ],
    'We light them from the harbour to the lighthouse and walk back in the dark, which is the better half.',
  ],
  [
    'cupping',
    ['A table of spoons', 'Semeja sendok', 'Une table de cuillères'],
    'Tuesday, 10 am',
    [
      'Eight coffees, and nobody is told which is the dear one.',
      'Delapan kopi, dan tak seorang pun tahu mana yang mahal.',
      'Huit cafés, et personne ne sait lequel est le plus cher.',
    ],
    'You slurp, you write down a word, you compare. Last month three people wrote "Tuesday".',
  ],
  [
    'bonfire',
    ['Stories by the fire', 'Cerita di dekat api', 'Histoires au coin du feu'],
    'Friday, 8 pm',
    [
      'Yusra tells the one about the whale. It has grown again.',
      'Yusra bercerita tentang paus itu. Pausnya membesar lagi.',
      'Yusra raconte la baleine. Elle a encore grandi.',
    ],
    'There are logs to sit on and blankets for those who came in shorts.',
  ],
];

/**
 * Numbered by position like the events, but from 2820: the roastery job is 2820 and the boat job
 * 2821.
 */
const jobs: Row[] = [
  [
    'roastery',
    ['Somebody for the roaster', 'Orang untuk mesin sangrai', 'Quelqu’un pour le torréfacteur'],
    'From July',
    [
      'You hear when the beans are done. Maren will pretend not to listen too.',
      'Anda mendengar kapan biji matang. Maren akan pura-pura tidak ikut mendengar.',
      'Vous entendez quand c’est prêt. Maren fera semblant de ne pas écouter.',
    ],
    'Four mornings a week, from five. Breakfast is part of the wages, and so is the view.',
  ],
  [
    'morning-boat',
    ['A second hand on the boat', 'Awak kedua di perahu', 'Un second sur le bateau'],
    'From August',
    [
      'Ropes, parcels, seasick guests. In that order.',
      'Tali, paket, tamu mabuk laut. Urutannya begitu.',
      'Cordages, colis, passagers malades. Dans cet ordre.',
    ],
    'You can swim, you can count to forty, and ten to six is no trouble for you.',
  ],
];

/**
 * Takes a row apart by position, so a change to the order in Row has to be made here too. The
 * picture is a bare name that becomes a path, 'lanterns' giving /pictures/lanterns.svg; the terms
 * further down write the whole path instead.
 */
const post = (feature_type: string, [picture, title, when, summary, text]: Row): PostRecord => ({
  title: words(...title),
  feature_type,
  published_date: when,
  featured_image_path: `/pictures/${picture}.svg`,
  summary: words(...summary),
  content: prose(text),
  comment_status: 1,
  like: people(9),
});

/**
 * There is room for twenty events, 2800 to 2819, before their ids run into those of the jobs.
 */
const eventPosts = events.map((row, index): [number, PostRecord] => [
  2800 + index,
  post('event-detail-1', row),
]);
/**
 * The spread comes first and meta is added to it, so a job has all that an event has and a list of
 * images besides.
 */
const jobPosts = jobs.map((row, index): [number, PostRecord] => [
  2820 + index,
  { ...post('career-detail-1', row), meta: { image_list: ['/pictures/breakfast.svg'] } },
]);

/**
 * On an equal id the later pair wins, so a twenty-first event, at 2820, would be replaced by the
 * first job without any error.
 */
export const posts: Record<Id, PostRecord> = Object.fromEntries([...eventPosts, ...jobPosts]);

/**
 * Keeps the order of the rows, which is thus the order of the ids in each term.
 */
const idsOf = (some: [number, PostRecord][]) => some.map(([id]) => id);

/**
 * Terms 750, 751 and 752 hold the same three events and differ in layout, title and picture. Term
 * 754 names its posts by hand: 2600 and 2601 are the harvest and contact forms of forms.ts, and
 * have to follow if those are renumbered. Term 755 lists no posts at all.
 */
export const terms: Record<Id, TermRecord> = {
  750: {
    title: words('This month', 'Bulan ini', 'Ce mois-ci'),
    feature_type: 'event-list-2',
    icon_code: 'calendar-outline',
    featured_image_path: '/pictures/lanterns.svg',
    posts: idsOf(eventPosts),
  },
  751: {
    title: words('Posters', 'Poster', 'Affiches'),
    feature_type: 'event-list-1',
    icon_code: 'image-outline',
    featured_image_path: '/pictures/bonfire.svg',
    posts: idsOf(eventPosts),
  },
  752: {
    title: words('Programme', 'Acara', 'Programme'),
    feature_type: 'event-list-3',
    icon_code: 'list-outline',
    featured_image_path: '/pictures/cupping.svg',
    posts: idsOf(eventPosts),
  },
  753: {
    title: words('Work with us', 'Bekerja bersama kami', 'Travailler avec nous'),
    feature_type: 'career-list-1',
    icon_code: 'briefcase-outline',
    featured_image_path: '/pictures/roastery.svg',
    posts: idsOf(jobPosts),
  },
  754: {
    title: words('Sign up', 'Pendaftaran', 'Inscriptions'),
    feature_type: 'form-list-1',
    icon_code: 'create-outline',
    featured_image_path: '/pictures/ridge.svg',
    posts: [2600, 2601],
  },
  755: {
    title: words('Coffee school', 'Sekolah kopi', 'L’école du café'),
    feature_type: 'moodle-webview-list-1',
    icon_code: 'school-outline',
    featured_image_path: '/pictures/pour-over.svg',
  },
};
