/*
 * Lets users read and change their own record, and tie a loyalty membership or a wallet to it.
 * Handlers find the user first and then change that stored record in place, so the next request
 * sees the change. Both outside accounts live as entries in user.meta: loyalty under keys with a
 * common prefix, the wallet as a balance. Linking writes those entries and unlinking clears or
 * switches them off.
 */
import type { ClientApp } from '../client/client-app';
import type { UserRecord } from '../client/users';
import { parseRecord } from '../wire/body';
import { type Call, Refusal, type Route } from '../wire/call';
import { wireUser } from '../wire/users';
import { findUser } from './accounts';

/** What users change about their accounts: details, passwords, and the accounts elsewhere that belong to them. */
export const profileRoutes: Route[] = [
  { name: 'post_edit_profile', at: 'GET /v1/company-user-profile', token: 'bearer', answer: getProfile },
  { name: 'post_edit_profile', at: 'POST /v1/company-user-profile', token: 'bearer', answer: saveProfile },
  { name: 'post_change_password', at: 'POST /v1/company-user-change-password', answer: changePassword },
  {
    name: 'post_reset_password',
    at: 'POST /v1/company-user-forgot-password',
    answer: ({ client, body }) => ({ success: client.users.some(({ email }) => email === body.user_email) }),
  },
  {
    name: 'post_delete_account',
    at: 'POST /v1/delete-account/:appId/:user_id',
    token: 'bearer',
    answer: deleteAccount,
  },
  { name: 'post_login_loyalty', at: 'POST /v1/loyalty/get-data-member', answer: linkLoyalty },
  { name: 'post_logout_loyalty', at: 'POST /v1/loyalty/disconnect', answer: unlinkLoyalty },
  { name: 'post_dana_login', at: 'POST /v1/dana/login/:appId', answer: linkWallet },
  {
    name: 'disconnect_dana_account',
    at: 'GET /v1/dana/disconnect-account/:appId/:userId',
    answer: unlinkWallet,
  },
];

function getProfile({ client, query }: Call) {
  return { user: wireUser(client, findUser(client, query.user_id)) };
}

function saveProfile({ client, body }: Call) {
  const user = findUser(client, body.user_id);
  // The referral code is a field of the user itself, so it is taken out before the rest goes into
  // meta.
  const { referral_code, ...meta } = parseRecord(String(body.meta));
  const username = String(body.username ?? user.username);
  // The user is left out of the search, so that saving an unchanged name succeeds. This check
  // comes before any write, and a refusal leaves the record as it was.
  if (client.users.some((other) => other !== user && other.username === username)) {
    return { success: false, message: 'Somebody else has this name already.' };
  }
  // Spreading false adds nothing, so a form without a referral code keeps the stored one.
  Object.assign(user, { username, ...(referral_code !== undefined && { referral_code }) });
  for (const [key, answer] of Object.entries(meta)) {
    // Null removes an entry; keys that the form doesn't send stay as they are.
    if (answer === null) delete user.meta[key];
    else user.meta[key] = answer;
  }
  return { success: true, user: wireUser(client, user) };
}

function changePassword({ client, body }: Call) {
  const user = findUser(client, body.user_id);
  // A wrong old password and a mistyped confirmation get the same answer, and neither changes
  // anything.
  if (user.password !== body.old_password || body.new_password !== body.confirm_password) {
    return { success: false };
  }
  user.password = String(body.new_password);
  return { success: true };
}

/** Whoever still gets something from us keeps the account until it has come. */
function deleteAccount({ client, params }: Call) {
  const user = findUser(client, params.user_id);
  // An emptied list has length 0 and passes like no list at all, so ending the last subscription
  // is enough.
  if (user.subscriptions?.length) {
    return { success: false, message: 'Please end your subscriptions first.' };
  }
  // This puts a new array in place, so a reference to client.users taken earlier still holds the
  // deleted user.
  client.users = client.users.filter((other) => other !== user);
  return { success: true };
}

function linkLoyalty({ client, body }: Call) {
  const user = findUser(client, body.user_id);
  if (!body.email || body.password !== user.password) return { err_code: 1 };
  const data = {
    balance: 75_000,
    reward: 40,
    code: 'LNT0040',
    name: user.username,
    email: body.email,
    phone: '',
  };
  // Fresh loyalty entries replace those of an earlier link, and the rest of meta is kept.
  user.meta = { ...user.meta, ...loyaltyMetas(data) };
  return { err_code: 0, data };
}

function loyaltyMetas({ code, ...data }: Record<string, unknown>) {
  // The code changes its name on the way: balance becomes loyalty_balance, code becomes
  // loyalty_member_code, and loyalty_connect is added as true.
  const values = Object.entries({ ...data, member_code: code, connect: true });
  return Object.fromEntries(values.map(([key, value]) => [`loyalty_${key}`, value]));
}

function unlinkLoyalty({ client, body }: Call) {
  // Only the flag changes; the balance and the other loyalty entries stay in meta.
  findUser(client, body.user_id).meta.loyalty_connect = false;
  return { success: true };
}

/** The wallet's own page would ask its owner first, and then lead to the address that this one gives. */
function linkWallet({ client, body }: Call) {
  const url = String(body.redirectUrl);
  ownerOf(client, url).meta.dana_balance = 120_000;
  return { url };
}

function ownerOf(client: ClientApp, url: string): UserRecord {
  // The URL constructor throws on text it can't parse, so testing first turns that into a 422.
  if (!URL.canParse(url)) throw new Refusal(422, 'No address to return to');
  return findUser(client, new URL(url).searchParams.get('user_id'));
}

function unlinkWallet({ client, params }: Call) {
  // Deleting an absent balance does nothing, so a repeated call succeeds too.
  delete findUser(client, params.userId).meta.dana_balance;
  return { result: 'success' };
}
