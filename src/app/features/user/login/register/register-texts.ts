/*
 * Gives the default wording of the registration pages, with the text group each row belongs to.
 * RegisterPage turns the table into its `texts`, which its subclasses share for titles, buttons
 * and alerts.
 */
import { UiTextTable } from '@core/client/ui-texts';
import { formTexts } from '@core/forms/form-texts';

/**
 * The form texts are spread first, so a row below with the same key takes precedence. Two texts
 * are beginnings: RegisterPage adds the name to the welcome and the field's name to the wrong
 * format. The minimum of 6 characters matches the passwordLength of CustomRegisterForm1Page and
 * has to change with it; RegisterVeltoPage asks for 8 and brings its own hints.
 */
export const registerTexts = {
  ...formTexts,
  text_get_location: ['Get Location', 'ui_texts_register'],
  input_text_required: ['This field is required', 'ui_texts_general', 'input_text_field_required'],
  input_error_text_min_characters: ['Must be 6 characters minimum.', 'ui_texts_register'],
  title_register: ['Registration', 'ui_texts_register'],
  ui_text_register: ['Registration', 'ui_texts_register'],
  ui_text_register_subtitle: ['Become our user to get all the benefit', 'ui_texts_register'],
  ui_list_header_fill_form: ['Please fill this form below', 'ui_texts_general'],
  button_register: ['Register', 'ui_texts_register'],
  text_registration_tnc_agree: ['By clicking the button below, you have accepted our', 'ui_texts_register'],
  text_registration_tnc_title: ['Terms and Conditions', 'ui_texts_register'],
  alert_register_title: ['Registration', 'ui_texts_register'],
  alert_subheader_success: ['Success', 'ui_texts_register'],
  alert_subheader_failed: ['Failed', 'ui_texts_register'],
  alert_register_success: ['Successfully registered. Welcome ', 'ui_texts_register'],
  alert_register_failed_unknown: [
    'Register failed, unknown error. Please contact your admin or try again.',
    'ui_texts_register',
  ],
  alert_creating_account: ['Creating your account...', 'ui_texts_register'],
  alert_content_please_fill_required: ['Please fill all required fields', 'ui_texts_general'],
  input_error_text_wrong_format: ['Wrong format : ', 'ui_texts_register'],
  input_error_password_match: ['Password and Password Confirmation does not match.', 'ui_texts_register'],
} satisfies UiTextTable;
