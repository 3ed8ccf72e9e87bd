/*
 * Signs users in with tokens of its own and serves their commission records in pages. Login and
 * refresh both end in handOut, which stores a new pair of tokens in the two maps; emailFor later
 * turns an access token back into the user's email. That email is the key to the records. The maps
 * belong to the module, so sessions are shared by all client apps and are gone after a restart.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { ClientApps } from '../client/client-app';
import { commissions } from '../demo/commissions';
import { parseRecord, readText } from '../wire/body';
import { pageOf } from '../wire/paging';

/** An access token is good for this long, a refresh token for one use. */
const LIFETIME = 5 * 60_000;

/** Whose the tokens are, and until when they are good. */
const accessTokens = new Map<string, { email: string; until: number }>();
/**
 * From refresh token to email. An entry has no time limit and goes when it is used.
 */
const refreshTokens = new Map<string, string>();

/**
 * Stands in for the commission service. It knows the users of the client apps, but signs them in by
 * itself, with tokens that expire.
 */
export async function answerCommissions(
  apps: ClientApps,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://commissions');
  const body = parseRecord(await readText(request));
  const token = request.headers.authorization?.replace('Bearer ', '') ?? '';
  // Worked out for each request, but only the records depend on it; login and refresh work without
  // a valid access token.
  const email = emailFor(token);
  const send = (answer: unknown, status = 200) => {
    response.writeHead(status, { 'Content-Type': 'application/json' });
    response.end(JSON.stringify(answer));
  };

  // Whatever stands before /api/ is cut off, so the service can be mounted under a prefix:
  // /some/path/api/auth/login is matched as /api/auth/login.
  switch (`${request.method} ${pathname.replace(/^.*(?=\/api\/)/, '')}`) {
    case 'POST /api/auth/login':
      // A failed login finds no email, and handOut then answers with an error text under status
      // 200.
      return send(handOut(findEmail(apps, body)));
    case 'POST /api/auth/refresh-token': {
      const owner = refreshTokens.get(String(body.refresh_token));
      // The owner is read first and the token deleted before new ones are handed out, so a second
      // use finds nobody and gets the error.
      refreshTokens.delete(String(body.refresh_token));
      return send(handOut(owner));
    }
    case 'GET /api/auth/logout':
      accessTokens.delete(token);
      return send({});
    case 'GET /api/user/ancery':
      return email ? send(recordsOf(email, searchParams)) : send({ message: 'Unauthenticated.' }, 401);
    default:
      return send({ message: 'Not found.' }, 404);
  }
}

function findEmail(apps: ClientApps, { username, password, company_id }: Record<string, unknown>) {
  const name = String(username).toLowerCase();
  // An unknown company has no users, so the login fails like one with a wrong password.
  const users = apps.byCompany(company_id)?.users ?? [];
  // The name may be the email or the username in any case, but the password has to match exactly.
  return users.find(
    (user) =>
      [user.email, user.username].some((own) => own.toLowerCase() === name) && user.password === password,
  )?.email;
}

function handOut(email: string | undefined) {
  if (!email) return { error: 'Unauthorised' };
  const [access_token, refresh_token] = [randomUUID(), randomUUID()];
  accessTokens.set(access_token, { email, until: Date.now() + LIFETIME });
  refreshTokens.set(refresh_token, email);
  return { access_token, refresh_token };
}

function emailFor(token: string): string | undefined {
  const known = accessTokens.get(token);
  // An access token stops counting at the very millisecond of until, and is then treated like an
  // unknown one.
  return known && known.until > Date.now() ? known.email : undefined;
}

function recordsOf(email: string, query: URLSearchParams) {
  const page = Number(query.get('page') ?? 1);
  // A user without commissions gets an empty page, not an error. Without parameters it is page 1
  // with up to ten entries.
  const { entries, next_page } = pageOf(commissions[email] ?? [], page, Number(query.get('per_page') ?? 10));
  // If page 2 follows, the address is /?page=2; it carries the page only, so per_page has to be
  // sent again.
  return { data: entries, current_page: page, next_page_url: next_page ? `/?page=${next_page}` : null };
}
