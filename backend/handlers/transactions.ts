/*
 * Shows orders and moves them along once they are placed. wireOrder builds the full view by
 * merging the order's metas, pricing its lines and working out the taxes, while wireEntry gives
 * the short form for lists and the e-mail search. Other handlers change the stored order in place:
 * its payment type, its status through setStatus, and the later record, which collects what is
 * added afterwards. The status decides what is allowed: a new payment type needs Pending,
 * completing needs Delivered or Complained, and confirming a delivery needs Delivery or Completed.
 */
import { daysAfter } from '../../src/app/core/data/days';
import { paymentService } from '../../src/app/core/shop/payment-services';
import type { Id } from '../../src/app/core/data/records';
import type { TransactionDetail, TransactionItem } from '../../src/app/core/orders/order';
import type { AddressSideRecord } from '../client/addresses';
import type { ClientApp } from '../client/client-app';
import type { Metas } from '../client/content';
import type { OrderRecord } from '../client/orders';
import { inLanguage } from '../client/texts';
import { findOffer } from '../shop/offers';
import { rounded, taxesOn, unitPrice } from '../shop/prices';
import { levelsOf, regionPath } from '../shop/regions';
import { orderedStays, pricesOf } from '../shop/stays';
import { Call, Refusal, Route } from '../wire/call';
import { wirePost } from '../wire/content';
import { wireMetas } from '../wire/metas';
import { pageOf } from '../wire/paging';
import { findUser } from './accounts';
import { findPost } from './content';
import { findOrder, isGift, paymentPage, setStatus } from './payments';

/** What becomes of orders. */
export const transactionRoutes: Route[] = [
  {
    name: 'get_content',
    at: 'GET /v1/transaction-detail/:id',
    token: 'bearer',
    answer: ({ client, params, lang }) => wireOrder(client, findOrder(client, params.id), lang),
  },
  { name: 'get_content', at: 'GET /v1/transaction-list/:user_id', token: 'bearer', answer: listOrders },
  {
    name: 'search_transaction',
    at: 'POST /v1/get-transaction-by-email-id/:appId',
    token: 'body',
    answer: ({ client, body }) => {
      // Number and e-mail address must both match exactly; either one wrong gives the same answer
      // as no order.
      const order = client.orders.find(
        (order) => order.order_id === body.order_id && order.body.email === body.email,
      );
      return order ? { code: 'trans_found', transaction: wireEntry(order) } : { code: 'trans_not_found' };
    },
  },
  {
    name: 'change_payment_type',
    at: 'POST /v1/change-payment-type',
    token: 'bearer',
    answer: ({ client, body }) => {
      const order = client.orders.find(({ order_id }) => order_id === body.origin_order_id);
      // An unknown order has an undefined status and is refused by the same test.
      if (order?.status !== 'Pending') return { success: false };
      order.body.payment_type = body.new_payment_type;
      return { success: true };
    },
  },
  {
    name: 'approve_user_transaction',
    at: 'POST /v1/user-approve-transaction',
    token: 'bearer',
    answer: confirmDelivery,
  },
  {
    name: 'complete_transaction',
    at: 'POST /v1/set-complete-transaction/:appId',
    token: 'bearer',
    answer: ({ client, body }) => {
      const order = findOrder(client, body.trans_id);
      // An order that is already Completed fails here, so completing twice doesn't set the status
      // again.
      if (!['Delivered', 'Complained'].includes(order.status)) return { result: 'failed' };
      setStatus(order, 'Completed');
      return { result: 'success' };
    },
  },
  { at: 'POST /v1/update-transaction/:id', answer: takeReceipt },
  { at: 'POST /v1/rajabiller/upload-transfer-receipt/:id', answer: takeReceipt },
  { at: 'GET /v1/transaction/view-invoice/:user_id/:id', answer: showInvoice },
  {
    name: 'ship_time_tracking',
    at: 'GET /v1/ship-time/track/:id/:vendor_id',
    token: 'bearer',
    answer: ({ client, params }) => {
      const trackingRecord = client.parcels[params.id];
      return { success: Boolean(trackingRecord), trackingRecord };
    },
  },
  {
    name: 'canada_post_tracking',
    at: 'GET /v1/canada-post/track/:appId/:id',
    token: 'bearer',
    answer: ({ client, params }) => trackOf(client, params.id),
  },
  {
    name: 'pos_indonesia_tracking',
    at: 'POST /v1/pos-indonesia/get-tracking/:appId/:transaction_id',
    answer: ({ client, params }) => {
      // An order without a reference ends up as the text "undefined", for which trackOf looks in
      // vain and answers 'failed'.
      const reference = findOrder(client, params.transaction_id).later?.metas?.pos_indonesia_transref;
      return trackOf(client, String(reference));
    },
  },
];

