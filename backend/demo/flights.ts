/*
 * Supplies one article about arriving by air and the menu term that opens it. The article's text
 * is made once for each language, and each version ends with the same two buttons under translated
 * labels. The term holds no list of posts but points at the article by its id.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import { prose } from './writing';

/**
 * The labels are placed in the HTML as they are, so they must not contain markup characters. The
 * page names are fixed here for all languages; only the words on the buttons vary.
 */
const ways = (there: string, back: string) =>
  `<p><button class="zq-button" onclick="changeAppPage('airline-booking')">${there}</button></p>
  <p><button class="zq-button" onclick="changeAppPage('airline-booking-search-return')">${back}</button></p>`;

/**
 * The buttons go to prose as a second piece after the paragraph, inside each language's own text,
 * so a new language needs its own call to ways.
 */
export const posts: Record<Id, PostRecord> = {
  3480: {
    title: words('Coming by air', 'Datang lewat udara', 'Venir par les airs'),
    feature_type: 'article-detail-2',
    featured_image_path: '/pictures/morning-boat.svg',
    summary: words(
      'There is a runway. The goats have been told.',
      'Ada landasan. Kambing-kambingnya sudah diberi tahu.',
      'Il y a une piste. On a prévenu les chèvres.',
    ),
    content: words(
      prose(
        'Twice a day a small aeroplane comes down between the coconut palms and the school. It carries nineteen people, or eighteen and a wardrobe.',
        ways('Look for a flight', 'And home again'),
      ),
      prose(
        'Dua kali sehari sebuah pesawat kecil turun di antara pohon kelapa dan sekolah. Muatannya sembilan belas orang, atau delapan belas dan satu lemari.',
        ways('Cari penerbangan', 'Lalu pulang'),
      ),
      prose(
        'Deux fois par jour, un petit avion se pose entre les cocotiers et l’école. Il porte dix-neuf personnes, ou dix-huit et une armoire.',
        ways('Chercher un vol', 'Et le retour'),
      ),
    ),
  },
};

/**
 * Here single_post has to match the key of the article above. Title, layout and picture are
 * written out in both places and need changing together.
 */
export const terms: Record<Id, TermRecord> = {
  3481: {
    title: words('Coming by air', 'Datang lewat udara', 'Venir par les airs'),
    feature_type: 'article-detail-2',
    icon_code: 'airplane-outline',
    featured_image_path: '/pictures/morning-boat.svg',
    single_post: 3480,
  },
};
