/*
 * Runs the back-end on a real port and checks over HTTP what the application would receive from
 * it. The tests share one server and its `base` address, so nothing can be asked before the first
 * hook is through. Most requests go through `ask`, which finds the company by uuid, fetches a
 * token for it and only then sends the request itself. Tests that need data of their own create a
 * client app under `/test/clients` and pass its uuid on, which keeps their changes out of the demo
 * that other tests read.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import type { PostResponse, TermResponse } from '../src/app/core/data/records';
import type { SeenRequest } from './client/client-app';
import type { PostRecord } from './client/content';
import type { UserRecord } from './client/users';
import type { ClientChanges } from './http/test-clients';
import { startBackend } from './server';

const accept = 'application/x.zamrin.v1+json';
/**
 * `ask` puts another company's id over this one, so the same email and password also have to open
 * the client apps that tests make.
 */
const account = { email: 'app@kelombari.example', password: 'demo-account', company_id: 1001 };
let server: Server;
let base: string;

// Port 0 lets the system pick a free port. The number is known only once the server listens, so
// `base` has to be built after the await.
beforeAll(async () => {
  server = await startBackend({ port: 0, testClients: true });
  base = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => void server.close());

/**
 * Headers given by the caller are spread last and so win over `accept`.
 */
const post = (path: string, body: object, headers = {}) =>
  fetch(base + path, { method: 'POST', headers: { accept, ...headers }, body: JSON.stringify(body) });

/** Asks the way the application does it. `:company` in the path is the id of the client app. */
async function ask<T>(path: string, uuid = 'demo', body?: object): Promise<T> {
  // The company's id has to come first: both the token request and the `:company` part of the path
  // need it.
  const app = await post('/v1/get-company-by-uuid', { company_uuid: uuid });
  const { company_id } = (await app.json()) as { company_id: number };
  const { token } = (await (await post('/v1/generate-token', { ...account, company_id })).json()) as {
    token: string;
  };
  const headers = { accept, authorization: `Bearer ${token}` };
  const address = path.replace(':company', String(company_id));
  // A body makes it a POST, none a GET. The status is not looked at, so a refusal comes back as
  // its parsed JSON, and an answer that isn't JSON makes the call reject.
  const answer = await (body ? post(address, body, headers) : fetch(base + address, { headers }));
  return (await answer.json()) as T;
}

async function makeClient(changes: ClientChanges): Promise<string> {
  return ((await (await post('/test/clients', changes)).json()) as { uuid: string }).uuid;
}
/**
 * Gives the bare response. Awaiting it makes sure that the server has answered the change before
 * the test goes on.
 */
const change = (uuid: string, changes: ClientChanges) =>
  fetch(`${base}/test/clients/${uuid}`, { method: 'PATCH', body: JSON.stringify(changes) });

async function optionsOf(uuid: string): Promise<Record<string, string>> {
  const { options } = await ask<{ options: Record<string, string> }>('/v1/company/:company?env=test', uuid);
  return options;
}

describe('The stand-in back-end', () => {
  it.each([
    ['a made-up token', 401, '/v1/posts/101', { accept, authorization: 'Bearer made-up' }],
    ['no token', 401, '/v1/posts/101', { accept }],
    ['another media type', 406, '/v1/get-company-user-device-id?user_id=501', { accept: 'application/json' }],
    ['an unknown user', 404, '/v1/get-company-user-device-id?user_id=9', { accept }],
    ['an address of nothing', 404, '/v1/nothing', { accept }],
  ])('refuses %s', async (_, status, path, headers) => {
    // Plain `fetch` instead of `ask`, which would add a valid token and the right media type and
    // so hide what is tested.
    expect((await fetch(base + path, { headers })).status).toBe(status);
  });

  it.each([{ password: 'guess' }, { email: 'someone@else.example' }, { company_id: 7 }])(
    'gives no token for %o',
    async (wrong) => {
      expect((await post('/v1/generate-token', { ...account, ...wrong })).status).toBe(401);
    },
  );

  // The whole file has 247 bytes. Both ends of a range count, so 0-9 is 10 bytes; from 10 on there
  // are 247 - 10 = 237; -5 means the last five. A start beyond the end, or a unit other than
  // bytes, brings the whole file with a 200.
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
      const answer: TermResponse = await ask(`/v1/lists/12?page=${page}&lang=english`);
      seen.push(...answer.term_posts!.map(({ title }) => title));
      // The two ways of telling that more follows must agree, as the loop itself goes by
      // `next_page` alone.
      expect(answer.has_next).toBe(answer.next_page !== undefined);
      page = answer.next_page;
    }
    expect(new Set(seen).size).toBe(45);
  });

  it('answers a language version under its own id, with the comments in the base post', async () => {
    const { post: french }: PostResponse = await ask('/v1/posts/101?lang=france');
    expect(french).toMatchObject({ title: 'Le bateau du matin', post_id: 101, post: { id: 101 } });
    // The way back: the version's own id, asked for in English, has to lead to the base post 101
    // again.
    const { post: again }: PostResponse = await ask(`/v1/posts/${french.id}?lang=english`);
    expect(again).toMatchObject({ id: 101, title: 'The morning boat' });
  });
});

