import { UiTextTable } from '@core/client/ui-texts';

export const loginTexts = {
  title: ['', 'menu', 'login'],
  ui_text_forgot_password: ['Forgot Password ?', 'menu'],
  ui_text_welcome: ['Welcome', 'ui_texts_login'],
  ui_text_welcome_subtitle: ['Login to have the full experience', 'ui_texts_login'],
  ui_text_login_here: ['Login Here', 'ui_texts_login'],
  placeholder_email: ['Email', 'ui_texts_login'],
  placeholder_username: ['Username', 'ui_texts_login'],
  placeholder_password: ['Password', 'ui_texts_login'],
  placeholder_phone_number: ['Phone Number', 'ui_texts_login'],
  ui_text_click_here: ['Tap Here', 'ui_texts_login'],
  button_text_login: ['Login', 'ui_texts_login'],
  ui_text_dont_have_account: ["Don't have any account ?", 'ui_texts_login'],
  button_text_register: ['Register', 'ui_texts_login'],
  alert_login_success: ['Login success!', 'ui_texts_login'],
  alert_login_failed_requirement_email: ['Email and password must be filled.', 'ui_texts_login'],
  alert_login_failed_wrong_email_password: ['Wrong email or password', 'ui_texts_login'],
  alert_login_failed_requirement_username: ['Username and password must be filled', 'ui_texts_login'],
  alert_login_failed_wrong_username_password: ['Wrong username or password', 'ui_texts_login'],
  alert_login_failed_connection: [
    'Login Failed. Please check your internet connection and try again',
    'ui_texts_login',
  ],
  alert_login_failed_verify: [
    'Failed to login. Please verify your account and retry login.',
    'ui_texts_login',
  ],
  alert_login_failed_unapproved: [
    'Your account has not been approved by our Administrator.',
    'ui_texts_login',
  ],
  alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  ui_text_account_verification: ['Account Verification', 'ui_texts_otp_verification'],
  alert_message_account_verification: [
    'Please login and insert your phone number for verification',
    'ui_texts_otp_verification',
  ],
  ui_text_back_to_login: ['Back to Login', 'ui_texts_otp_verification'],
  button_text_verify: ['Verify', 'ui_texts_otp_verification'],
  alert_login_failed_requirement_phone_number: [
    'Phone number and password must be filled.',
    'ui_texts_otp_verification',
  ],
  alert_login_failed_not_verified: ['Your phone number has not been verified', 'ui_texts_otp_verification'],
  alert_message_wrong_phone_number_password: ['Wrong phone number or password', 'ui_texts_otp_verification'],
  alert_message_has_been_verified: ['Your account has been verified', 'ui_texts_otp_verification'],
  alert_invalid_phone_number: ['Invalid Phone Number', 'ui_texts_otp_verification'],
  alert_message_phone_number_already_used: ['Phone number already used', 'ui_texts_otp_verification'],
} satisfies UiTextTable;

export type LoginText = keyof typeof loginTexts;
