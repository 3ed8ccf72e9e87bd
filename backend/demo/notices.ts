/*
 * Lists the messages sent to phones and turns each row into a notice record. A row holds date,
 * title, message and, for a message to one person, that user's id; the export at the end gives
 * these positions their names. Nothing sorts the rows or reads the dates, which are plain text, so
 * a new message has to go on top to keep the order. prose makes a message from one or more pieces,
 * and picture and button supply those that aren't text. A row without a user id yields a user_id
 * of undefined, which stands for everybody.
 */
import type { NoticeRecord } from '../client/notices';
import type { PictureName } from '../pictures/pictures';
import { prose } from './writing';

/**
 * Gives an image as a piece for prose, next to the pieces of text; in the rows below it comes
 * first in its message. The name is typed, so one that PictureName doesn't know is a type error,
 * and the path is built from it: 'rain' gives /pictures/rain.svg. alt lands inside a double-quoted
 * attribute as it is, so it must hold no double quote, while an apostrophe does no harm. Screen
 * readers speak it in place of the picture, so it describes the scene and doesn't repeat the
 * title.
 */
const picture = (name: PictureName, alt: string) =>
  `<img class="image-zoomable" src="/pictures/${name}.svg" alt="${alt}" />`;
/**
 * Gives a button that calls changeAppPage; in the rows below it is the last piece of its message.
 * page is a feature type and a post id joined by a slash: 'article-detail-2/131' is the mangrove
 * fund, kept in house.ts under 131 with that feature type. The compiler sees a plain string and
 * notices neither a wrong id nor a wrong type, so when a post changes either, the rows here have
 * to follow. page sits in single quotes within a double-quoted attribute and can hold neither kind
 * of quote; text stands between the tags and can hold both.
 */
const button = (page: string, text: string) =>
  `<button class="zq-button" onclick="changeAppPage('${page}')">${text}</button>`;

