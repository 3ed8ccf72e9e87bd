import { UiTextTable } from '@core/client/ui-texts';

const named = (name: string, key: string): UiTextTable[string] => [name, 'ui_texts_transactions', key];

/** Every way to pay, in the order of the list. The name of a loyalty programme is an option. */
export const paymentTypeNames: UiTextTable = {
  manual: named('Bank Transfer', 'ui_text_payment_bank_transfer'),
  vt: named('Online Payment', 'ui_text_payment_online_payment'),
  senangpay: named('Online Payment', 'ui_text_payment_online_payment'),
  cod: named('Cash on Delivery', 'ui_text_payment_cod'),
  loyalty: named('', 'ui_text_payment_loyalty'),
  moneris: named('Moneris', 'ui_text_payment_moneris'),
  global_payment: named('Global Payment', 'ui_text_payment_global_payment'),
  stripe_payment: named('Stripe Payment', 'ui_text_payment_stripe_payment'),
  paypal: named('Paypal', 'ui_text_payment_paypal'),
  peristyle: named('Peristyle', 'ui_text_payment_peristyle'),
  nuvei: named('Nuvei', 'ui_text_payment_nuvei'),
  dana: named('DANA', 'ui_text_payment_dana'),
};

export type PaymentNames = Record<string, string>;

/** How an order was, or is to be, paid. Nothing for a way that nobody knows. */
export function paymentName(type: string, names: PaymentNames, loyaltyApp = ''): string {
  const own: PaymentNames = { senangpay: 'SenangPay', dana: 'DANA', loyalty: loyaltyApp };
  return [own, names].find((some) => Object.hasOwn(some, type))?.[type] ?? '';
}
