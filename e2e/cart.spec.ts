/*
 * Drives the shopping cart in a browser, from changing a quantity to the end of a payment. Tests
 * fill the cart, act on the page and then compare what it shows with what the phone has stored
 * (cartOn) and what the back-end received (client.orders, client.requests). Prepared answers make
 * the back-end slow, unwilling or broken. The local line and openCart keep delivery out of the
 * way, so an order can go out without a courier being chosen.
 */
import type { Page } from '@playwright/test';
import { options } from '../backend/demo/options';
import type { ApiFunction } from '../src/app/core/backend/api-urls';
import type { CartItem } from '../src/app/core/shop/cart-item';
import { alert, answerAlert } from './fixtures/alerts';
import { cartOn, checkout, goods, goodsAlone, openCart as openFullCart, plain } from './fixtures/cart';
import { select } from './fixtures/choices';
import { nextMonday } from './fixtures/days';
import { expect, test } from './fixtures/phone';
import { swipeAway } from './fixtures/swipe';

/** Goods that stay where they are */
const line: typeof goods = (id, title, price, more) =>
  goods(id, title, price, { weight: undefined, deliverable: 'NO', ...more });
/**
 * The expected sums below are built on Reef at 95,000 and Ember at 89,000, so a change to either
 * price means working them out again.
 */
const reef = line(301, 'Reef', 95_000);
const ember = line(302, 'Ember', 89_000);

/** What is in the cart is all that these tests are about. */
const openCart: typeof openFullCart = (fixtures, lines, changes = {}) =>
  openFullCart(fixtures, lines, { ...changes, options: { ...goodsAlone, ...changes.options } });

/**
 * The title is matched as a substring. Titles in one cart mustn't contain one another, or the
 * locator finds two lines and Playwright's strict mode fails the tap.
 */
const lineOf = (page: Page, title: string) => page.locator('app-cart-line', { hasText: title });
const more = (page: Page, title: string) =>
  lineOf(page, title).getByRole('button', { name: 'More', exact: true });
const less = (page: Page, title: string) =>
  lineOf(page, title).getByRole('button', { name: 'Less', exact: true });
const quantity = (page: Page, title: string) => lineOf(page, title).locator('app-quantity-stepper input');
/**
 * hasText ignores case and matches parts of words, so 'Total' finds the 'Subtotal' row as well.
 * Tests that want the total take .last(), which relies on that row coming last.
 */
const amount = (page: Page, label: string) => page.locator('app-summary-row', { hasText: label });

test('quantities and notes count at once, and are there on the next visit', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [reef, ember, line(303, 'Undertow', 76_000)], {
    options: { ...plain, tax_enabled: true },
  });
  await expect(checkout(page)).toBeEnabled();

  // An empty quantity is a moment in the middle of typing: the line stays, but nothing can be
  // ordered until a number is back. 120 × 95,000 then makes 11,400,000.
  await quantity(page, 'Reef').fill('');
  await expect(checkout(page)).toBeDisabled();
  await quantity(page, 'Reef').pressSequentially('120');
  await expect(lineOf(page, 'Reef')).toContainText('Rp. 11,400,000.00');
  await expect(checkout(page)).toBeEnabled();

  // Three taps in a row, before anything can be drawn
  await more(page, 'Ember').evaluate((button: HTMLElement) => {
    for (let taps = 0; taps < 3; taps++) button.click();
  });
  await expect(quantity(page, 'Ember')).toHaveValue('4');
  // Ember stands at 1 + 3 = 4 here. The 1 typed after the tap replaces that 4, while the 6 typed
  // after the field lost and regained its focus goes behind the 1. Replacing again would leave 6,
  // and appending from the start 416.
  await quantity(page, 'Ember').tap();
  await page.keyboard.type('1');
  // As an overlay does that comes and goes
  await quantity(page, 'Ember').evaluate((field: HTMLElement) => {
    field.blur();
    field.focus();
  });
  await page.keyboard.type('6');
  await expect(quantity(page, 'Ember')).toHaveValue('16');
  await lineOf(page, 'Ember').getByPlaceholder('Insert note here').fill('For the boat');
  await swipeAway(lineOf(page, 'Undertow'), 'Remove');
  await expect(lineOf(page, 'Undertow')).toHaveCount(0);
  // Takes Reef from 120 to 119. The poll leaves time for the cart to be stored, and since
  // toMatchObject also compares the length of a list, two entries prove that Undertow is gone from
  // storage.
  await less(page, 'Reef').click();
  await expect
    .poll(() => cartOn(phone))
    .toMatchObject([
      { id: 301, qty: 119 },
      { id: 302, qty: 16, product_notes: 'For the boat' },
    ]);

  await client.open(page);
  await page.getByRole('link', { name: 'Shopping cart' }).click();
  await expect(quantity(page, 'Ember')).toHaveValue('16');
  await expect(lineOf(page, 'Ember').getByPlaceholder('Insert note here')).toHaveValue('For the boat');
});

