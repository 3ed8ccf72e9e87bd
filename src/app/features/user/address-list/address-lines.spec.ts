/*
 * Checks the lines and contacts that one address yields for clients at home in different
 * countries. Each row names the app_origin, the address and the expected shipping and billing
 * lines. The address passes through withTexts first, because addressLines reads flat texts such as
 * shipping_city and not the nested regions.
 */
import { withTexts } from '@core/data/address';
import { Address } from '@core/data/records';
import { addressLines } from './address-lines';

const headings = { text_shipping_address: 'Shipping', text_billing_address: 'Billing' };
const region = (name: string) => ({ id: 1, name });
/**
 * Country and shipper_country differ, as do state and province, so a row shows which of them an
 * origin reads: INDONESIA and Bali for "id", AUSTRALIA and Tasmania for the others.
 */
const side = {
  id: 1,
  name: 'Sanna',
  email: 'sanna@kelombari.example',
  phone_code: '62',
  phone_number: '8123',
  address: 'Jalan Raya 21',
  postal: '80571',
  country: region('AUSTRALIA'),
  shipper_country: region('INDONESIA'),
  state: region('Tasmania'),
  province: region('Bali'),
  city: region('Gianyar'),
  suburb: region('Ubud'),
  area: region('Peliatan'),
};
/**
 * The child of type payment feeds the billing side. The row without children expects an empty
 * billing line and contact.
 */
const atHome: Address = { ...side, children: [{ ...side, type: 'payment' }] };

it.each([
  [
    'id',
    atHome,
    ['Jalan Raya 21 - Peliatan', 'Ubud, Gianyar, Bali', 'INDONESIA 80571'],
    ['Jalan Raya 21 - Peliatan', 'Ubud Gianyar, Bali', 'INDONESIA 80571'],
  ],
  ['id', { ...side, shipper_country: region('SWEDEN') }, ['SWEDEN 80571'], ['']],
  ['au', atHome, ['Gianyar, Tasmania', 'AUSTRALIA 80571'], ['Gianyar, Tasmania', 'AUSTRALIA 80571']],
  ['my', atHome, ['Tasmania', 'AUSTRALIA 80571'], ['Tasmania', 'AUSTRALIA 80571']],
])(
  'says where an address is, for clients at home in "%s"',
  (app_origin, address: Address, shipping, billing) => {
    const scheme = { hasAreas: app_origin === 'id', countryHasCity: app_origin === 'au' };
    const sides = addressLines(withTexts(address, app_origin), scheme, headings);
    expect(sides.map(({ lines }) => lines)).toEqual([shipping, billing]);
    expect(sides[0].contact).toBe('+62 8123 | sanna@kelombari.example');
    expect(sides[1].contact).toBe(address.children ? sides[0].contact : '');
  },
);
