import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { ApiFunction } from '../../src/app/core/backend/api-urls';
import {
  type ClientApp,
  type ClientApps,
  createClientApp,
  firstNewId,
  type PreparedAnswer,
} from '../client/client-app';
import type { ClientRecord } from '../client/client-record';
import { findOrder } from '../handlers/payments';
import { parseRecord, readText } from '../wire/body';

/**
 * What a test says about its client app: only what differs from the demo. Records are merged member
 * by member, lists and plain values are replaced, and `null` takes a member away.
 */
export type ClientChanges = Changes<ClientRecord> & {
  answers?: Partial<Record<ApiFunction, PreparedAnswer | null>>;
};
type Changes<T, All = Required<T>> = {
  [K in keyof All]?: All[K] extends unknown[]
    ? All[K]
    : All[K] extends object
      ? Changes<All[K]> | null
      : All[K] | null;
};

/**
 * Client apps for tests:
 * - POST /test/clients with changes makes a new one out of the demo and answers its uuid
 * - PATCH /test/clients/UUID changes it while the application runs
 * - PATCH /test/clients/UUID/orders/ID changes an order, as the client would
 * - GET /test/clients/UUID/requests lists what the application has asked of it, .../orders what it has ordered
 */
export async function answerTestClients(
  apps: ClientApps,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const [, , , uuid, detail, id] = (request.url ?? '').split(/[/?]/);
  const client = uuid ? apps.byUuid(uuid) : addTestClient(apps);
  if (!client) {
    response.writeHead(404).end();
    return;
  }
  const changes = parseRecord(await readText(request));
  if (id) merge(findOrder(client, id) as unknown as PlainRecord, changes);
  else if (request.method !== 'GET') changeClient(client, changes);
  response.writeHead(200, { 'Content-Type': 'application/json' });
  const { uuid: name, requests } = client;
  const orders = client.orders.filter(({ id }) => id > firstNewId);
  response.end(JSON.stringify({ requests, orders }[detail] ?? { uuid: name }));
}

let lastCompany = 9000;

function addTestClient(apps: ClientApps): ClientApp {
  const client = createClientApp(apps.main);
  client.uuid = randomUUID();
  client.app.company_id = ++lastCompany;
  apps.add(client);
  return client;
}

export function changeClient(client: ClientApp, { answers, ...changes }: ClientChanges): void {
  merge(client as unknown as PlainRecord, changes as PlainRecord);
  // A prepared answer takes the place of the one before, whole.
  for (const [name, answer] of Object.entries(answers ?? {})) {
    client.answers[name as ApiFunction] = answer ?? undefined;
  }
  client.waiting.splice(0).forEach((goOn) => goOn());
}

type PlainRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function merge(target: PlainRecord, changes: PlainRecord): void {
  for (const [key, value] of Object.entries(changes)) {
    if (value === null) delete target[key];
    else if (isRecord(value) && isRecord(target[key])) merge(target[key], value);
    else target[key] = value;
  }
}
