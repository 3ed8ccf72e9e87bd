import { type ClientApp, newId } from '../client-app';
import type { UserRecord } from '../client-record';
import { freightsOf } from '../freight';
import { Call, found, Route } from '../http';
import {
  findOffer,
  groupOf,
  priceOf,
  rounded,
  taxesOn,
  valueOf,
  voucherRefusal,
  voucherValue,
} from '../prices';
import { inLanguage, wireUser } from '../wire';
import { findUser } from './accounts';
import { isCarriedFree, readPurchases } from './checkout';
import { paymentPage } from './payments';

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
  const { client, body, lang } = call;
  const user = findUser(client, body.user_id);
  const refusal = refuseGoods(call, user);
  if (refusal) return { success: false, ...refusal };

  const total = totalOf(call, user);
  if (total === undefined) {
    return { success: false, message: 'Our prices have changed. Please look at your cart once more.' };
  }
  if (body.payment_type === 'vt' && total < leastOnlinePayment) {
    return { success: false, vtMinimumTransValue: false };
  }

  const id = newId(client);
  const order_id = `KLB-${id}`;
  const date_created = new Date().toISOString();
  client.orders.push({ id, order_id, user_id: user.id, date_created, status: 'Pending', total, body });
  const payment_url = paymentPage(client, id);
  return {
    success: true,
    message: inLanguage({ english: 'Thank you', indonesia: 'Terima kasih', france: 'Merci' }, lang),
    return_trans_id: id,
    return_order_id: order_id,
    payment_url,
    data: body.payment_type === 'senangpay' ? { senangpay_result: { endpoint_url: payment_url } } : {},
  };
}

/** What isn't there, or isn't for this buyer. */
function refuseGoods({ client, body }: Call, user: UserRecord) {
  const ids = String(body.product_ids).split(',');
  const qtys = String(body.qtys).split(',').map(Number);
  const titled = (test: (id: string, qty: number) => boolean) =>
    ids
      .filter((id, index) => test(id, qtys[index]))
      .map((id) => ({ id, title: inLanguage(findOffer(client, id)?.post.title, 'english') || `No. ${id}` }));

  const unavailable_product = titled((id, qty) => {
    const offer = findOffer(client, id);
    const stock = offer?.metas.stock ?? true;
    return !offer || !(qty > 0) || stock === false || (typeof stock === 'number' && stock < qty);
  });
  const limited_product = titled((id, qty) => qty > (findOffer(client, id)?.post.limit ?? Infinity));
  if (unavailable_product.length || limited_product.length) return { unavailable_product, limited_product };

  for (const [id, service] of Object.entries(readRecords(body.service_detail))) {
    if (!(Date.parse(String(service.booking_time)) > Date.now())) {
      return { time_has_passed: true, product_service: titled((one) => one === id)[0]?.title };
    }
  }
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
  const goods = valueOf(client, readPurchases(call)) + lodging(client, body);

  const percent = options.membership_group_discount_enabled ? (groupOf(client, user)?.discount ?? 0) : 0;
  const saving = (goods * percent) / 100;
  if (Number(body.membership_group_discount) !== rounded(saving)) return undefined;

  let off = 0;
  if (body.voucher_code) {
    const voucher = client.vouchers.find(({ code }) => code === body.voucher_code);
    if (!voucher || voucherRefusal(client, voucher, user, goods, readPurchases(call))) return undefined;
    off = voucherValue(voucher, goods);
    if (Number(body.voucher_price) !== off) return undefined;
  }

  if (!freightsOf(call, user).includes(Number(body.delivery_price))) return undefined;
  const delivery = isCarriedFree(client, valueOf(client, readPurchases(call)))
    ? 0
    : Number(body.delivery_price);

  const discounted = goods - saving - off;
  const taxes = options.tax_enabled && discounted > 0 ? taxesOn(client, rounded(discounted)) : [];
  const rest = [...taxes.map(({ value }) => value), readMoney(body.tip), delivery];
  return Math.max(0, rounded(rest.reduce((sum, amount) => sum + amount, discounted)));
}

/** Rooms are sold by the night. */
function lodging(client: ClientApp, body: Call['body']): number {
  return Object.entries(readRecords(body.hotel_detail)).reduce((sum, [id, { night, room_qty }]) => {
    const offer = findOffer(client, id);
    const price = offer ? priceOf(offer) : 0;
    return sum + price * Number(room_qty) * (Number(night) - 1);
  }, 0);
}

function readRecords(text: unknown): Record<string, Record<string, unknown>> {
  return JSON.parse(String(text ?? '{}')) as Record<string, Record<string, unknown>>;
}

/** "1,000.00" */
function readMoney(text: unknown): number {
  return Number(String(text ?? '0').replaceAll(',', ''));
}
