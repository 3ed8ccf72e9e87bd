import type {} from '@ionic/core';
import type { Page } from '@playwright/test';
import { closeAlert } from './fixtures/alerts';
import { reef } from './fixtures/cart';
import { chooseInMenu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { header, shown } from './fixtures/shown';
import { signIn, signOut } from './fixtures/sign-in';

const menuIsOpen = (page: Page) =>
  page.locator('ion-menu').evaluate((menu: HTMLIonMenuElement) => menu.isOpen());
let sent = 0;
const notice = (target?: string) => ({
  notification: { id: String(++sent), data: target === undefined ? {} : { target } },
});
const tapNotice = (phone: Phone, target?: string) =>
  phone.emit('PushNotifications', 'pushNotificationActionPerformed', notice(target));

test('the start prepares the phone and registers it for notices', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page);
  await expect.poll(async () => (await client.requests('post_form')).length).toBe(1);
  expect((await client.requests('post_form'))[0].body).toMatchObject({
    registration_id: 'push-address-of-this-test',
    device_id: 'phone-of-this-test',
    device_type: 'android',
    user_id: 501,
    token: expect.any(String),
  });
  for (const [plugin, method] of [
    ['Badge', 'clear'],
    ['SplashScreen', 'hide'],
    ['StatusBar', 'setBackgroundColor'],
    ['ScreenOrientation', 'lock'],
  ]) {
    await expect.poll(() => phone.calls(plugin, method), `${plugin}.${method}`).toHaveLength(1);
  }
  phone.turn();
  expect(phone.statusBarStyle).toBe('DARK');
});

test('a press of the back button does one thing, the topmost first', async ({ client, page, phone }) => {
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');
  // Further full loads must not add handlers.
  await phone.offline();
  await phone.online();

  await page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }).click();
  await expect(header(page)).toHaveText('Brewing notes');
  await page.locator('ion-menu-button').last().click();
  await expect.poll(() => menuIsOpen(page)).toBe(true);

  await phone.pressBack();
  await expect.poll(() => menuIsOpen(page)).toBe(false);
  await expect(header(page)).toHaveText('Brewing notes');

  await phone.pressBack();
  await expect(header(page)).toHaveText('Kelombari');

  await Promise.all([phone.pressBack(), phone.pressBack()]);
  const question = page.locator('ion-alert', { hasText: 'Are you sure you want to exit app?' });
  await expect(question).toBeVisible();
  await phone.pressBack();
  await expect(question).toHaveCount(1);
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(question).toBeHidden();
  expect(phone.calls('App', 'exitApp')).toHaveLength(0);

  await phone.pressBack();
  await question.getByRole('button', { name: 'OK' }).click();
  await expect.poll(() => phone.calls('App', 'exitApp').length).toBe(1);
});

test('where no page lies below, the back button leads to the first one', async ({ client, page, phone }) => {
  await client.open(page, {}, '/setting');
  await expect(header(page)).toHaveText('Setting');
  await phone.pressBack();
  await expect(header(page)).toHaveText('Kelombari');
});

test('a notice opens its page once, from a cold start and while the application runs', async ({
  client,
  page,
  phone,
}) => {
  await tapNotice(phone, 'article-list-2/11');
  await client.open(page);
  await expect(header(page)).toHaveText('Brewing notes');
  await phone.pressBack();
  await expect(header(page)).toHaveText('Kelombari');

  await page.locator('ion-menu-button').last().click();
  await expect.poll(() => menuIsOpen(page)).toBe(true);
  await tapNotice(phone, 'setting');
  await expect(header(page)).toHaveText('Setting');
  expect(await menuIsOpen(page)).toBe(false);
  await phone.pressBack();
  await expect(header(page)).toHaveText('Kelombari');
});

test('a notice that has been opened stays closed when Android reports it again', async ({
  client,
  page,
  phone,
}) => {
  await tapNotice(phone, 'article-list-2/11');
  await client.open(page);
  await expect(header(page)).toHaveText('Brewing notes');
  await tapNotice(phone, 'setting');
  await expect(header(page)).toHaveText('Setting');

  for (const start of [2, 3]) {
    phone.endInBackground();
    await client.open(page);
    await expect.poll(() => phone.calls('PushNotifications', 'register')).toHaveLength(start);
    await expect(header(page)).toHaveText('Kelombari');
  }
});

