/*
 * Plays a buyer on the order page, the order list and the guest search, and checks what is shown,
 * what is kept on the device and how often the back-end is asked. The back-end is steered through
 * `client`, which alters orders and answers, while `phone` plays the plugins: their calls are
 * counted and their events are emitted by hand. Most order tests go through `openOrder`, which
 * signs in before it opens the address; changes that the first load must see are made before that
 * or passed along with it. Counts of requests are read once, without a retry, so they stand after
 * a check that waits for the page.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, answerAlert } from './fixtures/alerts';
import { checkout, goodsAlone, openCart } from './fixtures/cart';
import { test as previewTest, type Client } from './fixtures/client';
import { chooseInMenu } from './fixtures/menu';
import { expect, PluginError, test, type Phone } from './fixtures/phone';
import { signIn, signOut } from './fixtures/sign-in';
import { keepBack, tamper } from './fixtures/tamper';

/** Orders of the demo: Sanna's, and one of a guest. */
const settled = 715;
/**
 * The parcel can still be confirmed here, and the order completed; it also shows two addresses.
 */
const onItsWay = 713;
/**
 * Offers "Complete" as soon as it is opened.
 */
const delivered = 712;
/**
 * Starts as "Pending" with "Continue Payment" on offer; payment tests first give it the kind of
 * payment they need.
 */
const openOnline = 716;
/**
 * Paid by hand, so its page has "How to Pay" and "Take Photo". It is also the first row of the
 * signed-in list, which is why tests of the list look for KLB-717 there.
 */
const openByTransfer = 717;
/**
 * Higher than 717, yet the signed-in list starts with 717, as this one isn't among the member's
 * orders.
 */
const ofGuest = 718;

/**
 * A string matches any part of the accessible name and ignores case, so a short name can also find
 * a button with a longer one.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * Checked with `toHaveText`, which compares the whole text: "Completed" wouldn't pass for
 * "Complete".
 */
const badge = (page: Page) => page.locator('app-transaction-detail ion-badge');
/**
 * Its absence is how the tests tell that no more money is asked for; while it is there, being
 * disabled means that the order's state isn't known yet.
 */
const payButton = (page: Page) => button(page, 'Continue Payment');
const popup = (page: Page) => page.getByRole('dialog', { name: 'Payment' });

/**
 * Returns only once the order's number is on the page, so the next step meets a loaded order and
 * not an empty frame.
 */
async function openOrder(
  { client, page, phone }: { client: Client; page: Page; phone: Phone },
  id: number,
  changes: ClientChanges = {},
): Promise<void> {
  // Has to come before the opening: a visitor at the same address is sent to the sign-in page.
  await phone.signIn(client);
  await client.open(page, changes, `/transaction-detail/${id}`);
  // The number may stand in more than one place, and a locator with several matches would make the
  // check fail without `first()`.
  await expect(page.getByText(`KLB-${id}`).first()).toBeVisible();
}

/** Changes a waiting order of the demo before it is opened. */
async function paidBy(client: Client, payment_type: string, id = openOnline): Promise<void> {
  // Wherever an order is altered before a page has been opened, this empty change goes first; once
  // a page is open, the tests call `changeOrder` directly.
  await client.change({});
  await client.changeOrder(id, { body: { payment_type } });
}

test('an order from the cart is paid, and doesn’t ask for money again', async ({ client, page, phone }) => {
  const reef = { id: 301, title: 'Reef', price: '95000', qty: 1, stock: 20, image: '/pictures/mug.svg' };
  await openCart({ client, page, phone }, [{ ...reef, quantityVisible: 'YES', deliverable: 'NO' }], {
    options: { ...goodsAlone, payment_type: [{ vt: 'YES' }] },
  });
  await checkout(page).click();
  await answerAlert(page, 'Pay Now');
  // Closing the popup leaves an order that has been made but not paid, and that order is what the
  // rest of the test pays for.
  await popup(page).getByRole('button', { name: 'Close' }).click();
  await answerAlert(page, 'OK');

  await expect(badge(page)).toHaveText('Pending');
  // The second click of the pair must not start a second payment. The count at the end shows it:
  // one token for the cart and one for the order make 2, and another from this click would make 3.
  await payButton(page).dblclick();
  await popup(page).getByRole('button', { name: 'Pay now' }).click();
  await expect(alert(page)).toContainText('Payment Success !');
  await answerAlert(page, 'OK');
  await expect(badge(page)).toHaveText('Settlement');
  // Waits until the page has taken in the payment, so the count of tokens below is read when the
  // requests are over.
  await expect(payButton(page)).toHaveCount(0);
  // One for the cart, one for the order
  expect(await client.requests('post_midtrans_token')).toHaveLength(2);
});

