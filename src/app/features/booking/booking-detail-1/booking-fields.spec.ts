import { bookingFields } from './booking-fields';

const usual = ['name', 'booking_date', 'booking_time'];
const pets = JSON.stringify([{ field_key: 'pets', field_name: 'Pets', type: 'text' }]);

it.each([
  ['nothing', undefined, undefined, usual],
  ['empty texts', '', '', usual],
  ['broken texts', '[{"field_key": ', '[{"field_key": ', usual],
  ['records in place of lists', '{}', '{}', usual],
  ['fields besides', undefined, pets, [...usual, 'pets']],
  ['fields instead', pets, undefined, ['pets']],
  ['no fields at all', '[]', '[]', []],
])('reads the fields of a post that describes %s', (_, own, besides, keys) => {
  const metas = Object.entries({ default_booking_fields: own, custom_booking_fields: besides }).flatMap(
    ([key, value]) => (value === undefined ? [] : [{ key, value }]),
  );
  expect(bookingFields(metas).map(({ field_key }) => field_key)).toEqual(keys);
});
