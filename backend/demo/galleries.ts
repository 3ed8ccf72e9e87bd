/*
 * Makes posts from a short roll of pictures and then shows them, together with the pictures of the
 * main gallery, in a series of albums with different layouts. Two lists of ids feed the albums:
 * one with the gallery alone, one with the roll in front of it. The posts have to be built first,
 * since the longer list is read from their keys.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { gallery } from './gallery';
import { prose } from './writing';

/**
 * Each row is a picture, a title in three languages and a text in English. Its index sets both id
 * and date: the mangroves, at index 3, become post 2003 of 6 August 1998. The day is simply 3 +
 * index, so it stays a real date up to index 28.
 */
const film: [PictureName, [string, string, string], string][] = [
  [
    'morning-boat',
    ['The 6:10 boat', 'Perahu pukul 6.10', 'Le bateau de 6 h 10'],
    'It leaves at 6:10. The rest of the timetable is a matter of opinion.',
  ],
  [
    'roastery',
    ['First crack', 'Letupan pertama', 'Premier craquement'],
    'Nobody talks to Bram between the first crack and the second.',
  ],
  [
    'lagoon-room',
    ['Room three, high tide', 'Kamar tiga, air pasang', 'Chambre trois, marée haute'],
    'The lagoon comes to breakfast. Bring a towel for your feet and none for the view.',
  ],
  [
    'mangroves',
    ['Four hundred new trees', 'Empat ratus pohon baru', 'Quatre cents arbres de plus'],
    'Planted at low water by eleven people, nine of whom kept both shoes.',
  ],
  [
    'pour-over',
    ['Three minutes, ten seconds', 'Tiga menit sepuluh detik', 'Trois minutes dix'],
    'The other half of the recipe is not looking at your telephone.',
  ],
];

/** A roll of film that was found behind the roaster. Its pictures have no pages of their own. */
export const posts: Record<Id, PostRecord> = Object.fromEntries(
  film.map(([picture, title, text], index): [number, PostRecord] => [
    2000 + index,
    {
      title: words(...title),
      feature_type: 'gallery-detail-2',
      published_date: `${3 + index} August 1998`,
      featured_image_path: `/pictures/${picture}.svg`,
      summary: prose(text),
      content: prose(text),
      comment_status: 1,
    },
  ]),
);

/**
 * The keys come back as strings and in ascending order, and are turned into numbers for the terms.
 */
const island = Object.keys(gallery).map(Number);
/**
 * The roll comes first, 2000 to 2004, whatever the ids in the gallery are. An id used in both
 * would appear twice.
 */
const everything = [...Object.keys(posts).map(Number), ...island];

/**
 * The list of ids is handed on without a copy, so albums given the same list share one array;
 * changing it through one term would change the others.
 */
const album = (
  layout: string,
  picture: PictureName,
  title: [string, string, string],
  pictures: Id[],
): TermRecord => ({
  title: words(...title),
  feature_type: layout,
  icon_code: 'images-outline',
  featured_image_path: `/pictures/${picture}.svg`,
  posts: pictures,
});

/**
 * Terms 200 to 208 go through the layouts gallery-list-2 to gallery-list-10 in order. Term 209
 * shows a single picture: its list is empty and single_post names 2003, the mangroves, which is
 * also its cover. A row put into the roll before that one would make 2003 a different picture.
 */
export const terms: Record<Id, TermRecord> = {
  200: album(
    'gallery-list-2',
    'ridge',
    ['Picture diary', 'Buku harian foto', 'Journal en images'],
    everything,
  ),
  201: album('gallery-list-3', 'market', ['Postcards', 'Kartu pos', 'Cartes postales'], island),
  202: album('gallery-list-4', 'reef', ['Slide evening', 'Malam slide', 'Soirée diapos'], everything),
  203: album('gallery-list-5', 'rain', ['Rainy days', 'Hari hujan', 'Jours de pluie'], island),
  204: album(
    'gallery-list-6',
    'bonfire',
    ['Told at the fire', 'Cerita api unggun', 'Au coin du feu'],
    everything,
  ),
  205: album('gallery-list-7', 'harbour', ['Contact sheet', 'Lembar kontak', 'Planche-contact'], everything),
  206: album('gallery-list-8', 'kayaks', ['On the water', 'Di atas air', 'Sur l’eau'], island),
  207: album(
    'gallery-list-9',
    'lanterns',
    ['Lantern night', 'Malam lentera', 'La nuit des lanternes'],
    island,
  ),
  208: album('gallery-list-10', 'hammock', ['On the wall', 'Di dinding', 'Au mur'], island),
  209: {
    ...album(
      'gallery-detail-2',
      'mangroves',
      ['Picture of the month', 'Foto bulan ini', 'La photo du mois'],
      [],
    ),
    single_post: 2003,
  },
};
