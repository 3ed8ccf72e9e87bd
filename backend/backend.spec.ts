import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import type { PostResponse, TermResponse } from '../src/app/core/data/records';
import type { SeenRequest } from './client-app';
import { startBackend } from './server';
import type { ClientChanges } from './test-clients';

const accept = 'application/x.zamrin.v1+json';
const account = { email: 'app@kelombari.example', password: 'demo-account', company_id: 1001 };
let server: Server;
let base: string;

beforeAll(async () => {
  server = await startBackend({ port: 0, testClients: true });
  base = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => void server.close());

const post = (path: string, body: object, headers = {}) =>
  fetch(base + path, { method: 'POST', headers: { accept, ...headers }, body: JSON.stringify(body) });

async function get<T>(path: string): Promise<T> {
  const { token } = (await (await post('/v1/generate-token', account)).json()) as { token: string };
  const answer = await fetch(base + path, { headers: { accept, authorization: `Bearer ${token}` } });
  return (await answer.json()) as T;
}

async function makeClient(changes: ClientChanges): Promise<string> {
  return ((await (await post('/test/clients', changes)).json()) as { uuid: string }).uuid;
}
const change = (uuid: string, changes: ClientChanges) =>
  fetch(`${base}/test/clients/${uuid}`, { method: 'PATCH', body: JSON.stringify(changes) });

/** The client app's options, fetched the way the application does it. */
async function optionsOf(uuid: string): Promise<Record<string, string>> {
  const app = (await (await post('/v1/get-company-by-uuid', { company_uuid: uuid })).json()) as {
    company_id: number;
  };
  const { token } = (await (
    await post('/v1/generate-token', { ...account, company_id: app.company_id })
  ).json()) as { token: string };
  const answer = await fetch(`${base}/v1/company/${app.company_id}?env=test`, {
    headers: { accept, authorization: `Bearer ${token}` },
  });
  return ((await answer.json()) as { options: Record<string, string> }).options;
}

describe('The stand-in back-end', () => {
  it.each([
    ['a made-up token', 401, '/v1/posts/101', { accept, authorization: 'Bearer made-up' }],
    ['no token', 401, '/v1/posts/101', { accept }],
    ['another media type', 406, '/v1/get-company-user-device-id?user_id=501', { accept: 'application/json' }],
    ['an unknown user', 404, '/v1/get-company-user-device-id?user_id=9', { accept }],
    ['an address of nothing', 404, '/v1/nothing', { accept }],
  ])('refuses %s', async (_, status, path, headers) => {
    expect((await fetch(base + path, { headers })).status).toBe(status);
  });

  it.each([{ password: 'guess' }, { email: 'someone@else.example' }, { company_id: 7 }])(
    'gives no token for %o',
    async (wrong) => {
      expect((await post('/v1/generate-token', { ...account, ...wrong })).status).toBe(401);
    },
  );

  it.each([
    ['bytes=0-9', 206, 10],
    ['bytes=10-', 206, 237],
    ['bytes=-5', 206, 5],
    ['bytes=5000-', 200, 247],
    ['lines=1-2', 200, 247],
  ])('gives a player the part of a file that it asks for: %s', async (range, status, length) => {
    const answer = await fetch(`${base}/v1/get-file?type=posts&filename=packing-list.txt`, {
      headers: { range },
    });
    expect(answer.status).toBe(status);
    expect((await answer.arrayBuffer()).byteLength).toBe(length);
  });

  it('knows no client app of another uuid', async () => {
    const answer = await (await post('/v1/get-company-by-uuid', { company_uuid: 'nobody' })).json();
    expect(answer).toMatchObject({ success: 'false' });
  });

  it('hands out a long list page by page, each post once', async () => {
    const seen: string[] = [];
    let page: number | undefined = 1;
    while (page) {
      const answer: TermResponse = await get(`/v1/lists/12?page=${page}&lang=english`);
      seen.push(...answer.term_posts!.map(({ title }) => title));
      expect(answer.has_next).toBe(answer.next_page !== undefined);
      page = answer.next_page;
    }
    expect(new Set(seen).size).toBe(45);
  });

  it('answers a language version under its own id, with the comments in the base post', async () => {
    const { post: french }: PostResponse = await get('/v1/posts/101?lang=france');
    expect(french).toMatchObject({ title: 'Le bateau du matin', post_id: 101, post: { id: 101 } });
    const { post: again }: PostResponse = await get(`/v1/posts/${french.id}?lang=english`);
    expect(again).toMatchObject({ id: 101, title: 'The morning boat' });
  });
});

describe('A client app of a test', () => {
  it('is the demo but for its changes, and leaves the demo as it is', async () => {
    const uuid = await makeClient({ options: { login_required: true, price_currency: null } });
    const [demo, own] = [await optionsOf('demo'), await optionsOf(uuid)];
    expect(own).toEqual({ ...demo, login_required: 'YES', price_currency: undefined });
  });

  it('changes while the application runs', async () => {
    const uuid = await makeClient({});
    await change(uuid, { options: { maintenance_enabled: 'YES' }, menu: [10] });
    expect((await optionsOf(uuid)).maintenance_enabled).toBe('YES');
  });

  it('gives prepared answers, and holds one back until it is released', async () => {
    const ask = () => post('/v1/get-company-by-uuid', { company_uuid: uuid });
    const uuid = await makeClient({ answers: { get_app_data: { status: 503, body: '<h1>Busy</h1>' } } });
    const busy = await ask();
    expect([busy.status, await busy.text()]).toEqual([503, '<h1>Busy</h1>']);

    await change(uuid, { answers: { get_app_data: { hold: true } } });
    let isAnswered = false;
    const held = ask().finally(() => (isAnswered = true));
    await expect.poll(() => seen(uuid)).toHaveLength(2);
    expect(isAnswered).toBe(false);
    await change(uuid, { answers: { get_app_data: null } });
    expect(await (await held).json()).toMatchObject({ success: 'true' });
  });

  it('remembers the requests by the names of their functions', async () => {
    const uuid = await makeClient({});
    await optionsOf(uuid);
    expect((await seen(uuid)).map((request) => request.function)).toEqual([
      'get_app_data',
      'post_token',
      'get_app',
    ]);
  });
});

async function seen(uuid: string): Promise<SeenRequest[]> {
  return (await (await fetch(`${base}/test/clients/${uuid}/requests`)).json()) as SeenRequest[];
}