test('a payment that fails says so, and can be tried again', async ({ client, page, phone }) => {
  await openOrder({ client, page, phone }, openOnline);
  await payButton(page).click();
  await popup(page).getByRole('button', { name: 'Let it fail' }).click();
  await expect(alert(page)).toContainText('Payment Error');
  await answerAlert(page, 'OK');
  // A failed payment must not leave the button locked, or the order could no longer be paid from
  // here.
  await expect(payButton(page)).toBeEnabled();
});

test('a payment fetches the popup’s script that was lost, for the account that takes the money', async ({
  client,
  page,
  phone,
}) => {
  const script = '/outside/payment-popup.js';
  // Set before the cart is opened, so the script is already lost when the application first wants
  // it.
  await page.route(script, (route) => route.abort());
  // The settings below carry two keys, "shop" and "school". For this item, with `school_enabled`
  // on, the script has to end up with the second one.
  const uniform = { id: 301, title: 'Uniform', price: '95000', qty: 1, stock: 20, sku: 'ZAMSCH-1' };
  await openCart({ client, page, phone }, [{ ...uniform, image: '/pictures/mug.svg', deliverable: 'NO' }], {
    options: {
      ...goodsAlone,
      payment_type: [{ vt: 'YES' }],
      vt_client_key: 'shop',
      school_enabled: true,
      school_vt_client_key: 'school',
    },
  });
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');

  // From here on the script is no longer refused but kept waiting: the request goes out, and its
  // answer stays away until `release()`.
  const { answered, release } = await keepBack(page, script);
  // Installed before the tap, because only timers that are set afterwards run on the test's clock.
  await page.clock.install();
  await answerAlert(page, 'Pay Now');
  // The time may only be moved once the script has been asked for; otherwise the 30 seconds could
  // pass before the page has begun to wait.
  await answered;
  // Fires whatever falls due within 30 seconds without really waiting that long. The page must
  // have given up by then.
  await page.clock.runFor(30_000);
  // Time has to flow again by itself, as the alerts and the popup that follow may need it.
  await page.clock.resume();
  await expect(alert(page)).toContainText('Payment Error');
  await answerAlert(page, 'OK');

  // The script comes only after the failure was shown. The next try must work with it, without a
  // reload of the page.
  release();
  await payButton(page).click();
  await expect(popup(page)).toBeVisible();
  await expect(page.locator('#midtransJs')).toHaveAttribute('data-client-key', 'school');
});

test('the back button leaves an open payment alone', async ({ client, page, phone }) => {
  await openOrder({ client, page, phone }, openOnline);
  await payButton(page).click();
  await expect(popup(page)).toBeVisible();
  // Pressed twice, so that a first press which is merely swallowed can't hide a second one that
  // leaves. Had either closed the popup or the page, the "Close" button below would be missing.
  await phone.pressBack();
  await phone.pressBack();
  await popup(page).getByRole('button', { name: 'Close' }).click();
  await expect(alert(page)).toContainText('Payment Unfinished');
  await answerAlert(page, 'OK');
  await expect(badge(page)).toHaveText('Pending');
  // With the popup gone, the same button works as usual again.
  await phone.pressBack();
  await expect(page).not.toHaveURL(/transaction-detail/);
});

/** What a buyer does on the page of a payment service. */
const pays = async ({ phone, page }: { phone: Phone; page: Page }) => {
  // The last opening counts, since a test may have opened and closed other payment pages before.
  // There must be at least one, so callers wait for the call first.
  const [{ options }] = phone.calls('InAppBrowser', 'openInWebView').slice(-1);
  const address = new URL(String(options['url']));
  // "paid" may be relative; it is resolved against the address of the payment page.
  const paid = new URL(address.searchParams.get('paid')!, address);
  for (const name of ['uuid', 'order']) paid.searchParams.set(name, address.searchParams.get(name)!);
  // The back-end learns of the payment before the application hears anything, so an order that is
  // asked for after the event is already settled. The request also has to go out before the host
  // is changed below, as it needs the address that answers.
  await page.request.get(paid.href);
  // The back-end knows itself by another name than the application.
  paid.host = 'www.shop.example';
  // The application sees only this address, with the foreign host, so it can't recognise the end
  // of a payment by comparing hosts.
  await phone.emit('InAppBrowser', 'browserPageNavigationCompleted', { url: paid.href });
};
/**
 * Closes without visiting the "paid" address, so on its own it leaves the order unpaid.
 */
const closes = ({ phone }: { phone: Phone }) => phone.emit('InAppBrowser', 'browserClosed');

/**
 * Kind of payment, what the buyer does in order, words of the alert, and the badge at the end.
 * Empty words mean that the test waits for no alert. Only the first row closes the browser after
 * paying; the other paid ones must be noticed by the navigation alone.
 */
