import { withoutNoise } from '@core/data/format-number';
import { CartItem } from '@core/shop/cart-item';
import { toAmount } from '@core/shop/prices';
import { measure } from '@core/shop/product';

/** The parcel that the order will make: grams, kilograms, and centimetres. */
export interface Parcel {
  totalWeight: number;
  parsedTotalWeight: number;
  dimensionMax: number;
  dimensionSecond: number;
  dimensionMinSum: number;
}

export interface ParcelRules {
  /** Whether light but large things are charged by their weight all the same. */
  isByWeight: boolean;
  /** How many cubic centimetres count as a gram. */
  density: number;
}

export function parcelOf(cart: readonly CartItem[], rules: ParcelRules): Parcel {
  const lines = cart.filter((line) => line.is_hotel !== 'YES' && line.is_service !== 'YES');
  const totalWeight = lines.reduce((sum, line) => sum + toAmount(line.qty) * weightOf(line, rules), 0);
  return { totalWeight, parsedTotalWeight: roundUp(totalWeight) / 1000, ...boxOf(lines) };
}

/** What the couriers charge for one piece. */
function weightOf({ weight, volume }: CartItem, { isByWeight, density }: ParcelRules): number {
  const grams = measure(weight);
  return isByWeight ? grams : Math.max(grams, measure(volume) / density);
}

/** The lines lie on top of each other. */
function boxOf(lines: CartItem[]) {
  let [max, second, height] = [0, 0, 0];
  for (const { width, height: tall, length, qty } of lines) {
    const [small, middle, large] = [width, tall, length].map(measure).sort((one, other) => one - other);
    if (large > max) [max, second] = [large, Math.max(middle, max)];
    else second = Math.max(second, large === max ? middle : large);
    height += small * toAmount(qty) > middle ? middle : small;
  }
  return { dimensionMax: roundUp(max), dimensionSecond: roundUp(second), dimensionMinSum: roundUp(height) };
}

function roundUp(value: number): number {
  return Math.ceil(withoutNoise(value));
}
