/*
 * Keeps the users' address books and serves the lists of regions for the address form. A form
 * arrives as flat fields with a suffix for each side; `readSide` checks them and reduces the
 * regions to the narrowest one. On the way out, `wireSide` rebuilds the whole chain from that
 * single number, and `wireAddress` nests the payment side under the shipping side. Changes are
 * made directly on the user records, after the input has been checked.
 */
import type { Address, AddressSide } from '../../src/app/core/data/records';
import type { AddressRecord, AddressSideRecord } from '../client/addresses';
import { type ClientApp, newId } from '../client/client-app';
import type { UserRecord } from '../client/users';
import { allCountries, levelsOf, partsOf, regionPath } from '../shop/regions';
import { Call, found, Refusal, Route } from '../wire/call';
import { findUser } from './accounts';

/** The users' address books, and the regions to choose from. */
export const addressRoutes: Route[] = [
  { name: 'get_address_list', at: 'GET /v1/address-list/:appId/:user_id', answer: getBook },
  {
    name: 'get_default_address_list',
    at: 'GET /v1/get-default-address/:appId/:user_id',
    token: 'bearer',
    answer: getDefault,
  },
  {
    name: 'save_default_address_list',
    at: 'POST /v1/save-default-address/:appId/:user_id',
    token: 'bearer',
    answer: saveDefault,
  },
  { name: 'add_address_list', at: 'POST /v1/add-address-list/:appId/:user_id', token: 'bearer', answer: add },
  {
    name: 'update_address_list',
    at: 'POST /v1/update-address-list/:appId/:user_id/:address_id',
    token: 'bearer',
    answer: update,
  },
  {
    name: 'delete_address_list',
    at: 'GET /v1/delete-address-list/:appId/:address_id',
    token: 'bearer',
    answer: remove,
  },
  {
    name: 'get_address_list_country',
    at: 'GET /v1/get-countries/:app_origin',
    answer: () => list(allCountries),
  },
  {
    name: 'get_address_list_state',
    at: 'GET /v1/get-states/:app_origin/:country_id',
    answer: ({ params }) => list(partsOf(params.country_id)),
  },
  {
    name: 'get_address_list_province',
    at: 'GET /v1/get-provinces/:app_origin',
    // This path carries no country, so the provinces are those of region 101.
    answer: () => list(partsOf(101)),
  },
  {
    name: 'get_address_list_city',
    at: 'GET /v1/get-cities/:app_origin/:province_id?',
    // The province may be left out of the path, in which case `partsOf` is given undefined.
    answer: ({ params }) => list(partsOf(params.province_id)),
  },
  {
    name: 'get_address_list_suburb',
    at: 'GET /v1/get-suburbs/:app_origin/:city_id',
    answer: ({ params }) => list(partsOf(params.city_id)),
  },
  {
    name: 'get_address_list_area',
    at: 'GET /v1/get-areas/:app_origin/:suburb_id',
    answer: ({ params }) => list(partsOf(params.suburb_id)),
  },
];

const list = (data: unknown[]) => ({ result: 'success', success: true, data });

function getBook({ client, params }: Call) {
  const { addresses = [] } = findUser(client, params.user_id);
  // An empty book is answered with a bare list, not with an object holding one, so the reader has
  // to expect both shapes.
  return addresses.length
    ? { company_user_addresses: addresses.map((address) => wireAddress(client, address)) }
    : [];
}

function getDefault({ client, params }: Call) {
  const { addresses = [], default_address_id } = findUser(client, params.user_id);
  // `remove` doesn't touch `default_address_id`. An id left over from a deleted address finds
  // nothing here, and the answer is null as if no default had been chosen.
  const address = addresses.find(({ id }) => id === default_address_id);
  if (!address) return { success: true, data: null };
  return { success: true, data: { value: String(address.id) }, address: wireAddress(client, address) };
}

function saveDefault({ client, params, body }: Call) {
  const user = findUser(client, params.user_id);
  // Stores the id of the address found, not the value sent: that may be a string, which the strict
  // comparison in `getDefault` would never match.
  user.default_address_id = findAddress(user, body.default_address_id).id;
  return { result: 'success' };
}

