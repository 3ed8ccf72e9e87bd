/*
 * Creates orders and carries them from 'Pending' to 'Settlement'. acceptOrder stores an order and
 * answers with its payment page; the popup, page and wallet routes give out a token or an address
 * only while the order is pending and its service is paid in that way. The success routes all end
 * in settle, which changes the status. What is learned after ordering gathers in order.later,
 * which is replaced by an extended copy each time.
 */
import type { ApiFunction } from '../../src/app/core/backend/api-urls';
import { paymentService } from '../../src/app/core/shop/payment-services';
import { type ClientApp, newId } from '../client/client-app';
import type { OrderRecord } from '../client/orders';
import { inLanguage } from '../client/texts';
import { Call, found, Route } from '../wire/call';

/** The payment services, as far as the back-end talks to them. Paying on their pages changes the order. */
export const paymentRoutes: Route[] = [
  {
    name: 'post_midtrans_token',
    at: 'POST /v1/generate-token-midtrans',
    answer: openPopup,
  },
  {
    name: 'post_midtrans_token_rajabiller',
    at: 'POST /v1/generate-token-midtrans-rajabiller',
    answer: openPopup,
  },
  {
    name: 'paypal_create_order',
    at: 'POST /v1/paypal/create-order/:appId/:transaction_id',
    token: 'bearer',
    answer: (call) => {
      const url = openPage(call, 'paypal_create_order');
      return url ? { payment_url: url } : { payment_url: null, message: settled };
    },
  },
  {
    name: 'create_order_peristyle',
    at: 'POST /v1/peristyle/create-order/:appId/:transaction_id',
    token: 'bearer',
    answer: (call) => {
      const payment_url = openPage(call, 'create_order_peristyle');
      return payment_url
        ? { result: 'success', response: { data: { payment_url } } }
        : { result: 'failed', message: settled };
    },
  },
  {
    name: 'dana_get_ott',
    at: 'GET /v1/dana/get-ott/:appId/:userId',
    answer: ({ params }) => ({ result: 'success', ott: `once-${params.userId}` }),
  },
  { name: 'dana_create_order', at: 'POST /v1/dana/create-order/:appId', answer: createWalletOrder },
  {
    name: 'dana_order_detail',
    at: 'POST /v1/dana/order-detail/:appId',
    answer: ({ client, body }) => {
      const { status, later } = findOrder(client, body.transaction_id);
      const isKept = later?.wallet_url && later.metas?.dana_acquirement_id === body.acquirementId;
      // Only the acquirement id stored with the order counts. With it, a pending order is 'INIT'
      // and a settled one 'SUCCESS'; another id or status gives 'CLOSED'.
      const order_status = (isKept && { Pending: 'INIT', Settlement: 'SUCCESS' }[status]) || 'CLOSED';
      return { result: 'success', order_status };
    },
  },
  {
    name: 'dana_request_refund',
    at: 'POST /v1/dana/request-refund/:appId',
    answer: ({ client, body }) => {
      const order = findOrder(client, body.transaction_id);
      const isPaid = order.status === 'Settlement' && serviceOf(order).isRefundable;
      // The mark set below makes a second request fail. The order's status itself stays
      // 'Settlement'.
      if (!isPaid || order.later?.metas?.dana_refund_status) return { result: 'failed' };
      addMetas(order, { dana_refund_status: 'requested' });
      return { result: 'success' };
    },
  },
  // Where the services' pages lead
  { at: 'GET /v1/payment-success', answer: settle },
  { at: 'GET /v1/paypal/payment-success', answer: settle },
  { at: 'GET /v1/peristyle/payment-success', answer: settle },
  { at: 'GET /v1/dana/callback-payment-success', answer: settle },
];

/**
 * Has to equal the path of the wallet's success route above, or paying there would never reach
 * settle.
 */
const danaPaid = '/v1/dana/callback-payment-success';
const settled = 'There is nothing left to pay.';

const serviceOf = ({ body }: OrderRecord) => paymentService(String(body.payment_type));

/** The page on which an order is paid; `paid` is where it leads then. */
export function paymentPage({ uuid }: ClientApp, id: number, paid = '/v1/payment-success'): string {
  // URLSearchParams escapes the slashes in `paid`, so the path survives as a single value.
  return `/outside/payment.html?${new URLSearchParams({ uuid, order: String(id), paid })}`;
}

