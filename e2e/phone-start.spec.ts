import type {} from '@ionic/core';
import { expect, test } from './fixtures/phone';
import { header } from './fixtures/shown';

test('starts without a network as the client app it was last', async ({ client, page, phone }) => {
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');

  await phone.offline();
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');
  await page.locator('ion-menu-button').click();
  await expect(page.locator('ion-menu').getByText('Island journal')).toBeVisible();
  await expect(page.locator('ion-menu').getByText('Please login to have the full experience')).toBeVisible();
});

test('a server that is down counts as no network', async ({ client, page, phone }) => {
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');
  await expect.poll(() => phone.records.has('get_app')).toBe(true);
  await client.open(page, {
    answers: { get_app_data: { status: 503, body: 'down' }, post_token: { status: 503 } },
  });
  await expect(header(page)).toHaveText('Kelombari');
});

test("a network that fails Google's own check is asked all the same", async ({ client, page, phone }) => {
  phone.network = 'filtered';
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');
  await client.open(page, { terms: { 1: { title: 'Good morning' } } });
  await expect(header(page)).toHaveText('Good morning');

  await phone.offline();
  await client.change({ terms: { 1: { title: 'Good evening' } } });
  await phone.join('filtered');
  await expect(header(page)).toHaveText('Good evening');
});

test('what a Wi-Fi keeps back until its user has signed in to it comes then', async ({
  client,
  page,
  phone,
}) => {
  const starts = async () => (await client.requests('get_app')).length;
  phone.network = 'waiting';
  await client.open(page);
  await expect.poll(() => phone.calls('Network', 'getStatus')).toHaveLength(1);
  await phone.online();
  await expect(header(page)).toHaveText('Kelombari');
  await expect.poll(starts).toBe(1);

  // A network that is confirmed at once has returned once.
  await phone.offline();
  await phone.online();
  await expect.poll(starts).toBe(2);
  await page.waitForTimeout(2500);
  expect(await starts()).toBe(2);

  // What was asked for while it was in doubt for a moment may have failed.
  await phone.join('waiting');
  await phone.online();
  await expect.poll(starts).toBe(3);
});

for (const silent of ['get_app_data', 'get_app', 'get_content'] as const) {
  test(`a start without ${silent} lasts no longer than ten seconds`, async ({ client, page, phone }) => {
    await phone.signIn(client);
    await client.open(page);
    await expect(header(page)).toHaveText('Kelombari');
    await expect.poll(() => phone.records.has('personal:501:home-1_1')).toBe(true);

    const asked = async () => (await client.requests(silent)).length;
    const before = await asked();
    await page.clock.install();
    await client.open(page, { answers: { [silent]: { hold: true } } });
    await expect.poll(asked).toBeGreaterThan(before);
    await page.clock.fastForward(10_000);
    await expect(header(page)).toHaveText('Kelombari');
    await expect(page.locator('ion-menu')).toContainText('Island journal');

    // What comes after all is still applied.
    await client.change({ menu: [11], terms: { 1: { title: 'Good morning' } }, answers: { [silent]: null } });
    if (silent === 'get_content') await expect(header(page)).toHaveText('Good morning');
    else await expect(page.locator('ion-menu')).not.toContainText('Island journal');
  });
}

test('a change of the network leaves the user on the page', async ({ client, page, phone }) => {
  await client.open(page);
  await page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }).click();
  await expect(page).toHaveURL(/article-list-2/);

  await phone.offline();
  await phone.online();
  await expect.poll(async () => (await client.requests('get_app')).length).toBe(2);
  await expect(page).toHaveURL(/article-list-2/);

  // Unless the client app has changed what comes first.
  await client.change({ options: { maintenance_enabled: true } });
  await phone.offline();
  await phone.online();
  await expect(page).toHaveURL(/maintenance/);
});

test('the menu of a user who signs out while the start is loading does not come back', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, { answers: { get_app: { hold: true } } });
  await expect.poll(async () => (await client.requests('get_app')).length).toBe(1);
  await page.locator('ion-menu').evaluate((menu: HTMLIonMenuElement) => menu.open());
  await page.locator('ion-menu').getByText('Logout').click();
  await page.getByRole('button', { name: 'Yes, logout' }).click();
  await client.change({ answers: { get_app: null } });

  await expect(header(page)).toHaveText('Kelombari');
  await expect(page.locator('ion-menu').getByText('Island journal')).toBeAttached();
  await expect(page.locator('ion-menu').getByText('Logout')).not.toBeAttached();
  // Fetched once more for nobody, and applied in full.
  await expect.poll(async () => (await client.requests('get_app')).at(-1)?.path).toMatch(/\/company\/\d+$/);
});
