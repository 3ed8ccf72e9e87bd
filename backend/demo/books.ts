/*
 * Turns a plain list of books into posts and offers them through two terms, next to a separate
 * page on vision and mission. Each book on the shelf passes through bookOf, which adds what all of
 * them have in common, and gets an id from its place in the list. The resulting ids are collected
 * once and used by both book terms. To add a book, it is enough to add an entry to the shelf;
 * posts and terms follow from it.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { comments, people, prose } from './writing';

/**
 * What differs from book to book; the rest is added by bookOf. The title is spread into words, so
 * it needs exactly three entries in the order English, Indonesian, French. The cover is a
 * picture's bare name, without folder or ending, and its type makes the compiler refuse a name
 * that is not among the pictures.
 */
interface Book {
  title: [english: string, indonesia: string, france: string];
  cover: PictureName;
  writer: string;
  publisher: string;
  summary: string;
  more: string;
}

/** What stands on the shelf beside the stairs. Guests may borrow, and mostly bring back. */
const shelf: Book[] = [
  {
    title: ['Low Water at Ten', 'Surut Pukul Sepuluh', 'Basse mer à dix heures'],
    cover: 'mangroves',
    writer: 'Lasmi Horani',
    publisher: 'Jetty Press',
    summary: 'A teacher, twenty-three pupils and a coastline that is moving.',
    more: 'Lasmi Horani wrote this book in the evenings, on the backs of arithmetic tests. Some of the sums still show through in the first edition, and three of them are wrong.',
  },
  {
    title: ['The Ferryman’s Arithmetic', 'Hitungan Tukang Perahu', 'L’arithmétique du passeur'],
    cover: 'morning-boat',
    writer: 'Yusra Denalo',
    publisher: 'Jetty Press',
    summary: 'Nineteen years, eleven thousand crossings, and what was left behind on the seats.',
    more: 'One umbrella a week, it turns out, and one wedding ring a year. The chapter on the wardrobe has been read aloud at two weddings.',
  },
  {
    title: ['Coffee, Slowly', 'Kopi, Pelan-pelan', 'Le café, lentement'],
    cover: 'pour-over',
    writer: 'Maren Tolasi',
    publisher: 'Hilltop Books',
    summary: 'No scales, no timers, no hurry. Forty pages on water alone.',
    more: 'Maren refuses to give a recipe before page ninety. By then you no longer need one.',
  },
  {
    title: [
      'A Very Complete Account of All the Storms That Missed Us',
      'Catatan Sangat Lengkap tentang Semua Badai yang Tidak Jadi Datang',
      'Relation très complète de toutes les tempêtes qui nous ont manqués',
    ],
    cover: 'rain',
    writer: 'The lighthouse keepers, in turns',
    publisher: 'Society of Friends of the Kelombari Lighthouse',
    summary: 'Four hundred pages of relief.',
    more: 'Begun in 1911 by a keeper with a great deal of time. The entries grow shorter after the radio arrives, and longer again after it breaks.',
  },
  {
    title: ['Please Grow', 'Tumbuhlah', 'Pousse, s’il te plaît'],
    cover: 'seedling',
    writer: 'Class 4, Kelombari school',
    publisher: 'Jetty Press',
    summary: 'Seven hundred letters to seven hundred mangroves.',
    more: 'The shortest letter reads: "Hello. It is me again." The money goes to the mangrove fund.',
  },
  {
    title: ['Lanterns for Beginners', 'Lentera untuk Pemula', 'Les lanternes pour débutants'],
    cover: 'lanterns',
    writer: 'Bram Otello',
    publisher: 'Five Strings',
    summary: 'How to make light, and what to do in it.',
    more: 'Half craft book, half diary of a winter without power. The guitar chords at the end work with five strings.',
  },
  {
    title: ['What the Reef Said', 'Kata Terumbu', 'Ce que dit le récif'],
    cover: 'reef',
    writer: 'Inaya Sorel',
    publisher: 'Clear Water Editions',
    summary: 'Field notes by someone who holds her breath for a living.',
    more: 'Every chapter is as long as one dive. Read it in one go, or come up for air.',
  },
  {
    title: ['The Left Stall', 'Lapak Sebelah Kiri', 'L’étal de gauche'],
    cover: 'market',
    writer: 'Ratu Sembiro',
    publisher: 'Hilltop Books',
    summary: 'Two families, two banana stalls, one very long Saturday.',
    more: 'A comedy, says the author. A documentary, says the right stall.',
  },
  {
    title: ['Hammock Theory', 'Teori Ayunan', 'Théorie du hamac'],
    cover: 'hammock',
    writer: 'Pieter Lundqvam',
    publisher: 'Five Strings',
    summary: 'A serious work. The author fell asleep twice while proving it.',
    more: 'Contains diagrams. Contains, on page 61, a pressed leaf; please leave it there.',
  },
  {
    title: ['Fourteen Kilometres', 'Empat Belas Kilometer', 'Quatorze kilomètres'],
    cover: 'ridge',
    writer: 'Nadine Okafore',
    publisher: 'Clear Water Editions',
    summary: 'The same walk around the island, once a month, for three years.',
    more: 'Nothing happens in March. In April the coconut stall moves eleven metres, and you will be surprised how much it matters.',
  },
  {
    title: ['Bicycles I Have Carried', 'Sepeda yang Pernah Kupikul', 'Les vélos que j’ai portés'],
    cover: 'bicycle',
    writer: 'Joko Maleran',
    publisher: 'Jetty Press',
    summary: 'Short stories for people who missed the boat.',
    more: 'Twelve stories, each exactly as long as the wait for the next ferry. On Sundays, read two.',
  },
  {
    title: ['The Keeper Waves Back', 'Penjaga Balas Melambai', 'Le gardien répond'],
    cover: 'lighthouse',
    writer: 'Celia Montrand',
    publisher: 'Hilltop Books',
    summary: 'A love story with a range of eighteen nautical miles.',
    more: 'She counts ships, he counts waves. They disagree about a Tuesday.',
  },
];