describe('A shop', () => {
  // 90101 is no post of the shop. It stands only in the lamp's meta, so the back-end has to find
  // the lamp, and its vendor, through it.
  const variants_detail = [{ id: 1, variant_post_id: 90101, colour: 'Red' }];
  const product = (title: string, vendor_id?: number, more: Partial<PostRecord> = {}) => ({
    title,
    feature_type: 'product-detail-1',
    vendor_id,
    ...more,
  });
  // Vendors 1 and 2 both ship from North, which sets "another vendor" apart from "another
  // harbour". The film's vendor 81 is not written here; the row "two harbours" counts on it
  // shipping from elsewhere. The gift has no vendor at all.
  const shop: ClientChanges = {
    vendors: { 1: { name: 'Ilse', ships_from: 'North' }, 2: { name: 'Bram', ships_from: 'North' } },
    posts: {
      901: product('Lamp', 1, { meta: { price: 90, variants_detail } }),
      902: product('Rope', 1, { meta: { price: 100 }, category: { english: 'Deck', france: 'Pont' } }),
      903: product('Small lamp', 2, { meta: { price: 20 } }),
      904: product('Film', 81, { digital_content: 'one_time' }),
      905: product('Gift'),
    },
    terms: { 91: { title: 'All', feature_type: 'product-list-1', posts: [901, 902, 903, 904, 905] } },
    users: [
      { id: 7, purchases: [904], subscriptions: [{ post_id: 905, type: 'yearly', qty: 1 }] } as UserRecord,
    ],
  };

  // The first expectation is about the vendor, the second about where the parcel leaves. Lamp and
  // small lamp (901, 903) differ in the first only. Ids may also come as text ('902') or as those
  // of a language version (1000901 for 901).
  it.each([
    ['the same vendor', 901, 902, { is_different: false }, { is_different: false }],
    ['two vendors with one harbour', 901, 903, { is_different: true }, { is_different: false }],
    ['two harbours', 901, 904, { is_different: true }, { is_different: true }],
    ['a variant and its own vendor', 90101, '902', { is_different: false }, { is_different: false }],
    ['a language version', 1_000_901, 903, { is_different: true }, { is_different: false }],
    ['nothing known', 901, 999, { result: 'error' }, { result: 'error' }],
  ])(
    'compares the products of a cart: %s',
    async (_, shopping_cart_post_id, new_post_id, company, origin) => {
      const uuid = await makeClient(shop);
      const body = { shopping_cart_post_id, new_post_id };
      expect(await ask('/v1/check-is-product-post-different', uuid, body)).toMatchObject(company);
      expect(await ask('/v1/check-is-product-shipment-origin-different', uuid, body)).toMatchObject(origin);
    },
  );

  // Searching ignores case: LAMP finds both lamps, at 20 and 90. A category is matched in the
  // language asked for, and conditions add up: the rope belongs to vendor 1, so looking for it at
  // vendor 2 finds nothing.
  it.each([
    ['search=LAMP&order_by=price_asc', ['Small lamp', 'Lamp']],
    ['category=Pont&lang=france', ['Rope']],
    ['vendor_id=1&order_by=price_desc', ['Rope', 'Lamp']],
    ['vendor_id=2&search=rope', []],
  ])('lists what is asked for: %s', async (query, titles) => {
    const { term_posts } = await ask<TermResponse>(`/v1/lists/91?${query}`, await makeClient(shop));
    expect(term_posts!.map(({ title }) => title)).toEqual(titles);
  });

  // User 7 subscribes to 905 only, so the list sent with 904 must be empty; `toMatchObject`
  // compares the length of arrays too.
  it.each([
    ['a guest', '', 904, {}],
    ['the owner', '7', 904, { digital_content: { type: 'one_time', can_buy: false }, subscription_list: [] }],
    ['a subscriber', '7', 905, { subscription_list: [{ post_id: 905 }] }],
  ])('tells %s what is theirs', async (_, user, id, own) => {
    const answer = await ask<{ post: object }>(`/v1/posts/${id}?user_id=${user}`, await makeClient(shop));
    expect(answer.post).toMatchObject(own);
    // An empty object matches any post, so for the guest this line is the real check.
    if (!user) expect(answer.post).not.toHaveProperty('digital_content');
  });

  it('sends pictures one by one, and records as one text', async () => {
    const meta = { image_list: ['a.svg', 'b.svg'], variants_detail };
    const uuid = await makeClient({ posts: { 901: product('Lamp', 1, { meta }) } });
    const { post: lamp } = await ask<PostResponse>('/v1/posts/901', uuid);
    // Only the first three entries are compared, in order; further metas may follow. The variants
    // are compared as text, so the order of their members counts as well.
    expect(lamp.post_meta!.slice(0, 3)).toEqual([
      { key: 'image_list', value: 'a.svg' },
      { key: 'image_list', value: 'b.svg' },
      { key: 'variants_detail', value: JSON.stringify(variants_detail) },
    ]);
  });
});

