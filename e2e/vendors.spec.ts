/*
 * Checks the list of vendors and the shops behind it: paging, narrowing by industry and category,
 * and the position that the distances rest on. Most tests open `list` with the `market` data,
 * steer the position through `standAt`, and compare the queries from `asked` with the names on
 * screen. The position travels from the phone into the list request, and from there into later
 * pages and the shop that is opened. Several tests hold back an answer or cut the network to see
 * that the list on screen and its selects still agree.
 */
import type { Page } from '@playwright/test';
import { market } from '../backend/demo/market';
import { alert, closeAlert } from './fixtures/alerts';
import { chooseInList } from './fixtures/choices';
import type { Client } from './fixtures/client';
import { expect, PluginError, test, type Phone } from './fixtures/phone';
import { pull } from './fixtures/swipe';

const list = '/vendor-list-1/3051';
/**
 * The position that is sent while the device has given none, as in a preview or before the phone
 * has answered. These are strings because they are compared with query values.
 */
const start = { userLat: '-6.229557', userLng: '106.825374' };
/**
 * Has the shape of a Geolocation answer. Its numbers come back as strings in the query: -6.18 is
 * expected as '-6.18'.
 */
const place = (latitude: number, longitude: number) => ({ timestamp: 0, coords: { latitude, longitude } });
const refusal = new PluginError('Denied', 'OS-PLUG-GLOC-0003');

const vendors = (page: Page) => page.locator('app-vendor-list app-picture-row');
const names = (page: Page) => vendors(page).locator('h2');
/**
 * A string matches part of the accessible name, so the button is found whatever choice follows the
 * colon. Its visible text is the choice itself, or 'Change Industry' without one.
 */
const select = (page: Page, name: string) => page.getByRole('button', { name: `Change ${name}:` });
const locate = (page: Page) => page.getByRole('button', { name: 'Get My Location' });
const shop = (page: Page) => page.locator('app-vendor-product-list');

async function choose(page: Page, name: string, choice: string): Promise<void> {
  await select(page, name).click();
  await chooseInList(page, choice);
}

/** What has been asked for in each list, oldest first. */
async function asked(client: Client) {
  return (await client.requests('get_vendor_list')).map(({ query }) => query);
}

/**
 * The answer may be a position, an error to reject with, or a function whose promise the test
 * settles later.
 */
const standAt = (phone: Phone, answer: unknown) => phone.answer('Geolocation', 'getCurrentPosition', answer);

