import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import type { TermResponse } from '../src/app/core/data/records';
import { alert, answerAlert } from './fixtures/alerts';
import { cartOn } from './fixtures/cart';
import { expect, test } from './fixtures/phone';
import { tamper } from './fixtures/tamper';

/** A client app that begins with the shelf; its products come ten at a time. */
const shelf = (feature_type: string, changes: ClientChanges = {}): ClientChanges => ({
  ...changes,
  app: { home_id: 14 },
  terms: { 14: { feature_type } },
});
const layouts = ['1', '2', '2-2', '3', '4', '5'].map((name) => `product-list-${name}`);

const products = (page: Page) => page.locator('app-product-row, app-product-card');
const product = (page: Page, title: string) => products(page).filter({ hasText: title });
const more = (page: Page, title: string) =>
  product(page, title).getByRole('button', { name: 'More', exact: true });
const bar = (page: Page) => page.locator('app-buy-bar');

for (const layout of layouts) {
  test(`${layout} sells several products at once`, async ({ client, page, phone }) => {
    await client.open(page, shelf(layout));
    await more(page, 'Reef, light roast').click();
    await more(page, 'Reef, light roast').click();
    await product(page, 'Dripper and jug').locator('input').fill('2.4');
    await product(page, 'Dripper and jug').locator('input').blur();
    await expect(bar(page)).toContainText('5 item(s)');
    await expect(bar(page)).toContainText('Rp. 910,000.00');
    await bar(page).getByRole('button').dblclick();
    await answerAlert(page, 'Shop More');

    expect(cartOn(phone)).toMatchObject([
      { id: 301, qty: 2, price: '95000', deliverable: 'YES', nft_enabled: 'NO' },
      { id: 304, qty: 3 },
    ]);
    await expect(bar(page)).toHaveCount(0);
    await expect(product(page, 'Dripper and jug').locator('input')).toHaveValue('');
  });
}

test('order, category and search hold for further pages, and stay as they were without an answer', async ({
  client,
  page,
}) => {
  const asked = async () => (await client.requests('get_content')).at(-1)?.query;
  await client.open(page, shelf('product-list-2'));
  await page.locator('app-sort-box ion-select').click();
  await page.locator('ion-popover').getByText('Highest Price').click();
  await expect.poll(asked).toMatchObject({ order_by: 'price_desc' });
  await expect(page.locator('ion-popover')).toHaveCount(0);

  await expect(async () => {
    await products(page).last().scrollIntoViewIfNeeded();
    expect(await asked()).toMatchObject({ order_by: 'price_desc', page: '2' });
  }).toPass();

  const search = page.getByPlaceholder('Search Here');
  await search.fill('roast');
  await search.press('Enter');
  await expect.poll(asked).toMatchObject({ order_by: 'price_desc', search: 'roast' });
  await expect(products(page)).toHaveCount(5);

  await client.change({ answers: { get_content: { status: 500 } } });
  await search.fill('mug');
  await search.press('Enter');
  await expect.poll(asked).toMatchObject({ search: 'mug' });
  await expect(products(page)).toHaveCount(5);
  await expect(search).toHaveValue('roast');
});

async function choose(page: Page, control: string, choice: string): Promise<void> {
  if (control === 'ion-segment') return page.locator('ion-segment-button', { hasText: choice }).click();
  await page.locator(control).click();
  const open = page.locator('ion-alert, ion-popover');
  await open.getByText(choice, { exact: true }).click();
  if (await alert(page).count()) await answerAlert(page, 'OK');
  await expect(open).toHaveCount(0);
}
const kitchen = 'For the kitchen';
const sortBox = 'app-sort-box ion-select';
const controls: [layout: string, control: string, choice: string, before: string, after: string][] = [
  ['product-list-2', 'app-category-select ion-select', kitchen, 'all', kitchen],
  ['product-list-4', 'ion-segment', kitchen, 'all', kitchen],
  ['product-list-2', sortBox, 'Highest Price', 'featured', 'price_desc'],
];
for (const [layout, control, choice, before, after] of controls) {
  test(`"${choice}" in ${layout} waits for a network, and can be chosen again then`, async ({
    client,
    page,
    phone,
  }) => {
    await client.open(page, shelf(layout));
    await expect(product(page, 'Reef, light roast')).toBeVisible();
    await phone.offline();
    for (let tries = 0; tries < 2; tries++) {
      await choose(page, control, choice);
      await expect(page.locator(control)).toHaveJSProperty('value', before);
    }
    await phone.online();
    await choose(page, control, choice);
    await expect(product(page, 'Reef, light roast')).toHaveCount(0);
    await expect(page.locator(control)).toHaveJSProperty('value', after);
  });
}

