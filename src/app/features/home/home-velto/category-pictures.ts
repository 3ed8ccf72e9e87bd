import { buildSettings } from '@core/client/build-settings';
import { Id } from '@core/data/records';

/** By their numbers, from 1 on. */
const names = [
  'misc',
  'cat',
  'dog',
  'fish',
  'bird',
  'rodent',
  'clothing',
  'medals',
  'grooming',
  'claws',
  'exotic',
];
const files = new Map<Id, string>(names.map((name, index) => [index + 1, `${name}.jpeg`]));

/** The picture of a category at the top of the catalogue. Newer ones have none. */
export function veltoCategoryImage(id: Id): string | undefined {
  const file = files.get(id);
  return file && `${buildSettings.veltoCategoryImageBaseUrl}media/categories/${file}`;
}