describe('A client app of a test', () => {
  it('is the demo but for its changes, and leaves the demo as it is', async () => {
    const uuid = await makeClient({ options: { login_required: true, price_currency: null } });
    const [demo, own] = [await optionsOf('demo'), await optionsOf(uuid)];
    // `true` arrives as 'YES', and `null` takes an option away. `toEqual` treats an undefined
    // member like a missing one, so `price_currency` must not be sent.
    expect(own).toEqual({ ...demo, login_required: 'YES', price_currency: undefined });
  });

  it('changes while the application runs', async () => {
    const uuid = await makeClient({});
    await change(uuid, { options: { maintenance_enabled: 'YES' }, menu: [10] });
    expect((await optionsOf(uuid)).maintenance_enabled).toBe('YES');
  });

  it('gives prepared answers, and holds one back until it is released', async () => {
    // Hides the outer `ask` on purpose of one plain request: no token is fetched, and the HTML
    // body can be read as text. It reads `uuid` only when called, after the next line has set it.
    const ask = () => post('/v1/get-company-by-uuid', { company_uuid: uuid });
    const uuid = await makeClient({ answers: { get_app_data: { status: 503, body: '<h1>Busy</h1>' } } });
    const busy = await ask();
    expect([busy.status, await busy.text()]).toEqual([503, '<h1>Busy</h1>']);

    await change(uuid, { answers: { get_app_data: { hold: true } } });
    let isAnswered = false;
    // Not awaited here, since the answer can't come before the hold is lifted below.
    const held = ask().finally(() => (isAnswered = true));
    // The busy request was the first, this is the second. Without waiting for it to arrive,
    // `isAnswered` could be false merely because the server hadn't seen the request yet.
    await expect.poll(() => seen(uuid)).toHaveLength(2);
    expect(isAnswered).toBe(false);
    // `null` removes the prepared answer, so the waiting request gets the real one.
    await change(uuid, { answers: { get_app_data: null } });
    expect(await (await held).json()).toMatchObject({ success: 'true' });
  });

  it('remembers the requests by the names of their functions', async () => {
    const uuid = await makeClient({});
    await optionsOf(uuid);
    // These are the three steps of a single `ask`, in order. Reading the list through `seen` adds
    // nothing to it.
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

describe('Rewards', () => {
  const check = (uuid: string, user: number, code: string) =>
    ask<{ success: string; value?: string }>(`/v1/voucher/check/:company/${user}`, uuid, {
      code,
      product_ids: '301',
      qtys: '1',
      total_price: '95000.00',
    });

  it('make a voucher that serves its owner in the cart, and nobody else', async () => {
    const uuid = await makeClient({});
    const { item_id } = await ask<{ item_id: number }>('/v1/membership-redeem-item/:company', uuid, {
      user_id: 501,
      membership_product_id: 3103,
    });
    const { member_item } = await ask<{ member_item: { voucher_code: string } }>(
      `/v1/membership-member-item-detail/:company/${item_id}`,
      uuid,
    );
    expect(await check(uuid, 501, member_item.voucher_code)).toMatchObject({
      success: 'true',
      value: '15000',
    });
    // Code and cart are the same as before; only the user differs, so the refusal must come from
    // the ownership.
    expect(await check(uuid, 502, member_item.voucher_code)).toMatchObject({ success: 'false' });
  });

  it('are for products that lie in the cart', async () => {
    const uuid = await makeClient({});
    // Shows first that the code works for user 502 with product 301, so that the refusal below can
    // be put down to the other product, 304. The total is higher there, so too small a purchase is
    // no reason either.
    expect(await check(uuid, 502, 'OLDROPE')).toMatchObject({ success: 'true' });
    const answer = await ask('/v1/voucher/check/:company/502', uuid, {
      code: 'OLDROPE',
      product_ids: '304',
      qtys: '1',
      total_price: '240000.00',
    });
    expect(answer).toMatchObject({ success: 'false', status: 'cannot_be_used' });
  });
});
