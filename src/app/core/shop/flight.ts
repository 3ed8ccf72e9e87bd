import { ContentPost } from '@core/data/records';
import { CartItem } from './cart-item';

/** A flight only lies in the cart: it has no id, no price and no quantity there, and nothing of it is ordered. */
export function flightLine(post: Partial<ContentPost> = {}): CartItem {
  return { id: null, title: post.title, image: post.featured_image_path } as unknown as CartItem;
}

/** What can be ordered. */
export function withoutFlights<Line extends { id: unknown }>(lines: readonly Line[]): Line[] {
  return lines.filter(({ id }) => id !== null);
}
