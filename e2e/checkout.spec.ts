/*
 * Drives the checkout in a browser: couriers and their prices, addresses, ways to pay, the guest's
 * form and the client's own questions. Tests open a cart with prepared options and answers, make
 * choices, watch whether checkout is open, and in many cases read the order that the back-end
 * received. client.change alters the back-end while the page is open, so an answer can be held,
 * broken or repaired between two taps. Counting the requests for rates tells a list that is used
 * again from one that is asked for anew.
 */
import type { Page } from '@playwright/test';
import type { ApiFunction } from '../src/app/core/backend/api-urls';
import { alert, answerAlert } from './fixtures/alerts';
import { checkout, goodsAlone, openCart, plain, reef, typeGuestAddress } from './fixtures/cart';
import { choose, field, pick, select } from './fixtures/choices';
import { expect, test, type Phone } from './fixtures/phone';

/**
 * The sum to pay stands in the buy bar, the courier's part of it in app-delivery-price. When the
 * latter has a count of 0, no price for a delivery is in force.
 */
const total = (page: Page) => page.locator('app-buy-bar .title');
const price = (page: Page) => page.locator('app-delivery-price');

test('a price belongs to its service and its parcel, and is ordered as shown', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [reef], { options: plain });
  // Lists the weight sent with each request for rates. Its length says how often the courier was
  // asked, its values for which parcel: 0.25 for one Reef, 0.5 for two.
  const asked = async () =>
    (await client.requests('get_shipper_delivery_rates')).map(({ query }) => query.wt);
  await expect(checkout(page)).toBeDisabled();
  await choose(page, 'Delivery Service', 'Tern Post');
  await expect(price(page)).toHaveText('Rp. 16,800.00');
  await expect(total(page)).toHaveText('Rp. 111,800.00');
  await expect(checkout(page)).toBeEnabled();
  expect(await asked()).toEqual(['0.25']);

  // A heavier parcel: from the tap on, nothing is left of the old price.
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await expect(price(page)).toHaveCount(0);
  await expect(total(page)).toHaveText('Rp. 190,000.00');
  await expect(checkout(page)).toBeDisabled();
  // Domestic stays selected; just the service and its price are dropped, since 16,800 was the
  // price of the lighter parcel. Overnight then adds 38,500 to 190,000.
  await expect(select(page, 'Select Delivery')).toContainText('Domestic');
  await choose(page, 'Delivery Service', 'Selat Kilat - Overnight');
  await expect(total(page)).toHaveText('Rp. 228,500.00');
  expect(await asked()).toEqual(['0.25', '0.5']);

  // Picking up costs nothing, but checkout waits for a branch. On the way back to Domestic no
  // service is chosen any more, yet the rates for 0.5 still hold, so the courier isn't asked a
  // third time.
  await choose(page, 'Select Delivery', 'Pick Up');
  await expect(total(page)).toHaveText('Rp. 190,000.00');
  await expect(checkout(page)).toBeDisabled();
  await choose(page, 'Select Delivery', 'Domestic');
  await expect(price(page)).toHaveCount(0);
  await choose(page, 'Delivery Service', 'Our own boat - Thursday boat');
  expect(await asked()).toHaveLength(2);
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [order] = await client.orders();
  // 190,000 for two Reefs and 10,000 for the boat. The body has to name the rate that was chosen
  // last, with nothing left of Tern Post or Overnight.
  expect(order.total).toBe(200_000);
  expect(order.body).toMatchObject({
    delivery_service: 'domestic',
    delivery_courier: 'Thursday boat',
    delivery_method: 'Our own boat',
    delivery_price: 10_000,
    delivery_min_day: 1,
    delivery_max_day: 7,
    delivery_shipper_rate_id: 71,
    delivery_shipper_destination_name: 'Dermaga Lama',
    shipping_address_id: 901,
    billing_address_id: 902,
    _delivery_subdistrict: 'Pelabuhan',
  });
});

/** Of a shop that has none of all this to give */
const sideQuestions: ApiFunction[] = [
  'get_products_vendor_id',
  'post_check_voucher',
  'check_membership_group_discount',
  'calculate_tax',
  'check_free_delivery_by_cart_amount',
];
// One answer is an error status, the other an empty body. Both must have the same outcome, and are
// prepared for all the side questions at once.
for (const [answer, prepared] of [
  ['refuses', { status: 404 }],
  ['has no words for', { body: '' }],
] as const) {
  test(`what the back-end ${answer} is none, and holds no order up`, async ({ client, page, phone }) => {
    // The code can't be confirmed, so it is reported and its 9,500 doesn't count: 95,000 + 16,800
    // = 111,800. With groups and taxes empty, the back-end has no discount or tax to reckon with
    // either, and the order is accepted.
    phone.store('voucher', { id: 1, code: 'LOWTIDE', value: 9500 });
    await openCart({ client, page, phone }, [reef], {
      options: {
        custom_transaction_fields: [],
        feature_minimum_order_amount_enabled: true,
        vendor_enabled: true,
      },
      groups: [],
      taxes: [],
      answers: Object.fromEntries(sideQuestions.map((question) => [question, prepared])),
    });
    await expect(alert(page)).toContainText('Invalid promo Code');
    await answerAlert(page, 'OK');
    await choose(page, 'Delivery Service', 'Tern Post');
    await expect(total(page)).toHaveText('Rp. 111,800.00');
    await checkout(page).click();
    await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  });
}

