/*
 * Opens the home page in its different templates against a client whose answers each test sets,
 * and checks what is drawn, where a tap leads and what is left without a network. Two loops make
 * one test for each template name, while the other tests look at a single template. Changes handed
 * to `client.open` stay in force within a test, so a later open that names no template still draws
 * the earlier one.
 */
import type {} from '@ionic/core';
import type { Page } from '@playwright/test';
import type { Client } from './fixtures/client';
import { expect, test } from './fixtures/phone';
import { header } from './fixtures/shown';

const openLayout = (client: Client, page: Page, home_template: string) =>
  client.open(page, { app: { home_template } });

/**
 * `home-6` is missing because its children are hidden until a button is tapped; it has a test of
 * its own below.
 */
const layouts = [
  'home-1',
  'home-1-2',
  'home-2',
  'home-3',
  'home-3-2',
  'home-4',
  'home-5',
  'home-7',
  'home-8',
  'home-8-2',
  'home-10',
  'home-13',
  'home-14',
  'home-14-2',
  'home-15',
  'home-16',
  'home-17',
  'home-17-2',
];
for (const layout of layouts) {
  test(`${layout} leads to the last child and back, and comes back without a network`, async ({
    client,
    page,
    phone,
  }) => {
    await openLayout(client, page, layout);
    await expect(header(page)).toHaveText('Kelombari');
    // The search stays inside the router outlet, so the same words in the menu don't count. The
    // locator is looked up anew at each use, which is why it also serves after the page has been
    // opened again.
    const child = page.locator('ion-router-outlet').getByText('Mangrove fund', { exact: true });
    await child.click();
    await expect(page).toHaveURL(/article-detail-2\/\d+/);
    await phone.pressBack();
    await expect(header(page)).toHaveText('Kelombari');

    // The network goes only after the page has been drawn once. The next open then has to draw the
    // child from what the phone has kept.
    await phone.offline();
    await client.open(page);
    await expect(child).toBeVisible();
  });
}

test('the panel of home-6 opens and closes with its button and opens a child by its icon', async ({
  client,
  page,
}) => {
  await openLayout(client, page, 'home-6');
  const button = page.getByRole('button', { name: 'Menu', exact: true });
  const child = page.locator('app-home-6').getByRole('button', { name: 'Mangrove fund' });
  await expect(button).toBeVisible();
  await expect(child).toBeHidden();
  await button.click();
  await expect(child).toBeVisible();
  // Closing is checked as well, so the panel has to be opened a third time before its child can be
  // clicked.
  await button.click();
  await expect(child).toBeHidden();
  await button.click();
  await child.click();
  await expect(page).toHaveURL(/article-detail-2\/\d+/);
});

for (const layout of ['home-5', 'home-6', 'home-14']) {
  test(`${layout} shows discs while its round buttons are loading`, async ({ client, page }) => {
    // The held answer keeps the page loading for as long as the disc is measured.
    await client.open(page, { app: { home_template: layout }, answers: { get_content: { hold: true } } });
    const disc = page.locator(`app-${layout} ion-content ion-skeleton-text`).last();
    await expect(disc).toBeInViewport();
    const { width, height } = (await disc.boundingBox())!;
    // With 0 digits the two may differ by less than half a pixel: for a width of 56, a height of
    // 56.4 passes and 56.5 doesn't.
    expect(height).toBeCloseTo(width, 0);
  });
}

test('a missing picture is not asked for, a hostile address stays one', async ({ client, page }) => {
  // The quote, bracket and semicolon would end a `url('…')` and begin a declaration of their own.
  // Red text would show that the address had been read as style.
  const featured_image_path = `/pictures/x.svg?');color:red"`;
  await client.open(page, { app: { home_template: 'home-5' }, terms: { 1: { featured_image_path } } });
  const picture = page.locator('app-wallpaper .picture');
  await expect(picture).toHaveCSS('background-image', /x\.svg/);
  await expect(picture).not.toHaveCSS('color', 'rgb(255, 0, 0)');

  await client.open(page, { terms: { 1: { featured_image_path: null } } });
  await expect(page.getByText('Coffee shelf').last()).toBeVisible();
  await expect(picture).toHaveCSS('background-image', 'none');
});

test('an icon from elsewhere has the colour of the text, and nothing in it runs', async ({
  client,
  page,
}) => {
  const icon_code = 'https://icons.example/gift.svg';
  const body =
    '<svg xmlns="http://www.w3.org/2000/svg"><path d="M0 0h9v9z"/><img src="x" onerror="alert()"/></svg>';
  // A browser fetches mask images with CORS, so a picture from another origin needs this header to
  // be drawn.
  const headers = { 'Access-Control-Allow-Origin': '*' };
  await page.route(icon_code, (route) => route.fulfill({ contentType: 'image/svg+xml', headers, body }));
  const refused: string[] = [];
  // Listens before the page opens, or messages from loading would be missed. A message without the
  // words gives null, and so adds nothing.
  page.on('console', (message) => refused.push(...(message.text().match(/Content Security Policy/) ?? [])));
  await client.open(page, { menu: [11], terms: { 11: { icon_code } } });

  const row = page.locator('app-menu-row', { hasText: 'Brewing notes' });
  const icon = row.locator('app-icon :first-child');
  await expect(icon).toHaveCSS('mask-image', `url("${icon_code}")`);
  // The colour is read from the icon itself, so the test holds whatever the theme is.
  const color = await icon.evaluate((element) => getComputedStyle(element).color);
  await expect(icon).toHaveCSS('background-color', color);
  expect(refused).toEqual([]);
});

test('a small picture fills its tile, and no grey of the browser’s shows through it', async ({
  client,
  page,
}) => {
  const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="160" height="120"><circle r="50" /></svg>';
  await page.route(/small\.svg/, (route) => route.fulfill({ contentType: 'image/svg+xml', body: drawing }));
  await client.open(page, {
    app: { home_id: 91, home_template: 'home-3-2' },
    terms: {
      91: { title: 'Home', children: [92] },
      92: { title: 'Sea', feature_type: 'article-list-1', featured_image_path: '/pictures/small.svg' },
    },
  });
  const tile = page.locator('app-category-tiles button');
  await expect(tile).toHaveCSS('background-color', 'rgba(0, 0, 0, 0)');
  // The drawing is 160 wide by itself, so 390 shows that it has been enlarged. A picture without a
  // box gives undefined, and the poll tries again.
  await expect.poll(async () => (await tile.locator('img').boundingBox())?.width).toBe(390);
});

test('home-3 without children says so', async ({ client, page }) => {
  await client.open(page, { app: { home_template: 'home-3' }, terms: { 1: { children: [] } } });
  await expect(page.locator('app-empty-state img')).toBeVisible();
});
