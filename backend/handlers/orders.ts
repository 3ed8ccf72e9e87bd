/*
 * Turns a cart into an order or says why it can't be one. Gifts and wishlist contributions leave
 * takeOrder early for paths of their own; other carts must pass the check of the goods, the check
 * of the price and the least amount of the payment service. Prices are worked out afresh and
 * compared with what the buyer was shown. The first change made here comes after all these checks.
 */
import { paymentService } from '../../src/app/core/shop/payment-services';
import type { ReservationPerson } from '../../src/app/core/shop/cart-item';
import type { ClientApp } from '../client/client-app';
import { inLanguage } from '../client/texts';
import type { UserRecord } from '../client/users';
import { freightsOf } from '../shop/freight';
import { findOffer, findTicket, priceOf } from '../shop/offers';
import { groupOf, rounded, taxesOn, valueOf } from '../shop/prices';
import { reserve } from '../shop/reservations';
import { isFree, orderedStays } from '../shop/stays';
import { voucherRefusal, voucherValue } from '../shop/vouchers';
import { Call, found, Route } from '../wire/call';
import { wireUser } from '../wire/users';
import { findUser } from './accounts';
import { isCarriedFree, readPurchases } from './checkout';
import { countShares, sharesLeft, takeGift } from './donations';
import { acceptOrder } from './payments';

/** The way from a cart to an order. */
export const orderRoutes: Route[] = [
  {
    name: 'post_transaction',
    at: 'POST /v1/companies/:company_id/send-email',
    token: 'body',
    answer: takeOrder,
  },
  {
    name: 'get_guest_user',
    at: 'GET /v1/get-default-guest-checkout-user/:appId',
    answer: ({ client }) => {
      const guest = client.users.find(({ isGuest }) => isGuest);
      return { success: true, user: wireUser(client, found(guest, 'guest')) };
    },
  },
];

const leastOnlinePayment = 10_000;

function takeOrder(call: Call) {
  const { client, body } = call;
  if (body.is_donation === 'YES') return takeGift(call);
  if (readRecords(body.meta).wishlist) return takeContribution(call);
  const user = findUser(client, body.user_id);
  const refusal = refuseGoods(call, user);
  if (refusal) return { success: false, ...refusal };

  const total = totalOf(call, user);
  // Compared with undefined, because 0 is a valid total, for example when a voucher covers
  // everything.
  if (total === undefined) {
    return { success: false, message: 'Our prices have changed. Please look at your cart once more.' };
  }
  // A total of exactly 10,000 is enough.
  if (paymentService(String(body.payment_type)).hasLeastAmount && total < leastOnlinePayment) {
    return { success: false, vtMinimumTransValue: false };
  }

  // Has to follow refuseGoods, which compares the quantities with the shares still left. The
  // reservations come last because they need the new order's id.
  countShares(call);
  const answer = acceptOrder(call, { user_id: user.id, total });
  reserveTickets(client, user, answer.return_order_id, body);
  return answer;
}

/** So many of what the client wishes for. The sender is known by the e-mail address alone. */
function takeContribution(call: Call) {
  const { client, body } = call;
  const user = client.users.find(({ email }) => email === body.email);
  const offer = findOffer(client, String(body.product_ids));
  const qty = Number(body.qtys);
  // The comparison also refuses a missing or unreadable quantity, which is NaN.
  if (!user || offer?.post.feature_type !== 'wishlist-detail-1' || !(qty > 0)) return { success: false };
  // Counts what has been given so far, starting from 0: with 2 already given, a contribution of 3
  // makes it 5.
  offer.metas.get = Number(offer.metas.get ?? 0) + qty;
  const total = rounded(qty * priceOf(offer));
  return acceptOrder(call, { user_id: user.id, total, later: { metas: { wishlist: 1 } } });
}

/** Whoever has a ticket has a place. */
function reserveTickets(client: ClientApp, user: UserRecord, order_id: string, body: Call['body']): void {
  for (const id of String(body.product_ids).split(',')) {
    const ticket = findTicket(client, id);
    // Details are filed under the part after the underscore: '12_34' looks up '34'. Goods that
    // aren't tickets, or have no details, are passed over.
    const details = readRecords(body.reservation_detail)[id.split('_')[1]];
    if (!ticket || !details) continue;
    const tickets = { Ticket: ticket.post.title };
    const rest = { post_id: ticket.post_id, user_id: user.id, order_id, tickets };
    reserve(client, details, details.persons as ReservationPerson[], rest);
  }
}

