/*
 * Follows a campaign from its raw post through readDonation to donationState, and checks
 * moneyIfAny on its own. Amounts come as numbers, texts or nothing, and unreadable ones count as 0
 * in the progress but give an empty text as money.
 */
import { donationState, moneyIfAny, readDonation } from './campaign';

/** Collected, target and days left, as they come; then the bar, and what the campaign's foot says. */
it.each<[unknown, unknown, unknown, number, ReturnType<typeof donationState>]>([
  ['250', '1000', '3', 0.25, 'open'],
  ['9000', '10000', 3, 0.9, 'open'], // as texts, 9000 would be more
  ['1000', '1000', 3, 1, 'completed'],
  ['1200', '1000', -4, 1.2, 'completed'],
  ['250', '1000', '0', 0.25, 'completed'],
  ['250', '1000', undefined, 0.25, 'completed'],
  ['250', '1000', -4, 0.25, undefined],
  ['250', '0', 3, 0, 'open'],
  ['250', undefined, 3, 0, 'open'],
  ['much', 'more', 'long', 0, 'completed'],
])('%j of %j with %j days left fills %d of the bar, and is %s', (collected, target, days, part, state) => {
  const post_meta = [
    { key: 'donation_current_amount', value: collected as string },
    { key: 'donation_total_amount', value: target as string },
  ];
  const progress = readDonation({ id: 1, title: '', post_meta, donation_day_left: days as string });
  expect(progress).toMatchObject({ part, least: 10_000 });
  // A reached target wins over days below 0: 1200 of 1000 at -4 days is completed, while 250 of
  // 1000 at -4 days has no state.
  expect(donationState(progress)).toBe(state);
});

it.each([
  ['10000', 'Rp. 10,000.00'],
  [0, 'Rp. 0.00'],
  ['', ''],
  ['soon', ''],
  [null, ''],
])('%j is the amount "%s"', (value, text) => {
  expect(moneyIfAny('Rp.', value)).toBe(text);
});
