/*
 * Turns four small lists of sounds and printable papers into posts, and gives each list a term
 * that shows it. The lists hold only what differs between entries; soundPost and paperPost add the
 * common fields, and numbered hands out consecutive ids from a starting number. The results meet
 * in shelves, keyed by term id, from which both exports are derived: posts flattens the groups,
 * and terms reads the ids of its own group through idsOf. Dates, like counts and ids all depend on
 * an entry's position, so reordering a list changes them.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { comments, people, prose } from './writing';

/**
 * A tuple of fixed length rather than string[], so that it can be spread into the three arguments
 * of words and a missing translation fails to compile.
 */
type Title = [english: string, indonesia: string, france: string];

interface Sound {
  title: Title;
  /**
   * Only the bare name; the post builders add the /pictures/ folder and the .svg ending.
   */
  picture: PictureName;
  artist: string;
  subtitle: string;
  /** The file in backend/files. */
  mp3_name?: string;
  /**
   * Serves twice in the finished post: unchanged as the summary, and passed through prose as the
   * content. Unlike the title, it exists in one language.
   */
  text: string;
}

/** What the island sounds like, recorded on the terrace and below it. */
const sounds: Sound[] = [
  {
    title: ['Lantern waltz', 'Wals lentera', 'La valse des lanternes'],
    picture: 'lanterns',
    artist: 'Dewa Marliso',
    subtitle: 'Guitar, five strings',
    mp3_name: 'lantern-waltz.mp3',
    text: 'Recorded in one take on lantern night. The sixth string broke in 2019, and Dewa says the waltz has been better since.',
  },
  {
    title: ['Under the jetty', 'Di bawah dermaga', 'Sous le ponton'],
    picture: 'harbour',
    artist: 'The tide',
    subtitle: 'With the 9:30 boat as a guest',
    mp3_name: 'under-the-jetty.mp3',
    text: 'Guests asked for this one so that they could sleep at home. The two notes in the middle are Yusra saying hello.',
  },
  {
    title: ['Five bells', 'Lima lonceng', 'Cinq cloches'],
    picture: 'lighthouse',
    artist: 'The lighthouse keeper',
    subtitle: 'Bronze, wind, patience',
    mp3_name: 'five-bells.mp3',
    text: 'The bells were for fog. There is hardly any fog, so the keeper practises.',
  },
  {
    title: [
      'Everything that can be heard from the hammock between lunch and the second coffee',
      'Segala yang terdengar dari tempat tidur gantung di antara makan siang dan kopi kedua',
      'Tout ce que l’on entend du hamac entre le déjeuner et le deuxième café',
    ],
    picture: 'hammock',
    artist: 'Nobody in particular',
    subtitle: 'Not recorded yet',
    text: 'We fall asleep every time. The recording will be here as soon as somebody manages.',
  },
];

/**
 * Shared by the papers, the cards and the posters, which all go through paperPost. An entry
 * without a file is allowed and still becomes a post, as the house rules show.
 */
interface Paper {
  title: Title;
  picture: PictureName;
  /** The file in backend/files. */
  file?: string;
  text: string;
}

/**
 * Positions become ids from 2150 upwards, and the cards start at 2160, so an eleventh entry would
 * collide with the first card. The dates made by paperPost run out sooner, after seven entries.
 */
const papers: Paper[] = [
  {
    title: ['Timetable for the fridge', 'Jadwal untuk kulkas', 'Horaires pour le frigo'],
    picture: 'morning-boat',
    file: 'ferry-times.pdf',
    text: 'All the boats on one page. The times are older than the fridge.',
  },
  {
    title: ['Over the ridge and back', 'Menyeberangi punggung bukit', 'Par la crête, aller et retour'],
    picture: 'ridge',
    file: 'ridge-walk.pdf',
    text: 'Seven kilometres, three gates and a goat. Take water, and something for the goat.',
  },
  {
    title: ['What to pack', 'Yang perlu dibawa', 'Dans la valise'],
    picture: 'welcome',
    file: 'packing-list.txt',
    text: 'Less than you think.',
  },
  {
    title: ['House rules', 'Aturan rumah', 'Le règlement'],
    picture: 'terrace-cup',
    text: 'There is no paper for this one. Be kind, rinse your cup.',
  },
];

/**
 * Counted from zero again, so the first card has the same date and like count as the first paper;
 * only the id differs.
 */
const cards: Paper[] = [
  {
    title: ['Pour-over', 'Seduh tuang', 'Café filtre'],
    picture: 'pour-over',
    file: 'card-pour-over.pdf',
    text: 'Eighteen grams, three hundred of water, one good song.',
  },
  {
    title: ['Cold brew', 'Seduh dingin', 'Café infusé à froid'],
    picture: 'cold-brew',
    file: 'card-cold-brew.pdf',
    text: 'The only recipe that works while you sleep.',
  },
];

/**
 * Add new entries at the end: one placed in front would push the present posters from 2170 and
 * 2171 to 2171 and 2172.
 */
