import { UiTextTable } from '@core/client/ui-texts';

export const giftTexts = {
  button_text_take_photo: ['Take Photo', 'ui_texts_transactions'],
  button_text_choose_photo: ['Choose Photo', 'ui_texts_transactions'],
  button_text_how_to_pay: ['How to Pay', 'ui_texts_transactions'],
  button_text_how_to_contribute: ['', 'ui_texts_transactions'],
  button_text_continue_payment: ['Continue Payment', 'ui_texts_transactions'],
  subtitle_text_transaction_receipt: ['Transaction Receipt', 'ui_texts_transactions'],
  subtitle_text_payment: ['Payment', 'ui_texts_transactions'],
  ui_text_uploading: ['Uploading...', 'ui_texts_transactions'],
  ui_text_date: ['Date', 'ui_texts_transactions'],
  ui_text_reason: ['Reason', 'ui_texts_transactions'],
  ui_text_total_donation: ['Total Donation', 'ui_texts_donation'],
  ui_text_your_donation: ['Your Donation', 'ui_texts_donation'],
  ui_text_donate_again: ['Donate again', 'ui_texts_donation'],
  ui_text_donation_detail: ['Donation Detail', 'ui_texts_donation'],
} satisfies UiTextTable;
