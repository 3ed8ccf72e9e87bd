/*
 * Turns one small table of branches into contact posts, and lists those posts under two terms.
 * Each row gives the page kind, picture, name and own details, while the mapping adds what the
 * branches share. The ids are then read back from the finished posts, so a new row reaches both
 * lists by itself.
 */
import type { Id } from '../../src/app/core/data/records';
import type { Metas, PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';

/** Each on a page of another kind. */
const branches: [page: string, PictureName, name: string, Metas][] = [
  [
    'contact-2-1',
    'harbour',
    'The harbour counter',
    {
      address: 'Jalan Dermaga 1',
      contacts: '+62 0000 4420',
      working_hours: '05:30 to 18:00',
      map_lat: '-8.4731',
      map_lng: '119.8652',
    },
  ],
  [
    'contact-2-2',
    'market',
    'The market stall',
    {
      address: 'Alun-alun Pasar 7',
      contacts: '+62 0000 4430<br>+62 0000 4431',
      working_hours: '07:00 to 13:00',
      map_lat: '-8.4795',
      map_lng: '119.8821',
    },
  ],
  [
    'contact-2-3',
    'lighthouse',
    'The lighthouse kiosk',
    {
      address: 'Ujung Timur',
      contacts: '+62 0000 4440',
      working_hours: 'Whenever the flag is up',
      map_lat: '-8.4602',
      map_lng: '119.8955',
    },
  ],
  [
    'contact-3',
    'bicycle',
    'The coffee bicycle',
    { contacts: '+62 0000 4450', working_hours: 'Until the flask is empty' },
  ],
];

/**
 * Ids follow the row order, 2860 to 2863, so a row put in the middle renumbers those after it. The
 * row's own meta is spread last and wins over the shared values. The bicycle gives no address or
 * map position, so its post has no such keys.
 */
export const posts: Record<Id, PostRecord> = Object.fromEntries(
  branches.map(([feature_type, picture, name, meta], index): [number, PostRecord] => [
    2860 + index,
    {
      title: name,
      feature_type,
      featured_image_path: `/pictures/${picture}.svg`,
      meta: {
        company_name: name,
        city: 'Kelombari',
        province: 'Outer Islands',
        postal_code: '00410',
        country: 'Indonesia',
        email: 'hello@kelombari.example',
        working_days: 'Monday to Saturday',
        map_title: name,
        social_media: JSON.stringify([
          { type: 'instagram', title: 'Pictures', url: 'https://social.example/kelombari', order: 2 },
          { type: 'website', title: 'On the web', url: 'https://kelombari.example', order: 1 },
          { type: 'other', title: 'Radio', url: 'Channel 16', order: 3 },
        ]),
        ...meta,
      },
    },
  ]),
);

/**
 * Object keys are strings, even for number ids, hence the way back through Number. Integer keys
 * come out ascending, which here is also the row order.
 */
const ids = Object.keys(posts).map(Number);

/**
 * 770 puts 133, written by hand, ahead of the branches; 771 holds just the branches.
 */
export const terms: Record<Id, TermRecord> = {
  770: {
    title: words('Where we pour', 'Tempat kami menyeduh', 'Où nous servons'),
    feature_type: 'contact-list',
    icon_code: 'location-outline',
    featured_image_path: '/pictures/market.svg',
    posts: [133, ...ids],
  },
  771: {
    title: words('Our counters in pictures', 'Konter kami dalam gambar', 'Nos comptoirs en images'),
    feature_type: 'contact-list-2',
    icon_code: 'images-outline',
    featured_image_path: '/pictures/harbour.svg',
    posts: ids,
  },
};
