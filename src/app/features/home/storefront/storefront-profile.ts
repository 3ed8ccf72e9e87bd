import { CategoryLook } from './category-pages';
import { CardBlock } from './section-blocks';

/** What distinguishes the storefronts. */
export interface StorefrontProfile {
  /** How many cards are in view, with an edge of the next one. */
  inView: Record<CardBlock, number>;
  /** Between cards */
  cardSpace: string;
  /** Whether products stand below each other, two across, and not in a row to swipe. */
  hasProductGrid: boolean;
  /** Whether a price follows the chosen quantity. It is then written as short as it can be. */
  hasLivePrices: boolean;
  hasDeliveryNote: boolean;
  /** Whether services have cards of their own. */
  hasServices: boolean;
  categories: CategoryLook;
  /** Whether the client says how many posts make a full section. */
  hasPagingOption: boolean;
}
