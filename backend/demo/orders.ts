/*
 * Builds the demo's past orders, the parcel histories they point to and the settings for the page
 * of an order. Each row of the list goes through one builder, which takes lines of goods and a few
 * extras and works out the id, the total and the body. Ids come from a shared counter while the
 * module loads, so the counter and the constants have to stand above the list. The tracking codes
 * in the Delivery order's metas are the keys of the parcel histories, so both sides must change
 * together.
 */
import type { OrderRecord } from '../client/orders';

/**
 * The price is for one piece and is kept with the order, so a new price on the shelf leaves past
 * orders as they were.
 */
type Line = [product: number, qty: number, price: number];

interface PastOrder {
  lines: Line[];
  date: string;
  /** Manual when left out */
  paid?: string;
  /**
   * Laid over the computed body last, so a key given here wins. The guest's order replaces the
   * e-mail in this way.
   */
  body?: Record<string, unknown>;
  /**
   * Goes into the body as JSON text. Only voucher_price also counts towards the total.
   */
  meta?: Record<string, unknown>;
  later?: OrderRecord['later'];
}

/**
 * The user id for an order that names no other; only the last order in the list passes the guest's
 * id instead.
 */
const sanna = 501;
const guest = 500;
/**
 * Spread into the body of an order that goes by boat. Its delivery_price is also read for the
 * total, so such an order costs 12,000 more.
 */
const boat = {
  delivery_courier: 'Thursday Boat',
  delivery_method: 'Deck',
  delivery_price: 12_000,
  delivery_min_day: 2,
  delivery_max_day: 4,
};

const reef: Line = [301, 2, 95_000];
const ember: Line = [302, 1, 89_000];
const dripper: Line = [304, 1, 240_000];

const home = { shipping_address_id: 901, billing_address_id: 902 };

/**
 * Raised before use, so the first order is 701 and the rest follow in list order. A row put in the
 * middle shifts the id and the order_id of every order after it.
 */
let lastId = 700;

/**
 * Adds 11% to the goods after the voucher, then delivery and tip untaxed. The order with the
 * voucher: 190,000 + 690,000 + 150,000 is 1,030,000, less 25,000 is 1,005,000, with tax 1,115,550,
 * and with 12,000 for the boat and 5,000 as tip 1,132,550.
 */
function order(status: string, past: PastOrder, user_id = sanna): OrderRecord {
  const { lines, date, paid = 'manual', body = {}, meta = {}, later } = past;
  const id = ++lastId;
  const goods = lines.reduce((sum, [, qty, price]) => sum + qty * price, 0);
  // A tip may be text with commas for thousands, which Number would turn into NaN. So '5,000.00'
  // loses its comma and counts as 5000, while the body keeps the text as written.
  const tip = Number(String(body.tip ?? 0).replaceAll(',', ''));
  const taxed = goods - Number(meta.voucher_price ?? 0);
  return {
    id,
    order_id: `KLB-${id}`,
    user_id,
    date_created: date,
    status,
    total: Math.round(taxed * 1.11) + Number(body.delivery_price ?? 0) + tip,
    body: {
      product_ids: lines.map(([product]) => product).join(','),
      qtys: lines.map(([, qty]) => qty).join(','),
      payment_type: paid,
      email: 'sanna@kelombari.example',
      meta: JSON.stringify(meta),
      ...body,
    },
    later,
  };
}

/**
 * Makes a log with one entry a day, each an hour later than the last: 2 March 07:15, 3 March
 * 08:15, 4 March 09:15. The zeros before day and hour are fixed, so three names are the limit; a
 * fourth would get the hour 010.
 */
const steps = (...names: string[]) =>
  names.map((status_after, index) => ({
    status_after,
    date_created: `2026-03-0${index + 2}T0${index + 7}:15:00Z`,
  }));

