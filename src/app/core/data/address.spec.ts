/*
 * Checks the display texts that withTexts adds to an address, given a country code and optionally
 * the place where they are shown. A sample address with two children covers the normal case, and
 * broken records the rest.
 */
import { atCheckout, withTexts } from './address';
import { Address } from './records';

const region = (name: string) => ({ id: 1, name });
const side = {
  address_name: 'Home',
  address: 'Jalan Dermaga 4',
  country: region('Malta'),
  shipper_country: region('INDONESIA'),
  province: region('Nusa Tenggara'),
  city: region('Kelombari'),
  suburb: region('Pantai'),
  area: region('Dermaga'),
};
/**
 * The 'other' child comes before the payment one, so billing texts picked by position would lack
 * the code 356.
 */
const address: Address = {
  ...side,
  id: 1,
  phone: '{"phone_code":62,"phone_number":"8123"}',
  children: [
    { ...side, id: 2, type: 'other', address_name: 'Elsewhere' },
    { ...side, id: 3, type: 'payment', phone_code: '356', phone: '{"phone_number":"1"}' },
  ],
};

describe('the texts of an address', () => {
  it('follow the client’s home country and the place where they are shown', () => {
    const inBook = withTexts(address, 'id');
    expect(inBook).toMatchObject({
      phone_code: '62',
      phone_number: '8123',
      shipping_suburb: 'Pantai,',
      shipping_city: 'Kelombari,',
      shipping_country: 'INDONESIA',
      billing_address_name: 'Home',
      billing_phone_code: '356',
      billing_phone_number: '',
      billing_suburb: 'Pantai',
      billing_city: 'Kelombari,',
    });
    // A second run on its own result changes nothing. The checkout call starts from that result
    // too, so the comma already in shipping_city has to go.
    expect(withTexts(inBook, 'id')).toEqual(inBook);
    expect(withTexts(inBook, 'mt', atCheckout)).toMatchObject({
      shipping_city: 'Kelombari',
      billing_country: 'Malta',
    });
  });

  it.each([
    ['nothing', {}],
    ['broken values', { phone: '{', children: [null], city: null, address: {} }],
    ['lists in place of records', { phone: '[]', children: {}, area: [] }],
  ])('do with %s', (_, broken) => {
    // The cast lets the wrong shapes past the type checker.
    expect(withTexts({ id: 1, ...broken } as never, 'id')).toMatchObject({
      phone_code: '',
      shipping_address_name: '-',
      shipping_address: '',
      shipping_city: '',
      billing_address_name: '-',
      billing_name: '',
    });
  });
});