test.describe('in a preview', () => {
  // Without the fixture `phone`, the application runs in a browser.
  test('a shopper goes from the markets to a product', async ({ client, page }) => {
    await client.open(page, market, '/multi-vendor-list-1/3050');
    await page.getByText('Everybody at the market').click();
    await expect(names(page).first()).toHaveText('Lantern Lane');
    await expect(page.getByText('My Location', { exact: true })).toBeVisible();
    await expect(vendors(page)).toHaveCount(8);
    // A page holds 8 vendors, so scrolling to the last row gives 16 and then 20, the third page
    // being a short one. Waiting for the count keeps the next scroll from starting at an old last
    // row.
    for (const count of [16, 20]) {
      await vendors(page).last().scrollIntoViewIfNeeded();
      await expect(vendors(page)).toHaveCount(count);
    }
    await expect(names(page).last()).toHaveText('Kilometre 9 Workshop');
    await expect(vendors(page).filter({ hasText: 'Grandfather’s table' }).locator('p')).toHaveText([
      '0.7 km',
    ]);

    await choose(page, 'Industry', 'Crafts');
    await expect(vendors(page)).toHaveCount(7);
    await choose(page, 'Category', 'Gifts');
    await expect(names(page)).toHaveText(['Lantern Lane', 'Paper Boat', 'Ribbon & Knot']);
    // Clearing one select leaves the other in force: the next request still has category 4.
    await choose(page, 'Industry', 'Clear Selection');
    await expect(names(page)).toContainText(['Mangrove Nursery']);
    // An array must match in length too, so these are exactly six requests. Fields that are not
    // listed here are ignored. A changed choice starts again at page 1.
    expect(await asked(client)).toMatchObject([
      { ...start, term_id: '3051', lang: 'english', sortByLoc: 'asc', per_page: '8', page: '1' },
      { page: '2' },
      { page: '3' },
      { page: '1', industry: '2' },
      { page: '1', industry: '2', category: '4' },
      { page: '1', category: '4' },
    ]);
    // The match above would overlook an extra field, so the absence of the cleared industry needs
    // a check of its own.
    expect((await asked(client)).at(-1)).not.toHaveProperty('industry');

    // A double click must not open the shop twice.
    await names(page).getByText('Lantern Lane').dblclick();
    await expect(shop(page)).toHaveCount(1);
    await shop(page).getByText('Lantern, unfolded').click();
    await expect(page.locator('app-vendor-product-detail')).toContainText('Lantern, unfolded');
    // The shop is asked for with the vendor's id and with the same position as the list.
    const query = (await client.requests('get_content')).find(({ path }) => path.includes('/3053'))?.query;
    expect(query).toMatchObject({ ...start, vendor_id: '94' });
  });

  test('the window about a vendor makes way for the page that it leads to', async ({ client, page }) => {
    await client.open(page, market, list);
    await page.getByText('Lantern Lane').click();
    const more = shop(page).getByRole('button', { name: 'More..' });
    const about = page.locator('app-vendor-description');
    await more.click();
    // Waits for the window to take the focus before anything in it is pressed.
    await expect(page.getByRole('dialog')).toBeFocused();
    await expect(about).toContainText('+6200004494');
    await about.getByRole('button', { name: 'Picture' }).click();
    // Back closes the picture alone. The window about the vendor must still be there for its own
    // Close button.
    await page.getByRole('button', { name: 'Back' }).click();
    await about.getByRole('button', { name: 'Close' }).click();
    await expect(about).toHaveCount(0);
    // Opened a second time because there are two ways out: the Close button, and a link that leads
    // to another page.
    await more.click();
    await expect(page.getByRole('dialog')).toBeFocused();
    await about.getByText('Meet the morning boat').click();
    await expect(about).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'The morning boat' }).first()).toBeVisible();
  });

  test('what is missing or broken leaves a list to use', async ({ client, page }) => {
    // Of three entries two become rows: null is dropped, while a vendor without an id still shows
    // its name. `current_page` is a string on purpose.
    const body = {
      term: { id: 3051, title: 'Odds and ends' },
      list_vendor: [{ id: 7, name: 'Nothing but a name' }, null, { name: 'Nobody' }],
      has_next: true,
      current_page: '1',
    };
    const answers = {
      get_vendor_list: { body },
      get_vendor_category: { body: { categories: null } },
      get_vendor_industry: { body: { industries: [{ id: 1 }, { id: 2, name: 'Crafts' }] } },
    };
    await client.open(page, { ...market, answers }, list);
    await expect(vendors(page)).toHaveText(['Nothing but a name', 'Nobody']);
    await expect(vendors(page).locator('p')).toHaveCount(0);
    // There is no shop to go to from this row, and the selects have to remain usable after the
    // press.
    await vendors(page).first().click();
    await select(page, 'Category').click();
    await expect(page.getByText('No data found.')).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    // This answer has no `list_vendor` at all, which must read as an empty list, with the choice
    // still shown in its select.
    await client.change({ answers: { get_vendor_list: { body: { term: body.term } } } });
    await choose(page, 'Industry', 'Crafts');
    await expect(page.getByText('Nothing here yet')).toBeVisible();
    await expect(select(page, 'Industry')).toHaveText('Crafts');
    // The second request went out by itself, as `has_next` was true. The string '1' leads to page
    // 2, where joining texts would have given '11'.
    expect((await asked(client))[1].page).toBe('2');
  });
});

/**
 * A cart entry that names its seller and the seller's list, 3053. The Lantern Lane request has
 * that same number in its path, so the number alone can't tell the two shops apart.
 */
const hat = {
  id: 324,
  title: 'Straw hat',
  image: '',
  price: 120_000,
  qty: 1,
  visible_vendor: 'YES',
  vendor: { vendor_list_id: 3053, name: 'Hat by Hat', image: '' },
};

test('each seller has a shop of its own, whichever was open before', async ({ client, page, phone }) => {
  phone.store('shopping_cart', [hat]);
  // The phone stands where a preview assumes the shopper to be, so the list starts with Lantern
  // Lane here too.
  standAt(phone, place(Number(start.userLat), Number(start.userLng)));
  await phone.signIn(client);
  await client.open(page, { ...market, options: { vendor_enabled: true } }, list);
  // Lantern Lane is opened first on purpose, so that its shop is the one that might wrongly
  // reappear when the hat's seller is chosen.
  await names(page).getByText('Lantern Lane').click();
  await expect(shop(page).getByText('Lantern, unfolded')).toBeVisible();
  const heading = (name: string) => shop(page).getByRole('heading', { name });
  await shop(page).getByRole('link', { name: 'Shopping cart' }).click();
  await page.locator('app-seller-card').getByText('Hat by Hat').click();
  await expect(heading('Hat by Hat')).toBeVisible();
  // A reload loses whatever was held in memory, and the chosen seller must survive that.
  await page.reload();
  await expect(heading('Hat by Hat')).toBeVisible();

  // The same the other way round: Hat by Hat was the last shop, and now Lantern Lane has to
  // replace it.
  await client.open(page, {}, '/product-detail-1/328');
  await page.locator('app-seller-card').getByText('Lantern Lane').click();
  await expect(heading('Lantern Lane')).toBeVisible();
  await page.reload();
  await expect(heading('Lantern Lane')).toBeVisible();
});

