/*
 * Checks the sums of a cart on plain lines, without Angular: the price and amount of a line, the
 * total with its extras, the value of the goods and the points earned. Most cases stand in tables,
 * and each names just the fields that matter to it, while `line` and `none` fill in the rest.
 */
import { CartItem } from '@core/shop/cart-item';
import { cartTotals, ExtraAmounts, goodsValue, lineAmount, linePrice, purchasePoints } from './cart-totals';

const line = (more: Partial<CartItem>): CartItem => ({ id: 1, title: '', image: '', ...more });
const none: ExtraAmounts = { membershipGroupDiscount: 0, voucher: 0, tax: 0, tip: 0, delivery: 0 };
/**
 * Up to 9 pieces cost 100 each, 10 or more cost 80. A quantity of 0 is in neither step and falls
 * back on the default price.
 */
const steps = [
  { min_qty: 1, max_qty: 9, unit_price: 100 },
  { min_qty: 10, max_qty: null, unit_price: 80 },
];

// Each row holds a name, the fields of the line, its unit price and its amount. The fee counts per
// piece: 2 × (150 + 10) = 320. A stay for 300 with 2 rooms gives 150 a room, but its amount stays
// 300. Where there are steps, `price` is ignored.
it.each<[string, Partial<CartItem>, number, number]>([
  ['a product with a fee', { price: '150', qty: 2, initial_fee: '10' }, 150, 320],
  ['a stay, whose price holds both rooms', { is_hotel: 'YES', price: 300, qty: 2 }, 150, 300],
  ['what is marked as no stay', { is_hotel: 'NO', price: 300, qty: 2 }, 300, 600],
  ['a flight, which has neither price nor quantity', {}, 0, 0],
  ['a price that nobody can read', { price: 'ask', qty: 3, initial_fee: 5 }, 0, 15],
  ['few in a shop with price steps', { wholesale_prices: steps, price: 1, qty: 5 }, 100, 500],
  ['many of them', { wholesale_prices: steps, price: 100, qty: 12 }, 80, 960],
  ['none of them', { wholesale_prices: steps, default_unit_price: '120', price: 1, qty: 0 }, 120, 0],
  ['a shop without any steps', { wholesale_prices: [], default_unit_price: 9, price: 7, qty: 1 }, 7, 7],
])('%s', (_, more, price, amount) => {
  expect([linePrice(line(more)), lineAmount(line(more))]).toEqual([price, amount]);
});

describe('the total', () => {
  // Worth 2 × (100 + 5) + 50 = 260 with the fee.
  const goods = [line({ price: 100, qty: 2, initial_fee: 5 }), line({ price: 50, qty: 1 })];

  // In the first case 10 percent of 260 is 26, 260 − 26 − 20 leaves 214, and 15 + 10 + 90 on top
  // make 329. In the second, 50 − 80 is −30, so the tax is skipped and the delivery brings it to
  // 60. Rounding each line of 0.335 by itself would give 0.88 instead of 0.87.
  it.each<[string, CartItem[], Partial<ExtraAmounts>, object]>([
    [
      'takes off, adds and carries',
      goods,
      { membershipGroupDiscount: 10, voucher: 20, tax: 15, tip: 10, delivery: 90 },
      { sum: 260, membershipSaving: 26, subtotal: 214, total: 329 },
    ],
    [
      'lets a voucher that is worth more than the goods pay for the way, too, and asks no tax',
      [line({ price: 50, qty: 1 })],
      { voucher: 80, tax: 7, delivery: 90 },
      { subtotal: 0, total: 60 },
    ],
    ['is never below nothing', goods, { voucher: 1000, delivery: 90 }, { total: 0 }],
    ['of an empty cart is what comes on top', [], { voucher: 5, tax: 7, tip: 3, delivery: 2 }, { total: 5 }],
    [
      'is rounded once, at the end',
      [line({ price: 0.335, qty: 1 }), line({ price: 0.335, qty: 1 }), line({ price: '0.1', qty: 2 })],
      {},
      { total: 0.87 },
    ],
    ['has no fractions of its own', [line({ price: 0.1, qty: 3 })], {}, { total: 0.3 }],
    [
      'takes off the discount that is shown, half a cent upwards',
      [line({ price: '1.10', qty: 1 })],
      { membershipGroupDiscount: 5 },
      { membershipSaving: 0.06, subtotal: 1.04, total: 1.04 },
    ],
    [
      'knows half a cent when it sees one',
      [line({ price: 1.45, qty: 1 })],
      { membershipGroupDiscount: 10 },
      { membershipSaving: 0.15, subtotal: 1.3, total: 1.3 },
    ],
  ])('%s', (_, lines, amounts, totals) => {
    // Only the members that a case names are compared.
    expect(cartTotals(lines, { ...none, ...amounts })).toMatchObject(totals);
  });

  it('asks for a free delivery with the goods alone, rooms by their number', () => {
    // Fees are left out, and a stay counts once per room: 250 + 2 × 300 = 850.
    expect(goodsValue([...goods, line({ is_hotel: 'YES', price: 300, qty: 2 })])).toBe(850);
  });
});

// By product, 5 × 3 + 5 × 2 × 3 nights = 45. By money, 250 / 100 is cut to 2, and the group adds
// 7. A conversion of 0 earns nothing by itself.
it.each([
  ['of the products', { isByProduct: true, conversion: 100, groupPoints: 0 }, 45],
  ['by the money spent', { isByProduct: false, conversion: 100, groupPoints: 7 }, 9],
  ['by fractions of it', { isByProduct: false, conversion: 0.1, groupPoints: 0 }, 2500],
  ['of the group alone', { isByProduct: false, conversion: 0, groupPoints: 7 }, 7],
])('earns the points %s', (_, rules, points) => {
  const lines = [
    line({ product_point: '5', qty: 3 }),
    line({ product_point: 5, qty: 2, is_hotel: 'YES', night_of_stay: 3 }),
    line({ qty: 4 }),
  ];
  // The subtotal carries the noise of floating-point sums, which must not change the points.
  expect(purchasePoints(lines, 250.00000000000003, rules)).toBe(points);
});
