/*
 * Builds the shipping and billing parts of an order from one guest address. The two sides are
 * first brought to the same shape, then pass through the same conversion, which adds the region
 * ids and a readable location by the scheme of the home country.
 */
import { RegionScheme } from '@core/client/address-origin';
import { joined } from '@core/data/address';
import { Address, AddressSide, Id, RegionLevel } from '@core/data/records';

/** A guest's address is in no address book: both of its sides travel with the order. */
export function guestSides(
  address: Address,
  app_origin: string | undefined,
  scheme: RegionScheme,
): Record<string, unknown> {
  // The spread comes first, so that the shipping fields replace `address` and `address_name`;
  // name, phone, postal code and email stay those of the guest.
  const shipping: AddressSide = {
    ...address,
    address_name: address.shipping_address_name,
    address: address.shipping_address,
  };
  // The first child gives the regions. The billing fields after it replace its own even when they
  // are undefined; without a child, the regions are simply missing.
  const billing: AddressSide = {
    ...address.children?.[0],
    id: null,
    name: address.billing_name,
    address_name: address.billing_address_name,
    phone_code: address.billing_phone_code,
    phone_number: address.billing_phone_number,
    address: address.billing_address,
    postal: address.billing_postal,
    email: address.billing_email,
  };
  return {
    shipping_address: sideOf(shipping, 'shipping', app_origin, scheme),
    billing_address: sideOf(billing, 'billing', app_origin, scheme),
  };
}

function sideOf(
  side: AddressSide,
  type: string,
  app_origin: string | undefined,
  scheme: RegionScheme,
): Record<string, unknown> {
  const { name, address_name, phone_number, phone_code, address, postal, email } = side;
  return {
    app_origin_code: app_origin,
    type,
    name,
    address_name,
    phone: JSON.stringify({ phone_number, phone_code }),
    address,
    postal,
    email,
    ...regionsOf(side, scheme),
  };
}

/**
 * Areas are looked at first, so `countryHasCity` has no say where they exist. The ids are the
 * address book's `id`, not `shipper_id`.
 */
function regionsOf(side: AddressSide, { hasAreas, countryHasCity }: RegionScheme): Record<string, unknown> {
  const id = (level: RegionLevel): Id | undefined => side[level]?.id;
  const location = (...levels: RegionLevel[]) => joined(', ', ...levels.map((level) => side[level]?.name));
  if (hasAreas) {
    return {
      cst_delivery_country_id: id('country'),
      cst_delivery_province_id: id('province'),
      cst_delivery_city_id: id('city'),
      cst_delivery_suburb_id: id('suburb'),
      cst_delivery_area_id: id('area'),
      location: location('suburb', 'city', 'province'),
    };
  }
  const state = { country_id: id('country'), state_id: id('state') };
  // A city that the side may still carry is left out of both the ids and the location.
  if (!countryHasCity) return { ...state, location: location('state') };
  // An explicit null survives `JSON.stringify`, while an undefined `city_id` would be dropped.
  return { ...state, city_id: id('city'), cst_delivery_suburb_id: null, location: location('state', 'city') };
}
