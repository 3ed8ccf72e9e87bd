/*
 * Answers the cart's questions before an order exists, without storing anything. Handlers turn the
 * request's text into numbers and purchases, then leave the rules for vouchers, taxes and groups
 * to the shop modules. `readPurchases` and `isCarriedFree` are exported, so other code can read a
 * cart and judge free delivery in the same way.
 */
import type { ClientApp } from '../client/client-app';
import { inLanguage } from '../client/texts';
import { findOffer } from '../shop/offers';
import { groupOf, Purchase, rounded, taxesOn } from '../shop/prices';
import { orderedStays } from '../shop/stays';
import { voucherRefusal, voucherValue } from '../shop/vouchers';
import { Call, Route } from '../wire/call';
import { findUser } from './accounts';

/** What the cart asks before anything is ordered: discounts, points, taxes, free delivery. */
export const checkoutRoutes: Route[] = [
  {
    name: 'post_check_voucher',
    at: 'POST /v1/voucher/check/:appId/:user_id',
    token: 'bearer',
    answer: checkVoucher,
  },
  { name: 'calculate_tax', at: 'GET /v1/calculate-tax', token: 'bearer', answer: calculateTax },
  {
    name: 'check_free_delivery_by_cart_amount',
    at: 'POST /v1/check-free-delivery-by-amount/:appId',
    token: 'bearer',
    answer: checkFreeDelivery,
  },
  {
    name: 'check_membership_group_discount',
    at: 'POST /v1/check-membership-group-discount/:appId/:user_id',
    token: 'body',
    // The group routes share `ofGroup` and differ only in the field they pick from the group.
    answer: (call) => ofGroup(call, ({ discount }) => ({ discount_value: discount })),
  },
  {
    name: 'check_membership_group_point',
    at: 'POST /v1/check-membership-group-point/:appId/:user_id',
    token: 'body',
    answer: (call) => ofGroup(call, ({ points }) => ({ point: points })),
  },
  {
    name: 'check_user_group_point_conversion',
    at: 'GET /v1/get-conversion-by-user-group/:appId/:user_id',
    token: 'bearer',
    answer: ({ client, params }) => {
      const group = groupOf(client, findUser(client, params.user_id));
      // An empty text stands for both a user without a group and a group without a rate.
      return { success: true, points_rule_conversion: String(group?.money_per_point ?? '') };
    },
  },
];

/** The things that are to be bought, as far as they are known. */
export function readPurchases({ client, body }: Call): Purchase[] {
  const qtys = String(body.qtys).split(',');
  const stays = orderedStays(body);
  return String(body.product_ids)
    .split(',')
    .flatMap((id, index) => {
      // Ids and quantities are parallel lists, matched by their original position. With ids
      // "5,9,7", quantities "1,2,3" and 9 unknown, the result is one of 5 and three of 7; dropping
      // unknown ids beforehand would shift the quantities.
      const offer = findOffer(client, id);
      return offer ? { offer, qty: Number(qtys[index]), search: stays[id] } : [];
    });
}

function checkVoucher(call: Call) {
  const { client, params, body, lang } = call;
  const goods = Number(body.total_price);
  const voucher = client.vouchers.find(({ code }) => code === body.code);
  // The voucher may still be undefined at this point, so the refusal rules also get to answer for
  // an unknown code.
  const status = voucherRefusal(
    client,
    voucher,
    findUser(client, params.user_id),
    goods,
    readPurchases(call),
  );
  if (status || !voucher) return { success: 'false', status };
  // The id is the voucher's place in the client's list, counted from 1, so reordering that list
  // changes the ids sent out.
  return {
    success: 'true',
    message: inLanguage(voucher.message, lang),
    voucher: { id: client.vouchers.indexOf(voucher) + 1, code: voucher.code },
    value: String(voucherValue(voucher, goods)),
  };
}

function calculateTax({ client, query }: Call) {
  const taxes = taxesOn(client, Number(query.amount));
  // Rounding comes after the sum; with no taxes the sum starts and stays at 0.
  return { taxes, total: rounded(taxes.reduce((sum, { value }) => sum + value, 0)) };
}

/** Whether the goods are worth a free delivery. */
export function isCarriedFree({ options, free_delivery_from }: ClientApp, goods: number): boolean {
  // Both the option and a threshold are needed: a missing threshold counts as Infinity, which no
  // finite amount reaches. With a threshold of 100, goods for 100 go free and goods for 99 don't.
  return Boolean(options.feature_minimum_order_amount_enabled) && goods >= (free_delivery_from ?? Infinity);
}

function checkFreeDelivery({ client, body }: Call) {
  const isFree = isCarriedFree(client, Number(body.subtotal_product));
  return { result: 'success', code: isFree ? 'free-delivery' : 'delivery-charged' };
}

/**
 * The callback runs only for a user who has a group, so it needn't handle a missing one.
 */
function ofGroup({ client, params }: Call, data: (group: NonNullable<ReturnType<typeof groupOf>>) => object) {
  const group = groupOf(client, findUser(client, params.user_id));
  return group ? { success: true, data: data(group) } : { success: false };
}
