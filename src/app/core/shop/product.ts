import type { DataOption } from '@core/client/data-option';
import { parseJson, parseList, toList, toNumber } from '@core/data/json';
import { getMetaArray, getPostMeta, languageMetas } from '@core/data/meta';
import { ContentPost, Id, MetaEntry } from '@core/data/records';
import { PageRequest } from '@core/navigation/page-request';
import { WholesaleTier } from './cart-item';

/** A post of the catalogue, with what the back-end adds to products. */
export interface ProductPost extends ContentPost {
  visible_vendor_of_product?: string;
  vendor_product_list_term_id?: Id;
  vendor_id?: Id;
  vendor_name?: string;
  vendor_image_path?: string;
  vendor_location?: string;
  vendor_email?: string;
  /** JSON text of a phone code and a number. */
  vendor_phone?: string;
  /** In percent, like those of the variants. */
  discount_tag_nominal?: number | string;
  variant_discount_tag_nominal?: { id: Id; discount_tag_nominal: number | string }[];
  /** The signed-in user's subscriptions of this product. */
  subscription_list?: unknown[];
  digital_content?: { type?: string; can_buy?: boolean };
}

/** The client's options, as far as they are switches. */
export type Switches = Pick<DataOption, 'isOn'>;

/** Who sells a product; a text that is not known is empty. */
export interface Seller {
  id: Id;
  name: string;
  image: string;
  phone: string;
  email: string;
  location: string;
}

/**
 * The page with what a seller has. All sellers of a marketplace may share its term: only their own id tells
 * them apart.
 */
export function shopOf(seller: Id, term: Id): PageRequest {
  const url = ['vendor-product-list-1', seller].filter(Boolean).map(encodeURIComponent).join('/');
  return { url, id: term };
}

/**
 * A product, as its pages and lists show it and as the cart takes it. Amounts stay the texts that they
 * are; what the client has switched off is absent.
 */
export interface Product {
  /** As the back-end has sent it */
  post: ProductPost;
  /** The same in every language. */
  id: Id;
  title: string;
  /** The featured picture first. */
  images: string[];
  metas: MetaEntry[];
  subtitle: string;
  subcategory: string;
  /** Shown in place of the price by a client that doesn't sell here. */
  label: string;
  small_label: string;

  sku?: string;
  /** A count, or one of the flags "YES" and "NO". */
  stock?: string;
  price?: string;
  old_price?: string;
  /** Points that a unit earns. */
  product_point?: string;
  initial_fee?: string;
  isWholesale: boolean;
  wholesale_prices: WholesaleTier[];
  /** "YES" when the variant has to be chosen first. */
  variants_enabled: string;

  isHot: boolean;
  isNew: boolean;
  discount?: number | string;
  variantDiscounts: { id: Id; discount_tag_nominal: number | string }[];
  isDeliveryFree: boolean;
  /** "NO" for what is bought one at a time. */
  quantity_visible: string;
  isDigital: boolean;
  /** The periods for which it can be subscribed to, as the window for them reads them. */
  data_subscription?: string;
  nft_enabled: string;
  /** In the units of the back-end. */
  size: Record<'weight' | 'length' | 'width' | 'height', number>;

  visible_vendor_of_product: string;
  vendor_product_list_term_id: Id;
  seller?: Seller;
  /** The seller, where the product's pages name them. */
  namedSeller?: Seller;
}

export function picturesOf(post: ContentPost, metas = languageMetas(post)): string[] {
  const others = getMetaArray(metas, 'image_list').map(({ value }) => value);
  return [post.featured_image_path, ...others].filter((address) => !!address) as string[];
}

/**
 * Reads a post as a product, at a moment that its badges depend on. `offer` are the metas that hold its
 * variants and price steps, where these are others.
 */
