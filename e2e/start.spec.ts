/*
 * Opens the application under good and bad conditions and checks what is shown first. The first
 * tests follow an ordinary start, a change of language, a required login and maintenance. The
 * tables after them spoil the definition of the client app, either by tamper, which alters a real
 * answer on its way to the page, or by an answer that the back-end is told to give. Both have to
 * be in place before the page is opened, because the definition is asked for at once.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures/client';
import { speakIndonesian } from './fixtures/language';
import { chooseInMenu } from './fixtures/menu';
import { header } from './fixtures/shown';
import { tamper } from './fixtures/tamper';

const openMenu = (page: Page) => page.locator('ion-menu-button').first().click();

test('starts with the client app of the address, and asks for nothing twice', async ({ client, page }) => {
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');

  const asked = (await client.requests()).map((request) => request.function);
  // Compared as a whole and in order, so an additional request or a swapped pair fails. A token is
  // asked for before get_app and again before get_content.
  expect(asked).toEqual(['get_app_data', 'post_token', 'get_app', 'post_token', 'get_content']);
  const color = await page.evaluate(() =>
    getComputedStyle(document.documentElement).getPropertyValue('--ion-color-menu_background'),
  );
  expect(color.trim()).toBe('#0B4541');
});

test('a chosen language reaches the menu, the texts and the pages', async ({ client, page }) => {
  await client.open(page);
  await speakIndonesian(page);
  await expect(page).toHaveURL(/home-1\/1\b/);
  await openMenu(page);
  await expect(page.locator('ion-menu').getByText('Jurnal pulau')).toBeVisible();
  await expect(page.locator('ion-menu').getByText('Masuk', { exact: true })).toBeVisible();
  // Looks at the newest request for content, as the first start has asked before the language was
  // chosen. The poll goes on until that request carries the new language.
  await expect
    .poll(async () => (await client.requests('get_content')).at(-1)?.query)
    .toMatchObject({ lang: 'indonesia' });
});

test('nobody gets past the login page when signing in is required', async ({ client, page }) => {
  await client.open(page, { options: { login_required: true } });
  await expect(page).toHaveURL(/login-1/);
  await expect(page.getByText('Please sign in or create an account')).toBeAttached();
});

test('maintenance comes before everything else', async ({ client, page }) => {
  // Both conditions hold at once, and the notice of maintenance has to win over the login page.
  await client.open(page, { options: { login_required: true, maintenance_enabled: true } });
  await expect(page.getByText('Scheduled maintenance is in progress.')).toBeVisible();
});

type Answer = { options?: object };

/**
 * The address is a pattern for tamper, and change turns the real answer into the one that the page
 * receives.
 */
const broken: [what: string, address: string, change: (answer: Answer) => object][] = [
  ['a theme that is no JSON', '**/get-company-by-uuid*', (answer) => ({ ...answer, theme: '{"colors":' })],
  [
    'options, titles and texts that are no JSON',
    '**/v1/company/*',
    ({ options, ...answer }) => ({
      ...answer,
      options: { ...options, available_languages: '[', default_menu_titles: '{', ui_texts_general: 'x' },
    }),
  ],
  [
    'options of any kind but the right one',
    '**/v1/company/*',
    ({ options = {}, ...answer }) => {
      // Five wrong kinds are dealt out in turn by the position of the option: the first gets
      // false, the fifth a list with null, and the sixth false again.
      const kinds = [false, 5, null, {}, [null]];
      const odd = Object.keys(options).map((key, index) => [key, kinds[index % kinds.length]]);
      return { ...answer, options: Object.fromEntries(odd) as object };
    },
  ],
  [
    'a definition that lacks almost everything',
    '**/v1/company/*',
    () => ({ terms: [null, { id: 10, term_meta: {} }], options: {} }),
  ],
];
for (const [what, address, change] of broken) {
  test(`starts in spite of ${what}`, async ({ client, page }) => {
    await tamper(page, address, change);
    await client.open(page);
    await expect(header(page)).toHaveText('Kelombari');
    // Without colours the menu would be transparent.
    await openMenu(page);
    // This is how a browser reports a background without any colour.
    await expect(page.locator('ion-menu ion-toolbar')).not.toHaveCSS('background-color', 'rgba(0, 0, 0, 0)');
  });
}

for (const [what, answer] of Object.entries({
  'an unknown client app': { body: { success: 'false' } },
  'an error page': { status: 502, body: '<html>Bad gateway</html>' },
})) {
  test(`waits quietly when the back-end answers with ${what}`, async ({ client, page }) => {
    const said: string[] = [];
    // Listens before the page opens, so that messages from the very start are caught.
    page.on('console', (message) => said.push(message.text()));
    await client.open(page, { answers: { get_app_data: answer } });
    // Either message will do: the pattern covers both entries of the table.
    await expect.poll(() => said.join()).toMatch(/client app|get_app_data failed with status 502/);
    await expect(page.locator('app-waiting ion-spinner')).toBeVisible();
  });
}

test('an address without a page leaves the screen as it is', async ({ client, page }) => {
  // The menu entry stays, but the type of its page is one that nobody knows. Tapping it closes the
  // menu and changes nothing else.
  await client.open(page, { terms: { 10: { feature_type: 'no-such-page' } } });
  await chooseInMenu(page, 'Island journal');
  await expect(page.locator('ion-menu')).toBeHidden();
  await expect(header(page)).toHaveText('Kelombari');
});
