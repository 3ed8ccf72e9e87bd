import type { Locator, Page } from '@playwright/test';
import { alert, closeAlert } from './fixtures/alerts';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';
import { pull } from './fixtures/swipe';
import { loseAnswer } from './fixtures/tamper';

const held = { hold: true };

test('a back-end that falls silent keeps nobody from trying again', async ({ client, page }) => {
  await client.open(page, { options: { login_required: 'YES' }, answers: { post_login: held } });
  const button = page.locator('app-login-1 ion-button[type=submit]');
  await expect(button).toBeVisible();
  await page.clock.install();
  await signIn(page);
  await expect.poll(async () => (await client.requests('post_login')).length).toBe(1);
  await expect(alert(page)).toHaveCount(0);
  await page.clock.runFor(30_000);
  await expect(alert(page)).toContainText('internet connection');
  await page.clock.resume();
  await closeAlert(page);

  await client.change({ answers: { post_login: null } });
  await signIn(page);
  await expect(alert(page)).toContainText('Welcome');
});

test('a stalled download frees the phone again', async ({ client, page, phone }) => {
  phone.answer('Filesystem', 'downloadFile', () => new Promise(() => undefined));
  await client.open(page, { app: { home_id: 221 } });
  await page.locator('.zq-page-list').getByText('Timetable for the fridge', { exact: true }).click();
  const open = page
    .locator('app-file-detail-1, app-file-detail-2')
    .locator('ion-button', { hasText: 'Open' });
  await expect(open).toBeVisible();
  await page.clock.install();
  await open.click();
  await expect.poll(() => phone.calls('Filesystem', 'downloadFile').length).toBe(1);
  await page.clock.runFor(30_000);
  await page.clock.resume();
  await expect(alert(page)).toContainText('Download File Failed');
  await expect(page.locator('ion-loading')).toHaveCount(0);
});

/** Whether a picture is there, and no other in its place. */
const shows = (picture: Locator, name: string | RegExp) =>
  expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => (image.naturalWidth ? image.src : 'nothing')))
    .toMatch(name);

test('pictures that got lost are looked for again when the page is pulled', async ({ client, page }) => {
  const post = {
    title: 'The reef',
    feature_type: 'article-detail-3',
    featured_image_path: '/pictures/reef.svg',
    content: '<p><img src="/pictures/harbour.svg" alt="" width="40" /></p>',
  };
  const pages = {
    '/article-list-3/91': 'ion-item img',
    '/gallery-list-1/91': '.tiles img',
    '/article-detail-3/900': 'app-rich-text img',
  };
  for (const [path, pictures] of Object.entries(pages)) {
    await page.route(/\/pictures\//, (route) => route.abort());
    await client.open(page, { posts: { 900: post }, terms: { 91: { title: 'Sea', posts: [900] } } }, path);
    const lost = shown(page).locator(pictures);
    await shows(lost, /no-image|nothing/);
    await page.unroute(/\/pictures\//);
    await pull(page, 450);
    await shows(lost, /reef|harbour/);
  }
});

test('pictures and sounds that the network has lost come back with it', async ({ client, page, phone }) => {
  const sound = '/v1/get-file?type=posts&filename=five-bells.mp3';
  const article = {
    title: 'The reef',
    feature_type: 'article-detail-3',
    featured_image_path: '/pictures/reef.svg',
    content: `<p><img src="/pictures/harbour.svg" alt="" /></p>
      <audio src="${sound}" controls autoplay></audio><video controls><source src="${sound}" /></video>`,
  };
  await client.open(page, {
    app: { home_template: 'home-5' },
    posts: { 900: article },
    menu: [90],
    terms: { 90: { title: 'The reef', feature_type: 'article-detail-3', single_post: 900 } },
  });
  const picture = page.locator('app-article-detail-3 app-viewer-picture img');
  const inText = page.locator('app-article-detail-3 app-rich-text img');
  const inViewer = page.locator('app-image-only img');
  await chooseInMenu(page, 'The reef');
  await shows(picture, 'reef');

  await phone.offline();
  await client.open(page);
  await expect(page.locator('app-home-5')).toContainText('Coffee shelf');
  const background = page.waitForResponse(/welcome\.svg/);
  await phone.online();
  expect((await background).ok()).toBe(true);

  await phone.offline();
  await chooseInMenu(page, 'The reef');
  await shows(picture, 'no-image');
  await shows(inText, 'nothing');
  await picture.click();
  await shows(inViewer, 'no-image');
  await phone.online();
  await shows(inViewer, 'reef');
  await page.locator('app-image-only').getByText('Back').click();
  await shows(picture, 'reef');
  await shows(inText, 'harbour');
  for (const player of ['audio', 'video']) {
    const inArticle = page.locator(`app-article-detail-3 ${player}`);
    await expect
      .poll(() => inArticle.evaluate((element: HTMLMediaElement) => Math.round(element.duration)))
      .toBe(24);
    await expect(inArticle).toHaveJSProperty('paused', true);
  }
});

const tap = (page: Page, name: string) => page.getByRole('button', { name }).first().click();
const handOver = async (page: Page) => {
  await page.getByLabel('Input Code').fill('anchor');
  await tap(page, 'Get');
};

const lost: [what: string, path: string, RegExp, (page: Page) => Promise<void>, gone: string][] = [
  [
    'canceled',
    '/booking-history',
    /cancel-booking/,
    (page) => tap(page, 'Cancel Booking KLB-40112'),
    'ion-button:text("KLB-40112")',
  ],
  [
    'deleted',
    '/address-list',
    /delete-address-list/,
    (page) => tap(page, 'Delete'),
    'app-address-card >> nth=1',
  ],
  [
    'handed over',
    '/member-reward-active-detail/3123',
    /membership-redeem-password/,
    handOver,
    'ion-badge:text-is("ACTIVE")',
  ],
];
for (const [what, path, address, act, gone] of lost) {
  test(`what was ${what} is no longer there, though the answer got lost`, async ({ client, page, phone }) => {
    await phone.signIn(client);
    await client.open(page, {}, path);
    await expect(page.locator(gone)).toBeVisible();
    await loseAnswer(page, address);
    await act(page);
    await expect(alert(page)).toContainText(/Failed|went wrong/);
    await closeAlert(page);
    await expect(page.locator(gone)).toHaveCount(0);
  });
}

test('scripts that got lost are asked for until they come', async ({ client, page }) => {
  const parts = ['app-side-menu', 'ion-back-button', 'ion-infinite-scroll'];
  const lost: string[] = [];
  await page.route('**/chunk-*.js', async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    const part = parts.find((name) => script.includes(name));
    if (!part || lost.filter((name) => name === part).length === 2) return route.fulfill({ response });
    lost.push(part);
    await route.abort();
  });
  const ids = Array.from({ length: 25 }, (_, index) => 901 + index);
  await client.open(page, {
    app: { home_id: 91 },
    posts: Object.fromEntries(ids.map((id) => [id, { title: `Letter ${id}`, feature_type: 'default' }])),
    terms: { 91: { title: 'Letters', feature_type: 'list-title-post-1', posts: ids } },
  });
  const rows = page.locator('app-list-title-post-1 ion-item');
  await expect(rows).toHaveCount(20);
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows).toHaveCount(25, { timeout: 30_000 });
  await rows.last().click();
  await expect(shown(page).locator('ion-back-button')).toBeVisible({ timeout: 30_000 });
  await shown(page).locator('ion-back-button').click();
  await chooseInMenu(page, 'Island journal');
  await expect(page).toHaveURL(/article-list-1/);
  expect(new Set(lost)).toEqual(new Set(parts));
});
