import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, answerAlert as press } from './fixtures/alerts';
import { cartOn } from './fixtures/cart';
import { expect, test } from './fixtures/phone';

/** A client app that begins with a product. */
const beginsWith = (product: number, changes: ClientChanges = {}, template = 'product-detail-1') => ({
  ...changes,
  app: { home_id: product, home_template: template },
});
const more = (page: Page) => page.getByRole('button', { name: 'More', exact: true });
const add = (page: Page) => page.getByRole('button', { name: /^add to cart$/i });

async function pick(page: Page, type: string, value: string): Promise<void> {
  await page.locator('.option', { hasText: type }).locator('ion-select').click();
  await page.locator('ion-popover').getByText(value, { exact: true }).click();
  await page.locator('ion-popover').waitFor({ state: 'detached' });
}

test('a shirt is chosen by size and colour, and each combination is a line of its own', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, beginsWith(322));
  await more(page).click();
  await more(page).click();
  await expect(page.locator('app-buy-bar')).toContainText('Rp. 330,000.00');
  await add(page).click();
  await press(page, 'Shop More');

  await pick(page, 'Size', 'L');
  await expect(page.locator('app-buy-bar')).toContainText('Rp. 0.00');
  await add(page).click();
  await expect(alert(page)).toContainText('Please Input a Valid Quantity');
  await press(page, 'OK');
  await more(page).click();
  await add(page).click();
  await expect(alert(page)).toContainText('Item Added');

  const [small, large] = cartOn(phone);
  expect([small.qty, large.qty]).toEqual([2, 1]);
  expect(large.id).not.toBe(small.id);
  expect([small.variant?.[0], large.variant?.[0]]).toEqual(['S', 'L']);
  expect(large.product?.id).toBe(322);
});

test('each key and each tap counts at once, from where the one before has left off', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, beginsWith(301, { options: { sku_enabled: true } }));
  const quantity = page.locator('app-quantity-stepper input');
  const total = page.locator('app-buy-bar');
  await quantity.pressSequentially('5');
  await expect(total).toContainText('Rp. 475,000.00');
  // Two taps in a row, before anything can be drawn
  await more(page).evaluate((button: HTMLElement) => (button.click(), button.click()));
  await expect(quantity).toHaveValue('7');
  await expect(total).toContainText('Rp. 665,000.00');

  // There are 24, and the shop counts them.
  await quantity.fill('99');
  await expect(add(page)).toBeDisabled();
  await page.getByRole('button', { name: 'Less', exact: true }).click();
  await expect(quantity).toHaveValue('98');
  await quantity.fill('2.5');
  await expect(total).toContainText('Rp. 285,000.00');
  await add(page).click();
  await press(page, 'Shop More');
  expect(cartOn(phone)).toMatchObject([{ id: 301, qty: 3 }]);
});

test('a combination that does not exist is not for sale', async ({ client, page }) => {
  await client.open(page, beginsWith(322));
  await pick(page, 'Colour', 'Lantern');
  await pick(page, 'Size', 'XL');
  await expect(alert(page)).toContainText('Stock unavailable for these variants:\nSize: XL\nColour: Lantern');
  await press(page, 'OK');
  await expect(page.locator('.add-to-cart-disable')).toBeVisible();
});

const booking = { id: 9, title: 'Kayak', image: '', qty: 1, is_booking_product: 'YES' };
for (const answer of ['Cancel', 'OK']) {
  test(`a booking in the cart, and "${answer}" to the question about it`, async ({ client, page, phone }) => {
    phone.store('shopping_cart', [booking]);
    await client.open(page, beginsWith(301));
    // Nothing is emptied for an order that can't be.
    await add(page).click();
    await press(page, 'OK');
    await expect(alert(page)).toContainText('Please Input a Valid Quantity');
    await press(page, 'OK');
    expect(cartOn(phone)).toEqual([booking]);

    await more(page).click();
    await add(page).dblclick();
    await expect(alert(page)).toContainText('Different Product');
    await press(page, answer);
    if (answer === 'Cancel') {
      await expect(alert(page)).toHaveCount(0);
      expect(cartOn(phone)).toEqual([booking]);
    } else {
      await expect(alert(page)).toContainText('Item Added');
      expect(cartOn(phone)).toMatchObject([{ id: 301, qty: 1 }]);
    }
  });
}