test('without an address book the courier asks where the goods go', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef], { options: { ...plain, address_list_enabled: false } });
  // The order matters: a list offers the places within the one picked before it, so the picks go
  // from the province down.
  await pick(page, 'Province', 'Bali');
  await pick(page, 'City', 'Gianyar');
  await pick(page, 'Suburb', 'Ubud');
  await pick(page, 'Area', 'Petulu');
  await choose(page, 'Delivery Service', 'Tern Post');
  await expect(page.locator('app-delivery-card')).toContainText('Petulu, Ubud, Gianyar, Bali');
  await expect(checkout(page)).toBeEnabled();

  // Another city has other suburbs.
  await pick(page, 'City', 'Denpasar');
  // A new city takes everything below it along: area, service and price. The total falls to 95,000
  // and checkout closes, because a rate for Ubud must not be ordered for Denpasar.
  await expect(page.getByRole('button', { name: /^Area:/ })).toHaveCount(0);
  await expect(field(page, 'Delivery Service')).toHaveCount(0);
  await expect(total(page)).toHaveText('Rp. 95,000.00');
  await expect(checkout(page)).toBeDisabled();
  await pick(page, 'Suburb', 'Denpasar Selatan');
  await pick(page, 'Area', 'Sanur');
  await choose(page, 'Delivery Service', 'Tern Post');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  // Without an address book there is no id to send, so the places travel by name.
  expect(body).toMatchObject({
    _delivery_city: 'Denpasar',
    _delivery_area: 'Sanur',
    shipping_address_id: '',
  });
});

test('whoever pays on delivery comes for the goods', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef], { options: plain });
  await choose(page, 'Delivery Service', 'Tern Post');
  await choose(page, 'Payment Type', 'Cash on Delivery');
  // The way to pay overrides a delivery that was already chosen: Domestic gives way to Pick Up,
  // and the 16,800 falls away. Checkout stays closed until a branch has been confirmed.
  await expect(select(page, 'Select Delivery')).toContainText('Pick Up');
  await expect(total(page)).toHaveText('Rp. 95,000.00');
  await expect(checkout(page)).toBeDisabled();

  const branches = page.locator('app-takeaway-address');
  await page.getByRole('button', { name: 'Choose Pick-Up Branch' }).click();
  await branches.getByText('The roastery').click();
  await branches.getByRole('button', { name: 'Confirm Selection' }).click();
  await expect(page.locator('app-delivery-card')).toContainText('Jalan Dermaga 1, Kelombari');
  await expect(checkout(page)).toBeEnabled();

  // The earlier branch is marked, and stays when the window is only closed.
  await page.getByRole('button', { name: 'Choose Pick-Up Branch' }).click();
  await expect(branches.getByRole('radio', { name: 'The roastery' })).toBeChecked();
  // A tap in the window is provisional until it is confirmed, so Cancel leaves The roastery in
  // place. The quantity is then changed to show that a branch, unlike a courier's price, survives
  // another parcel.
  await branches.getByText('Warung Sudut').click();
  await branches.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await expect(page.locator('app-delivery-card')).toContainText('The roastery');

  // Changing to Bank Transfer brings Domestic back and forgets the branch. Cash on Delivery
  // therefore needs a new one, and the order must carry the kiosk's id 82.
  await choose(page, 'Payment Type', 'Bank Transfer');
  await expect(select(page, 'Select Delivery')).toContainText('Domestic');
  await choose(page, 'Payment Type', 'Cash on Delivery');
  await expect(page.locator('app-delivery-card')).toHaveCount(0);
  await page.getByRole('button', { name: 'Choose Pick-Up Branch' }).click();
  await branches.getByText('The kiosk at the jetty').click();
  await branches.getByRole('button', { name: 'Confirm Selection' }).click();
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({
    payment_type: 'cod',
    delivery_service: 'pickup',
    delivery_price: 0,
    delivery_courier: '-',
    pick_up_delivery_id: 82,
    pick_up_delivery_branch_name: 'The kiosk at the jetty',
  });
});

