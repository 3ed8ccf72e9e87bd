import { Injectable } from '@angular/core';
import { Id } from '@core/data/records';

export interface HotelSearch {
  /** "YYYY-MM-DD" */
  hotel_room_date: string;
  night_of_stay: number;
  room_qty: number;
  guest_count: number;
}

export interface VendorHandOver {
  vendor_id?: Id;
  userLat?: number;
  userLng?: number;
  user_id?: Id;
}

/** A kind of goods in the pet owners' edition, and those that it is parted into. */
export interface VeltoCategory {
  id_category: Id;
  label_fr?: string;
  label_en?: string;
  childs?: VeltoCategory[];
}

const newHotelSearch = (): HotelSearch => ({
  hotel_room_date: '',
  night_of_stay: 1,
  room_qty: 1,
  guest_count: 1,
});

/** Stands where no order is meant. */
export const noComplainedOrder = { transId: '', orderId: '', producId: '' };

/** What one page leaves for the next: an address carries no more than an id. */
@Injectable({ providedIn: 'root' })
export class HandOver {
  data: unknown;
  /** The post that the data answer, where a page takes them for this one only */
  dataPostId?: Id;
  hotelData = newHotelSearch();
  hotelDayTripData = newHotelSearch();
  transComplainedData = noComplainedOrder;
  vendorData?: VendorHandOver;
  veltoCategories: VeltoCategory[] = [];
}
