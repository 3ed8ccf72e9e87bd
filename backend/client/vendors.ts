/*
 * Shape of one vendor, where only the name, the point on the map and the place that parcels leave
 * are required.
 */
import type { Id } from '../../src/app/core/data/records';
import type { Localized } from './texts';

export interface VendorRecord {
  name: string;
  image_path?: string;
  street_address_1?: string;
  street_address_2?: string;
  location?: string;
  map_lat: number;
  map_lng: number;
  /** Where the parcels leave. */
  ships_from: string;
  phone?: { phone_code: string; phone_number: string };
  email?: string;
  description?: Localized;
  industries?: Id[];
  product_categories?: Id[];
}
