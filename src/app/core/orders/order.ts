import { toNumber } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { ContentPost, Id, MetaEntry } from '@core/data/records';
import { onDelivery, paymentService } from '@core/shop/payment-services';

type Amount = number | string;

/** An order as the back-end tells it. Numbers may come as texts. */
export interface TransactionDetail {
  trans_master: TransactionMaster;
  /** What was ordered */
  trans_details?: TransactionItem[] | null;
  delivery_data?: TransactionDelivery | null;
  /** Who gave the goods to whom, once the buyer has said so */
  delivery_status_data?: DeliveryNames | null;
  trans_meta?: MetaEntry[] | null;
  /** JSON text */
  taxes_data?: string | null;
  trans_status_log?: { status_after: string; date_created: string }[] | null;
}

export interface TransactionMaster {
  id: Id;
  /** The code on the receipt */
  order_id: string;
  trans_status: string;
  trans_status_desc?: string;
  payment_type: string;
  /** The payment's own page; empty where there is none */
  payment_url?: string | null;
  total_price?: Amount | null;
  date_created?: string;
  comments?: string | null;
  admin_notes?: string | null;
  resi_number?: string | null;
  transfer_receipt?: string | null;
  is_guest_checkout?: unknown;
  membership_group_discount_nominal?: Amount | null;
  membership_group_discount_value?: Amount | null;
  membership_group_point?: Amount | null;
  total_points?: Amount | null;
}

export interface TransactionItem {
  id: Id;
  product_post_id?: Id;
  product_name: string;
  /** The campaign that a gift is for */
  post?: ContentPost | null;
  variants?: string | null;
  quantity: Amount;
  product_price: Amount;
  total: Amount;
  /** For each unit */
  initial_fee?: Amount | null;
  product_points?: Amount | null;
  subtotal_points?: Amount | null;
  product_notes?: string | null;
  /** "hotel", "service", or any other for a product */
  transaction_type?: string | null;
  booking_time?: string | null;
  hotel_room_transaction?: {
    check_in_date?: string;
    check_out_date?: string;
    night_of_stay?: Amount;
    no_of_guest?: Amount;
  } | null;
}

export interface TransactionDelivery {
  /** "-" where nobody carries anything */
  delivery_courier?: string;
  delivery_method?: string;
  delivery_price?: Amount | null;
  min_day?: Amount | null;
  max_day?: Amount | null;
  /** The courier's own */
  order_id?: Id | null;
  status?: string;
}

export interface DeliveryNames {
  delivery_sent_by?: string | null;
  delivery_received_by?: string | null;
}

export function orderMeta({ trans_meta }: TransactionDetail, key: string): string {
  return getPostMeta(trans_meta, key) ?? '';
}

/** A number that may come as text. An empty text is none. */
export function readAmount(value: unknown): number | undefined {
  return value === '' ? undefined : toNumber(value);
}

/** Whether there is an amount, and it isn't 0. */
export function hasAmount(value: unknown): boolean {
  return Boolean(readAmount(value));
}

/** A guest's order opens for anybody who knows its address; a member's, for signed-in users only. */
export function isGuestOrder({ trans_master }: TransactionDetail): boolean {
  const flag = trans_master.is_guest_checkout;
  return Boolean(flag) && flag !== '0';
}

const ended = ['Cancelled', 'Success', 'Completed'];

/** Whether the client still waits for the money, and for a picture of the receipt. */
export function awaitsTransfer({ trans_status, payment_type }: TransactionMaster): boolean {
  return payment_type === 'manual' && !ended.includes(trans_status);
}

/** Whether something is to be paid by transfer, so that the client waits for a picture of the receipt. */
export function awaitsReceipt(order: TransactionMaster): boolean {
  return (readAmount(order.total_price) ?? 0) > 0 && awaitsTransfer(order);
}

/** Somebody buys what another one wishes for, and sends it there. */
export function isContribution(order: TransactionDetail): boolean {
  const { trans_status, payment_type } = order.trans_master;
  return payment_type === onDelivery && trans_status !== 'Cancelled' && orderMeta(order, 'wishlist') === '1';
}

export type OrderFooter = 'transfer' | 'contribute' | 'pay' | 'refund' | 'refund requested';

/** What a buyer chooses in the footer. */
export type OrderStep = 'explain' | 'camera' | 'photolibrary' | 'pay' | 'refund';

/** What a buyer can do about the money. */
export function footerOf(order: TransactionDetail, isRefundRequested: boolean): OrderFooter | undefined {
  const { trans_status, payment_type } = order.trans_master;
  if (awaitsTransfer(order.trans_master)) return 'transfer';
  if (isContribution(order)) return 'contribute';
  const { paidIn, canPayDeclined, isRefundable } = paymentService(payment_type);
  if (paidIn && (trans_status === 'Pending' || (trans_status === 'Declined' && canPayDeclined))) return 'pay';
  if (!isRefundable || trans_status !== 'Settlement') return undefined;
  return isRefundRequested ? 'refund requested' : 'refund';
}

/** What the record says counts; before it says anything, what was asked for here. */
export function isRefundRequested(order: TransactionDetail, isAskedHere: boolean): boolean {
  const status = orderMeta(order, 'dana_refund_status');
  return status ? status === 'requested' : isAskedHere;
}

const withInvoice = ['Completed', 'Settlement', 'In Process', 'Delivery', 'Delivered', 'Success'];

export function hasInvoice({ trans_status }: TransactionMaster): boolean {
  return withInvoice.includes(trans_status);
}

/** Whether the buyer can say, or has said, that the goods have come. */
export function showsConfirmation({ trans_master, delivery_data }: TransactionDetail): boolean {
  const isOnItsWay = ['Delivery', 'Completed'].includes(trans_master.trans_status);
  return isOnItsWay && Boolean(delivery_data) && delivery_data?.delivery_courier !== '-';
}

/** Whether the buyer can close the order, or complain. */
export function isDelivered({ trans_status }: TransactionMaster): boolean {
  return trans_status === 'Delivered' || trans_status === 'Complained';
}

const badgeColors: Record<string, string[]> = {
  danger: ['Cancelled', 'Expired', 'cancelled', 'expired', 'CANCELLED', 'REJECTED', 'EXPIRED'],
  warning: [
    'Pending',
    'In Process',
    'Delivery',
    'Capture',
    'Payment In Process',
    'Delivered',
    'Declined',
    'pending',
    'capture',
    'processing',
    'declined',
    'PENDING',
  ],
  success: ['Settlement', 'Success', 'Completed', 'settlement', 'completed', 'APPROVED', 'USED'],
  primary: ['User Has Confirmed'],
  tertiary: ['Challenge', 'Complained'],
};

/**
 * The kit's colour for the status of an order, of points or of a voucher; nothing for one that has no badge. A
 * declined order has one in lists only.
 */
export function badgeColor(status: string, place: 'list' | 'detail' = 'list'): string | undefined {
  if (status === 'Declined' && place === 'detail') return undefined;
  return Object.keys(badgeColors).find((color) => badgeColors[color].includes(status));
}
