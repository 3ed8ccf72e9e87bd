import { Injectable } from '@angular/core';
import { Id } from '@core/data/records';
import { untilSignOut } from '@core/user/until-sign-out';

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

/** What one page leaves for the next: an address carries no more than an id. Another user finds nothing of it. */
@Injectable({ providedIn: 'root' })
export class HandOver {
  /** The answers to the form of a post */
  readonly data = untilSignOut<{ postId: Id; answers: unknown } | undefined>(() => undefined);
  readonly hotelData = untilSignOut(newHotelSearch);
  readonly hotelDayTripData = untilSignOut(newHotelSearch);
  readonly transComplainedData = untilSignOut(() => noComplainedOrder);
  readonly vendorData = untilSignOut<VendorHandOver>(() => ({}));
  /** The phone number that somebody has proved by its code. An address can name any number. */
  readonly provenPhone = untilSignOut<number | undefined>(() => undefined);
  /** What somebody has looked for on a home page */
  readonly global_search_query = untilSignOut(() => '');
  /** The departure that somebody has picked from the list of airports */
  readonly selectedAirport = untilSignOut<unknown>(() => undefined);
  /** The same for everybody */
  veltoCategories: VeltoCategory[] = [];
}
