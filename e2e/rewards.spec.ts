/*
 * Drives the reward, voucher, points history and referral pages in a browser, and checks what is
 * on the screen as well as which requests went out and what stayed on the phone. The `client`
 * fixture plays the backend: `open` loads a path with changed answers, `change` swaps answers
 * while the page is open, and `requests` gives back the log of one endpoint. An answer with `hold`
 * stays pending until a later `change` replaces it, which lets a test look at the page in between.
 * The `phone` fixture signs in, goes offline, presses back and exposes stored records and plugin
 * calls. Signing in comes before opening a member page, since guests are sent to the login.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { chooseInMenu, menu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { signOut } from './fixtures/sign-in';

const claim = (page: Page) => page.getByRole('button', { name: 'Claim Reward' });
const toast = (page: Page) => page.locator('ion-toast');
/**
 * Fires the refresher's own event instead of dragging the list, so the page's refresh handler runs
 * without a touch gesture.
 */
const pull = (page: Page) => shown(page).locator('ion-refresher').dispatchEvent('ionRefresh');

test('points become a reward, once, and are gone', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/member-reward-list');
  await page.getByText('Breakfast on the terrace').click();
  // Both the claim and the confirmation are double-clicked on purpose. The comparison of the
  // request log further down then shows that the second clicks sent nothing.
  await claim(page).dblclick();
  await alert(page).getByRole('button', { name: 'Yes' }).dblclick();
  await expect(alert(page)).toContainText('Successfully redeemed this item!');
  await closeAlert(page);
  await expect(page).toHaveURL(/member-reward-active-detail/);
  await expect(shown(page)).toContainText('Active until');
  const requests = await client.requests('post_redeem_membership_item');
  // The whole list is compared, so a second redemption would break the test even if its body were
  // the same.
  expect(requests.map(({ body }) => body)).toEqual([{ user_id: 501, membership_product_id: 3101 }]);

  await phone.pressBack();
  await phone.pressBack();
  await chooseInMenu(page, 'Reward history');
  await expect(menu(page)).toContainText('850');
  // Several rows may carry the same amount, and a click on a locator that matches more than one
  // element throws, hence `first()`.
  await page.locator('app-record-row', { hasText: '- 400 Points' }).first().click();
  await expect(shown(page).locator('app-fact-rows')).toContainText('Breakfast on the terrace');
});

test('the menu stands still while the points come', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // With the reload of the points held back, the spinner stays on long enough for the position to
  // be measured.
  await client.open(page, { answers: { post_reload_membership_point: { hold: true } } });
  await page.locator('ion-menu-button').click();
  await page.locator('ion-menu.show-menu').waitFor();
  const spinner = menu(page).locator('ion-spinner');
  // The vertical position of a fixed entry of the menu. If the spinner took up room of its own,
  // this entry would move when it goes.
  const top = async () => (await menu(page).getByText('Setting', { exact: true }).boundingBox())?.y;
  await expect(spinner).toBeVisible();
  const before = await top();
  await client.change({ answers: { post_reload_membership_point: null } });
  // The spinner has to be gone before the second measurement, or both would be taken in the same
  // state.
  await expect(spinner).toHaveCount(0);
  expect(await top()).toBe(before);
});

test('the merchant’s code hands a reward over, which is used from then on', async ({
  client,
  page,
  phone,
}) => {
  const path = '/member-reward-active-detail/3123';
  await phone.signIn(client);
  await client.open(page, {}, path);
  const code = page.getByLabel('Input Code');
  const get = page.getByRole('button', { name: 'Get' });
  // A first try with the field left empty. It still reaches the backend, as the first logged body
  // shows, and that body has no `redeem_password` at all.
  await get.click();
  await closeAlert(page);
  await code.fill('guess');
  // Two clicks, yet 'guess' appears only once among the logged bodies below.
  await get.dblclick();
  await expect(alert(page)).toContainText('please input the correct verification code');
  await closeAlert(page);
  // A refused code stays in the field to be corrected, and stays masked.
  await expect(code).toHaveValue('guess');
  await expect(code).toHaveAttribute('type', 'password');
  await code.fill('anchor');
  // Enter has to submit the code just as the button does.
  await page.keyboard.press('Enter');
  await expect(alert(page)).toContainText('Reward confirmed successfully!');
  await closeAlert(page);
  await expect(shown(page).locator('ion-badge').first()).toHaveText('USED');
  const requests = await client.requests('post_membership_redeem_code');
  // `item_id` is a string here because `toEqual` tells '3123' from 3123, while `user_id` goes out
  // as a number.
  const body = { user_id: 501, item_id: '3123' };
  expect(requests.map((request) => request.body)).toEqual([
    body,
    { ...body, redeem_password: 'guess' },
    { ...body, redeem_password: 'anchor' },
  ]);

  // Opened again without a network, the page still has its code field, but nothing can be typed
  // into it.
  await phone.offline();
  await client.open(page, {}, path);
  await expect(code).toBeDisabled();
});

