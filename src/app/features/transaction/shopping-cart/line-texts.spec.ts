/*
 * Checks the wording of subscription periods and the state and limit of the plus button, row by
 * row, on cart lines that hold just the fields under test.
 */
import { CartItem } from '@core/shop/cart-item';
import { plusOf, subscriptionText } from './line-texts';

const texts = {
  subscription_subscribing_monthly: 'every [X] month',
  subscription_subscribing_yearly: 'every [X] year',
};

// An empty subscription_data lets digital_content_type decide the period, while a missing one
// gives no text at all.
it.each<[Partial<CartItem>, string]>([
  [{ subscription_data: { type: 'monthly', qty: 1 } }, 'every  month'],
  [{ subscription_data: { type: 'yearly', qty: 3 } }, 'every 3 year'],
  [{ subscription_data: '', digital_content_type: 'yearly' }, 'every  year'],
  [{ subscription_data: '', digital_content_type: 'one_time' }, ''],
  [{ digital_content_type: 'monthly' }, ''],
  [{}, ''],
])('%j comes "%s"', (line, text) => {
  expect(subscriptionText(line as CartItem, texts)).toBe(text);
});

// With counting on, a stock of '6' leaves room after 5 taken; 'YES' lifts the limit to Infinity.
it.each([
  [true, 5, 5, 'muted', 5],
  [true, '6', 5, 'active', 6],
  [true, 'YES', 5, 'active', Infinity],
  [true, 'NO', 5, 'muted', 0],
  [false, 0, 5, 'muted', Infinity],
  [false, 'YES', 5, 'active', Infinity],
  [false, undefined, 5, undefined, Infinity],
])(
  'with sku_enabled %j, a stock of %j and %d taken, plus is %s and ends at %d',
  (sku, stock, qty, plus, limit) => {
    expect(plusOf({ stock, qty } as CartItem, sku)).toEqual({ plus, limit });
  },
);
