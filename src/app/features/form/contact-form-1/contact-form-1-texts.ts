/*
 * Pairs the contact form's text keys with a wording and the name of a text group; the page hands
 * the table to `uiTexts` and reads the results by key.
 */
import { UiTextTable } from '@core/client/ui-texts';
import { formTexts } from '@core/forms/form-texts';

/**
 * Entries below the spread win over those of `formTexts` with the same key. There are messages for
 * a missing email and name, but none for the content: the page has its own wording for that.
 */
export const contactForm1Texts = {
  ...formTexts,
  ui_text_title_fill_form: ['Contact Form', 'ui_texts_contact_forms'],
  ui_list_header_fill_form: ['Please fill this form', 'ui_texts_contact_forms'],
  input_text_email: ['Email', 'ui_texts_contact_forms'],
  input_placeholder_email: ['Email', 'ui_texts_contact_forms'],
  input_text_name: ['Name', 'ui_texts_contact_forms'],
  input_placeholder_name: ['Name', 'ui_texts_contact_forms'],
  input_text_content: ['Content', 'ui_texts_contact_forms'],
  input_placeholder_content: ['Content', 'ui_texts_contact_forms'],
  text_button_submit: ['Submit', 'ui_texts_contact_forms'],
  input_required_error_email: ['Email must be Filled', 'ui_texts_contact_forms'],
  input_required_error_name: ['Name must be Filled', 'ui_texts_contact_forms'],
  alert_contact_form_title: ['Contact Form', 'ui_texts_contact_forms'],
  alert_submit_form_success: ['Successfully Submitted Form.', 'ui_texts_contact_forms'],
  alert_submit_form_failed: [
    'Failed to submit form. Please check your internet connection and try again.',
    'ui_texts_contact_forms',
  ],
  alert_text_success: [' Success', 'ui_texts_general'],
  alert_text_failed: ['Failed', 'ui_texts_general'],
} satisfies UiTextTable;
