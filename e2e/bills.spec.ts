/*
 * Drives the bill and phone credit forms in a browser against a demo back-end, from looking up a
 * number through ordering to the transaction page. The helpers at the top work the form by what a
 * user sees, and searchFor chains them in the order the form is filled: number, category, Search.
 * Tests steer the back-end with client.change, where an answer set to null ends the override, and
 * read what reached it with client.requests. Those requests are logged in order within a test, so
 * the position of an entry tells which attempt it came from. Several tests hold an answer back and
 * change the form meanwhile, to see that a late answer is ignored.
 */
import { devices, type Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, answerAlert } from './fixtures/alerts';
import type { Client } from './fixtures/client';
import { expect, test, type Phone } from './fixtures/phone';
import { button } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';

const customer = '112233445566';
/**
 * Finds a field's frame by its exact label, so a longer text that merely contains the name doesn't
 * match. The helpers below then look for the control inside that frame.
 */
const field = (page: Page, name: string) =>
  page.locator('app-field-frame').filter({ has: page.getByText(name, { exact: true }) });
const number = (page: Page) => page.locator('app-purchase-form input').first();

async function openForm(
  { client, page, phone }: { client: Client; page: Page; phone: Phone },
  address: string,
  changes: ClientChanges = {},
): Promise<void> {
  // Signing in comes before the page is opened, so that the form starts with a user. Tests about
  // guests call client.open directly instead.
  await phone.signIn(client);
  await client.open(page, changes, address);
}

/** In a field that opens a list with a search. */
async function choose(page: Page, name: string, entry: string): Promise<void> {
  await field(page, name).locator('app-opener button').click();
  await page.locator('app-choice-list').getByText(entry).click();
  // Waits until the list has left the page. Otherwise the next step could meet a list that is
  // still closing, and a second choose could find the entries of the old one.
  await expect(page.locator('app-choice-list')).toHaveCount(0);
}

/** In a field with a few entries. */
async function pick(page: Page, name: string, entry: string): Promise<void> {
  await field(page, name).locator('ion-select').click();
  await alert(page).getByText(entry).click();
  // The entries stand in an alert, and the choice counts once OK is tapped. That tap is for the
  // select alone; an order asks for another OK of its own.
  await answerAlert(page, 'OK');
}

const payBy = (page: Page, way: string) => pick(page, 'Payment Type', way);

async function searchFor(page: Page, category: string, customer_id = customer): Promise<void> {
  // The number goes in first because a later change of it makes a looked-up bill void. Search is
  // tapped last, when both number and category are there. The helper doesn't wait for the answer,
  // so callers check an alert, an amount or a product next.
  await number(page).fill(customer_id);
  await choose(page, 'Category', category);
  await button(page, 'Search').click();
}

test('a guest signs in first, and then buys electricity and sends the receipt', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {}, '/digital-product-list/3450');
  await button(page, 'Login').click();
  await signIn(page);
  await expect(page).not.toHaveURL(/login/);
  // Opens the product list again, since the sign-in has led away from it. The same address now
  // serves a user instead of a guest.
  await client.open(page, {}, '/digital-product-list/3450');
  await page.getByRole('button', { name: 'Pay a bill' }).click();
  await expect(page.getByText('ZAKAT')).toHaveCount(0);
  await page.getByText('Electricity').click();

  await searchFor(page, 'Prepaid meter');
  await choose(page, 'Nominal', 'Token 20K (Rp. 22,500.00)');
  // A chosen token isn't enough for an order: the button stays disabled until a payment type is
  // picked as well.
  await expect(button(page, 'Top Up')).toBeDisabled();
  await payBy(page, 'Bank Transfer');
  // A double click stands for an impatient user. The check for an empty rest below proves that the
  // two taps made one request.
  await button(page, 'Top Up').dblclick();
  await answerAlert(page, 'OK');

  await expect(page.getByText('Rp. 22,500.00', { exact: true })).toBeVisible();
  const [{ body }, ...others] = await client.requests('post_ppob_transaction');
  expect(others).toEqual([]);
  // The token's face value is sent, not its price: 20,000 goes out as the nominal while the page
  // shows Rp. 22,500.00 to pay.
  expect(body).toMatchObject({
    customer_id: customer,
    nominal: 20_000,
    payment_type: 'manual',
    name: 'Sanna Ekberg',
  });
  expect(body).not.toHaveProperty('client_product_code');

  await button(page, 'Take Photo').first().click();
  await expect(alert(page)).toContainText('Receipt has successfully uploaded');
  await answerAlert(page, 'OK');
  // Reaches the order a second time through the list of records, which shows that the receipt
  // belongs to the stored order and not just to the page that sent it.
  await page.locator('ion-segment-button', { hasText: 'PPOB' }).click();
  await expect(page.locator('app-record-row')).toHaveCount(1);
  await page.locator('app-record-row').click();
  await expect(page.locator('app-receipt-card img')).toBeVisible();
  expect(phone.calls('Camera', 'takePhoto')).toHaveLength(1);
});