test('a visit asks each question once, and the next one asks anew', async ({ client, page, phone }) => {
  await openFullCart({ client, page, phone }, [reef]);
  const questions: ApiFunction[] = [
    'calculate_tax',
    'check_membership_group_discount',
    'check_membership_group_point',
    'check_user_group_point_conversion',
  ];
  // Gives the number of requests for each question in the order of the list above, so a question
  // that is repeated shows up at its own position.
  const asked = async () => {
    const requests = await client.requests();
    return questions.map((name) => requests.filter((request) => request.function === name).length);
  };
  await expect.poll(asked).toEqual([1, 1, 1, 1]);
  await page.getByRole('button', { name: 'Change Address' }).click();
  await expect(page.getByRole('radio', { name: 'Home' })).toBeChecked();
  // Looking at the addresses must leave the counts at one; returning to the cart is what begins a
  // new visit and takes them to two.
  expect(await asked()).toEqual([1, 1, 1, 1]);
  await phone.pressBack();
  await expect.poll(asked).toEqual([2, 2, 2, 2]);
});

test('a promo code is refused, accepted, checked again with every change, and cancelled', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [reef, ember], { options: plain });
  const code = page.getByPlaceholder('Input Promo Code');
  const use = page.getByRole('button', { name: 'Use' });
  await expect(use).toBeDisabled();
  await code.fill('monsoon');
  await use.click();
  await expect(alert(page)).toContainText('The Promo Code Already Expired');
  await answerAlert(page, 'OK');
  // A refused code stays in the field, where it can be corrected, and takes nothing off the price.
  await expect(code).toHaveValue('monsoon');
  await expect(amount(page, 'Promo')).toHaveCount(0);

  await more(page, 'Reef').click();
  await code.fill('kopi25');
  await use.click();
  await expect(alert(page)).toContainText('Thank you for the big bag.');
  await answerAlert(page, 'OK');
  await expect(amount(page, 'Promo')).toContainText('- Rp. 25,000.00');
  // Two Reefs and an Ember make 279,000, and the code takes off 25,000.
  await expect(amount(page, 'Subtotal')).toContainText('Rp. 254,000.00');

  // While the code is checked again, nothing can be ordered at a price that may not hold.
  await client.change({ answers: { post_check_voucher: { hold: true } } });
  await less(page, 'Reef').click();
  // One Reef less brings the goods to 184,000. While the check is held the old 25,000 still
  // counts, which gives 159,000, but checkout is closed. The answer then says that the order is
  // too small for the code, and the full 184,000 is due.
  await expect(amount(page, 'Subtotal')).toContainText('Rp. 159,000.00');
  await expect(checkout(page)).toBeDisabled();
  await client.change({ answers: { post_check_voucher: null } });
  await expect(alert(page)).toContainText("You haven't reached the minimum order for this promo");
  await answerAlert(page, 'OK');
  await expect(amount(page, 'Subtotal')).toContainText('Rp. 184,000.00');
  await expect(checkout(page)).toBeEnabled();

  // Accepted in mixed case too. A tenth of 184,000 is 18,400, which leaves 165,600; cancelling
  // empties the field and restores the price.
  await code.fill('LowTide');
  await use.click();
  await answerAlert(page, 'OK');
  await expect(amount(page, 'Subtotal')).toContainText('Rp. 165,600.00');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(code).toHaveValue('');
  await expect(amount(page, 'Subtotal')).toContainText('Rp. 184,000.00');
});

