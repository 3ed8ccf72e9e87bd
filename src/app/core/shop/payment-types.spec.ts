/*
 * Checks which payment types are offered, from the client's switches and options or from a
 * back-end list, and which one comes first. Options are faked by a plain list of those that are
 * on.
 */
import { firstByOptions, offeredByList, offeredByOptions, offeredForGifts } from './payment-types';

/** What the record of switches says, what else is on, and what comes of it: the list, then the beginning. */
it.each<[Record<string, string>, string[], string[], string]>([
  [{}, [], [], 'manual'],
  [{ manual: 'NO', cod: 'YES', vt: 'YES' }, [], ['vt', 'cod'], 'cod'],
  [{ senangpay: 'YES', loyalty: 'YES', dana: 'YES' }, ['senangpay_enabled'], ['senangpay'], 'senangpay'],
  [{}, ['paypal_enabled', 'moneris_payment_enabled'], ['moneris', 'paypal'], 'paypal'],
  [{ vt: 'YES' }, ['peristyle_enabled', 'paypal_enabled'], ['vt', 'paypal', 'peristyle'], 'vt'],
])('the switches %j with %j offer %j and begin with %s', (switches, on, offered, first) => {
  const options = { isOn: (option: string) => on.includes(option) };
  // The order is that of paymentTypes, not of the record: "cod" is written before "vt" in the
  // second row, yet comes after it here.
  expect(offeredByOptions(switches, options, 'id')).toEqual(offered);
  expect(firstByOptions(switches, options)).toBe(first);
  expect(offeredByOptions(switches, options, 'ca')).toEqual(offered.filter((type) => type !== 'peristyle'));
});

it.each<[string[], string[]]>([
  [[], ['manual']],
  [
    ['vt_payment_service', 'peristyle_enabled', 'paypal_enabled'],
    ['manual', 'vt', 'paypal'],
  ],
])('with %j on, gifts can be paid by %j', (on, offered) => {
  const options = { isOn: (option: string) => on.includes(option) };
  // The switches are the same in both rows, so the options alone bring in "vt": without its
  // gateway option nobody could take the money.
  expect(offeredForGifts({ cod: 'YES', vt: 'YES', manual: 'YES' }, options)).toEqual(offered);
});

it('takes of the back-end’s list what it knows, in that order', () => {
  // "toString" is a name that plain objects inherit, so a bare key lookup would find it;
  // membership in paymentTypes doesn't.
  const codes = ['dana', 'shells', 'peristyle', 'toString', 'manual'];
  expect(offeredByList(codes, 'id')).toEqual(['dana', 'peristyle', 'manual']);
  expect(offeredByList(codes, 'my')).toEqual(['dana', 'manual']);
});