const ends: [string, ((there: { phone: Phone; page: Page }) => Promise<void>)[], string, string][] = [
  ['paypal', [pays, closes], 'Thank you for the purchase', 'Settlement'],
  ['paypal', [closes], '', 'Pending'],
  ['peristyle', [pays], '', 'Settlement'],
  ['dana', [pays], 'Payment Success', 'Settlement'],
  ['dana', [closes], 'Waiting for payment', 'Pending'],
];
// Each row becomes a test of its own. Titles must differ within a file, and they do by kind and
// ending: "dana", for one, is there once as paid and once as left early.
for (const [type, steps, words, status] of ends) {
  const what = steps.includes(pays) ? 'paid' : 'left early';
  test(`a payment by ${type} that is ${what} leaves the order in "${status}"`, async ({
    client,
    page,
    phone,
  }) => {
    await paidBy(client, type);
    await openOrder({ client, page, phone }, openOnline);
    await payButton(page).click();
    // The address may be fetched first, so the opening can come some time after the tap; `pays`
    // would find no call if it ran sooner.
    await expect.poll(() => phone.calls('InAppBrowser', 'openInWebView').length).toBe(1);
    for (const step of steps) await step({ phone, page });
    if (words) {
      await expect(alert(page)).toContainText(words);
      await answerAlert(page, 'OK');
    }
    await expect(badge(page)).toHaveText(status);
    // An unpaid order must offer the payment again, and a settled one must not: 1 for "Pending", 0
    // for "Settlement".
    await expect(payButton(page)).toHaveCount(status === 'Pending' ? 1 : 0);
    if (status === 'Pending') await expect(payButton(page)).toBeEnabled();
    // No spinner may stay behind, whichever way the browser was left.
    await expect(page.locator('ion-loading')).toHaveCount(0);
  });
}

// The same tries run twice: once on a page that stays open, once with reloads in between, when
// whatever the page held in memory is gone.
for (const [what, isRestarted] of [
  ['at the second try', false],
  ['after a restart', true],
] as const) {
  test(`a payment by e-wallet ${what} is taken for what it is`, async ({ client, page, phone }) => {
    const tryToPay = async (step: (there: { phone: Phone; page: Page }) => Promise<void>, words: string) => {
      // Calls add up over the whole test, so each try is measured against the count before it. The
      // four tries go from 0 to 1, 1 to 2, 2 to 3 and 3 to 4.
      const before = phone.calls('InAppBrowser', 'openInWebView').length;
      await payButton(page).click();
      await expect.poll(() => phone.calls('InAppBrowser', 'openInWebView').length).toBe(before + 1);
      await step({ phone, page });
      await expect(alert(page)).toContainText(words);
      await answerAlert(page, 'OK');
    };
    const restart = () => client.open(page, {}, `/transaction-detail/${openOnline}`);
    await paidBy(client, 'dana');
    await openOrder({ client, page, phone }, openOnline);
    await tryToPay(closes, 'Waiting for payment');
    if (isRestarted) await restart();
    await tryToPay(closes, 'Waiting for payment');
    await expect(payButton(page)).toBeEnabled();
    // From here on, closing the wallet's page brings "Order is expired" and no longer "Waiting for
    // payment". The page is still opened for it, as `tryToPay` insists on one more call.
    await client.changeOrder(openOnline, { later: { wallet_url: '' } });
    await tryToPay(closes, 'Order is expired');
    if (isRestarted) await restart();
    // An expired try isn't the end of the order: the next one opens a page again and can be paid.
    await tryToPay(pays, 'Payment Success');
    await expect(badge(page)).toHaveText('Settlement');
  });
}

test('an order that nobody has made says so, and waits for nothing', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/transaction-detail/99999');
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  // The error must also end the waiting, as no answer with an order will follow.
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
});

// Runs with the `client` fixture alone, without a phone, so the buyer signs in through the form
// and reaches the order through the menu.
previewTest('a payment page that the browser blocks opens from a button', async ({ client, page }) => {
  // As a browser does that has been told to: outside of a tap, no window opens.
  await page.addInitScript(() => {
    // Runs before the page's own scripts on each load, so the application finds only the replaced
    // `window.open`. The original is kept, bound to its window, for the calls that are let
    // through.
    const open = window.open.bind(window);
    // `window.event` is set only while an event is being handled. After waiting for the back-end
    // it is empty, so the call gets null, as from a popup blocker; a call made directly within a
    // tap still opens.
    window.open = (...about) => (window.event?.type === 'click' ? open(...about) : null);
  });
  await paidBy(client, 'paypal');
  await client.open(page, {}, '/login-1');
  await signIn(page);
  await answerAlert(page, 'OK');
  await chooseInMenu(page, 'Transaction History');
  await page.getByText(`KLB-${openOnline}`).click();
  // The first round turns the offer down with Escape, the second takes it. Turning it down must
  // leave the payment button usable.
  for (const isWanted of [false, true]) {
    await payButton(page).click();
    await expect(alert(page)).toContainText('Your browser waits for you');
    if (!isWanted) await page.keyboard.press('Escape');
    else {
      // Starts listening before the tap, since the window could open before a later listener is
      // there. It is awaited only afterwards.
      const opened = page.waitForEvent('popup');
      await answerAlert(page, 'Open');
      // The payment page must have no hold on the window of the shop that opened it.
      expect(await (await opened).evaluate(() => window.opener as unknown)).toBeNull();
    }
  }
});