test('a bill is paid as it stands for this number, and for no other', async ({ client, page, phone }) => {
  await openForm({ client, page, phone }, '/bills-form/1');
  await searchFor(page, 'Monthly bill', '999');
  await expect(alert(page)).toContainText('Id yang anda Masukan Tidak Ditemukan');
  await answerAlert(page, 'OK');

  // What the biller says of a number is no news once another one is typed.
  await client.change({ answers: { inquiry_ppob: { hold: true } } });
  await button(page, 'Search').click();
  // The search for 999 was the first request, so a count of 2 means the held one has arrived.
  // Typing the next number before that would not test a late answer.
  await expect.poll(async () => (await client.requests('inquiry_ppob')).length).toBe(2);
  await number(page).fill('998');
  // Ending the override lets the held answer go. The loading sign has to vanish before the alert
  // is checked, or the check would pass simply because nothing had come yet.
  await client.change({ answers: { inquiry_ppob: null } });
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(alert(page)).toHaveCount(0);

  await number(page).fill('112233445577');
  await button(page, 'Search').click();
  await expect(alert(page)).toContainText('This bill is paid already');
  await answerAlert(page, 'OK');
  // A paid bill leaves an amount of zero, and the button stays disabled even with a payment type
  // picked.
  await expect(page.getByLabel('Amount')).toHaveValue('Rp. 0.00');
  await payBy(page, 'Online Payment');
  await expect(button(page, 'Top Up')).toBeDisabled();

  // Whoever has paid too much can't order that, either.
  const response = { SALDO_TERPOTONG: '-500', KET: 'We owe you something' };
  // A negative sum comes with a successful answer, so success by itself must not enable the order.
  await client.change({ answers: { inquiry_ppob: { body: { success: true, response } } } });
  await searchFor(page, 'Monthly bill');
  await expect(alert(page)).toContainText('We owe you something');
  await answerAlert(page, 'OK');
  await payBy(page, 'Online Payment');
  await expect(button(page, 'Top Up')).toBeDisabled();
  await client.change({ answers: { inquiry_ppob: null } });

  // The field still holds this very number from the search before. Emptying it makes the fill in
  // searchFor a real change of value.
  await number(page).fill('');
  await searchFor(page, 'Monthly bill');
  await expect(page.getByLabel('Amount')).toHaveValue('Rp. 152,500.00');
  await payBy(page, 'Online Payment');
  // What was due is no price of a token.
  await choose(page, 'Category', 'Prepaid meter');
  await expect(button(page, 'Top Up')).toBeDisabled();
  await searchFor(page, 'Monthly bill');
  await payBy(page, 'Online Payment');

  // The order is refused once, then sent again from the same form without a new search: a failed
  // order doesn't use up the looked-up bill.
  await client.change({ answers: { post_ppob_transaction: { status: 500 } } });
  await button(page, 'Top Up').click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  await client.change({ answers: { post_ppob_transaction: null } });
  await button(page, 'Top Up').click();
  await answerAlert(page, 'OK');
  // A locator is looked up at each use, so this one also finds the dialog that Continue Payment
  // opens later.
  const payment = page.getByRole('dialog', { name: 'Payment' });
  await payment.getByRole('button', { name: 'Let it fail' }).click();
  await expect(alert(page)).toContainText('Payment Error');
  await answerAlert(page, 'OK');

  await button(page, 'Continue Payment').click();
  await payment.getByRole('button', { name: 'Pay now' }).click();
  await expect(alert(page)).toContainText('Payment Success');
  await answerAlert(page, 'OK');
  await expect(page.locator('ion-badge')).toHaveText('settlement');
  // Skips the first request, which was answered with 500. For a bill the nominal is the amount due
  // as a string, so Rp. 152,500.00 goes out as '152500', together with the product code that a
  // token order lacks.
  const [, { body }] = await client.requests('post_ppob_transaction');
  expect(body).toMatchObject({ client_product_code: 'PLNPASCH', nominal: '152500', payment_type: 'vt' });
});

