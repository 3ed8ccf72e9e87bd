/*
 * Checks the calendar arithmetic where it could slip: at the ends of months and years, on a leap
 * day, and with negative counts.
 */
import { daysAfter, monthsAfter, today, weeksOf } from './days';

it.each([
  ['2024-06-10', 3, '2024-06-13'],
  ['2024-01-30', 3, '2024-02-02'],
  ['2024-12-30', 3, '2025-01-02'],
  ['2024-02-28', 1, '2024-02-29'],
  ['2026-03-28', 2, '2026-03-30'],
  ['2026-03-01', -1, '2026-02-28'],
])('%s and %d days are %s', (date, count, later) => {
  expect(daysAfter(date, count)).toBe(later);
});

it('goes through the months of a year and on', () => {
  expect(monthsAfter('2026-12', 1)).toBe('2027-01');
  expect(monthsAfter('2026-01-31', -1)).toBe('2025-12');
});

it('knows the day by the user’s own clock, early and late', () => {
  expect(today(new Date(2026, 0, 5, 0, 1))).toBe('2026-01-05');
  expect(today(new Date(2026, 0, 5, 23, 59))).toBe('2026-01-05');
});

it.each([
  ['2026-02', 0, 28],
  ['2028-02', 2, 29],
  ['2026-08', 6, 31],
])('%s begins %d days after a Sunday, and has %d', (month, gaps, length) => {
  // Laid flat, the six weeks have the gaps first, so the index of the first day equals its
  // weekday. February 2028 begins at index 2, and its 29th stands at 2 + 29 - 1 = 30.
  const days = weeksOf(month).flat();
  expect(days.indexOf(`${month}-01`)).toBe(gaps);
  expect(days.filter(Boolean)).toHaveLength(length);
  expect(days[gaps + length - 1]).toBe(`${month}-${length}`);
});
