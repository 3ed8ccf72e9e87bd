import { RegionScheme } from '@core/client/address-origin';
import { joined } from '@core/data/address';
import { Address } from '@core/data/records';
import type { AddressLines } from '@ui/address-card';

interface Headings {
  text_shipping_address: string;
  text_billing_address: string;
}

/** The address as the checkout shows it: where the goods go, and where the bill does. */
export function checkoutLines(address: Address, scheme: RegionScheme, headings: Headings): AddressLines[] {
  const { name, phone_code, phone_number, email, postal } = address;
  const billing = {
    name: address.billing_name,
    phone_code: address.billing_phone_code,
    phone_number: address.billing_phone_number,
    email: address.billing_email,
    postal: address.billing_postal,
  };
  return [
    sideLines('shipping', address, { name, phone_code, phone_number, email, postal }, scheme, headings),
    sideLines('billing', address, billing, scheme, headings),
  ];
}

function sideLines(
  side: 'shipping' | 'billing',
  address: Address,
  { name, phone_code, phone_number, email, postal }: Partial<Address>,
  { hasAreas, countryHasCity }: RegionScheme,
  headings: Headings,
): AddressLines {
  const [country, city] = [address[`${side}_country`], address[`${side}_city`]];
  const phone = joined(' ', phone_code && (hasAreas ? `+${phone_code}` : phone_code), phone_number);
  return {
    heading: headings[`text_${side}_address`],
    name: address[`${side}_address_name`],
    recipient: name,
    contact: joined(' | ', phone, email),
    lines: hasAreas
      ? [
          joined(' ', address[`${side}_address`], address[`${side}_area`]),
          joined(' ', address[`${side}_suburb`], city, address[`${side}_province`]),
          joined(' ', country, postal),
        ]
      : [
          joined(' ', country, address[`${side}_state`]),
          joined(' ', countryHasCity ? city : undefined, postal),
        ],
  };
}
