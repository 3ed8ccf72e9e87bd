/*
 * Checks how values of uncertain type are read as numbers and lists.
 */
import { toList, toNumber } from './json';

it.each([
  [5, 5],
  ['5', 5],
  ['-0.5', -0.5],
  ['', 0],
  ['5 stars', undefined],
  ['1,234.50', undefined],
  ['Infinity', undefined],
  [null, undefined],
  [true, undefined],
  [['5'], undefined],
])('reads %j as the number %j', (value, number) => {
  // JavaScript's Number would turn true into 1 and ['5'] into 5; here just texts are converted.
  expect(toNumber(value)).toBe(number);
});

it.each([
  [
    [1, null, 2, undefined],
    [1, 2],
  ],
  [{ 0: 1 }, []],
  ['[1]', []],
  [null, []],
])('reads %j as the list %j', (value, list) => {
  expect(toList(value as [])).toEqual(list);
});
