/** An entry of an address book: where goods go, and where the bill does. */
export interface AddressRecord {
  id: number;
  shipping: AddressSideRecord;
  payment_id: number;
  payment: AddressSideRecord;
}

export interface AddressSideRecord {
  address_name: string;
  name: string;
  email: string;
  phone_code: string;
  phone_number: string;
  address: string;
  postal: string;
  /** The smallest region that is known; `shop/regions.ts` has the numbers. */
  region: number;
}
