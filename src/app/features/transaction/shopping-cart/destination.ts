import { countryOf } from '@core/data/address';
import { Address, Id, RegionLevel } from '@core/data/records';

/** The ids that a courier knows a place by. A level that the address lacks has none. */
export type Destination = Partial<Record<RegionLevel | 'address', Id>>;

/** In Indonesia the couriers have ids of their own; elsewhere they take those of the address book. */
export function destinationOf(address: Address, hasAreas: boolean): Destination {
  if (hasAreas) {
    return {
      country: countryOf(address, 'id')?.shipper_id,
      province: address.province?.shipper_id,
      city: address.city?.shipper_id,
      suburb: address.suburb?.shipper_id,
      area: address.area?.shipper_id,
    };
  }
  return {
    address: address.id ?? undefined,
    country: address.country_id || address.country?.id,
    state: address.state_id || address.state?.id,
    city: address.city_id || address.city?.id,
  };
}
