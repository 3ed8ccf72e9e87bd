/*
 * Checks which kind a single cart line is given by its marks, and what the lines together say of a
 * whole cart.
 */
import { CartItem } from './cart-item';
import { cartKinds, kindOf } from './line-kinds';

const line = (more: Partial<CartItem> = {}): CartItem => ({ id: 1, title: '', image: '', ...more });

// A mark that is present ends the search even if it isn't "YES", so a hotel mark of "NO" hides the
// service. Empty subscription data ends it too, since '' is not undefined, whereas missing data
// lets the search go on to crowdfunding.
it.each<[Partial<CartItem>, string | undefined]>([
  [{}, undefined],
  [{ is_hotel: 'YES' }, 'hotel'],
  [{ is_hotel: 'NO', is_service: 'YES' }, undefined],
  [{ is_reservation_product: 'YES', is_crowdfunding_product: 'YES' }, 'reservation'],
  [{ product_subscription: 'YES', subscription_data: { type: 'yearly', qty: 1 } }, 'subscription'],
  [{ product_subscription: 'YES', subscription_data: '' }, undefined],
  [{ product_subscription: 'YES', is_crowdfunding_product: 'YES' }, 'crowdfunding'],
])('%j is a line of the kind %s', (more, kind) => {
  expect(kindOf(line(more))).toBe(kind);
});

it('says of a mixed cart what holds for every line', () => {
  const room = line({ is_hotel: 'YES', deliverable: 'NO', free_delivery: 'YES' });
  const mug = line({ free_delivery: 'YES', nft_enabled: 'NO' });
  expect(cartKinds([room, room])).toMatchObject({
    isAllHotel: true,
    isAllService: false,
    deliverable: false,
  });
  expect(cartKinds([room, mug])).toEqual({
    isAllHotel: false,
    isAllService: false,
    isAllCrowdfunding: false,
    isAllFreeDelivery: true,
    deliverable: true,
    nftEnabled: false,
  });
});
