import { CartItem } from '@core/shop/cart-item';
import { Button, plusButton, stockLimit } from '@core/shop/stock';

/** How often a subscription comes; one period is written without its number. */
export function subscriptionText(
  { subscription_data, digital_content_type }: CartItem,
  texts: Record<'subscription_subscribing_monthly' | 'subscription_subscribing_yearly', string>,
): string {
  const { type = digital_content_type, qty = 1 } = subscription_data || {};
  if (subscription_data === undefined || (type !== 'monthly' && type !== 'yearly')) return '';
  const text = texts[`subscription_subscribing_${type}`];
  return text.replace('[X]', () => (Number(qty) === 1 ? '' : String(qty)));
}

/**
 * The plus button of a line. A client that counts its stock (option `sku_enabled`) sells no more than it has;
 * one that doesn't lets the buyer ask for more; one that doesn't say has no button.
 */
export function plusOf(
  { stock, qty = 0 }: CartItem,
  sku_enabled: string | undefined,
): { plus: Button; limit: number } {
  if (sku_enabled !== 'YES' && sku_enabled !== 'NO') return { plus: undefined, limit: 0 };
  const isCounted = sku_enabled === 'YES' && stock !== 'YES';
  return {
    plus: plusButton(stock, qty, { isCounted }),
    limit: sku_enabled === 'YES' ? stockLimit(stock, { isCounted }) : Infinity,
  };
}
