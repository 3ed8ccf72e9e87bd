/*
 * Drives the app in a browser through making and verifying accounts: the register form, the proof
 * of a phone number with a code, and signing in. Each test opens the app through the client
 * fixture with its own options, works on the page by labels and roles, and reads the alerts that
 * answer it; several then compare the requests that were sent with what was typed. Two helpers
 * share the phone number flow: proveNumber leads to the page of the code, the tests ask for a code
 * there, and typeCode enters it. Alerts are closed before the next step, because they lie over the
 * page.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import type { CustomFormField } from '../src/app/core/forms/field';
import { alert, closeAlert } from './fixtures/alerts';
import type { Client } from './fixtures/client';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { header, stepTo } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';

const phoneSignIn = { phone_number_login_enabled: true, otp_sms_login_enabled: true };
/**
 * With no custom fields, the entries of newcomer are enough to register. The form of the first
 * test, which leaves this out, also asks for a phone number, milk and the house rules.
 */
const noQuestions = { custom_register_fields: [] };
const newcomer = {
  'E-mail': 'ilse@kelombari.example',
  Password: 'mangrove',
  'Password, once more': 'mangrove',
  // The keyboard adds a blank to a name that it has completed.
  'Your name': 'Ilse Verhagen ',
};

async function fill(page: Page, entries: Record<string, string>): Promise<void> {
  // The match has to be exact: by default a label matches on a part of it, so "Password" would
  // also find "Password, once more", and Playwright refuses to fill two fields at once.
  for (const [name, entry] of Object.entries(entries))
    await page.getByLabel(name, { exact: true }).fill(entry);
}
const register = (page: Page) => page.getByRole('button', { name: 'Register', exact: true }).click();

/** What has been sent for the new account. */
async function registered(client: Client) {
  // Takes the first registration and doesn't wait for one. Without any, reading its body throws,
  // so call this after the alert that confirms the account.
  const sent = (await client.requests('post_form')).find(({ path }) => path.endsWith('register'));
  return sent!.body as { meta: string };
}

/** From the login page to that of the code. */
async function proveNumber(page: Page, number: string): Promise<void> {
  // The form that it takes the place of has such a field, too.
  const verify = page.getByRole('button', { name: 'Verify' });
  // Waiting for this button first makes sure that the number goes into the new page and not into
  // the field of the form before it.
  await expect(verify).toBeVisible();
  await page.getByLabel('Phone Number').fill(number);
  await verify.click();
  // The page shows the number in its international form. For "0812 5555 1234", the pattern drops
  // the zero at the start and the blanks, which leaves 81255551234 and so +6281255551234. A zero
  // further on stays.
  await expect(page.getByText(`+62${number.replace(/^0|\D/g, '')}`)).toBeVisible();
}
async function typeCode(page: Page, code: string): Promise<void> {
  await page.locator('ion-input-otp input').first().click();
  // One press for each digit of a code clears what an earlier attempt has left in the boxes, so
  // this serves for a first code and for a second one.
  for (let box = 0; box < 4; box++) await page.keyboard.press('Backspace');
  await page.keyboard.type(code);
  await page.getByRole('button', { name: 'Verify' }).click();
}

