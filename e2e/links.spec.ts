import { closeAlert } from './fixtures/alerts';
import { expect, test } from './fixtures/client';
import { chooseInMenu } from './fixtures/menu';
import { header } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';

const article = '/article-detail-1/101';

test('a shared link opens its page, and the arrow there leads home', async ({ client, page }) => {
  // A home page that isn't in the menu, like all the pages that lead back to it.
  const app = { home_template: 'article-list-2', home_id: 11 };
  await client.open(page, { app, menu: [], posts: { 101: { title: 'The morning boat' } } }, article);
  await expect(header(page)).toHaveText('The morning boat');
  await page.locator('ion-back-button').click();
  await expect(header(page)).toHaveText('Brewing notes');
  await expect(page.locator('app-article-list-2 ion-menu-button')).toBeVisible();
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
  expect((await client.requests('get_app_data')).map(({ body }) => body)).toEqual([
    { company_uuid: client.uuid },
    { company_uuid: client.uuid },
  ]);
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

  await client.open(page, { options: { maintenance_enabled: false } }, article);
  await expect(page).toHaveURL(/login-1/);
  await signIn(page);
  await closeAlert(page);
  await expect(page).toHaveURL(/article-detail-1\/101/);
});
