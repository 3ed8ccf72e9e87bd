/*
 * Works out what couriers charge, from a table of fares and a number called way that stands for
 * the distance. chargesFor picks the fares that the order's service and method allow, waysOf
 * derives the possible ways from the address fields that this service uses, and charge prices each
 * pair. The result is a list, since an order may leave open which way was meant; it is empty when
 * the method or the destination is unknown. A service must be handled alike in the table and in
 * waysOf, as a name missing from either falls back to the shared fares or the default ways.
 */
import type { Id } from '../../src/app/core/data/records';
import type { ClientApp } from '../client/client-app';
import type { UserRecord } from '../client/users';
import type { Call } from '../wire/call';
import { allCountries, courierId, distanceTo, partsOf } from './regions';

/** A service of a courier's, with its price for no way at all. Orders name it by its code. */
export interface Fare {
  code: string;
  name: string;
  base: number;
  per_kilo: number;
}

/** By delivery service. Accounts with a house of couriers share the last ones. */
const fares: Record<string, Fare[]> = {
  international: [
    { code: 'Tern Post', name: 'Seabird', base: 90_000, per_kilo: 60_000 },
    { code: 'Long Wake', name: 'Long Wake', base: 55_000, per_kilo: 31_050.5 },
  ],
  jne: [
    { code: 'REG', name: 'Regular', base: 11_000, per_kilo: 6000 },
    { code: 'YES', name: 'Tomorrow', base: 24_000, per_kilo: 9000 },
  ],
  pos: [{ code: 'KILAT', name: 'Fast parcel', base: 10_500, per_kilo: 5500 }],
  tiki: [{ code: 'ECO', name: 'Economy', base: 9500, per_kilo: 5000 }],
  gosend: [
    { code: 'Same Day', name: 'Before the evening', base: 15_000, per_kilo: 0 },
    { code: 'Instant', name: 'Within the hour', base: 25_000, per_kilo: 0 },
  ],
  pos_malaysia: [{ code: 'POS Malaysia', name: 'Parcel', base: 5000, per_kilo: 2000 }],
  ship_time: [
    { code: 'Grey Goose', name: 'Ground', base: 13_000, per_kilo: 4000 },
    { code: 'Loon Air', name: 'Next day', base: 31_000, per_kilo: 9000 },
  ],
  canada_post: [
    { code: 'DOM.EP', name: 'Expedited Parcel', base: 14_000, per_kilo: 5000 },
    { code: 'DOM.XP', name: 'Xpresspost', base: 22_000, per_kilo: 7000 },
  ],
  pos_indonesia: [
    { code: '240', name: 'Paket Kilat', base: 12_500, per_kilo: 6500 },
    { code: '447', name: 'Paket Jumbo', base: 8000, per_kilo: 3000 },
  ],
  accounts: [
    { code: 'van', name: 'By van, to the door', base: 16_000, per_kilo: 5000 },
    { code: 'bicycle', name: 'By bicycle', base: 12_000, per_kilo: 8000 },
  ],
};

export function faresOf(service: unknown): Fare[] {
  // Any service without an entry, undefined included, gets the fares of the accounts.
  return fares[String(service)] ?? fares.accounts;
}

/** No two ways cost the same. */
export function charge({ base, per_kilo }: Fare, way: number, grams: number): number {
  // Weight is in grams and each step of way adds 750: REG for 1500 grams at way 4 is 11000 + 9000
  // + 3000 = 23000.
  return base + (per_kilo * grams) / 1000 + way * 750;
}

/** Clients at home in Indonesia know countries by the courier's numbers, the others by those of their addresses. */
export function countriesOf({ options }: ClientApp) {
  // id is the position in the list, counted from 1, so it shifts if the countries are reordered.
  // way comes from the region's own id and is the same for both kinds of country_id.
  return allCountries.map(({ id, name }, index) => ({
    id: index + 1,
    country_id: options.app_origin === 'id' ? courierId(Number(id)) : Number(id),
    country_name: name,
    way: distanceTo(id),
  }));
}