test('whoever signs out while a reward is handed over leaves nothing of it on the phone', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(
    page,
    { answers: { post_membership_redeem_code: { hold: true } } },
    '/member-reward-active-list',
  );
  await page.getByText('Breakfast on the terrace').click();
  await page.getByLabel('Input Code').fill('anchor');
  await page.getByRole('button', { name: 'Get' }).click();
  // The request must have arrived before the page is left. Otherwise signing out could come first,
  // and no late answer would be left to test.
  await expect.poll(async () => (await client.requests('post_membership_redeem_code')).length).toBe(1);
  await phone.pressBack();
  await signOut(page);
  // The wait is set up before the answer is released, because a response that came earlier would
  // be missed. `finished()` then waits for its body too.
  const late = page.waitForResponse(/\/v1\/membership-redeem-password/);
  await client.change({ answers: { post_membership_redeem_code: null } });
  await (await late).finished();
  // Using the app once more after the late answer gives an unwanted alert the chance to appear. A
  // count of zero taken at once would prove little.
  await chooseInMenu(page, 'Setting');
  await expect(alert(page)).toHaveCount(0);
  // An answer that arrives after signing out must not write the member's data back into the stored
  // records.
  expect([...phone.records.keys()].filter((key) => key.includes('member-'))).toEqual([]);
});

/**
 * Each row holds the words for the test's title, the reward's id, the changes to the backend and
 * the text expected in the alert. A reason the app has words for follows the heading on a new
 * line; an unknown code such as 'TIDE' and a status 500 leave the heading alone. In the client's
 * own text `<br />` turns into a line break, while `<b>` is shown as plain characters.
 */
const refusals: [string, number, ClientChanges, string][] = [
  ['too few points', 3106, {}, 'Failed to redeem item!\nPlease get more points to redeem this item.'],
  [
    'what the client says in two lines',
    3106,
    {
      texts: {
        ui_texts_membership_products: {
          text_popup_redeem_item_failed_insufficient_points: {
            english: 'Two more cups,<br />and <b>it</b> is yours.',
          },
        },
      },
    },
    'Failed to redeem item!\nTwo more cups,\nand <b>it</b> is yours.',
  ],
  ['an empty shelf', 3104, {}, 'Failed to redeem item!\nThis item is out of stock.'],
  [
    'a reason that nobody knows',
    3101,
    { answers: { post_redeem_membership_item: { body: { success: 'false', code: 'TIDE' } } } },
    'Failed to redeem item!',
  ],
  [
    'no answer',
    3101,
    { answers: { post_redeem_membership_item: { status: 500 } } },
    'Failed to redeem item!',
  ],
];
// Makes one test per row, so a broken case is reported under its own title and the others still
// run.
for (const [what, id, changes, words] of refusals) {
  test(`a reward is refused for ${what}, and can be tried again`, async ({ client, page, phone }) => {
    await phone.signIn(client);
    await client.open(page, changes, `/member-reward-detail/${id}`);
    await claim(page).click();
    await answerAlert(page, 'Yes');
    // `innerText` turns a line break element into white space. The default, `textContent`, would
    // run the two lines together and not match.
    await expect(alert(page).locator('.alert-message')).toHaveText(words, { useInnerText: true });
    await closeAlert(page);
    // After a refusal the button has to be usable again and the progress bar gone, or there would
    // be no second try.
    await expect(claim(page)).toBeEnabled();
    await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  });
}

