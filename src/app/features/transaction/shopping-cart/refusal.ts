/*
 * Turns the back-end's answer to a refused order into a header, a message and, where products are
 * the cause, the ids to take out of the cart. The reasons are tried in a fixed order and the first
 * that applies is told: products, then the time, then the least amount, then the back-end's own
 * message. The caller passes in the wordings, under the same keys as the table of defaults.
 */
import { UiTextTable } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { TransactionResult } from '@core/shop/cart-item';

/**
 * The satisfies clause checks the shape but keeps the exact keys, from which refusalOf derives the
 * texts it demands.
 */
export const refusalTexts = {
  alert_header_checkout: ['Checkout', 'ui_texts_shopping_cart'],
  alert_header_error_checkout: ['Error Checkout', 'ui_texts_shopping_cart'],
  alert_unavailable_product_content_info: [
    "Some items are unavailable or limited per customer. Tap 'Remove' to clear these items:",
    'ui_texts_shopping_cart',
  ],
  alert_unavailable_product_content_unavailable_items: ['Unavailable items:', 'ui_texts_shopping_cart'],
  alert_unavailable_product_content_limited: ['Limited per customer:', 'ui_texts_shopping_cart'],
  feedback_booking_time_has_passed_please_remove: [
    'Booking time has passed, please remove',
    'ui_texts_service',
  ],
  ui_text_minimal_transaction_value_note: [
    'Minimal transaction value is Rp 10,000',
    'ui_texts_shopping_cart',
  ],
} satisfies UiTextTable;

export interface Refusal {
  header: string;
  message: string;
  /** What has to leave the cart before the order can be sent again */
  remove?: Id[];
}

/** Why an order wasn't taken; nothing when the back-end doesn't say. */
export function refusalOf(
  result: TransactionResult,
  texts: Record<keyof typeof refusalTexts, string>,
): Refusal | undefined {
  // Empty lists don't count as a reason, so the lengths are tested below and not whether the
  // fields are there.
  const [unavailable, limited] = [toList(result.unavailable_product), toList(result.limited_product)];
  const header = texts.alert_header_checkout;
  if (unavailable.length || limited.length) {
    // A heading comes only with products under it, so a cart with nothing but limited ones doesn't
    // mention unavailable items.
    const list = (heading: string, products: typeof limited) =>
      products.length ? [heading, ...products.map(({ title }) => `- ${title}`)] : [];
    const message = [
      texts.alert_unavailable_product_content_info,
      ...list(texts.alert_unavailable_product_content_unavailable_items, unavailable),
      ...list(texts.alert_unavailable_product_content_limited, limited),
    ].join('\n');
    // The ids follow the order of the message, and a product in both lists is named twice.
    return { header, message, remove: [...unavailable, ...limited].map(({ id }) => id) };
  }
  // Compared with true itself, so a missing field is no reason.
  if (result.time_has_passed === true) {
    const advice = texts.feedback_booking_time_has_passed_please_remove;
    return { header, message: `${advice} "${result.product_service ?? ''}"` };
  }
  // Here false is the sign of trouble; a result without the field passes on to the next check.
  if (result.vtMinimumTransValue === false) {
    return { header, message: texts.ui_text_minimal_transaction_value_note };
  }
  // An empty message counts as none, which leaves the caller with undefined to deal with.
  return result.message ? { header: texts.alert_header_error_checkout, message: result.message } : undefined;
}