/** The buyer is on the payment's page, outside of the application. */
async function payInBrowser({ client, page, phone }: { client: Client; page: Page; phone: Phone }) {
  await paidBy(client, 'stripe_payment');
  await openOrder({ client, page, phone }, openOnline);
  await payButton(page).click();
  await expect.poll(() => phone.calls('Browser', 'open').length).toBe(1);
  // The button comes back while the buyer is still outside, so the tests below start from a page
  // at rest.
  await expect(payButton(page)).toBeEnabled();
}

test('after the gateway in the browser, the order is asked how it stands', async ({
  client,
  page,
  phone,
}) => {
  await payInBrowser({ client, page, phone });
  // Changed behind the application's back: the page still shows what it loaded before.
  await client.changeOrder(openOnline, { status: 'Settlement' });
  // The event carries no result, so the new state can only come from asking the order.
  await phone.emit('Browser', 'browserFinished');
  await expect(badge(page)).toHaveText('Settlement');
  await expect(payButton(page)).toHaveCount(0);
});

test('an order that got no answer after the payment is asked for again by itself', async ({
  client,
  page,
  phone,
}) => {
  await payInBrowser({ client, page, phone });
  const asked = async () => (await client.requests('get_content')).length;
  // Opening the order has already asked for it, so the check below needs the count from before the
  // event.
  const before = await asked();
  // Set after the page has loaded; set sooner, there would be no order to pay.
  await client.change({ answers: { get_content: { status: 503 } } });
  await phone.emit('Browser', 'browserFinished');
  await expect.poll(asked).toBeGreaterThan(before);
  // As long as nobody knows whether money was paid, it must not be asked for again.
  await expect(payButton(page)).toBeDisabled();
  // Null takes the override away. Nothing is tapped after this, so the button can only come back
  // through a question that the page repeats itself.
  await client.change({ answers: { get_content: null } });
  await expect(payButton(page)).toBeEnabled();
});

test('a service’s refusal is passed on; without a word, something went wrong', async ({
  client,
  page,
  phone,
}) => {
  await paidBy(client, 'paypal');
  // The answer arrives without an address to open, and its own message is what the buyer has to
  // read.
  const answers = { paypal_create_order: { body: { payment_url: null, message: 'Closed for lunch' } } };
  await openOrder({ client, page, phone }, openOnline, { answers });
  await payButton(page).click();
  await expect(alert(page)).toContainText('Closed for lunch');
  await answerAlert(page, 'OK');
  // Now there is no message to pass on, so the general words take its place.
  await client.change({ answers: { paypal_create_order: { status: 500 } } });
  await payButton(page).click();
  await expect(alert(page)).toContainText('Something went wrong');
});

test('when an answer is lost, the order is asked before anything is offered again', async ({
  client,
  page,
  phone,
}) => {
  await openOrder({ client, page, phone }, delivered, { options: { vendor_enabled: true } });
  // The completion fails, and the question that follows it is held open. This stops the page in
  // the moment when it doesn't know how the order stands.
  await client.change({
    answers: { complete_transaction: { status: 502 }, get_content: { hold: true } },
  });
  await button(page, 'Complete').click();
  await answerAlert(page, 'OK');
  await expect(alert(page)).toContainText('Transaction is failed to be completed');
  await answerAlert(page, 'OK');
  // The failure alone must not offer the button again, because the completion may have gone
  // through.
  await expect(page.locator('ion-button', { hasText: 'Complete' })).toHaveAttribute('aria-disabled', 'true');
  // It had been accepted all the same.
  await client.changeOrder(delivered, { status: 'Completed' });
  // Lets the order be answered. Its status was changed just before, so the first answer to get
  // through already says "Completed".
  await client.change({ answers: { get_content: null } });
  await expect(badge(page)).toHaveText('Completed');
  await expect(button(page, 'Complete')).toHaveCount(0);
  // One request in all: the completion wasn't sent a second time after the lost answer.
  expect(await client.requests('complete_transaction')).toHaveLength(1);
});

