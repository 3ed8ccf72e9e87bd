/*
 * Leaves traces of one user in the app, such as a typed value, an opened order, an unanswered
 * request or a stored position, then signs out and looks for them as the next person would. The
 * tables begun and late are turned into tests by the loops below them. In each test phone.signIn
 * comes before client.open, so the app already starts with that user; client.change then alters
 * the server's answers while it runs.
 */
import type { Locator, Page } from '@playwright/test';
import { market } from '../backend/demo/market';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, closeAlert } from './fixtures/alerts';
import type { Client } from './fixtures/client';
import { chooseInMenu, menu } from './fixtures/menu';
import { expect, PluginError, test, type Phone } from './fixtures/phone';
import { stepTo } from './fixtures/shown';
import { signIn, signOut } from './fixtures/sign-in';

/** One phone, several people: whoever comes next finds nothing of whoever has been there. */
const yusra = 'yusra@kelombari.example';

const begun: [what: string, app: ClientChanges['app'], field: (page: Page) => Locator][] = [
  ['a form', { home_id: 2600, home_template: 'form-1' }, (page) => page.getByLabel('Your name')],
  [
    'a shelf',
    { home_id: 14, home_template: 'product-list-1' },
    (page) => page.locator('app-product-row input').first(),
  ],
];
for (const [what, app, field] of begun) {
  test(`${what} that comes first is empty for the next`, async ({ client, page, phone }) => {
    await phone.signIn(client);
    await client.open(page, { app });
    await field(page).fill('7');
    // A browser sends the change event only when a field is left, so the value counts as entered
    // before the sign-out.
    await field(page).blur();
    await signOut(page);
    await expect(field(page)).toHaveValue('');
    await expect(menu(page)).toContainText('Login');
  });
}

test('a complaint doesn’t name an order of the user before', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, { options: { vendor_enabled: true } });
  await expect(menu(page)).toContainText('Sanna Ekberg');
  await stepTo(page, '/transaction-detail/712');
  // Opening the form from order 712 makes that the order which could leak; nothing is submitted
  // here, so the only complaint sent is the one further down.
  await page.getByRole('button', { name: 'Complain' }).click();
  await expect(page).toHaveURL(/complaint-list/);
  await stepTo(page, '/setting');
  await signOut(page);
  await chooseInMenu(page, 'Login');
  await signIn(page, { email: yusra });
  await closeAlert(page);

  // The second user comes to the form without opening an order, so 712 in the request would be a
  // leftover.
  await stepTo(page, '/complained-solution/1');
  await page.getByText('Send me another one').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('Whose is this?');
  await page.getByRole('button', { name: 'Submit Complaint' }).click();
  await expect(alert(page)).toContainText('Complaint Submission');
  const [{ body }] = await client.requests('submit_transaction_complain');
  expect(body).toMatchObject({ order_id: '', product_id: '' });
});

for (const path of ['/history-detail/40001', '/complaint-detail/3003', '/complaint-list/711']) {
  test(`${path} leads a guest to the login`, async ({ client, page, phone }) => {
    await phone.signIn(client);
    await client.open(page, {}, '/setting');
    await signOut(page);
    // Waits until the sign-out has landed on the home page, so that the login page below can only
    // be the answer to the path.
    await expect(page).toHaveURL(/home-1/);
    await stepTo(page, path);
    await expect(page).toHaveURL(/login-1/);
  });
}

interface There {
  client: Client;
  page: Page;
  phone: Phone;
}
const late: [
  what: string,
  path: string,
  request: 'attend_reservation' | 'post_contact',
  act: (there: There) => Promise<void>,
][] = [
  [
    'the name of a guest',
    '/qr-code-scanner',
    'attend_reservation',
    async ({ page, phone }) => {
      phone.answer('CapacitorBarcodeScanner', 'scanBarcode', { ScanResult: 'KLB-3281-3' });
      await page.getByRole('button', { name: 'Scan' }).click();
    },
  ],
  [
    'the number of a booking',
    '/booking-detail-1/3201',
    'post_contact',
    async ({ page }) => {
      await page.getByRole('button', { name: 'Book Now' }).click();
    },
  ],
];
for (const [what, path, request, act] of late) {
  test(`${what} comes too late for the next`, async ({ client, page, phone }) => {
    await phone.signIn(client, yusra);
    const fields = JSON.stringify([{ field_key: 'wish', field_name: 'A wish', type: 'text' }]);
    const posts = { 3201: { meta: { default_booking_fields: fields } } };
    // hold keeps the answer open until client.change sets it to null further down.
    await client.open(page, { posts, answers: { [request]: { hold: true } } }, path);
    await act({ client, page, phone });
    // The request has to be under way before the sign-out, or no late answer would be tested.
    await expect.poll(() => client.requests(request)).toHaveLength(1);
    await stepTo(page, '/setting');
    await signOut(page);

    // Listens before the answer is let go, since a response that came earlier would be missed.
    const answered = page.waitForResponse(/\/v1\/(attend-reservation|user-post)/);
    await client.change({ answers: { [request]: null } });
    await (await answered).finished();
    // An alert would stand before the menu.
    await chooseInMenu(page, 'Login');
    await expect(page.getByLabel('Email')).toBeVisible();
    // An absence passes at once, so this comes after the steps that give a late alert time to
    // appear.
    await expect(alert(page)).toHaveCount(0);
  });
}

test('whoever has signed in at a payment service is signed in there alone', async ({
  client,
  page,
  phone,
}) => {
  const content = '<a class="hide-url" href="https://pay.example">Pay</a>';
  await phone.signIn(client);
  await client.open(page, {
    app: { home_id: 900, home_template: 'article-detail-1' },
    posts: { 900: { title: 'A bill', feature_type: 'article-detail-1', content } },
  });
  const cleared = () =>
    phone
      .calls('InAppBrowser', 'openInWebView')
      .map(({ options }) => (options['options'] as Record<string, unknown>)['clearCache']);
  const pay = async (times: number) => {
    await page.getByRole('link', { name: 'Pay' }).click();
    await expect.poll(cleared).toHaveLength(times);
  };
  await pay(1);
  await pay(2);
  await client.open(page);
  await pay(3);
  await signOut(page);
  await client.open(page);
  await pay(4);
  // The first payment clears the cache and the second doesn't; the third follows a new start with
  // the same user and doesn't either; the fourth follows a sign-out and clears again. So the app's
  // memory of this has to outlast a start.
  expect(cleared()).toEqual([true, false, false, true]);
});

test('nobody reads in the phone where a shopper has been', async ({ client, page, phone }) => {
  const coords = { latitude: -8.46123, longitude: 119.89456 };
  phone.answer('Geolocation', 'getCurrentPosition', { timestamp: 0, coords });
  await phone.signIn(client);
  await client.open(page, { ...market, app: { home_id: 3051, home_template: 'vendor-list-1' } });
  const stored = () => JSON.stringify([...phone.records]).includes('46123');
  await expect.poll(stored).toBe(true);
  // Refuses the position from here on, so that the app can't store it afresh after the sign-out.
  phone.answer('Geolocation', 'getCurrentPosition', new PluginError('Denied', 'OS-PLUG-GLOC-0003'));
  await signOut(page);
  await expect.poll(stored).toBe(false);
});
