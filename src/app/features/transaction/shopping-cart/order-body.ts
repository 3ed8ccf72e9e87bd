import { formatNumber } from '@core/data/format-number';
import { CompanyUser, Id } from '@core/data/records';
import { AppliedVoucher, CartItem, TransactionPayload } from '@core/shop/cart-item';
import { kindOf, LineKind } from '@core/shop/line-kinds';

/** What a part of the checkout has to say in the order. */
export interface OrderAddition {
  fields?: Record<string, unknown>;
  /** Joins the answers of the form. */
  meta?: Record<string, unknown>;
}

/** Everything that an order is made of. */
export interface OrderParts {
  /** The client app's company */
  company_id: Id;
  cart: readonly CartItem[];
  buyer: CompanyUser | undefined;
  isGuest: boolean;
  form: Record<string, unknown>;
  payment_type: string;
  totalWeight: number;
  /** Absent until one is chosen */
  tip: number | undefined;
  voucher: AppliedVoucher | undefined;
  membershipGroupDiscount: number;
  membershipSaving: number;
  additions: OrderAddition[];
}

/** The order as the back-end takes it: records travel as JSON texts, lists joined by ",". */
export function orderBody(parts: OrderParts): TransactionPayload {
  const { cart, buyer, form, tip, membershipSaving: saving } = parts;
  const meta: Record<string, unknown> = {
    ...form,
    ...Object.assign({}, ...parts.additions.map((addition) => addition.meta)),
    ...voucherMeta(parts.voucher),
    ...(saving > 0 && {
      membership_group_discount_value: parts.membershipGroupDiscount,
      membership_group_discount_nominal: saving,
    }),
  };
  // The answers stand beside the order's own fields too, and come before these.
  const { username, email, ...answers } = meta;
  return {
    product_ids: listOf(cart, ({ id }) => id),
    products: JSON.stringify(cart.flatMap(({ product }) => product ?? [])),
    qtys: listOf(cart, ({ qty }) => qty),
    // A comma would begin the next line's note.
    product_notes: listOf(cart, ({ product_notes }) => product_notes?.replaceAll(',', ';')),
    variants: JSON.stringify(cart.map(({ completeVariants }) => completeVariants ?? {})),
    user_id: buyer?.id,
    name: String(username || 'guest'),
    email: String(email || '-'),
    phone: '-',
    address: '-',
    comments: form['notes'] || '-',
    payment_type: parts.payment_type,
    meta: JSON.stringify(meta),
    is_guest_user_checkout: parts.isGuest ? 'YES' : 'NO',
    membership_group_discount: saving,
    total_weight: parts.totalWeight,
    ...(tip !== undefined && { tip: formatNumber(tip) }),
    ...detailsOf(parts),
    ...Object.assign({}, ...parts.additions.map(({ fields }) => fields)),
    ...answers,
  };
}

function listOf(cart: readonly CartItem[], value: (line: CartItem) => unknown): string {
  return cart.map(value).join(',');
}

function voucherMeta(voucher: AppliedVoucher | undefined) {
  if (!voucher) return {};
  const { id, value, code } = voucher;
  return { voucher: id, voucher_price: value, voucher_code: String(code).toUpperCase() };
}

/** What only some kinds of lines have to tell. */
function detailsOf({ cart, company_id }: OrderParts) {
  const details = (
    kind: LineKind,
    detailOf: (line: CartItem, position: number) => [Id | undefined, unknown],
  ) =>
    JSON.stringify(
      Object.fromEntries(
        cart.flatMap((line, position) => (kindOf(line) === kind ? [detailOf(line, position)] : [])),
      ),
    );
  return {
    hotel_detail: details('hotel', (line) => [
      line.id,
      {
        night: line.night_of_stay,
        company_id,
        hotel_room_master_id: line.hotel_room_master_id,
        hotel_room_date: line.hotel_room_date,
        room_qty: line.qty,
        no_of_guest: line.guest_count,
      },
    ]),
    service_detail: details('service', ({ id, type, price, bookingTime }) => [
      id,
      { company_id, type, price, booking_time: bookingTime },
    ]),
    reservation_product_ids: details('reservation', (line, position) => [
      position,
      line.reservation_product_id,
    ]),
    reservation_detail: details('reservation', (line) => [
      line.reservation_product_id,
      line.data_reservation,
    ]),
    booking_detail: details('booking', (line) => [line.booking_product_id, line.data_booking]),
    subscription_detail: details('subscription', (line) => [line.id, line.subscription_data]),
    is_crowdfunding_product: cart.some((line) => kindOf(line) === 'crowdfunding') ? 'YES' : 'NO',
  };
}
