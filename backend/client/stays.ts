/** Prices are for one night or day in one room. */
export interface StayRecord {
  id: number;
  /** How many there are */
  rooms: number;
  /** How many others have taken, from Sunday to Saturday */
  taken?: number[];
  price: number;
  /** On Fridays and Saturdays, where that is another one */
  weekend_price?: number;
  /** How many guests the price is for, and how many there is room for */
  min_guest: number;
  max_guest: number;
  /** For each of those beyond */
  extra_price_per_guest?: number;
  cst_checkin: string;
  cst_checkout: string;
  image_list?: string[];
}