test('wherever a search lists products, one has to be chosen', async ({ client, page, phone }) => {
  // Nothing waits for the title.
  await openForm({ client, page, phone }, '/bills-form/4', { answers: { get_types_ppob: { hold: true } } });
  await searchFor(page, 'Harbour Channel');
  await payBy(page, 'Bank Transfer');
  // The search brought a list, so a payment type alone doesn't do: a product has to be chosen
  // before the button is enabled.
  await expect(button(page, 'Top Up')).toBeDisabled();
  await choose(page, 'Nominal', 'Island against mainland');
  await button(page, 'Top Up').click();
  await answerAlert(page, 'OK');
  await expect(page.getByText('Rp. 15,000.00')).toBeVisible();

  // Here the types are answered with a bare null instead of being held, and the form must still
  // work on the other route.
  await client.open(page, { answers: { get_types_ppob: { body: 'null' } } }, '/top-up-form/19');
  await searchFor(page, 'Morning boat');
  await payBy(page, 'Bank Transfer');
  await choose(page, 'Nominal', 'Thirty crossings - Rp. 210,000.50');
  await button(page, 'Top Up').click();
  await answerAlert(page, 'OK');
  await expect(page.getByText('Rp. 210,000.50')).toBeVisible();
  // The first request came from the form before, so the second is this one. The nominal keeps its
  // separator and its decimals, as in the entry's label.
  const [, { body }] = await client.requests('post_ppob_transaction');
  expect(body).toMatchObject({ nominal: '210,000.50' });
});

test('whoever comes back to the form may order again, a bill once it is looked up anew', async ({
  client,
  page,
  phone,
}) => {
  await openForm({ client, page, phone }, '/bills-form/1');
  // Orders once and returns with the phone's back button. The address is checked before going
  // back, so that the step can't leave the form ahead of the order.
  const orderAndComeBack = async () => {
    await button(page, 'Top Up').click();
    await answerAlert(page, 'OK');
    await expect(page).toHaveURL(/transaction-detail-ppob/);
    await phone.pressBack();
    await expect(page).toHaveURL(/bills-form/);
  };
  await searchFor(page, 'Monthly bill');
  await payBy(page, 'Bank Transfer');
  await orderAndComeBack();
  // The bill was just ordered, so its amount no longer counts. Number, category and payment type
  // are still there, and tapping Search is enough to order again.
  await expect(button(page, 'Top Up')).toBeDisabled();
  await button(page, 'Search').click();
  await expect(page.getByLabel('Amount')).toHaveValue('Rp. 152,500.00');
  await orderAndComeBack();

  await searchFor(page, 'Prepaid meter');
  await choose(page, 'Nominal', 'Token 20K (Rp. 22,500.00)');
  await payBy(page, 'Bank Transfer');
  await orderAndComeBack();
  // A token may be ordered twice in a row without a search in between, unlike a bill. Two bills
  // and two tokens make the 4 requests counted below.
  await orderAndComeBack();
  expect(await client.requests('post_ppob_transaction')).toHaveLength(4);
});

test('phone credit is offered for the operator of the number on screen', async ({ client, page, phone }) => {
  await openForm({ client, page, phone }, '/top-up-pulsa/3453', {
    answers: { get_pulsa_by_operator: { hold: true } },
  });
  const search = button(page, 'Search');
  await number(page).fill('12345');
  await search.click();
  await expect(alert(page)).toContainText('Minimal 10 digits');
  await answerAlert(page, 'OK');

  // These are exactly 10 digits once the spaces are left out, so the number passes the minimum
  // that the 5 digits of 12345 missed.
  await number(page).fill('0881 2345 67');
  await search.click();
  await expect.poll(async () => (await client.requests('get_pulsa_by_operator')).length).toBe(1);
  // The number changes while the answer for the first one is held. Once that answer has gone out
  // with status 200, the new search must offer the operator of the new number.
  await number(page).fill('+6281234567890');
  await client.change({ answers: { get_pulsa_by_operator: null } });
  await expect.poll(async () => (await client.requests('get_pulsa_by_operator'))[0].status).toBe(200);
  await search.click();
  // The country code is rewritten to a leading zero: +62 81234567890 becomes 081234567890.
  await expect(number(page)).toHaveValue('081234567890');
  await choose(page, 'Amount', 'Pelican 25K - Rp. 25,500.00');

  await pick(page, 'What for', 'Paket Data');
  // Changing what the credit is for drops the chosen amount, so nothing of the former kind can be
  // ordered.
  await expect(button(page, 'Top up')).toBeDisabled();
  await choose(page, 'Amount', 'Pelican 2 GB, 7 days');
  // A refusal can also come in an answer that isn't an HTTP error. Its message is shown, and the
  // number and product stay for another try.
  await client.change({
    answers: { post_ppob_transaction: { body: { success: false, message: 'Sold out' } } },
  });
  await button(page, 'Top up').click();
  await expect(alert(page)).toContainText('Sold out');
  await answerAlert(page, 'OK');
  await expect(number(page)).toHaveValue('081234567890');

  await client.change({ answers: { post_ppob_transaction: null } });
  await button(page, 'Top up').click();
  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(/transaction-detail-ppob/);
  await phone.pressBack();
  await expect(button(page, 'Top up')).toBeEnabled();
});

