import { randomUUID } from 'node:crypto';
import type { ClientApp } from '../../client/client-app';
import type { VeltoAccountRecord } from '../../client/velto';
import { Call, found, Route } from '../../wire/call';

/** The pet owners' server knows everybody by their session, and asks for no token. */
export const veltoSessionRoutes: Route[] = [
  {
    name: 'post_login_velto',
    at: 'POST /v1/velto/login/:appId',
    answer: ({ client, body }) => {
      const account = veltoOf(client).accounts.find(
        ({ fields, password }) => fields.email === body.email && password === body.password,
      );
      if (!account) return { status: 'error' };
      account.session_id ??= randomUUID();
      return { status: 'success', session_id: account.session_id };
    },
  },
  {
    name: 'get_account_velto',
    at: 'POST /v1/velto/account/get/:appId',
    // A session that has ended is told by an answer without the account.
    answer: ({ client, body }) => findSession(client, body.session_id)?.fields ?? {},
  },
  {
    name: 'get_store_list_velto',
    at: 'GET /v1/velto/stores/:appId',
    answer: ({ client }: Call) => veltoOf(client).stores,
  },
];

export function veltoOf({ velto }: ClientApp) {
  return found(velto, 'edition');
}

export function findSession(client: ClientApp, session_id: unknown): VeltoAccountRecord | undefined {
  return veltoOf(client).accounts.find((account) => account.session_id && account.session_id === session_id);
}
