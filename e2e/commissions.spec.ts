/*
 * Opens the commission list from the menu and watches what becomes of its tokens: renewed,
 * refused, never given, or kept apart between two tabs. Tests sign in through openSignedIn and
 * reach the list through the menu; in between, or beforehand, they spoil the stored tokens or the
 * network. The tokens live in session storage, which tokenOf reads, so a check can tell a renewed
 * token from a cleared one.
 */
import type { Page } from '@playwright/test';
import { alert, closeAlert } from './fixtures/alerts';
import { expect, test, type Client } from './fixtures/client';
import { chooseInMenu } from './fixtures/menu';
import { signIn } from './fixtures/sign-in';
import { pull } from './fixtures/swipe';

async function openSignedIn(client: Client, page: Page, email?: string): Promise<void> {
  await client.open(page, { options: { ancery_enabled: true } });
  await chooseInMenu(page, 'Login');
  await signIn(page, { email });
  // Signing in ends with an alert. Left open, it would be in the way of the menu and of later
  // checks that no alert is there.
  await closeAlert(page);
}

const tokenOf = (page: Page) => page.evaluate(() => sessionStorage.getItem('ancery_token'));
const rows = (page: Page) => page.locator('app-ancery-list ion-item');

test('commissions are there to the last one, though the token has expired', async ({ client, page }) => {
  await openSignedIn(client, page);
  // The token arrives some time after the sign-in. Overwritten too early, "expired" would itself
  // be replaced by the real one.
  await expect.poll(() => tokenOf(page)).toMatch(/\w/);
  await page.evaluate(() => sessionStorage.setItem('ancery_token', 'expired'));
  // Numbers may come as texts.
  await page.route('**/api/user/ancery*', async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as { current_page?: number };
    // The answer stays real but for this field. Added to as a text, "1" and 1 would give page 11
    // instead of page 2.
    await route.fulfill({ response, json: { ...answer, current_page: String(answer.current_page) } });
  });

  await chooseInMenu(page, 'Commission List');
  await expect(rows(page).first()).toHaveText(
    /Period: June 2026\s*Total Sales:\s+Rp\. 1,284,000\.00\s*Total Commission:\s+Rp\. 64,200\.00\s*Pending/,
  );
  expect(await tokenOf(page)).not.toBe('expired');

  // Reaching the last row brings in the next rows, up to the 14 expected.
  await rows(page).last().scrollIntoViewIfNeeded();
  await expect(rows(page)).toHaveCount(14);
  await expect(rows(page).last()).toHaveText(/Welcome gift\s*Rp\. 50,000\.00\s*Paid/);
  await expect(alert(page)).toHaveCount(0);
});

test('whose tokens are refused is asked to sign in again', async ({ client, page }) => {
  await openSignedIn(client, page);
  await expect.poll(() => tokenOf(page)).toMatch(/\w/);
  await page.evaluate(() => {
    // With the refresh token spoiled too, there is no way to renew the first.
    for (const key of ['ancery_token', 'ancery_refresh_token']) sessionStorage.setItem(key, 'expired');
  });

  await chooseInMenu(page, 'Commission List');
  await expect(alert(page)).toContainText('Your session is expired, please login again.');

  // Whoever is not ready for that can put it off, and is asked once more.
  await expect(async () => {
    // A click beside the alert dismisses it, but may come too early while it is still opening,
    // hence the repetition.
    await page.mouse.click(10, 600);
    await expect(alert(page)).toHaveCount(0, { timeout: 500 });
  }).toPass();
  await pull(page);
  await expect(alert(page)).toBeVisible();
  await closeAlert(page);
  await expect(page).toHaveURL(/login-1/);
  await expect(page.getByText('Please login to have the full experience')).toBeAttached();
  await expect.poll(() => tokenOf(page)).toBe('');
});

test('a commission service that is down keeps nobody from the application', async ({ client, page }) => {
  await page.route('**/ancery/api/**', (route) => route.fulfill({ status: 503 }));
  // Runs before the scripts of the page, so the application starts with a token left over from
  // another user. It must be emptied although the service gives no new one.
  await page.addInitScript(() => sessionStorage.setItem('ancery_token', 'of somebody else'));
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  await openSignedIn(client, page);
  await expect.poll(() => said.join('\n')).toContain('Ancery authLogin() Error');
  expect(said.join('\n')).not.toContain('kopi123');
  expect(await tokenOf(page)).toBe('');

  // The wait begins before the list is opened, or a quick answer could be missed.
  const answered = page.waitForResponse('**/api/user/ancery*');
  await chooseInMenu(page, 'Commission List');
  await answered;
  await expect(page.locator('app-ancery-list ion-skeleton-text').first()).toBeVisible();
  await expect(page.locator('ion-menu')).toContainText('Sanna Ekberg');
  await expect(alert(page)).toHaveCount(0);
});

test('in a browser, each tab shows the commissions of its own user, and none to a guest', async ({
  client,
  context,
  page,
}) => {
  await openSignedIn(client, page, 'yusra@kelombari.example');
  // A second tab of the same context shares local storage with the first, but has a session
  // storage of its own.
  const sannas = await context.newPage();
  await openSignedIn(client, sannas);
  await chooseInMenu(sannas, 'Commission List');
  await expect(rows(sannas).first()).toBeVisible();

  // This tab is looked at after the other has loaded its rows, which must not turn up here.
  await chooseInMenu(page, 'Commission List');
  await expect(page.locator('app-ancery-list app-empty-state img')).toBeVisible();
  // Nobody is signed in after a reload.
  await sannas.reload();
  await expect(sannas).toHaveURL(/login-1/);
});
