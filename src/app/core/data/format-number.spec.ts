/*
 * Pins the rounding, grouping and fallbacks of money amounts and balances.
 */
import { formatDecimal, formatNumber } from './format-number';

it.each([
  [1234.5, '1,234.50'],
  ['1234567.891', '1,234,567.89'],
  [0.125, '0.13'],
  [-0.125, '-0.12'],
  [1.005, '1.00'],
  [999.995, '1,000.00'],
  [-123456, '-123,456.00'],
  [' 12abc', '12.00'],
  ['', 'NaN'],
])('shows the money amount %j as %s', (amount, text) => {
  expect(formatNumber(amount)).toBe(text);
});

it.each([
  [1500, '1,500'],
  ['2500.50', '2,500.5'],
  [0.12345, '0.123'],
  [0, '0'],
  ['', ''],
  [' ', ''],
  [null, ''],
  [undefined, ''],
  ['12 points', ''],
])('shows the balance %j as "%s"', (value, text) => {
  expect(formatDecimal(value)).toBe(text);
});
