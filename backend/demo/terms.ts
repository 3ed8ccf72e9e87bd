/*
 * Joins the terms of the whole demo into one tree and fixes the order of the side menu. The
 * entries written here cover the home page, the journals, the rooms and trips and a few single
 * pages; the others come from the feature modules and are combined by joined. Terms refer to each
 * other by id alone, through children and menu, so an id may point into any of the joined groups,
 * and the compiler does not check that it exists. Leaves either list several posts or name one
 * through single_post.
 */
import type { Id } from '../../src/app/core/data/records';
import type { TermRecord } from '../client/content';
import { words } from '../client/texts';
import { terms as billerTerms } from './biller';
import { brewing } from './brewing';
import * as campaigns from './campaigns';
import { diary } from './diary';
import * as flights from './flights';
import * as forms from './forms';
import { gallery } from './gallery';
import { joined } from './joined';
import { journal } from './journal';
import { libraryTerms } from './library';
import { shopTerms } from './shop/shelves';
import { rooms, trips } from './stays';
import * as storefront from './storefront';
import { visitTerms } from './visits';

/**
 * Object keys are strings, so they are converted back to numbers. Non-negative integer keys come
 * out in ascending order however the source was written, which means a list built with this cannot
 * be reordered by moving its entries; where order matters, as in menu, the ids are written by
 * hand. The values are never read, hence unknown, and so it serves for terms as well as posts:
 * entry 24 passes a spread of two term records, in which an id present in both would appear once.
 * The same record may feed two layouts, as the journal does for 10 and 3191.
 */
const idsOf = (posts: Record<Id, unknown>): Id[] => Object.keys(posts).map(Number);

/** The side menu, in order. */
export const menu: Id[] = [1, 10, 11, 12, 13, 14, 21, 15, 16, 24, 17, 18, 22, 20, 3350, 19, 3450, 23];

/** The content tree. */
export const terms: Record<Id, TermRecord> = joined<TermRecord>(
  {
    1: {
      title: 'Kelombari',
      feature_type: 'home-1',
      icon_code: 'home-outline',
      featured_image_path: '/pictures/welcome.svg',
      children: [14, 15, 16, 10, 11, 17, 13, 19],
    },
    10: {
      title: words('Island journal', 'Jurnal pulau', 'Journal de l’île'),
      feature_type: 'article-list-1',
      icon_code: 'icon ion-ios-paper-outline',
      featured_image_path: '/pictures/morning-boat.svg',
      posts: idsOf(journal),
    },
    11: {
      title: words('Brewing notes', 'Catatan seduh', 'Carnet d’extraction'),
      feature_type: 'article-list-2',
      icon_code: 'cafe-outline',
      featured_image_path: '/pictures/pour-over.svg',
      posts: idsOf(brewing),
    },
    12: {
      title: words('Roasting diary', 'Buku sangrai', 'Journal de torréfaction'),
      feature_type: 'article-list-3',
      icon_code: 'flame-outline',
      featured_image_path: '/pictures/roastery.svg',
      posts: idsOf(diary),
    },
    13: {
      title: words('Pictures', 'Galeri', 'Photos'),
      feature_type: 'gallery-list-1',
      icon_code: 'icon ion-ios-images-outline',
      featured_image_path: '/pictures/reef.svg',
      posts: idsOf(gallery),
    },
    15: {
      title: words('Rooms', 'Kamar', 'Chambres'),
      feature_type: 'hotel-room',
      icon_code: 'bed-outline',
      featured_image_path: '/pictures/lagoon-room.svg',
      post_template_group_id: 36,
      posts: idsOf(rooms),
      meta: { deliverable: false },
    },
    16: {
      title: words('Day trips', 'Jalan-jalan', 'Excursions'),
      feature_type: 'hotel-day-trip-list-1',
      icon_code: 'icon ion-ios-boat-outline',
      featured_image_path: '/pictures/kayaks.svg',
      post_template_group_id: 37,
      posts: idsOf(trips),
      meta: { deliverable: false },
    },
    17: {
      title: words('Mangrove fund', 'Dana bakau', 'Fonds mangrove'),
      feature_type: 'article-detail-2',
      icon_code: 'leaf-outline',
      featured_image_path: '/pictures/mangroves.svg',
      single_post: 131,
    },
    18: {
      title: words('Our story', 'Cerita kami', 'Notre histoire'),
      feature_type: 'article-detail-1',
      icon_code: 'book-outline',
      featured_image_path: '/pictures/roastery.svg',
      single_post: 132,
    },
    19: {
      title: words('Find us', 'Temukan kami', 'Nous trouver'),
      feature_type: 'contact',
      icon_code: 'location-outline',
      featured_image_path: '/pictures/island-map.svg',
      single_post: 133,
    },
    20: {
      title: words('Library', 'Pustaka', 'Médiathèque'),
      feature_type: 'home-13',
      icon_code: 'library-outline',
      featured_image_path: '/pictures/lanterns.svg',
      children: [...Object.keys(libraryTerms).map(Number), 3190, 3191],
    },
    3190: {
      title: words('Read when it rains', 'Bacaan saat hujan', 'À lire sous la pluie'),
      feature_type: 'article-list-2-2',
      featured_image_path: '/pictures/rain.svg',
      posts: idsOf(diary),
    },
    3191: {
      title: words('Island news, slowly', 'Kabar pulau, pelan-pelan', 'Les nouvelles, doucement'),
      feature_type: 'article-list-5',
      featured_image_path: '/pictures/morning-boat.svg',
      posts: idsOf(journal),
    },
    24: {
      title: words('Come and see', 'Mari mampir', 'Venez voir'),
      feature_type: 'home-13',
      icon_code: 'calendar-outline',
      featured_image_path: '/pictures/lanterns.svg',
      children: idsOf({ ...visitTerms, ...flights.terms }),
    },
  },
  libraryTerms,
  visitTerms,
  campaigns.terms,
  shopTerms,
  forms.terms,
  storefront.terms,
  billerTerms,
  flights.terms,
);