test('the next visit begins without a tip, and asks whether the promo code still holds', async ({
  client,
  page,
  phone,
}) => {
  const vendor = { vendor_list_id: 14, name: 'The roastery', image: '' };
  await openCart({ client, page, phone }, [{ ...reef, vendor, visible_vendor: 'YES' }], {
    options: { ...plain, vendor_enabled: true },
  });
  await page.locator('app-tip-card ion-select').click();
  await alert(page).getByText('10000').click();
  await answerAlert(page, 'OK');
  await page.getByPlaceholder('Input Promo Code').fill('LOWTIDE');
  await page.getByRole('button', { name: 'Use' }).click();
  await answerAlert(page, 'OK');
  // 95,000 + 10,000 tip − 9,500 discount = 95,500. The tenth is taken from the goods alone; with
  // the tip included it would be 10,500, and the total 94,500.
  await expect(amount(page, 'Total').last()).toContainText('Rp. 95,500.00');

  // Whoever only looks in at the vendor's finds everything as it was.
  await page.getByText('The roastery').click();
  await expect(page).toHaveURL(/vendor-product-list/);
  await phone.pressBack();
  await expect(amount(page, 'Tip')).toBeVisible();
  await expect(amount(page, 'Total').last()).toContainText('Rp. 95,500.00');

  // Held before the app is opened again, so that the state in between can be seen: 95,000 with
  // neither tip nor discount, and checkout closed. Once the code is confirmed the total is 85,500,
  // and unlike after a tap on Use, no alert appears.
  await client.change({ answers: { post_check_voucher: { hold: true } } });
  await client.open(page);
  await page.getByRole('link', { name: 'Shopping cart' }).click();
  await expect(amount(page, 'Total').last()).toContainText('Rp. 95,000.00');
  await expect(checkout(page)).toBeDisabled();
  await client.change({ answers: { post_check_voucher: null } });
  await expect(amount(page, 'Total').last()).toContainText('Rp. 85,500.00');
  await expect(checkout(page)).toBeEnabled();
  await expect(alert(page)).toHaveCount(0);
});

test('a promo code of an earlier visit that can’t be checked can be given up', async ({
  client,
  page,
  phone,
}) => {
  // Stored before the cart opens, as an earlier visit would have left it. With its check failing,
  // checkout shows an error instead of ordering; after Cancel the same tap succeeds although the
  // check would still fail.
  phone.store('voucher', { id: 1, code: 'LOWTIDE', value: 9500 });
  const answers = { post_check_voucher: { status: 503 } };
  await openCart({ client, page, phone }, [reef], { options: plain, answers });
  await checkout(page).click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  await expect(page.getByText('Is Available')).toHaveCount(0);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
});

