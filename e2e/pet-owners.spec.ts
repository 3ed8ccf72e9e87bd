/*
 * Plays the owner of a pet against the demo shop: registering, signing in and out, editing a
 * profile, keeping pets and paging through purchases. Each test opens the app on the same shop
 * data, mostly with a session already in the phone's storage, and then changes single answers or
 * the network underway. What the page shows is compared with two other witnesses, the requests
 * that the back-end has recorded and the user record on the phone. The order of these steps
 * matters, since a failure has to be arranged before the click that runs into it and lifted before
 * the next try.
 */
import type { Page } from '@playwright/test';
import { velto } from '../backend/demo/velto/velto';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { expect, test, type Phone } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';
import { keepBack } from './fixtures/tamper';

const { options, texts, menu_titles, velto: edition } = velto;
/**
 * Tests spread this and add their own answers or accounts, so it must stay free of anything that
 * only one of them needs.
 */
const shops: ClientChanges = { options, texts, menu_titles, velto: edition };
const [lumi] = edition!.accounts;
const credentials = { email: lumi.fields.email, password: lumi.password };

/**
 * Without an exact match, "Password" would find "Confirm Password" as well, and filling would fail
 * on two fields.
 */
const field = (page: Page, name: string) => shown(page).getByLabel(name, { exact: true });
/**
 * A missing record is read as null, so the checks for a signed-out phone need no case of their
 * own.
 */
const stored = (phone: Phone) =>
  JSON.parse(phone.records.get('logged_in_user') ?? 'null') as Record<string, unknown>;
/**
 * Has to run before the app is opened, which then starts with this session. The session id is that
 * of the demo account, so the shop can find the account by it.
 */
const signedIn = (phone: Phone) =>
  phone.store('logged_in_user', { ...lumi.fields, session_id: lumi.session_id, username: 'Lumi' });
const noAnswer = 'Please check your internet connection and try again.';

/**
 * Takes the first hit of the search, so the entry must be the first that its own name finds. The
 * last line waits for the choice to arrive in the button, for example "Select Breed: Persian",
 * before the caller goes on.
 */
async function choose(page: Page, picker: string, entry: string): Promise<void> {
  await page.getByRole('button', { name: picker }).click();
  await page.getByRole('searchbox').fill(entry.toLowerCase());
  await page.locator('app-choice-list ion-item').first().click();
  await expect(page.getByRole('button', { name: `${picker}: ${entry}` })).toBeVisible();
}

/**
 * Returns once the alert is confirmed, without waiting for the breeds that are loaded next: some
 * callers expect that loading to fail.
 */
async function chooseSpecies(page: Page, species: string): Promise<void> {
  await page.locator('app-choice-field ion-select').click();
  await alert(page).getByRole('radio', { name: species }).click();
  await closeAlert(page);
}

