import { withoutNoise } from '@core/data/format-number';
import { CartItem } from '@core/shop/cart-item';
import { asShown, toAmount, unitPrice } from '@core/shop/prices';

/** What one unit of the line costs, without its fee: a room costs its share of the stay. */
export function linePrice(line: CartItem): number {
  const price = toAmount(priceOf(line));
  return line.is_hotel === 'YES' ? price / (toAmount(line.qty) || 1) : price;
}

/** What the line costs, with its fees. The price of a stay holds all its rooms. */
export function lineAmount(line: CartItem): number {
  const quantity = line.is_hotel === 'YES' ? 1 : toAmount(line.qty);
  return quantity * (toAmount(priceOf(line)) + toAmount(line.initial_fee));
}

/** The goods with their fees. */
export function cartSum(lines: readonly CartItem[]): number {
  return sumOf(lines, lineAmount);
}

/** The goods alone, as the back-end asks for them before it gives a free delivery: every line by its quantity. */
export function goodsValue(lines: readonly CartItem[]): number {
  return sumOf(lines, (line) => toAmount(line.qty) * toAmount(priceOf(line)));
}

/** The price for this many, of which a product may have several. */
export function priceOf({ wholesale_prices, qty, price, default_unit_price }: CartItem) {
  return wholesale_prices?.length ? unitPrice(wholesale_prices, toAmount(qty), default_unit_price) : price;
}

/** What the total needs to know besides the lines. */
export interface ExtraAmounts {
  /** In percent of the goods */
  membershipGroupDiscount: number;
  voucher: number;
  tax: number;
  tip: number;
  delivery: number;
}

export interface CartTotals {
  /** The goods with their fees */
  sum: number;
  /** In whole hundredths, and so in every sum: it is shown and ordered as an amount of its own. */
  membershipSaving: number;
  /** The sum less both discounts; taxes are worked out on this. */
  subtotal: number;
  /** In whole hundredths: what is shown is what is paid. */
  total: number;
}

/** Discounts and taxes count while there is something to pay; what a voucher is worth beyond that lowers the rest. */
export function cartTotals(lines: readonly CartItem[], amounts: ExtraAmounts): CartTotals {
  const sum = cartSum(lines);
  const membershipSaving = asShown((sum * amounts.membershipGroupDiscount) / 100);
  const add = (running: number, amount: number) => (running > 0 ? running + amount : running);
  const discounted = add(add(sum, -membershipSaving), -amounts.voucher);
  const total = add(discounted, amounts.tax) + amounts.tip + amounts.delivery;
  return {
    sum,
    membershipSaving,
    subtotal: Math.max(0, discounted),
    total: Math.max(0, asShown(total)),
  };
}

export interface PointRules {
  /** Whether the products say how many points they earn. */
  isByProduct: boolean;
  /** The money that earns a point, where the products don't say it. */
  conversion: number;
  /** What the buyer's group adds to every purchase */
  groupPoints: number;
}

export function purchasePoints(lines: readonly CartItem[], subtotal: number, rules: PointRules): number {
  const { isByProduct, conversion, groupPoints } = rules;
  if (isByProduct) return groupPoints + sumOf(lines, pointsOf);
  return groupPoints + (conversion > 0 ? Math.floor(withoutNoise(subtotal / conversion)) : 0);
}

function pointsOf({ product_point, qty, is_hotel, night_of_stay }: CartItem): number {
  return toAmount(product_point) * toAmount(qty) * (is_hotel === 'YES' ? toAmount(night_of_stay) : 1);
}

function sumOf(lines: readonly CartItem[], value: (line: CartItem) => number): number {
  return lines.reduce((sum, line) => sum + value(line), 0);
}
