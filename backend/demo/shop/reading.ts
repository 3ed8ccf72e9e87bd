/*
 * Supplies one shelf of the demo shop as plain data: a heading, a vendor, a note and three
 * products keyed by number. Nothing is computed here; shelves.ts passes the object through
 * productsOf together with the four other shelves and merges the results into one catalogue. Text
 * arrays hold three entries in the order English, Indonesian, French. The vendor is taken from the
 * roastery constant, so the shelf follows that id if it changes.
 */
import type { Shelf } from './product';
import { roastery } from './vendors';

/**
 * The product keys share one number space with the other shelves, because shelves.ts merges them
 * all with Object.assign and a key that turns up twice keeps only the last value. This shelf is
 * merged last, so it would be the one to win. The two products with digital set have a stock of 1
 * and no measurements, while the printed calendar has a stock of 120 and a weight and size in
 * meta. A reduced product carries both prices: the album has price 60,000 beside old_price 75,000,
 * a fifth less.
 */
export const reading: Shelf = {
  category: ['To read and hear', 'Bacaan dan musik', 'À lire et à écouter'],
  vendor_id: roastery,
  note: [
    'Made by people who were waiting for a boat.',
    'Karya orang-orang yang sedang menunggu perahu.',
    'Fait par des gens qui attendaient un bateau.',
  ],
  products: {
    332: {
      title: ['Coffee, Slowly', 'Kopi, Pelan-pelan', 'Le café, lentement'],
      subcategory: ['E-book', 'Buku elektronik', 'Livre numérique'],
      subtitle: [
        'By Maren Tolasi, 212 pages',
        'Oleh Maren Tolasi, 212 halaman',
        'De Maren Tolasi, 212 pages',
      ],
      text: [
        'No scales, no timers, no hurry. Forty pages on water alone.',
        'Tanpa timbangan, tanpa pengatur waktu, tanpa terburu-buru. Empat puluh halaman tentang air saja.',
        'Ni balance, ni minuteur, ni hâte. Quarante pages rien que sur l’eau.',
      ],
      pictures: ['e-book', 'e-book-close', 'e-book-outside'],
      price: 45_000,
      stock: 1,
      sold: 380,
      digital: 'one_time',
    },
    333: {
      title: ['Five Strings, the album', 'Lima Senar, albumnya', 'Cinq cordes, l’album'],
      subcategory: ['Music', 'Musik', 'Musique'],
      subtitle: [
        'Nine songs, one missing string',
        'Sembilan lagu, kurang satu senar',
        'Neuf chansons, une corde en moins',
      ],
      text: [
        'Recorded on lantern night, with the sea in the left ear and Bram in the right.',
        'Direkam pada malam lentera, laut di telinga kiri dan Bram di kanan.',
        'Enregistré la nuit des lanternes, la mer dans l’oreille gauche et Bram dans la droite.',
      ],
      pictures: ['album', 'album-close', 'album-outside', 'lanterns'],
      price: 60_000,
      old_price: 75_000,
      stock: 1,
      sold: 165,
      digital: 'one_time',
      meta: { product_point: 6 },
    },
    334: {
      title: ['Tide calendar', 'Kalender pasang surut', 'Calendrier des marées'],
      subcategory: ['Paper', 'Kertas', 'Papier'],
      subtitle: [
        'Twelve months, twice a day',
        'Dua belas bulan, dua kali sehari',
        'Douze mois, deux fois par jour',
      ],
      text: [
        'Correct to the minute, and to the mood of the harbour master.',
        'Tepat sampai menitnya, dan sampai suasana hati syahbandar.',
        'Exact à la minute près, et à l’humeur du maître de port.',
      ],
      pictures: ['tide-calendar', 'tide-calendar-close', 'tide-calendar-outside'],
      price: 52_000,
      stock: 120,
      sold: 83,
      new: true,
      meta: { weight: 300, length: 30, width: 21, height: 1 },
    },
  },
};