export function readProduct(
  post: ProductPost,
  options: Switches,
  now: number,
  metas = languageMetas(post),
  offer = metas,
): Product {
  const text = (key: string) => getPostMeta(metas, key) ?? '';
  const isOn = (key: string) => text(key) === 'YES';
  const lasts = (key: string) => isOn(key) && now <= momentOf(text(`${key}_until`));
  const hasPoints = options.isOn('membership_features_enabled') && options.isOn('product_point_enabled');
  const isWholesale =
    options.isOn('wholesale_enabled') && getPostMeta(offer, 'wholesale_product_enabled') === 'YES';
  const seller = options.isOn('vendor_enabled') ? readSeller(post) : undefined;

  return {
    post,
    id: post.post_id || post.id,
    title: post.title ?? '',
    images: picturesOf(post, metas),
    metas: metas ?? [],
    subtitle: text('subtitle'),
    subcategory: text('subcategory'),
    label: text('label'),
    small_label: text('small_label'),

    sku: getPostMeta(metas, 'sku'),
    // A post without any metas is sold out; one that doesn't speak of its stock is neither that nor in stock.
    stock: metas ? getPostMeta(metas, 'stock') : '0',
    price: amount(text('price')),
    old_price: positive(text('old_price')),
    product_point: hasPoints ? positive(text('product_point')) : undefined,
    initial_fee: options.isOn('initial_fee_enabled') ? positive(text('initial_fee')) : undefined,
    isWholesale,
    wholesale_prices: isWholesale ? parseList(getPostMeta(offer, 'wholesale_product_prices')) : [],
    variants_enabled: parseJson<{ enabled?: string }>(getPostMeta(offer, 'variants_master'))?.enabled ?? 'NO',

    isHot: lasts('hot_product'),
    isNew: lasts('new_product'),
    discount: isOn('show_discount_tag') ? positive(post.discount_tag_nominal) : undefined,
    variantDiscounts: isOn('show_discount_tag') ? toList(post.variant_discount_tag_nominal) : [],
    isDeliveryFree: isOn('free_delivery'),
    quantity_visible: text('quantity_visible') || 'YES',
    isDigital: options.isOn('digital_content_enabled') && isOn('is_digital_content'),
    data_subscription:
      options.isOn('subscription_enabled') && isOn('product_subscription')
        ? text('data_subscription')
        : undefined,
    nft_enabled: text('nft_enabled') || 'NO',
    size: {
      weight: measure(text('weight')),
      length: measure(text('length')),
      width: measure(text('width')),
      height: measure(text('height')),
    },

    visible_vendor_of_product: post.visible_vendor_of_product ?? 'NO',
    vendor_product_list_term_id: post.vendor_product_list_term_id ?? '',
    seller,
    namedSeller: post.visible_vendor_of_product === 'YES' ? seller : undefined,
  };
}

function readSeller(post: ProductPost): Seller {
  const phone = parseJson<{ phone_code?: string; phone_number?: string }>(post.vendor_phone);
  return {
    id: post.vendor_id ?? '',
    name: post.vendor_name || '',
    image: post.vendor_image_path || '',
    phone: phone?.phone_code ? `+${phone.phone_code}${phone.phone_number ?? ''}` : '',
    email: post.vendor_email || '',
    location: post.vendor_location || '',
  };
}

/** A date alone is its first moment in UTC. What can't be read is never reached. */
function momentOf(date: string): number {
  return Date.parse(date.replace(' ', 'T'));
}

/** The value, if it is an amount at all. */
export function amount<T extends number | string>(value: T | null | undefined): T | undefined {
  const isBlank = typeof value === 'string' && !value.trim();
  return isBlank || toNumber(value) === undefined ? undefined : (value as T);
}

/** A weight or a size. One that nobody has written down must not stop the parcel. */
export function measure(size: unknown): number {
  return Number(amount(size as number) ?? 1);
}

/** The value, if it is an amount above zero. */
export function positive<T extends number | string>(value: T | null | undefined): T | undefined {
  return (toNumber(value) ?? 0) > 0 ? (value as T) : undefined;
}
