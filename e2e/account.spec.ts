/*
 * Takes a user through the account pages: editing details and picture, linking other accounts,
 * changing or recovering the password, ending subscriptions and deleting the account. A test
 * usually puts a user on the emulated phone first, then opens a page with the options and answers
 * it needs, since the application reads both when it starts. Results are checked in up to three
 * places: on the page, in the phone's stored records and in the requests that the client has
 * noted. Answers can be replaced while a page is open, and null gives a request its ordinary
 * answer back.
 */
import type { CompanyUser } from '../src/app/core/data/records';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { menu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';
import { tamper } from './fixtures/tamper';

/**
 * Without a stored user this is null, and reading a property of it throws, so callers need a user
 * on the phone first.
 */
const stored = (phone: Phone) => JSON.parse(phone.records.get('logged_in_user') ?? 'null') as CompanyUser;
/**
 * Of several entries with the same key the last one counts. The result is undefined if the user
 * has no such entry.
 */
const storedMeta = (phone: Phone, key: string) =>
  stored(phone).company_user_meta?.findLast((entry) => entry.key === key)?.value;

test('changed details are found wherever the user is named', async ({ client, page, phone }) => {
  const user = await client.user('sanna@kelombari.example');
  // The chosen address is known only to the phone, so a save that replaced the stored user with
  // the back-end's answer would lose it. It is looked for again after the save.
  phone.store('logged_in_user', { ...user, selected_address: { id: 901 } });
  // The edit page asks through the same request that saves. As long as that fails, it has no
  // details to show and stays a skeleton.
  await client.open(page, { answers: { post_edit_profile: { status: 500 } } }, '/user-profile');
  await page.getByText('Edit Profile').click();
  const save = page.getByRole('button', { name: 'Save Changes' });
  await expect(shown(page).locator('app-skeleton')).toBeVisible();
  // Coming back online is what makes the page ask again. The ordinary answer is restored in
  // between, so that the new attempt succeeds without the page being reopened.
  await phone.offline();
  await client.change({ answers: { post_edit_profile: null } });
  await phone.online();

  await expect(page.getByLabel('E-mail', { exact: true })).toBeDisabled();
  // The same day is expected in the request as 1991-03-05T00:00:00.000Z, so a shift by the time
  // zone would show up as the 4th.
  await expect(page.getByLabel('Birthday')).toContainText('Mar 1991, 05');
  await page.getByLabel('Your name').fill('');
  await expect(save).toBeDisabled();
  await page.getByLabel('Your name').fill('Yusra Denalo');
  await page.getByLabel('What shall we shout').fill('Admiral');
  await save.click();
  // Saving raises two alerts in a row. The first is closed unread, and the second tells the
  // result.
  await closeAlert(page);
  await expect(alert(page)).toContainText('Somebody else has this name already.');
  await closeAlert(page);
  await page.getByLabel('Your name').fill('Sanna Holm');
  await save.click();
  await closeAlert(page);
  await expect(alert(page)).toContainText('Successfully updated profile');
  await closeAlert(page);

  await expect(shown(page)).toContainText('Admiral');
  await expect(menu(page)).toContainText('Sanna Holm');
  expect(stored(phone).selected_address).toEqual({ id: 901 });
  // The refused attempt was sent as well, so only the last request holds the accepted name. Its
  // meta is a JSON string inside the body and has to be parsed on its own.
  const sent = (await client.requests('post_edit_profile')).at(-1)!.body as Record<string, string>;
  const meta = JSON.parse(sent['meta']) as Record<string, unknown>;
  expect(sent).toMatchObject({ email: 'sanna@kelombari.example', username: 'Sanna Holm', user_id: 501 });
  expect(meta).toMatchObject({
    nickname: 'Admiral',
    born: '1991-03-05T00:00:00.000Z',
    mobile: { phone_number: '81200004431', phone_code: '62' },
    news: 'New roasts,Boat times',
    shore: 'Lighthouse',
  });
  // What belongs to the account itself travels beside meta and must not be repeated in it.
  for (const key of ['email', 'username', 'referral_code', 'club']) expect(meta).not.toHaveProperty(key);
});

test('new details change what was changed, and nothing else', async ({ client, page, phone }) => {
  const ask = (field_key: string, type: string, more: object = {}) => ({
    field_key,
    field_name: `The ${field_key}`,
    type,
    ...more,
  });
  // One field for each way a value could be damaged: numbers with leading zeros or letters, two
  // phone numbers with different codes, an address that is checked for its format, a hidden field,
  // and one that is shown at registration only.
  const custom_register_fields = [
    ask('name', 'text'),
    ask('seat', 'number'),
    ask('table', 'number'),
    ask('home', 'phone_number'),
    ask('mobile', 'phone_number'),
    ask('pigeon', 'email'),
    ask('crew', 'number', { hidden: 'yes' }),
    ask('joined', 'date', { column_show: 'register' }),
  ];
  const phones = {
    home: { phone_number: '0441', phone_code: '1' },
    mobile: { phone_number: '0812', phone_code: '62' },
  };
  // None of these survives a conversion to a number: 00120 would become 120, A-17 would become NaN
  // and 007 would become 7. They have to come back as the same strings.
  const stored = { seat: '00120', table: 'A-17', crew: '007', joined: '1998-03-05' };
  // Replaces the user's details in the back-end's answer on its way to the page. Phone numbers are
  // stored there as JSON strings, while the save is expected to send them as objects.
  await tamper<{ user: CompanyUser }>(page, /company-user-profile/, ({ user }) => ({
    user: {
      ...user,
      company_user_meta: Object.entries({
        ...stored,
        home: JSON.stringify(phones.home),
        mobile: JSON.stringify(phones.mobile),
      }).map(([key, value]) => ({ key, value })),
    },
  }));
  // The account was changed elsewhere since this phone has heard of it.
  const before = { username: 'Sanna', email: 'before@kelombari.example' };
  // The phone holds an outdated name and e-mail. Since the name can't be edited here, the save
  // must send what the back-end knows, Sanna Ekberg, and not write the old Sanna over it.
  phone.store('logged_in_user', { ...(await client.user('sanna@kelombari.example')), ...before });
  const options = { custom_register_fields, is_username_editable: false };
  await client.open(page, { options }, '/edit-profile-1');

  const save = page.getByRole('button', { name: 'Save Changes' });
  await page.getByLabel('The name').fill('Admiral');
  // Without an @ this is no e-mail and blocks saving. Emptied again, the field is valid and is
  // sent as an empty string.
  await page.getByLabel('The pigeon').fill('grey');
  await expect(page.getByRole('alert')).toHaveText('Wrong Format');
  await expect(save).toBeDisabled();
  await page.getByLabel('The pigeon').fill('');
  // Only the digits are kept, giving 62812999. The country code typed with them is not cut off,
  // and phone_code stays 62.
  await page.getByRole('textbox', { name: 'The mobile' }).fill('+62 812-999 ext');
  await save.click();
  await closeAlert(page);
  // One request belongs to opening the page and one to saving, so the second is the one to read.
  await expect.poll(() => client.requests('post_edit_profile')).toHaveLength(2);
  const { meta, ...account } = (await client.requests('post_edit_profile'))[1].body as Record<string, string>;
  expect(account).toMatchObject({ username: 'Sanna Ekberg', email: 'sanna@kelombari.example' });
  // Compared exactly, so a lost or an added key fails, too. The hidden crew and the register-only
  // joined are sent back unchanged, and the phone_code beside them is that of mobile, not the 1 of
  // home.
  expect(JSON.parse(meta)).toEqual({
    ...stored,
    ...phones,
    name: 'Admiral',
    mobile: { phone_number: '62812999', phone_code: '62' },
    phone_code: '62',
    pigeon: '',
  });
});

test('a list of choices changes what is ticked in it, and nothing else', async ({ client, page, phone }) => {
  const ask = (field_key: string, ...names: string[]) => ({
    field_key,
    field_name: `The ${field_key}`,
    type: 'checkbox',
    additional_option: names.map((name) => ({ name })),
  });
  // The first choice contains a comma, which also separates the chosen names in the stored text.
  // The milk field gives its choices as one text divided by semicolons instead of a list.
  const custom_register_fields = [
    ask('drinks', 'Tea, green', 'Coffee', 'Water'),
    ask('boats', 'Morning', 'Evening'),
    ask('news', 'New roasts'),
    { field_key: 'milk', field_name: 'The milk', type: 'radio', additional_option: 'Never;A drop' },
  ];
  // The last two were withdrawn since.
  const stored = { drinks: 'Tea, green,Coffee', boats: 'Morning', news: 'Gossip', milk: 'Oats' };
  await tamper<{ user: CompanyUser }>(page, /company-user-profile/, ({ user }) => ({
    user: { ...user, company_user_meta: Object.entries(stored).map(([key, value]) => ({ key, value })) },
  }));
  await phone.signIn(client);
  await client.open(page, { options: { custom_register_fields } }, '/edit-profile-1');

  // Water gets ticked and Morning, which was ticked, gets cleared. The lists for news and milk are
  // opened and confirmed without a choice, which must not drop their withdrawn values.
  for (const [list, choice] of [['drinks', 'Water'], ['boats', 'Morning'], ['news'], ['milk']]) {
    await page
      .locator('app-form-field', { hasText: `The ${list}` })
      .locator('ion-select')
      .click();
    if (choice) await alert(page).getByRole('checkbox', { name: choice }).click();
    await closeAlert(page);
  }
  await page.getByRole('button', { name: 'Save Changes' }).click();
  await closeAlert(page);
  await expect.poll(() => client.requests('post_edit_profile')).toHaveLength(2);
  const { meta } = (await client.requests('post_edit_profile'))[1].body as { meta: string };
  // Water is added behind the two that were there, and the cleared list becomes an empty string
  // instead of disappearing.
  expect(JSON.parse(meta)).toEqual({ ...stored, drinks: 'Tea, green,Coffee,Water', boats: '' });
});

test('a new picture is everywhere once it is saved', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, { answers: { post_edit_profile: { status: 500 } } }, '/user-profile');
  // Kept for comparison, as a picture that could not be saved must leave the stored one as it was.
  const before = storedMeta(phone, 'u_profile_pic');
  const takePicture = async () => {
    await page.getByRole('button', { name: 'Upload Image' }).click();
    await page.getByRole('button', { name: 'Take Photo' }).click();
  };
  await takePicture();
  await expect(alert(page)).toContainText('Failed to change picture');
  await closeAlert(page);
  expect(storedMeta(phone, 'u_profile_pic')).toBe(before);

  await client.change({ answers: { post_edit_profile: null } });
  await takePicture();
  await expect(alert(page)).toContainText('Successfully saved pictured!');
  // The menu has to follow without a reload. Both it and the stored user are expected to hold the
  // picture itself as a data URL.
  await expect(menu(page).locator('.profile img')).toHaveAttribute('src', /^data:image\/jpeg/);
  expect(storedMeta(phone, 'u_profile_pic')).toMatch(/^data:image\/jpeg/);
});

