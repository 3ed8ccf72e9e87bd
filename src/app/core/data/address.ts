import { parseJson, toList, toText } from './json';
import { Address, AddressRegion, AddressSide, AddressTexts } from './records';

/** The address book puts commas into the texts that it shows, and a dash for a missing name. */
export const inAddressBook = { comma: ',', nameless: '-' };
export const atCheckout = { comma: '', nameless: '' };

/** The part of an address that the bill goes to. */
export function billingSide({ children }: Address): AddressSide | undefined {
  return toList(children).find(({ type }) => type === 'payment');
}

/** The country of an address: clients at home in Indonesia know it by the courier's list. */
export function countryOf(
  side: AddressSide | undefined,
  app_origin: string | undefined,
): AddressRegion | undefined {
  return (app_origin === 'id' ? side?.shipper_country : side?.country) ?? undefined;
}

/** Adds what is shown of an address. Doing it again changes nothing. */
export function withTexts(address: Address, app_origin: string | undefined, place = inAddressBook): Address {
  const { comma, nameless } = place;
  const billing = billingSide(address);
  const phone = phoneOf(address);
  const billingPhone = phoneOf(billing);
  const followed = (name: string) => name && name + comma;
  const texts: AddressTexts = {
    shipping_address_name: toText(address.address_name) || nameless,
    shipping_address: toText(address.address) ?? '',
    shipping_area: nameOf(address.area),
    shipping_suburb: followed(nameOf(address.suburb)),
    shipping_city: followed(nameOf(address.city)),
    shipping_province: nameOf(address.province),
    shipping_state: nameOf(address.state),
    shipping_country: nameOf(countryOf(address, app_origin)),
    billing_address_name: toText(billing?.address_name) || nameless,
    billing_name: toText(billing?.name) ?? '',
    billing_email: toText(billing?.email) ?? '',
    billing_phone_code: billingPhone.phone_code,
    billing_phone_number: billingPhone.phone_number,
    billing_address: toText(billing?.address) ?? '',
    billing_postal: toText(billing?.postal) ?? '',
    billing_area: nameOf(billing?.area),
    billing_suburb: nameOf(billing?.suburb),
    billing_city: followed(nameOf(billing?.city)),
    billing_province: nameOf(billing?.province),
    billing_state: nameOf(billing?.state),
    billing_country: nameOf(countryOf(billing, app_origin)),
  };
  return { ...address, ...phone, ...texts };
}

/** The texts that are there, with something between them. */
export function joined(between: string, ...texts: (string | undefined)[]): string {
  return texts.filter((text) => text).join(between);
}

function nameOf(region: AddressRegion | null | undefined): string {
  return toText(region?.name) ?? '';
}

function phoneOf(side: AddressSide | undefined): { phone_code: string; phone_number: string } {
  const isPlain = side?.phone_code || side?.phone_number;
  const { phone_code, phone_number } = (isPlain ? side : parseJson<AddressSide>(side?.phone)) ?? {};
  return { phone_code: toText(phone_code) ?? '', phone_number: toText(phone_number) ?? '' };
}
