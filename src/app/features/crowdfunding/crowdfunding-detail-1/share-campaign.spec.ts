/*
 * Pins down the rules of a share campaign with plain values: the count of steps, when shares are
 * sold, and how a range of profit reads.
 */
import { profitRange, sellsShares, stepsReached } from './share-campaign';

it.each([
  ['', 1],
  ['pre_order', 1],
  ['stock_offer', 2],
  ['funding_fulfilled', 3],
  ['submission_of_funds', 4],
  ['dividend_distribution', 5],
])('a campaign with the status "%s" has reached %d steps', (status, steps) => {
  expect(stepsReached(status)).toBe(steps);
});

// Days may come as number or text; null counts as none left.
it.each([
  ['stock_offer', 3, '500', true],
  ['stock_offer', '3', '500', true],
  ['stock_offer', 0, '500', false],
  ['stock_offer', null, '500', false],
  ['stock_offer', 3, '', false],
  ['stock_offer', 3, 'ask us', false],
  ['funding_fulfilled', 3, '500', false],
])('with the status "%s", %j days and the price "%s", shares are sold: %s', (status, days, price, isSold) => {
  expect(sellsShares(status, days, price)).toBe(isSold);
});

// "1000" has no " - " to split at, so the second amount is missing and nothing is shown.
it.each([
  ['1000 - 2500', 'Rp. 1,000.00 - 2,500.00'],
  ['1000', ''],
  ['some - more', ''],
  ['', ''],
])('the profit "%s" reads "%s"', (range, text) => {
  expect(profitRange('Rp.', range)).toBe(text);
});
