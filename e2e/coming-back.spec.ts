import type { Page } from '@playwright/test';
import type { Client } from './fixtures/client';
import { chooseInMenu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { header, shown } from './fixtures/shown';
import { keepBack } from './fixtures/tamper';

/** The phone goes into the pocket, and the application is found again as it was left. */

const minute = 60_000;

/** Nothing on the phone goes on meanwhile. */
async function leaveFor(time: number, { page, phone }: { page: Page; phone: Phone }): Promise<void> {
  await phone.putAway();
  await page.clock.setFixedTime((await page.evaluate(() => Date.now())) + time);
  await phone.takeUp();
}

const asked = async (client: Client) => (await client.requests('get_content')).length;

/** The phone has cut off a request that was on its way. */
async function cutOff(page: Page, address: RegExp, open: () => Promise<void>): Promise<void> {
  await page.route(address, (route) => route.abort());
  const lost = page.waitForEvent('requestfailed', (request) => address.test(request.url()));
  await open();
  await lost;
  await page.unroute(address);
}

test('a page that was still empty is asked for at each return, one that is there only after long', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page);
  await chooseInMenu(page, 'Brewing notes');
  const row = page.locator('app-article-list-2 ion-item').first();
  await cutOff(page, /\/v1\/posts\//, () => row.click());
  await expect(shown(page).locator('app-skeleton').first()).toBeVisible();
  const before = await asked(client);
  await leaveFor(minute, { page, phone });
  await expect(shown(page).locator('app-rich-text')).toBeVisible();
  expect(await asked(client)).toBe(before + 1);

  for (const away of [minute, 59 * minute]) await leaveFor(away, { page, phone });
  await phone.pressBack();
  await expect(header(page)).toHaveText('Brewing notes');
  expect(await asked(client)).toBe(before + 1);
});

test('a storefront asks for the section that it still waits for', async ({ client, page, phone }) => {
  await cutOff(page, /\/v1\/terms\/15\b/, () => client.open(page, { app: { home_id: 500 } }));
  await leaveFor(minute, { page, phone });
  await expect(page.getByText('The lagoon room').first()).toBeVisible();
});

test('a storefront is brought up to date once after a long absence', async ({ client, page, phone }) => {
  const rooms = async () =>
    (await client.requests('get_content')).filter(({ path }) => path.startsWith('/v1/terms/15'));
  // This one keeps no copy.
  await client.open(page, { app: { home_id: 501 } });
  await expect.poll(rooms).toHaveLength(1);
  await expect(page.getByText('The lagoon room').first()).toBeVisible();
  await leaveFor(90 * minute, { page, phone });
  await expect.poll(rooms).toHaveLength(2);
  await expect(page.getByText('The lagoon room').first()).toBeVisible();
  await leaveFor(minute, { page, phone });
  await chooseInMenu(page, 'Setting');
  await expect(header(page)).toHaveText('Setting');
  expect(await rooms()).toHaveLength(2);
});

test('what was left overnight is as it is now, once there is a network', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page);
  await chooseInMenu(page, 'Coffee shelf');
  await shown(page).getByText('Reef, light roast').click();
  const price = (amount: string) => shown(page).getByText(amount).first();
  await expect(price('Rp. 95,000.00')).toBeVisible();
  await client.change({ posts: { 301: { meta: { price: 99_000 } } } });
  await leaveFor(8 * 60 * minute, { page, phone });
  await expect(price('Rp. 99,000.00')).toBeVisible();
});

const orders: [kind: string, path: string, request: RegExp, expire: (client: Client) => Promise<void>][] = [
  [
    'an order',
    '/transaction-detail/717',
    /\/v1\/transaction-detail\//,
    (client) => client.changeOrder(717, { status: 'Expired' }),
  ],
  [
    'a bill',
    '/transaction-detail-ppob/4',
    /ppob/,
    (client) => client.change({ answers: { get_ppob_transaction_detail: { body: bill('expired') } } }),
  ],
];
const bill = (status: string) => ({
  trans_master: { id: 4, order_id: 'PLN-4', status, payment_type: 'manual', price: 20_000 },
});
for (const [kind, path, request, expire] of orders) {
  test(`${kind} that has expired overnight says so, also to whoever comes back for good later`, async ({
    client,
    page,
    phone,
  }) => {
    await phone.signIn(client);
    await client.open(page, { answers: { get_ppob_transaction_detail: { body: bill('pending') } } }, path);
    const says = (status: string) => expect(page.getByText(status, { exact: true }).first()).toBeVisible();
    await says('Pending');
    await expire(client);
    await cutOff(page, request, () => leaveFor(8 * 60 * minute, { page, phone }));
    await says('Pending');
    await leaveFor(10 * minute, { page, phone });
    await says('Expired');
  });
}

test('a glance elsewhere takes nothing away that is on its way', async ({ client, page, phone }) => {
  await client.open(page, {}, '/search');
  const { answered, release } = await keepBack(page, /\/v1\/app\/search/);
  await page.getByRole('searchbox').fill('boat');
  await page.keyboard.press('Enter');
  await answered;
  await leaveFor(2000, { page, phone });
  release();
  await expect(page.getByText(/result found for keyword 'boat'/)).toBeVisible();
  expect(await client.requests('search_in_app')).toHaveLength(1);
});

test('a campaign that is left while it loads has one sign of that', async ({ client, page, phone }) => {
  await client.open(page, { answers: { get_content: { hold: true } } }, '/donation-detail-1/3360');
  const signs = page.locator('ion-loading');
  await expect(signs).toBeVisible();
  await leaveFor(minute, { page, phone });
  await page.waitForTimeout(500);
  await expect(signs).toHaveCount(1);
  await client.change({ answers: { get_content: null } });
  await expect(shown(page).locator('app-campaign-progress')).toBeVisible();
  await expect(signs).toHaveCount(0);
});
