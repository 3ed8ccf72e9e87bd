/*
 * Checks the order and wording of the free times made from the back-end's answer, which is grouped
 * by day, and that empty or misshapen answers give an empty list.
 */
import { freeTimes, FreeTimesAnswer } from './free-times';

const at = (time: string, groom_first_name = 'Ida') => ({
  id_groom: 1,
  time,
  groom_first_name,
  groom_last_name: 'Roy',
});

// Compared as text, "14:00" would stand before "9:00". In the third case "March 9, 2026 2:00 PM"
// doesn't fit the numeric pattern and is read by `Date` itself as 14:00, between 11:00 and 15:00,
// while "soon" gives no date, counts as Infinity and comes last.
it.each<[string, unknown, string[]]>([
  [
    'the earliest first, by the clock and not by the letter',
    { '2026-03-10': [at('9:30')], '2026-03-09': [at('14:00'), at('9:00')] },
    ['2026-03-09 9:00 - Ida Roy', '2026-03-09 14:00 - Ida Roy', '2026-03-10 9:30 - Ida Roy'],
  ],
  [
    'two groomers at the same time as they came',
    { '2026-03-09': [at('10:00', 'Zoé'), at('10:00')] },
    ['2026-03-09 10:00 - Zoé Roy', '2026-03-09 10:00 - Ida Roy'],
  ],
  [
    'other ways to write a date, and last what is none',
    { soon: [at('10:00')], 'March 9, 2026': [at('2:00 PM')], '2026-03-09': [at('15:00'), at('11:00')] },
    [
      '2026-03-09 11:00 - Ida Roy',
      'March 9, 2026 2:00 PM - Ida Roy',
      '2026-03-09 15:00 - Ida Roy',
      'soon 10:00 - Ida Roy',
    ],
  ],
  ['nothing of a day without any', { '2026-03-09': [], '2026-03-10': null }, []],
  ['nothing of a list in the place of the days', [], []],
  ['nothing of nothing', null, []],
])('the free times show %s', (_, answer, details) => {
  // The cast lets the table hold shapes that the type rules out, such as a list.
  expect(freeTimes(answer as FreeTimesAnswer).map(({ detail }) => detail)).toEqual(details);
});
