/*
 * Expands short product descriptions, grouped on shelves, into the full posts of the demo shop.
 * productsOf takes a shelf and makes a post of each product, combining what the shelf shares with
 * what is the product's own. Values that don't depend on the language are worked out once, and the
 * others once per language, with 0 for English, 1 for Indonesian and 2 for French. Variants are
 * known by ids that are calculated in two places and have to agree.
 */
import type { Id } from '../../../src/app/core/data/records';
import type { Metas, PostRecord } from '../../client/content';
import { words } from '../../client/texts';
import type { PictureName } from '../../pictures/pictures';
import { comments, people, prose } from '../writing';

export type Words = [english: string, indonesia: string, france: string];

/** Things of one kind, from one vendor. */
export interface Shelf {
  category: Words;
  vendor_id: number;
  /** Stands below what is said of each product. */
  note: Words;
  products: Record<number, Product>;
}

interface Product {
  title: Words;
  subcategory: Words;
  subtitle: Words;
  text: Words;
  /** The first one stands for the product in lists. */
  pictures: PictureName[];
  price: number;
  old_price?: number;
  /** `true` when nobody counts. */
  stock: number | true;
  sold: number;
  hot?: boolean;
  new?: boolean;
  /** The price of one, from that many on. */
  wholesale?: Record<number, number>;
  variants?: Variant[];
  /** How many periods may be ordered at once. */
  subscription?: Partial<Record<'monthly' | 'yearly', [from: number, to: number]>>;
  digital?: 'one_time';
  comments?: Parameters<typeof comments>;
  meta?: Metas;
}

/** A value for each type; the price is the product's own when there is none. */
interface Variant extends Partial<Record<keyof typeof variantTypes, Words | string>> {
  price?: number;
  old_price?: number;
  stock: number;
}

const variantTypes = {
  size: ['Size', 'Ukuran', 'Taille'],
  colour: ['Colour', 'Warna', 'Couleur'],
  bag: ['Bag', 'Kemasan', 'Paquet'],
  grind: ['Grind', 'Gilingan', 'Mouture'],
} satisfies Record<string, Words>;

const endOfBadges = '2099-12-31';

export function productsOf(shelf: Shelf): Record<Id, PostRecord> {
  return Object.fromEntries(
    Object.entries(shelf.products).map(([id, product]) => [id, postOf(Number(id), product, shelf)]),
  );
}

/**
 * Discounts are collected with flatMap, so variants without an old price vanish while the index
 * still counts them, and the ids match those in variants_detail. A variant without its own price
 * is compared using the product's. English goes into meta, the other languages into language_meta.
 * The likes stay between 0 and 39: product 301 gets 2107 % 40 = 27.
 */
function postOf(id: number, product: Product, { category, vendor_id, note }: Shelf): PostRecord {
  const { title, text, pictures, price, old_price, digital, variants = [] } = product;
  const [first, ...others] = pictures.map((picture) => `/pictures/${picture}.svg`);
  const content = (language: number) => prose(text[language], note[language]);
  return {
    title: words(...title),
    feature_type: 'product-detail-1',
    category: words(...category),
    summary: words(...text),
    content: words(content(0), content(1), content(2)),
    published_date: dayOf(id),
    featured_image_path: first,
    vendor_id,
    ...(old_price && { discount_tag_nominal: percentOff({ price, old_price }) }),
    variant_discount_tag_nominal: variants.flatMap((variant, index) =>
      variant.old_price
        ? { id: variantId(id, index), discount_tag_nominal: percentOff({ price, ...variant }) }
        : [],
    ),
    ...(digital && { digital_content: digital }),
    meta: { ...metasOf(product), ...metasIn(0, id, product), image_list: others },
    language_meta: { indonesia: metasIn(1, id, product), france: metasIn(2, id, product) },
    comment_status: 1,
    comment: comments(...(product.comments ?? [])),
    like: people((id * 7) % 40),
  };
}