test('a referral code is copied, and shared with the way to the registration', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/user-profile');
  await page.getByRole('button', { name: 'SANNA-CUP' }).click();
  await expect(page.locator('ion-toast')).toContainText('Referral Code copied');
  expect(phone.calls('Clipboard', 'write')[0].options).toMatchObject({ string: 'SANNA-CUP' });
  await page.getByRole('button', { name: 'Share' }).click();
  await expect.poll(() => phone.calls('Share', 'share').length).toBe(1);
  // The link carries the code as rc, so whoever follows it doesn't have to type it. The line break
  // in front of it is part of the expected text.
  expect(phone.calls('Share', 'share')[0].options['text']).toContain(
    '\r\nClick here to register: https://app.kelombari.example/custom-register?rc=SANNA-CUP',
  );
});

test('linked accounts stay linked, and unlinked ones unlinked', async ({ client, page, phone }) => {
  await phone.signIn(client);
  const options = {
    dana_enabled: true,
    loyalty_integration_active: true,
    loyalty_app_integration_apps_loyalty: 'Lantern',
  };
  await client.open(page, { options }, '/user-profile');

  await page.getByRole('button', { name: 'Not Connected' }).click();
  await expect.poll(() => phone.calls('InAppBrowser', 'openInWebView').length).toBe(1);
  // Stands in for the return from the DANA pages: the web view reports that it has reached the
  // callback address for user 501, on the origin the application itself runs on. Nothing else
  // tells the application that the linking is done.
  const url = `${new URL(page.url()).origin}/v1/dana/callback-result-auth?user_id=501`;
  await phone.emit('InAppBrowser', 'browserPageNavigationCompleted', { url });
  await closeAlert(page);
  await page.getByRole('button', { name: 'Connect to Lantern' }).click();
  await page.getByLabel('Email').fill('sanna@points.example');
  await page.getByLabel('Password', { exact: true }).fill('kopi123');
  await page.getByRole('button', { name: 'Login' }).last().click();
  await expect(page.getByText('LNT0040')).toBeVisible();

  // Opening the page anew shows that both links were kept and were not just the state of the page
  // that made them.
  await client.open(page, {}, '/user-profile');
  await expect(page.getByText('Rp. 75,000')).toBeVisible();
  await expect(menu(page)).toContainText('Rp. 120,000');
  await page.getByRole('button', { name: 'Disconnect from Lantern' }).click();
  await expect(page.getByRole('button', { name: 'Connect to Lantern' })).toBeVisible();
  // Names match by part and regardless of case unless exact is set, so Connected would also find a
  // button that says Not Connected.
  await page.getByRole('button', { name: 'Connected', exact: true }).click();
  await closeAlert(page);
  await expect(alert(page)).toContainText('Successfully disconnect DANA account');
  await closeAlert(page);

  // The same check for the way back: after another start neither account may appear linked again.
  await client.open(page, {}, '/user-profile');
  await expect(page.getByRole('button', { name: 'Not Connected' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Connect to Lantern' })).toBeVisible();
  await expect(menu(page)).toContainText('ACTIVATE');
});

test('what gets no answer changes nothing and says so', async ({ client, page, phone }) => {
  // This user has linked accounts from the beginning, so there is something that a failed request
  // could wrongly remove.
  await phone.signIn(client, 'yusra@kelombari.example');
  const options = { dana_enabled: true, loyalty_integration_active: true };
  await client.open(page, { options }, '/user-profile');
  await expect(page.getByText('LNT0017')).toBeVisible();
  // The network goes only after the page has shown the linked account, so what fails from here on
  // are the actions and not the loading.
  await phone.offline();

  const noAnswer = 'Please check your internet connection and try again.';
  await page.getByRole('button', { name: 'Disconnect from' }).click();
  await expect(alert(page)).toContainText(noAnswer);
  await closeAlert(page);
  await page.getByRole('button', { name: 'Connected', exact: true }).click();
  await closeAlert(page);
  // Unlike the other two actions, this one answers with a message of its own, after a confirmation
  // that is closed first.
  await expect(alert(page)).toContainText('Failed connect DANA account');
  await closeAlert(page);
  await page.getByText('Delete Account').click();
  await answerAlert(page, 'Yes, delete');
  await expect(alert(page)).toContainText(noAnswer);
  await closeAlert(page);
  // Nothing may have been removed in advance on the page: without an answer both links are still
  // shown.
  await expect(page.getByText('LNT0017')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Connected', exact: true })).toBeVisible();
});

test('an account is deleted once the back-end agrees', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/user-profile');
  const remove = async () => {
    await page.getByText('Delete Account').click();
    await answerAlert(page, 'Yes, delete');
  };
  // The first refusal is the back-end's ordinary answer for this user, who still has
  // subscriptions.
  await remove();
  await expect(alert(page)).toContainText('Please end your subscriptions first.');
  await closeAlert(page);
  await expect(menu(page)).toContainText('Sanna Ekberg');
  // A refusal can also come as a successful response with success set to false. Its message is a
  // list, and its text has to reach the user.
  await client.change({
    answers: { post_delete_account: { body: { success: false, message: ['Not yet.'] } } },
  });
  await remove();
  await expect(alert(page)).toContainText('Not yet.');
  await closeAlert(page);

  await client.change({ answers: { post_delete_account: { body: { success: true } } } });
  await remove();
  await expect(shown(page).locator('ion-title')).toHaveText('Kelombari');
  await expect(menu(page)).not.toContainText('Sanna');
  // Searches all the records on the phone, keys and values alike, for the user's name in any case.
  // It polls because the page may change before the last record is gone.
  await expect.poll(() => JSON.stringify([...phone.records])).not.toMatch(/sanna/i);
  // The account no longer exists by then, so signing out happens on the phone alone.
  expect(await client.requests('logout_user')).toEqual([]);
});

test('a changed password opens the account from then on', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/user-profile');
  await page.getByText('Change Password').click();
  const change = page.getByRole('button', { name: 'Change Password' });
  // With the new password still empty, the missing fields are reported before the old password is
  // compared. Once they are filled, the same wrong guess gets the other message.
  await page.getByLabel('Old Password').fill('guess');
  await change.click();
  await expect(alert(page)).toContainText('must be filled');
  await closeAlert(page);
  await page.getByLabel('New Password', { exact: true }).fill('monsoon');
  await page.getByLabel('New Password Confirmation').fill('monsoon');
  await change.click();
  await expect(alert(page)).toContainText('Old Password did not match');
  await closeAlert(page);
  await page.getByLabel('Old Password').fill('kopi123');
  await change.click();
  await expect(alert(page)).toContainText('Successfully changed password');
  await closeAlert(page);

  // Only a new sign-in shows that the back-end has taken the password over and not just said so.
  await page.getByText('Logout').last().click();
  await answerAlert(page, 'Yes, logout');
  await client.open(page, {}, '/login-1');
  await signIn(page, { password: 'monsoon' });
  await expect(alert(page)).toContainText('Login success!');
});

test('whoever has forgotten the password is written to', async ({ client, page }) => {
  await client.open(page, {}, '/login-1');
  await page.getByRole('link', { name: 'Tap Here' }).click();
  const send = page.getByRole('button', { name: 'Reset Password' });
  await send.click();
  await expect(alert(page)).toContainText('Email must be filled');
  await closeAlert(page);
  const email = shown(page).getByLabel('Email');
  for (const [address, message] of [
    ['nobody@kelombari.example', 'This email is not registered'],
    ['sanna@kelombari.example', 'An email on how to reset your password has been sent.'],
  ]) {
    await email.fill(address);
    await send.click();
    await expect(alert(page)).toContainText(message);
    await closeAlert(page);
    // The address stays in the field after a refusal and after a success, so a typing error can be
    // corrected without starting again.
    await expect(email).toHaveValue(address);
  }
});

test('a subscription ends on the chosen days, or as a whole', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/subscription-list');
  const rows = page.locator('app-subscription-list article');
  await rows.first().getByRole('button').click();
  // An alert comes before the window with the days and has to be confirmed first.
  await closeAlert(page);
  const end = page.locator('ion-modal').getByRole('button', { name: 'Unsubscribe' });
  // With no day chosen there is nothing to end, so the button waits for the first tick.
  await expect(end).toBeDisabled();
  // The later day is ticked first, yet the ids are expected in the order 7001, 7003. February is
  // left out and must be the date that remains.
  await page.getByRole('checkbox', { name: '5 March 2027' }).click();
  await page.getByRole('checkbox', { name: '5 January 2027' }).click();
  await end.click();
  await expect(alert(page)).toContainText('Successfully unsubscribe product');
  await closeAlert(page);
  await expect(rows.first()).toContainText('Date : 5 February 2027');

  await rows.last().getByRole('button').click();
  // This subscription has no days to choose from: two alerts follow each other, and the whole row
  // disappears.
  await closeAlert(page);
  await closeAlert(page);
  await expect(rows).toHaveCount(1);
  expect((await client.requests('unsubscribe_product')).map(({ body }) => body)).toEqual([
    { subscription_ids: ['7001', '7003'], token: expect.any(String) },
    { subscription_ids: ['7011'], token: expect.any(String) },
  ]);

  // Without a network the list comes from what the phone has kept, which must already be the
  // shortened one.
  await phone.offline();
  await client.open(page, {}, '/subscription-list');
  await expect(rows).toContainText('5 February 2027');
});

test('an account that hides everything still has a profile', async ({ client, page, phone }) => {
  // A user with hardly more than an id, and with a phone number that breaks off in the middle of
  // its JSON. Neither this nor the equally broken field list below may keep the pages from
  // opening.
  phone.store('logged_in_user', { id: 501, company_user_meta: [{ key: 'mobile', value: '{"phone' }] });
  const options = {
    custom_register_fields: '[{"',
    login_mode: 'username',
    membership_features_enabled: false,
  };
  // Where nothing can be changed, there is nothing to save.
  await client.open(page, { options }, '/edit-profile-1');
  await expect(page.getByRole('button', { name: 'Save Changes' })).toBeDisabled();
  await client.open(page, {}, '/user-profile');
  await expect(shown(page).getByText('Profile Settings')).toBeVisible();
  // Signing out has to work for such a user, too. Afterwards the path of the profile leads to the
  // login.
  await page.getByText('Logout').last().click();
  await answerAlert(page, 'Yes, logout');
  await client.open(page, {}, '/user-profile');
  await expect(page).toHaveURL(/login-1/);
});
