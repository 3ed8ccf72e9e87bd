import { alert, closeAlert } from './fixtures/alerts';
import { expect, test } from './fixtures/phone';
import { signIn, signOut } from './fixtures/sign-in';

const welcome = 'Login success! Welcome Sanna Ekberg';

test('a reader signs in from an article and is known from then on', async ({ client, page, phone }) => {
  await client.open(page, { app: { home_id: 101, home_template: 'article-detail-1' } });
  await page.locator('app-comment').getByRole('button', { name: 'Login' }).click();
  await signIn(page);
  await expect(alert(page)).toContainText(welcome);
  await closeAlert(page);

  await expect(page.locator('ion-menu')).toContainText('Sanna Ekberg');
  expect((await client.requests('post_login'))[0].body).toEqual({
    email: 'sanna@kelombari.example',
    username: '',
    password: 'kopi123',
    company_id: expect.any(String),
    device_id: 'phone-of-this-test',
  });

  // The next start finds the user signed in, and renews what expires.
  const token = phone.records.get('ancery_token');
  await client.open(page);
  await expect(page.locator('ion-menu')).toContainText('Sanna Ekberg');
  await expect.poll(() => phone.records.get('ancery_token')).not.toBe(token);
});

const failures: [what: string, entered: Parameters<typeof signIn>[1], alert: string][] = [
  ['a wrong password', { password: 'guess' }, 'Wrong email or password'],
  [
    'an account that nobody has approved yet',
    { email: 'tomas@kelombari.example' },
    'Your account has not been approved by our Administrator.',
  ],
  ['no network', {}, 'Login Failed. Please check your internet connection and try again'],
];
for (const [what, entered, message] of failures) {
  test(`${what} keeps the user on the login page`, async ({ client, page, phone }) => {
    await client.open(page, { options: { login_required: true } });
    await expect(page.getByLabel('Email')).toBeVisible();
    if (what === 'no network') await phone.offline();
    await signIn(page, entered);
    await expect(alert(page)).toContainText(message);
    await closeAlert(page);
    await expect(page.getByLabel('Password', { exact: true })).toHaveValue(entered?.password ?? 'kopi123');

    await phone.online();
    await signIn(page);
    await expect(alert(page)).toContainText(welcome);
  });
}

test('where signing in is required, signing out leaves nothing but the login page', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, { options: { login_required: true } });
  await expect(page.getByLabel('Email')).toBeVisible();
  await expect(page.locator('ion-menu-button')).toHaveCount(0);
  await signIn(page);
  await closeAlert(page);
  await expect.poll(() => phone.records.get('ancery_token')).toMatch(/\w/);
  const token = String(phone.records.get('ancery_token'));
  expect(JSON.stringify([...phone.records])).toContain('Sanna Ekberg');

  await signOut(page);
  await expect(page).toHaveURL(/login-1/);
  await expect(page.getByLabel('Email')).toHaveValue('');
  await expect.poll(() => phone.records.get('ancery_token')).toBe('""');
  const left = JSON.stringify([...phone.records]);
  for (const trace of ['Sanna', 'sanna@', 'kopi123', token]) expect(left).not.toContain(trace);
});

test('a phone number is checked before it makes or proves an account', async ({ client, page }) => {
  await client.open(page, {
    options: {
      login_required: true,
      phone_number_login_enabled: true,
      otp_sms_login_enabled: true,
      ancery_enabled: true,
    },
    answers: { check_phone_number: { body: { result: false, status: 'blacklist' } } },
  });
  await page.getByRole('button', { name: 'Register' }).click();
  await page.getByLabel('Phone Number').fill('0812-3456-789');
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(alert(page)).toContainText('RegisterInvalid Phone Number', { useInnerText: false });
  await closeAlert(page);
  await page.getByRole('button', { name: 'Back to Login' }).click();

  await page.getByRole('button', { name: 'Account Verification' }).click();
  await closeAlert(page);
  await signIn(page);
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(alert(page)).toContainText('Account VerificationInvalid Phone Number', {
    useInnerText: false,
  });

  expect((await client.requests('post_login'))[0].body).toMatchObject({ account_verification: true });
  expect((await client.requests('check_phone_number'))[0].body).toMatchObject({
    token: expect.any(String),
    phone_number: 8123456789,
  });
  // The commission service knows users by their password, and this was the only time it is typed.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('ancery_token'))).toMatch(/\w/);
  // The password alone has signed nobody in.
  await expect(page.getByText('Please sign in or create an account')).toBeAttached();
});
