/*
 * Keeps the coffee shelf as a compact table and expands each row into a full product post. What a
 * row leaves out is filled in during the expansion, and some values are worked out from the id
 * itself, so an id is more than a label here. The past orders of the demo use these ids too, with
 * prices of their own.
 */
import type { Id } from '../../src/app/core/data/records';
import type { Metas, PostRecord } from '../client-record';
import type { PictureName } from '../pictures/pictures';
import { words } from '../words';
import { people, prose } from './writing';

/**
 * What differs from product to product. Only the title comes in three languages; category and text
 * are in English alone.
 */
interface Shelf {
  title: [string, string, string];
  picture: PictureName;
  category: string;
  price: number;
  /**
   * Used twice: as it is for the summary, and through prose() for the content.
   */
  text: string;
  /**
   * Spread after the price and a default weight of 250, so it can override both. The mug's 180
   * replaces the 250, while the beans give no weight and keep it.
   */
  meta?: Metas;
}

/**
 * The id sets the day of publication and the likes. 304 less 300 gives 4 February 2025, and 304 %
 * 9 asks for 7 likes; 306 divides evenly and asks for 0. Ids from 301 to 328 give a day that
 * February 2025 really has.
 */
const shelf: Record<Id, Shelf> = {
  301: {
    title: ['Reef, light roast', 'Terumbu, sangrai muda', 'Récif, torréfaction claire'],
    picture: 'bag-reef',
    category: 'Beans',
    price: 95_000,
    text: 'Mandarin, jasmine, a little salt on the lips. 250 g of whole beans, roasted on Tuesdays.',
    meta: {
      subtitle: '250 g, whole beans',
      stock: 24,
      sold: 310,
      hot_product: true,
      hot_product_until: '2099-12-31',
    },
  },
  302: {
    title: ['Ember, medium roast', 'Bara, sangrai sedang', 'Braise, torréfaction moyenne'],
    picture: 'bag-ember',
    category: 'Beans',
    price: 89_000,
    text: 'Burnt sugar, hazelnut, the smell of a house where someone has just cooked. Good with milk, and with guests.',
    meta: { subtitle: '250 g, whole beans', stock: 41, sold: 420 },
  },
  303: {
    title: ['Undertow, dark roast', 'Arus Dalam, sangrai tua', 'Ressac, torréfaction foncée'],
    picture: 'bag-undertow',
    category: 'Beans',
    price: 76_000,
    text: 'Cocoa, tobacco, patience. For tubruk, for moka pots and for Pak Wiro.',
    meta: { subtitle: '250 g, whole beans', stock: 0, old_price: 92_000, show_discount_tag: true, sold: 275 },
  },
  304: {
    title: ['Dripper and jug', 'Penyeduh dan teko', 'Filtre et carafe'],
    picture: 'drip-kit',
    category: 'For the kitchen',
    price: 240_000,
    text: 'Fired by the potter at kilometre 9, who will tell you that round is harder than it looks.',
    meta: { subtitle: 'Stoneware, for one to three cups', stock: 7, weight: 900, sold: 38 },
  },
  305: {
    title: ['Harbour mug', 'Cangkir pelabuhan', 'Tasse du port'],
    picture: 'mug',
    category: 'For the kitchen',
    price: 68_000,
    text: 'Enamel, with a blue rim. It will chip, and you will like it better afterwards.',
    meta: {
      subtitle: '300 ml',
      stock: 60,
      weight: 180,
      sold: 150,
      new_product: true,
      new_product_until: '2099-12-31',
    },
  },
  306: {
    title: ['Gift box', 'Kotak hadiah', 'Coffret'],
    picture: 'gift-box',
    category: 'Gifts',
    price: 255_000,
    text: 'All three roasts, tied with boat rope. The knot is a real one; instructions are inside, which is a joke we enjoy.',
    meta: { subtitle: '3 x 250 g', stock: 12, old_price: 275_000, show_discount_tag: true, sold: 90 },
  },
  307: {
    title: [
      'A mangrove, planted for you',
      'Satu bakau, ditanam untuk Anda',
      'Une mangrove plantée pour vous',
    ],
    picture: 'seedling',
    category: 'Gifts',
    price: 35_000,
    text: 'Class six plants it, names it and writes to you after its first storm.',
    meta: { subtitle: 'With a letter', stock: 700, sold: 512 },
  },
};

/** The coffee shelf. */
export const products: Record<Id, PostRecord> = Object.fromEntries(
  Object.entries(shelf).map(([id, { title, picture, category, price, text, meta }]) => [
    id,
    {
      title: words(...title),
      feature_type: 'article-detail-1',
      category,
      summary: text,
      content: prose(text),
      published_date: `${Number(id) - 300} February 2025`,
      featured_image_path: `/pictures/${picture}.svg`,
      meta: { price, weight: 250, ...meta },
      comment_status: 1,
      like: people(Number(id) % 9),
    },
  ]),
);
