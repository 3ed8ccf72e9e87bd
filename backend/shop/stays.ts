import { daysAfter, today, weekdayOf } from '../../src/app/core/data/days';
import type { RoomMaster } from '../../src/app/core/shop/stay';
import type { StayRecord } from '../client/stays';
import { wireMetas } from '../wire/metas';

/** From when, for how many nights or days, in how many rooms, with how many guests. */
export interface StaySearch {
  from: string;
  nights: number;
  rooms: number;
  guests: number;
}

/** As the pages ask for it. Whoever names no day comes today. */
export function readSearch(query: Record<string, string>): StaySearch {
  return {
    from: query.hotel_room_date || today(),
    nights: Number(query.night_of_stay ?? 1),
    rooms: Number(query.room_qty ?? 1),
    guests: Number(query.guest_count ?? 1),
  };
}

/** What was asked for of every stay in an order, by the post's id. */
export function orderedStays({ hotel_detail }: Record<string, unknown>): Record<string, StaySearch> {
  const details = JSON.parse(String(hotel_detail ?? '{}')) as Record<string, Record<string, string>>;
  return Object.fromEntries(
    Object.entries(details).map(([id, { hotel_room_date, night, room_qty, no_of_guest }]) => [
      id,
      readSearch({ hotel_room_date, night_of_stay: night, room_qty, guest_count: no_of_guest }),
    ]),
  );
}

const daysOf = ({ from, nights }: StaySearch) =>
  Array.from({ length: nights }, (_, index) => daysAfter(from, index));
const sum = (amounts: number[]) => amounts.reduce((one, other) => one + other, 0);

/** What every night costs, and the guests beyond those that the price is for. */
export function pricesOf(stay: StayRecord, search: StaySearch) {
  const { price, weekend_price = price, min_guest, extra_price_per_guest = 0 } = stay;
  const days = daysOf(search);
  const nights = days.map((day) => search.rooms * (weekdayOf(day) >= 5 ? weekend_price : price));
  const extra = Math.max(0, search.guests - search.rooms * min_guest) * extra_price_per_guest;
  const extras = extra ? days.map((_, index) => [`extra_price_guest_${index + 1}`, extra]) : [];
  return {
    ...(Object.fromEntries([...days.map((day, index) => [day, nights[index]]), ...extras]) as object),
    avg_price: sum(nights) / days.length / search.rooms,
    total: sum(nights) + days.length * extra,
  };
}

/** How many can be had for all of the time. */
function roomsLeft({ rooms, taken }: StayRecord, search: StaySearch): number {
  return rooms - Math.max(...daysOf(search).map((day) => taken?.[weekdayOf(day)] ?? 0));
}

/** Whether so many people can come then. Somewhere it is still yesterday. */
export function isFree(stay: StayRecord, search: StaySearch): boolean {
  const hasRoom = search.rooms <= roomsLeft(stay, search) && search.guests <= search.rooms * stay.max_guest;
  return hasRoom && search.from >= daysAfter(today(), -1);
}

export function wireRoom(stay: StayRecord, search: StaySearch): RoomMaster {
  const { id, max_guest, min_guest, extra_price_per_guest, image_list, cst_checkin, cst_checkout } = stay;
  const detail_price = pricesOf(stay, search);
  return {
    id,
    available: true,
    available_room_count: roomsLeft(stay, search),
    price: 0,
    avg_price_per_night: detail_price.avg_price,
    max_guest,
    detail_price: { ...detail_price },
    hotel_room_details: wireMetas({
      image_list: image_list ?? [],
      min_guest,
      extra_price: Boolean(extra_price_per_guest),
      extra_price_per_guest: extra_price_per_guest ?? 0,
      cst_checkin,
      cst_checkout,
    }),
  };
}
