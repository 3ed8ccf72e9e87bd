import type { Id } from '../../src/app/core/data/records';
import type { ClientApp } from '../client/client-app';
import type { Metas, PostRecord } from '../client/content';
import { basePostId } from '../wire/content';
import { placesLeft, ticketsOf } from './reservations';

/** A product, or one of its variants, as it is sold. */
export interface Offer {
  post: PostRecord;
  post_id: Id;
  metas: Metas;
}

/** A chosen variant or ticket is bought under an id of its own. */
export function findOffer(client: ClientApp, id: Id): Offer | undefined {
  if (String(id).includes('_')) return findTicket(client, id);
  const { posts } = client;
  const post_id = basePostId(id);
  if (posts[post_id]) return { post: posts[post_id], post_id, metas: posts[post_id].meta ?? {} };
  for (const [post_id, post] of Object.entries(posts)) {
    const variants = post.meta?.variants_detail;
    const variant =
      Array.isArray(variants) && variants.find((one) => String(one.variant_post_id) === String(id));
    if (variant) return { post, post_id, metas: { ...post.meta, ...(variant as Metas) } };
  }
  return undefined;
}

/** A ticket is bought under the ids of its event and its own, such as "3251_9102". */
export function findTicket(client: ClientApp, id: Id): Offer | undefined {
  const [event, number] = String(id).split('_');
  const post_id = basePostId(event);
  const post = client.posts[post_id];
  const ticket = post && ticketsOf(post).find((one) => String(one.id) === number);
  if (!ticket) return undefined;
  const { name: title, price } = ticket;
  return { post: { ...post, title }, post_id, metas: { price, stock: placesLeft(client, post_id) } };
}

/** Appointments have theirs in a record. */
export function priceOf({ post, metas }: Offer): number {
  const service = post.data_service as { price?: number } | undefined;
  const own = metas.price ?? metas.booking_price ?? metas.minimum_investment;
  return Number(own ?? service?.price ?? 0);
}
