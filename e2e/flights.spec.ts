/*
 * Plays a traveller on the flight pages, from search to payment, then checks how a flight behaves
 * in the cart. The helpers at the top find controls by their wording, and the tests judge results
 * by the pages, the alerts and the requests recorded by the client fixture. The first test is one
 * long journey whose steps build on each other, while the two cart tests begin with a prepared
 * cart.
 */
import type { Page } from '@playwright/test';
import type { CartItem } from '../src/app/core/shop/cart-item';
import { alert, answerAlert } from './fixtures/alerts';
import { checkout, goodsAlone, openCart } from './fixtures/cart';
import { expect, test } from './fixtures/phone';
import { swipeAway } from './fixtures/swipe';

/**
 * The flight's id is null, unlike the number that goods have, and the double cast gets this bare
 * object past the type check.
 */
const flight = { id: null } as unknown as CartItem;
const reef = { id: 301, title: 'Reef', price: '95000', qty: 1, stock: 20, image: '/pictures/mug.svg' };
/** Whatever leads to another page is a link. */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).or(page.getByRole('link', { name }));
const ask = (page: Page) => button(page, 'LANJUTKAN KE PEMBAYARAN');

test('a user looks for a flight, and goes through the pages around its booking', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {}, '/article-detail-2/3480');
  await button(page, 'Look for a flight').click();
  await page.getByRole('button', { name: 'Kelombari (KLB)', exact: true }).click();
  await page.getByText('Amaru, ID').click();
  await expect(page).toHaveURL(/airline-booking(\?|$)/);
  await page.locator('ion-toggle').click();
  await expect(page.getByText('Pulang', { exact: true })).toBeVisible();

  await button(page, 'CARI PENERBANGAN').click();
  await expect(page.getByText('Mulai dari IDR 612500 /pax')).toBeVisible();
  await button(page, 'Flight Detail').first().click();
  await button(page, 'PESAN SEKARANG').click();
  // The second tap comes while the flight is still on its way into the cart.
  let store = () => {};
  // The promise executor runs at once, so store already holds the resolver when the fixture gets
  // its answer below.
  const stored = new Promise<void>((resolve) => (store = resolve));
  // Preferences.set stays pending until store() is called, so both taps fall into the time of
  // saving. The single alert expected afterwards shows that the second tap started nothing.
  phone.answer('Preferences', 'set', () => stored);
  await ask(page).dblclick();
  store();
  await expect(alert(page)).toHaveCount(1);
  await answerAlert(page, 'Check Again');
  await expect(page).toHaveURL(/airline-booking-detail/);
  await button(page, 'PESAN SEKARANG').click();
  await ask(page).click();
  await answerAlert(page, 'Yes, Countinue');

  await button(page, 'More').click();
  await answerAlert(page, 'Hapus Pesanan');
  await page.locator('app-airline-transaction-list').getByText('Burung Laut Air').click();
  await expect(page.getByText('Kode Booking Anda')).toBeVisible();
  await page.goBack();
  await button(page, 'Cara Membayar').click();
  await expect(page.getByText('Cara Pembayaran')).toBeVisible();
  // Comparing the whole list also proves that the airports were fetched once in the entire
  // journey.
  expect((await client.requests('get_airports')).map(({ path }) => path)).toEqual([
    expect.stringMatching(/country-code\/ID$/),
  ]);
  expect((await client.requests('post_request_flight')).map(({ body }) => body)).toEqual(['{}']);
});

test('a flight lies in the cart beside goods, which are ordered without it', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [flight, { ...reef, quantityVisible: 'YES', deliverable: 'NO' }], {
    options: goodsAlone,
  });
  await expect(page.locator('app-cart-line')).toHaveCount(2);
  await expect(page.locator('app-shopping-cart')).not.toContainText(/undefined|NaN|null/);
  await checkout(page).click();
  await expect.poll(async () => (await client.orders()).length).toBe(1);
  const [{ body }] = await client.orders();
  // Two lines are in the cart, yet '301' and '1' name the reef alone, with no empty entry for the
  // flight.
  expect(body).toMatchObject({ product_ids: '301', qtys: '1' });
});

test('a flight alone can’t be ordered, but removed', async ({ client, page, phone }) => {
  phone.store('voucher', { id: 1, code: 'LOWTIDE', value: 100 });
  await openCart({ client, page, phone }, [flight, reef], { options: goodsAlone });
  // The reef was put in second, so the last line is the goods and the flight remains.
  await swipeAway(page.locator('app-cart-line').last(), 'Remove');
  await expect(checkout(page)).toBeDisabled();
  // The voucher was for the goods.
  await expect.poll(() => phone.records.has('voucher')).toBe(false);
  await swipeAway(page.locator('app-cart-line'), 'Remove');
  await expect(page.getByText('Your shopping cart is empty')).toBeVisible();
});
