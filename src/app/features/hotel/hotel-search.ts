import { today } from '@core/data/days';
import { HotelSearch } from '@core/navigation/hand-over';

/** A search without a date, or for one that is over, is for today. */
export function fromToday(search: HotelSearch): HotelSearch {
  const day = today();
  return search.hotel_room_date < day ? { ...search, hotel_room_date: day } : search;
}

export function isSameSearch(one: HotelSearch, other: HotelSearch | undefined): boolean {
  return Object.entries(one).every(([wish, value]) => other?.[wish as keyof HotelSearch] === value);
}