/** What isn't there, or isn't for this buyer. */
function refuseGoods({ client, body }: Call, user: UserRecord) {
  const ids = String(body.product_ids).split(',');
  const qtys = String(body.qtys).split(',').map(Number);
  // Ids and quantities belong together by position. Goods that can't be found have no title and
  // appear as, say, 'No. 12'.
  const titled = (test: (id: string, qty: number) => boolean) =>
    ids
      .filter((id, index) => test(id, qtys[index]))
      .map((id) => ({ id, title: inLanguage(findOffer(client, id)?.post.title, 'english') || `No. ${id}` }));

  const stays = orderedStays(body);
  const unavailable_product = titled((id, qty) => {
    const offer = findOffer(client, id);
    // Shares left come first, then the offer's own stock; goods with neither count as in stock. ??
    // keeps a 0, so sold-out shares don't fall through to the next value. A number is compared
    // with the quantity: a stock of 3 refuses 4.
    const stock = sharesLeft(offer?.post) ?? offer?.metas.stock ?? true;
    // A stay needs dates in the order, and they must still be free.
    if (offer?.post.stay && !(stays[id] && isFree(offer.post.stay, stays[id]))) return true;
    return !offer || !(qty > 0) || stock === false || (typeof stock === 'number' && stock < qty);
  });
  const limited_product = titled((id, qty) => qty > (findOffer(client, id)?.post.limit ?? Infinity));
  if (unavailable_product.length || limited_product.length) return { unavailable_product, limited_product };

  for (const [id, service] of Object.entries(readRecords(body.service_detail))) {
    // Written as a negation so that an unreadable time, which parses to NaN, counts as passed.
    if (!(Date.parse(String(service.booking_time)) > Date.now())) {
      return { time_has_passed: true, product_service: titled((one) => one === id)[0]?.title };
    }
  }
  // Goods with one_time content can be bought once; they are looked up by post_id in the user's
  // purchases.
  const isOwned = ids.some((id) => {
    const offer = findOffer(client, id);
    return offer?.post.digital_content === 'one_time' && user.purchases?.includes(Number(offer.post_id));
  });
  return isOwned ? { error_digital_content: true, message: 'This is yours already.' } : undefined;
}

/** What the order costs; nothing when its buyer has seen other discounts or another delivery price than these. */
function totalOf(call: Call, user: UserRecord): number | undefined {
  const { client, body } = call;
  const { options } = client;
  const goods = valueOf(client, readPurchases(call));

  const percent = options.membership_group_discount_enabled ? (groupOf(client, user)?.discount ?? 0) : 0;
  const saving = rounded((goods * percent) / 100);
  // The buyer's figure must match exactly: 10 percent of 200,000 must have been shown as 20,000. A
  // missing field becomes NaN and never matches, so it has to be sent even when the saving is 0.
  if (Number(body.membership_group_discount) !== saving) return undefined;

  let off = 0;
  if (body.voucher_code) {
    const voucher = client.vouchers.find(({ code }) => code === body.voucher_code);
    // The voucher is tested and valued on the goods before the membership saving is taken off.
    if (!voucher || voucherRefusal(client, voucher, user, goods, readPurchases(call))) return undefined;
    off = voucherValue(voucher, goods);
    if (Number(body.voucher_price) !== off) return undefined;
  }

  // The price sent must be one of those worked out here, even when the goods are then carried free
  // and it is replaced by 0.
  if (!freightsOf(call, user).includes(Number(body.delivery_price))) return undefined;
  const delivery = isCarriedFree(client, valueOf(client, readPurchases(call)))
    ? 0
    : Number(body.delivery_price);

  // Tax is reckoned on the discounted goods alone, without tip and delivery. Goods of 200,000 less
  // 20,000 and 30,000 leave 150,000; with 15,000 tax, 5,000 tip and 10,000 delivery the total is
  // 180,000. Discounts above the price can't push the total below 0.
  const discounted = goods - saving - off;
  const taxes = options.tax_enabled && discounted > 0 ? taxesOn(client, rounded(discounted)) : [];
  const rest = [...taxes.map(({ value }) => value), readMoney(body.tip), delivery];
  return Math.max(0, rounded(rest.reduce((sum, amount) => sum + amount, discounted)));
}

/**
 * A missing field gives an empty record, so callers can look things up without a check. Text that
 * isn't JSON throws.
 */
function readRecords(text: unknown): Record<string, Record<string, unknown>> {
  return JSON.parse(String(text ?? '{}')) as Record<string, Record<string, unknown>>;
}

/** "1,000.00" */
function readMoney(text: unknown): number {
  // Number() would give NaN for text with commas, so they are dropped: '1,000.00' becomes 1000. A
  // missing amount is 0.
  return Number(String(text ?? '0').replaceAll(',', ''));
}