const posters: Paper[] = [
  {
    title: ['The keeper is in', 'Penjaga ada di tempat', 'Le gardien est là'],
    picture: 'lighthouse',
    file: 'poster-lighthouse.pdf',
    text: 'For a wall that faces the sea, or wishes it did.',
  },
  {
    title: ['Slowly, please', 'Pelan-pelan saja', 'Doucement, s’il vous plaît'],
    picture: 'reef',
    file: 'poster-reef.pdf',
    text: 'It hangs in our kitchen. It has not helped yet.',
  },
];

/**
 * The position sets the day of the month in steps of five: indexes 0 to 3 give 24, 19, 14 and 9. A
 * fifth sound would get day 4, but a sixth would get -1, so the formula has to change before the
 * list grows that far. The number passed to people rises the same way, 9, 13, 17, 21. When
 * mp3_name is missing, the && yields undefined, and spreading that adds nothing, so meta has no
 * such key at all instead of one holding undefined.
 */
const soundPost = (
  { title, picture, artist, subtitle, mp3_name, text }: Sound,
  index: number,
): PostRecord => ({
  title: words(...title),
  feature_type: 'audio-detail-1',
  published_date: `${24 - 5 * index} February 2025`,
  featured_image_path: `/pictures/${picture}.svg`,
  summary: text,
  content: prose(text),
  meta: { artist, subtitle, ...(mp3_name && { mp3_name }) },
  comment_status: 1,
  comment: comments(['Ilse Verkamp', '28 February 2025', 'I can smell the salt.']),
  like: people(9 + 4 * index),
});

/**
 * Days go down in steps of three from 20, so four papers get 20, 17, 14 and 11. The seventh entry
 * would get day 2 and an eighth -1, which makes seven the longest list this formula can date.
 * Without a file, meta is an empty object, not one with an undefined file. No comment list is set
 * here, unlike in soundPost, though comment_status is the same.
 */
const paperPost = ({ title, picture, file, text }: Paper, index: number): PostRecord => ({
  title: words(...title),
  feature_type: 'file-detail-1',
  published_date: `${20 - 3 * index} January 2025`,
  featured_image_path: `/pictures/${picture}.svg`,
  summary: text,
  content: prose(text),
  meta: file ? { file } : {},
  comment_status: 1,
  like: people(3 + index),
});

/**
 * Gives entry number index the id first + index and passes the same index to the builder, so id
 * and date move together. With first at 2100, the four sounds become 2100 to 2103. Ids are not
 * stored with the entries: inserting one in the middle shifts the ids of those after it, and any
 * link written out elsewhere would then lead to a different post. An empty list gives an empty
 * object.
 */
function numbered<T>(first: number, entries: T[], post: (entry: T, index: number) => PostRecord) {
  // The numeric ids become string keys in the object, which is why idsOf has to convert them back.
  return Object.fromEntries(entries.map((entry, index) => [first + index, post(entry, index)]));
}

/**
 * The outer keys are the term ids used again in terms below, and the inner keys are post ids. The
 * starting numbers must lie far enough apart for the lists between them, because posts merges the
 * groups and an overlapping id would keep only the later group's post.
 */
const shelves = {
  220: numbered(2100, sounds, soundPost),
  221: numbered(2150, papers, paperPost),
  222: numbered(2160, cards, paperPost),
  223: numbered(2170, posters, paperPost),
};
/**
 * The parameter accepts only the four keys of shelves, so a mistyped term id is a compile error.
 * Integer keys are enumerated in ascending order, which here equals the order of the source list.
 */
const idsOf = (term: keyof typeof shelves) => Object.keys(shelves[term]).map(Number);

/**
 * Flattens the groups by one level: the term ids disappear and the post ids become the keys.
 */
export const posts: Record<Id, PostRecord> = Object.assign({}, ...Object.values(shelves));

/**
 * Each entry's key and the argument of its idsOf call must be the same number, or a term would
 * show another group's posts; the compiler checks only that the argument is one of the four. The
 * three paper lists share posts of type file-detail-1 and differ in their own feature_type, and
 * 222 additionally names file-detail-2 as its template.
 */
export const terms: Record<Id, TermRecord> = {
  220: {
    title: words('Sounds', 'Suara', 'Sons'),
    feature_type: 'audio-list-1',
    icon_code: 'musical-notes',
    featured_image_path: '/pictures/lanterns.svg',
    posts: idsOf(220),
  },
  221: {
    title: words('Papers to take along', 'Kertas untuk dibawa', 'Papiers à emporter'),
    feature_type: 'file-list-1',
    icon_code: 'document-text',
    featured_image_path: '/pictures/island-map.svg',
    posts: idsOf(221),
  },
  222: {
    title: words('Brewing cards', 'Kartu seduh', 'Fiches café'),
    feature_type: 'file-list-2',
    icon_code: 'cafe',
    featured_image_path: '/pictures/drip-kit.svg',
    post_template_name: 'file-detail-2',
    posts: idsOf(222),
  },
  223: {
    title: words('Posters', 'Poster', 'Affiches'),
    feature_type: 'file-list-3',
    icon_code: 'image',
    featured_image_path: '/pictures/reef.svg',
    posts: idsOf(223),
  },
};
