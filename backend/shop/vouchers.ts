/*
 * Tells what a voucher takes off and why it may be refused; the checks run in order, and the first
 * that fails gives the reason.
 */
import type { ClientApp } from '../client/client-app';
import type { UserRecord } from '../client/users';
import type { VoucherRecord } from '../client/vouchers';
import { type Purchase, rounded } from './prices';

export function voucherValue({ percent, value = 0 }: VoucherRecord, goods: number): number {
  // A percent of 0 counts as none, so the fixed value applies. It isn't capped at the price of the
  // goods here.
  return percent ? rounded((goods * percent) / 100) : value;
}

/** Why this user can't use the code for these goods, if so. */
export function voucherRefusal(
  client: ClientApp,
  voucher: VoucherRecord | undefined,
  user: UserRecord,
  goods: number,
  purchases?: Purchase[],
): string | undefined {
  if (!voucher) return 'invalid';
  if (voucher.refused) return voucher.refused;
  if (user.isGuest || (voucher.user_id && voucher.user_id !== user.id)) return 'not_eligible';
  if (voucher.group_id && voucher.group_id !== user.group_id) return 'not_eligible_group';
  // Use is read from the user's orders, so a code counts as used once an order carries it.
  const isUsed = client.orders.some(
    ({ user_id, body }) => user_id === user.id && body.voucher_code === voucher.code,
  );
  if (voucher.isOnce && isUsed) return 'one_time';
  const { post_ids } = voucher;
  // Without purchases this check is skipped. Otherwise one matching product is enough.
  if (post_ids && purchases && !purchases.some(({ offer }) => post_ids.includes(Number(offer.post_id)))) {
    return 'cannot_be_used';
  }
  return goods < (voucher.from ?? 0) ? 'not_eligible_min_price' : undefined;
}