function add({ client, params, body }: Call) {
  const user = findUser(client, params.user_id);
  // Both sides are read before anything changes, so an incomplete form uses up no id and leaves
  // the book as it was.
  const [shipping, payment] = [readSide(body, 'shipping'), readSide(body, 'payment')];
  if (!shipping || !payment) return refused;
  const id = newId(client);
  // The payment side gets an id of its own, which `update` asks for later. A user without a book
  // gets one here.
  (user.addresses ??= []).push({ id, shipping, payment_id: newId(client), payment });
  return { result: 'success', success: true };
}

function update({ client, params, body }: Call) {
  const address = findAddress(findUser(client, params.user_id), params.address_id);
  const [shipping, payment] = [readSide(body, 'shipping'), readSide(body, 'payment')];
  // The payment id sent must be the one of this very address; otherwise nothing is changed.
  if (!shipping || !payment || String(body.address_id_payment) !== String(address.payment_id)) return refused;
  // Replaces the two sides only. The ids stay, so a default that points here remains valid.
  Object.assign(address, { shipping, payment });
  return { result: 'success', success: true };
}

function remove({ client, params }: Call) {
  const id = Number(params.address_id);
  // The path names no user, so the owner is whoever has the address. This needs address ids to be
  // unique across all users of the client.
  const owner = found(
    client.users.find(({ addresses }) => addresses?.some((address) => address.id === id)),
    'address',
  );
  owner.addresses = owner.addresses?.filter((address) => address.id !== id);
  return { result: 'success', success: true };
}

const refused = { result: 'failed', success: false, message: 'The address is incomplete' };

function findAddress({ addresses }: UserRecord, id: unknown): AddressRecord {
  return found(
    addresses?.find((address) => String(address.id) === String(id)),
    'address',
  );
}

/** One side of what a form has sent; nothing when something is missing. */
function readSide(body: Call['body'], side: 'shipping' | 'payment'): AddressSideRecord | undefined {
  // `read('city_id')` for the shipping side takes `city_id_shipping`; a missing field becomes an
  // empty string.
  const read = (key: string) => String(body[`${key}_${side}`] ?? '');
  // The order from widest to narrowest matters: `findLast` takes the last id filled in, so with a
  // country, a province and a city but no suburb, the region is the city.
  const ids = ['country_id', 'state_id', 'province_id', 'city_id', 'suburb_id', 'area_id'].map(read);
  const texts = {
    address_name: read('address_name'),
    name: read('full_name'),
    email: read('email'),
    phone_code: read('phone_code'),
    phone_number: read('phone_number'),
    address: read('address'),
    postal: read('postal_code'),
    region: Number(ids.findLast((id) => id)),
  };
  // Also catches a form without any region, because `Number(undefined)` is NaN and counts as
  // missing.
  if (Object.values(texts).some((value) => !value)) return undefined;
  // The chain of regions that leads to the chosen one. Levels left empty are passed over in the
  // check, but an id that was sent has to be on this chain.
  const path = regionPath(texts.region).map(({ id }) => String(id));
  // A city of another province would send the parcel nowhere.
  if (ids.some((id) => id && !path.includes(id)))
    throw new Refusal(422, 'These regions don’t belong together');
  return texts;
}

function wireAddress(client: ClientApp, { id, shipping, payment_id, payment }: AddressRecord): Address {
  // The id comes after the spread, so the billing side carries `payment_id` while the outer record
  // carries the id of the address.
  const billing = { ...wireSide(client, payment), id: payment_id, type: 'payment' };
  return { ...wireSide(client, shipping), id, children: [billing] };
}

/**
 * Takes `region` out of the texts, so the bare number isn't sent as a field of its own.
 */
function wireSide({ options }: ClientApp, { region, ...texts }: AddressSideRecord): Omit<AddressSide, 'id'> {
  const path = regionPath(region);
  // Level names and path are paired by position, so both must start at the country. The cut keeps
  // levels below the chosen region out of the answer; a missing state or city then gives an
  // undefined id.
  const levels = levelsOf(options.app_origin).slice(0, path.length);
  const named = Object.fromEntries(levels.map((level, index) => [level, path[index]]));
  const { phone_code, phone_number } = texts;
  return {
    ...texts,
    phone: JSON.stringify({ phone_code, phone_number }),
    ...named,
    shipper_country: path[0],
    country_id: path[0].id,
    state_id: named.state?.id,
    city_id: named.city?.id,
  };
}