/** When, the title, the message; and for whom, when it is not for everybody. */
const sent: [string, string, string, number?][] = [
  [
    '14 March 2025, 06:05',
    'The morning boat is early',
    prose('Ten minutes, for the first time since 2011. Yusra says it will not happen again.'),
  ],
  [
    '13 March 2025, 16:30',
    'Your order is on the boat',
    prose(
      'Two bags of Reef and one harbour mug, packed by Lasmi, wrapped in last week’s tide table. They land on Saturday.',
    ),
    501,
  ],
  [
    '12 March 2025, 09:00',
    'New in the journal: the morning boat',
    prose(
      picture('morning-boat', 'The first boat on its way to the island'),
      'Who is aboard, what it carries, and why the engine stops fifty metres too soon.',
      button('article-detail-1/101', 'Read the story'),
    ),
  ],
  [
    '11 March 2025, 17:45',
    'Lantern evening on Friday',
    prose(
      'Bring a jar. We have candles, string and somebody who can tie knots. High water is at 19:20, so wear shoes that forgive.',
    ),
  ],
  [
    '10 March 2025, 08:15',
    'Lost: one left sandal',
    prose(
      'Blue, size 38, last seen going out with the tide. The right one is behind the till and does not want to talk about it.',
    ),
  ],
  [
    '8 March 2025, 12:00',
    'The peaberry is gone',
    prose(
      'Eleven kilos in one morning. The next lot dries until the end of the month; we will ring the bell, and then this phone.',
    ),
  ],
  [
    '7 March 2025, 15:10',
    'Found: one left sandal',
    prose('Please disregard the notice that we are going to send on Monday.'),
  ],
  [
    '5 March 2025, 10:00',
    'Three minutes for a better cup',
    prose(
      picture('pour-over', 'Hot water in slow circles'),
      'Inaya has written down how she pours. She would like it known that the scales are not optional.',
      button('article-detail-3/121', 'Show me how'),
    ),
  ],
  [
    '3 March 2025, 07:30',
    'No hot water until noon',
    prose(
      'The boiler is being looked at by Tomas, who looked at it sternly last time, and it worked. Showers are cold, coffee is not.',
    ),
  ],
  [
    '1 March 2025, 18:00',
    'The hill cabin has a free weekend',
    prose(
      picture('hill-cabin', 'The cabin on its stilts among the coffee'),
      'The wedding party has found a bigger hill. Friday to Sunday, four beds, one very punctual rooster.',
      button('hotel-detail-1/142', 'See the cabin'),
    ),
  ],
  [
    '27 February 2025, 11:20',
    '1,250 points, Sanna',
    prose(
      'That is a bag of beans, a kayak morning, or the right to choose the music on a Sunday. The last one is the most expensive for the rest of us.',
    ),
    501,
  ],
  [
    '25 February 2025, 06:40',
    'Dolphins at the harbour wall',
    prose('Five of them, now. By the time you read this, four.'),
  ],
  [
    '22 February 2025, 09:30',
    'We planted number 14,000',
    prose(
      picture('planting-day', 'Class six up to the knees in the bay'),
      'Class six held a short speech for it. The mangrove was moved, or perhaps that was the wind.',
      button('article-detail-2/131', 'The mangrove fund'),
    ),
  ],
  [
    '18 February 2025, 14:00',
    'Cupping on Thursday, six chairs',
    prose(
      'Five coffees, no talking for the first ten minutes, then everybody at once. Two chairs are left, and one of them wobbles.',
    ),
  ],
  [
    '17 February 2025, 07:00',
    'Wind from the west',
    prose(
      'The noon boat sails at eleven or at three. Yusra will look at the water at ten and tell us which. <a href="tel:+620000004411">Call the harbour</a> before you pack.',
    ),
  ],
  [
    '15 February 2025, 16:20',
    'The dog is called Dermaga now',
    prose('The vote closed at noon: Dermaga 61, Bandit 58, Doctor Coffee 12. He answers to none of them.'),
  ],
  [
    '12 February 2025, 08:00',
    'Undertow is back on the shelf',
    prose(
      'Darker than last time, because Pak Wiro was watching. He has taken four bags. There are enough for you if you are quick.',
    ),
  ],
  [
    '7 February 2025, 10:45',
    'Shift swap on Sunday',
    prose(
      'Yusra steers, Tomas pours. If you want your coffee calm and your crossing exciting, come next week instead.',
    ),
    502,
  ],
  [
    '6 February 2025, 19:00',
    'Power cut, candles, chess',
    prose(
      'The lights are out on the whole east side. We are open. The house champion is nine years old and shows no mercy.',
    ),
  ],
  [
    '2 February 2025, 09:15',
    'Coffee for a hot week',
    prose(
      picture('cold-brew', 'A jar that has waited all night'),
      'Grounds, cold water, a jar, a night. The recipe is short, and the person who makes it is a hero by lunch.',
      button('article-detail-3/123', 'To the recipe'),
    ),
  ],
  [
    '28 January 2025, 13:30',
    'The second hammock is repaired',
    prose('It now holds two adults, or one adult and a book of more than 400 pages. We have tested both.'),
  ],
  [
    '21 January 2025, 08:30',
    'Please return the ladder',
    prose('No questions. It may simply be standing there tomorrow morning, as if it had never been away.'),
  ],
  [
    '17 January 2025, 17:00',
    'Thank you for the ladder',
    prose('This is a different ladder. We like it. The first one may still come home.'),
  ],
  [
    '9 January 2025, 10:00',
    'Rain until Wednesday',
    prose(
      picture('rain', 'Rain on the terrace'),
      'The terrace is closed, the roastery is warm, and there is a shelf of books that nobody has ever finished. Perfect weather.',
    ),
  ],
  [
    '1 January 2025, 00:10',
    'Happy new year from the jetty',
    prose('Nobody fell in. That is how we know it will be a good one.'),
  ],
  [
    '24 December 2024, 08:00',
    'Hello, this is our new app',
    prose(
      'It tells you when the boat comes and when the coffee is ready. For everything else there is still the window: just shout.',
    ),
  ],
];

/** What has been sent to the phones of the users, newest first. */
export const notices: NoticeRecord[] = sent.map(([date_created, title, message, user_id]) => ({
  title,
  date_created,
  message,
  user_id,
}));
