/*
 * Turns one guest with two sides into the order's addresses under three region schemes. The
 * shipping regions lie on the address itself and the billing regions on its first child, so values
 * of one side showing up on the other would fail the comparison.
 */
import { Address } from '@core/data/records';
import { guestSides } from './guest-address';

/**
 * The two ids differ, 12 and 17 for the province, so an order that took the couriers' id would not
 * match.
 */
const place = (id: number, name: string) => ({ id, name, shipper_id: id + 5 });
/**
 * The nameless suburb still gives its id, 14, but leaves no gap in the location: "Port, Isles".
 */
const guest: Address = {
  id: null,
  name: 'Odile',
  shipping_address_name: 'Boat',
  phone_code: '33',
  phone_number: '0004',
  shipping_address: 'Quai 1',
  country: place(1, 'Home'),
  state: place(11, 'Coast'),
  province: place(12, 'Isles'),
  city: place(13, 'Port'),
  suburb: place(14, ''),
  area: place(15, 'Quay'),
  billing_name: 'Majken',
  billing_address: 'Office 2',
  children: [{ id: null, country: place(2, 'Abroad'), state: place(21, 'Hills') }],
};

/** By home country: what the order says of the regions, on both sides. */
it.each([
  [
    'areas',
    { hasAreas: true, countryHasCity: false },
    {
      cst_delivery_country_id: 1,
      cst_delivery_province_id: 12,
      cst_delivery_city_id: 13,
      cst_delivery_suburb_id: 14,
      cst_delivery_area_id: 15,
      location: 'Port, Isles',
    },
    { cst_delivery_country_id: 2, location: '' },
  ],
  [
    'cities',
    { hasAreas: false, countryHasCity: true },
    { country_id: 1, state_id: 11, city_id: 13, cst_delivery_suburb_id: null, location: 'Coast, Port' },
    { country_id: 2, state_id: 21, city_id: undefined, cst_delivery_suburb_id: null, location: 'Hills' },
  ],
  [
    'states alone',
    { hasAreas: false, countryHasCity: false },
    { country_id: 1, state_id: 11, location: 'Coast' },
    { country_id: 2, state_id: 21, location: 'Hills' },
  ],
])('a guest’s order names %s', (_, scheme, shippingRegions, billingRegions) => {
  const shipping = { type: 'shipping', name: 'Odile', address_name: 'Boat', address: 'Quai 1' };
  // `toEqual` passes over properties that are undefined, such as `postal`. The phone is compared
  // as text, so its keys must keep their order, and a side without a phone gives "{}".
  expect(guestSides(guest, 'xx', scheme)).toEqual({
    shipping_address: {
      ...shipping,
      app_origin_code: 'xx',
      phone: '{"phone_number":"0004","phone_code":"33"}',
      ...shippingRegions,
    },
    billing_address: {
      type: 'billing',
      name: 'Majken',
      address: 'Office 2',
      app_origin_code: 'xx',
      phone: '{}',
      ...billingRegions,
    },
  });
});
