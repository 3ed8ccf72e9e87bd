import { CampaignPost, moneyIfAny } from '@core/campaigns/campaign';
import { readAmount } from '@core/orders/order';
import { CartItem } from '@core/shop/cart-item';
import { noGoods } from '@core/shop/cart-line';

/** What a share campaign goes through. Before the first of these, it takes pre-orders. */
const stages = ['stock_offer', 'funding_fulfilled', 'submission_of_funds', 'dividend_distribution'];

/** How many of the five steps it has reached; the first one always. */
export function stepsReached(status: string): number {
  return stages.indexOf(status) + 2;
}

/** Shares are sold while they are on offer, and have a price. */
export function sellsShares(
  status: string,
  remaining_days: number | string | null | undefined,
  price: string,
): boolean {
  return status === 'stock_offer' && (readAmount(remaining_days) ?? 0) > 0 && readAmount(price) !== undefined;
}

/** "1000 - 2500" as money, with the currency before the first. Nothing unless both are there. */
export function profitRange(currency: string, range: string): string {
  const [from, to] = range.split(' - ').map((amount) => moneyIfAny('', amount));
  return from && to ? `${currency} ${from} - ${to}`.trim() : '';
}

/** One share, on its way into the cart. */
export function shareLine(
  { title, featured_image_path, progress_crowdfunding }: CampaignPost,
  id: string,
  price: string,
): CartItem {
  return {
    id,
    title,
    image: featured_image_path ?? '',
    ...noGoods,
    qty: 1,
    price,
    stock: progress_crowdfunding?.total_stock ?? undefined,
    is_crowdfunding_product: 'YES',
    quantityVisible: 'YES',
    visible_vendor: 'NO',
    deliverable: 'NO',
    free_delivery: 'YES',
    vendor: { vendor_list_id: '', name: '', image: '' },
  };
}
