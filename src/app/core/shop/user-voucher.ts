import { toList, toText } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { Id, MetaEntry } from '@core/data/records';
import { money } from './prices';

/** A voucher that a user has, for the cart. */
export interface UserVoucher {
  id: Id;
  name: string;
  code?: string;
  /** "amount" is money, "percentage" a part of it. */
  type?: string;
  value?: number | string;
  /** "all_products", "single_product" or "group_products" */
  target_product?: string;
  /** The one product's name, or a list of them */
  product?: unknown;
  voucher_meta?: MetaEntry[];
  expired_date?: string;
  /** "ACTIVE", "USED" or "EXPIRED" */
  voucher_status?: string;
}

/** The least value of the goods, as the client has written it. */
export function minPrice({ voucher_meta }: UserVoucher, currency: string): string | undefined {
  const price = getPostMeta(voucher_meta, 'min_price');
  return price && `${currency} ${price}`.trim();
}

/** What the voucher takes off. */
export function discountOf({ type, value }: UserVoucher, currency: string): string | undefined {
  if (toText(value) === undefined) return undefined;
  if (type === 'amount') return money(currency, value);
  return type === 'percentage' ? `${value}%` : undefined;
}

/** What the voucher can be used for; nothing when it doesn't say. */
export function productsOf(
  { target_product, product }: UserVoucher,
  allProducts: string,
): string[] | undefined {
  switch (target_product) {
    case 'all_products':
      return [allProducts];
    case 'single_product':
      return toList([toText(product)]);
    case 'group_products':
      return toList(toList(product as unknown[]).map(toText));
    default:
      return undefined;
  }
}
