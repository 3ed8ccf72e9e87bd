import { buyButton, plusButton, Stock, stockLimit, stockStatus, wholeQuantity } from './stock';

type Row = [
  stock: Stock,
  status: unknown,
  plus: unknown,
  plusCounted: unknown,
  buy: unknown,
  buyCounted: unknown,
];
/** With three units chosen. */
const rows: Row[] = [
  ['12', 'in', 'active', 'active', 'active', 'active'],
  ['3', 'in', 'active', 'muted', 'active', 'active'],
  ['2', 'in', 'active', 'muted', 'active', 'muted'],
  ['YES', 'in', 'active', undefined, 'active', undefined],
  ['0', 'out', 'muted', 'muted', 'muted', 'muted'],
  ['', 'out', 'muted', 'muted', 'muted', 'muted'],
  ['NO', 'out', 'muted', 'muted', 'muted', undefined],
  [undefined, undefined, undefined, undefined, undefined, undefined],
  ['soon', undefined, undefined, undefined, undefined, undefined],
];

describe('the stock', () => {
  it.each(rows)('%j decides the words and the buttons', (stock, ...expected) => {
    const [open, counted] = [{ isCounted: false }, { isCounted: true }];
    expect([
      stockStatus(stock),
      plusButton(stock, 3, open),
      plusButton(stock, 3, counted),
      buyButton(stock, 3, open),
      buyButton(stock, 3, counted),
    ]).toEqual(expected);
  });

  it.each([
    ['5', { isCounted: true }, 5],
    ['5', { isCounted: false }, 5],
    ['5', { isCounted: false, isOpenEnded: true }, Infinity],
    ['5', { isCounted: true, isOpenEnded: true }, 5],
    ['0', { isCounted: false, isOpenEnded: true }, 0],
    ['YES', { isCounted: false }, Infinity],
    ['YES', { isCounted: true }, 0],
    ['NO', { isCounted: false }, 0],
    [undefined, { isCounted: false, isOpenEnded: true }, 0],
  ])('%j with %j can be stepped up to %d', (stock, rules, limit) => {
    expect(stockLimit(stock, rules)).toBe(limit);
  });

  it.each([
    ['2.2', 3],
    ['-4', 0],
    ['', 0],
    [null, 0],
    ['1e999', 0],
    ['many', 0],
  ])('a typed %j counts as %d', (typed, quantity) => {
    expect(wholeQuantity(typed)).toBe(quantity);
  });
});
