/*
 * Registers users and verifies phone numbers through a small state kept per number in
 * client.codes. Sending a code sets the number to 'sent', and the right code moves it to
 * 'accepted'. Registration with a phone number requires 'accepted', so those two calls must come
 * first. A user who has an account already can pass a user_id with the code and gets the number
 * stored at once.
 */
import { newId } from '../client/client-app';
import { dayOf } from '../client/texts';
import type { UserRecord } from '../client/users';
import { parseRecord } from '../wire/body';
import { Call, Route } from '../wire/call';
import { wireUser } from '../wire/users';
import { findUser } from './accounts';

/** Making an account, and proving a phone number. The code that reaches a phone is its last four digits. */
export const registrationRoutes: Route[] = [
  { name: 'post_form', at: 'POST /v1/company-user-register', answer: register },
  {
    name: 'check_phone_number',
    at: 'POST /v1/zenziva/check-phone-number/:appId',
    token: 'body',
    answer: checkPhoneNumber,
  },
  {
    name: 'send_otp_via_sms',
    at: 'POST /v1/zenziva/send-otp-via-sms/:appId',
    token: 'body',
    answer: sendCode,
  },
  { name: 'send_otp_via_wa', at: 'POST /v1/zenziva/send-otp-via-wa/:appId', token: 'body', answer: sendCode },
  {
    name: 'verify_otp',
    at: 'POST /v1/zenziva/check-otp-verification/:appId',
    token: 'body',
    answer: checkCode,
  },
];

function register({ client, body }: Call) {
  const [email, username, password] = [body.email, body.username, body.password].map(String);
  // Addresses are compared without regard to case, though the new one is stored as typed.
  if (client.users.some((user) => user.email.toLowerCase() === email.toLowerCase())) {
    return { success: false, message: 'This e-mail address has an account already.' };
  }
  const phone = body.otp_phone_number === undefined ? undefined : String(body.otp_phone_number);
  // The number is optional; only a form that brings one must have had it accepted.
  if (phone && client.codes.get(phone) !== 'accepted') {
    return { success: false, message: 'This phone number has not been verified.' };
  }
  // Questions left unanswered arrive as null and are not stored.
  const answers = Object.entries(parseRecord(String(body.meta))).filter(([, answer]) => answer !== null);
  const user: UserRecord = {
    id: newId(client),
    username,
    email,
    password,
    phone,
    points: 0,
    group_id: null,
    device_id: String(body.device_id),
    meta: Object.fromEntries(answers),
  };
  client.users.push(user);
  // Testing the code first matters: without it, a form with no referral code would match the first
  // user who has none, undefined being equal to undefined.
  const friend = client.users.find(({ referral_code: code }) => code && code === body.referral_code);
  if (friend) {
    client.referrals.push({
      user_id: friend.id,
      recipient_username: username,
      recipient_email: email,
      created_at: dayOf(new Date()),
    });
  }
  return { success: true, user: wireUser(client, user) };
}

function checkPhoneNumber({ client, body }: Call) {
  const phone = String(body.phone_number);
  if (phone.length < 8) return { result: false, status: 'invalid' };
  return client.users.some((user) => user.phone === phone)
    ? { result: false, status: 'used' }
    : { result: true };
}

function sendCode({ client, body }: Call) {
  const phone = String(body.phone_number);
  if (phone.length < 8) return { result: false, status: 'invalid' };
  // Asking again resets even an accepted number to 'sent', so it must be verified anew before
  // registration.
  client.codes.set(phone, 'sent');
  return { result: true, status: 'success' };
}

/** A code serves once. */
function checkCode({ client, body }: Call) {
  const phone = String(body.otp_phone_number);
  // A number that never got a code and one already accepted both end here.
  if (client.codes.get(phone) !== 'sent') return { result: false, status: 'expired' };
  // A wrong code leaves the state at 'sent', so the user can try again.
  if (body.otp !== phone.slice(-4)) return { result: false, status: 'wrong' };
  client.codes.set(phone, 'accepted');
  const message = 'Your phone number has been verified.';
  // Without a user_id there is no account to store the number in; the accepted state waits for
  // register.
  if (body.user_id === undefined) return { result: true, message };
  const user = findUser(client, body.user_id);
  user.phone = phone;
  return { result: true, message, user: wireUser(client, user) };
}
