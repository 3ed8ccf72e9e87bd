import { CartItem } from './cart-item';

/** The marks of the kinds, in the order in which they are looked for. */
const marks = {
  hotel: (line: CartItem) => line.is_hotel,
  service: (line: CartItem) => line.is_service,
  reservation: (line: CartItem) => line.is_reservation_product,
  booking: (line: CartItem) => line.is_booking_product,
  subscription: (line: CartItem) => line.subscription_data && line.product_subscription,
  crowdfunding: (line: CartItem) => line.is_crowdfunding_product,
};
export type LineKind = keyof typeof marks;

/**
 * The first mark that a line has decides, whatever it says; only "YES" makes the line one of that kind.
 * A product is of none.
 */
export function kindOf(line: CartItem, among = Object.keys(marks) as LineKind[]): LineKind | undefined {
  const kind = among.find((kind) => marks[kind](line) !== undefined);
  return kind && marks[kind](line) === 'YES' ? kind : undefined;
}

/** What is true of the cart as a whole. */
export interface CartKinds {
  isAllHotel: boolean;
  isAllService: boolean;
  isAllCrowdfunding: boolean;
  isAllFreeDelivery: boolean;
  /** Whether anything is delivered at all. */
  deliverable: boolean;
  nftEnabled: boolean;
}

export function cartKinds(lines: readonly CartItem[]): CartKinds {
  const isAll = (kind: LineKind) =>
    lines.every((line) => kindOf(line, ['hotel', 'service', 'crowdfunding']) === kind);
  return {
    isAllHotel: isAll('hotel'),
    isAllService: isAll('service'),
    isAllCrowdfunding: isAll('crowdfunding'),
    isAllFreeDelivery: lines.every(({ free_delivery }) => free_delivery === 'YES'),
    deliverable: lines.some(({ deliverable }) => deliverable !== 'NO'),
    nftEnabled: lines.some(({ nft_enabled }) => nft_enabled === 'YES'),
  };
}