test('a notice leads away from an open question, and opens once however often it is reported', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');
  await phone.pressBack();
  await expect(page.locator('ion-alert')).toBeVisible();

  const report = notice('article-list-2/11');
  await phone.emit('PushNotifications', 'pushNotificationActionPerformed', report);
  await expect(header(page)).toHaveText('Brewing notes');
  await expect(page.locator('ion-alert')).toHaveCount(0);

  await phone.pressBack();
  await expect(header(page)).toHaveText('Kelombari');
  await phone.emit('PushNotifications', 'pushNotificationActionPerformed', report);
  await chooseInMenu(page, 'Setting');
  await expect(header(page)).toHaveText('Setting');
});

test('a notice brings the open list of notices up to date', async ({ client, page, phone }) => {
  const notices = [{ title: 'First boat', date_created: '', message: '' }];
  await client.open(page, { notices });
  await tapNotice(phone);
  await expect(page.getByText('First boat')).toBeVisible();

  await client.change({ notices: [{ ...notices[0], title: 'Second boat' }] });
  await tapNotice(phone);
  await expect(page.getByText('Second boat')).toBeVisible();
  // The page that opens next lies on top, as always.
  await page.locator('ion-menu-button').last().click();
  await page.locator('ion-menu').getByText('Brewing notes').click();
  await expect(header(page)).toHaveText('Brewing notes');
  await expect(page.locator('app-notification-list-1')).toBeAttached();
});

test('after a notice, the back button leads back page by page, and home from the notice’s own', async ({
  client,
  page,
  phone,
}) => {
  const at = (path: RegExp) => expect(page).toHaveURL(path);
  const openArticle = async () => {
    await shown(page).locator('ion-item', { hasText: 'Brewing notes' }).click();
    await at(/article-list-2/);
    await shown(page).locator('ion-item').first().click();
    await at(/article-detail/);
  };
  phone.store('shopping_cart', [reef]);
  await phone.signIn(client);
  await client.open(page);
  await openArticle();
  const article = new URL(page.url()).pathname.slice(1);
  // The reader is there already, with the list below.
  await tapNotice(phone, article);
  await shown(page).getByRole('link', { name: 'Shopping cart' }).click();
  await at(/shopping-cart/);
  await phone.pressBack();
  await at(/article-detail/);
  await phone.pressBack();
  await at(/home-1/);

  // The notice is over: this is another visit.
  await openArticle();
  await phone.pressBack();
  await at(/article-list-2/);
});

test('a notice tapped by somebody who must sign in first opens once they have', async ({
  client,
  page,
  phone,
}) => {
  await tapNotice(phone, 'article-list-2/11');
  await client.open(page, { options: { login_required: true } });
  await signIn(page);
  await expect(header(page)).toHaveText('Brewing notes');
});

test('a notice that only arrives, or names no page, changes nothing', async ({ client, page, phone }) => {
  await client.open(page);
  await page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }).click();
  await expect(header(page)).toHaveText('Brewing notes');

  await phone.emit('PushNotifications', 'pushNotificationReceived', notice('setting').notification);
  await tapNotice(phone, 'no-such-page/7');
  await tapNotice(phone, '');
  // The next change of the network must not bring them up either.
  await phone.offline();
  await phone.online();
  await expect.poll(async () => (await client.requests('get_app')).length).toBe(2);
  await expect(header(page)).toHaveText('Brewing notes');
  await expect(page.locator('app-article-list-2 ion-menu-button')).toBeVisible();
});

test('an outdated version is asked to update', async ({ client, page, phone }) => {
  const link_playstore = 'https://play.google.com/store/apps/details?id=example.kelombari';
  await client.open(page, {
    options: { force_update_android: true },
    answers: { post_check_app_version: { body: { version: false, link_playstore } } },
  });
  await expect(page.locator('ion-alert')).toContainText(
    'Please update our app to enjoy our latest features!',
  );
  expect((await client.requests('post_check_app_version'))[0].body).toMatchObject({
    version: '1.2.3',
    platform: 'android',
  });
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.poll(() => phone.calls('Browser', 'open')[0]?.options).toMatchObject({ url: link_playstore });
});