test('a courier that doesn’t answer is told of once, and asked again on request', async ({
  client,
  page,
  phone,
}) => {
  // Two kinds of failure follow each other: an error status leads to an alert at once, while an
  // answer without any rates leads to a toast when the field is tapped.
  const answers = { get_shipper_delivery_rates: { status: 500 } };
  await openCart({ client, page, phone }, [reef], { options: plain, answers });
  await expect(alert(page)).toContainText('Delivery unavailable please try again or use other option');
  await answerAlert(page, 'OK');
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  await client.change({ answers: { get_shipper_delivery_rates: { body: {} } } });
  await field(page, 'Delivery Service').click();
  await expect(page.locator('ion-toast')).toContainText('No delivery service is found');
  await expect(checkout(page)).toBeDisabled();

  await client.change({ answers: { get_shipper_delivery_rates: null } });
  // Another piece makes another parcel, so the rates are asked for again, this time with the
  // prepared answer lifted.
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await choose(page, 'Delivery Service', 'Tern Post');
  await expect(checkout(page)).toBeEnabled();
});

test('a buyer who comes from a product sees that no courier delivers', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // Starts at the product and reaches the cart through the alert's Check Out. A ratio of 1 demands
  // that an element is visible as a whole, so the notice and the checkout button have to fit on
  // the screen together.
  await client.open(
    page,
    {
      options: plain,
      answers: { get_shipper_delivery_rates: { body: { shipper: { success: false } } } },
    },
    '/product-detail-1/301',
  );
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: 'Add to Cart' }).click();
  await answerAlert(page, 'Check Out');
  await expect(page.getByText('No delivery service is found')).toBeInViewport({ ratio: 1 });
  await expect(checkout(page)).toBeInViewport({ ratio: 1 });
});

test('a courier whose price got lost is asked again when it is chosen again', async ({
  client,
  page,
  phone,
}) => {
  const answers = { get_shipper_delivery_rates: { status: 500 } };
  await openCart({ client, page, phone }, [reef], { options: plain, answers });
  await expect(alert(page)).toContainText('Delivery unavailable');
  await answerAlert(page, 'OK');
  await choose(page, 'Select Delivery', 'Pick Up');
  // Repaired while Pick Up is selected, so that the return to Domestic is what fetches the rates
  // that were lost.
  await client.change({ answers: { get_shipper_delivery_rates: null } });
  await choose(page, 'Select Delivery', 'Domestic');
  await choose(page, 'Delivery Service', 'Tern Post');
  await expect(checkout(page)).toBeEnabled();
});

/** Each brings the buyer back to a courier that had nothing to offer. */
const waysBack: Record<string, (page: Page, phone: Phone) => Promise<void>> = {
  'it is chosen again': async (page) => {
    await choose(page, 'Select Delivery', 'Pick Up');
    await choose(page, 'Select Delivery', 'Domestic');
  },
  'its field is tapped': (page) => field(page, 'Delivery Service').click(),
  'the network is back': async (_, phone) => {
    // Nothing is tapped here: the return of the network has to be reason enough to ask again.
    await phone.offline();
    await phone.online();
  },
};
for (const [what, comeBack] of Object.entries(waysBack)) {
  test(`a courier without any price is asked anew when ${what}, and not before`, async ({
    client,
    page,
    phone,
  }) => {
    // This is an answer that offers nothing rather than a failure, which is why a toast is
    // expected and not the alert about an unavailable delivery.
    const answers = { get_shipper_delivery_rates: { body: { shipper: { success: false } } } };
    await openCart({ client, page, phone }, [reef], { options: plain, answers });
    await expect(page.locator('ion-toast')).toContainText('No delivery service is found');
    await expect(checkout(page)).toBeDisabled();
    await client.change({ answers: { get_shipper_delivery_rates: null } });
    await comeBack(page, phone);
    await choose(page, 'Delivery Service', 'Tern Post');
    await expect(checkout(page)).toBeEnabled();
    // One request belongs to the opening of the cart and one to comeBack. A third would mean that
    // the page asked in between, or once more when the service was chosen although its price was
    // there.
    expect(await client.requests('get_shipper_delivery_rates')).toHaveLength(2);
  });
}

test('a list without any place is asked for anew when it is opened', async ({ client, page, phone }) => {
  const answers = { get_rajaongkir_provinces: { body: { rajaongkir: { results: [] } } } };
  await openCart({ client, page, phone }, [reef], { options: plain, answers });
  await choose(page, 'Select Delivery', 'TIKI');
  // The first request must be over before its answer is changed. The poll sees that it was sent,
  // and the missing progress bar that nothing is loading any more. Opening Province sends the
  // second request, and picking a city adds none.
  await expect.poll(() => client.requests('get_rajaongkir_provinces')).toHaveLength(1);
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  await expect(checkout(page)).toBeDisabled();
  await client.change({ answers: { get_rajaongkir_provinces: null } });
  await pick(page, 'Province', 'Bali');
  await pick(page, 'City', 'Denpasar');
  expect(await client.requests('get_rajaongkir_provinces')).toHaveLength(2);
});

