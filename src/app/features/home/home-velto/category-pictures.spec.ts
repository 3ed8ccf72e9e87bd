/*
 * Pins the numbering of the pictures at both ends, 1 and 11, and that the text '4' finds nothing.
 */
import { veltoCategoryImage } from './category-pictures';

it.each([
  [1, 'misc.jpeg'],
  [4, 'fish.jpeg'],
  [11, 'exotic.jpeg'],
  [12, undefined],
  ['4', undefined],
])('the category %j has the picture %s', (id, file) => {
  expect(veltoCategoryImage(id)?.split('/').at(-1)).toBe(file);
});
