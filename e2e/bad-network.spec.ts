import { expect, test } from './fixtures/phone';
import { alert, closeAlert, signIn } from './fixtures/login-form';

const held = { hold: true };

test('a back-end that falls silent keeps nobody from trying again', async ({ client, page }) => {
  await client.open(page, { options: { login_required: 'YES' }, answers: { post_login: held } });
  const button = page.locator('app-login-1 ion-button[type=submit]');
  await expect(button).toBeVisible();
  await page.clock.install();
  await signIn(page);
  await expect.poll(async () => (await client.requests('post_login')).length).toBe(1);
  await expect(alert(page)).toHaveCount(0);
  await page.clock.runFor(30_000);
  await expect(alert(page)).toContainText('internet connection');
  await page.clock.resume();
  await closeAlert(page);

  await client.change({ answers: { post_login: null } });
  await signIn(page);
  await expect(alert(page)).toContainText('Welcome');
});

test('a stalled download frees the phone again', async ({ client, page, phone }) => {
  phone.answer('Filesystem', 'downloadFile', () => new Promise(() => undefined));
  await client.open(page, { app: { home_id: 221 } });
  await page.locator('.zq-page-list').getByText('Timetable for the fridge', { exact: true }).click();
  const open = page
    .locator('app-file-detail-1, app-file-detail-2')
    .locator('ion-button', { hasText: 'Open' });
  await expect(open).toBeVisible();
  await page.clock.install();
  await open.click();
  await expect.poll(() => phone.calls('Filesystem', 'downloadFile').length).toBe(1);
  await page.clock.runFor(30_000);
  await page.clock.resume();
  await expect(alert(page)).toContainText('Download File Failed');
  await expect(page.locator('ion-loading')).toHaveCount(0);
});
