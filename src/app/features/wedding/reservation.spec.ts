/*
 * Checks that a phone number kept as JSON is shown with its country code, whether that code stands
 * bare or inside an object, and that whatever lacks a usable code or number comes back as plain
 * text.
 */
import { showPhone } from './reservation';

const number = '0812';
const withCode = (phone_code: unknown) => JSON.stringify({ phone_number: number, phone_code });

it.each([
  [withCode('62'), '+620812'],
  [withCode({ value: '62', phone_code: 'Indonesia(+62)' }), '+620812'],
  [JSON.stringify({ phone_code: 62, phone_number: 812 }), '+62812'],
  [withCode({ value: 0 }), withCode({ value: 0 })],
  [withCode(null), withCode(null)],
  ['{"phone_code": "62"}', '{"phone_code": "62"}'],
  ['{"phone_code": "62', '{"phone_code": "62'],
  ['+62 812 {office}', '+62 812 {office}'],
  ['0812', '0812'],
  ['null', 'null'],
  [812, '812'],
  [null, ''],
  [undefined, ''],
])('the phone number %j is shown as %j', (phone, shown) => {
  expect(showPhone(phone)).toBe(shown);
});
