import { findCategory, priceOf } from './catalogue';

const toys = { id_category: 12, label_en: 'Toys' };
const tree = [{ id_category: 1 }, { id_category: 2, childs: [{ id_category: 21, childs: [toys] }] }];

it.each([
  ['12', toys],
  [12, toys],
  ['1', tree[0]],
  ['3', undefined],
])('the category %j is found at any depth', (id, category) => {
  expect(findCategory(tree, id)).toBe(category);
});

it.each([
  [[{ prix: 12.5 }, { prix: 3 }], '12.5'],
  [[{ prix: '12.50' }], '12.50'],
  [[{ prix: 0 }], '0'],
  [[{}], undefined],
  [[], undefined],
  [undefined, undefined],
])('of the prices %j, %j is told', (prices, price) => {
  expect(priceOf({ prices })).toBe(price);
});