for (const [layout, option] of [
  ['product-detail-1', 'multi_vendor_enabled'],
  ['vendor-product-detail-1', 'multi_merchant_enabled'],
]) {
  test(`${layout}: goods of two sellers do not share a cart, nor does one that nobody could compare`, async ({
    client,
    page,
    phone,
  }) => {
    const mug = { id: 305, title: 'Harbour mug', image: '', qty: 1 };
    phone.store('shopping_cart', [mug]);
    const answers = { check_is_product_post_different: { status: 500 } };
    await client.open(page, beginsWith(301, { options: { [option]: true }, answers }, layout));
    await more(page).click();
    await add(page).click();
    await expect(alert(page)).toContainText('Something went wrong');
    await press(page, 'OK');
    await expect(page.locator('ion-loading')).toHaveCount(0);

    await client.change({ answers: { check_is_product_post_different: null } });
    await add(page).click();
    await expect(alert(page)).toContainText('Different Seller');
    expect(cartOn(phone)).toEqual([mug]);
    await press(page, 'OK');
    await expect(alert(page)).toContainText('Item Added');
    expect(cartOn(phone)).toMatchObject([{ id: 301 }]);
    expect((await client.requests('check_is_product_post_different')).at(-1)?.body).toMatchObject({
      shopping_cart_post_id: 305,
      new_post_id: 301,
    });
  });
}

test('a subscription is chosen within its bounds, kept, and goes along into the cart', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, beginsWith(312));
  await page.getByRole('button', { name: 'Subscribe' }).click();
  const window = page.locator('app-input-subscription');
  await window.getByPlaceholder('Type here').fill('99');
  await window.getByRole('button', { name: 'Add Subscription' }).click();
  await expect(alert(page)).toContainText('Qty cannot be less than');
  await press(page, 'OK');
  await window.getByPlaceholder('Type here').fill('3');
  await window.getByRole('button', { name: 'Add Subscription' }).click();
  await expect(page.getByRole('button', { name: 'Cancel Subscribe' })).toBeVisible();
  await more(page).click();

  // The network comes and goes; what was chosen stays.
  await phone.offline();
  await phone.online();
  await expect.poll(async () => (await client.requests('get_content')).length).toBeGreaterThan(1);
  await expect(page.getByRole('button', { name: 'Cancel Subscribe' })).toBeVisible();
  await add(page).click();
  await press(page, 'Shop More');
  expect(cartOn(phone)).toMatchObject([{ id: 312, qty: 1, subscription_data: { type: 'monthly', qty: 3 } }]);
});

const layouts = ['product-detail-1', 'product-detail-2', 'product-detail-2-2', 'product-detail-3'];
for (const layout of [...layouts, 'vendor-product-detail-1']) {
  test(`${layout} reads what it can of a broken product, and sells nothing without a price`, async ({
    client,
    page,
  }) => {
    const broken = {
      title: 'Mystery',
      featured_image_path: undefined,
      meta: {
        price: 'ask',
        stock: null,
        image_list: null,
        old_price: '-',
        weight: 'heavy',
        variants_master: '{"enabled":"YES","types":',
        wholesale_product_enabled: true,
        wholesale_product_prices: 'cheap',
      },
    };
    await client.open(page, beginsWith(301, { posts: { 301: broken } }, layout));
    await expect(page.locator('ion-card h1')).toHaveText('Mystery');
    await expect(add(page)).toHaveCount(0);
    await expect(page.locator('app-product-screen')).not.toContainText('NaN');
  });
}

for (const [route, app] of Object.entries({
  'vendor-product-detail': 'app-vendor-product-detail',
  'vendor-product-list': 'app-vendor-product-list',
})) {
  test(`${route} without an id says that there is nothing, and asks for nothing`, async ({
    client,
    page,
  }) => {
    await client.open(page, {}, `/${route}`);
    await expect(page.locator(app).getByText('Nothing here yet')).toBeInViewport();
    await expect(page.locator(app).locator('ion-back-button')).toBeVisible();
    expect(await client.requests('get_content')).toEqual([]);
  });
}

test('a page of pictures alone gives each the whole height', async ({ client, page }) => {
  await client.open(page, {}, '/product-image-detail-1/322');
  const heightOf = async (part: string) =>
    (await page.locator('app-product-image-detail-1').locator(part).first().boundingBox())?.height;
  await expect(page.locator('app-product-image-detail-1 img')).toHaveCount(5);
  await expect.poll(() => heightOf('img')).toBe(await heightOf('ion-content'));
});