test('ways to pay that got lost are there once the field is opened again', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [reef], {
    options: { ...plain, ...goodsAlone, order_payment_type: 'YES' },
    answers: { get_order_payment_type: { status: 500 } },
  });
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  // The list is JSON text inside the JSON body, hence a stringify of its own. The answer is
  // repaired before the field is opened, because it is the opening that fetches the list again.
  const data = JSON.stringify([{ code: 'manual' }, { code: 'paypal' }]);
  await client.change({ answers: { get_order_payment_type: { body: { success: true, data } } } });
  await choose(page, 'Payment Type', 'Paypal');
  await expect(checkout(page)).toBeEnabled();
});

test('each time that a loyalty programme is to pay, its balance is looked up', async ({
  client,
  page,
  phone,
}) => {
  phone.store('shopping_cart', [reef]);
  await phone.signIn(client, 'yusra@kelombari.example');
  const options = {
    ...plain,
    ...goodsAlone,
    payment_type: [{ manual: 'YES', loyalty: 'YES' }],
    loyalty_integration_active: true,
    loyalty_app_integration_apps_loyalty: 'Lantern',
  };
  await client.open(page, { options });
  await page.getByRole('link', { name: 'Shopping cart' }).click();
  const balance = page.locator('app-loyalty-card').first();
  await choose(page, 'Payment Type', 'Pay with Lantern');
  await expect(balance).toContainText('balance is not enough');

  // 142,500 is enough for a Reef at 95,000. The change alone doesn't reach the card: Bank Transfer
  // is chosen in between so that choosing the programme again makes the page look up its balance
  // anew.
  const body = { points: { loyalty_balance: 142_500 } };
  await client.change({ answers: { post_reload_membership_point: { body } } });
  await choose(page, 'Payment Type', 'Bank Transfer');
  await choose(page, 'Payment Type', 'Pay with Lantern');
  await expect(balance).toContainText('142500');
  await expect(balance).not.toContainText('not enough');
});

test('without a network the choice stays, and what can’t be asked says so', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [reef], { options: plain });
  await choose(page, 'Delivery Service', 'Tern Post');
  await phone.offline();
  // The parcel is still the same, so its price holds without a network. One more Reef needs a new
  // price that can't be asked for, which leads to the alert; back online, Tern Post costs 18,500
  // for two instead of 16,800 for one.
  await expect(price(page)).toHaveText('Rp. 16,800.00');
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await expect(alert(page)).toContainText('Delivery unavailable');
  await answerAlert(page, 'OK');
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  await expect(page.locator('app-shopping-cart app-address-card')).toContainText('Jalan Dermaga 4');

  await phone.online();
  await choose(page, 'Delivery Service', 'Tern Post');
  await expect(price(page)).toHaveText('Rp. 18,500.00');
});

test('the back-end may say by itself what is offered', async ({ client, page, phone }) => {
  // Builds the answer that both requests share, with the codes as JSON text. 'shells' stands first
  // among the ways to pay, yet Paypal is selected: a code that the page doesn't know is passed
  // over.
  const list = (...codes: string[]) => ({
    body: { success: true, data: JSON.stringify(codes.map((code) => ({ code }))) },
  });
  await openCart({ client, page, phone }, [reef], {
    options: { ...plain, ...goodsAlone, order_delivery: 'NO', order_payment_type: 'NO' },
    answers: {
      get_order_delivery: { ...list('pickup', 'raven'), hold: true },
      get_order_payment_type: list('shells', 'paypal', 'manual'),
    },
  });
  // The ways to pay are there while the deliveries are still held, and until those arrive the
  // buyer's name isn't asked for. Sending the same list without hold lets it through.
  await expect(select(page, 'Payment Type')).toContainText('Paypal');
  await expect(page.getByLabel('Your name')).toHaveCount(0);
  await client.change({ answers: { get_order_delivery: list('pickup', 'raven') } });
  await expect(page.getByLabel('Your name')).toBeVisible();
  await expect(select(page, 'Select Delivery')).toContainText('Pick Up');
});

test('goods are sent on somebody else’s behalf', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef], { options: plain });
  const box = page.getByRole('checkbox', { name: 'Send as Dropshipper' });
  await box.click();
  // Ticking the box fills in the buyer's own name, which can be overwritten. A phone number that
  // is emptied goes out as '-', still with its country code.
  await expect(page.locator('app-dropship-section').getByLabel('Name')).toHaveValue('Sanna Ekberg');
  await page.locator('app-dropship-section').getByLabel('Name').fill('Teluk Gifts');
  await page.locator('app-dropship-section').getByLabel('Phone Number').fill('');
  await choose(page, 'Delivery Service', 'Tern Post');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({
    is_dropshipper: 'YES',
    dropshipper_info: { name: 'Teluk Gifts', phone: { phone_code: '62', phone_number: '-' } },
  });
});

