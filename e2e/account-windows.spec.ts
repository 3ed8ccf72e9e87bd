/*
 * Opens two account pages by their own paths and checks what they send and show. The first test
 * lets a loyalty login fail before it succeeds and then compares both requests; the second follows
 * a picture from its window back to where it was opened.
 */
import { expect, test } from './fixtures/phone';

test('an account of a loyalty program is linked once the program knows its member', async ({
  client,
  page,
  phone: _,
}) => {
  await client.open(page, { answers: { post_login_loyalty: { body: { err_code: 1 } } } });
  await client.open(page, {}, '/login-loyalty');
  const login = page.getByRole('button', { name: 'Login' });
  await login.click();
  // The first request has to be counted before the answer is changed, or it could already meet the
  // successful one.
  await expect.poll(async () => (await client.requests('post_login_loyalty')).length).toBe(1);
  await page.getByLabel('Email').fill('sanna@points.example');
  await page.getByLabel('Password', { exact: true }).fill('heron');
  await client.change({ answers: { post_login_loyalty: { body: { err_code: 0, data: { reward: 40 } } } } });
  await login.click();
  await expect(page.locator('app-login-loyalty')).toHaveCount(0);

  const [untouched, sent] = await client.requests('post_login_loyalty');
  // An exact comparison: an untouched form sends neither an email nor a password key.
  expect(untouched.body).toEqual({ app_integration: '', phone: '', merchant_code: '' });
  expect(sent.body).toMatchObject({ email: 'sanna@points.example', password: 'heron', phone: '' });
});

test('users see their own picture, or a stand-in', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/view-profile-image');
  const picture = page.locator('app-view-profile-image img');
  await expect(picture).toHaveAttribute('src', /sanna\.svg/);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(picture).toHaveCount(0);
});
