/*
 * Answers whether products may share a cart, by comparing what their vendors have in common.
 * Handlers turn the ids of the request into offers with findOffer and read vendor_id from the
 * offer's post. The two comparisons share compare and differ only in the value they draw from a
 * product. Nothing here changes the client.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord } from '../client/content';
import { findOffer } from '../shop/offers';
import { Call, Route } from '../wire/call';

/** Which products may lie in one cart. */
export const productRoutes: Route[] = [
  {
    name: 'check_is_product_post_different',
    at: 'POST /v1/check-is-product-post-different',
    token: 'bearer',
    answer: (call) => compare(call, ({ vendor_id }) => vendor_id),
  },
  {
    name: 'check_is_product_shippment_origin_different',
    at: 'POST /v1/check-is-product-shipment-origin-different',
    token: 'bearer',
    // Two vendors without an entry both yield undefined and so count as one origin.
    answer: (call) => compare(call, ({ vendor_id }) => call.client.vendors[vendor_id ?? '']?.ships_from),
  },
  {
    name: 'get_products_vendor_id',
    at: 'POST /v1/get-products-vendor-id',
    token: 'bearer',
    answer: ({ client, body }) => {
      const [first] = JSON.parse(String(body.items)) as { id: Id }[];
      // Only the first item counts; an unknown product or one without a vendor gives 0.
      return { vendor_id: findOffer(client, first.id)?.post.vendor_id ?? 0 };
    },
  },
  {
    name: 'get_product_company_id',
    at: 'POST /v1/get-product-company-id',
    token: 'bearer',
    answer: ({ client, body }) => {
      const ids = String(body.product_ids).split(',');
      // Vendors 3 and 3 fold into a set of size 1 and succeed; 3 and 5 give size 2 and the error.
      // An id without an offer adds undefined, which counts like a vendor of its own.
      const vendors = new Set(ids.map((id) => findOffer(client, id)?.post.vendor_id));
      return vendors.size === 1
        ? { result: 'success', company_id: client.app.company_id }
        : { result: 'error', message: 'These come from several sellers. Please order from one at a time.' };
    },
  },
];

function compare({ client, body }: Call, of: (product: PostRecord) => unknown) {
  const ids = [body.shopping_cart_post_id, body.new_post_id].map(String);
  const [one, other] = ids.map((id) => findOffer(client, id)?.post);
  // A missing product gives an error rather than a false is_different.
  return one && other ? { result: 'success', is_different: of(one) !== of(other) } : { result: 'error' };
}
