/*
 * Drives the application in a real page while the fixtures play the client's backend (`client`)
 * and the device (`phone`), and checks what follows the user: home, menu, language, cart and
 * stored records. A test fills the phone's storage or signs a user in before `client.open` starts
 * the application, since a start works with what is there. It then changes answers or the network
 * under the running application. Results are read in three places: on screen, in the requests that
 * the backend received, and in `phone.records`.
 */
import { alert, closeAlert } from './fixtures/alerts';
import { speakIndonesian } from './fixtures/language';
import { chooseInMenu, menu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { header, stepTo } from './fixtures/shown';
import { signIn, signOut } from './fixtures/sign-in';

test('without a network, everybody finds their own application', async ({ client, page, phone }) => {
  // It starts the application three times.
  test.slow();
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');

  // Members have another menu, and another home.
  await client.change({ menu: [11], terms: { 1: { title: 'For members' } } });
  await chooseInMenu(page, 'Login');
  await signIn(page);
  await closeAlert(page);
  await expect(header(page)).toHaveText('My Profile');
  await phone.pressBack();
  await expect(header(page)).toHaveText('For members');
  await expect(menu(page)).toContainText('Sanna Ekberg');

  await phone.offline();
  await client.open(page);
  // With the network gone, the members' home and menu can only come from what the phone kept at
  // the last visit.
  await expect(header(page)).toHaveText('For members');
  await expect(menu(page)).toContainText('Brewing notes');
  await expect(menu(page)).not.toContainText('Island journal');

  await signOut(page);
  // Two rounds, both still offline: first the running application right after signing out, then a
  // fresh start. `start` goes along as the message, so a failure tells which round it was.
  for (const start of ['at once', 'after a restart']) {
    if (start === 'after a restart') await client.open(page);
    await expect(header(page), start).toHaveText('Kelombari');
    await expect(menu(page), start).toContainText('Island journal');
  }
});

test('the first page follows the user and the language, whatever page it is', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  const notices = [{ title: 'For Sanna', date_created: '', message: '', user_id: 501 }];
  await client.open(page, { app: { home_template: 'notif-list', home_id: 5 }, notices });
  await expect(page.getByText('For Sanna')).toBeVisible();

  await speakIndonesian(page);
  await expect(page.getByText('For Sanna')).toBeVisible();
  // The page is visible before its new request is known, hence the poll. User 501 is a number in
  // the notice and a string in the query.
  await expect
    .poll(async () => (await client.requests('get_content')).at(-1)?.query)
    .toMatchObject({ lang: 'indonesia', user_id: '501' });

  await chooseInMenu(page, 'Keluar');
  await page.getByRole('button', { name: 'Ya, keluar' }).click();
  // Asks for absence from the document, not for mere invisibility, so a page kept behind another
  // one would count as a failure.
  await expect(page.getByText('For Sanna')).not.toBeAttached();
  await expect(page.locator('app-empty-state img')).toBeVisible();
});

test('another language opens the first page at once, and what comes later leaves a form alone', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page);
  await expect(header(page)).toHaveText('Kelombari');
  await client.change({ answers: { get_app: { hold: true } } });
  // The answer is on hold and the phone's own copy is gone, so the new language has no application
  // data at all when the home page must open.
  phone.records.delete('get_app');
  await speakIndonesian(page);
  await expect(page).toHaveURL(/home-1/);
  await stepTo(page, '/form-1/2600');
  const name = page.locator('app-form-1').getByRole('textbox').first();
  await name.fill('Sanna');
  // Null lifts the hold. The late data then reaches the menu while the form keeps its text and its
  // place.
  await client.change({ answers: { get_app: null } });
  await expect(menu(page)).toContainText('Jurnal pulau');
  await expect(name).toHaveValue('Sanna');
  await expect(page).toHaveURL(/form-1/);

  // Unless something stands before it by now.
  await client.change({ options: { login_required: true } });
  // Losing and regaining the network makes the application ask for its data again, which is how it
  // learns of `login_required`.
  await phone.offline();
  await phone.online();
  await expect(page).toHaveURL(/login-1/);
});

test('whoever signs in takes the place of the user before', async ({ client, page, phone }) => {
  await phone.signIn(client);
  phone.store('shopping_cart', [{ id: 1, title: 'Beans', qty: 2 }]);
  phone.store('voucher', { id: 3, code: 'SANNA', value: 5 });
  phone.store('personal:501:notification-list-1', { notifications: {} });
  // One entry names a page that anybody may see, the other belongs to user 501. The latter has to
  // go from inside this list too.
  phone.store('page_copies', ['home-1_1', 'personal:501:transaction-detail_712']);
  await client.open(page, {}, '/login-1');

  // A failed attempt must change nothing: the cart stays, and nobody is logged out at the backend.
  await signIn(page, { email: 'yusra@kelombari.example', password: 'guess' });
  await closeAlert(page);
  expect(phone.records.get('shopping_cart')).toContain('Beans');
  expect(await client.requests('logout_user')).toEqual([]);

  await signIn(page, { email: 'yusra@kelombari.example' });
  await closeAlert(page);
  await expect(menu(page)).toContainText('Yusra');
  await expect
    .poll(async () => (await client.requests('logout_user')).map(({ query }) => query['user_id']))
    .toEqual(['501']);
  // Turns all names and contents into one text, so a leftover is found wherever it hides, even
  // within another record.
  await expect.poll(() => JSON.stringify([...phone.records])).not.toMatch(/Beans|SANNA|personal:501/);
});

test('a guest takes the cart along into the account', async ({ client, page, phone }) => {
  phone.store('shopping_cart', [{ id: 1, title: 'Beans', qty: 2 }]);
  await client.open(page, {}, '/login-1');
  await signIn(page);
  await closeAlert(page);
  // One entry with a quantity of 2 gives a badge of 1: it counts entries, not pieces.
  await expect(page.locator('ion-header ion-badge').first()).toHaveText('1');
});

test('a second press of the login button sends nothing', async ({ client, page }) => {
  await client.open(page, { answers: { post_login: { hold: true } } }, '/login-1');
  await page.getByLabel('Email').fill('sanna@kelombari.example');
  await page.getByLabel('Password', { exact: true }).fill('kopi123');
  // Both submits happen in one script call, so the page gets no chance to redraw a disabled button
  // in between. `requestSubmit` fires the submit event, which `submit` would not.
  await page.locator('form').evaluate((form: HTMLFormElement) => {
    form.requestSubmit();
    form.requestSubmit();
  });
  await client.change({ answers: { post_login: null } });
  await expect(alert(page)).toContainText('Login success!');
  expect(await client.requests('post_login')).toHaveLength(1);
});
