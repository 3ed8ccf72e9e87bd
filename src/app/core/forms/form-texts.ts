import { UiTextTable } from '@core/client/ui-texts';

/** The words that every described form needs. A page names another entity where its client's words stand there. */
export const formTexts = {
  ui_text_select_phone_code: ['Phone Code', 'ui_texts_custom_forms'],
  text_get_location: ['Get Location', 'ui_texts_custom_forms'],
  alert_content_need_maps_api_key: ['Maps API Key is needed to show map', 'ui_texts_general'],
  text_upload_image_modal: ['Upload Image', 'ui_texts_upload_image'],
  text_upload_image_description: [
    'Please upload image using one of the option below',
    'ui_texts_upload_image',
  ],
  button_text_take_photo: ['Take Photo', 'ui_texts_upload_image'],
  button_text_browse: ['Browse Image', 'ui_texts_upload_image'],
} satisfies UiTextTable;

/** What the client's own forms say of an answer that can't be right; some other pages say it, too. */
export const wrongFormatText = {
  input_text_invalid: ['Wrong Format', 'ui_texts_custom_forms'],
} satisfies UiTextTable;

/** What a form needs to say. Only some pages have notes below a field. */
export interface FormTexts extends Record<keyof typeof formTexts, string> {
  input_text_required?: string;
  /** Below what can't be right. */
  input_text_invalid?: string;
  /** The same of an e-mail address, where a page has words of its own for that. */
  input_text_email_wrong_format?: string;
  /** Always below passwords. */
  input_error_text_min_characters?: string;
}
