/*
 * Finds what an id stands for and works out what it costs. An id becomes an Offer through
 * findOffer, a Purchase adds how many, and valueOf sums the purchases, asking pricesOf for stays
 * and unitPrice for the rest, which falls back on priceOf. The voucher and tax functions then work
 * on an amount that the caller passes in. Percentages are rounded to hundredths there, while the
 * sum from valueOf is left as it is. The client is only read.
 */
import type { Id } from '../src/app/core/data/records';
import type { ClientApp } from './client-app';
import type { Metas, PostRecord, UserRecord, VoucherRecord } from './client-record';
import { findTicket } from './reservations';
import { pricesOf, type StaySearch } from './stays';
import { basePostId } from './wire';

/** A product, or one of its variants, as it is sold. */
export interface Offer {
  post: PostRecord;
  post_id: Id;
  metas: Metas;
}

/** A chosen variant or ticket is bought under an id of its own. */
export function findOffer(client: ClientApp, id: Id): Offer | undefined {
  // An underscore marks a ticket, so this test has to come before the id is reduced to that of a
  // post.
  if (String(id).includes('_')) return findTicket(client, id);
  const { posts } = client;
  const post_id = basePostId(id);
  if (posts[post_id]) return { post: posts[post_id], post_id, metas: posts[post_id].meta ?? {} };
  for (const [post_id, post] of Object.entries(posts)) {
    const variants = post.meta?.variants_detail;
    const variant =
      Array.isArray(variants) && variants.find((one) => String(one.variant_post_id) === String(id));
    // The variant's fields override those of its post, and what it lacks is inherited. post_id
    // remains the post's, so a voucher limited to certain posts covers their variants too.
    if (variant) return { post, post_id, metas: { ...post.meta, ...(variant as Metas) } };
  }
  return undefined;
}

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
    // The total for a stay already covers the whole search, so neither qty nor the initial fee is
    // applied to it.
    if (stay && search) return sum + pricesOf(stay, search).total;
    const fee = client.options.initial_fee_enabled ? Number(offer.metas.initial_fee ?? 0) : 0;
    return sum + qty * (unitPrice(client, offer, qty) + fee);
  }, 0);
}

/** Appointments have theirs in a record. */
export function priceOf({ post, metas }: Offer): number {
  const service = post.data_service as { price?: number } | undefined;
  const own = metas.price ?? metas.booking_price ?? metas.minimum_investment;
  // A price of 0 counts as a price; only null or undefined passes on to the next source, and 0 is
  // the last resort.
  return Number(own ?? service?.price ?? 0);
}

/** What each of so many costs. A step without a price is none. */
export function unitPrice({ options }: ClientApp, offer: Offer, qty: number): number {
  const { wholesale_product_enabled, wholesale_product_prices } = offer.metas;
  const steps = options.wholesale_enabled && wholesale_product_enabled ? wholesale_product_prices : [];
  // The first step that fits wins, and priceOf is asked only if none does. With steps 1 to 9 at
  // 100 and 10 to null at 80, a qty of 10 costs 80 each, since null means no upper end.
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
  // Shifting the point by exponent avoids the error of multiplying: 1.005 * 100 is slightly under
  // 100.5 and would round to 1, whereas "1.00500000e2" is exactly 100.5 and gives 1.01. The
  // toFixed(8) first drops the noise of earlier sums.
  return Number(`${Math.round(Number(`${amount.toFixed(8)}e2`))}e-2`);
}

export function groupOf({ groups }: ClientApp, user: UserRecord | undefined) {
  return groups.find(({ id }) => id === user?.group_id);
}

export function voucherValue({ percent, value = 0 }: VoucherRecord, goods: number): number {
  // A percentage takes precedence over a fixed value; 15 percent of 49.90 is 7.485 and becomes
  // 7.49.
  return percent ? rounded((goods * percent) / 100) : value;
}

export function taxesOn({ taxes }: ClientApp, amount: number): { label: string; value: number }[] {
  // Every tax is taken on the same amount and rounded by itself, so no tax is charged on another.
  return taxes.map(({ label, percent }) => ({ label, value: rounded((amount * percent) / 100) }));
}

/** Why this user can't use the code for these goods, if so. */
export function voucherRefusal(
  client: ClientApp,
  voucher: VoucherRecord | undefined,
  user: UserRecord,
  goods: number,
  purchases?: Purchase[],
): string | undefined {
  // The first reason that applies is the one reported, so the order of these tests decides which
  // message a user gets.
  if (!voucher) return 'invalid';
  if (voucher.refused) return voucher.refused;
  if (user.isGuest || (voucher.user_id && voucher.user_id !== user.id)) return 'not_eligible';
  if (voucher.group_id && voucher.group_id !== user.group_id) return 'not_eligible_group';
  const isUsed = client.orders.some(
    ({ user_id, body }) => user_id === user.id && body.voucher_code === voucher.code,
  );
  if (voucher.isOnce && isUsed) return 'one_time';
  const { post_ids } = voucher;
  // One matching purchase is enough. Without purchases this test is skipped, so a caller who knows
  // only the amount can still ask.
  if (post_ids && purchases && !purchases.some(({ offer }) => post_ids.includes(Number(offer.post_id)))) {
    return 'cannot_be_used';
  }
  return goods < (voucher.from ?? 0) ? 'not_eligible_min_price' : undefined;
}
