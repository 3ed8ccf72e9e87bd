import { levelsIn } from '@core/account/region-levels';
import { RegionScheme } from '@core/client/address-origin';
import { billingSide, countryOf, joined } from '@core/data/address';
import { toList, toText } from '@core/data/json';
import { Address, AddressRegion, AddressSide, Id, RegionLevel } from '@core/data/records';
import type { AddressLines } from '@ui/address-card';

/** From the largest to the smallest; no address has them all. */
const levels: RegionLevel[] = ['country', 'state', 'province', 'city', 'suburb', 'area'];

export type Regions = Partial<Record<RegionLevel, AddressRegion>>;

/** What is typed in on one side of the form. */
export type SideTexts = Record<
  'address_name' | 'name' | 'email' | 'phone' | 'phone_code' | 'address' | 'postal_code',
  string
>;

export interface SideValues {
  texts: SideTexts;
  regions: Regions;
}

export interface Sides {
  shipping: SideValues;
  billing: SideValues;
}

// ---- Regions

/** A region in its place: what is larger stays, and what was chosen below belongs to another one. */
export function withRegion(regions: Regions, level: RegionLevel, region: AddressRegion): Regions {
  if (regions[level]?.id === region.id) return regions;
  const larger = levels.slice(0, levels.indexOf(level)).map((one) => [one, regions[one]]);
  return { ...Object.fromEntries(larger), [level]: region };
}

/** Whether a side says where it is, down to the smallest level that it has. */
export function hasAllRegions(regions: Regions, scheme: RegionScheme): boolean {
  return levelsIn(scheme, regions.country).every(({ level }) => regions[level]?.id);
}

// ---- From and to the records

/** The billing side, which a guest's address doesn't mark. */
export function billingOf(address: Address): AddressSide | undefined {
  return billingSide(address) ?? toList(address.children)[0];
}

/** A stored address, or that of a guest, as the form shows it. */
export function readAddress(address: Address, app_origin: string | undefined): Sides {
  const text = (value: unknown) => toText(value) ?? '';
  return {
    shipping: {
      texts: {
        address_name: text(address.shipping_address_name) || '-',
        name: text(address.name),
        email: text(address.email).trim(),
        phone: text(address.phone_number),
        phone_code: text(address.phone_code),
        address: text(address.shipping_address),
        postal_code: text(address.postal),
      },
      regions: readRegions(address, app_origin),
    },
    billing: {
      texts: {
        address_name: text(address.billing_address_name) || '-',
        name: text(address.billing_name) || '-',
        email: text(address.billing_email).trim(),
        phone: text(address.billing_phone_number),
        phone_code: text(address.billing_phone_code),
        address: text(address.billing_address),
        postal_code: text(address.billing_postal),
      },
      regions: readRegions(billingOf(address), app_origin),
    },
  };
}

function readRegions(side: AddressSide | undefined, app_origin: string | undefined): Regions {
  const regions = { ...side, country: countryOf(side, app_origin) };
  return Object.fromEntries(levels.flatMap((level) => (regions[level]?.id ? [[level, regions[level]]] : [])));
}

/** What the back-end stores. A change names the sides that it is about, and also says which levels are empty. */
export function saveRequest(
  { shipping, billing }: Sides,
  isSameWithShipping: boolean,
  change?: { shipping: Id | null; billing: Id | null | undefined },
): object {
  const unchosen = change && '';
  return {
    ...(change && { address_id_shipping: change.shipping }),
    ...sideRequest(shipping, 'shipping', unchosen),
    is_address_same: isSameWithShipping ? 'YES' : 'NO',
    ...(change && { address_id_payment: change.billing }),
    ...sideRequest(billing, 'payment', unchosen),
  };
}

function sideRequest({ texts, regions }: SideValues, side: 'shipping' | 'payment', unchosen?: '') {
  const fields = {
    full_name: texts.name,
    address_name: texts.address_name,
    email: texts.email,
    address: texts.address,
    ...Object.fromEntries(levels.map((level) => [`${level}_id`, regions[level]?.id ?? unchosen])),
    phone_code: texts.phone_code,
    phone_number: texts.phone,
    postal_code: texts.postal_code,
  };
  return Object.fromEntries(Object.entries(fields).map(([key, value]) => [`${key}_${side}`, value]));
}