test('a parcel is followed, taken in, and the order closed', async ({ client, page, phone }) => {
  await openOrder({ client, page, phone }, onItsWay, {
    options: { vendor_enabled: true, ship_time_enabled: true, canada_post_enabled: true },
  });
  await expect(page.getByText('2026-03-04 07:10 - Loaded')).toBeVisible();
  await expect(page.getByText('Item waits for the tide')).toBeVisible();

  await page.locator('ion-toggle').click();
  await page.getByLabel('Delivered By').fill('Yusra');
  // One name of two isn't enough to confirm.
  await expect(button(page, 'Confirm Delivery')).toBeDisabled();
  await page.getByLabel('Received By').fill('Sanna');
  // A double tap again; the single request counted below shows that the delivery was confirmed
  // once.
  await button(page, 'Confirm Delivery').dblclick();
  await expect(alert(page)).toContainText('Thank you for confirming the delivery!');
  // Looked for while the alert is still open: the page behind it is brought up to date without
  // waiting for the "OK".
  await expect(page.getByText('Delivery Data Information: Completed')).toBeVisible();
  await answerAlert(page, 'OK');
  expect(await client.requests('approve_user_transaction')).toHaveLength(1);

  await button(page, 'Complete').click();
  await answerAlert(page, 'OK');
  await expect(alert(page)).toContainText('Transaction has been successfully completed.');
  await answerAlert(page, 'OK');
  await expect(badge(page)).toHaveText('Completed');
  await expect(page.getByText('Yusra', { exact: true })).toBeVisible();
});

test('another way to pay counts once the order says so', async ({ client, page, phone }) => {
  const options = { payment_type: [{ manual: 'YES', vt: 'YES', cod: 'NO' }] };
  await openOrder({ client, page, phone }, openByTransfer, { options });
  // The list of choices opens as an alert, so the choice and its "OK" are looked for there and not
  // within the card.
  const choose = async (name: string) => {
    await page.locator('app-payment-type-card ion-select').click();
    await alert(page).getByText(name).click();
    await answerAlert(page, 'OK');
  };
  await button(page, 'Change Type').click();
  // An answer that arrives but says nothing of success must count as a failure.
  await client.change({ answers: { change_payment_type: { body: {} } } });
  await choose('Online Payment');
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  // The order is still paid by hand, so the page mustn't have switched on the strength of the
  // choice alone.
  await expect(button(page, 'How to Pay')).toBeVisible();

  await client.change({ answers: { change_payment_type: null } });
  // "Change Type" isn't tapped again: the card has stayed open after the failure.
  await choose('Online Payment');
  await expect(payButton(page)).toBeEnabled();
  await expect(page.getByText('Transaction Receipt')).toHaveCount(0);
});

test('a refund is asked for once', async ({ client, page, phone }) => {
  await openOrder({ client, page, phone }, settled);
  // Two taps, one refund: the count at the end must be 1.
  await button(page, 'Request Refund').dblclick();
  await expect(alert(page)).toContainText('Success request refund');
  await answerAlert(page, 'OK');
  await expect(page.locator('ion-button', { hasText: 'Refund Requested' })).toBeVisible();
  expect(await client.requests('dana_request_refund')).toHaveLength(1);
});

/**
 * What becomes of the receipt, how that is brought about, and the words of the alert. Empty words
 * stand for a photo that was never taken, where nothing needs to be said.
 */
const receipts: [string, (there: { client: Client; page: Page; phone: Phone }) => Promise<void>, string][] = [
  ['arrives', async () => undefined, 'Receipt has successfully uploaded'],
  [
    'is refused',
    async ({ page }) =>
      void page.route('/v1/update-transaction/*', (route) => route.fulfill({ json: { success: false } })),
    'Something went wrong',
  ],
  [
    'is cut off',
    async ({ page }) => void page.route('/v1/update-transaction/*', (route) => route.abort()),
    'Something went wrong',
  ],
  [
    'is never taken',
    async ({ phone }) =>
      phone.answer('Camera', 'takePhoto', new PluginError('Cancelled', 'OS-PLUG-CAMR-0006')),
    '',
  ],
];
for (const [what, happens, words] of receipts) {
  test(`a receipt that ${what} says: "${words}"`, async ({ client, page, phone }) => {
    await openOrder({ client, page, phone }, openByTransfer);
    // Comes after the order is open and before the photo, so only the sending is disturbed and not
    // the loading.
    await happens({ client, page, phone });
    await page.locator('app-order-footer').getByRole('button', { name: 'Take Photo' }).click();
    if (words) {
      await expect(alert(page)).toContainText(words);
      await answerAlert(page, 'OK');
    }
    // Only an accepted receipt leads to the list. The order is opened once more from there to see
    // that the picture is really part of it.
    if (what === 'arrives') {
      await expect(page).toHaveURL(/transaction-list/);
      await page.locator('app-record-row', { hasText: `KLB-${openByTransfer}` }).click();
      await expect(page.getByRole('img', { name: 'Transaction Receipt' })).toBeVisible();
    }
    await expect(page.getByText('Uploading...')).toHaveCount(0);
    // Whatever happened, another photo can be taken; a refused or cancelled one must not lock the
    // button.
    await expect(page.locator('app-order-footer').getByRole('button', { name: 'Take Photo' })).toBeEnabled();
  });
}