test('an invitation leads to an account, also where signing in is required', async ({
  client,
  page,
  phone: _,
}) => {
  const options = { login_required: true, referral_code_enabled: true };
  // The code holds characters with a meaning in an address. Unencoded, the plus would be read as a
  // blank and the ampersand would end the value, leaving "SANNA 7"; encoded, it travels as
  // SANNA%2B7%26A.
  await client.open(page, { options }, `/custom-register?rc=${encodeURIComponent('SANNA+7&A')}`);
  await expect(page.getByLabel('Referral Code')).toHaveValue('SANNA+7&A');

  await fill(page, newcomer);
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0812 0000 4430');
  await page.getByRole('button', { name: 'Phone Code' }).click();
  await page.getByRole('searchbox').fill('indo');
  await page.getByText('Indonesia(+62)').click();
  await page.locator('app-form-field').filter({ hasText: 'Milk' }).locator('ion-select').click();
  await alert(page).getByRole('radio', { name: 'A drop' }).click();
  await closeAlert(page);
  // Everything but the house rules is filled in by now, so this first attempt shows that they are
  // required like any other field.
  await register(page);
  await expect(alert(page)).toContainText('Please fill all required fields');
  await closeAlert(page);
  await page.getByRole('button', { name: 'I know the house rules' }).click();
  await expect(page.locator('ion-modal')).toContainText('Bring your mug back');
  await page.locator('ion-modal').getByRole('button', { name: 'House rules' }).click();
  // Before its text has been opened and confirmed in the modal, the same name belongs to a button.
  // Only afterwards is there a checkbox to tick, so the two locators can't be exchanged.
  const rules = page.getByRole('checkbox', { name: 'I know the house rules' });
  await rules.click();
  await expect(rules).toBeChecked();
  await page.getByRole('button', { name: 'Terms and Conditions' }).click();
  await expect(page.locator('ion-modal')).toContainText('Your account');
  await page.locator('ion-modal').getByRole('button', { name: 'Terms and Conditions' }).click();

  await register(page);
  await expect(alert(page)).toContainText('Successfully registered. Welcome Ilse Verhagen');
  // The answers travel as a JSON string within the body, so they are split off and compared on
  // their own. The rest has to match key for key, which also shows that the repeated password
  // isn't sent and that the blank after the name is gone.
  const { meta, ...account } = await registered(client);
  expect(account).toEqual({
    email: 'ilse@kelombari.example',
    password: 'mangrove',
    username: 'Ilse Verhagen',
    company_id: expect.any(String),
    device_id: 'phone-of-this-test',
    referral_code: 'SANNA+7&A',
  });
  const answers = JSON.parse(meta) as object;
  expect(answers).toMatchObject({
    email: 'ilse@kelombari.example',
    username: 'Ilse Verhagen',
    mobile: { phone_number: '0812 0000 4430', phone_code: '62' },
    milk: 'A drop',
    born: null,
    house_rules: '',
    referral_code: 'SANNA+7&A',
  });
  // Searching the raw string finds the password under any key, which a look at single properties
  // would not.
  expect(meta).not.toContain('mangrove');
  expect(answers).not.toHaveProperty('ask');

  await closeAlert(page);
  await signIn(page, { email: 'ilse@kelombari.example', password: 'mangrove' });
  await expect(alert(page)).toContainText('Welcome Ilse Verhagen');
});

test('the user is told what to mend, one thing after the other, and loses nothing', async ({
  client,
  page,
  phone,
}) => {
  // Both fields are required, but one belongs to the profile and the other is hidden, so nobody
  // can fill them in here. If they counted, the steps below would get stuck at "Please fill all
  // required fields".
  const elsewhere: Partial<CustomFormField>[] = [
    {
      field_key: 'a',
      field_name: 'Only in the profile',
      type: 'text',
      required: 'yes',
      column_show: 'profile',
    },
    { field_key: 'b', field_name: 'Hidden', type: 'text', required: 'yes', hidden: 'yes' },
  ];
  // Without names from the client, the fields have their own.
  const options = { default_register_fields: '[{', custom_register_fields: elsewhere };
  await client.open(page, { options }, '/custom-register');
  await expect(page.locator('app-form-field')).toHaveCount(5);

  // The entries add up from step to step, and the messages show the order of the checks: formats,
  // then required fields, then equal passwords, then whether the address is taken. The fourth step
  // still has the blank user name of the first, so it is told of that and not yet that kopi123 and
  // kopi124 differ.
  const steps: [entries: Record<string, string>, message: string][] = [
    [{ Username: ' ' }, 'Please fill all required fields'],
    [{ Email: 'sanna@', Password: 'kopi' }, 'Wrong format : Email'],
    [{ Email: 'sanna@kelombari.example' }, 'Wrong format : Password'],
    [{ Password: 'kopi123', 'Password Confirmation': 'kopi124' }, 'Please fill all required fields'],
    [{ Username: 'Sanna' }, 'Password and Password Confirmation does not match.'],
    [{ 'Password Confirmation': 'kopi123' }, 'This e-mail address has an account already.'],
  ];
  for (const [entries, message] of steps) {
    await fill(page, entries);
    await register(page);
    await expect(alert(page)).toContainText(message);
    await closeAlert(page);
  }
  await phone.offline();
  await register(page);
  await expect(alert(page)).toContainText('Register failed, unknown error.');
  await closeAlert(page);
  await phone.online();
  await expect(page.getByLabel('Username')).toHaveValue('Sanna');
});