test('another order or search is read from its top, once it is there', async ({ client, page }) => {
  await client.open(page, shelf('product-list-2'));
  const first = products(page).first();
  const readOn = () =>
    expect(async () => {
      await products(page).last().scrollIntoViewIfNeeded();
      await expect(first).not.toBeInViewport({ timeout: 500 });
    }).toPass();
  const search = page.getByPlaceholder('Search Here');
  await readOn();
  await choose(page, sortBox, 'Highest Price');
  await expect(first).toBeInViewport({ ratio: 1 });
  await readOn();
  await search.fill('a');
  await search.press('Enter');
  await expect(first).toBeInViewport({ ratio: 1 });

  await readOn();
  await client.change({ answers: { get_content: { status: 500 } } });
  await choose(page, sortBox, 'Lowest price');
  await expect(page.locator(sortBox)).toHaveJSProperty('value', 'price_desc');
  await expect(first).not.toBeInViewport();
});

test('a network that returns while an order is on its way brings the whole list in that order', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, shelf('product-list-2'));
  await expect(product(page, 'Reef, light roast')).toBeVisible();
  await client.change({ answers: { get_content: { hold: true } } });
  await choose(page, sortBox, 'Lowest price');
  await choose(page, sortBox, 'Highest Price');
  await expect
    .poll(async () => (await client.requests('get_content')).at(-1)?.query)
    .toMatchObject({ order_by: 'price_desc' });
  await phone.offline();
  await phone.online();
  await client.change({ answers: { get_content: null } });
  await expect(products(page).first()).not.toContainText('Reef, light roast');
  await expect(page.locator(sortBox)).toHaveJSProperty('value', 'price_desc');
  await expect(async () => {
    await products(page).last().scrollIntoViewIfNeeded();
    await expect(products(page)).toHaveCount(34, { timeout: 500 });
  }).toPass();
});

test('a product opens with the quantity that was chosen in the list', async ({ client, page }) => {
  await client.open(page, shelf('product-list-1'));
  await more(page, 'Reef, light roast').click();
  await more(page, 'Reef, light roast').click();
  await product(page, 'Reef, light roast').getByRole('heading').click();
  await expect(page).toHaveURL(/product-detail-1\/301\?q=2\b/);
  await expect(page.locator('app-product-screen').locator('app-quantity-stepper input')).toHaveValue('2');
});

test('what the page of a product has put into the cart is chosen in the list no more', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, shelf('product-list-1'));
  const quantity = product(page, 'Reef, light roast').locator('input');
  await more(page, 'Reef, light roast').click();
  await more(page, 'Dripper and jug').click();
  await product(page, 'Reef, light roast').getByRole('heading').click();
  const screen = page.locator('app-product-screen');
  await screen.locator('app-quantity-stepper input').fill('5');
  await screen.getByRole('button', { name: 'Add to Cart' }).click();
  await answerAlert(page, 'Shop More');
  await expect(screen).toHaveCount(0);
  await expect(quantity).toHaveValue('');

  await bar(page).getByRole('button').click();
  await answerAlert(page, 'Shop More');
  expect(cartOn(phone)).toMatchObject([
    { id: 301, qty: 5 },
    { id: 304, qty: 1 },
  ]);
});

test('whoever has read on and pays finds the list at its top again', async ({ client, page, phone }) => {
  await client.open(page, shelf('product-list-1'));
  await expect(async () => {
    await products(page).last().scrollIntoViewIfNeeded();
    expect(await products(page).count()).toBeGreaterThan(20);
  }).toPass();
  await more(page, 'Ember, medium roast').click();
  await products(page).last().scrollIntoViewIfNeeded();
  await bar(page).getByRole('button').click();
  await answerAlert(page, 'Check Out');
  await expect(page).toHaveURL(/shopping-cart/);
  await phone.pressBack();
  await expect(products(page).first()).toBeInViewport();
  await expect(products(page)).toHaveCount(10);
});