// With the shop on, an accepted receipt leads to the list, as the tests above expect. Here the
// page stays, and shows the picture itself.
test('where there is no shop, whoever sends a receipt stays with it', async ({ client, page, phone }) => {
  await openOrder({ client, page, phone }, openByTransfer, { options: { shopping_enabled: false } });
  await page.locator('app-order-footer').getByRole('button', { name: 'Take Photo' }).click();
  await answerAlert(page, 'OK');
  await expect(page.getByRole('img', { name: 'Transaction Receipt' })).toBeVisible();
  await expect(page).toHaveURL(new RegExp(`transaction-detail/${openByTransfer}`));
});

test('an order is kept for its buyer, and shown to nobody else', async ({ client, page, phone }) => {
  // Opened once with a network, as this is what leaves a copy on the device.
  await openOrder({ client, page, phone }, openOnline);
  await phone.offline();
  await client.open(page, {}, `/transaction-detail/${openOnline}`);
  await expect(page.getByText('Ember, medium roast')).toBeVisible();
  // A copy may be older than a payment.
  await expect(page.locator('ion-button', { hasText: 'Continue Payment' })).toHaveAttribute(
    'aria-disabled',
    'true',
  );
  // This order was never opened here, so there is no copy of it. The page has to keep waiting and
  // must not show the other order in its place.
  await client.open(page, {}, `/transaction-detail/${openByTransfer}`);
  await expect(page.locator('ion-progress-bar').first()).toBeVisible();
  await expect(page.getByText('Ember, medium roast')).toHaveCount(0);

  // Signing in needs the network, so it returns for a moment before it is cut again.
  await phone.online();
  await phone.signIn(client, 'yusra@kelombari.example');
  await phone.offline();
  await client.open(page, {}, `/transaction-detail/${openOnline}`);
  // Waits until the page is really there; the check for missing text would also pass on a page
  // that hasn't been drawn.
  await expect(page.locator('ion-progress-bar').first()).toBeVisible();
  await expect(page.getByText('Ember, medium roast')).toHaveCount(0);
});

test('a visitor is sent to sign in, and nothing is kept', async ({ client, page, phone }) => {
  for (const address of [`/transaction-detail/${openOnline}`, '/transaction-list']) {
    await client.open(page, {}, address);
    await expect(page).toHaveURL(/login-1/);
  }
  // Read only after both addresses have led to the sign-in page, as this check isn't repeated.
  expect([...phone.records.keys()].filter((key) => key.includes('transaction-'))).toEqual([]);
});

test('a guest finds an order by its code and e-mail, and again without a network', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page);
  await chooseInMenu(page, 'Search Transaction');
  const search = button(page, 'Search Transaction');
  await expect(search).toBeDisabled();
  // The page empties its fields when it comes: who types sooner is quicker than any user.
  await expect(page.locator('.ion-page-invisible')).toHaveCount(0);
  await page.getByLabel('Order Id').fill(`KLB-${ofGuest}`);
  // The code is right and the address isn't: the code alone must not reveal an order.
  await page.getByLabel('Email').fill('someone@boats.example');
  await search.click();
  await expect(alert(page)).toContainText('Transaction not found');
  await answerAlert(page, 'OK');

  // Keyboards add a blank to what they complete.
  await page.getByLabel('Email').fill('');
  // Typed key by key, with the blank at the end, which must not keep the order from being found.
  await page.getByLabel('Email').pressSequentially('odile@boats.example ');
  await client.change({ answers: { search_transaction: { status: 500 } } });
  await search.click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  // A failing back-end knows nothing about the order, so the page mustn't claim that there is
  // none.
  await expect(page.getByText('Transaction not found')).toHaveCount(0);

  await client.change({ answers: { search_transaction: null } });
  await search.click();
  await answerAlert(page, 'OK');
  await page.locator('app-record-row').click();
  await expect(page.getByText('Ember, medium roast')).toBeVisible();
  await expect(button(page, 'How to Pay')).toBeVisible();

  await phone.offline();
  // The guest has no account, yet the order opened from the search is kept and can be read again.
  await client.open(page, {}, `/transaction-detail/${ofGuest}`);
  await expect(page.getByText('Ember, medium roast')).toBeVisible();
});

