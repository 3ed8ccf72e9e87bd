import { Id } from '@core/data/records';

/** A seller in a marketplace. Distances and addresses are texts to show as they are. */
export interface VendorListEntry {
  id: Id;
  name?: string;
  image_path?: string;
  street_address_1?: string;
  /** "-" stands for none. */
  street_address_2?: string;
  location?: string;
  distance?: string;
}