test('the menu shares the links of the application in the words of the client', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, { pwa: null, options: { app_share_global: 'Come over! [SHARE_LINK] See you.' } });
  await chooseInMenu(page, 'Share App');
  await expect.poll(() => phone.calls('Share', 'share').length).toBe(1);
  const { text, title } = phone.calls('Share', 'share')[0].options as { text: string; title: string };
  expect(text).toMatch(
    /^Come over! https:\/\/play\.google\.com\S+ \(Android\)\nhttps:\/\/apps\.apple\.com\S+ \(iOS\) See you\.$/,
  );
  expect(title).toBe('Share App Kelombari Coffee & Stay');
});

test('signing out leaves nothing of the person behind', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page);
  await signOut(page);
  await expect(header(page)).toHaveText('Kelombari');
  await page.locator('ion-menu-button').last().click();
  await expect(page.locator('ion-menu')).toContainText('Please login to have the full experience');
  await expect(page.locator('ion-menu')).not.toContainText('Sanna');

  await expect.poll(() => [...phone.records].filter(([, value]) => /sanna/i.test(value))).toEqual([]);
  await expect
    .poll(async () => (await client.requests('logout_user'))[0]?.query)
    .toMatchObject({
      user_id: '501',
      device_id: 'phone-of-this-test',
    });
});

test('an e-wallet is linked from the menu', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {
    options: { dana_enabled: true },
    answers: {
      post_dana_login: { body: { url: 'https://wallet.example/bind?back=v1/dana/callback-result-auth' } },
      check_dana_account: { body: { result: 'failed' } },
    },
  });
  await page.locator('ion-menu-button').last().click();
  await page.getByRole('button', { name: 'ACTIVATE' }).click();
  await expect.poll(() => phone.calls('InAppBrowser', 'openInWebView').length).toBe(1);

  await client.change({ answers: { check_dana_account: { body: { result: 'success', dana_balance: 0 } } } });
  const url = 'https://www.shop.example/v1/dana/callback-result-auth?user_id=501';
  await phone.emit('InAppBrowser', 'browserPageNavigationCompleted', { url });
  await expect(page.locator('ion-alert')).toContainText('Successfully connect DANA account');
  await page.getByRole('button', { name: 'OK' }).click();
  // Nothing in the wallet is a balance, too.
  await expect(page.locator('ion-menu')).toContainText('Rp. 0');
});

test('the header counts the lines of a signed-in shopper', async ({ client, page, phone }) => {
  await phone.signIn(client);
  phone.store('shopping_cart', [
    { id: 1, title: 'Beans', qty: 2 },
    { id: 2, title: 'Mug', qty: 5 },
  ]);
  await client.open(page);
  const badge = page.locator('app-page-header ion-badge');
  await expect(badge).toHaveText('2');
  await signOut(page);
  await expect(badge).toBeHidden();
});

for (const [login_required, page_after] of [
  [true, /login-1/],
  [false, /home-1/],
] as const) {
  const way = login_required ? 'to sign in' : 'to the first page';
  test(`an account that is bound to another phone is signed out, and led ${way}`, async ({
    client,
    page,
    phone,
  }) => {
    await phone.signIn(client);
    const changes = {
      options: { is_device_login: true, login_required },
      answers: { get_device_id: { body: { success: true, device_id: 'another-phone' } } },
    };
    await client.open(page, changes, '/transaction-list');
    await expect(page.locator('ion-alert')).toContainText('You are logged in to other device.');
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page).toHaveURL(page_after);
  });
}

test('nobody is signed out for the phone that somebody before them is bound to', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  const answer = { body: { success: true, device_id: 'another-phone' } };
  await client.open(page, {
    options: { is_device_login: true },
    answers: { get_device_id: { ...answer, hold: true } },
  });
  await expect.poll(() => client.requests('get_device_id')).toHaveLength(1);
  await signOut(page);
  await chooseInMenu(page, 'Login');
  await signIn(page, { email: 'yusra@kelombari.example' });
  await closeAlert(page);
  const late = page.waitForResponse(/get-company-user-device-id/);
  await client.change({ answers: { get_device_id: answer } });
  await (await late).finished();
  await chooseInMenu(page, 'Setting');
  await expect(page.locator('ion-alert')).toHaveCount(0);
});