/** One in every state that an order can be in, and a few more, so that the list doesn't end too soon. */
export const orders: OrderRecord[] = [
  order('Completed', { lines: [ember], date: '2025-08-02T09:10:00Z' }),
  order('Success', { lines: [reef], date: '2025-08-19T14:40:00Z', paid: 'vt' }),
  order('Completed', { lines: [dripper], date: '2025-09-04T08:05:00Z', paid: 'cod' }),
  order('Expired', { lines: [reef], date: '2025-10-01T17:30:00Z' }),
  order('Declined', { lines: [ember], date: '2025-10-02T06:55:00Z', paid: 'global_payment' }),
  order('Challenge', { lines: [dripper], date: '2025-11-11T11:11:00Z', paid: 'vt' }),
  order('Capture', { lines: [reef], date: '2025-11-20T12:00:00Z', paid: 'vt' }),
  order('Payment In Process', { lines: [ember, reef], date: '2025-12-05T19:25:00Z', paid: 'vt' }),
  order('User Has Confirmed', { lines: [ember], date: '2025-12-24T10:00:00Z' }),
  order('Cancelled', {
    lines: [[306, 1, 255_000]],
    date: '2026-01-09T15:45:00Z',
    meta: { reason_cancel_transaction: 'The last one went overboard' },
  }),
  order('Complained', { lines: [dripper], date: '2026-02-01T07:20:00Z', paid: 'vt' }),
  order('Delivered', {
    lines: [reef],
    date: '2026-02-14T08:30:00Z',
    paid: 'vt',
    body: boat,
    later: { resi_number: 'BOAT-0214', log: steps('Settlement', 'Delivery', 'Delivered') },
  }),
  order('Delivery', {
    lines: [reef, dripper],
    date: '2026-03-01T09:00:00Z',
    paid: 'vt',
    body: {
      ...home,
      ...boat,
      comments: 'Please ring at the blue door',
      product_notes: 'Ground for a moka pot,',
    },
    later: {
      resi_number: 'BOAT-0301',
      admin_notes: 'Wrapped twice, it rains',
      metas: {
        ship_time_ship_id: 'ST-1',
        canada_post_tracking_pin: 'CP-1',
        pos_indonesia_transref: 'POS-1',
      },
      log: steps('Settlement', 'In Process', 'Delivery'),
    },
  }),
  order('In Process', {
    lines: [ember],
    date: '2026-03-12T13:05:00Z',
    body: { comments: 'I’ll come on Saturday' },
    meta: {
      pick_up_delivery_branch_name: 'The roastery',
      pick_up_delivery_address: 'Old Pier 3, beside the blue boat',
    },
  }),
  order('Settlement', { lines: [[305, 1, 68_000]], date: '2026-04-03T10:50:00Z', paid: 'dana' }),
  order('Pending', { lines: [ember], date: '2026-04-20T16:15:00Z', paid: 'vt' }),
  order('Pending', {
    lines: [reef, [141, 1, 690_000], [2842, 1, 150_000]],
    date: '2026-05-04T09:30:00Z',
    body: {
      ...home,
      ...boat,
      tip: '5,000.00',
      hotel_detail: JSON.stringify({ 141: { night: 1, no_of_guest: 2, hotel_room_date: '2030-06-12' } }),
      service_detail: JSON.stringify({ 2842: { booking_time: '2030-06-13 10:00' } }),
    },
    meta: {
      voucher: 2,
      voucher_code: 'KOPI25',
      voucher_price: 25_000,
      is_dropshipper: 'YES',
      dropshipper_info: {
        name: 'Yusra Denalo',
        phone: { phone_code: '62', phone_number: '00004411' },
      },
    },
  }),
  order(
    'Pending',
    {
      lines: [ember],
      date: '2026-05-06T18:00:00Z',
      body: { email: 'odile@boats.example', is_guest_user_checkout: 'YES' },
    },
    guest,
  ),
];

/** Two islands, three couriers. */
export const parcels: Record<string, unknown> = {
  'ST-1': {
    currentStatus: 'On the water',
    history: [
      { timestamp: '2026-03-04 07:10', status: 'Loaded', location: 'Kelombari, Old Pier', name: 'Yusra' },
      { timestamp: '2026-03-03 16:40', status: 'Picked up', location: 'The roastery', name: 'Pak Wiro' },
    ],
  },
  'CP-1': [
    {
      'event-date': '2026-03-04',
      'event-time': '09:15',
      'event-time-zone': 'WITA',
      'event-description': 'Item waits for the tide',
    },
  ],
  'POS-1': [{ date: '2026-03-04 11:00', content: 'Diterima di pelabuhan' }],
};

/** What the page of an order offers. */
export const orderOptions = {
  view_transaction_invoice_enabled: true,
  change_payment_enabled: true,
  share_transaction_detail_enabled: true,
  share_transaction_detail_content: {
    content: 'Hello Kelombari, how is my order [ORDER_ID]?',
    whatsapp_number: { phone_code: '62', phone_number: '00004410' },
  },
  manual_payment_method_list: [
    {
      bank_name: 'Bank of the Outer Islands',
      message: 'Please write the transaction code into the reference.',
      name: 'Kelombari Coffee & Stay',
      number: '000 441 0099',
    },
    { bank_name: 'Fishermen’s Credit Union', name: 'Kelombari Coffee & Stay', number: '12 0007 4410' },
  ],
};
