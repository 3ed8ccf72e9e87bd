import { InjectionToken } from '@angular/core';
import type { TextEntity } from '@core/client/text-entities';
import { UiTextTable } from '@core/client/ui-texts';

/** What rooms say, and day trips too unless they have words of their own. */
const textsOf = (entity: TextEntity) =>
  ({
    ui_text_hot_product: ['HOT', entity],
    ui_text_new_product: ['NEW', entity],
    text_room_left: ['room left', entity],
    text_room_night: ['/ room / night', entity],

    text_night: ['Night', entity],
    text_room: ['Room', entity],
    text_total_price_hotel: ['Total price', entity],
    text_price_details: ['Show Price Detail', entity],
    text_min_guest: ['Minimal Guest', entity],
    text_max_guest: ['Maximal Guest', entity],
    text_extra_price_guest: ['Extra Price Guest', entity],
    text_extra_price_guest_night: ['Per Extra Guest / Night', entity],
    text_cst_checkin: ['Check-in Time', entity],
    text_cst_checkout: ['Check-out Time', entity],

    // Without a key, a text is the same for every client.
    title_hotel_input: ['Search Here', entity, ''],
    text_checkin_date: ['Check-in Date', entity, ''],
    text_checkout_date: ['Check-out Date', entity, ''],
    label_night: ['Night(s)', entity, 'text_night'],
    label_room: ['Room(s)', entity, 'text_room'],
    label_guest: ['Guest(s)', entity, 'text_guest'],
    button_text_find_room: ['Find Room', entity],
    text_select_check_in_date: ['Select Check In Date', entity],
    text_today: ['Today', entity],
    text_set: ['Set', entity],
  }) satisfies UiTextTable;

/** What rooms and day trips have each for themselves; all else about their pages is the same. */
export interface StayKind {
  /** Where the list leaves its search for the page that it opens. */
  handOver: 'hotelData' | 'hotelDayTripData';
  /** The window that asks for the search */
  window: 'hotel-input' | 'hotel-day-trip-input';
  /** Whether the window tells the day on which the guests leave. */
  hasCheckOut: boolean;
  texts: Record<keyof ReturnType<typeof textsOf>, UiTextTable[string]>;
}

/** Each page provides the kind that it is about. */
export const stayKind = new InjectionToken<StayKind>('stay kind');

export const rooms: StayKind = {
  handOver: 'hotelData',
  window: 'hotel-input',
  hasCheckOut: true,
  texts: textsOf('ui_texts_hotel'),
};

const tripTexts = 'ui_texts_hotel_day_trip';
export const dayTrips: StayKind = {
  handOver: 'hotelDayTripData',
  window: 'hotel-day-trip-input',
  hasCheckOut: false,
  texts: {
    ...textsOf(tripTexts),
    text_room_left: ['room left', tripTexts, 'text_room_left_day_trip'],
    text_room_night: ['/ room / day', tripTexts, 'text_room_day'],
    text_night: ['Day', tripTexts, 'text_day'],
    text_room: ['Room', tripTexts, 'text_room_day_trip'],
    text_extra_price_guest_night: ['Per Extra Guest / Day', tripTexts, 'text_extra_price_guest_day'],
    title_hotel_input: ['Search Here', tripTexts, 'title_hotel_input'],
    text_checkin_date: ['Check-in Date', tripTexts, 'text_checkin_date'],
    label_night: ['Day(s)', tripTexts, 'text_day'],
    label_room: ['Room(s)', tripTexts, 'text_room_day_trip'],
    label_guest: ['Guest(s)', tripTexts, 'text_guest_day_trip'],
  },
};
