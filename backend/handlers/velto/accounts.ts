/*
 * Registers accounts, changes their profile and lists their purchases, all on the records that
 * veltoOf gives for the client app. A new account has no session: the login handler has to create
 * one before changeAccount or listPurchases can find the account through findSession. The profile
 * lives in account.fields, while the password is kept beside it, so that answers made from the
 * fields don't carry it.
 */
import { newId } from '../../client/client-app';
import { Call, found, Route } from '../../wire/call';
import { pageOf } from '../../wire/paging';
import { findSession, veltoOf } from './sessions';

/** Making and changing an account of the pet owners' server, and what was bought with it. */
export const veltoAccountRoutes: Route[] = [
  { name: 'register_velto', at: 'POST /v1/velto/register/:appId', answer: register },
  { name: 'post_edit_profile_velto', at: 'POST /v1/velto/account/set/:appId', answer: changeAccount },
  { name: 'transactions_velto', at: 'POST /v1/velto/transactions/:appId', answer: listPurchases },
];

function register({ client, body }: Call) {
  // The password and the language are taken off here, so that neither ends up among the stored
  // fields.
  const { password, lang, ...fields } = body;
  const { accounts, stores } = veltoOf(client);
  const isFrench = lang === 'fr';
  if (accounts.some((account) => account.fields.email === fields.email)) {
    const message = isFrench ? 'Cette adresse a déjà un compte.' : 'This address has an account already.';
    // The text sits one level deeper in this answer than in the other two, where message is a
    // plain string. Whoever reads it has to tell them apart by result.
    return { result: 'error', message: { message } };
  }
  // The store must be a key of the stores, and a password of seven characters is refused where
  // eight pass.
  if (!(String(fields.id_store) in stores) || String(password).length < 8) {
    return { result: 'refused', message: isFrench ? 'Compte refusé.' : 'No such account.' };
  }
  const [first_name, email] = [fields.first_name, fields.email].map(String);
  accounts.push({
    id: newId(client),
    password: String(password),
    fields: { ...fields, first_name, email },
    pets: [],
    purchases: [],
  });
  return { result: 'success', message: 'Created' };
}

/** 1 says that all of it is kept, anything else that nothing is. */
function changeAccount({ client, body }: Call) {
  const { session_id, password, ...fields } = body;
  const account = findSession(client, session_id);
  // The account itself is left out of the comparison, so a profile sent back with its own
  // unchanged address is not taken for a duplicate.
  const isTaken = veltoOf(client).accounts.some(
    (other) => other !== account && other.fields.email === fields.email,
  );
  // All the checks stand before the first write, which is what makes the change all or nothing. A
  // password that isn't sent is not checked and stays as it was.
  if (!account || isTaken || (password !== undefined && String(password).length < 6)) return 0;
  // Fields that the request leaves out keep their old values. Setting lang to undefined keeps the
  // request's language out of the JSON of the profile.
  Object.assign(account.fields, { ...fields, lang: undefined });
  if (password !== undefined) account.password = String(password);
  return 1;
}

function listPurchases({ client, body, query }: Call) {
  const { purchases } = found(findSession(client, body.session_id), 'session');
  // Only the name changes from entries to items; whatever else pageOf returns is passed on as it
  // is.
  const { entries: items, ...page } = pageOf(purchases, query.page_num);
  return { items, ...page };
}
