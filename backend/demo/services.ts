/*
 * Turns a compact table of bookable services into posts and groups them in one list. A row gives
 * the picture, the category, the titles, a text and the booking data, and its position gives the
 * id.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { prose } from './writing';

/**
 * A tuple rather than an array, so that it can be spread into words as exactly three arguments.
 */
type Trio = [english: string, indonesia: string, france: string];

/**
 * The keys are the only categories that a row may name; the compiler refuses others.
 */
const categories = {
  land: words('On land', 'Di darat', 'À terre'),
  sea: words('At sea', 'Di laut', 'En mer'),
};

/**
 * The booking data is typed as a bare object, so the compiler does not check that a price is
 * there. Rows are best added at the end, because ids follow the order.
 */
const services: [PictureName, keyof typeof categories, Trio, text: string, data: object][] = [
  [
    'pour-over',
    'land',
    ['An hour at the brewing bar', 'Satu jam di bar seduh', 'Une heure au comptoir'],
    'Three kettles, one patient teacher. You drink your mistakes.',
    { location: 'The roastery', price: 95_000, interval: 30, booking_before: 1, is_open: 1 },
  ],
  [
    'bicycle',
    'land',
    ['Tomas mends your bicycle', 'Tomas memperbaiki sepeda Anda', 'Tomas répare votre vélo'],
    'While you wait, or while you explain how it happened.',
    { location: 'Behind the blue boats', price: 40_000.5, interval: 15, booking_before: 0, is_open: 1 },
  ],
  [
    'kayaks',
    'sea',
    ['A kayak with company', 'Kayak dengan teman', 'Un kayak accompagné'],
    'Somebody who knows where the turtles are paddles in front.',
    { location: 'The lagoon', price: 150_000, interval: 60, booking_before: 2, is_open: 1 },
  ],
  [
    'reef',
    'sea',
    ['The reef by night', 'Terumbu di malam hari', 'Le récif de nuit'],
    'Closed while the octopus has guests.',
    { location: 'East side', price: 275_000, interval: 60, booking_before: 3, is_open: 0 },
  ],
];

/**
 * The ids run from 2840 to 2843. The row's data is spread last and would replace the hours or the
 * type if it named them. Its price also goes into both lines of service_master, unrounded. The
 * same English text serves as summary and content.
 */
export const posts: Record<Id, PostRecord> = Object.fromEntries(
  services.map(([picture, category, title, text, data], index): [number, PostRecord] => [
    2840 + index,
    {
      title: words(...title),
      feature_type: 'service-detail-1',
      featured_image_path: `/pictures/${picture}.svg`,
      category: categories[category],
      summary: text,
      content: prose(text),
      data_service: {
        open_time: '07:00',
        closed_time: '21:30',
        type: 'hourly',
        service_master: [
          { day: 'Monday to Friday', daily_hour: '07:00 - 21:30', price: (data as { price: number }).price },
          { day: 'Weekend', daily_hour: '09:00 - 21:30', price: (data as { price: number }).price },
        ],
        ...data,
      },
    },
  ]),
);

/**
 * Picks up new rows by itself, as the ids come from the keys of posts.
 */
export const terms: Record<Id, TermRecord> = {
  760: {
    title: words('An hour for you', 'Satu jam untuk Anda', 'Une heure pour vous'),
    feature_type: 'service-list-1',
    icon_code: 'time-outline',
    featured_image_path: '/pictures/kayaks.svg',
    posts: Object.keys(posts).map(Number),
    meta: { show_product_search: true },
  },
};
