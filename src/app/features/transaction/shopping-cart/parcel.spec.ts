/*
 * Checks the weight and the box that parcelOf works out for a cart, mostly with one or two lines a
 * row. Rows state just the measures they are about, since the comparison ignores the others.
 */
import { CartItem } from '@core/shop/cart-item';
import { Parcel, parcelOf } from './parcel';

/**
 * With a density of 6, a volume of 6000 counts as 1000 grams and outweighs the 500 on the scales;
 * with 5 it counts as 1200.
 */
const usual = { isByWeight: false, density: 6 };
const piece = (more: object): CartItem => ({ id: 1, title: '', image: '', qty: 1, ...more });
const sized = (width: unknown, height: unknown, length: unknown, qty = 1) =>
  piece({ width, height, length, qty, weight: 1 });

// In the row of two lines, 30 is the largest side until 40 comes and pushes it to second place.
// The height is 10 for the first line plus 5 for the second, whose two pieces fit side by side at
// 5 rather than 10.
it.each<[string, CartItem[], Partial<typeof usual>, Partial<Parcel>]>([
  ['nothing', [], {}, { totalWeight: 0, parsedTotalWeight: 0, dimensionMax: 0, dimensionMinSum: 0 }],
  ['rooms and services', [piece({ is_hotel: 'YES' }), piece({ is_service: 'YES' })], {}, { totalWeight: 0 }],
  ['a thing of unknown size', [piece({})], {}, { totalWeight: 1, dimensionMax: 1 }],
  ['unreadable sizes', [piece({ weight: 'heavy', volume: '', width: 'wide' })], {}, { totalWeight: 1 }],
  ['a light, large thing', [piece({ weight: 500, volume: 6000 })], {}, { totalWeight: 1000 }],
  ['the same by weight', [piece({ weight: 500, volume: 6000 })], { isByWeight: true }, { totalWeight: 500 }],
  [
    'the same in another edition',
    [piece({ weight: '500', volume: 6000 })],
    { density: 5 },
    { totalWeight: 1200 },
  ],
  ['parts of a gram', [piece({ weight: 1234.2 })], {}, { totalWeight: 1234.2, parsedTotalWeight: 1.235 }],
  ['parts that make a whole', [piece({ volume: 5000, qty: 3 })], {}, { parsedTotalWeight: 2.5 }],
  [
    'two lines on top of each other',
    [sized(10, 20, 30), sized(5, 5, 40, 2)],
    {},
    { dimensionMax: 40, dimensionSecond: 30, dimensionMinSum: 15 },
  ],
  ['several flat things', [sized(2, 5, 8, 3)], {}, { dimensionSecond: 5, dimensionMinSum: 5 }],
  ['two equal sides', [sized(5, 10, 10), sized('12.5', 1, 10)], {}, { dimensionMax: 13, dimensionMinSum: 6 }],
])('measures %s', (_, lines, rules, parcel) => {
  expect(parcelOf(lines, { ...usual, ...rules })).toMatchObject(parcel);
});
