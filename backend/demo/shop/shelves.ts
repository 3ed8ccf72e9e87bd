/*
 * Merges the five product shelves into one catalogue and builds the shop's terms on top of it. The
 * helper shelf turns the whole catalogue into a list of ids under a given layout name, and
 * vendorShelf extends that result with a vendor. The order of the declarations matters: the
 * helpers read products when they are called, and shopTerms calls them while the module loads, so
 * products has to be filled before it. Other modules use products for the records and shopTerms
 * for the entries that point at them.
 */
import type { Id } from '../../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../../client/content';
import { type Localized, words } from '../../client/texts';
import type { PictureName } from '../../pictures/pictures';
import { clothes } from './clothes';
import { coffee } from './coffee';
import { gifts } from './gifts';
import { kitchen } from './kitchen';
import { productsOf } from './product';
import { reading } from './reading';
import { roastery, vendors, workshop } from './vendors';

/**
 * Object.assign copies the mapped shelves from left to right into a fresh object, so for a
 * repeated id the later shelf silently replaces the earlier one. The order of the array does not
 * decide the order of display: integer keys are enumerated in ascending order, so Object.keys in
 * shelf yields the lowest id first, whichever shelf it came from.
 */
export const products: Record<Id, PostRecord> = Object.assign(
  {},
  ...[coffee, kitchen, clothes, gifts, reading].map(productsOf),
);

/** Everything that the shop has, each time in another layout. */
const shelf = (feature_type: string, title: Localized, picture: PictureName): TermRecord => ({
  title,
  feature_type,
  icon_code: 'bag-handle-outline',
  featured_image_path: `/pictures/${picture}.svg`,
  post_template_group_id: 13,
  posts: Object.keys(products).map(Number),
  meta: {
    show_product_search: true,
    show_stock_value: true,
    quantity_visible: true,
    deliverable: true,
    origin_country: 'IDN',
    product_currency: 'IDR',
  },
});

/**
 * The vendor has to exist in vendors, since reading name from a missing entry throws while the
 * module loads; the Record type does not catch an unknown number at compile time. The posts
 * inherited from shelf remain the ids of the whole catalogue, and vendor_id is only added beside
 * them.
 */
const vendorShelf = (vendor_id: number, picture: PictureName): TermRecord => ({
  ...shelf('vendor-product-list-1', vendors[vendor_id].name, picture),
  post_template_name: 'vendor-product-detail-1',
  vendor_id,
});

/**
 * The keys are term ids, and the children of 21 refer to six of them, so renumbering a shelf means
 * changing that list too. The vendor shelves 281 and 282 are not among those children. Where an
 * entry spreads shelf and then adds post_template_name, the fields after the spread win, while
 * post_template_group_id stays 13 from the helper. For example, 270 ends up with group 13 and the
 * template name product-detail-2.
 */
export const shopTerms: Record<Id, TermRecord> = {
  14: shelf('product-list-1', words('Coffee shelf', 'Rak kopi', 'Nos cafés'), 'coffee-bags'),
  21: {
    title: words('Shop', 'Toko', 'Boutique'),
    feature_type: 'home-13',
    icon_code: 'storefront-outline',
    featured_image_path: '/pictures/market.svg',
    children: [14, 270, 271, 272, 273, 274],
  },
  270: {
    ...shelf('product-list-2', words('Over the counter', 'Di meja kasir', 'Sur le comptoir'), 'roastery'),
    post_template_name: 'product-detail-2',
  },
  271: {
    ...shelf('product-list-2-2', words('By the door', 'Dekat pintu', 'Près de la porte'), 'bicycle'),
    post_template_name: 'product-detail-2-2',
  },
  272: {
    ...shelf('product-list-3', words('Top shelf', 'Rak teratas', 'Tout en haut'), 'cupping'),
    post_template_name: 'product-detail-3',
  },
  273: shelf('product-list-4', words('Shop window', 'Etalase', 'En vitrine'), 'lanterns'),
  274: shelf('product-list-5', words('Market table', 'Meja pasar', 'Étal du marché'), 'market'),
  281: vendorShelf(roastery, 'roastery'),
  282: vendorShelf(workshop, 'market'),
};
