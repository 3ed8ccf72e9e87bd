/*
 * Checks when a number breaks the bounds of its period, and that unusable data offers no periods.
 */
import { brokenBounds, offeredPeriods } from './subscription-periods';

/**
 * The disabled monthly entry drops out, and of the other two the last one counts, which is why 12
 * is allowed despite the earlier maximum of 6.
 */
const periods = offeredPeriods(
  JSON.stringify([
    { type: 'yearly', period_enabled: 'yes', min_period: 2, max_period: 5 },
    { type: 'monthly', period_enabled: 'no', min_period: 1, max_period: 1 },
    { type: 'monthly', period_enabled: 'yes', min_period: 1, max_period: 6 },
    { type: 'monthly', period_enabled: 'yes', min_period: 1, max_period: 12 },
  ]),
);

// The limits themselves are allowed, fractions too, and a type without a period breaks nothing.
it.each([
  ['yearly', 1, true],
  ['yearly', 5, false],
  ['yearly', 6, true],
  ['monthly', 2.5, false],
  ['monthly', 12, false],
  ['weekly', 99, false],
])('%s for %d periods breaks its bounds: %s', (type, qty, isBroken) => {
  expect(brokenBounds(periods, type, qty) !== undefined).toBe(isBroken);
});

// Covers missing, empty and unparsable text, JSON that is no list, and a list whose only entry is
// null.
it.each([undefined, '', 'no list', '{"type":"monthly"}', '[null]'])('%j offers nothing', (data) => {
  expect(offeredPeriods(data)).toEqual([]);
});