test('a newcomer registers, signs in and finds what the shop knows', async ({ client, page, phone }) => {
  // With the list of stores failing, the form lacks a required choice, which the first attempt
  // below runs into.
  await client.open(
    page,
    { ...shops, answers: { get_store_list_velto: { status: 500 } } },
    '/article-detail-1/101',
  );
  await page.locator('app-comment').getByRole('button', { name: 'Login' }).click();
  await expect(page).toHaveURL(/login-velto/);
  await shown(page).getByRole('button', { name: 'Register' }).click();
  const register = shown(page).getByRole('button', { name: 'Register' });

  // The keys are the labels of the fields. The address belongs to an existing account and the two
  // passwords differ, so that the attempts further down meet one refusal after the other.
  const typed = {
    'First Name': 'Odile',
    'Last Name': 'Morin',
    'Home Phone': '+1 (555) 0101',
    'Mobile Phone': '0555',
    Address: '3 quai des Loutres',
    City: 'Port-aux-Loutres',
    'Postal Code': 'P0L',
    Email: lumi.fields.email,
    Password: 'seven77',
    'Confirm Password': 'whiskers',
  };
  for (const [name, text] of Object.entries(typed)) await field(page, name).fill(text);
  await register.click();
  await expect(alert(page)).toContainText('Please fill all required fields');
  await closeAlert(page);

  // The stores that didn't come are there with the network.
  await client.change({ answers: { get_store_list_velto: null } });
  // Losing and regaining the network makes the open form ask for the stores again, without being
  // left.
  await phone.offline();
  await phone.online();
  await expect(shown(page).locator('ion-select-option')).toHaveCount(3);
  await shown(page).locator('ion-select').click();
  await page.locator('ion-popover').getByText('Port-aux-Loutres').click();
  // Each row mends what the one before was refused for: first the format, then the difference from
  // "whiskers". The third passes the checks of the form and is turned down for its address.
  const attempts: [string, string, string][] = [
    ['Password', 'seven77', 'Wrong format :  Password'],
    ['Password', 'moustache', 'Password and Password Confirmation does not match.'],
    ['Password', 'whiskers', 'This address has an account already.'],
  ];
  for (const [name, text, answer] of attempts) {
    await field(page, name).fill(text);
    await register.click();
    await expect(alert(page)).toContainText(answer);
    await closeAlert(page);
  }
  await field(page, 'Email').fill('odile@quatrepattes.example');
  await register.click();
  await expect(alert(page)).toContainText('Successfully registered. Welcome  Odile');
  const sent = await client.requests('register_velto');
  // One request for the address already in use and one for the new address. The attempts refused
  // for a missing store or a bad password were not sent.
  expect(sent).toHaveLength(2);
  // Compared as a whole, so a further key would fail, such as the repeated password. The store
  // goes out as the id of the chosen town, in a string.
  expect(sent[1].body).toEqual({
    first_name: 'Odile',
    last_name: 'Morin',
    phone: '+1 (555) 0101',
    mobile: '0555',
    address: '3 quai des Loutres',
    city: 'Port-aux-Loutres',
    postalcode: 'P0L',
    id_store: '12',
    email: 'odile@quatrepattes.example',
    password: 'whiskers',
    lang: 'en',
  });
  await closeAlert(page);

  // Registering leads back to the login page beneath it, which must still know the way back to the
  // article.
  await expect(page.locator('app-register-velto')).toHaveCount(0);
  await expect(shown(page).locator('app-login-frame ion-back-button')).toBeVisible();
  const odile = { email: 'odile@quatrepattes.example', password: 'whiskers' };
  await signIn(page, { ...odile, password: 'moustache' });
  await expect(alert(page)).toContainText('Wrong email or password');
  await closeAlert(page);
  // Without the account, a session alone signs nobody in.
  await client.change({ answers: { get_account_velto: { body: {} } } });
  await signIn(page, odile);
  await expect(alert(page)).toContainText('Login Failed. Please check your internet connection');
  await closeAlert(page);
  expect(stored(phone)).toBeNull();

  // Null takes the prepared answer away, and the demo shop answers from its accounts again.
  await client.change({ answers: { get_account_velto: null } });
  await signIn(page, odile);
  await expect(alert(page)).toContainText('Login success! Welcome Odile');
  await closeAlert(page);
  await expect(shown(page)).toContainText('My Profile');
  await expect(shown(page)).toContainText('Port-aux-Loutres');
  // A fresh account has no card, so the row is left out and not shown empty.
  await expect(shown(page)).not.toContainText('Rewards Card');
  await expect(page.locator('ion-menu')).toContainText('Odile');
  expect(stored(phone)).toMatchObject({ username: 'Odile', company_user_group_id: '' });
});

test('details are kept as typed, saved whole, and end with the session', async ({ client, page, phone }) => {
  signedIn(phone);
  // The answer is held back, so what the profile shows here comes from the record on the phone.
  await client.open(page, { ...shops, answers: { get_account_velto: { hold: true } } }, '/user-profile');
  await expect(shown(page)).toContainText('4002 8117');
  await shown(page).getByText('Edit Profile').click();
  const save = shown(page).getByRole('button', { name: 'Save Changes' });
  await field(page, 'First Name').fill('Lumière');
  // New details arrive while the form is open. The city was not touched and follows the shop; the
  // first name was typed and has to survive.
  await client.change({
    answers: { get_account_velto: null },
    velto: { ...edition!, accounts: [{ ...lumi, fields: { ...lumi.fields, city: 'Val-des-Chats' } }] },
  });
  await expect(field(page, 'City')).toHaveValue('Val-des-Chats');
  await expect(field(page, 'First Name')).toHaveValue('Lumière');

  await field(page, 'Password').fill('short');
  await expect(save).toBeDisabled();
  await field(page, 'Password').fill('whiskers');
  await save.click();
  // Saving brings up two alerts. The first is closed here, and the second tells the result.
  await closeAlert(page);
  await expect(alert(page)).toContainText('Password and Password Confirmation does not match.');
  await closeAlert(page);
  expect(await client.requests('post_edit_profile_velto')).toEqual([]);
  await field(page, 'Confirm Password').fill('whiskers');
  // The form must keep its contents through the failed attempt, since the next click saves without
  // filling anything in again.
  await phone.offline();
  await save.click();
  await closeAlert(page);
  await expect(alert(page)).toContainText('Failed to change profile, please check your internet connection');
  await closeAlert(page);
  await phone.online();
  await save.click();
  await closeAlert(page);
  await expect(alert(page)).toContainText('Successfully updated profile');
  await closeAlert(page);

  // The store and the e-mail were not touched in this test and are sent all the same, together
  // with the typed fields.
  expect((await client.requests('post_edit_profile_velto'))[0].body).toMatchObject({
    session_id: lumi.session_id,
    id_store: '7',
    first_name: 'Lumière',
    email: lumi.fields.email,
    lang: 'en',
    password: 'whiskers',
  });
  await expect(shown(page)).toContainText('Lumière');
  await expect(shown(page)).toContainText('4002 8117');
  await expect(page.locator('ion-menu')).toContainText('Lumière');
  // The new password goes to the shop but must not stay in the phone's storage with the rest of
  // the user.
  expect(JSON.stringify(stored(phone))).not.toContain('whiskers');

  // With no accounts left, the session is unknown to the shop, and the next question about the
  // account ends it.
  await client.change({ velto: { ...edition!, accounts: [] } });
  await shown(page).getByText('Edit Profile').click();
  await expect(alert(page)).toContainText('Your session is expired, please login again.');
  const asked = async () => (await client.requests('get_account_velto')).length;
  // Counted while the alert is open, so that the poll below can tell a further refused question
  // from the first. That second refusal must not put another alert behind the one being closed.
  const before = await asked();
  await phone.offline();
  await phone.online();
  await expect.poll(asked).toBeGreaterThan(before);
  await closeAlert(page);
  await expect(page.locator('ion-menu')).not.toContainText('Lumière');
  await expect(alert(page)).toHaveCount(0);
  // Polled, as the record may go a moment after the alert has closed.
  await expect.poll(() => stored(phone)).toBeNull();
});