test('a newcomer proves a phone number, registers with it, and is signed in', async ({ client, page }) => {
  // The clock has to be installed before the app opens, so that the countdown for a new code
  // starts on it.
  await page.clock.install();
  const changes: ClientChanges = { options: { ...phoneSignIn, ...noQuestions } };
  await client.open(page, changes, '/login-1');
  await register(page);
  await proveNumber(page, '0812 5555 1234');
  await page.getByRole('button', { name: 'Get OTP' }).click();
  await expect(alert(page)).toContainText('Successfully get OTP');
  await closeAlert(page);

  await typeCode(page, '4321');
  await expect(alert(page)).toContainText('The OTP you entered is invalid');
  await closeAlert(page);
  await expect(page.getByText(/Resend Code In 00:\d\d/)).toBeVisible();
  // Runs the timers of a whole minute at once. The button for another code comes when the
  // countdown has ended, and the test would otherwise have to sit it out.
  await page.clock.runFor(60_000);
  await page.getByRole('button', { name: 'RESEND CODE' }).click();
  await closeAlert(page);
  // One request for the first code and one for the repeated one. The number is sent as a numeral,
  // without the zero at its start and without 62.
  expect((await client.requests('send_otp_via_sms')).map(({ body }) => body)).toEqual(
    Array(2).fill({ phone_number: 81255551234, token: expect.any(String) }),
  );

  await typeCode(page, '1234');
  await expect(alert(page)).toContainText('Your phone number has been verified.');
  await closeAlert(page);
  // Ionic keeps pages that were left in the document, and the number may stand on one of them as
  // well; the last match is on the newest page.
  await expect(page.getByText('+6281255551234').last()).toBeVisible();
  await fill(page, newcomer);
  await register(page);
  await expect(alert(page)).toContainText('Welcome Ilse Verhagen');
  await closeAlert(page);
  await expect(page.locator('ion-menu')).toContainText('Ilse Verhagen');
  expect(await registered(client)).toMatchObject({ otp_phone_number: 81255551234 });
});

test('a newcomer reads nobody else’s commissions', async ({ client, page }) => {
  // Signs in as Sanna for a verification and leaves before any number is given. Done once before
  // and once after the newcomer registers, it brings two users through the same running flow, so
  // that mixed up identities would show in the list of commissions.
  const verifySanna = async () => {
    await page.getByRole('button', { name: 'Account Verification' }).click();
    await closeAlert(page);
    await signIn(page);
    await page.getByRole('button', { name: 'Back to Login' }).click();
  };
  await client.open(page, { options: { ...phoneSignIn, ...noQuestions, ancery_enabled: true } }, '/login-1');
  await verifySanna();

  await register(page);
  await proveNumber(page, '0812 5555 1234');
  await page.getByRole('button', { name: 'Get OTP' }).click();
  await closeAlert(page);
  await typeCode(page, '1234');
  await closeAlert(page);
  await fill(page, newcomer);
  await register(page);
  await closeAlert(page);
  await expect(header(page)).toHaveText('My Profile');

  await stepTo(page, '/login-1');
  await verifySanna();
  await chooseInMenu(page, 'Commission List');
  await expect(page.locator('app-ancery-list app-empty-state img')).toBeVisible();
  // An empty list could also be the result of a failed request; that there is no alert tells the
  // two apart.
  await expect(alert(page)).toHaveCount(0);
});

test('a link gives nobody a phone number', async ({ client, page }) => {
  // This is the number that other tests prove with a code, handed over in the address instead. The
  // account is still made, but without the number.
  const special = encodeURIComponent('{"phone_number":81255551234}');
  const options = { ...phoneSignIn, ...noQuestions };
  await client.open(page, { options }, `/custom-register?special=${special}`);
  await fill(page, newcomer);
  await register(page);
  await expect(alert(page)).toContainText('Welcome Ilse Verhagen');
  await closeAlert(page);
  // Whoever has proved a number is signed in at once; this newcomer lands on the login page.
  await expect(page).toHaveURL(/login-1/);
  expect(await registered(client)).not.toHaveProperty('otp_phone_number');
});

test('an account is verified with a code, once there is a network', async ({ client, page, phone }) => {
  await client.open(page, { options: { ...phoneSignIn, otp_wa_login_enabled: true } }, '/login-1');
  await page.getByRole('button', { name: 'Account Verification' }).click();
  await closeAlert(page);
  await signIn(page);
  await proveNumber(page, '0812 0000 4410');

  await phone.offline();
  await page.getByRole('button', { name: 'Get OTP via WA' }).click();
  await expect(alert(page)).toContainText('Failed get OTP');
  await closeAlert(page);
  // Without a network no code can be judged right or wrong, so the message speaks of the
  // connection. The four nines stay in the boxes for the next attempt.
  await typeCode(page, '9999');
  await expect(alert(page)).toContainText('Please check your internet connection and try again.');
  await closeAlert(page);

  await phone.online();
  await page.getByRole('button', { name: 'Get OTP via WA' }).click();
  await closeAlert(page);
  // Over the wrong one
  await page.locator('ion-input-otp input').first().click();
  // Typed without the Backspaces of typeCode, since here the digits themselves have to replace the
  // nines.
  await page.keyboard.type('4410');
  await page.getByRole('button', { name: 'Verify' }).click();
  await closeAlert(page);
  await expect(page.locator('ion-menu')).toContainText('Sanna Ekberg');
  // The first request that arrived already has the right code: the attempt with 9999 was made
  // offline and isn't among them.
  expect((await client.requests('verify_otp'))[0].body).toMatchObject({
    user_id: 501,
    otp: '4410',
    otp_phone_number: 81200004410,
  });
});
