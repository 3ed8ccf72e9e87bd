/** A count, mostly as a text, or one of the flags "YES" and "NO" of shops that don't count. */
export type Stock = number | string | undefined;

/** Nothing is told of a product whose stock is unknown. */
export function stockStatus(stock: Stock): 'in' | 'out' | undefined {
  if (stock === 'YES' || Number(stock) > 0) return 'in';
  return stock === 'NO' || Number(stock) <= 0 ? 'out' : undefined;
}

export interface StockRules {
  /** Whether the client counts its stock (option `sku_enabled`). */
  isCounted: boolean;
  /** Whether plus goes on beyond a stock that the client doesn't count. */
  isOpenEnded?: boolean;
}

/** How far the plus button goes. */
export function stockLimit(stock: Stock, { isCounted, isOpenEnded }: StockRules): number {
  const isEndless = !isCounted && (stock === 'YES' || (isOpenEnded && Number(stock) > 0));
  return isEndless ? Infinity : Math.max(0, Number(stock) || 0);
}

/** Whether the button of a purchase stands there, and whether it can be pressed; absent where nobody knows. */
export type Button = 'active' | 'muted' | undefined;

export function plusButton(stock: Stock, quantity: number, { isCounted }: StockRules): Button {
  if (stock === 'NO') return 'muted';
  const left = isCounted ? Number(stock) - quantity : stock === 'YES' ? 1 : Number(stock);
  return buttonFor(left > 0, left <= 0);
}

export function buyButton(stock: Stock, quantity: number, { isCounted }: StockRules): Button {
  if (!isCounted) return plusButton(stock, quantity, { isCounted });
  const left = Number(stock) - quantity;
  return buttonFor(left >= 0, left < 0);
}

function buttonFor(isActive: boolean, isMuted: boolean): Button {
  if (isActive) return 'active';
  return isMuted ? 'muted' : undefined;
}

/** A typed quantity: parts of a unit are rounded up, and nothing lies below zero. */
export function wholeQuantity(typed: unknown): number {
  const quantity = Math.ceil(Number(typed));
  return Number.isFinite(quantity) ? Math.max(0, quantity) : 0;
}
