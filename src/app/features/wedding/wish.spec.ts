/*
 * Checks how a wish is read from its metas: whether one unit more can be added, and how its price
 * is written.
 */
import { moreButton, readWish } from './wish';

const listOf = (metas: Record<string, string>) =>
  Object.entries(metas).map(([key, value]) => ({ key, value }));

// With 12 wished and 3 given, 9 are left: at 8 one more fits, at 9 none does. When either number
// can't be read there is no button at all.
it.each<[string, Record<string, string>, number, string | undefined]>([
  ['units still wished', { need: '12', get: '3' }, 8, 'active'],
  ['as many as are wished', { need: '12', get: '3' }, 9, 'muted'],
  ['more given than wished', { need: '2', get: '5' }, 0, 'muted'],
  ['an empty number, which is 0', { need: '2', get: '' }, 1, 'active'],
  ['a number missing', { need: '2' }, 0, undefined],
  ['words for a number', { need: 'many', get: '1' }, 0, undefined],
])('offers one unit more, or not: %s', (_, metas, quantity, button) => {
  expect(moreButton(readWish(listOf(metas)), quantity)).toBe(button);
});

// A price that is empty or a word gives an empty text, so it can't be mistaken for a gift that
// costs 0.
it.each([
  ['120500.5', 'Rp. 120,500.50'],
  ['0', 'Rp. 0.00'],
  ['', ''],
  ['dear', ''],
])('shows the price "%s" as "%s"', (price, shown) => {
  expect(readWish(listOf({ price }), 'Rp.').price).toBe(shown);
});