test('only what was typed goes over what the shop has changed since', async ({ client, page, phone }) => {
  signedIn(phone);
  const fields = { ...lumi.fields, address: '3 quai des Loutres' };
  // The shop has an address that the phone's record lacks, and the failing account request keeps
  // the form from learning of it.
  await client.open(
    page,
    {
      ...shops,
      velto: { ...edition!, accounts: [{ ...lumi, fields }] },
      answers: { get_account_velto: { status: 503 } },
    },
    '/edit-profile-velto',
  );
  // Closes the question before saving and leaves the alert with the result to the caller, as the
  // two calls end differently.
  const saveCity = async () => {
    await field(page, 'City').fill('Val-des-Chats');
    await shown(page).getByRole('button', { name: 'Save Changes' }).click();
    await closeAlert(page);
  };
  await expect(field(page, 'Address')).toHaveValue(String(lumi.fields.address));
  await saveCity();
  await expect(alert(page)).toContainText('Failed to change profile, please check your internet connection');
  await closeAlert(page);
  // Without the shop's present details nothing is sent, or the outdated address in the form would
  // overwrite the newer one.
  expect(await client.requests('post_edit_profile_velto')).toEqual([]);

  await client.change({ answers: { get_account_velto: null } });
  await saveCity();
  await expect(alert(page)).toContainText('Successfully updated profile');
  const [sent] = await client.requests('post_edit_profile_velto');
  // The address shown in the form was the old one. What goes out is the shop's address with the
  // typed city over it.
  expect(sent.body).toMatchObject({ address: '3 quai des Loutres', city: 'Val-des-Chats' });
});

test('signing out is nobody else’s business', async ({ client, page, phone }) => {
  signedIn(phone);
  // Since login is required here, signing out has to end on the login page without a menu to slip
  // past it.
  await client.open(page, { ...shops, options: { ...options, login_required: true } }, '/user-profile-velto');
  await shown(page).getByText('Logout').click();
  await answerAlert(page, 'Yes, logout');
  await expect(page).toHaveURL(/login-velto/);
  await expect(page.locator('ion-menu-button')).toHaveCount(0);
  expect(stored(phone)).toBeNull();
  expect(await client.requests('logout_user')).toEqual([]);
});