/** An entry of the address book after a change, as far as the form knows it. */
export function changedAddress(address: Address, { shipping, billing }: Sides): Address {
  const present = billingOf(address);
  const children = toList(address.children).map((side) =>
    side === present ? changedSide(side, billing) : side,
  );
  return { ...changedSide(address, shipping), children };
}

function changedSide(side: AddressSide, { texts, regions }: SideValues): AddressSide {
  const { country } = regions;
  const isElsewhere = ![side.shipper_country?.id, side.country?.id].includes(country?.id);
  return {
    ...side,
    address_name: texts.address_name,
    name: texts.name,
    email: texts.email,
    phone_code: texts.phone_code,
    phone_number: texts.phone,
    address: texts.address,
    postal: texts.postal_code,
    ...Object.fromEntries(levels.slice(1).map((level) => [level, regions[level]])),
    ...(isElsewhere && { country, shipper_country: country }),
    country_id: country?.id,
    state_id: regions.state?.id,
    city_id: regions.city?.id,
  };
}

/** The address of a buyer without an account. It looks like a stored one, and goes no further than the checkout. */
export function guestAddress({ shipping, billing }: Sides, hasAreas: boolean): Address {
  const smaller: RegionLevel[] = hasAreas ? ['province', 'city', 'suburb', 'area'] : ['state', 'city'];
  const names = ({ regions }: SideValues, side: string) =>
    Object.fromEntries(
      ['country' as const, ...smaller].map((level) => [`${side}_${level}`, regions[level]?.name]),
    );
  const records = ({ regions }: SideValues) => ({
    shipper_country: regions.country,
    country: regions.country,
    ...Object.fromEntries(smaller.map((level) => [level, regions[level]])),
  });
  return {
    id: null,
    shipping_address_name: shipping.texts.address_name,
    name: shipping.texts.name,
    phone_code: shipping.texts.phone_code,
    phone_number: shipping.texts.phone,
    email: shipping.texts.email,
    shipping_address: shipping.texts.address,
    ...names(shipping, 'shipping'),
    postal: shipping.texts.postal_code,
    ...records(shipping),
    billing_address_name: billing.texts.address_name,
    billing_name: billing.texts.name,
    billing_phone_code: billing.texts.phone_code,
    billing_phone_number: billing.texts.phone,
    billing_email: billing.texts.email,
    billing_address: billing.texts.address,
    ...names(billing, 'billing'),
    billing_postal: billing.texts.postal_code,
    children: [{ id: null, ...records(billing) }],
  };
}

// ---- In words

/** The shipping side, where the bill goes to the same address. Each form has its own way to write it. */
export function summary(
  { texts, regions }: SideValues,
  form: 'add' | 'change',
  { hasAreas, countryHasCity }: RegionScheme,
): AddressLines {
  const { address_name: name, name: recipient, email, address, postal_code } = texts;
  const phone = `+${texts.phone_code} ${texts.phone}`;
  const [country, state, province, city, suburb, area] = levels.map((level) => regions[level]?.name ?? '');
  const head = { name, recipient };

  if (!hasAreas) {
    const place = form === 'change' && countryHasCity ? joined(' ', city, state) : state;
    const lines = [address, `${place}, ${country} ${postal_code}`];
    return { ...head, contact: `${email} ${phone}`, lines };
  }
  if (form === 'change') {
    const lines = [`${address} - ${area}`, `${suburb}, ${city}, ${province}`, `${country}, ${postal_code}`];
    return { ...head, contact: `${phone} | ${email}`, lines };
  }
  const lines = [
    joined(' - ', address, area),
    joined(', ', suburb, city, province),
    `${country} ${postal_code}`,
  ];
  return { ...head, contact: `${email} | ${phone}`, lines };
}
