import { formatNumber } from '@core/data/format-number';
import { CartItem } from './cart-item';
import { Product } from './product';

/** What a sale says besides the product: the product's own page knows it better than a list does. */
export type SaleTerms = Pick<
  CartItem,
  'origin_country' | 'product_currency' | 'quantityVisible' | 'deliverable'
>;

/** What a line says of its goods when it is for time or for shares: they have no size, and come from nowhere. */
export const noGoods = {
  sku: '',
  width: 0,
  height: 0,
  length: 0,
  weight: 0,
  volume: 0,
  origin_country: '',
  product_currency: '',
  variant: [],
  completeVariants: {},
};

/** The cart's line for a product. Whatever a page knows better than the product comes in `own`. */
export function cartLine(
  product: Product,
  qty: number,
  price: number | string | undefined,
  own: SaleTerms & Partial<CartItem>,
): CartItem {
  const { size, seller, initial_fee } = product;
  return {
    id: product.id,
    title: product.title,
    image: product.images[0] ?? '',
    qty,
    price,
    sku: product.sku,
    stock: product.stock,
    ...size,
    volume: size.height * size.length * size.width,
    variant: [],
    completeVariants: {},
    free_delivery: product.isDeliveryFree ? 'YES' : 'NO',
    nft_enabled: product.nft_enabled,
    visible_vendor: product.visible_vendor_of_product,
    vendor: {
      vendor_list_id: product.vendor_product_list_term_id,
      name: seller?.name ?? '',
      image: seller?.image ?? '',
    },
    product: { id: product.id, meta: product.metas },
    ...(product.product_point && { product_point: product.product_point }),
    ...(initial_fee && { initial_fee, formatted_initial_fee: formatNumber(initial_fee) }),
    ...(product.isWholesale && {
      wholesale_prices: product.wholesale_prices,
      default_unit_price: product.price,
    }),
    ...own,
  };
}
