/*
 * Gathers the texts of the form page in one table, each entry a default wording with the name of
 * its group. The page hands the whole table to uiTexts, while the bar code lookup picks a single
 * entry from it.
 */
import { UiTextTable } from '@core/client/ui-texts';
import { formTexts, wrongFormatText } from '@core/forms/form-texts';

/**
 * Later entries win: a key below replaces the same key from either spread. The closing "satisfies"
 * checks the shape but keeps the exact keys, on which the page's type for its placeholders relies.
 */
export const form1Texts = {
  ...formTexts,
  ...wrongFormatText,
  button_text_take_photo: ['Take Photo', 'ui_texts_custom_forms'],
  title_text_form: ['Please Fill this Form', 'ui_texts_custom_forms'],
  button_text_submit: ['Submit Form', 'ui_texts_custom_forms'],
  popup_form_title: ['Form', 'ui_texts_custom_forms'],
  popup_form_button_submit_success: ['Ok', 'ui_texts_custom_forms'],
  popup_form_submit_success: ['Submit Form Success', 'ui_texts_custom_forms'],
  popup_form_submit_failed: [
    'Failed to submit form, please check your internet connection and try again.',
    'ui_texts_custom_forms',
  ],
  alert_content_please_fill_required: ['Please fill all required fields', 'ui_texts_general'],
  ui_text_form: ['Form', 'ui_texts_custom_forms'],
  ui_text_history: ['History', 'ui_texts_custom_forms'],
  placeholder_type_here: ['Type here', 'ui_texts_custom_forms'],
  placeholder_select_here: ['Select Here', 'ui_texts_custom_forms'],
  placeholder_select_one: ['Select One', 'ui_texts_custom_forms'],
  input_text_required: ['This field is required', 'ui_texts_custom_forms'],
} satisfies UiTextTable;