test('an e-wallet is linked before it pays, or gives way', async ({ client, page, phone }) => {
  const list = { success: true, data: JSON.stringify([{ code: 'paypal' }, { code: 'dana' }]) };
  await openCart({ client, page, phone }, [reef], {
    options: { ...plain, ...goodsAlone, dana_enabled: true, order_payment_type: 'YES' },
    answers: {
      get_order_payment_type: { body: list },
      check_dana_account: { body: { result: 'failed' } },
      post_dana_login: { body: { url: 'https://wallet.example/bind' } },
    },
  });
  // The account check answers 'failed', so DANA can't stay selected unless it is linked. Cancel
  // falls back to Paypal, the first in the list.
  await choose(page, 'Payment Type', 'DANA');
  await expect(alert(page)).toContainText('Please activate your DANA account before checkout');
  await answerAlert(page, 'Cancel');
  await expect(select(page, 'Payment Type')).toContainText('Paypal');

  await choose(page, 'Payment Type', 'DANA');
  await expect(alert(page)).toContainText('Please activate your DANA account before checkout');
  await answerAlert(page, 'OK');
  await expect.poll(() => phone.calls('InAppBrowser', 'openInWebView').length).toBe(1);
  // Turned to success before the event is emitted, so that a check made on the return from the
  // wallet finds the account linked. The event tells the page that the web view has arrived at the
  // callback address, which is built on the page's own origin.
  await client.change({ answers: { check_dana_account: { body: { result: 'success' } } } });
  const url = `${new URL(page.url()).origin}/v1/dana/callback-result-auth?user_id=501`;
  await phone.emit('InAppBrowser', 'browserPageNavigationCompleted', { url });
  await expect(alert(page)).toContainText('Successfully connect DANA account');
  await answerAlert(page, 'OK');
  await expect(select(page, 'Payment Type')).toContainText('DANA');
});

test('guests, who share an account, have no e-wallet to pay with', async ({ client, page, phone }) => {
  phone.store('shopping_cart', [reef]);
  // DANA is both enabled and on the list, so it is the guest's status that removes it. Comparing
  // with a list of texts also checks the number and order of the choices, so nothing else may be
  // offered.
  const data = JSON.stringify([{ code: 'dana' }, { code: 'manual' }, { code: 'paypal' }]);
  await client.open(
    page,
    {
      options: { ...plain, ...goodsAlone, dana_enabled: true, order_payment_type: 'YES' },
      answers: { get_order_payment_type: { body: { success: true, data } } },
    },
    '/shopping-cart',
  );
  await page.getByRole('button', { name: 'Guest Checkout' }).click();
  await select(page, 'Payment Type').click();
  await expect(alert(page).getByRole('radio')).toHaveText(['Bank Transfer', 'Paypal']);
});

test('another address has other prices', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef], { options: plain });
  await choose(page, 'Delivery Service', 'Tern Post');
  await page.getByRole('button', { name: 'Change Address' }).click();
  await expect(page).toHaveURL(/address-list/);
  await page.getByRole('radio', { name: 'Studio' }).click();
  // The other address counts once the buyer is back in the cart: the card shows it, and the price
  // for the old one is gone although the parcel is the same. The order must then name address 903.
  await phone.pressBack();
  await expect(page.locator('app-shopping-cart app-address-card')).toContainText('Jalan Raya Ubud 21');
  await expect(price(page)).toHaveCount(0);
  await expect(checkout(page)).toBeDisabled();
  await choose(page, 'Delivery Service', 'Tern Post');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({ shipping_address_id: 903, _delivery_province: 'Bali' });
});

test('a guest orders from the empty form to the receipt', async ({ client, page, phone }) => {
  phone.store('shopping_cart', [reef]);
  // Required, yet not filled in by itself in this test: the number comes with the address, and
  // ends up under phone in the order together with its country code.
  const mobile = { field_key: 'phone', field_name: 'Mobile', type: 'phone_number', required: 'yes' };
  await client.open(page, { options: { ...plain, custom_transaction_fields: [mobile] } });
  // Loads the cart afresh, with the uuid in the address to stay with the client that was set up
  // for this test.
  await page.goto(`/shopping-cart?uuid=${client.uuid}`);
  await page.getByRole('button', { name: 'Guest Checkout' }).click();
  await expect(page.getByText('Please select your address first')).toBeVisible();
  await page.getByRole('button', { name: 'Pick address' }).click();
  const form = page.locator('app-input-address');
  await typeGuestAddress(page);
  for (const [list, place] of [
    ['Province', 'Nusa Tenggara Timur'],
    ['City', 'Kelombari'],
    ['Suburb', 'Pelabuhan'],
    ['Area', 'Pasar Ikan'],
  ]) {
    await pick(page, list, place);
  }
  await form.getByRole('checkbox', { name: 'Same as Shipping Address' }).click();
  await form.getByRole('button', { name: 'Add address' }).click();

  await expect(page.getByLabel('Your name')).toHaveValue('Odile Marin');
  await expect(page.getByLabel('Your name')).toBeDisabled();
  await choose(page, 'Delivery Service', 'Tern Post');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  // A guest's address has no id, so it is written out in full. The billing address has the same
  // street because the box for it was ticked.
  expect(body).toMatchObject({
    name: 'Odile Marin',
    email: 'odile@boats.example',
    phone: { phone_number: '0007', phone_code: '62' },
    is_guest_user_checkout: 'YES',
    shipping_address_id: '',
    shipping_address: {
      address: 'Berth 4',
      location: 'Pelabuhan, Kelombari, Nusa Tenggara Timur',
    },
    billing_address: { type: 'billing', address: 'Berth 4' },
    _delivery_area: 'Pasar Ikan',
  });
});

