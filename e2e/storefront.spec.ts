/*
 * Drives the storefront home page in a browser, from adding products in its sections through to
 * the stored cart, and through network loss, signing out and broken data. A test opens the app
 * with changed server data: the storefront helper sets the home to 499 plus the layout, so layouts
 * 1 and 2 open 500 and 501. Sections and cards are then found by their visible titles. What the
 * app asked the server is read back from the recorded requests, and what was bought from the
 * phone's stored cart.
 */
import type { Page } from '@playwright/test';
import type { Swiper } from 'swiper/types';
import type { ClientChanges } from '../backend/http/test-clients';
import { answerAlert } from './fixtures/alerts';
import { cartOn } from './fixtures/cart';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';

/** A client app whose home page is a storefront. */
const storefront = (layout: 1 | 2, changes: ClientChanges = {}): ClientChanges => ({
  ...changes,
  app: { home_id: 499 + layout },
});
/**
 * The heading is matched by part of its text and regardless of case, so two sections whose titles
 * contain one another would both be found, and a click inside them would fail as ambiguous.
 */
const section = (page: Page, title: string) =>
  page.locator('app-storefront-section').filter({ has: page.getByRole('heading', { name: title }) });
const card = (page: Page, title: string, name: string) =>
  section(page, title).locator('app-picture-card').filter({ hasText: name });
/**
 * Without exact, the name would match any button that merely contains it, such as "Shop More".
 */
const plus = { name: 'More', exact: true };

for (const layout of [1, 2] as const) {
  test(`home-custom-${layout} sells from several sections at once`, async ({ client, page, phone }) => {
    await phone.signIn(client);
    // Cascara, added from another section than Reef, has to reach the cart with the SGP set here,
    // while Reef keeps IDN.
    await client.open(page, storefront(layout, { terms: { 512: { meta: { origin_country: 'SGP' } } } }));
    const reef = card(page, 'Coffee shelf', 'Reef, light roast');
    await reef.getByRole('button', plus).click();
    await reef.getByRole('button', plus).click();
    const bag = 'Small enough for your bag';
    // Quantities belong to the product and not to the section: two taps in the coffee shelf show
    // as 2 on the same product's card here.
    await expect(card(page, bag, 'Reef, light roast').locator('input')).toHaveValue('2');
    await card(page, bag, 'Cascara').getByRole('button', plus).click();

    const bar = page.locator('app-buy-bar');
    await expect(bar).toContainText('3 item(s)');
    await expect(bar).toContainText('Rp. 238,000.00');
    await bar.getByRole('button').click();
    await answerAlert(page, 'Shop More');
    // The array has to match in length and order, but its entries may hold further fields.
    expect(cartOn(phone)).toMatchObject([
      { id: 301, qty: 2, origin_country: 'IDN', deliverable: 'YES' },
      { id: 314, qty: 1, origin_country: 'SGP', deliverable: 'YES' },
    ]);
    // The button counts pieces, not products: 2 of 301 and 1 of 314 make 3. The bar goes once its
    // choice has moved to the cart.
    await expect(page.locator('app-cart-button')).toHaveText('3');
    await expect(bar).toHaveCount(0);
  });
}

test('everything leads where it should', async ({ client, page, phone }) => {
  // The pictures at the top would turn away from under the finger.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await client.open(page, storefront(1));
  const links: [title: string, name: string, address: string][] = [
    ['What brings you here?', 'Mangrove fund', '/article-detail-2/131'],
    ['What brings you here?', 'Show more', '/home-3/511'],
    ['Coffee shelf', 'Rp. 89,000.00', '/product-detail-1/302'],
    ['Coffee shelf', 'Show more', '/product-list-1/14'],
    ['Rooms', 'The lagoon room', '/hotel-detail-1/141'],
  ];
  // The word boundary lets an address go on after the id, as in /product-list-1/14/501, but keeps
  // 14 from matching 140.
  for (const [title, name, address] of links) {
    await expect(section(page, title).getByRole('link', { name })).toHaveAttribute(
      'href',
      new RegExp(`^${address}\\b`),
    );
  }

  await page.locator('app-section-gallery').getByLabel('Roasted this morning').click();
  await expect(page).toHaveURL(/product-list-1\/14/);
  await phone.pressBack();
  await page.getByText('Our story').last().click();
  await expect(page).toHaveURL(/article-detail-1\/132/);
  await phone.pressBack();

  const search = page.getByPlaceholder('Search Here');
  await search.fill('mangrove');
  await search.press('Enter');
  await expect(page.getByText("result found for keyword 'mangrove'")).toBeVisible();
});

test('banners turn only while they are in sight', async ({ client, page }) => {
  await client.open(page, storefront(1));
  // Swiper hangs its instance on its own element, so the state is read inside the browser.
  // Scrolling takes effect with a delay, which is why the callers poll this.
  const isTurning = () =>
    page
      .locator('app-section-gallery .swiper')
      .first()
      .evaluate((row) => (row as HTMLElement & { swiper: Swiper }).swiper.autoplay.running);
  await expect.poll(isTurning).toBe(true);
  const last = page.locator('app-storefront-section').last();
  await last.scrollIntoViewIfNeeded();
  await expect.poll(isTurning).toBe(false);
  await page.locator('app-section-gallery').first().scrollIntoViewIfNeeded();
  await expect.poll(isTurning).toBe(true);
});

