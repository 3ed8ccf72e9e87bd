import type { LoginResponse } from '@core/account/sign-in';
import type { LoginText } from './login-texts';

/** What a user is known by, besides the password. */
export type LoginMode = 'email' | 'username' | 'phone';

const lacksName: Record<LoginMode, LoginText> = {
  email: 'alert_login_failed_requirement_email',
  username: 'alert_login_failed_requirement_username',
  phone: 'alert_login_failed_requirement_phone_number',
};
const lacksPassword: Record<LoginMode, LoginText> = {
  email: 'alert_login_failed_wrong_email_password',
  username: 'alert_login_failed_wrong_username_password',
  phone: 'alert_login_failed_requirement_phone_number',
};
const refusals: Partial<Record<string, LoginText>> = {
  unapproved: 'alert_login_failed_unapproved',
  unverified_account: 'alert_login_failed_verify',
  not_verified: 'alert_login_failed_not_verified',
  wrong_phone_number: 'alert_message_wrong_phone_number_password',
  has_been_verified: 'alert_message_has_been_verified',
};

/** What to tell a user who has left something out; nothing when the form is complete. */
export function textForMissing(mode: LoginMode, name: string, password: string): LoginText | undefined {
  if (mode === 'phone' ? !readPhoneNumber(name) : !name) return lacksName[mode];
  return password ? undefined : lacksPassword[mode];
}

/** What to tell a user whom the back-end has refused. */
export function textForRefusal(status_code = ''): LoginText {
  return refusals[status_code] ?? 'alert_login_failed_wrong_email_password';
}

/** Whether the back-end has refused the name or the password, and not the account for a reason of its own. */
export function isUnknownName({ success, status_code = '' }: LoginResponse): boolean {
  return !success && !refusals[status_code];
}

/** What to tell a user whose phone number can't be used for a new code. */
export function textForPhoneRefusal(status = ''): LoginText {
  return ['invalid', 'blacklist'].includes(status)
    ? 'alert_invalid_phone_number'
    : 'alert_message_phone_number_already_used';
}

/**
 * The number as it is dialled from abroad, without a leading 0; nothing when there is none. Phones fill in "+62" with
 * it, which stands before every number here.
 */
export function readPhoneNumber(text: string): number | undefined {
  const digits = text
    .replace(/[^\d+]/g, '')
    .replace(/^\+62/, '')
    .replace(/\D/g, '');
  return digits ? Number(digits) : undefined;
}