test('a guest hears that a number lacks its country, and is found by the address that was typed', async ({
  client,
  page,
  phone,
}) => {
  phone.store('shopping_cart', [reef]);
  const mobile = { field_key: 'mobile', field_name: 'Mobile', type: 'phone_number', required: 'yes' };
  await client.open(page, { options: { ...plain, ...goodsAlone, custom_transaction_fields: [mobile] } });
  await page.goto(`/shopping-cart?uuid=${client.uuid}`);
  await page.getByRole('button', { name: 'Guest Checkout' }).click();
  await page.getByLabel('Your name').fill('Odile Marin');
  // The keyboard adds a blank to an address that it has completed.
  await page.getByLabel('Your e-mail').fill('odile@boats.example ');
  await page.getByLabel('Mobile', { exact: true }).fill('0007');
  // A number without its country code counts as missing even though something was typed, and
  // checkout stays closed until the code is picked.
  await expect(page.getByRole('alert')).toHaveText('This field is required');
  await expect(checkout(page)).toBeDisabled();
  await pick(page, 'Phone Code', 'Indonesia(+62)');
  await expect(page.getByRole('alert')).toHaveCount(0);
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  // The blank typed at the end must not be sent, or the guest couldn't be found by this address.
  expect(body.email).toBe('odile@boats.example');
});

test('a guest who is quicker than the lists has a whole country, and hears what the address lacks', async ({
  client,
  page,
  phone,
}) => {
  phone.store('shopping_cart', [reef]);
  // Holding the countries gives the guest time to fill in the form and pick a province before they
  // arrive.
  const answers = { get_address_list_country: { hold: true } };
  await client.open(page, { options: plain, answers }, '/shopping-cart');
  await page.getByRole('button', { name: 'Guest Checkout' }).click();
  await page.getByRole('button', { name: 'Pick address' }).click();
  await typeGuestAddress(page);
  await pick(page, 'Province', 'Bali');
  // Set up before the answer is released, since a response that came earlier would be missed. That
  // a city of Bali can be picked afterwards shows that the late list didn't wipe out the province.
  const countries = page.waitForResponse(/get-countries/);
  await client.change({ answers: { get_address_list_country: null } });
  await countries;
  await pick(page, 'City', 'Gianyar');
  await pick(page, 'Suburb', 'Ubud');
  await pick(page, 'Area', 'Petulu');
  const form = page.locator('app-input-address');
  await form.getByRole('checkbox', { name: 'Same as Shipping Address' }).click();
  // Another province, and nothing below it
  await pick(page, 'Province', 'Nusa Tenggara Timur');
  // The form accepts an address that ends at the province. A domestic courier needs the places
  // below it, which is what the notice says; for International the same address is enough, and
  // checkout opens.
  await form.getByRole('button', { name: 'Add address' }).click();

  const notice = page.getByText('Please fill the address completely');
  await expect(notice).toBeVisible();
  await expect(checkout(page)).toBeDisabled();
  await choose(page, 'Select Delivery', 'International');
  await expect(notice).toHaveCount(0);
  await choose(page, 'Delivery Service', 'Long Wake');
  await expect(checkout(page)).toBeEnabled();
});

test('a buyer abroad, whom no domestic courier reaches, isn’t asked for more of the address', async ({
  client,
  page,
  phone,
}) => {
  phone.store('shopping_cart', [reef]);
  await client.open(page, { options: plain }, '/shopping-cart');
  await page.getByRole('button', { name: 'Guest Checkout' }).click();
  await page.getByRole('button', { name: 'Pick address' }).click();
  await typeGuestAddress(page);
  // The form has to close without any province or city. As Domestic remains selected, the notice
  // must say that delivery is unavailable, not that the address is incomplete, because completing
  // it wouldn't help this buyer.
  await pick(page, 'Country', 'SWEDEN');
  const form = page.locator('app-input-address');
  await form.getByRole('checkbox', { name: 'Same as Shipping Address' }).click();
  await form.getByRole('button', { name: 'Add address' }).click();
  await expect(form).toHaveCount(0);
  await expect(select(page, 'Select Delivery')).toContainText('Domestic');
  await expect(page.locator('app-delivery-payment-section .notice')).toHaveText(
    'Delivery unavailable please try again or use other option',
  );
});

