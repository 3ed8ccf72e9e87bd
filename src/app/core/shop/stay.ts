import { ContentPost, Id, MetaEntry } from '@core/data/records';
import { amount, positive } from './product';

type Amount = number | string | null;

/** What the back-end knows of a room or of a day trip; prices and what is left are those for the search. */
export interface RoomMaster {
  id?: Id;
  /** Whether it is let at all */
  available?: unknown;
  available_room_count?: Amount;
  price?: Amount;
  avg_price_per_night?: Amount;
  max_guest?: Amount;
  /** Amounts by names of the back-end's own; `total` is the whole stay. */
  detail_price?: Record<string, Amount> | null;
  hotel_room_details?: MetaEntry[] | null;
}

/** A place to sleep, or a day out: what is had for some days, in so many rooms, with so many guests. */
export interface StayPost extends ContentPost {
  term_id?: Id;
  hotel_room_master?: RoomMaster | null;
}

/** A room without an average is not for rent. */
export function nightPrice({ price, avg_price_per_night }: RoomMaster): number | string | undefined {
  return avg_price_per_night === undefined ? undefined : (positive(price) ?? amount(avg_price_per_night));
}

/** What each night costs, and each night's further guests, both in the order in which they came. */
export function readPrices({ detail_price }: RoomMaster): Record<'nights' | 'guests', Amount[]> {
  const rows = Object.entries(detail_price ?? {}).filter(([name]) => !['avg_price', 'total'].includes(name));
  const amounts = (isForGuests: boolean) =>
    rows.filter(([name]) => name.includes('extra_price_guest') === isForGuests).map(([, amount]) => amount);
  return { nights: amounts(false), guests: amounts(true) };
}
