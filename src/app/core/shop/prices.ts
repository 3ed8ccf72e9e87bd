import { formatDecimal, formatNumber, withoutNoise } from '@core/data/format-number';
import { toNumber } from '@core/data/json';
import { WholesaleTier } from './cart-item';
import { amount } from './product';

type Amount = number | string;

/** An amount to reckon with: one that is missing or can't be read counts as nothing. */
export function toAmount(value: unknown): number {
  return toNumber(value) ?? 0;
}

/** The amount as it is shown, compared and sent: in whole hundredths, halves upwards. */
export function asShown(value: number): number {
  return Math.round(withoutNoise(100 * value)) / 100;
}

/** The price steps that have a price. Any other would give the goods away. */
export function pricedTiers(tiers: WholesaleTier[]): WholesaleTier[] {
  return tiers.filter(({ unit_price }) => amount(unit_price) !== undefined);
}

/** What one unit costs when this many are bought. The first step that holds the quantity counts. */
export function unitPrice<T extends Amount | undefined>(
  tiers: WholesaleTier[],
  quantity: number,
  price: T,
): T | Amount {
  return pricedTiers(tiers).find((tier) => holds(tier, quantity))?.unit_price ?? price;
}

function holds({ min_qty, max_qty }: WholesaleTier, quantity: number): boolean {
  if (max_qty === undefined) return false;
  return quantity >= Number(min_qty) && (isOpen(max_qty) || quantity <= Number(max_qty));
}

/** The last step has no upper bound. */
function isOpen(max_qty: unknown): boolean {
  return max_qty === null || max_qty === '';
}

/** The quantities of a step, for the table of prices: "1 - 9", "≥ 10". */
export function tierRange({ min_qty, max_qty }: WholesaleTier): string {
  if (max_qty === undefined) return '';
  return isOpen(max_qty) ? `≥ ${min_qty ?? ''}` : `${min_qty ?? ''} - ${max_qty}`;
}

/** An amount with its currency. What has no price costs nothing here: no page sells it. */
export function money(currency: string, value: Amount | undefined): string {
  return `${currency} ${formatNumber(asShown(toAmount(value)))}`.trim();
}

/** An amount with its currency, without needless zeros. Nothing for what has no price. */
export function shortMoney(currency: string, value: Amount | undefined): string {
  const text = formatDecimal(value);
  return text && `${currency} ${text}`.trim();
}
