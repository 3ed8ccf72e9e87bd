import { UiTextTable } from '@core/client/ui-texts';
import { formTexts } from '@core/forms/form-texts';

export const moodleEditProfileTexts = {
  ...formTexts,
  ui_text_edit_moodle_profile: ['Edit Moodle Profile', 'ui_texts_moodle'],
  ui_text_save_changes: ['Save Changes', 'ui_texts_moodle'],
  ui_text_moodle_user_not_found: ['Moodle user not found', 'ui_texts_moodle'],
  ui_text_firstname: ['First Name', 'ui_texts_moodle'],
  ui_text_lastname: ['Last Name', 'ui_texts_moodle'],
  alert_text_header: ['Notification', 'ui_texts_moodle'],
  alert_text_message_data_required: [
    'Please check your data again. Make sure all data has been filled.',
    'ui_texts_moodle',
  ],
  alert_text_confirm_save_title: ['Save Changes Confirmation', 'ui_texts_moodle'],
  alert_text_confirm_save_content: ['Do you want to save the changes ?', 'ui_texts_moodle'],
  alert_text_update_profile_title: ['Update Profile', 'ui_texts_moodle'],
  alert_text_update_profile_success: ['Successfully updated profile', 'ui_texts_moodle'],
  alert_text_update_profile_failed: [
    'Failed to change profile, please check your internet connection and try again',
    'ui_texts_moodle',
  ],
  alert_text_message_error_detail: ['An error occured in sending data. Please try again', 'ui_texts_moodle'],
} satisfies UiTextTable;
