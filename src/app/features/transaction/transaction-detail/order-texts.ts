/*
 * Holds the wording of the order page as a table, in which each key leads to a default text and
 * the name of a group of texts. OrderActions hands the table to uiTexts and reads the result as a
 * signal, and the cards and lines receive the finished texts as OrderTexts. Some keys are put
 * together at run time, from a side of the address or from 'success' and 'failed', so a search for
 * the whole key doesn't find its use. Renaming such a key means changing the template that builds
 * it too.
 */
import { UiTextTable } from '@core/client/ui-texts';

/**
 * Pairs a text with the group that most entries share. The return type matters: without it the
 * array would be inferred as a list of strings and not as the entry that the table expects.
 * Entries of less common groups write out their pair.
 */
const own = (text: string): UiTextTable[string] => [text, 'ui_texts_transactions'];
/**
 * Does the same for the group of the hotel texts, which are read for lines of the hotel kind.
 */
const ofHotel = (text: string): UiTextTable[string] => [text, 'ui_texts_hotel'];

/** Everything that the page of an order says. */
export const orderTexts = {
  // The sum, and the lines
  subtitle_text_total: own('Total'),
  ui_text_view_invoice: own('View Invoice'),
  subtitle_text_product_detail: own('Your Order'),
  ui_text_item: own('Item(s)'),
  ui_text_per_item: own('per item'),
  ui_text_subtotal: own('Subtotal'),
  ui_text_product_notes: own('Note'),
  ui_text_initial_fee: ['Initial Fee:', 'ui_texts_shopping_cart'],
  text_points_get: ['Get', 'ui_texts_membership_menu'],
  text_points_points: ['Points', 'ui_texts_membership_menu'],
  text_room: ofHotel('room(s)'),
  text_guest: ofHotel('guest(s)'),
  text_day_night: ofHotel('Day / Night'),
  ui_text_checkin: ofHotel('Check in'),
  ui_text_checkout: ofHotel('Check out'),
  ui_text_booking_time: ['Booking time', 'ui_texts_service'],

  // What lowers and raises the sum
  ui_text_membership_group_discount: own('Membership Group Discount'),
  text_discount_value: own('Discount Value'),
  text_discount_nominal: own('Discount Nominal'),
  text_promo_code: own('Promo Code'),
  text_code: own('Promo Code'),
  text_discount: own('Discount'),
  text_tax: own('Tax'),
  ui_text_tip: own('Tip'),

  // Paying
  text_contribution: own('Contribution'),
  text_how_to_contribute: own('How to Contribute'),
  subtitle_text_payment: own('Payment'),
  ui_text_payment_type: own('Payment Type'),
  button_text_change_payment_type: own('Change Type'),
  ui_text_new_payment_type: own('New Payment Type'),
  ui_text_select_new_payment_type: own('Select New Payment Type Here'),
  ui_text_loading_changing_payment_type: own('Changing payment type . . .'),

  // The order's facts
  subtitle_text_transaction_detail: own('Transaction Detail'),
  ui_text_transaction_code: own('Transaction Code'),
  ui_text_date: own('Date'),
  ui_text_status: own('Status'),
  ui_text_reason: own('Reason'),
  ui_text_membership_group_points: own('Membership Group Points'),
  ui_text_comments: own('Comments'),
  ui_text_admin_notes: own('Admin Notes'),
  text_resi_number: own('Resi Number'),
  subtitle_text_transaction_status_log: own('Transaction Status'),
  subtitle_text_dropshipper_info: own('Dropshipper Information'),
  ui_text_dropshipper_name: ['Name', 'ui_texts_shopping_cart'],
  ui_text_dropshipper_phone_number: ['Phone Number', 'ui_texts_shopping_cart'],

  // On its way, and at the door
  text_shipping_address: ['Shipping Address', 'ui_texts_address_list'],
  text_billing_address: ['Billing Address', 'ui_texts_address_list'],
  subtitle_text_delivery_status: own('Delivery Data Information'),
  subtitle_text_delivery_status_completed: own('Completed'),
  ui_text_carrier: own('Courier'),
  ui_text_service: own('Service'),
  ui_text_price: own('Price'),
  ui_text_delivery_pick_up: own('Pick Up'),
  ui_text_branch_name: own('Branch Name'),
  ui_text_address: own('Address'),
  subtitle_text_ship_time_tracking: ['Ship Time Tracking', 'ui_texts_ship_time'],
  ui_text_status_ship_time: ['Status', 'ui_texts_ship_time'],
  ui_text_history: ['History', 'ui_texts_ship_time'],
  subtitle_text_canada_post_tracking: ['Canada Post Tracking', 'ui_texts_canada_post'],
  subtitle_text_pos_indonesia_tracking: ['POS Indonesia Tracking', 'ui_texts_pos_indonesia'],
  pos_indonesia_ui_text_history: ['History', 'ui_texts_pos_indonesia'],
  ui_text_filled_by_merchant: own('Filled by merchant'),
  ui_text_sent_by: own('Delivered By'),
  ui_text_received_by: own('Received By'),
  ui_placeholder_text_sent_by: own('Who delivered these items?'),
  ui_placeholder_text_received_by: own('Who received these items?'),
  button_text_confirm_delivery: own('Confirm Delivery'),
  ui_popup_title_confirm_delivery: own('Confirm Delivery'),
  ui_popup_confirm_delivery_success: own('Thank you for confirming the delivery!'),
  ui_popup_confirm_delivery_failed: own('Failed to confirm delivery, please try again!'),
  text_button_complete: own('Complete'),
  text_button_complain: own('Complain'),
  ui_text_complete_transaction_title: own('Complete Transaction'),
  ui_text_complete_transaction_message: own('Are you sure to complete this transaction?'),
  ui_text_complete_transaction_success: own('Transaction has been successfully completed.'),
  ui_text_complete_transaction_failed: own('Transaction is failed to be completed. Please try again.'),

  ui_text_dana: ['DANA', 'ui_texts_dana'],
  alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
} satisfies UiTextTable;

/**
 * The same keys with plain strings in place of the pairs. Since the table is checked with
 * satisfies and not annotated with its type, its exact keys survive, and keyof yields those names
 * alone. A new entry above therefore becomes available here by itself, and a removed one makes
 * direct uses of it fail to compile. Two places can share a wording and keep separate keys, as
 * both histories do, because their groups differ.
 */
export type OrderTexts = Record<keyof typeof orderTexts, string>;
