/*
 * Checks the pure functions that carry an address between the form, the back-end and a guest's
 * record. One set of sample texts and three sets of regions feed the tests, and three region
 * schemes decide which levels count. The tests go from choosing regions, through saving and
 * reading back, to the summary in words. The samples are shared by the tests, so a changed name or
 * id has to be followed in the expected values.
 */
import { withTexts } from '@core/data/address';
import { Address } from '@core/data/records';
import {
  guestAddress,
  hasAllRegions,
  readAddress,
  Regions,
  saveRequest,
  summary,
  withRegion,
} from './address-values';

/**
 * The shipper_id is the same for each region, so the tests tell regions apart by id and name.
 */
const region = (id: number | string, name: string) => ({ id, name, shipper_id: 7 });
const home: Regions = {
  country: region(101, 'INDONESIA'),
  province: region(1, 'Bali'),
  city: region(2, 'Gianyar'),
  suburb: region(3, 'Ubud'),
  area: region(4, 'Peliatan'),
};
/**
 * Has a country and nothing below it, which leaves the other levels unchosen in the save and
 * summary tests.
 */
const abroad: Regions = { country: region(106, 'SWEDEN') };
const australian: Regions = {
  country: region(102, 'AUSTRALIA'),
  state: region(5, 'Tasmania'),
  city: region(6, 'Hobart'),
};

const texts = {
  address_name: 'Studio',
  name: 'Sanna',
  email: 'sanna@kelombari.example',
  phone: '8123',
  phone_code: '62',
  address: 'Jalan Raya 21',
  postal_code: '80571',
};
const shipping = { texts, regions: home };
/**
 * Differs from shipping in name, phone code and regions, so that a mix-up of the two sides shows
 * in the results.
 */
const billing = { texts: { ...texts, name: 'Majken', phone_code: '46' }, regions: abroad };

/**
 * With `areas` the home country has to be given down to the area. With `states` a country and its
 * state are enough, and `cities` asks for the city as well.
 */
const areas = { hasAreas: true, countryHasCity: false };
const states = { hasAreas: false, countryHasCity: false };
const cities = { hasAreas: false, countryHasCity: true };

describe('Regions', () => {
  it('another choice empties what lies below it, the same one nothing', () => {
    const { country, province } = home;
    const other = region(9, 'Jawa Timur');
    // City, suburb and area are gone because they belonged to Bali. The result also has a `state`
    // key that is undefined, which toEqual overlooks.
    expect(withRegion(home, 'province', other)).toEqual({ country, province: other });
    // The id is still 1, so the old regions come back as they were and the new name 'Bali again'
    // is not taken over.
    expect(withRegion(home, 'province', { ...province!, name: 'Bali again' })).toEqual(home);
  });

  // Each row gives a title, a scheme, the regions and the expected answer. An empty record counts
  // as not chosen because its id '' is falsy. The id '101' as a string is not the number 101, so
  // that country is treated as a foreign one and needs no further levels.
  it.each([
    ['the home country, down to the area', areas, home, true],
    ['the home country without an area', areas, { ...home, area: undefined }, false],
    ['a level that is an empty record', areas, { ...home, area: region('', '') }, false],
    ['another country, of which nothing more is known', areas, abroad, true],
    ['a country whose id only looks like the home country’s', areas, { country: region('101', 'X') }, true],
    ['no country', areas, {}, false],
    ['a country and its state', states, { ...australian, city: undefined }, true],
    ['a state without a city where there are cities', cities, { ...australian, city: undefined }, false],
  ])('are complete or not: %s', (_, scheme, regions, expected) => {
    expect(hasAllRegions(regions, scheme)).toBe(expected);
  });
});