function metasOf(product: Product): Metas {
  const { price, old_price, stock, sold, wholesale, subscription, digital, variants = [], meta } = product;
  // The product's own meta comes last and can overrule anything above it. Stock is shown from 0 to
  // 9, but not when it is true, which means uncounted.
  return {
    price,
    stock,
    sold,
    label: inRupiah(price),
    ...(old_price && { old_price, small_label: inRupiah(old_price) }),
    // Worth saying when few are left.
    show_stock_value: stock !== true && stock < 10,
    show_discount_tag: Boolean(old_price) || variants.some((variant) => variant.old_price),
    ...(product.hot && { hot_product: true, hot_product_until: endOfBadges }),
    ...(product.new && { new_product: true, new_product_until: endOfBadges }),
    ...(wholesale && { wholesale_product_enabled: true, wholesale_product_prices: tiersOf(wholesale) }),
    ...(subscription && { product_subscription: true, data_subscription: periodsOf(subscription) }),
    ...(digital && { is_digital_content: true, deliverable: false, quantity_visible: false }),
    ...meta,
  };
}

/** What reads differently in each language. */
function metasIn(language: number, id: number, product: Product): Metas {
  const { subtitle, subcategory, price, variants } = product;
  const texts = { subtitle: subtitle[language], subcategory: subcategory[language] };
  // Products without variants have to leave the list out. An empty one would pass this check and
  // fail at variants[0].
  if (!variants) return texts;

  const keys = Object.keys(variantTypes) as (keyof typeof variantTypes)[];
  // The first variant decides which types exist; a type that only a later one has is dropped.
  const types = keys.filter((key) => key in variants[0]);
  // A plain string reads the same in every language, a tuple is picked by index.
  const textIn = (value?: Words | string) => (typeof value === 'string' ? value : value?.[language]);
  return {
    ...texts,
    variants_master: {
      enabled: 'YES',
      types: Object.fromEntries(
        types.map((key) => [key, { id: key, name: variantTypes[key][language], status: 'active' }]),
      ),
    },
    variants_detail: variants.map((variant, index) => ({
      id: variantId(id, index),
      variant_post_id: variantId(id, index),
      price: variant.price ?? price,
      old_price: variant.old_price ?? null,
      stock: variant.stock,
      ...Object.fromEntries(types.map((key) => [key, textIn(variant[key])])),
    })),
  };
}

/**
 * Variant 0 of product 301 is 30101. The 101st variant would take 30201, the first id of product
 * 302.
 */
const variantId = (product: number, index: number) => product * 100 + index + 1;

function tiersOf(wholesale: Record<number, number>) {
  // A tier ends one below the next, and the last is open: starts of 5 and 10 give 5 to 9, then 10
  // to null. Number keys arrive in ascending order, however they were written.
  return Object.entries(wholesale).map(([from, unit_price], index, tiers) => ({
    min_qty: Number(from),
    max_qty: tiers[index + 1] ? Number(tiers[index + 1][0]) - 1 : null,
    unit_price,
  }));
}

function periodsOf(subscription: NonNullable<Product['subscription']>) {
  return Object.entries(subscription).map(([type, [min_period, max_period]]) => ({
    type,
    period_enabled: 'yes',
    min_period,
    max_period,
  }));
}

function percentOff({ price, old_price = price }: { price: number; old_price?: number }): number {
  // 75,000 instead of 100,000 gives 25. Without an old price the result is 0.
  return Math.round(100 * (1 - price / old_price));
}

const inRupiah = (amount: number) => `Rp. ${amount.toLocaleString('en')}`;

/** One new product a day, in the order of their ids. */
function dayOf(id: number): string {
  // Product 301 gets 1 February 2025, and 329 rolls over to 1 March. Formatting in UTC as well
  // keeps a local time zone from moving the day.
  const day = new Date(Date.UTC(2025, 1, id - 300));
  return day.toLocaleDateString('en-GB', { day: 'numeric', month: 'long', year: 'numeric', timeZone: 'UTC' });
}