test('what is shown is ordered, once, and costs the same everywhere', async ({ client, page, phone }) => {
  // Twelve bags reach the tier that starts at 10 and has no upper end. Next to them are a plain
  // price with points and a room for two nights, and the back-end must arrive at the page's total
  // for all of it.
  const tiers = [{ min_qty: 10, max_qty: null, unit_price: 39_000 }];
  const lines = [
    { ...reef, qty: 3, product_point: 9 },
    line(325, 'Tote bag', 45_000, { qty: 12, wholesale_prices: tiers, default_unit_price: 45_000 }),
    line(141, 'The lagoon room', 1_380_000, {
      is_hotel: 'YES',
      quantityVisible: 'NO',
      qty: 1,
      night_of_stay: 2,
      hotel_room_date: nextMonday,
    }),
  ];
  await openCart({ client, page, phone }, lines);
  await page.locator('app-tip-card ion-select').click();
  await alert(page).getByText('Custom Amount').click();
  await answerAlert(page, 'OK');
  await page.getByRole('spinbutton', { name: 'Custom Amount' }).fill('12345.678');
  await page.getByPlaceholder('Input Promo Code').fill('LOWTIDE');
  await page.getByRole('button', { name: 'Use' }).click();
  await answerAlert(page, 'OK');

  await expect(checkout(page)).toBeEnabled();
  // Read once checkout is enabled, because before that the price may still change. The double
  // click that follows must lead to a single order at exactly this price.
  const shown = await page.locator('app-buy-bar .title').textContent();
  await expect(amount(page, 'Total').last()).toContainText(shown!);
  await checkout(page).dblclick();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  await expect(page.getByText('Your shopping cart is empty')).toBeVisible();
  expect(cartOn(phone)).toEqual([]);

  const orders = await client.orders();
  expect(orders).toHaveLength(1);
  // The minimum of two decimals keeps the zeros that the page shows, as in 200,000.00. The tip is
  // sent as text: 12345.678 becomes '12,345.68'.
  expect(shown).toBe(`Rp. ${orders[0].total.toLocaleString('en', { minimumFractionDigits: 2 })}`);
  expect(orders[0].body).toMatchObject({
    product_ids: '301,325,141',
    qtys: '3,12,1',
    name: 'Sanna Ekberg',
    payment_type: 'manual',
    delivery_price: 0,
    tip: '12,345.68',
  });
  await answerAlert(page, 'Pay Now');
  await expect(page.getByText('Your shopping cart is empty')).toBeVisible();
});

test('what is typed is ordered, and half a cent of discount is a whole one everywhere', async ({
  client,
  page,
  phone,
}) => {
  // The price is set in the cart line and in the post, so that page and back-end both reckon with
  // 0.10.
  await openCart({ client, page, phone }, [line(301, 'Reef', 0.1)], {
    options: { tax_enabled: false },
    posts: { 301: { meta: { price: 0.1 } } },
  });
  await expect(checkout(page)).toBeEnabled();
  await quantity(page, 'Reef').fill('10.5');
  await expect(lineOf(page, 'Reef')).toContainText('Rp. 0.10 X 11 item(s)');
  // 5 % of 1.10
  await expect(amount(page, 'Membership Discount')).toContainText('- Rp. 0.06');
  // 10.5 became 11 pieces, or 1.10. The discount of 0.055 is rounded up to 0.06, which leaves
  // 1.04; if one side rounded it down to 0.05, that side would arrive at 1.05.
  await expect(amount(page, 'Subtotal')).toContainText('Rp. 1.04');
  await expect(amount(page, 'Total').last()).toContainText('Rp. 1.04');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ total, body }] = await client.orders();
  expect([total, body.qtys, body.membership_group_discount]).toEqual([1.04, '11', 0.06]);
});

test('a school sells on its own terms', async ({ client, page, phone }) => {
  const names = (name: string) => [{ username: { field_name: name }, email: { field_name: 'Email' } }];
  // Both sets of fields are supplied, so finding the label 'Parent' proves that the school's were
  // taken. Reef with its sku is enough for that, even beside Ember, and the order goes to company
  // 77.
  await openCart({ client, page, phone }, [{ ...reef, sku: 'ZAMSCH-1' }, ember], {
    options: {
      school_enabled: true,
      school_company_id: 77,
      school_shopping_tnc: '<p>Only for pupils</p>',
      default_transaction_fields: names('Name'),
      school_default_transaction_fields: names('Parent'),
    },
  });
  await page.getByText('Terms and Conditions').click();
  await expect(page.locator('app-shopping-tnc')).toContainText('Only for pupils');
  await page.locator('app-shopping-tnc').getByText('Terms and Conditions').click();
  await expect(page.locator('app-shopping-tnc')).toHaveCount(0);
  await page.getByLabel('Parent').fill('Odile');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ path }] = await client.requests('post_transaction');
  expect(path).toContain('/companies/77/');
});