/** From the jetty, in hundredths of a degree. */
export function wayToPoint(lat: unknown, lng: unknown): number {
  // Adds the differences in latitude and longitude instead of taking a straight line: -8.50,
  // 119.90 is 1 + 2 = 3.
  return Math.round((Math.abs(Number(lat) + 8.49) + Math.abs(Number(lng) - 119.88)) * 100);
}

export function wayToPostal(postal: unknown): number {
  // Keeps the digits only and reduces them to 0 to 96: "80361" gives 45. A missing code has no
  // digits and gives 0.
  return Number(String(postal).replace(/\D/g, '')) % 97;
}

/** To a saved address. Clients at home in Indonesia name none to these couriers. */
export function wayToAddress(user: UserRecord | undefined, id: Id | undefined): number {
  const address = user?.addresses?.find((one) => String(one.id) === String(id));
  return address ? distanceTo(address.shipping.region) : 0;
}

/** A business lies a little further. */
export const furtherToBusiness = 2;

/**
 * The position is the way, so the order sets the price: one kilo costs 7000, 7750 and 8500.
 */
export const zones = ['Peninsular', 'Sabah', 'Sarawak'];

/** What an order may name as the price of its way. */
export function chargesFor(call: Call, user: UserRecord): number[] {
  const { delivery_service: service, delivery_method, total_weight } = call.body;
  // Spaces don't count, so "SameDay" finds "Same Day". "No Service" leaves the method open and
  // keeps all the fares of the service.
  const chosen = faresOf(service).filter(
    ({ code }) =>
      delivery_method === 'No Service' ||
      code.replaceAll(' ', '') === String(delivery_method).replaceAll(' ', ''),
  );
  // A missing or zero weight counts as nothing, except for pos_malaysia, which then charges a full
  // kilo.
  const grams = Number(total_weight) || (service === 'pos_malaysia' ? 1000 : 0);
  return chosen.flatMap((fare) =>
    waysOf(call, user).map((way) => {
      const price = charge(fare, way, grams);
      // Half units in a fare can leave a fraction: Long Wake for 1000 grams at way 0 is 86050.5,
      // charged as 86051.
      return service === 'international' ? Math.ceil(price) : price;
    }),
  );
}

function waysOf({ client, body }: Call, user: UserRecord): number[] {
  const saved = user.addresses?.find(({ id }) => String(id) === String(body.shipping_address_id));
  const typed = body.shipping_address as { postal?: string } | undefined;
  // Leaving out the id makes wayToAddress find no address and return 0.
  const wayToSaved = wayToAddress(user, client.options.app_origin === 'id' ? undefined : saved?.id);
  switch (body.delivery_service) {
    case 'international':
      // The comparison is strict, so the id must arrive as a number; a country that isn't found
      // leaves no price at all.
      return countriesOf(client)
        .filter(({ country_id }) => country_id === body.delivery_shipper_destination_id)
        .map(({ way }) => way);
    case 'jne':
    case 'pos':
    case 'tiki':
      // Cities are matched by name, so two of the same name each contribute a way.
      return cities()
        .filter(({ name }) => name === body._delivery_city)
        .map(({ id }) => distanceTo(id));
    case 'gosend':
      return [wayToPoint(body.delivery_gosend_lat, body.delivery_gosend_lng)];
    case 'pos_malaysia':
      // All zones are allowed, whatever the address says.
      return zones.map((_, index) => index);
    case 'canada_post':
    case 'pos_indonesia':
      return [wayToPostal(saved?.shipping.postal ?? typed?.postal)];
    case 'ship_time':
      return [wayToSaved];
    default:
      // Either kind of address is accepted, home or business, the latter 2 * 750 = 1500 dearer.
      // The postal code of a saved address goes before a typed one.
      return [0, furtherToBusiness].map(
        (more) => wayToPostal(saved?.shipping.postal ?? typed?.postal) + more,
      );
  }
}

function cities() {
  // Goes two levels down from the first country in the list, so that country has to stay first.
  return partsOf(allCountries[0].id).flatMap(({ id }) => partsOf(id));
}