test('while a reward is on its way, the page says so, and keeps to the chosen text', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  const answers = { post_redeem_membership_item: { hold: true } };
  await client.open(page, { answers }, '/member-reward-detail/3101');
  // Picks a text by hand, so that the end of the test can tell whether a reload throws the choice
  // away.
  await page.locator('ion-segment-button', { hasText: 'How to Redeem' }).click();
  await expect(page.getByText('Please don’t look.')).toBeVisible();
  const top = async () => (await page.locator('app-reward-facts').boundingBox())?.y;
  const before = await top();
  await claim(page).click();
  await answerAlert(page, 'Yes');
  await expect(page.getByRole('progressbar', { name: 'Progress' })).toBeVisible();
  // The progress bar is on the screen by now and must not have pushed the facts down.
  expect(await top()).toBe(before);
  // Looks for the `ion-button` element itself, which carries the attribute, rather than going by
  // role as `claim` does.
  await expect(page.locator('ion-button', { hasText: 'Claim Reward' })).toHaveAttribute(
    'aria-disabled',
    'true',
  );

  // Coming back online makes the page load its content again. The poll waits for that second
  // request, as the chosen text would trivially still be there before it.
  await phone.offline();
  await phone.online();
  await expect.poll(async () => (await client.requests('get_content')).length).toBeGreaterThan(1);
  await expect(page.getByText('Please don’t look.')).toBeVisible();
});

test('the codes of rewards and vouchers are copied', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/member-reward-active-list');
  await page.getByText('15,000 off your next bag').click();
  await page.getByRole('button', { name: 'SHELL0815' }).click();
  await expect(toast(page)).toContainText('SHELL0815 copied');
  // A reward that brings a voucher code has no field for a merchant's code.
  await expect(page.getByLabel('Input Code')).toHaveCount(0);

  await client.open(page, {}, '/voucher-list');
  // An array asks for exactly these badges in this order. The list has six vouchers, as the
  // renewal test counts, so two of them carry no badge.
  await expect(shown(page).locator('ion-badge')).toHaveText(['EXPIRED', 'USED', 'USED', 'EXPIRED']);
  await expect(page.getByText('Minimal Price : Rp. 150000')).toBeVisible();
  await page.getByText('For your birthday').click();
  await expect(page.getByText('You get a discount : 15%')).toBeVisible();
  await page.getByRole('button', { name: 'FOGHORN' }).click();
  await expect(toast(page)).toContainText('FOGHORN copied');
  // Reads what was handed to the Clipboard plugin, in order. The toast alone would not show that
  // the right text was written.
  const copied = phone.calls('Clipboard', 'write').map(({ options }) => options['string']);
  expect(copied).toEqual(['SHELL0815', 'FOGHORN']);
});

test('at the till without a network, a voucher shows its own code, and to its owner alone', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  const code = page.getByRole('button', { name: 'FOGHORN' });
  // This visit with a network is what the offline one lives on: voucher 12 has to be loaded once
  // before it can be shown at the till.
  await client.open(page, {}, '/voucher-detail/12');
  await expect(code).toBeVisible();
  await phone.offline();
  await client.open(page, {}, '/voucher-detail/12');
  await expect(code).toBeVisible();
  // Voucher 10 was not opened before, so the page keeps waiting. It must not fill the gap with the
  // code of voucher 12.
  await client.open(page, {}, '/voucher-detail/10');
  await expect(page.locator('ion-progress-bar')).toBeVisible();
  await expect(code).toHaveCount(0);

  // Another account asks for the voucher that the first one had loaded. The progress bar is
  // awaited first, because a code count of zero also holds on a page that has not rendered yet.
  await phone.signIn(client, 'yusra@kelombari.example');
  await client.open(page, {}, '/voucher-detail/12');
  await expect(page.locator('ion-progress-bar')).toBeVisible();
  await expect(code).toHaveCount(0);
});

test('a list of vouchers stays while it is renewed, and when that fails', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/voucher-list');
  const vouchers = shown(page).locator('ion-item');
  await expect(vouchers).toHaveCount(6);
  await client.change({ answers: { get_my_vouchers: { hold: true } } });
  await pull(page);
  // One request came from opening the page and the second from the pull, which is now pending
  // while the six rows are counted.
  await expect.poll(async () => (await client.requests('get_my_vouchers')).length).toBe(2);
  await expect(vouchers).toHaveCount(6);
  await client.change({ answers: { get_my_vouchers: { status: 500 } } });
  // Waits until the log shows the failure, so the last count is taken after it and not before.
  await expect.poll(async () => (await client.requests('get_my_vouchers')).at(-1)!.status).toBe(500);
  await expect(vouchers).toHaveCount(6);
});