/**
 * A row holds the words for the test's title, the fields added to the refusal, and what the alert
 * must say. An empty object leaves just success: false, which gets the general message.
 */
const refusals: [string, object, RegExp][] = [
  ['a time that is over', { time_has_passed: true, product_service: 'Haircut' }, /has passed.*"Haircut"/],
  ['its own words', { message: 'The shop is closed' }, /Error Checkout.*The shop is closed/],
  ['nothing at all', {}, /Something went wrong/],
];
for (const [reason, answer, words] of refusals) {
  test(`an order that is refused with ${reason} stays in the cart`, async ({ client, page, phone }) => {
    const answers = { post_transaction: { body: { success: false, ...answer } } };
    await openCart({ client, page, phone }, [reef], { answers });
    await checkout(page).click();
    await expect(alert(page)).toContainText(words);
    await answerAlert(page, 'OK');
    // After a refusal the buyer must be able to try again: no overlay is left, checkout is open
    // and the quantity is untouched.
    await expect(page.locator('ion-loading')).toHaveCount(0);
    await expect(checkout(page)).toBeEnabled();
    await expect(quantity(page, 'Reef')).toHaveValue('1');
  });
}

test('what is sold out is taken out on request', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef, line(303, 'Undertow', 76_000)]);
  await checkout(page).click();
  await expect(alert(page)).toContainText('Unavailable items:\n- Undertow, dark roast');
  await answerAlert(page, 'Remove');
  await expect(lineOf(page, 'Undertow')).toHaveCount(0);
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
});

test('goods of several companies can’t become one order', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef, line(304, 'Dripper', 240_000)], {
    options: { multi_vendor_enabled: true },
  });
  await checkout(page).click();
  await expect(alert(page)).toContainText('These come from several sellers.');
  await answerAlert(page, 'OK');
  // Unlike goods that are sold out, which are removed one by one, a mixture of sellers empties the
  // whole cart once the message is confirmed.
  await expect(page.getByText('Your shopping cart is empty')).toBeVisible();
  expect(await client.orders()).toEqual([]);
});

const endings: [string, string][] = [
  ['Pay now', 'Payment Success!'],
  ['Pay later', 'Payment Pending'],
  ['Let it fail', 'Payment Error'],
  ['Close', 'Payment Unfinished'],
];
/**
 * Switches manual payment off and vt on, so that Pay Now opens the payment dialog.
 */
const online = { payment_type: [{ manual: 'NO', vt: 'YES' }] };
for (const [choice, title] of endings) {
  test(`a payment that ends with "${choice}" is called "${title}"`, async ({ client, page, phone }) => {
    await openCart({ client, page, phone }, [reef], { options: online });
    await checkout(page).click();
    await answerAlert(page, 'Pay Now');
    await page.getByRole('dialog', { name: 'Payment' }).getByRole('button', { name: choice }).click();
    await expect(alert(page)).toContainText(title);
  });
}

test('a payment without a token has failed', async ({ client, page, phone }) => {
  const answers = { post_midtrans_token: { status: 500 } };
  await openCart({ client, page, phone }, [reef], { options: online, answers });
  await checkout(page).click();
  await answerAlert(page, 'Pay Now');
  await expect(alert(page)).toContainText('Payment Error');
  await expect(page.locator('ion-loading')).toHaveCount(0);
});