test('the list goes on, keeps its segments apart, and is there without a network', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  const segment = (name: string) => page.locator('ion-segment-button', { hasText: name });
  const bill = { id: 4, order_id: 'PLN-4', date_created: '', status: 'processing', amount: '20000' };
  // Held open, so the test decides when the answer for this segment arrives.
  const answers = { get_ppob_transaction_list: { body: { transactions: [bill] }, hold: true } };
  await client.open(page, { options: { rajabiller_enabled: true }, answers }, '/transaction-list');
  await expect(page.locator('app-record-row').first()).toContainText('KLB-717');
  // More rows come only when the end is reached, so it scrolls and looks again until the old order
  // appears. The short timeout keeps each round brief, so the next scroll isn't held up.
  await expect(async () => {
    await page.locator('app-record-row').last().scrollIntoViewIfNeeded();
    await expect(page.getByText('KLB-701')).toBeVisible({ timeout: 500 });
  }).toPass();

  // An answer that comes when the other segment is shown again belongs to nobody.
  await segment('PPOB').click();
  // Leaves the segment while its answer is still held.
  await segment('Shop').click();
  await client.change({ answers: { get_ppob_transaction_list: { body: { transactions: [bill] } } } });
  // Without this wait, the check that the list is unchanged could pass simply because the late
  // answer wasn't there yet.
  await expect
    .poll(async () => (await client.requests('get_ppob_transaction_list'))[0].status, 'The late answer')
    .toBe(200);
  await expect(page.locator('app-record-row').first()).toContainText('KLB-717');
  await segment('PPOB').click();
  await expect(page.locator('app-record-row')).toHaveCount(1);
  // The amount comes as the text "20000" and is shown with separators and decimals.
  await expect(page.locator('app-record-row')).toContainText('Rp. 20,000.00');

  // Both segments have been shown by now, so each must have its own copy to show.
  await phone.offline();
  await client.open(page, {}, '/transaction-list');
  await expect(page.locator('app-record-row').first()).toContainText('KLB-717');
  await segment('PPOB').click();
  await expect(page.locator('app-record-row')).toHaveCount(1);
  await expect(page.locator('app-record-row')).toContainText('PLN-4');
});

test('whoever comes back to the list reads it from its top again, and finds how each order stands now', async ({
  client,
  page,
  phone,
}) => {
  const rows = page.locator('app-record-row');
  const row = rows.filter({ hasText: 'KLB-702' });
  // Reads on until the row is there and says the given words. It serves both for a row that isn't
  // loaded yet and for one that still shows its old status.
  const readOn = (words: string) =>
    expect(async () => {
      await rows.last().scrollIntoViewIfNeeded();
      await expect(row).toContainText(words, { timeout: 500 });
    }).toPass();
  // The status changes while the list is still open, and only the way to the order and back gives
  // the list a reason to ask again.
  const changeAndComeBack = async (status: string) => {
    await client.changeOrder(702, { status });
    await row.click();
    await expect(page).toHaveURL(/transaction-detail/);
    await phone.pressBack();
    await expect(rows.first()).toBeInViewport();
  };
  await phone.signIn(client);
  await client.open(page, {}, '/transaction-list');
  await readOn('KLB-702');
  await changeAndComeBack('Complained');
  // The rows loaded by reading on are dropped, and the first ten are left, so the order has to be
  // reached by scrolling again.
  await expect(rows).toHaveCount(10);
  await readOn('Complained');

  // So does whoever reads on before the answer has come.
  const { answered, release } = await keepBack(page, /\/v1\/transaction-list\//);
  await changeAndComeBack('Completed');
  // The question is on its way and its answer is held, so the rows below are surely the old ones.
  await answered;
  await row.scrollIntoViewIfNeeded();
  // The old status is right here: until the answer comes, the former rows stay and can be
  // scrolled.
  await expect(row).toContainText('Complained');
  release();
  await readOn('Completed');
  await row.scrollIntoViewIfNeeded();

  // The return of the network alone takes nobody's place.
  await phone.offline();
  // Changed while the phone is offline, so the first row can only say "Expired" after the list has
  // asked again.
  await client.changeOrder(openByTransfer, { status: 'Expired' });
  await phone.online();
  await expect(rows.first()).toContainText('Expired');
  await expect(row).toBeInViewport();
});

test('whoever has scrolled and comes back finds what has been ordered since', async ({
  client,
  page,
  phone,
}) => {
  const rows = page.locator('app-record-row');
  const row = rows.filter({ hasText: 'KLB-709' });
  // Ten more orders, 690 down to 681, to give the list something below the real ones.
  const older = Array.from({ length: 10 }, (_, index) => ({
    id: 690 - index,
    order_id: `KLB-${690 - index}`,
  }));
  // Read anew for every answer, so an order put in later turns up in the next one.
  const added: object[] = [];
  // New orders go on top and the total is cut to 20. If the back-end sends ten rows, one new order
  // leaves room for nine of the older ones, and two leave room for eight.
  await tamper<{ transactions: object[] }>(page, /\/v1\/transaction-list\//, (answer) => ({
    ...answer,
    transactions: [...added, ...answer.transactions, ...older].slice(0, 20),
  }));
  await phone.signIn(client);
  await client.open(page, {}, '/transaction-list');
  for (const id of [798, 799]) {
    await row.scrollIntoViewIfNeeded();
    await row.click();
    await expect(page).toHaveURL(/transaction-detail/);
    // Put in while the order's page is open, so the list can only learn of it on the way back.
    added.unshift({ id, order_id: `KLB-${id}` });
    await phone.pressBack();
    await expect(rows.first()).toContainText(`KLB-${id}`);
    // The place holds although one more row stands above it after the first round, and two after
    // the second.
    await expect(row).toBeInViewport();
  }
});

