/*
 * Answers the calls about a user's session, device and balances. Requests are matched against the
 * user records of the client, and `findUser` is the shared way to one by id, used by the address
 * handlers too. Login stores the device id on the record, `getDeviceId` reads it back and logout
 * empties it, so a user has one device at a time.
 */
import type { ClientApp } from '../client/client-app';
import type { UserRecord } from '../client/users';
import { Call, found, Route } from '../wire/call';
import { asText } from '../wire/metas';
import { wireUser } from '../wire/users';

/** Signing in and out, and what the side menu shows of a user. */
export const accountRoutes: Route[] = [
  { name: 'post_login', at: 'POST /v1/company-user-login', answer: login },
  { name: 'logout_user', at: 'GET /v1/company-user-logout', answer: logout },
  { name: 'get_device_id', at: 'GET /v1/get-company-user-device-id', answer: getDeviceId },
  {
    name: 'post_reload_membership_point',
    at: 'POST /v1/membership-reload-points/:appId',
    token: 'bearer',
    answer: reloadPoints,
  },
  { name: 'check_dana_account', at: 'GET /v1/dana/check-account/:appId/:userId', answer: checkDanaAccount },
];

/**
 * Ids are compared as strings because they come from paths, queries and bodies, so "501" finds
 * 501. Callers use the result unchecked and rely on `found` not returning undefined.
 */
export function findUser(client: ClientApp, id: unknown): UserRecord {
  return found(
    client.users.find((user) => String(user.id) === String(id)),
    'user',
  );
}

function login({ client, body }: Call) {
  // An empty email falls through to the username, and the same test below picks the field to
  // compare with.
  const name = String(body.email || body.username).toLowerCase();
  const byPhone = body.otp_phone_number !== undefined;
  const user = client.users.find(({ email, username, phone }) =>
    byPhone
      ? phone === String(body.otp_phone_number)
      : name === (body.email ? email : username).toLowerCase(),
  );
  // An unknown user and a wrong password get the same answer. The password counts for a phone
  // login too.
  if (!user || user.password !== body.password) {
    return { success: false, status_code: byPhone ? 'wrong_phone_number' : 'wrong_password' };
  }
  // Asked only after the password, so the reason for a refusal goes to somebody who knows it.
  if (user.refused) return { success: false, status_code: user.refused };
  if (body.account_verification && user.phone) return { success: false, status_code: 'has_been_verified' };
  user.device_id = String(body.device_id ?? '');
  return { success: true, user: wireUser(client, user) };
}

function logout({ client, query }: Call) {
  findUser(client, query.user_id).device_id = '';
  return { success: true };
}

function getDeviceId({ client, query }: Call) {
  return { success: true, device_id: findUser(client, query.user_id).device_id };
}

function reloadPoints({ client, body }: Call) {
  const user = findUser(client, body.user_id);
  // Taken from the wire form, since the record itself holds a bare number of points and only the
  // id of the group.
  const { points, company_user_group } = wireUser(client, user);
  const { loyalty_connect, loyalty_balance, loyalty_reward } = user.meta;
  return {
    success: true,
    loyalty_connect: asText(Boolean(loyalty_connect && client.options.loyalty_integration_active)),
    points: { ...points, loyalty_balance, loyalty_reward },
    user_group: company_user_group?.name ?? '',
  };
}

function checkDanaAccount({ client, params }: Call) {
  const { dana_balance } = findUser(client, params.userId).meta;
  // A balance of 0 is answered as failed, just like a missing one.
  return dana_balance ? { result: 'success', dana_balance } : { result: 'failed' };
}
