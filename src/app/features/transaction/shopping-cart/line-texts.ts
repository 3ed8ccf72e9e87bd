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
 * any other lets the buyer ask for more.
 */
export function plusOf({ stock, qty = 0 }: CartItem, sku_enabled: boolean): { plus: Button; limit: number } {
  const isCounted = sku_enabled && stock !== 'YES';
  return {
    plus: plusButton(stock, qty, { isCounted }),
    limit: sku_enabled ? stockLimit(stock, { isCounted }) : Infinity,
  };
}