test('whoever comes back without a network keeps the place, also when it returns', async ({
  client,
  page,
  phone,
}) => {
  const rows = page.locator('app-record-row');
  const row = rows.filter({ hasText: 'KLB-702' });
  await phone.signIn(client);
  await client.open(page, {}, '/transaction-list');
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(row).toBeVisible({ timeout: 500 });
  }).toPass();
  await row.click();
  await expect(page).toHaveURL(/transaction-detail/);
  // Cut only once the order's page is open, so that the way back is what happens without a
  // network.
  await phone.offline();
  await phone.pressBack();
  // The order's page must be gone before the row is looked for, so the position is that of the
  // list alone.
  await expect(page.locator('app-transaction-detail')).toHaveCount(0);
  await expect(row).toBeInViewport();

  await client.changeOrder(openByTransfer, { status: 'Expired' });
  await phone.online();
  await expect(rows.first()).toContainText('Expired');
  // The refreshed first row shows that an answer came, and it must not have moved the reader.
  await expect(row).toBeInViewport();
});

test('whoever signs out in the list goes home, and leaves nothing behind', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/transaction-list');
  await expect(page.locator('app-record-row').first()).toBeVisible();
  await signOut(page);
  await expect(page.locator('app-transaction-list')).toHaveCount(0);
  await expect(page).not.toHaveURL(/login|transaction/);
  // Signing out has to remove the copies that the list left, or the next user of the device could
  // find them.
  expect([...phone.records.keys()].filter((key) => key.includes('transaction-'))).toEqual([]);
});

test('broken records leave out what can’t be read, and nothing else', async ({ client, page, phone }) => {
  // Neither the status nor the kind of payment is one that the other tests use, and the order must
  // show all the same.
  const trans_master = { id: 9, order_id: 'ODD-9', trans_status: 'Lost', payment_type: 'shells' };
  // Three ways of being unreadable: text cut off in the middle, valid JSON that is a string and no
  // address, and a list that never ends.
  const trans_meta = [
    { key: 'shipping_address', value: '{"phone":' },
    { key: 'billing_address', value: '"none"' },
    { key: 'dropshipper_info', value: '[' },
    { key: 'is_dropshipper', value: 'YES' },
  ];
  await phone.signIn(client);
  // The settings are broken too: a word where other tests give a list of payment types, and two
  // texts that can't be parsed.
  const options = {
    address_list_enabled: true,
    tax_enabled: true,
    shipper_enabled: true,
    payment_type: 'none',
    custom_transaction_fields: '{',
    share_transaction_detail_content: '[',
  };
  const answers = {
    get_content: { body: { trans_master, trans_meta, taxes_data: 'x', trans_details: null } },
  };
  await client.open(page, { options, answers }, '/transaction-detail/9');
  await expect(page.locator('app-fact-rows').first()).toContainText('ODD-9');
  // An address that can't be read leaves nothing behind, not even a label.
  await expect(page.locator('app-order-addresses')).toHaveText('');
  // Catches missing values that were turned into text or put into a sum.
  await expect(page.locator('app-transaction-detail')).not.toContainText(/NaN|undefined|null/);
});

test('the regions of both addresses are asked for once', async ({ client, page, phone }) => {
  // The list of suburbs fails, and the street and the province must still be shown for both
  // addresses.
  await openOrder({ client, page, phone }, onItsWay, {
    answers: { get_address_list_suburb: { status: 500 } },
  });
  await expect(page.getByText('Jalan Dermaga 4 - Dermaga Lama')).toHaveCount(2);
  await expect(page.getByText('Kelombari, Nusa Tenggara Timur')).toHaveCount(2);
  // Two addresses and one request: the second address uses the answer of the first.
  expect(await client.requests('get_address_list_province')).toHaveLength(1);
});

test('the invoice opens for its buyer, member or guest', async ({ client, page, phone }) => {
  await client.change({});
  await client.changeOrder(ofGuest, { status: 'Settlement' });
  await openOrder({ client, page, phone }, onItsWay);
  await button(page, 'View Invoice').click();
  await expect.poll(() => phone.calls('Browser', 'open').length).toBe(1);
  await client.open(page, {}, `/transaction-detail/${ofGuest}`);
  await button(page, 'View Invoice').click();
  await expect.poll(() => phone.calls('Browser', 'open').length).toBe(2);
  // An opened address proves little by itself, so both are fetched, and each must lead to an
  // invoice and not to a refusal.
  for (const { options } of phone.calls('Browser', 'open')) {
    expect(await (await page.request.get(String(options['url']))).text()).toContain('Invoice KLB-');
  }
});