test('goods whose seller nobody names lead to the shop of all, whichever was open before', async ({
  client,
  page,
  phone,
}) => {
  phone.store('shopping_cart', [hat]);
  standAt(phone, place(Number(start.userLat), Number(start.userLng)));
  await phone.signIn(client);
  // The id 0 is an answer without a seller. The cart can then lead to the list 3053, but to no
  // particular vendor in it.
  const answers = { get_products_vendor_id: { body: { vendor_id: 0 } } };
  await client.open(page, { ...market, options: { vendor_enabled: true }, answers }, list);
  await names(page).getByText('Lantern Lane').click();
  await shop(page).getByRole('link', { name: 'Shopping cart' }).click();
  // It leads there once the cart knows of the shop.
  await page.locator('app-seller-card').getByRole('button', { name: 'Hat by Hat' }).click();
  await expect(page).toHaveURL(/vendor-product-list-1\/3053/);
  // The shop visited earlier may still be in the document, so the last one is the one just opened.
  await expect(shop(page).last().getByText('Reef, light roast')).toBeVisible();
});

test('on a phone, the list begins with the position', async ({ client, page, phone }) => {
  // Does nothing until the application asks for the position. From then on it settles that very
  // request, so it has to be called after the list has been opened.
  let arrive = (_: unknown) => {};
  standAt(phone, () => new Promise((resolve) => (arrive = resolve)));
  await client.open(page, market, list);
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  // On a phone no list is requested while the position is pending, unless the shopper chooses
  // something.
  expect(await asked(client)).toEqual([]);

  // Nobody has to wait for it, nor to find the selects below a picture.
  await page.setViewportSize({ width: 390, height: 480 });
  await choose(page, 'Industry', 'Crafts');
  await expect(names(page).first()).toHaveText('Lantern Lane');
  // The position comes after a list is already shown. The list is asked for once more, nearest
  // first from the new place, and keeps the industry.
  arrive(place(-6.18, 106.88));
  await expect(names(page).first()).toHaveText('Kilometre 9 Workshop');
  await expect(page.getByText('3, Harbour')).toBeVisible();
  expect(await asked(client)).toMatchObject([
    { ...start, industry: '2' },
    { userLat: '-6.18', userLng: '106.88', industry: '2' },
  ]);
});

for (const platform of ['android', 'ios'] as const) {
  test.describe(() => {
    // Options set in a group hold for that group alone, which is why each platform gets one.
    test.use({ platform });
    test(`the sellers nearby are those near the exact position (${platform})`, async ({
      client,
      page,
      phone,
    }) => {
      await phone.signIn(client);
      await client.open(page, market, list);
      // Nothing calls `standAt` here, so this is the position that the phone has from the start.
      // It must arrive with all four decimals.
      await expect.poll(() => asked(client)).toMatchObject([{ userLat: '-8.4731', userLng: '119.8812' }]);
    });
  });
}

test('a phone that may not tell its position gets a list all the same', async ({ client, page, phone }) => {
  standAt(phone, refusal);
  await client.open(page, market, list);
  await expect(alert(page)).toContainText('Please allow/turn on the location service before continue');
  await closeAlert(page);
  await expect(page.getByLabel('Loading')).toHaveCount(0);
  await phone.offline();
  await phone.online();
  // The second `get_app` shows that the application has noticed the network again. Without this
  // wait, the check for no list requests could pass too early.
  await expect.poll(() => client.requests('get_app')).toHaveLength(2);
  expect(await asked(client)).toEqual([]);
  // Pulling is a request by the shopper, so the list comes even though the position was refused.
  await pull(page);
  await expect(names(page).first()).toHaveText('Lantern Lane');

  // An earlier refusal must not stick: the button asks the phone again, and the nearest seller
  // changes.
  standAt(phone, place(-6.18, 106.88));
  await locate(page).click();
  await expect(names(page).first()).toHaveText('Kilometre 9 Workshop');
});

