import { ContentPost, Id, MetaEntry } from '@core/data/records';

/**
 * One line of the shopping cart. Its kind is told by the one mark that is "YES": `is_hotel`,
 * `is_service`, `is_booking_product`, `is_reservation_product` or `is_crowdfunding_product`. A line
 * without a mark is a product. Switches hold "YES" or "NO"; amounts may be numeric texts, as the
 * back-end delivers them.
 */
export interface CartItem {
  /** Two lines with the same id (12 and "12" are different ones) are the same item. */
  id: Id;
  title: string;
  image: string;

  /** Units, rooms or persons. A flight has neither a quantity nor a price. */
  qty?: number;
  /** For one unit; for a hotel, the whole stay in all its rooms. */
  price?: number | string;
  sku?: string;
  stock?: number | string;
  width?: number;
  height?: number;
  length?: number;
  weight?: number;
  volume?: number;
  origin_country?: string;
  product_currency?: string;

  /** The chosen variant values, and the same by variant type. */
  variant?: string[];
  completeVariants?: Record<string, string>;

  quantityVisible?: string;
  visible_vendor?: string;
  deliverable?: string;
  free_delivery?: string;
  nft_enabled?: string;
  vendor?: { vendor_list_id: Id; name: string; image: string };
  /** Travels with the order. */
  product?: { id: Id; meta?: MetaEntry[] } | ContentPost;

  product_subscription?: string;
  subscription_data?: SubscriptionChoice | '';
  digital_content_type?: string;
  product_point?: number | string;
  initial_fee?: number | string;
  formatted_initial_fee?: string;
  wholesale_prices?: WholesaleTier[];
  default_unit_price?: number | string;

  is_hotel?: string;
  hotel_room_master_id?: Id;
  hotel_room_date?: string;
  night_of_stay?: number;
  guest_count?: number;

  is_service?: string;
  type?: string;
  bookingTime?: string;

  is_booking_product?: string;
  booking_product_id?: Id;
  data_booking?: BookingCartData;

  is_reservation_product?: string;
  reservation_product_id?: Id;
  data_reservation?: ReservationCartData;

  is_crowdfunding_product?: string;

  /** The buyer's note. */
  product_notes?: string;
  product_notes_length?: number;
}

/** One price step of a wholesale product. The last step has no upper bound: null or "". */
export interface WholesaleTier {
  min_qty: number;
  max_qty: number | null | '';
  unit_price: number;
}

export interface SubscriptionChoice {
  type: 'monthly' | 'yearly';
  /** How many periods. */
  qty: number;
}

export interface BookingCartData {
  booking_product_id: Id;
  name?: string;
  booking_date?: string;
  booking_time?: string;
}

export interface ReservationCartData {
  reservation_product_id: Id;
  name: string;
  email: string;
  phone_number: string;
  phone_code: CartPhoneCode;
  persons: ReservationPerson[];
}

/** An entry of the phone-code list, sent on as it was chosen. */
export type CartPhoneCode = { value: string; phone_code: string } | '' | null;

export interface ReservationPerson {
  fullname: string;
  email: string;
  nohandphone: string;
  phonecode: CartPhoneCode;
}

/** The voucher that lowers the cart's total by `value`. */
export interface AppliedVoucher {
  id: Id;
  code: string;
  value: number | string;
}

/** An order, a donation or a contribution. Each kind adds fields of its own. */
export interface TransactionPayload {
  /** Joined with ",", as are the quantities. */
  product_ids: number | string;
  qtys: number | string;
  name: string;
  email: string;
  payment_type: string;
  [field: string]: unknown;
}

/** What the back-end says to a new order. Refusals come as an answer too, without `success`. */
export interface TransactionResult {
  success: boolean;
  message?: string;
  return_trans_id?: Id;
  return_order_id?: Id;
  payment_url?: string;
  data?: unknown;
  unavailable_product?: { id: Id; title: string }[];
  limited_product?: { id: Id; title: string }[];
  /** The time booked for `product_service` is over. */
  time_has_passed?: boolean;
  product_service?: string;
  /** False when the order stays below the least value that can be paid online. */
  vtMinimumTransValue?: boolean;
  exceeds_the_limit?: unknown;
  error_digital_content?: unknown;
}
