import { joined } from '@core/data/address';
import { Address } from '@core/data/records';
import type { AddressLines } from '@ui/address-card';
import { OriginLevels } from './guest-address';

/** An address as the checkout shows it, the shipping side first. */
export function addressLines(
  address: Address,
  { hasAreas, countryHasCity }: OriginLevels,
  headings: [shipping: string, billing: string],
): AddressLines[] {
  const sides = [
    {
      name: address.shipping_address_name,
      recipient: address.name,
      code: address.phone_code,
      number: address.phone_number,
      email: address.email,
      street: address.shipping_address,
      area: address.shipping_area,
      suburb: address.shipping_suburb,
      city: address.shipping_city,
      province: address.shipping_province,
      state: address.shipping_state,
      country: address.shipping_country,
      postal: address.postal,
    },
    {
      name: address.billing_address_name,
      recipient: address.billing_name,
      code: address.billing_phone_code,
      number: address.billing_phone_number,
      email: address.billing_email,
      street: address.billing_address,
      area: address.billing_area,
      suburb: address.billing_suburb,
      city: address.billing_city,
      province: address.billing_province,
      state: address.billing_state,
      country: address.billing_country,
      postal: address.billing_postal,
    },
  ];
  return sides.map((side, index) => {
    const phone = joined(' ', side.code && (hasAreas ? `+${side.code}` : side.code), side.number);
    const lines = hasAreas
      ? [
          joined(' ', side.street, side.area),
          joined(' ', side.suburb, side.city, side.province),
          joined(' ', side.country, side.postal),
        ]
      : [
          joined(' ', side.country, side.state),
          joined(' ', countryHasCity ? side.city : undefined, side.postal),
        ];
    return {
      heading: headings[index],
      name: side.name,
      recipient: side.recipient,
      contact: joined(' | ', phone, side.email),
      lines,
    };
  });
}
