import { isBillPaidOnline, offeredForBills, offeredForCredit } from './biller-payments';

/** The biller knows fewer ways to pay than the shop, and bills can be paid online whatever is switched on. */
it.each<[Record<string, string>, string[], string[], string[]]>([
  [{}, [], ['vt'], []],
  [{ manual: 'YES', vt: 'YES', cod: 'YES' }, [], ['manual', 'vt'], ['manual']],
  [{ vt: 'YES', senangpay: 'YES' }, ['vt_payment_service', 'senangpay_enabled'], ['vt'], ['vt']],
])('the switches %j with %j offer %j for bills, and %j for credit', (switches, on, bills, credit) => {
  expect(offeredForBills(switches)).toEqual(bills);
  expect(offeredForCredit(switches, { isOn: (option) => on.includes(option) })).toEqual(credit);
});

it('takes bills to an online payment only where the biller has one', () => {
  expect(['manual', 'vt', 'paypal', 'shells'].filter(isBillPaidOnline)).toEqual(['vt']);
});
