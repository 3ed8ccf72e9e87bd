/*
 * Holds the wording of the one-time-code page as rows of default text and the name of the text
 * group. OtpVerificationPage hands the table to uiTexts and reads the resulting texts by these
 * keys.
 */
import { UiTextTable } from '@core/client/ui-texts';

/**
 * `satisfies` checks the rows against UiTextTable but keeps the exact keys in the type of
 * otpTexts, which a plain type annotation would widen away.
 */
export const otpTexts = {
  ui_text_otp_verification: ['OTP Verification', 'ui_texts_otp_verification'],
  ui_text_note_verify: ['Please type the verification code send to', 'ui_texts_otp_verification'],
  ui_text_not_receive_otp: ["Didn't receive the OTP ?", 'ui_texts_otp_verification'],
  ui_text_resend_code: ['RESEND CODE', 'ui_texts_otp_verification'],
  ui_text_resend_code_in: ['Resend Code In', 'ui_texts_otp_verification'],
  ui_text_get_via_sms: ['Get OTP via SMS', 'ui_texts_otp_verification'],
  ui_text_get_via_wa: ['Get OTP via WA', 'ui_texts_otp_verification'],
  button_text_verify: ['Verify', 'ui_texts_otp_verification'],
  alert_invalid_otp: [
    'The OTP you entered is invalid. Please enter the correct OTP',
    'ui_texts_otp_verification',
  ],
  alert_otp_expired: ['Your OTP has expired', 'ui_texts_otp_verification'],
  alert_invalid_phone_number: ['Invalid Phone Number', 'ui_texts_otp_verification'],
  alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  alert_button_cancel: ['Cancel', 'ui_texts_general'],
} satisfies UiTextTable;
