/*
 * Takes a request under /v1 from raw text to a finished response. It parses the request, finds the
 * route and the client app, and records the request on that client. Then either a prepared answer
 * or the route's own handler supplies the body. A Refusal thrown on the way becomes a JSON answer
 * with its status, while other errors go on to the caller. Prepared answers and the recorded
 * requests live on the client, so other code can steer and inspect what happens here.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import type { ClientApp, ClientApps, PreparedAnswer, SeenRequest } from '../client/client-app';
import { parseRecord, readText } from '../wire/body';
import { type Call, Refusal } from '../wire/call';
import { type Match, matchRoute } from './match-route';

const mediaType = 'application/x.zamrin.v1+json';

/** Answers one request of the application under /v1. */
export async function answerApi(
  apps: ClientApps,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  // request.url holds only path and query, so URL needs some base; its host is not used.
  const url = new URL(request.url ?? '/', 'http://backend');
  const query = Object.fromEntries(url.searchParams);
  const text = await readText(request);
  const body = parseRecord(text);
  const match = matchRoute(request.method ?? 'GET', url.pathname);
  // Later spreads win, so an id in the address beats one in the body, and that beats the query.
  // The client is found even if no route matches, so that such a request is recorded too.
  const client = findClient(apps, request, { ...query, ...body, ...match.params });

  const seen: SeenRequest = {
    function: match.name,
    method: request.method ?? 'GET',
    path: url.pathname,
    query,
    headers: pick(request, 'accept', 'authorization', 'content-type'),
    body: Object.keys(body).length ? body : text,
  };
  // Recorded before the answer is known: a request being held is already visible, still without a
  // status.
  client.requests.push(seen);

  const prepared = await preparedAnswer(client, match);
  let status = prepared.status ?? 200;
  let answer = prepared.body;
  // A prepared body, or a prepared status from 400 up, skips both the token check and the handler.
  // A prepared 202 alone still runs the handler and becomes the status of its answer.
  if (answer === undefined && status < 400) {
    try {
      // This must come first: it refuses when there is no route, which the next call relies on,
      // and a refused request changes nothing.
      checkToken(apps, client, match, request, body);
      const lang = query.lang || String(client.options.default_language);
      answer = await match.route!.answer({ client, params: match.params, query, body, text, lang });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      status = error.status;
      answer = { success: false, message: error.message };
    }
  }
  seen.status = status;
  const isText = typeof answer === 'string';
  // Strings are sent untouched as HTML. Anything else becomes JSON, with an empty object for a
  // handler that returns nothing.
  const content = isText ? (answer as string) : withHost(request, JSON.stringify(answer ?? {}));
  // The length counts characters: 1000 are sent plain, 1001 are compressed if the client accepts
  // gzip.
  const isCompressed = content.length > 1000 && String(request.headers['accept-encoding']).includes('gzip');
  response.writeHead(status, {
    'Content-Type': isText ? 'text/html; charset=utf-8' : mediaType,
    ...(isCompressed && { 'Content-Encoding': 'gzip' }),
    ...prepared.headers,
  });
  response.end(isCompressed ? gzipSync(content) : content);
}

/** Refuses what the real back-end would not answer either. */
function checkToken(
  apps: ClientApps,
  client: ClientApp,
  { route, params }: Match,
  request: IncomingMessage,
  body: Call['body'],
): void {
  if (!route) throw new Refusal(404, 'Nothing answers at this address');
  // Browsers and uploads don't say what they want.
  if (route.name && request.headers.accept !== mediaType) throw new Refusal(406, `Ask for ${mediaType}`);
  // The route decides where its token is looked for; one without a token setting skips the check
  // that follows.
  const token = route.token === 'body' ? body.token : bearer(request);
  if (route.token && !client.tokens.has(String(token))) throw new Refusal(401, 'A fresh token is needed');
  if (params.appId && !apps.byCompany(params.appId)) throw new Refusal(404, 'No such app');
}

/**
 * Whose request this is: told by the token, or by an id of the client app in the address or body.
 * A few functions send neither; there the tests' own header helps, and else it is the demo.
 */
function findClient(apps: ClientApps, request: IncomingMessage, sent: Record<string, unknown>): ClientApp {
  // The first match wins, so a known bearer token outweighs any id sent along with it.
  return (
    apps.byToken(bearer(request)) ??
    apps.byToken(sent.token) ??
    apps.byUuid(sent.company_uuid ?? sent.uuid) ??
    apps.byCompany(sent.appId ?? sent.company_id ?? sent.companyId ?? sent.cid) ??
    apps.byUuid(request.headers['x-client-app']) ??
    apps.first
  );
}

async function preparedAnswer(client: ClientApp, { name }: Match): Promise<PreparedAnswer> {
  // A function rather than a value, because the prepared answer may be replaced while the request
  // waits.
  const prepared = () => (name && client.answers[name]) || {};
  // Being woken is not enough: hold is read again, and the request queues anew if it is still set.
  // It has to be cleared before the waiting ones are resolved.
  while (prepared().hold) await new Promise<void>((resolve) => client.waiting.push(resolve));
  if (prepared().delay) await setTimeout(prepared().delay);
  return prepared();
}

function bearer(request: IncomingMessage): string | undefined {
  return /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
}

/** Our own pictures, files and web pages are served here, wherever "here" is for the one who asks. */
function withHost(request: IncomingMessage, json: string): string {
  // Behind several proxies the header can be a list, and "https,http" gives https.
  const scheme = String(request.headers['x-forwarded-proto'] ?? 'http').split(',')[0];
  const host = request.headers['x-forwarded-host'] ?? request.headers.host;
  // Only paths directly after a quote or an opening bracket are completed, so addresses that
  // already have a host stay as they are.
  return json.replace(/(["'(])(\/(?:pictures|outside|v1)\/)/g, `$1${scheme}://${host}$2`);
}

function pick(request: IncomingMessage, ...names: string[]): Record<string, string> {
  const present = names.filter((name) => request.headers[name] !== undefined);
  // Absent headers are left out instead of being recorded as the text "undefined".
  return Object.fromEntries(present.map((name) => [name, String(request.headers[name])]));
}