/**
 * The summary is used twice, as the post's own summary and in bold as the first paragraph of the
 * content, so "more" should carry on from it and not repeat it. Every book gets the same closing
 * paragraph and the same comment. The number passed to people varies with the index but stays
 * between 9 and 38: the first book gets 9, the second 16, and the sixth 14, since 35 leaves 5
 * after division by 30.
 */
const bookOf = ({ title, cover, writer, publisher, summary, more }: Book, index: number): PostRecord => ({
  title: words(...title),
  feature_type: 'book-detail-1',
  featured_image_path: `/pictures/${cover}.svg`,
  summary,
  content: prose(
    `<p><b>${summary}</b></p>`,
    more,
    'The house copy stands on the shelf beside the stairs. Take it to the hammock, to the jetty or to bed; write your name in the blue notebook, and bring it back with as little sand as you can manage.',
  ),
  meta: { writer, publisher },
  comment_status: 1,
  comment: comments(['Ilse Verkamp', '4 May 2025', 'Found sand on page 12. Left some on page 40.']),
  like: people(9 + ((index * 7) % 30)),
});

/**
 * Ids count up from here, so the twelve books take 2300 to 2311. There is room for fifty before
 * they reach 2350, which is taken below.
 */
const firstBook = 2300;
/**
 * The index serves both as the offset of the id and as the seed of the likes, so moving a book on
 * the shelf changes both. Append new ones to leave the existing ids alone.
 */
const books = Object.fromEntries(shelf.map((book, index) => [firstBook + index, bookOf(book, index)]));

/**
 * The books are spread in first, so an entry written out here replaces a book with the same id.
 * The mission text contains a button as HTML, whose click handler needs a global changeAppPage on
 * the page that shows it; its inner quotes are escaped because the string itself is in single
 * quotes.
 */
export const posts: Record<Id, PostRecord> = {
  ...books,
  2350: {
    title: words('What we are here for', 'Untuk apa kami di sini', 'Pourquoi nous sommes là'),
    feature_type: 'vision-mission-1',
    meta: {
      vision_title: 'Our vision',
      vision: prose(
        'An island that its children may leave, and want to come back to.',
        'With a reef to look at, a shore that stays where it is, and a cup of coffee that was grown, dried, roasted and drunk within sight of the same lighthouse.',
      ),
      mission_title: 'Our mission',
      mission: prose(
        '<ul><li>Pay for the cherries on the day they are picked.</li><li>Plant one mangrove for every night that a guest sleeps here.</li><li>Teach whoever asks, and ask whoever knows.</li></ul>',
        '<button class="zq-button" onclick="changeAppPage(\'article-detail-2/131\')">See the mangrove fund</button>',
      ),
    },
  },
};

/**
 * Taken from books and not from posts, which keeps the vision page 2350 out of the book lists. The
 * keys come back as strings in ascending order, so after conversion the ids follow the order of
 * the shelf.
 */
const bookIds = Object.keys(books).map(Number);

/**
 * Terms 240 and 241 hold the very same array, so sorting or changing it in place through one would
 * alter the other. They differ in how they present it: 241 also names book-detail-2 as its post
 * template, while the books themselves say book-detail-1. Term 242 lists no posts and points to
 * one through single_post, which has to be a key of posts.
 */
export const terms: Record<Id, TermRecord> = {
  240: {
    title: words('Books to borrow', 'Buku pinjaman', 'Livres à emprunter'),
    feature_type: 'book-list-1',
    icon_code: 'book-outline',
    featured_image_path: '/pictures/hammock.svg',
    posts: bookIds,
  },
  241: {
    title: words('Covers to turn', 'Sampul berputar', 'Couvertures à tourner'),
    feature_type: 'book-list-2',
    icon_code: 'cube-outline',
    featured_image_path: '/pictures/lanterns.svg',
    post_template_name: 'book-detail-2',
    posts: bookIds,
  },
  242: {
    title: words('What we are here for', 'Untuk apa kami di sini', 'Pourquoi nous sommes là'),
    feature_type: 'vision-mission-1',
    icon_code: 'compass-outline',
    featured_image_path: '/pictures/planting-day.svg',
    single_post: 2350,
  },
};
