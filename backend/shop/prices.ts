/*
 * Works out what purchases cost and the taxes on an amount. A stay takes its total from pricesOf,
 * while other goods go through unitPrice, which falls back on priceOf when no quantity step fits.
 * The sum from valueOf isn't rounded, whereas taxesOn rounds each tax by itself.
 */
import type { ClientApp } from '../client/client-app';
import type { UserRecord } from '../client/users';
import { type Offer, priceOf } from './offers';
import { pricesOf, type StaySearch } from './stays';

/** So many of one thing. */
export interface Purchase {
  offer: Offer;
  qty: number;
  /** For a stay */
  search?: StaySearch;
}

export function valueOf(client: ClientApp, purchases: Purchase[]): number {
  return purchases.reduce((sum, { offer, qty, search }) => {
    const { stay } = offer.post;
    // The total already covers nights, rooms and guests, so neither qty nor the initial fee is
    // applied to a stay.
    if (stay && search) return sum + pricesOf(stay, search).total;
    const fee = client.options.initial_fee_enabled ? Number(offer.metas.initial_fee ?? 0) : 0;
    return sum + qty * (unitPrice(client, offer, qty) + fee);
  }, 0);
}

/** What each of so many costs. A step without a price is none. */
export function unitPrice({ options }: ClientApp, offer: Offer, qty: number): number {
  const { wholesale_product_enabled, wholesale_product_prices } = offer.metas;
  const steps = options.wholesale_enabled && wholesale_product_enabled ? wholesale_product_prices : [];
  // The first fitting step wins, and a null max_qty has no upper end. With steps 10 to 49 at 900
  // and 50 to null at 800, a qty of 50 costs 800 each and a qty of 9 the ordinary price.
  const [price = priceOf(offer)] = (steps as Step[]).flatMap(({ min_qty, max_qty, unit_price }) =>
    typeof unit_price === 'number' && qty >= min_qty && qty <= (max_qty ?? Infinity) ? [unit_price] : [],
  );
  return price;
}

interface Step {
  min_qty: number;
  max_qty: number | null;
  unit_price: unknown;
}

/** Money has no parts smaller than a hundredth. */
export function rounded(amount: number): number {
  // Shifting the decimal point in text avoids binary errors: 1.005 * 100 falls just short of
  // 100.5, but "1.00500000e2" is exactly 100.5, which rounds to 101 and gives 1.01.
  return Number(`${Math.round(Number(`${amount.toFixed(8)}e2`))}e-2`);
}

export function groupOf({ groups }: ClientApp, user: UserRecord | undefined) {
  return groups.find(({ id }) => id === user?.group_id);
}

export function taxesOn({ taxes }: ClientApp, amount: number): { label: string; value: number }[] {
  return taxes.map(({ label, percent }) => ({ label, value: rounded((amount * percent) / 100) }));
}