/** Makes an order of what came, and answers how it is paid. */
export function acceptOrder(
  { client, body, lang }: Call,
  order: Pick<OrderRecord, 'user_id' | 'total' | 'later'>,
) {
  const id = newId(client);
  // An order goes by two names: with id 57 it is also 'KLB-57'. findOrder looks for the number,
  // openPopup for the longer one.
  const order_id = `KLB-${id}`;
  const date_created = new Date().toISOString();
  // The whole body is kept, since the payment type, the gift mark and the ordered goods are read
  // from it later.
  client.orders.push({ id, order_id, date_created, status: 'Pending', body, ...order });
  const payment_url = paymentPage(client, id);
  return {
    success: true,
    message: inLanguage({ english: 'Thank you', indonesia: 'Terima kasih', france: 'Merci' }, lang),
    return_trans_id: id,
    return_order_id: order_id,
    payment_url,
    data: paymentService(String(body.payment_type)).addressIn
      ? { senangpay_result: { endpoint_url: payment_url } }
      : {},
  };
}

/**
 * Ids arrive as numbers or as text from paths and queries, so both sides are compared as text.
 */
export function findOrder({ orders }: ClientApp, id: unknown): OrderRecord {
  return found(
    orders.find((order) => String(order.id) === String(id)),
    'order',
  );
}

export function isGift({ body }: OrderRecord): boolean {
  return body.is_donation === 'YES';
}

export function addMetas(order: OrderRecord, metas: Record<string, unknown>): void {
  // Both levels are copied, so the log, the wallet's address and earlier metas survive; a meta of
  // the same name is overwritten.
  order.later = { ...order.later, metas: { ...order.later?.metas, ...metas } };
}

/** Every step is written down. */
export function setStatus(order: OrderRecord, status_after: string): void {
  // The log is extended from the old entries before order.later is replaced, so earlier steps stay
  // in it.
  const log = [...(order.later?.log ?? []), { status_after, date_created: new Date().toISOString() }];
  order.status = status_after;
  order.later = { ...order.later, log };
}

function openPopup({ client, body }: Call) {
  const order = client.orders.find(({ order_id }) => order_id === body.orderID);
  // An unknown order isn't an error here: it answers 'invalid', like one that is settled or paid
  // in another way.
  const isOpen = order?.status === 'Pending' && serviceOf(order).paidIn === 'popup';
  return isOpen ? { status: 'valid', token: `${client.uuid}/${order.id}` } : { status: 'invalid' };
}

/** Nothing when the order isn't to be paid, or not in this way. */
function openPage({ client, params }: Call, request: ApiFunction): string | undefined {
  const order = findOrder(client, params.transaction_id);
  const { paidIn } = serviceOf(order);
  // paidIn is either a word such as 'popup' or an object describing a page, so its type is tested
  // before its request is compared. The comparison keeps one service's route from opening
  // another's order.
  if (order.status !== 'Pending' || typeof paidIn !== 'object' || paidIn.request !== request)
    return undefined;
  return paymentPage(client, order.id, `/${paidIn.lastPage}`);
}

/** The wallet takes an order once, and again when that has run out. */
function createWalletOrder({ client, body }: Call) {
  const order = findOrder(client, body.transaction_id);
  const isOpen = order.status === 'Pending' && serviceOf(order).paidIn === 'wallet';
  // As long as the order has a wallet_url, a further request is refused, so its acquirement id
  // isn't replaced.
  if (!isOpen || order.later?.wallet_url) return { result: 'failed', message: settled };
  const acquirementId = `wallet-${newId(client)}`;
  const checkoutUrl = paymentPage(client, order.id, danaPaid);
  addMetas(order, { dana_acquirement_id: acquirementId });
  // Spreads order.later as addMetas has just left it; a copy taken before that call would lose the
  // acquirement id.
  order.later = { ...order.later, wallet_url: checkoutUrl };
  return { result: 'success', data: { acquirementId, checkoutUrl } };
}

function settle({ client, query }: Call): string {
  const order = findOrder(client, query.order);
  // Only a pending order is settled, so opening the page again adds no second log entry, and an
  // order with another status keeps it. The answer is the same either way.
  if (order.status === 'Pending') setStatus(order, 'Settlement');
  return '<!doctype html><title>Paid</title><h1>Thank you</h1><p>Close this page to go back to your order.</p>';
}