function trackOf({ parcels }: ClientApp, number: string) {
  // A miss sends an empty list, so data is present either way.
  return parcels[number] ? { result: 'success', data: parcels[number] } : { result: 'failed', data: [] };
}

function listOrders({ client, params, query }: Call) {
  const user = findUser(client, params.user_id);
  // Orders marked as bought and gifts are left out of the user's list, though wireOrder can still
  // show a gift.
  const isOwn = (order: OrderRecord) => order.user_id === user.id && !order.bought && !isGift(order);
  const own = client.orders.filter(isOwn).reverse();
  const { entries, ...paging } = pageOf(own, query.page);
  return { transactions: entries.map(wireEntry), ...paging };
}

function wireEntry({ id, order_id, date_created, status, total }: OrderRecord) {
  return {
    id,
    order_id,
    date_created: inWords(date_created),
    trans_status: status,
    total_price: String(total),
  };
}

/** "2026-05-04 09:30" */
export function inWords(date: string): string {
  // Expects ISO text and cuts it after the minutes. Seconds and zone are dropped without
  // converting the time.
  return date.slice(0, 16).replace('T', ' ');
}

/**
 * Missing text reads as an empty record; text that is not JSON throws.
 */
const read = (text: unknown) => JSON.parse(String(text ?? '{}')) as Record<string, Record<string, unknown>>;

function wireOrder(client: ClientApp, order: OrderRecord, lang: string): TransactionDetail {
  // An order to which nothing has been added has no later record; the empty default lets the reads
  // below give undefined.
  const { id, body, status, total, later = {} } = order;
  // Order matters: of two entries with the same key the last wins, so later metas overrule the
  // addresses, and these overrule what the buyer sent.
  const metas: Metas = {
    ...read(body.meta),
    ...(body.tip ? { tip: body.tip } : {}),
    ...addressesOf(client, order),
    ...later.metas,
  };
  const lines = isGift(order) ? [wireGift(client, order, lang)] : wireLines(client, body, lang);
  // This sum serves the tax alone; the total shown to the buyer is the one stored with the order.
  const goods = lines.reduce((sum, line) => sum + Number(line.total), 0);
  const { membership_group_discount_nominal: saving, voucher_price } = metas;
  // Goods of 100,000 with a group saving of 10,000 and a voucher of 5,000 leave 85,000 to be
  // taxed. A missing deduction counts as 0.
  const taxed = rounded(goods - Number(saving ?? 0) - Number(voucher_price ?? 0));
  // Tax needs the option switched on and something left after the deductions; wishlist orders and
  // gifts carry none, and then an empty list is sent.
  const isTaxed = Boolean(client.options.tax_enabled) && taxed > 0 && !metas.wishlist && !isGift(order);
  // A missing courier and '-' both mean that nothing is delivered, and delivery_data becomes null.
  const isCarried = ![undefined, '-'].includes(body.delivery_courier as string);
  return {
    trans_master: {
      id,
      order_id: order.order_id,
      trans_status: status,
      trans_status_desc: descriptions[status] ?? status,
      payment_type: String(body.payment_type),
      payment_url: isPaidByAddress(body.payment_type) ? paymentPage(client, id) : (later.wallet_url ?? ''),
      total_price: String(total),
      date_created: inWords(order.date_created),
      comments: body.comments === '-' ? '' : String(body.comments ?? ''),
      admin_notes: later.admin_notes,
      resi_number: later.resi_number,
      transfer_receipt: later.receipt,
      is_guest_checkout: body.is_guest_user_checkout === 'YES' || order.user_id === '' ? '1' : '0',
      membership_group_discount_nominal: metas.membership_group_discount_nominal as number,
      membership_group_discount_value: metas.membership_group_discount_value as number,
    },
    trans_details: lines,
    delivery_data: isCarried
      ? {
          delivery_courier: String(body.delivery_courier),
          delivery_method: String(body.delivery_method),
          delivery_price: String(body.delivery_price),
          min_day: Number(body.delivery_min_day),
          max_day: Number(body.delivery_max_day),
          order_id: later.resi_number,
          status: status === 'Delivery' ? 'On the boat' : status,
        }
      : null,
    delivery_status_data: {
      delivery_sent_by: later.delivery_sent_by ?? '',
      delivery_received_by: later.delivery_received_by ?? '',
    },
    trans_meta: wireMetas(metas),
    taxes_data: JSON.stringify(isTaxed ? taxesOn(client, taxed) : []),
    trans_status_log: later.log?.map((entry) => ({ ...entry, date_created: inWords(entry.date_created) })),
  };
}

