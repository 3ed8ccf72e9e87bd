/*
 * Turns an address that already carries its shipping_ and billing_ texts into two blocks for a
 * card, shipping first. Both sides go through the same linesOf and contact, and the region scheme
 * decides which parts of the address appear.
 */
import { RegionScheme } from '@core/client/address-origin';
import { joined } from '@core/data/address';
import { Address } from '@core/data/records';
import type { AddressLines } from '@ui/address-card';

interface Headings {
  text_shipping_address: string;
  text_billing_address: string;
}

/** An entry of the address book in words: where the goods go, and where the bill does. */
export function addressLines(address: Address, scheme: RegionScheme, headings: Headings): AddressLines[] {
  const { text_shipping_address, text_billing_address } = headings;
  return [
    {
      heading: text_shipping_address,
      name: address.shipping_address_name,
      recipient: address.name,
      contact: contact(address.phone_code, address.phone_number, address.email),
      lines: linesOf('shipping', address, address.postal, scheme),
    },
    {
      heading: scheme.hasAreas ? text_billing_address : `${text_billing_address} :`,
      name: address.billing_address_name,
      recipient: address.billing_name,
      contact: contact(address.billing_phone_code, address.billing_phone_number, address.billing_email),
      lines: linesOf('billing', address, address.billing_postal, scheme),
    },
  ];
}

/**
 * Parts that are empty leave no separator behind. The check on code keeps a lone plus sign away
 * when there is no phone code: 62 and 8123 give "+62 8123".
 */
function contact(code: string | undefined, number: string | undefined, email: string | undefined): string {
  return joined(' | ', joined(' ', code && `+${code}`, number), email);
}

function linesOf(
  side: 'shipping' | 'billing',
  address: Address,
  postal: string | undefined,
  { hasAreas, countryHasCity }: RegionScheme,
): string[] {
  const country = address[`${side}_country`];
  const last = joined(' ', country, postal);
  // The commas are part of the texts, since only blanks are put between them here: "Gianyar," and
  // "Tasmania" give "Gianyar, Tasmania".
  const city = address[`${side}_city`];
  if (!hasAreas) return [joined(' ', countryHasCity ? city : '', address[`${side}_state`]), last];
  // Street, area, suburb and province are told only for INDONESIA. Another country keeps a single
  // line, such as "SWEDEN 80571".
  if (country !== 'INDONESIA') return [last];
  return [
    joined(' - ', address[`${side}_address`], address[`${side}_area`]),
    joined(' ', address[`${side}_suburb`], city, address[`${side}_province`]),
    last,
  ];
}