test('the client’s own questions are answered as far as they can be, and sent along', async ({
  client,
  page,
  phone,
}) => {
  // Makes one question of the form, labelled after its key. It is required unless more says
  // otherwise, because more is spread last.
  const ask = (field_key: string, type: string, more: object = {}) => ({
    field_key,
    field_name: `The ${field_key}`,
    type,
    required: 'yes',
    ...more,
  });
  const [card, map] = [{ name: 'Card' }, { name: 'Map' }];
  const custom_transaction_fields = [
    ask('address', 'text'),
    ask('phone', 'text'),
    ask('club', 'text'),
    ask('mobile', 'phone_number'),
    ask('extras', 'checkbox', { additional_option: [card, map] }),
    ask('mooring', 'location', { required: 'no' }),
    ask('pigeon', 'email', { required: 'no' }),
    ask('riddle', 'sphinx'),
    ask('rules', 'checkbox_rules', { additional_option: 'I know the sea' }),
  ];
  const user = await client.user('sanna@kelombari.example');
  const company_user_meta = [...(user.company_user_meta ?? []), { key: 'club', value: 'Tern Club' }];
  // Adds an answer under the key 'club' to what the user already has, so the question with that
  // key should come up filled in.
  phone.store('logged_in_user', { ...user, company_user_meta });
  phone.store('shopping_cart', [reef]);
  // Without a key for the maps, the tap on Get Location ends in an alert. The mooring isn't
  // required, so the order can go out without it.
  await client.open(page, { options: { ...plain, custom_transaction_fields, key_google_maps: null } });
  await page.getByRole('link', { name: 'Shopping cart' }).click();
  await choose(page, 'Delivery Service', 'Tern Post');
  await page.getByRole('button', { name: 'Get Location' }).click();
  await expect(alert(page)).toContainText('Location Service');
  await answerAlert(page, 'OK');
  await expect(page.getByLabel('The club')).toHaveValue('Tern Club');
  await expect(page.getByLabel('The phone')).toHaveValue('+6200004410');
  // The question about the address is not shown, and goes out as '-'. The riddle has a type that
  // the page can't ask: its title is visible, but it doesn't hold the order up although it is
  // marked as required.
  await expect(page.getByLabel('The address')).toHaveCount(0);
  await expect(page.getByText('The riddle')).toBeVisible();
  await expect(checkout(page)).toBeDisabled();

  await pick(page, 'Phone Code', 'Indonesia(+62)');
  await page.getByLabel('The mobile').fill('0812');
  // An optional answer may be missing but not malformed: 'grey' is reported, and emptying the
  // field settles it.
  await page.getByLabel('The pigeon').fill('grey');
  await expect(page.getByRole('alert')).toHaveText('Wrong Format');
  await page.getByLabel('The pigeon').fill('');
  await page.locator('app-form-field', { hasText: 'The extras' }).locator('ion-select').click();
  await alert(page).getByText('Card').click();
  await alert(page).getByText('Map').click();
  await answerAlert(page, 'OK');
  // Rules that aren't ticked don't close checkout; the tap is answered with an alert instead.
  // After the tick the same button sends the order.
  await checkout(page).click();
  await expect(alert(page)).toContainText('Required Field');
  await answerAlert(page, 'OK');
  await page.getByRole('checkbox', { name: 'I know the sea' }).click();
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({
    club: 'Tern Club',
    phone: '+6200004410',
    extras: ['Card', 'Map'],
    mobile: { phone_number: '0812', phone_code: '62' },
    address: '-',
  });
});

test('a price that isn’t the courier’s is refused', async ({ client, page, phone }) => {
  // A price of 1 exists just in this prepared answer. The page offers it and orders with it, and
  // the back-end turns the order down.
  const cheap = { rate_id: 72, name: 'Tern Post', rate_name: 'Tern Post', finalRate: 1, isCustomRate: true };
  const body = { custom_rates: { success: true, custom_rates: [cheap] } };
  await openCart({ client, page, phone }, [reef], {
    options: plain,
    answers: { get_shipper_delivery_rates: { body } },
  });
  await choose(page, 'Delivery Service', 'Tern Post');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Our prices have changed.');
});