test('a refusal disturbs nobody who has gone on', async ({ client, page, phone }) => {
  let refuse = () => {};
  standAt(phone, () => new Promise((_, reject) => (refuse = () => reject(refusal))));
  await client.open(page, market, list);
  // Choosing an industry fills the list while the position is still open, which gives the shopper
  // a shop to go on to.
  await choose(page, 'Industry', 'Crafts');
  await names(page).first().click();
  await expect(shop(page).getByText('Lantern, unfolded')).toBeVisible();
  // Waits until the list is really hidden, so that the refusal arrives behind the shop and not
  // during the change of pages.
  await expect(page.locator('app-vendor-list')).toHaveClass(/ion-page-hidden/);
  // Listening has to begin before `refuse` is called, or the message could pass unheard. It proves
  // that the refusal was handled before the absence of an alert is checked.
  const warned = page.waitForEvent('console', (message) => message.text().includes('Location Rejected'));
  refuse();
  await warned;
  await expect(alert(page)).toHaveCount(0);
});

test('without an answer, everything stays as it was', async ({ client, page, phone }) => {
  await phone.signIn(client);
  standAt(phone, place(-6.2, 106.8));
  await client.open(page, market, list);
  await choose(page, 'Category', 'Clothes');
  // Reads the names only once all five rows are there. They are what the failed attempts below are
  // compared with.
  const shown = await expect(names(page))
    .toHaveCount(5)
    .then(() => names(page).allTextContents());

  await phone.offline();
  // Offline, two choices and a new position fail in turn. The selects must go back to what the
  // rows on screen were asked for with: no industry, and Clothes.
  await choose(page, 'Category', 'Coffee');
  await choose(page, 'Industry', 'Crafts');
  standAt(phone, place(-6.3, 106.9));
  await locate(page).click();
  // The button is enabled again when the attempt is over, so the checks that follow see the final
  // state.
  await expect(locate(page)).toBeEnabled();
  await expect(select(page, 'Industry')).toHaveText('Change Industry');
  await expect(select(page, 'Category')).toHaveText('Clothes');
  await expect(names(page)).toHaveText(shown);

  // The copy is that of the whole list.
  await choose(page, 'Category', 'Clear Selection');
  await expect(vendors(page)).toHaveCount(8);
  await expect(select(page, 'Category')).toHaveText('Change Category');

  // What belongs to the list on screen goes by where that was asked for.
  await phone.online();
  await vendors(page).last().scrollIntoViewIfNeeded();
  await expect(vendors(page)).toHaveCount(16);
  const second = (await asked(client)).find((query) => query['page'] === '2');
  // The phone has meanwhile stood at -6.3, but page 2 must continue the list that was asked for at
  // -6.2. Mixed positions would spoil the order by distance.
  expect(second).toMatchObject({ userLat: '-6.2', userLng: '106.8' });
  await vendors(page).last().click();
  await expect(shop(page).locator('app-vendor-lines')).toBeVisible();
  const [{ query }] = (await client.requests('get_content')).slice(-1);
  expect(query).toMatchObject({ userLat: '-6.2', userLng: '106.8' });
  await phone.pressBack();
  await choose(page, 'Category', 'Gifts');
  // A new choice starts a new list, and that one does use the latest position.
  await expect
    .poll(async () => (await asked(client)).at(-1))
    .toMatchObject({ userLat: '-6.3', category: '4' });
});

test('what sellers are narrowed by is asked for again when its list is opened in vain', async ({
  client,
  page,
}) => {
  // Both requests fail when the page opens, while the vendors themselves arrive.
  const lost = { status: 503 };
  await client.open(
    page,
    { ...market, answers: { get_vendor_industry: lost, get_vendor_category: lost } },
    list,
  );
  await expect(vendors(page)).toHaveCount(8);
  await select(page, 'Industry').click();
  await expect(page.getByText('No data found.')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  // Null takes the failures back. Opening the select once more must now bring its entries, without
  // a reload of the page.
  await client.change({ answers: { get_vendor_industry: null, get_vendor_category: null } });
  await choose(page, 'Industry', 'Crafts');
  await choose(page, 'Category', 'Gifts');
  await expect(vendors(page)).toHaveCount(3);
});

test('the window of categories keeps a choice when the network returns', async ({ client, page, phone }) => {
  await client.open(page, market, '/multi-vendor-list-1/3050');
  await expect(page.getByText('Along the water')).toBeVisible();
  await client.open(page, {}, '/vendor-category-list');
  await page.getByRole('radio', { name: 'Gifts' }).click();
  await phone.offline();
  // Set up before the network returns, since the response could otherwise come first. Only after
  // it does the check of the radio button mean anything.
  const fetched = page.waitForResponse(/get-all-product-category/);
  await phone.online();
  await fetched;
  await expect(page.getByRole('radio', { name: 'Gifts' })).toBeChecked();
  await page.getByRole('button', { name: 'Confirm Category' }).click();
  await expect(page.locator('app-vendor-category-list')).toHaveCount(0);
});
