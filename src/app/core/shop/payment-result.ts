/*
 * Turns the end of a payment into the alert that the buyer sees. The cart's general texts cover
 * the ends, while services with titles or words of their own add entries under keys made of type,
 * end and part, such as "dana expired title". `resultAlert` looks for such an entry first and
 * falls back on the general texts.
 */
import { UiTextTable } from '@core/client/ui-texts';
import { AlertText } from '@core/overlays/alerts';
import { PaymentResult } from './payment-flow';
import { PaymentEnd, paymentService, paymentTypes } from './payment-services';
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

/** How the end of a payment is called by the services that have titles or words of their own. */
export const serviceTexts: UiTextTable = Object.fromEntries(
  paymentTypes.flatMap((type) =>
    Object.entries(paymentService(type).ends ?? {}).flatMap(([end, texts]) =>
      Object.entries(texts).map(([part, text]) => [`${type} ${end} ${part}`, text]),
    ),
  ),
);

export type OutcomeTexts = Record<keyof typeof outcomeTexts, string>;
/**
 * The service entries are partial, so looking up a title that no service has set gives undefined,
 * which `resultAlert` relies on.
 */
type ResultTexts = OutcomeTexts & Partial<Record<string, string>>;

/**
 * Ends that are left out are called errors: "failed" is one, and so is "expired" unless the
 * service has words for it.
 */
const outcomes: Partial<Record<PaymentEnd, 'success' | 'pending' | 'close'>> = {
  paid: 'success',
  pending: 'pending',
  closed: 'close',
};

export function outcomeAlert(end: PaymentEnd, texts: OutcomeTexts): AlertText {
  const outcome = outcomes[end] ?? 'error';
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
  const title = texts[`${payment_type} ${end} title`];
  // Without a message from the back-end the general failure alert is shown whole, even if the
  // service has a title for refusals.
  if (end === 'refused') return message ? { header: title ?? failureAlert.header, message } : failureAlert;
  const outcome = outcomeAlert(end, texts);
  if (!title) return { ...outcome, buttons: [{ text: 'OK' }] };
  // Title and words fall back separately: "paypal paid" has only a title, so the cart's success
  // message goes below it, whereas "dana paid" brings both.
  return { header: title, message: texts[`${payment_type} ${end} words`] ?? outcome.message };
}
