/*
 * Turns a short list of captioned pictures into gallery posts keyed by id. A row holds only what
 * differs between pictures: the picture's name, a title in English, Indonesian and French, and one
 * English caption. The id, the date and the figure for the likes come from the row's position, so
 * inserting or moving a row changes them for the rows behind it.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord } from '../client/content';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { people, prose } from './writing';

const pictures: [PictureName, [string, string, string], string][] = [
  [
    'harbour',
    ['Before the first boat', 'Sebelum perahu pertama', 'Avant le premier bateau'],
    'Ten to six, and nobody has spoken yet.',
  ],
  [
    'reef',
    ['East reef', 'Terumbu timur', 'Le récif est'],
    'Inaya’s office hours are whenever the water is clear.',
  ],
  [
    'lanterns',
    ['Lantern night', 'Malam lentera', 'La nuit des lanternes'],
    'Forty lights and five guitar strings.',
  ],
  [
    'coffee-cherries',
    ['Almost ready', 'Hampir siap', 'Presque mûres'],
    'Red on the sunny side, thinking about it on the other.',
  ],
  [
    'lighthouse',
    ['The keeper is in', 'Penjaga ada di tempat', 'Le gardien est là'],
    'He has already counted you.',
  ],
  [
    'ridge',
    ['Hilltop Ridge', 'Punggung bukit', 'La crête'],
    'The mist leaves at eight. It is very punctual.',
  ],
  [
    'market',
    ['Saturday market', 'Pasar Sabtu', 'Le marché du samedi'],
    'Come early for the mangoes and late for the gossip.',
  ],
  [
    'bonfire',
    ['Last night of summer', 'Malam terakhir musim panas', 'La dernière nuit d’été'],
    'We say that every week.',
  ],
  ['rain', ['November', 'November', 'Novembre'], 'The terrace did not agree that day.'],
  ['hammock', ['Office', 'Kantor', 'Le bureau'], 'Please take a number.'],
  [
    'bicycle',
    ['The ferry always has room', 'Feri selalu muat', 'Il y a toujours de la place'],
    'Asked and answered.',
  ],
  [
    'kayaks',
    ['Slack water', 'Air tenang', 'L’étale'],
    'Twenty minutes in which the sea forgets what it was doing.',
  ],
];

/**
 * The harbour, index 0, becomes post 201, dated 28 January, and asks people for 5 likes; the
 * kayaks, index 11, become 212, dated 6 January, with 5 + 77 % 30 = 22. The date falls by two days
 * a row, so there is room for 14 rows before the day reaches 0. The remainder keeps the likes
 * between 5 and 34.
 */
export const gallery: Record<Id, PostRecord> = Object.fromEntries(
  pictures.map(([picture, title, text], index): [number, PostRecord] => [
    201 + index,
    {
      title: words(...title),
      feature_type: 'gallery-detail-1',
      published_date: `${28 - 2 * index} January 2025`,
      featured_image_path: `/pictures/${picture}.svg`,
      content: prose(text),
      comment_status: 1,
      like: people(5 + ((index * 7) % 30)),
    },
  ]),
);