test('what has changed while the cart lay open is shown once its order is refused', async ({
  client,
  page,
  phone,
}) => {
  await openCart({ client, page, phone }, [reef], { options: plain });
  await choose(page, 'Delivery Service', 'Tern Post');
  await page.getByPlaceholder('Input Promo Code').fill('LOWTIDE');
  await page.getByRole('button', { name: 'Use' }).click();
  await answerAlert(page, 'OK');
  // 95,000 + 16,800 for Tern Post − 9,500 for the code.
  await expect(total(page)).toHaveText('Rp. 102,300.00');
  const refused = async () => {
    await checkout(page).click();
    await expect(alert(page)).toContainText('Our prices have changed.');
    await answerAlert(page, 'OK');
  };

  // Nobody knows what became of an order without an answer.
  await client.change({ answers: { post_transaction: { status: 503 } } });
  await checkout(page).click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');

  // The code disappears from the back-end, so the next order is refused and the page finds the
  // code invalid. Its 9,500 is added again, which makes 111,800, while Tern Post is kept because
  // its price is unchanged.
  await client.change({ vouchers: [], answers: { post_transaction: null } });
  await refused();
  await expect(alert(page)).toContainText('Invalid Promo Code');
  await answerAlert(page, 'OK');
  // The delivery costs the same, and stays chosen.
  await expect(total(page)).toHaveText('Rp. 111,800.00');
  await expect(checkout(page)).toBeEnabled();

  const [courier, service] = ['Tern Post', 'Tern Post'];
  // The same rate at a higher price. This time the refusal drops the service, leaving 95,000, so
  // the buyer has to agree to the new price by choosing it again: 114,800, of which 19,800 is for
  // delivery.
  const dearer = { id: 72, courier, service, base: 15_000, per_kilo: 7000, min_day: 3, max_day: 5 };
  await client.change({ rates: [dearer] });
  await refused();
  await expect(total(page)).toHaveText('Rp. 95,000.00');
  await expect(checkout(page)).toBeDisabled();
  await choose(page, 'Delivery Service', 'Tern Post');
  await expect(total(page)).toHaveText('Rp. 114,800.00');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  // One request at the opening and one after each of the two refusals. The order that got no
  // answer caused none.
  expect(await client.requests('get_shipper_delivery_rates')).toHaveLength(3);
});

test('a rate that is tapped is the one that is ordered, though the list has changed meanwhile', async ({
  client,
  page,
  phone,
}) => {
  // The price is the length of the name, so it gives away which rate was taken: 5 for Heron, 4 for
  // Gull, 9 for Albatross.
  const offer = (...names: string[]) => ({
    custom_rates: {
      success: true,
      custom_rates: names.map((name) => ({
        rate_id: name,
        name,
        finalRate: name.length,
        isCustomRate: true,
      })),
    },
  });
  await openCart({ client, page, phone }, [reef], {
    options: plain,
    answers: { get_shipper_delivery_rates: { body: offer('Heron', 'Gull') } },
  });
  await choose(page, 'Delivery Service', 'Heron - ');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Our prices have changed.');
  // Must be in place before the alert is answered, since the refusal makes the page ask for rates
  // again. While that request is held, the select still opens with the old list.
  await client.change({ answers: { get_shipper_delivery_rates: { hold: true } } });
  await answerAlert(page, 'OK');
  await expect.poll(() => client.requests('get_shipper_delivery_rates')).toHaveLength(2);
  await select(page, 'Delivery Service').click();
  await expect(alert(page)).toContainText('Heron');
  await client.change({ answers: { get_shipper_delivery_rates: { body: offer('Gull', 'Albatross') } } });
  await expect(alert(page)).toContainText('Albatross');
  // Gull was second and is now first in the open list, with Albatross behind it. The tap must
  // count for the rate and not for its position, so 4.00 is expected; going by the old position
  // would give Albatross at 9.00.
  await alert(page).getByText('Gull').click();
  await answerAlert(page, 'OK');
  await expect(page.locator('app-rate-card')).toContainText('Rp. 4.00');
});

test('a vendor has couriers and ways to pay of its own', async ({ client, page, phone }) => {
  // A text is passed on as it is and anything else as JSON, so the origin doesn't get quotation
  // marks around it.
  const own = (key: string, value: unknown) => ({
    vendor_id: 14,
    key,
    value: typeof value === 'string' ? value : JSON.stringify(value),
  });
  const gateways = [
    { code: 'stripe_payment', use_payment_gateway: 'no' },
    { code: 'nuvei', use_payment_gateway: 'yes' },
  ];
  await openCart({ client, page, phone }, [reef], {
    options: { ...plain, vendor_enabled: true },
    posts: { 301: { vendor_id: 14 } },
    vendor_meta: [
      own('payment_gateway_enabled', 'YES'),
      own('payment_gateway', gateways),
      own('shipper_origin', '1|22|33|4|5'),
      own('shipper_selected_services', { selat_kilat: true }),
    ],
  });
  // The vendor's first gateway is marked 'no' and is passed over, which leaves Nuvei as the
  // selected way to pay.
  await expect(select(page, 'Payment Type')).toContainText('Nuvei');
  await choose(page, 'Delivery Service', 'Selat Kilat - Overnight');
  const asked = (await client.requests('get_shipper_delivery_rates')).map(({ query }) => query);
  // Area 22 and suburb 33 are the second and third parts of the vendor's origin. The list with a
  // single entry also requires that the courier was asked just once.
  expect(asked).toMatchObject([{ origin_area_id: '22', origin_suburb_id: '33', vendor_id: '14' }]);
});