/** Members name an entry of their address book; a guest's addresses came with the order. */
function addressesOf({ users, options }: ClientApp, { user_id, body }: OrderRecord): Metas {
  const { shipping_address, billing_address, shipping_address_id, billing_address_id } = body;
  // An address in the order itself is taken as it is, and the address book is not consulted.
  if (shipping_address) return { shipping_address, billing_address };
  // A user who is no longer there counts as one with an empty address book.
  const { addresses = [] } = users.find(({ id }) => id === user_id) ?? {};
  // The two sides are found by different keys: shipping by the entry's id, billing by its
  // payment_id. One entry may serve both.
  const shipping = addresses.find(({ id }) => String(id) === String(shipping_address_id))?.shipping;
  const billing = addresses.find(({ payment_id }) => String(payment_id) === String(billing_address_id));
  // An address that isn't found adds no key, so it can't overwrite one from the order's meta with
  // undefined.
  return {
    ...(shipping && { shipping_address: storedAddress(shipping, options.app_origin) }),
    ...(billing && { billing_address: storedAddress(billing.payment, options.app_origin) }),
  };
}

/** An order keeps the address as it was: the texts, and the numbers of the regions. */
function storedAddress(
  { region, phone_code, phone_number, ...texts }: AddressSideRecord,
  app_origin: unknown,
) {
  const path = regionPath(region);
  const prefix = app_origin === 'id' ? 'cst_delivery_' : '';
  // Levels and the region's path are matched by position, so both must run in the same order. With
  // the origin 'id', a level named city would give the key cst_delivery_city_id, elsewhere
  // city_id. A path shorter than the levels leaves the remaining ids undefined.
  const ids = levelsOf(app_origin).map((level, index) => [`${prefix}${level}_id`, path[index]?.id]);
  return { ...texts, phone: JSON.stringify({ phone_code, phone_number }), ...Object.fromEntries(ids) };
}

/** Whether the payment service keeps a page for each order. */
function isPaidByAddress(payment_type: unknown): boolean {
  // For these services wireOrder links to paymentPage; for others it gives the stored wallet_url,
  // or nothing.
  return ['tab', 'popup'].includes(String(paymentService(String(payment_type)).paidIn));
}

/**
 * A status without an entry, such as Delivered or Completed, is shown under its own name.
 */
const descriptions: Record<string, string> = {
  Pending: 'We are waiting for your payment',
  'In Process': 'We are packing',
  Delivery: 'On its way to you',
  Settlement: 'Paid, thank you',
  Cancelled: 'This order was called off',
  Expired: 'It was not paid in time',
};

function wireGift(client: ClientApp, { body, total }: OrderRecord, lang: string): TransactionItem {
  // For a gift, product_ids holds a single id and not a list, and the price is the order's total.
  const post = wirePost(client, findPost(client, body.product_ids as Id), lang);
  return { id: 1, product_name: post.title, post, quantity: 1, product_price: total, total };
}