test('a pet is added, and changed into a cat', async ({ client, page, phone }) => {
  signedIn(phone);
  await client.open(page, shops, '/pet-list');
  await page.getByRole('button', { name: 'Add New Pet' }).click();
  const add = page.getByRole('button', { name: 'Add Pet' });
  await page.getByLabel('Pet Name').fill('Nougat');
  // The species decides which breeds are loaded, so choosing one offline fails at that step,
  // before a list of breeds can open.
  await phone.offline();
  await chooseSpecies(page, 'Dog');
  await expect(alert(page)).toContainText(noAnswer);
  await closeAlert(page);
  await expect(page.locator('app-search-select')).toHaveCount(0);
  await phone.online();
  // The same species is picked once more on purpose: after a failure it has to load the breeds
  // again.
  await chooseSpecies(page, 'Dog');
  await expect(add).toBeDisabled();
  await choose(page, 'Select Breed', 'Bichon Frise (Tenerife Dog)');

  // Lists of breeds and saved pets go through this same request and differ by path. The breeds
  // must therefore be loaded before it is made to fail.
  await client.change({ answers: { get_post_velto: { status: 500 } } });
  await add.click();
  await expect(alert(page)).toContainText(noAnswer);
  await closeAlert(page);
  await client.change({ answers: { get_post_velto: null } });
  await add.click();
  await shown(page).getByText('Nougat').click();
  const created = (await client.requests('get_post_velto')).filter(({ path }) =>
    path.includes('/pet/create/'),
  );
  // The failed attempt and the repeated one carry the same body, so the window kept what was
  // entered. The cross was not chosen and is sent as null.
  expect(created.map(({ body }) => body)).toEqual(
    Array(2).fill({ session_id: lumi.session_id, name: 'Nougat', id_breed: 8, id_breed_sub: null }),
  );

  const update = page.getByRole('button', { name: 'Update Pet' });
  await expect(page.getByRole('button', { name: 'Select Breed: Bichon' })).toBeVisible();
  await choose(page, 'Select Cross', 'Poodle');
  // Breeds belong to a species. Changing it has to empty both pickers and block saving until a new
  // breed is chosen, or a cat could be stored as a Poodle cross.
  await chooseSpecies(page, 'Cat');
  await expect(page.getByRole('button', { name: 'Select Breed: Select Breed' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Select Cross: Select Cross' })).toBeVisible();
  await expect(update).toBeDisabled();
  await choose(page, 'Select Breed', 'Maine Coon');
  await choose(page, 'Select Cross', 'Persian');
  await page.getByRole('button', { name: 'Select Cross: Persian' }).click();
  await page.getByRole('button', { name: 'Clear Selection' }).click();
  await update.click();
  await expect(page.locator('app-input-pet')).toHaveCount(0);
  const changed = (await client.requests('get_post_velto')).find(({ path }) => path.includes('/pet/set/'));
  // The cross was chosen and cleared again, which must arrive as null and not as the id of the
  // Persian.
  expect(changed?.body).toMatchObject({ id_breed: 1021, id_breed_sub: null, id_pet: expect.any(Number) });

  // Whoever closes the window before the answer has come finds the change in the list all the same.
  await shown(page).getByText('Nougat').click();
  await page.getByLabel('Pet Name').fill('Praline');
  // The shop has already answered when the window is closed, but the app gets to see it only after
  // the release. The list therefore has to be renewed although the window is gone.
  const { answered, release } = await keepBack(page, /\/pet\/set\//);
  await update.click();
  await answered;
  await phone.pressBack();
  release();
  await closeAlert(page);
  await expect(shown(page).getByText('Praline')).toBeVisible();
});

test('whoever is unknown to the shop signs in before a pet is saved', async ({ client, page, phone }) => {
  // Signs in with an account other than the shop's, so the app has a user but no session that the
  // shop knows.
  await phone.signIn(client);
  await client.open(page, shops, '/pet-list');
  await page.getByRole('button', { name: 'Add New Pet' }).click();
  await page.getByLabel('Pet Name').fill('Nougat');
  await chooseSpecies(page, 'Cat');
  await choose(page, 'Select Breed', 'Persian');
  await page.getByRole('button', { name: 'Add Pet' }).click();
  await expect(page).toHaveURL(/login-velto/);
  await expect(page.locator('app-input-pet')).toHaveCount(0);
  const asked = await client.requests('get_post_velto');
  // The breeds are the sole request of this kind: the pet was not sent before the login page came
  // up.
  expect(asked.map(({ path }) => path)).toEqual([expect.stringContaining('/list/breed/')]);
  await signIn(page, credentials);
  await expect(alert(page)).toContainText('Login success! Welcome Lumi');
  // The other account made way, and its back-end has heard of it.
  await expect.poll(async () => (await client.requests('logout_user')).length).toBe(1);
});

test('purchases go on where the first page ends', async ({ client, page, phone }) => {
  signedIn(phone);
  await client.open(page, shops, '/transactions-velto');
  const rows = page.locator('app-record-row');
  // Thirteen purchases come as ten and three. Scrolling to the last row fetches the second page.
  await expect(rows).toHaveCount(10);
  await expect(rows.nth(3)).toContainText('25.5$');
  await expect(rows.first().locator('ion-badge')).toHaveText('QP-20418');
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows).toHaveCount(13);
  // Index 10 is the eleventh row and so the first of the second page, which must be added behind
  // the others and not replace them.
  await expect(rows.nth(10)).toContainText('1500$');
  const sent = await client.requests('transactions_velto');
  // Page numbers travel in the query as strings, while the session goes in the body.
  expect(sent.map(({ query, body }) => [query['page_num'], body])).toEqual(
    ['1', '2'].map((page_num) => [page_num, { session_id: lumi.session_id }]),
  );
});
