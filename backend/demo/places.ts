/*
 * Turns a short table of places into map posts and one term that lists them all. Ids count up from
 * 2500 in table order, and the term reads them back from the finished posts, so a new row needs no
 * second entry.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';

/**
 * Picture, title in three languages, summary, position. The position may be empty, as for the
 * kayaks.
 */
type Place = [PictureName, [string, string, string], string, { map_lat?: string; map_lng?: string }];

const places: Place[] = [
  [
    'harbour',
    ['The harbour', 'Pelabuhan', 'Le port'],
    'Where every visit begins, at ten to six.',
    { map_lat: '-8.4731', map_lng: '119.8652' },
  ],
  [
    'lighthouse',
    ['The lighthouse', 'Mercusuar', 'Le phare'],
    'Ninety-one steps. The keeper says ninety.',
    { map_lat: '-8.4602', map_lng: '119.8955' },
  ],
  [
    'market',
    ['Market square', 'Alun-alun pasar', 'La place du marché'],
    'Mangoes on Saturday, gossip all week.',
    { map_lat: '-8.4795', map_lng: '119.8821' },
  ],
  [
    'ridge',
    ['Hilltop Ridge', 'Punggung bukit', 'La crête'],
    'The coffee grows here, and takes its time.',
    { map_lat: '-8.4688', map_lng: '119.8858' },
  ],
  [
    'kayaks',
    ['Wherever the kayaks are today', 'Di mana pun kayak hari ini', 'Là où sont les kayaks aujourd’hui'],
    'No map knows. Ask Inaya.',
    {},
  ],
];

/**
 * Gives the ids 2500 to 2504. The map's title is the English one in every language. With an empty
 * position the spread adds nothing, so meta holds the title alone.
 */
export const posts: Record<Id, PostRecord> = Object.fromEntries(
  places.map(([picture, title, summary, position], index): [number, PostRecord] => [
    2500 + index,
    {
      title: words(...title),
      feature_type: 'map-only',
      featured_image_path: `/pictures/${picture}.svg`,
      summary,
      meta: { ...position, map_title: title[0] },
    },
  ]),
);

/**
 * Object.keys gives strings, so the ids are turned back into numbers for the list.
 */
export const terms: Record<Id, TermRecord> = {
  260: {
    title: words('Places', 'Tempat', 'Lieux'),
    feature_type: 'article-list-2',
    icon_code: 'map-outline',
    featured_image_path: '/pictures/island-map.svg',
    posts: Object.keys(posts).map(Number),
  },
};
