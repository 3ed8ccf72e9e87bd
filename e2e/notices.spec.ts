/*
 * Feeds made-up notices to the app and checks how the list loads them, keeps its place, leads on
 * and falls back on what was read last when the network is gone; the last test is about the cart's
 * number in the same toolbar. Each test opens the app with client.open and reaches the list
 * through the menu with openNotices.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures/phone';

/** Twenty notices of two lines: three pages, of which two fill the screen. */
const notices = Array.from({ length: 20 }, (_, index) => ({
  title: `Notice ${index + 1}`,
  date_created: `${20 - index} May 2025`,
  message: '',
}));
const list = (page: Page) => page.locator('app-notification-list-1 ion-item');

async function openNotices(page: Page): Promise<void> {
  await page.locator('ion-menu-button').click();
  await page.getByRole('link', { name: 'Notifications' }).click();
}

test('shows the notices until the screen is full, and the rest on the way down', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, { notices });
  // The start clears the number on the icon, and so does looking at the notices.
  const clearings = () => phone.calls('Badge', 'clear').length;
  await expect.poll(clearings).toBe(1);
  await openNotices(page);
  // Two pages of eight; the third brings the remaining four.
  await expect(list(page)).toHaveCount(16);
  await expect.poll(clearings).toBe(2);

  await list(page).last().scrollIntoViewIfNeeded();
  await expect(list(page)).toHaveCount(20);
  const asked = (await client.requests('get_content')).filter(({ path }) => path.includes('notification'));
  // The first page is asked for without a number, and the exact list also rules out a page loaded
  // twice.
  expect(asked.map(({ query }) => [query['user_id'], query['page']])).toEqual([
    ['501', undefined],
    ['501', '2'],
    ['501', '3'],
  ]);
});

test('whoever reads on keeps the place when the network returns', async ({ client, page, phone }) => {
  await client.open(page, { notices });
  await openNotices(page);
  await expect(list(page)).toHaveCount(16);
  await list(page).last().scrollIntoViewIfNeeded();
  await expect(list(page)).toHaveCount(20);
  // Found by its text, so the row is still the same one when the new notice pushes it down.
  const read = list(page).filter({ hasText: 'Notice 20' });
  await read.scrollIntoViewIfNeeded();
  await client.change({ notices: [{ ...notices[0], title: 'A new one' }, ...notices] });
  await phone.offline();
  await phone.online();
  // Seeing the new notice first proves that the list was reloaded before the place is checked.
  await expect(list(page).first()).toContainText('A new one');
  await expect(read).toBeInViewport();
});

test('a notice leads to the page that its button names', async ({ client, page }) => {
  await client.open(page);
  await openNotices(page);
  await page.getByRole('button', { name: 'Read the story' }).click();
  await expect(page).toHaveURL(/article-detail-1\/101\b/);
});

test('without a network, everybody finds the notices read last, and nobody those of others', async ({
  client,
  page,
  phone,
}) => {
  // It starts the application three times.
  test.slow();
  await phone.signIn(client);
  // Only the first notice is bound to user 501; the second names nobody, so it is also what the
  // other user gets below.
  await client.open(page, { notices: [{ ...notices[0], title: 'For Sanna', user_id: 501 }, notices[1]] });
  await openNotices(page);
  await expect(list(page)).toHaveCount(2);

  await phone.offline();
  await client.open(page);
  await openNotices(page);
  await expect(page.getByText('For Sanna')).toBeVisible();

  await phone.signIn(client, 'yusra@kelombari.example');
  await client.open(page);
  await openNotices(page);
  // The progress bar proves that the list has opened, without which the missing notice would prove
  // nothing.
  await expect(page.locator('app-notification-list-1 ion-progress-bar')).toBeVisible();
  await expect(page.getByText('For Sanna')).not.toBeAttached();

  await phone.online();
  await expect(list(page)).toHaveCount(1);
  await expect(list(page)).toContainText('Notice 2');
});

test('the cart in the toolbar counts things, not lines', async ({ client, page, phone }) => {
  // Two lines with quantities 3 and 2, so the badge must say 5 and not 2.
  const lines = [3, 2].map((qty, index) => ({ id: 301 + index, title: 'Beans', image: '', price: 9, qty }));
  // This answers for each key of the storage, so the user has to be in it as well as the cart.
  phone.answer('Preferences', 'get', ({ key }: { key: string }) => ({
    value: key === 'shopping_cart' ? JSON.stringify(lines) : key === 'logged_in_user' ? '{"id":501}' : null,
  }));
  await client.open(page, { notices: [] });
  await openNotices(page);
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  await expect(page.locator('app-notification-list-1').locator('ion-header ion-badge')).toHaveText('5');
});