test('nothing is bought before it is known to fit', async ({ client, page, phone }) => {
  await client.open(page, shelf('product-list-2', { options: { multi_vendor_enabled: true } }));
  await more(page, 'Reef, light roast').click();
  await more(page, 'Reef, light roast').click();
  // The tap on the button ends the typing, too.
  await product(page, 'Dripper and jug').locator('input').fill('2');
  await bar(page).getByRole('button').click();
  await expect(alert(page)).toContainText('Different Seller');
  await answerAlert(page, 'OK');
  await expect(bar(page)).toContainText('1 item(s)');
  await expect(alert(page)).toHaveCount(0);
  expect(cartOn(phone)).toEqual([]);
});

test('what two sellers sell is chosen in turns', async ({ client, page, phone }) => {
  await client.open(page, shelf('product-list-2', { options: { multi_vendor_enabled: true } }));
  await more(page, 'Reef, light roast').click();
  await more(page, 'Reef, light roast').click();
  await more(page, 'Dripper and jug').click();
  await expect(alert(page)).toContainText('Different Seller');
  await answerAlert(page, 'OK');
  await expect(bar(page)).toContainText('1 item(s)');
  await bar(page).getByRole('button').click();
  await answerAlert(page, 'Shop More');

  // Now the cart has something to say.
  await more(page, 'Dripper and jug').click();
  await expect(alert(page)).toContainText('Different Product');
  await answerAlert(page, 'Cancel');
  await expect(bar(page)).toHaveCount(0);
  await more(page, 'Dripper and jug').click();
  await answerAlert(page, 'OK');
  await expect(bar(page)).toContainText('1 item(s)');
  await expect.poll(() => cartOn(phone)).toEqual([]);
});

test('what has come into the cart meanwhile counts, and a lost comparison is made up for', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, shelf('product-list-2', { options: { multi_vendor_enabled: true } }));
  const reef = product(page, 'Reef, light roast').locator('input');
  await reef.pressSequentially('12');
  await expect(bar(page)).toContainText('12 item(s)');
  await product(page, 'Dripper and jug').getByRole('heading').click();
  const detail = page.locator('app-product-screen');
  await detail.getByRole('button', { name: 'More', exact: true }).click();
  await detail.getByRole('button', { name: /^add to cart$/i }).click();
  await answerAlert(page, 'Shop More');
  await expect(detail).toHaveCount(0);

  await client.change({ answers: { check_is_product_post_different: { status: 500 } } });
  await bar(page).getByRole('button').click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  await client.change({ answers: { check_is_product_post_different: null } });
  await bar(page).getByRole('button').click();
  await expect(alert(page)).toContainText('Different Product');
  await answerAlert(page, 'Cancel');
  await expect(bar(page)).toHaveCount(0);

  // No question takes the keyboard away before the number is typed.
  await reef.pressSequentially('12');
  await expect(bar(page)).toContainText('12 item(s)');
  await reef.blur();
  await expect(alert(page)).toContainText('Different Product');
  expect(cartOn(phone)).toMatchObject([{ id: 304, qty: 1 }]);
});

test('what has no price is not for sale here, whatever else is', async ({ client, page, phone }) => {
  const steps = [{ min_qty: 1, max_qty: null, unit_price: '' }];
  const wholesale = { wholesale_product_enabled: true, wholesale_product_prices: steps };
  const posts = { 301: { meta: { price: 'ask' } }, 302: { meta: { price: 89_000, ...wholesale } } };
  await client.open(page, shelf('product-list-2', { posts }));
  await more(page, 'Ember, medium roast').click();
  await expect(bar(page)).toContainText('Rp. 89,000.00');
  await expect(product(page, 'Reef, light roast')).toBeVisible();
  await expect(product(page, 'Reef, light roast').locator('app-quantity-stepper')).toHaveCount(0);
  await bar(page).getByRole('button').click();
  await answerAlert(page, 'Shop More');
  expect(cartOn(phone)).toMatchObject([{ id: 302, price: '89000' }]);
});

test('a broken shelf is a shelf all the same', async ({ client, page }) => {
  const meta = { price: 'ask', stock: null, variants_master: '{"enabled":', wholesale_product_prices: '[' };
  await tamper<TermResponse>(page, /\/v1\/lists\//, (answer) => ({ ...answer, category_list: [null, 2024] }));
  await client.open(page, shelf('product-list-5', { posts: { 301: { title: 'Mystery', meta } } }));
  await expect(product(page, 'Mystery')).toBeVisible();
  await expect(page.locator('app-product-list-screen')).not.toContainText('NaN');
  await page.locator('app-category-select ion-select').click();
  await expect(alert(page).getByRole('radio')).toHaveText(['All', '2024']);
});