test('without a network the totals stay, nothing is ordered, and the cart is kept', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [reef]);
  await expect(checkout(page)).toBeEnabled();
  await phone.offline();
  await more(page, 'Reef').click();
  // The line's sum, 2 × 95,000, needs no network. The failed checkout that follows must leave the
  // quantity of 2 in storage.
  await expect(lineOf(page, 'Reef')).toContainText('Rp. 190,000.00');
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  await checkout(page).click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  expect(cartOn(phone)).toMatchObject([{ id: 301, qty: 2 }]);

  await phone.online();
  // This tax belongs to two Reefs, so the quantity that was changed offline is reckoned with as
  // soon as the network is back, without another tap.
  await expect(amount(page, 'Sales tax')).toContainText('Rp. 18,050.00');
});

test('a guest orders without an account', async ({ client, page, phone }) => {
  phone.store('shopping_cart', []);
  await client.open(page, {
    app: { home_id: 301, home_template: 'product-detail-1' },
    options: goodsAlone,
  });
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: /^add to cart$/i }).click();
  await answerAlert(page, 'Check Out');
  await page.getByRole('button', { name: 'Guest Checkout' }).click();
  await expect(checkout(page)).toBeDisabled();
  await page.getByLabel('Your name').fill('Odile');
  await page.getByLabel('Your e-mail').fill('odile@boats.example');
  await checkout(page).click();
  await answerAlert(page, 'Pay Now');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({ name: 'Odile', email: 'odile@boats.example', is_guest_user_checkout: 'YES' });
  await expect.poll(() => phone.records.has('guest_user')).toBe(false);
});

test('broken options and records count as absent', async ({ client, page, phone }) => {
  phone.store('voucher', 'LOWTIDE');
  // Hides the imported demo options within this test. The values are JSON that breaks off, a bare
  // word and an object where other tests pass a list. Because plain is spread after them, a key
  // that it also sets would win.
  const options = { tip_value: '[{"value":', payment_type: 'manual', default_transaction_fields: '{}' };
  const broken = { id: 5, title: 'Mystery', image: '', price: 'ask', qty: null } as unknown as CartItem;
  await openCart({ client, page, phone }, [broken, { id: 6, title: 'To Makassar', image: '' }, reef], {
    options: { ...options, ...plain },
  });
  // Of the three lines just Reef has a price that is a number, so the total is its 95,000 and the
  // other two add nothing.
  await expect(amount(page, 'Total').last()).toContainText('Rp. 95,000.00');
  await expect(checkout(page)).toBeEnabled();
  await expect(page.locator('app-shopping-cart')).not.toContainText(/NaN|undefined|null/);
});

test('a client without a single option sells what is in the cart', async ({ client, page, phone }) => {
  // Takes its keys from the demo options, so an option added there is absent here without further
  // work. The cart is stored by hand because openCart would set the goodsAlone options.
  const none = Object.fromEntries(Object.keys(options).map((option) => [option, null]));
  phone.store('shopping_cart', [reef]);
  await phone.signIn(client);
  await client.open(page, { options: none }, '/shopping-cart');
  await more(page, 'Reef').click();
  await expect(amount(page, 'Total').last()).toContainText('190,000.00');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({ qtys: '2', payment_type: 'manual', delivery_service: 'no_service' });
});

test('an option that is sent as an empty text has not been set', async ({ client, page, phone }) => {
  // Reef brings in the school's terms, but an empty school_payment_type must not hide the general
  // payment_type: vt stays in force and is what the order carries.
  await openCart({ client, page, phone }, [{ ...reef, sku: 'ZAMSCH-1' }], {
    options: { ...online, address_list_enabled: '', school_enabled: true, school_payment_type: '' },
  });
  await expect(select(page, 'Payment Type')).toContainText('Online Payment');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  expect((await client.orders())[0].body.payment_type).toBe('vt');
});