test('the history and the friends go on, page after page', async ({ client, page, phone }) => {
  await phone.signIn(client);
  for (const [path, last, row] of [
    ['/member-reward-history-list', '1 August 2025', 'app-record-row'],
    ['/user-referral', 'Odile Marrane', 'ion-item'],
  ]) {
    await client.open(page, {}, path);
    // Scrolling to the last row brings the next page, which has a new last row. The block repeats
    // until the final entry appears, and the short timeout keeps each round from waiting long for
    // an entry that needs more scrolling.
    await expect(async () => {
      await shown(page).locator(row).last().scrollIntoViewIfNeeded();
      await expect(page.getByText(last)).toBeVisible({ timeout: 500 });
    }).toPass();
  }
  await expect(page.getByText('Total User Referral : 23 Users')).toBeAttached();
  const asked = await client.requests('get_user_referral');
  // The 23 users take three pages, each asked for once and in order.
  expect(asked.map(({ query }) => query['page'])).toEqual(['1', '2', '3']);

  // An answer without anybody takes nobody away, and one that is no yes changes nothing.
  const answer = async (body: object) => {
    // The count is taken before the pull, so the poll waits for exactly the request that this pull
    // causes.
    const before = (await client.requests('get_user_referral')).length;
    await client.change({ answers: { get_user_referral: { body } } });
    await pull(page);
    await expect.poll(async () => (await client.requests('get_user_referral')).length).toBe(before + 1);
  };
  await answer({ success: true, user_referral: { total: 24, data: [] } });
  await expect(page.getByText('Total User Referral : 24 Users')).toBeAttached();
  // Without `success` the answer is ignored, so the total stays at 24 and does not become 25.
  await answer({ user_referral: { total: 25, data: [] } });
  await expect(page.getByText('Total User Referral : 24 Users')).toBeAttached();
  await expect(page.getByText('Odile Marrane')).toBeAttached();
});

test('guests are sent to sign in, and see that they have brought nobody', async ({ client, page, phone }) => {
  for (const path of [
    '/member-reward-list',
    '/member-reward-detail/3101',
    '/member-reward-active-list',
    '/member-reward-active-detail/3123',
    '/member-reward-history-list',
    '/member-reward-history-detail/3201',
    '/voucher-list',
    '/voucher-detail/12',
  ]) {
    await client.open(page, {}, path);
    await expect(page).toHaveURL(/login-1/);
  }
  // The referral page stays open to guests, but shows its empty state without asking the backend.
  await client.open(page, {}, '/user-referral');
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  expect(await client.requests('get_user_referral')).toEqual([]);
  expect([...phone.records.keys()].filter((key) => /member-|voucher-/.test(key))).toEqual([]);
});

test('broken records leave out what can’t be read, and nothing else', async ({ client, page, phone }) => {
  await phone.signIn(client);
  const show = async (path: string, answers: ClientChanges['answers']) => {
    await client.open(page, { answers }, path);
    // A title with at least one character shows that the page has rendered. The negative check
    // after it would also pass on an empty page.
    await expect(shown(page).locator('ion-title')).toHaveText(/./);
    await expect(shown(page)).not.toContainText(/NaN|undefined|null|\[object/);
  };
  const content = (body: object) => ({ get_content: { body } });
  await show(
    '/member-reward-detail/9',
    content({ membership_product: { id: 9, name: 'Odd', quantity: null } }),
  );
  await show('/member-reward-active-detail/9', content({ member_item: { id: 9, name: 'Odd', voucher: 3 } }));
  const odd = { id: 9, membership_transaction_uid: 'ODD-9', type: 'SHELLS', status: 'LOST', points: 7 };
  await show('/member-reward-history-list', content({ member_history: [null, odd] }));
  // Exactly one row may exist, so the `null` entry makes none. The other shows its uid and nothing
  // for the unknown type and status.
  await expect(page.locator('app-record-row')).toHaveText(/^\s*ODD-9\s*$/);
  await show('/member-reward-history-detail/9', content({ member_trans: odd }));
  await show('/member-reward-history-detail/9', content({ member_trans: { ...odd, type: 'REDEEM' } }));
  const data = { id: 9, name: 'Odd', type: 'shells', target_product: 'group_products', product: 'Reef' };
  await show('/voucher-detail/9', { get_voucher_detail: { body: { data } } });
  // This voucher has no code, so pressing the copy button must not claim that something was
  // copied.
  await page.locator('app-copy-button ion-button').click();
  await expect(toast(page)).toHaveCount(0);
});
