/*
 * Pins down how stored addresses become readable: finding a region's name by its id, the order and
 * nesting of the region levels, and the layout of the lines for both kinds of address.
 */
import { addressLines, CheckoutAddress, regionName, storedLevels } from './order-address';

/**
 * One id is a number and the other a text, so the country cases pass only if ids are compared as
 * numbers. For a city the comparison is strict: 3 finds Sweden, '3' finds nothing.
 */
const list = [
  { id: 3, name: 'Sweden' },
  { id: '4', name: 'France' },
];
it.each<[keyof CheckoutAddress, string | number | undefined, string]>([
  ['country_id', '3', 'Sweden'],
  ['country_id', 4, 'France'],
  ['country_id', undefined, ''],
  ['city_id', 3, 'Sweden'],
  ['city_id', '3', ''],
])('the %s %j is called "%s"', (field, id, name) => {
  expect(regionName(field, { [field]: id }, list)).toBe(name);
});

it('regions are looked up within the larger ones', () => {
  const places = (hasAreas: boolean) => storedLevels(hasAreas).map(({ field, within }) => [field, within]);
  expect(places(false)).toEqual([
    ['country_id', undefined],
    ['state_id', 'country_id'],
    ['city_id', 'state_id'],
  ]);
  expect(places(true)[0]).toEqual(['cst_delivery_province_id', undefined]);
});

it('an address begins with the smallest region at home, and with the largest elsewhere', () => {
  const address: CheckoutAddress = {
    address: 'Pier 3',
    postal: 865,
    email: 'a@b.example',
    phone: JSON.stringify({ phone_code: '62', phone_number: '812' }),
  };
  expect(addressLines(address, ['Bali', 'Gianyar', 'Ubud', 'Petulu'], true)).toMatchObject({
    contact: '62 812 | a@b.example',
    lines: ['Pier 3 - Petulu', 'Ubud, Gianyar, Bali', '865'],
  });
  // The empty state must not leave a stray comma between France and Brest.
  expect(addressLines(address, ['France', '', 'Brest'], false).lines).toEqual([
    'Pier 3',
    'France, Brest',
    '865',
  ]);
});
