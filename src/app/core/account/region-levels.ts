import { ApiFunction } from '@core/backend/api-urls';
import { RegionScheme } from '@core/client/address-origin';
import { AddressRegion, RegionLevel } from '@core/data/records';

/** A level of regions, and how the regions below a larger one are asked for. */
export interface LevelRow {
  level: RegionLevel;
  request: ApiFunction;
  /** The name under which the id of the larger region is sent. */
  within?: string;
}

const country: LevelRow = { level: 'country', request: 'get_address_list_country' };

const withAreas: LevelRow[] = [
  country,
  { level: 'province', request: 'get_address_list_province' },
  { level: 'city', request: 'get_address_list_city', within: 'province_id' },
  { level: 'suburb', request: 'get_address_list_suburb', within: 'city_id' },
  { level: 'area', request: 'get_address_list_area', within: 'suburb_id' },
];

const withStates: LevelRow[] = [
  country,
  { level: 'state', request: 'get_address_list_state', within: 'country_id' },
  { level: 'city', request: 'get_address_list_city', within: 'province_id' },
];

/** Indonesia, for clients at home there. */
export const homeCountry: AddressRegion = { id: 101, name: 'INDONESIA' };

/** The levels of an address, the largest first. */
export function levelsIn(scheme: RegionScheme, country: AddressRegion | undefined): LevelRow[] {
  if (!scheme.hasAreas) return scheme.countryHasCity ? withStates : withStates.slice(0, 2);
  return country?.id === homeCountry.id ? withAreas : withAreas.slice(0, 1);
}
