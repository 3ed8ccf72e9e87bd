/*
 * Follows shared links, reloads, the menu and the back button through a running client app, and
 * checks which page ends up on screen. The app is opened with settings that suit the case,
 * sometimes straight at an inner address, and the header or the URL then tells where the reader
 * has arrived. Where sign-in or maintenance blocks a page, the settings change while the app is in
 * use, and the page behind has to appear once the block is gone.
 */
import { closeAlert } from './fixtures/alerts';
import { expect, test } from './fixtures/phone';
import { chooseInMenu } from './fixtures/menu';
import { button, header, stepTo } from './fixtures/shown';
import { signIn, signOut } from './fixtures/sign-in';

const article = '/article-detail-1/101';

test('a shared link opens its page, and the arrow there leads home', async ({ client, page }) => {
  // A home page that isn't in the menu, like all the pages that lead back to it.
  const app = { home_template: 'article-list-2', home_id: 11 };
  await client.open(page, { app, menu: [], posts: { 101: { title: 'The morning boat' } } }, article);
  await expect(header(page)).toHaveText('The morning boat');
  await page.locator('ion-back-button').click();
  await expect(header(page)).toHaveText('Brewing notes');
  await expect(page.locator('app-article-list-2 ion-menu-button')).toBeVisible();
  // The home page is a root: it has the menu button in place of the arrow, so the way back ends
  // here.
  await expect(page.locator('app-article-list-2 ion-back-button')).toHaveCount(0);
});

test('loaded anew, a preview stays with its client app and page', async ({ client, page }) => {
  await client.open(page, { app: { app_name: 'Test' } });
  await page.locator('app-home-1').getByText('Brewing notes').click();
  await expect(header(page)).toHaveText('Brewing notes');
  await page.reload();
  await expect(header(page)).toHaveText('Brewing notes');
  await page.goBack();
  await expect(header(page)).toHaveText('Kelombari');
  // One request for the first opening and one for the reload, both with the same uuid. Going back
  // must not add a third, since toEqual compares the whole list.
  expect((await client.requests('get_app_data')).map(({ body }) => body)).toEqual([
    { company_uuid: client.uuid },
    { company_uuid: client.uuid },
  ]);
});

// Each address ends in & or ?, so that the uuid can be appended as a parameter. In 20%off the
// percent sign isn't followed by two hex digits, and %C3 is the first half of a two-byte UTF-8
// character, so decodeURIComponent would throw on either. A broken query still leaves the
// article's path readable, while a broken path leads home.
for (const [address, title] of [
  [`${article}?utm_campaign=20%off&`, 'The morning boat'],
  [`${article}?by=Ren%C3&`, 'The morning boat'],
  [`${article}%C3?`, 'Kelombari'],
]) {
  test(`${address} can't be read, and leads to ${title}`, async ({ client, page }) => {
    await client.change({});
    await page.goto(`${address}uuid=${client.uuid}`);
    await expect(header(page)).toHaveText(title);
  });
}

for (const path of ['/transaction-list', '/user-profile', '/change-password-1']) {
  test(`${path} sends a guest to the login page, from where the way back leads home`, async ({
    client,
    page,
  }) => {
    await client.open(page);
    await expect(header(page)).toHaveText('Kelombari');
    await stepTo(page, path);
    await expect(page).toHaveURL(/login-1/);
    await page.goBack();
    await expect(header(page)).toHaveText('Kelombari');
  });
}

test('no way leads past the login page, back or forward', async ({ client, page }) => {
  await client.open(page, { options: { login_required: true } }, '/article-list-1/10');
  await signIn(page);
  await closeAlert(page);
  await expect(header(page)).toHaveText('Island journal');
  await signOut(page);
  await expect(page).toHaveURL(/login-1/);
  await page.goBack();
  await expect(page).toHaveURL(/login-1/);
  await button(page, 'Register').click();
  await expect(page).toHaveURL(/custom-register/);
  await stepTo(page, '/setting');
  await expect(page).toHaveURL(/login-1/);
  // Ionic keeps covered pages in the DOM, so a count of zero shows that they are gone and not
  // merely hidden beneath the login page.
  await expect(page.locator('app-article-list-1, app-setting')).toHaveCount(0);
});

test('no way leads past the maintenance page until that is over', async ({ client, page, phone }) => {
  // The app isn't reloaded here. Losing and regaining the network is what makes it pick up the
  // changed options.
  const reconnect = async () => {
    await phone.offline();
    await phone.online();
  };
  await client.open(page);
  await page.locator('app-home-1').getByText('Brewing notes').click();
  await expect(header(page)).toHaveText('Brewing notes');
  await client.change({ options: { maintenance_enabled: true } });
  await reconnect();
  await expect(page).toHaveURL(/maintenance/);
  await page.goBack();
  await expect(page).toHaveURL(/maintenance/);
  await client.change({ options: { maintenance_enabled: false } });
  await reconnect();
  await expect(header(page)).toHaveText('Kelombari');
});

test('a shared link opens as soon as nobody has to sign in for it', async ({ client, page, phone }) => {
  await client.open(page, { options: { login_required: true } }, article);
  await expect(page).toHaveURL(/login-1/);
  await client.change({ options: { login_required: false } });
  await phone.offline();
  await phone.online();
  await expect(header(page)).toHaveText('The morning boat');
});

test('a guest may leave the login page again', async ({ client, page }) => {
  await client.open(page, { options: { login_required: null } });
  await chooseInMenu(page, 'Login');
  await expect(page.getByLabel('Email')).toBeVisible();
  await page.locator('app-login-1 ion-back-button').click();
  await expect(header(page)).toHaveText('Kelombari');
});

test('a link waits for the end of maintenance and for the sign-in', async ({ client, page }) => {
  const options = { maintenance_enabled: true, login_required: true };
  await client.open(page, { options }, article);
  await expect(page).toHaveURL(/maintenance/);

  // Names maintenance alone, so login_required stays true from the first opening and the link has
  // a second wait ahead of it.
  await client.open(page, { options: { maintenance_enabled: false } }, article);
  await expect(page).toHaveURL(/login-1/);
  await signIn(page);
  await closeAlert(page);
  await expect(page).toHaveURL(/article-detail-1\/101/);
});