function wireLines(client: ClientApp, body: OrderRecord['body'], lang: string): TransactionItem[] {
  // Quantities, variants and notes are parallel to product_ids. With ids "7,9" and quantities
  // "2,1", the second line is product 9 with quantity 1. Stays and services are instead looked up
  // by product id.
  const qtys = String(body.qtys).split(',').map(Number);
  const variants = JSON.parse(String(body.variants ?? '[]')) as Record<string, string>[];
  const notes = String(body.product_notes ?? '').split(',');
  const [stays, services] = [orderedStays(body), read(body.service_detail)];
  return String(body.product_ids)
    .split(',')
    .map((id, index) => {
      const offer = findOffer(client, id);
      // A missing stay or service is undefined, which lets the choice of transaction_type fall
      // through: a stay makes it 'hotel', otherwise a service makes it 'service', and the rest is
      // 'product'.
      const [stay, service] = [stays[id], services[id]];
      // A product that can't be found keeps its line at price 0, so positions still agree with the
      // other lists.
      const price = offer ? unitPrice(client, offer, qtys[index]) : 0;
      // The initial fee is charged for each piece: 2 at 100 with a fee of 10 make 220. A stay uses
      // the total from pricesOf instead.
      const fee = Number(offer?.metas.initial_fee ?? 0);
      const points = Number(offer?.metas.product_point ?? 0);
      return {
        id: index + 1,
        product_post_id: offer?.post_id,
        product_name: inLanguage(offer?.post.title, lang),
        variants: Object.values(variants[index] ?? {}).join(', '),
        quantity: qtys[index],
        product_price: price,
        total: offer?.post.stay && stay ? pricesOf(offer.post.stay, stay).total : qtys[index] * (price + fee),
        initial_fee: fee,
        product_points: points,
        subtotal_points: points * qtys[index],
        product_notes: notes[index],
        transaction_type: (stay && 'hotel') ?? (service && 'service') ?? 'product',
        booking_time: service && String(service.booking_time),
        hotel_room_transaction: stay && {
          check_in_date: stay.from,
          check_out_date: daysAfter(stay.from, stay.nights),
          night_of_stay: stay.nights,
          no_of_guest: stay.guests,
        },
      };
    });
}

function confirmDelivery({ client, body }: Call) {
  const order = findOrder(client, body.transaction_id);
  const { delivery_sent_by, delivery_received_by } = body as Record<string, string>;
  // A Completed order may still receive the two names, which are then recorded without a change of
  // status.
  const isOnItsWay = ['Delivery', 'Completed'].includes(order.status);
  // Both names are needed, and they can be given once; a second confirmation fails and the first
  // names stand.
  if (!isOnItsWay || order.later?.delivery_sent_by || !delivery_sent_by || !delivery_received_by) {
    return { status: 'failed' };
  }
  // With vendors the order stops at Delivered, from where complete_transaction can finish it;
  // without them it is Completed right away.
  if (order.status === 'Delivery')
    setStatus(order, client.options.vendor_enabled ? 'Delivered' : 'Completed');
  // Read after setStatus, so whatever that call put into later is carried over.
  order.later = { ...order.later, delivery_sent_by, delivery_received_by };
  return { status: 'success' };
}

/** A form with the picture as a data address. */
function takeReceipt({ client, params, text }: Call) {
  const order = findOrder(client, params.id);
  // The picture is picked out of the raw text of the request. Only the first JPEG is taken; with
  // another format receipt stays undefined and the upload is refused.
  const [receipt] = /data:image\/jpeg;base64,[\w+/=]+/.exec(text) ?? [];
  // Only manual payment waits for a receipt, and only until the order is called off or done.
  const isAwaited =
    order.body.payment_type === 'manual' && !['Cancelled', 'Success', 'Completed'].includes(order.status);
  if (!receipt || !isAwaited) return { success: false };
  // A further upload replaces the earlier receipt.
  order.later = { ...order.later, receipt };
  return { success: true };
}

function showInvoice({ client, params, query }: Call): string {
  const order = findOrder(client, params.id);
  // The token must be a known one and the order must belong to the user in the path; otherwise the
  // answer is a 401.
  if (!client.tokens.has(query.token) || String(order.user_id) !== params.user_id) {
    throw new Refusal(401, 'This invoice is not yours');
  }
  const { price_currency } = client.options;
  // The answer is a page, not a record. The total is grouped in the English way, so 75000 reads
  // 75,000.
  return `<!doctype html><title>Invoice</title><h1>Invoice ${order.order_id}</h1><p>${String(price_currency)} ${order.total.toLocaleString('en')}</p>`;
}
