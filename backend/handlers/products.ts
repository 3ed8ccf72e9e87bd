import type { Id } from '../../src/app/core/data/records';
import type { PostRecord } from '../client-record';
import { Call, Route } from '../http';
import { basePostId } from '../wire';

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
    answer: (call) => compare(call, ({ vendor_id }) => call.client.vendors[vendor_id ?? '']?.ships_from),
  },
];

function compare({ client, body }: Call, of: (product: PostRecord) => unknown) {
  const ids = [body.shopping_cart_post_id, body.new_post_id].map(String);
  const [one, other] = ids.map((id) => client.posts[basePostId(id)] ?? productWithVariant(client.posts, id));
  return one && other ? { result: 'success', is_different: of(one) !== of(other) } : { result: 'error' };
}

/** A chosen variant lies in the cart under an id of its own. */
function productWithVariant(posts: Record<Id, PostRecord>, id: string): PostRecord | undefined {
  return Object.values(posts).find(({ meta }) => {
    const variants = meta?.variants_detail;
    return Array.isArray(variants) && variants.some((variant) => String(variant.variant_post_id) === id);
  });
}