describe('What the back-end stores', () => {
  it('leaves out the levels of a new address that are not chosen', () => {
    // Unchosen levels are undefined in a new address, and the trip through JSON drops such keys,
    // so the test looks at what would really be written.
    const body = JSON.parse(JSON.stringify(saveRequest({ shipping, billing }, false))) as object;
    expect(body).toMatchObject({
      full_name_shipping: 'Sanna',
      area_id_shipping: 4,
      is_address_same: 'NO',
      full_name_payment: 'Majken',
      country_id_payment: 106,
      phone_code_payment: '46',
    });
    // Of the billing levels just the country has an id. The pattern also catches
    // `state_id_shipping`, which has to be absent since the home address has no state.
    expect(Object.keys(body).filter((key) => /_id_payment|state/.test(key))).toEqual(['country_id_payment']);
  });

  it('names both sides of a change, and the levels that are empty', () => {
    // The third argument makes this a change: it adds the two address ids and turns unchosen
    // levels into '', which JSON keeps. The flag `true` sets is_address_same to 'YES', while the
    // billing fields still come from the billing side.
    const body = saveRequest({ shipping, billing }, true, { shipping: 903, billing: 904 });
    expect(body).toMatchObject({
      address_id_shipping: 903,
      address_id_payment: 904,
      is_address_same: 'YES',
      state_id_shipping: '',
      province_id_payment: '',
    });
  });
});

it('a guest’s address can be changed again, and keeps what the courier asks for', () => {
  // With areas, the levels below the country are province, city, suburb and area. Their names go
  // into keys such as `shipping_suburb`, and their records beside them; the billing records sit in
  // the one child.
  const address = guestAddress({ shipping, billing }, true);
  expect(address).toMatchObject({
    id: null,
    shipping_suburb: 'Ubud',
    shipper_country: home.country,
    area: home.area,
    billing_country: 'SWEDEN',
    children: [{ id: null, country: abroad.country }],
  });
  // Reading has to undo writing on both sides, or a guest who reopens the form would lose part of
  // the address.
  expect(readAddress(address, 'id')).toEqual({ shipping, billing });

  // Without areas, state and city are written instead. A province would be lost here, so the
  // sample is the Australian one.
  const sides = { shipping: { texts, regions: australian }, billing: { texts, regions: australian } };
  expect(readAddress(guestAddress(sides, false), 'au')).toEqual(sides);
});

it('a stored address opens with what it has', () => {
  // The cast allows a record with few fields: the email has spaces around it, the province is an
  // empty record, and there is no billing side.
  const stored = {
    id: 1,
    email: ' sanna@kelombari.example ',
    province: region('', ''),
    children: [],
  } as Address;
  const { shipping, billing } = readAddress(withTexts(stored, 'id'), 'id');
  // The missing shipping name stays '', whereas the address name falls back to '-'.
  expect(shipping).toMatchObject({ texts: { address_name: '-', email: texts.email, name: '' }, regions: {} });
  // The match above lets further keys pass inside `regions`; this line makes sure that the empty
  // province is really dropped.
  expect(shipping.regions).toEqual({});
  // The billing name does fall back to '-', unlike the shipping name.
  expect(billing.texts).toMatchObject({ address_name: '-', name: '-', phone_code: '' });
});

// Each row gives the form, the scheme, the regions, the contact line and the address lines. With
// areas, 'add' leaves out missing parts, so Sweden has an empty middle line, and 'change' puts a
// comma before the postal code. Without areas the city appears just for 'change' where countries
// have cities: 'Hobart Tasmania' against 'Tasmania'.
it.each([
  [
    'add',
    areas,
    home,
    'sanna@kelombari.example | +62 8123',
    ['Jalan Raya 21 - Peliatan', 'Ubud, Gianyar, Bali', 'INDONESIA 80571'],
  ],
  ['add', areas, abroad, 'sanna@kelombari.example | +62 8123', ['Jalan Raya 21', '', 'SWEDEN 80571']],
  [
    'add',
    cities,
    australian,
    'sanna@kelombari.example +62 8123',
    ['Jalan Raya 21', 'Tasmania, AUSTRALIA 80571'],
  ],
  [
    'change',
    areas,
    home,
    '+62 8123 | sanna@kelombari.example',
    ['Jalan Raya 21 - Peliatan', 'Ubud, Gianyar, Bali', 'INDONESIA, 80571'],
  ],
  [
    'change',
    cities,
    australian,
    'sanna@kelombari.example +62 8123',
    ['Jalan Raya 21', 'Hobart Tasmania, AUSTRALIA 80571'],
  ],
  [
    'change',
    states,
    australian,
    'sanna@kelombari.example +62 8123',
    ['Jalan Raya 21', 'Tasmania, AUSTRALIA 80571'],
  ],
] as const)('sums up a side in the form to %s, %j', (form, scheme, regions, contact, lines) => {
  expect(summary({ texts, regions }, form, scheme)).toEqual({
    name: 'Studio',
    recipient: 'Sanna',
    contact,
    lines,
  });
});