/**
 * A pending order with manual payment, the state in which the page offers to send a receipt. The
 * function below makes it the answer for the transaction's details.
 */
const order = { id: 4, order_id: 'PLN-4', status: 'pending', payment_type: 'manual', price: 20_000 };
const told = (trans_master: object): ClientChanges => ({
  answers: { get_ppob_transaction_detail: { body: { trans_master } } },
});

test('an order says what it can, also of numbers that should be words', async ({ client, page, phone }) => {
  // JSON may carry numbers where the page expects text. Each has to be shown as it is, without
  // breaking the page.
  const odd = { ...order, customer_id: 628, product_type: 360, product_name: 500, name: 1912 };
  await openForm({ client, page, phone }, '/transaction-detail-ppob/4', told(odd));
  for (const text of ['628', '360', '500', '1912']) {
    await expect(page.locator('app-fact-rows').getByText(text, { exact: true })).toBeVisible();
  }
});

test('a receipt that fails without a network can be sent once that is back', async ({
  client,
  page,
  phone,
}) => {
  await openForm({ client, page, phone }, '/transaction-detail-ppob/4', told(order));
  const takePhoto = button(page, 'Take Photo').first();
  await expect(takePhoto).toBeEnabled();
  await phone.offline();
  await takePhoto.click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  // After the failure the button follows the network: disabled while offline, enabled again once
  // the phone is online, without opening the page anew.
  await expect(takePhoto).toBeDisabled();
  await phone.online();
  await expect(takePhoto).toBeEnabled();
});

test('a catalogue that could not be fetched comes with the network, and a guest can’t order', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, { answers: { get_product_ppob: { status: 500 } } }, '/bills-form/69');
  await expect(page.getByText('PBB').first()).toBeVisible();
  // Waits for the failed request before the network goes. Otherwise the catalogue might be fetched
  // for the first time after the override has ended, and no recovery would be tested.
  await expect.poll(async () => (await client.requests('get_product_ppob')).length).toBe(1);
  await phone.offline();
  await client.change({ answers: { get_product_ppob: null } });
  // Coming online is what makes the page ask again. The search below depends on it, as its
  // category comes from the catalogue.
  await phone.online();
  await searchFor(page, 'Kelombari, land and houses');
  await payBy(page, 'Bank Transfer');
  await button(page, 'Top Up').click();
  await expect(alert(page)).toContainText('Please login first before checkout');
  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(/login-1/);
  expect(await client.requests('post_ppob_transaction')).toEqual([]);
});

test.describe('on an iPhone', () => {
  // These options hold for this group alone. They make both the app's platform and the browser's
  // user agent those of an iPhone.
  test.use({ platform: 'ios', userAgent: devices['iPhone 15'].userAgent });

  test('a bill is paid in the browser, and looked up again before the next order', async ({
    client,
    page,
    phone,
  }) => {
    await openForm({ client, page, phone }, '/bills-form/2');
    await searchFor(page, 'Houses on the north side');
    await payBy(page, 'Online Payment');
    await button(page, 'Top Up').click();
    await answerAlert(page, 'OK');
    // Payment opens through the Browser plugin here, not in the dialog of the other tests, so the
    // form stays on screen with its number.
    await expect.poll(() => phone.calls('Browser', 'open').length).toBe(1);
    await expect(number(page)).toHaveValue(customer);
    // What is ordered already is not ordered again by a second tap, nor in another way without a look.
    await expect(button(page, 'Top Up')).toBeDisabled();
    await payBy(page, 'Bank Transfer');
    await expect(button(page, 'Top Up')).toBeDisabled();
    await button(page, 'Search').click();
    await expect(button(page, 'Top Up')).toBeEnabled();
  });
});
