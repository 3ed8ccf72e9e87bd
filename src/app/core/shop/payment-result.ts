import { UiTextTable } from '@core/client/ui-texts';
import { AlertText } from '@core/overlays/alerts';
import { PaymentEnd, PaymentResult } from './payment-flow';
import { failureAlert } from './shop-alerts';

/** How the end of a payment is called. */
export const outcomeTexts = {
  text_payment_success_title: ['Payment Success !', 'ui_texts_shopping_cart'],
  text_payment_success_content: [
    'Thank you for the purchase. We will process your order immediately.',
    'ui_texts_shopping_cart',
  ],
  text_payment_pending_title: ['Payment Pending', 'ui_texts_shopping_cart'],
  text_payment_pending_content: [
    'We are currently processing your payment. You will be notified soon.',
    'ui_texts_shopping_cart',
  ],
  text_payment_error_title: ['Payment Error', 'ui_texts_shopping_cart'],
  text_payment_error_content: [
    'Please contact our developer to solve this problem.',
    'ui_texts_shopping_cart',
  ],
  text_payment_close_title: ['Payment Unfinished', 'ui_texts_shopping_cart'],
  text_payment_close_content: [
    'Your payment is not finished yet. To continue, navigate to "Transaction History" and find the pending payment.',
    'ui_texts_shopping_cart',
  ],
} satisfies UiTextTable;

/** How the end of a payment is called by the services that have words, or a name, of their own. */
export const serviceTexts = {
  ui_text_payment_paypal: ['Paypal', 'ui_texts_transactions'],
  ui_text_payment_peristyle: ['Peristyle', 'ui_texts_transactions'],
  ui_text_dana: ['DANA', 'ui_texts_dana'],
  alert_payment_success: ['Payment Success', 'ui_texts_dana'],
  alert_waiting_for_payment: ['Waiting for payment', 'ui_texts_dana'],
  alert_order_expired: ['Order is expired', 'ui_texts_dana'],
} satisfies UiTextTable;

export type OutcomeTexts = Record<keyof typeof outcomeTexts, string>;
type ResultTexts = OutcomeTexts & Record<keyof typeof serviceTexts, string>;

export function outcomeAlert(end: PaymentEnd, texts: OutcomeTexts): AlertText {
  const outcome =
    ({ paid: 'success', pending: 'pending', closed: 'close' } as const)[end as 'paid'] ?? 'error';
  return {
    header: texts[`text_payment_${outcome}_title`],
    message: texts[`text_payment_${outcome}_content`],
  };
}

/** What a buyer is told in the end; nothing after a page that reports nothing. */
export function resultAlert(
  payment_type: string,
  { end, message }: PaymentResult,
  texts: ResultTexts,
): AlertText | undefined {
  if (end === 'elsewhere') return undefined;
  const { ui_text_payment_paypal: paypal, ui_text_payment_peristyle: peristyle } = texts;
  if (end === 'refused') {
    if (!message) return failureAlert;
    return { header: { paypal, peristyle }[payment_type] ?? failureAlert.header, message };
  }
  if (payment_type === 'paypal') return { header: paypal, message: texts.text_payment_success_content };
  if (payment_type !== 'dana') return { ...outcomeAlert(end, texts), buttons: [{ text: 'OK' }] };
  const ofWallet: Partial<Record<PaymentEnd, string>> = {
    paid: texts.alert_payment_success,
    pending: texts.alert_waiting_for_payment,
  };
  return { header: texts.ui_text_dana, message: ofWallet[end] ?? texts.alert_order_expired };
}