test('each section asks for itself, and fails by itself', async ({ client, page, phone }) => {
  // A path such as /v1/terms/15 splits into an empty string, v1, terms and 15, so the id is at
  // index 3.
  const asked = async () =>
    (await client.requests('get_content')).map(({ path }) => Number(path.split('/')[3]));
  await page.route('**/v1/terms/15**', (route) => route.abort());
  await client.open(page, storefront(1));
  await expect(page.getByText('When the boats go')).toBeVisible();
  await expect(card(page, 'Day trips', 'Kayaks')).toContainText('Open');
  const once = await asked();
  // An id asked for twice would make the list longer than its set. Both sides are sorted, as the
  // order of the requests doesn't matter.
  expect(once.toSorted()).toEqual([...new Set(once)].toSorted());
  expect(once).not.toContain(17);

  // What was seen is there without a network, and the rest as soon as there is one.
  await page.unroute('**/v1/terms/15**');
  // The block on term 15 is lifted before this, so that the missing network alone keeps Rooms away
  // and its return can bring them.
  await phone.offline();
  await client.open(page);
  await expect(card(page, 'Day trips', 'Kayaks')).toContainText('Open');
  await expect(section(page, 'Rooms')).toHaveCount(0);
  await phone.online();
  await expect(card(page, 'Rooms', 'The lagoon room')).toContainText('1 room left');
});

test('what has lost its price meanwhile is not bought any more', async ({ client, page, phone }) => {
  await client.open(page, storefront(1));
  for (const name of ['Reef', 'Ember']) {
    await card(page, 'Coffee shelf', name).getByRole('button', plus).click();
  }
  await expect(page.locator('app-buy-bar')).toContainText('2 item(s)');
  await client.change({ posts: { 301: { meta: { price: 'ask' } } } });
  // Going offline and back makes the app fetch afresh, and so learn of the new price. Reef then
  // drops out of the choice, and 2 items become 1.
  await phone.offline();
  await phone.online();
  await expect(page.locator('app-buy-bar')).toContainText('1 item(s)');
  await page.locator('app-buy-bar').getByRole('button').click();
  await answerAlert(page, 'Shop More');
  expect(cartOn(phone)).toMatchObject([{ id: 302 }]);
});

test('a section that has failed is asked for again when the storefront comes back', async ({
  client,
  page,
  phone,
}) => {
  const hotels = '**/v1/terms/15**';
  await page.route(hotels, (route) => route.abort());
  // The listener has to be there before the page opens, or the failure could pass unnoticed and
  // the wait would never end.
  const failed = page.waitForEvent('requestfailed', (request) => request.url().includes('/v1/terms/15'));
  await client.open(page, storefront(1));
  await failed;
  await expect(card(page, 'Day trips', 'Kayaks')).toContainText('Open');
  await page.getByText('Our story').last().click();
  await expect(page).toHaveURL(/article-detail-1/);

  await page.unroute(hotels);
  await phone.pressBack();
  await expect(card(page, 'Rooms', 'The lagoon room')).toContainText('1 room left');
  const asked = (await client.requests('get_content')).map(({ path }) => path);
  // Coming back repeats the failed request alone: term 14 had its answer the first time and isn't
  // asked for again.
  expect(asked.filter((path) => path.startsWith('/v1/terms/14'))).toHaveLength(1);
});

test('signing out takes what was shown to the user, and what was chosen', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, storefront(2));
  await card(page, 'Coffee shelf', 'Reef').getByRole('button', plus).click();
  await expect(page.locator('app-buy-bar')).toBeVisible();
  // Holding the answers back keeps the app in its waiting state long enough to be looked at; null
  // further down lets them go.
  await client.change({ answers: { get_content: { hold: true } } });
  await chooseInMenu(page, 'Logout');
  await page.getByRole('button', { name: 'Yes, logout' }).click();
  // The page that is left waits, too, until it has gone.
  await expect(page.getByText('Generating app content.').last()).toBeVisible();
  await expect(page.locator('app-buy-bar')).toHaveCount(0);
  // Counted before the answers are released, so that the slice below leaves out what was asked
  // until now.
  const before = (await client.requests('get_content')).length;
  await client.change({ answers: { get_content: null } });
  await expect(page.getByRole('link', { name: 'Register' })).toBeVisible();
  await expect(card(page, 'Coffee shelf', 'Reef').locator('input')).toHaveValue('');
  // An address ends with the user, when there is one. The storefront that was left asks for nothing any more.
  const later = (await client.requests('get_content')).slice(before).map(({ path }) => path);
  // Index 4 is where the user would stand: /v1/terms/14/501 gives 501 there, /v1/terms/14 gives
  // undefined.
  expect(later.map((path) => path.split('/')[4])).toEqual(later.map(() => undefined));
  expect(later).toEqual([...new Set(later)]);
});

test('a storefront with broken sections shows the others', async ({ client, page }) => {
  // Term 500 is the home that layout 1 opens, so its children here decide which sections the page
  // tries to show, the damaged ones between intact ones.
  const terms: ClientChanges['terms'] = {
    500: { children: [14, 510, 515, 512, 17], meta: { show_search: null } },
    510: { posts: [] },
    512: { post_template_group_id: 'unheard-of', title: { english: '' } },
    515: { children: [600, 601], featured_image_path: null },
    600: { single_post: null, feature_type: '' },
    601: { featured_image_path: null, icon_code: null },
    17: { icon_code: null, title: {} },
  };
  const meta = { price: null, stock: 'NO', old_price: 'cheap' };
  await client.open(page, storefront(1, { terms, posts: { 301: { meta } } }));
  await expect(card(page, 'Coffee shelf', 'Reef')).toContainText('Out of Stock');
  await expect(card(page, 'Coffee shelf', 'Reef')).not.toContainText(/Rp|NaN/);
  // This also fails if the galleries hold more than one picture, since the locator must find a
  // single element.
  await expect(page.locator('app-section-gallery img')).toHaveAttribute('src', /no-image/);
  await expect(section(page, 'Everything there is').getByText('Ember')).toBeVisible();
  await expect(page.getByText('Other Menu')).toBeVisible();
});
