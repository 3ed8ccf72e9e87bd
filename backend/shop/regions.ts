import type { AddressRegion, Id, RegionLevel } from '../../src/app/core/data/records';
import { found } from '../wire/call';

/** The parts of a country, down to the areas where a courier goes that far. */
type Parts = { [name: string]: Parts } | string[];

const indonesia: Parts = {
  'Nusa Tenggara Timur': {
    Kelombari: {
      Pelabuhan: ['Dermaga Lama', 'Pasar Ikan', 'Tanjung Lampu'],
      Bukit: ['Kebun Kopi', 'Punggung Utara'],
    },
    'Labuan Bajo': { Komodo: ['Batu Cermin', 'Wae Kelambu'], Boleng: ['Golo Sepang', 'Terang'] },
    Maumere: { Alok: ['Kota Uneng', 'Madawat'] },
  },
  Bali: {
    Denpasar: { 'Denpasar Selatan': ['Sanur', 'Sesetan'], 'Denpasar Barat': ['Padangsambian', 'Pemecutan'] },
    Gianyar: { Ubud: ['Peliatan', 'Petulu'], Sukawati: ['Batubulan', 'Ketewel'] },
  },
  'Jawa Timur': {
    Surabaya: { Gubeng: ['Airlangga', 'Mojo'], Wonokromo: ['Darmo', 'Jagir'] },
    Malang: { Klojen: ['Kauman', 'Oro-oro Dowo'] },
  },
};

/** Number, code, name and parts. The home country comes first, as the forms begin with it. */
const countries: [number, string, string, Parts][] = [
  [101, 'IDN', 'INDONESIA', indonesia],
  [102, 'AUS', 'AUSTRALIA', { Queensland: ['Brisbane', 'Cairns'], Tasmania: ['Hobart', 'Launceston'] }],
  [103, 'FRA', 'FRANCE', { Bretagne: ['Brest', 'Rennes'], Provence: ['Arles', 'Marseille'] }],
  [104, 'MYS', 'MALAYSIA', { Penang: ['Balik Pulau', 'George Town'], Sabah: ['Kota Kinabalu', 'Sandakan'] }],
  [105, 'NLD', 'NETHERLANDS', { Friesland: ['Harlingen', 'Leeuwarden'], Zeeland: ['Middelburg', 'Veere'] }],
  [106, 'SWE', 'SWEDEN', { Gotland: ['Slite', 'Visby'], Skåne: ['Lund', 'Malmö'] }],
];

/** Every region by its id, which begins with that of the larger one: 101, 10102, 1010201 and so on. */
const regions = new Map<number, AddressRegion>();
const parts = new Map<number, AddressRegion[]>();

export const allCountries = countries.map(([id, iso3, name, itsParts]) => ({
  ...add(id, name, itsParts),
  iso3,
}));

function add(id: number, name: string, itsParts: Parts | undefined): AddressRegion {
  const region = { id, name, shipper_id: courierId(id) };
  regions.set(id, region);
  const named = Array.isArray(itsParts)
    ? itsParts.map((part) => [part] as const)
    : Object.entries(itsParts ?? {});
  parts.set(
    id,
    named.map(([part, smaller], index) => add(id * 100 + index + 1, part, smaller)),
  );
  return region;
}

/** The courier has numbers of its own. */
export function courierId(id: number): number {
  return id + 5;
}

export function ownId(courierId: Id): number {
  return Number(courierId) - 5;
}

/** The regions are written down from the nearest to the farthest. */
export function distanceTo(id: Id): number {
  return [...regions.keys()].indexOf(Number(id));
}

export function partsOf(id: Id): AddressRegion[] {
  return parts.get(Number(id)) ?? [];
}

/** A region with all that it lies in, the country first. */
export function regionPath(id: Id): AddressRegion[] {
  const region = found(regions.get(Number(id)), 'region');
  if (Number(id) < 1000) return allCountries.filter((country) => country.id === region.id);
  return [...regionPath(Math.floor(Number(id) / 100)), region];
}

/** The levels that clients of a home country know. */
export function levelsOf(app_origin: unknown): RegionLevel[] {
  return app_origin === 'id'
    ? ['country', 'province', 'city', 'suburb', 'area']
    : ['country', 'state', 'city'];
}
