import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, answerAlert } from './fixtures/alerts';
import { cartOn, checkout, goodsAlone } from './fixtures/cart';
import { choose } from './fixtures/choices';
import type { Client } from './fixtures/client';
import { speakIndonesian } from './fixtures/language';
import { chooseInMenu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { button } from './fixtures/shown';
import { signOut } from './fixtures/sign-in';
import { pull } from './fixtures/swipe';

type There = { client: Client; page: Page; phone: Phone };

/** Campaigns of the demo */
const well = '/donation-detail-1/3360';
const eyes = '/charity-detail-1/3370';
const roaster = '/crowdfunding-detail-1/3380';

const amount = (page: Page) => page.locator('app-donation-amount').getByRole('spinbutton');

/** Opens the giving window for somebody who is signed in. */
async function beginGift({ client, page, phone }: There, changes: ClientChanges = {}, campaign = well) {
  await phone.signIn(client);
  await client.open(page, changes, campaign);
  await button(page, campaign === well ? 'Donate now!' : 'Donate Now').click();
  await expect(amount(page)).toBeVisible();
}

async function give(page: Page, value = '50000') {
  await amount(page).fill(value);
  await button(page, 'Continue Payment').click();
  await expect(alert(page)).toContainText('Your donation has been submitted');
  await answerAlert(page, 'Pay Now');
}

test('a gift by bank transfer goes from the list to its receipt, under no name', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/donation-list-1/3351');
  const row = page.locator('app-article-row', { hasText: 'A well for the north shore' });
  await expect(row).toContainText('Rp. 2,693,500');
  await row.click();
  await button(page, 'Donate now!').click();

  await amount(page).fill('9999');
  await button(page, 'Continue Payment').click();
  await expect(alert(page)).toHaveText(/^Min\. Rp\. 10,000\.00/);
  await answerAlert(page, 'OK');
  await amount(page).fill('50000');
  await page.getByRole('switch').click();
  await page.getByLabel('Message (optional)').fill('For <b>tea</b>');
  await client.change({ answers: { post_transaction: { hold: true } } });
  await button(page, 'Continue Payment').dblclick();
  await client.change({ answers: { post_transaction: null } });
  await answerAlert(page, 'Pay Now');

  await expect(page).toHaveURL(/donation-history-detail/);
  await expect(page.locator('app-donation-history-detail')).toContainText('Rp. 50,000.00');
  const [{ body }, ...others] = await client.orders();
  expect(others).toEqual([]);
  expect(body).toEqual({
    product_ids: '3360',
    qtys: 1,
    total_weight: 1,
    phone: '',
    address: '',
    comments: '',
    user_id: 501,
    name: 'Anonymous',
    email: 'sanna@kelombari.example',
    payment_type: 'manual',
    is_donation: 'YES',
    is_anonymous: 'YES',
    donation_value: 50_000,
    donation_content: 'For <b>tea</b>',
    token: expect.any(String),
  });

  await button(page, 'Take Photo').click();
  await expect(page.getByRole('img', { name: 'Transaction Receipt' })).toBeVisible();
  await expect(alert(page)).toHaveCount(0);
  await button(page, 'How to Pay').click();
  await expect(page.getByText('Bank of the Outer Islands')).toBeVisible();
  await button(page, 'Cancel').click();

  await client.open(page, {}, well);
  const first = page.locator('app-donor-card').first();
  await expect(first).toContainText('Anonymous');
  await expect(first).toContainText('For <b>tea</b>');
  await expect(page.locator('app-donation-detail')).toContainText('Rp. 2,743,500');
});

const ends = [
  ['Pay now', 'Payment Success', 'Settlement'],
  ['Pay later', 'Payment Pending', 'Pending'],
  ['Let it fail', 'Payment Error', 'Pending'],
  ['Close', 'Payment Unfinished', 'Pending'],
];
for (const [choice, words, status] of ends) {
  test(`"${choice}" in the popup says "${words}", and leads to the gift`, async ({ client, page, phone }) => {
    await beginGift({ client, page, phone });
    await choose(page, 'Payment Type', 'Online Payment');
    await give(page);
    await page.getByRole('dialog', { name: 'Payment' }).getByRole('button', { name: choice }).click();
    await expect(alert(page)).toContainText(words);
    await answerAlert(page, 'OK');
    await expect(page).toHaveURL(/donation-history-detail/);
    await expect(page.locator('app-donation-history-detail ion-badge')).toHaveText(status);
  });
}

test('without a token for the popup, the payment has failed', async ({ client, page, phone }) => {
  const answers = { post_midtrans_token: { status: 500 } };
  await beginGift({ client, page, phone }, { options: { payment_type: [{ vt: 'YES' }] }, answers });
  await give(page);
  await expect(alert(page)).toContainText('Payment Error');
  await answerAlert(page, 'OK');

  await button(page, 'Continue Payment').click();
  await expect(alert(page)).toContainText('Payment Error');
  await client.change({ answers: { post_midtrans_token: null } });
  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(/\/transaction-detail/);
});

/** How a type is called here, where its gateway lies, and the gift's page. */
const gateways: [type: string, name: string, address: RegExp | undefined, page: RegExp][] = [
  ['senangpay', 'Online Payment', /outside\/payment\.html/, /\/transaction-detail/],
  ['moneris', 'Moneris', /\/v1\/moneris\/pay\/KLB-50001$/, /\/transaction-detail/],
  ['global_payment', 'Global Payment', /\/show-global-payment-page\/50001$/, /\/transaction-detail/],
  ['stripe_payment', 'Stripe', /\/v1\/stripe-payment\/checkout\/50001$/, /\/transaction-detail/],
  ['paypal', 'PayPal', undefined, /donation-history-detail/],
];
for (const [type, name, address, next] of gateways) {
  test(`a gift by ${type} opens its gateway, and so does its own page`, async ({ client, page, phone }) => {
    const switches = [{ cod: 'YES', senangpay: type === 'senangpay' ? 'YES' : 'NO' }];
    const on = type === 'moneris' ? 'moneris_payment_enabled' : `${type}_enabled`;
    await beginGift({ client, page, phone }, { options: { payment_type: switches, [on]: true } });
    await expect(page.locator('app-donation-amount ion-select')).toContainText(name);
    await give(page);
    await expect(page).toHaveURL(next);
    const opened = () => phone.calls('Browser', 'open').map(({ options }) => String(options['url']));
    if (!address) return expect(opened()).toEqual([]);
    await expect.poll(opened).toEqual([expect.stringMatching(address)]);

    await client.open(page, {}, '/donation-history-detail/50001');
    await button(page, 'Continue Payment').click();
    await expect.poll(opened).toEqual([expect.anything(), expect.stringMatching(address)]);
    expect((await page.request.get(opened()[1])).ok()).toBe(true);
    await client.changeOrder(50001, { status: 'Settlement' });
    await phone.emit('Browser', 'browserFinished');
    await expect(page.locator('app-donation-history-detail ion-badge')).toHaveText('Settlement');
  });
}

test.describe('on an iPhone', () => {
  test.use({ platform: 'ios' });

  test('an online payment opens in the browser, on top of the gift', async ({ client, page, phone }) => {
    await beginGift({ client, page, phone }, { options: { payment_type: [{ vt: 'YES' }] } });
    await give(page);
    await expect(page).toHaveURL(/donation-history-detail/);
    await expect.poll(() => phone.calls('Browser', 'open').length).toBe(1);
  });
});

test('a gift to a neighbour is given in the way that was chosen, and can be repeated', async ({
  client,
  page,
  phone,
}) => {
  const options = { payment_type: [{ manual: 'YES', vt: 'YES' }] };
  await beginGift({ client, page, phone }, { options }, eyes);
  await choose(page, 'Payment Type', 'Online Payment');
  // With the network, the client's options come anew.
  await phone.offline();
  await client.change({ options: { price_currency: 'IDR' } });
  await phone.online();
  await expect(page.locator('app-donation-amount')).toContainText('IDR');
  await give(page);
  expect((await client.orders())[0].body).toMatchObject({ payment_type: 'vt' });
  await page.getByRole('dialog', { name: 'Payment' }).getByRole('button', { name: 'Close' }).click();
  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(/transaction-detail/);

  const [, id] = /transaction-detail\/(\d+)/.exec(page.url())!;
  await client.open(page, {}, `/donation-history-detail/${id}`);
  await button(page, 'Donate again').click();
  await expect(page).toHaveURL(new RegExp(eyes));
});

test('a refused gift can be changed, and one without an answer is not sent again by itself', async ({
  client,
  page,
  phone,
}) => {
  const refusal = { body: { success: false, message: 'The well is full.' } };
  await beginGift({ client, page, phone }, { answers: { post_transaction: refusal } });
  await amount(page).fill('75000');
  await button(page, 'Continue Payment').click();
  await expect(alert(page)).toContainText('The well is full.');
  await answerAlert(page, 'OK');
  await expect(amount(page)).toHaveValue('75000');

  await phone.offline();
  await button(page, 'Continue Payment').click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  await phone.online();
  await expect(amount(page)).toHaveValue('75000');
  expect(await client.requests('post_transaction')).toHaveLength(1);
});

test('whoever gives to a neighbour signs in first, and is asked for nothing but the amount', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {}, eyes);
  await expect(page.getByText('Cataracts in both eyes')).toBeVisible();
  await button(page, 'Donate Now').click();
  await expect(alert(page)).toContainText('Please login to donate');
  await answerAlert(page, 'Cancel');
  await expect(page).toHaveURL(new RegExp(eyes));
  await button(page, 'Donate Now').click();
  await answerAlert(page, 'Login');
  await expect(page).toHaveURL(/\/login/);

  await beginGift({ client, page, phone }, {}, eyes);
  await expect(page.getByRole('switch')).toHaveCount(0);
  await give(page, '10000');
  await expect(page).toHaveURL(/\/transaction-detail/);
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({ name: 'Sanna Ekberg', is_anonymous: 'NO', donation_content: '' });
  await client.open(page, {}, eyes);
  await expect(page.locator('app-charity-detail-1')).toContainText('Rp. 7,250,000.00');
});

test('each tap buys one more share, and leads back to the others', async ({ client, page, phone }) => {
  await client.open(page, {}, '/crowdfunding-list-1/3353');
  for (const tap of ['first', 'second']) {
    await page.locator('app-picture-row', { hasText: 'A second roaster' }).click();
    await button(page, 'Buy Stock').dblclick();
    await expect(alert(page), `After the ${tap} one`).toContainText('Item Added to Shopping Cart');
    await answerAlert(page, 'Shop More');
    await expect(page).toHaveURL(/crowdfunding-list-1/);
  }
  expect(cartOn(phone)).toMatchObject([
    { id: '3380', qty: 2, price: '500000', is_crowdfunding_product: 'YES' },
  ]);
});

test('shares lie alone in their cart, and become an order', async ({ client, page, phone }) => {
  const coffee = { id: 301, title: 'Reef', price: '95000', qty: 1, stock: 20, image: '/pictures/mug.svg' };
  phone.store('shopping_cart', [coffee]);
  await phone.signIn(client);
  await client.open(page, { options: { ...goodsAlone, tax_enabled: false } }, roaster);
  await button(page, 'Buy Stock').click();
  await expect(alert(page)).toContainText('from a different product');
  await answerAlert(page, 'Cancel');
  expect(cartOn(phone)).toMatchObject([{ id: 301 }]);
  await button(page, 'Buy Stock').click();
  await answerAlert(page, 'OK');
  await answerAlert(page, 'Check Out');

  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ total, body }] = await client.orders();
  expect(body).toMatchObject({ product_ids: '3380', is_crowdfunding_product: 'YES' });
  expect(total).toBe(475_000); // with Sanna's discount
  await client.open(page, {}, roaster);
  await expect(page.getByText('143 Shares')).toBeVisible();
});

test('a share campaign keeps its map where it was first opened', async ({ client, page }) => {
  await client.open(page, {}, roaster);
  const segment = (name: string) => page.locator('ion-segment-button', { hasText: name });
  await expect(page.getByText('Rp. 1,200,000.00 - 2,600,000.00')).toBeVisible();
  await expect(page.locator('app-tile-map')).toHaveCount(0);
  await segment('Location').click();
  await expect(page.locator('app-tile-map .leaflet-popup')).toHaveText(/Maps/);
  await segment('Category').click();
  await expect(page.locator('app-tile-map .leaflet-popup')).not.toBeInViewport();
  await expect(page.getByText('Profit sharing')).toBeVisible();
  await expect(page.locator('app-tile-map')).toHaveCount(1);
});

test('the history begins anew each time, leads back to a campaign, and belongs to one user', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page);
  await chooseInMenu(page, 'Donation Histories');
  const rows = page.locator('app-donation-history app-record-row');
  await expect(rows).toHaveCount(10);
  await expect(rows.nth(2)).toContainText('Declined');
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(rows).toHaveCount(23, { timeout: 500 });
  }).toPass();
  await rows.nth(3).click();
  await expect(page.getByText('Given twice by a wet thumb')).toBeVisible();
  await button(page, 'Donate again').click();
  await expect(page).toHaveURL(/donation-detail-1\/3362/);
  await expect(page.getByText('Has ended')).toBeVisible();
  await expect(page.getByText('I want the red one.')).toBeVisible();
  await expect(page.locator('app-donation-detail ion-footer, ion-loading')).toHaveCount(0);
  await phone.pressBack();
  await expect(page).toHaveURL(/donation-history-detail/);
  await phone.pressBack();
  await expect(rows).toHaveCount(10);

  await signOut(page);
  await client.open(page, {}, '/donation-history');
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  expect(await client.requests('get_donation_history')).toHaveLength(4);
});

test('whoever has read on in the history and comes back reads it from its top again', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/donation-history');
  const rows = page.locator('app-donation-history app-record-row');
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(rows).toHaveCount(23, { timeout: 500 });
  }).toPass();
  await rows.last().click();
  await expect(page).toHaveURL(/donation-history-detail/);
  await phone.pressBack();
  await expect(rows).toHaveCount(10);
  await expect(rows.first()).toBeInViewport();
});

test('whoever gives again comes to the campaign, however its post is shown elsewhere', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  for (const feature_type of ['', 'article-detail-1']) {
    await client.open(page, { posts: { 3362: { feature_type } } }, '/donation-history-detail/3432');
    await button(page, 'Donate again').click();
    await expect(page).toHaveURL(/\/donation-detail-1\/3362/);
  }
});

test('all donors are listed, page by page', async ({ client, page }) => {
  await client.open(page, {}, well);
  await expect(page.locator('app-donor-card')).toHaveCount(3);
  await button(page, 'See More Donation').click();
  const donors = page.locator('app-donation-list app-donor-card');
  await expect(donors).toHaveCount(10);
  await expect(async () => {
    await donors.last().scrollIntoViewIfNeeded();
    await expect(donors).toHaveCount(28, { timeout: 500 });
  }).toPass();
  await button(page, 'Close').click();
  await expect(donors).toHaveCount(0);
});

const seen: [path: string, text: string][][] = [
  [
    ['/donation-list-1/3351', 'Rp. 2,693,500'],
    [well, 'Rp. 2,693,500'],
  ],
  [
    ['/charity-list-1/3352', 'Rp. 7,240,000.00'],
    [eyes, 'Rp. 7,240,000.00'],
  ],
  [
    ['/crowdfunding-list-1/3353', 'Rp. 120,000,000.00'],
    [roaster, 'Rp. 48,000,000.00'],
    ['/crowdfunding-detail-1/3381', '0 Shares'],
  ],
];
for (const pages of seen) {
  test(`${pages[0][0]} and its campaigns tell the same without a network`, async ({
    client,
    page,
    phone,
  }) => {
    for (const open of [() => phone.online(), () => phone.offline()]) {
      await open();
      for (const [path, text] of pages) {
        await client.open(page, {}, path);
        await expect(page.getByText(text).first()).toBeVisible();
        await expect(page.locator('ion-loading')).toHaveCount(0);
      }
    }
  });
}

test('a campaign is asked for in the user’s name, and for everybody when it is pulled', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, eyes);
  await expect(page.getByText('Pak Danu, 61')).toBeVisible();
  await client.change({ posts: { 3370: { meta: { patient_name: 'Pak Danu, 62' } } } });
  await pull(page, 480);
  await expect(page.getByText('Pak Danu, 62')).toBeVisible();
  const asked = (await client.requests('get_content')).filter(({ path }) => path.includes('/posts/'));
  expect(asked.map(({ query }) => query['user_id'])).toEqual(['501', undefined]);

  // The newer copy has taken the place of the older one.
  await phone.offline();
  await client.open(page, {}, eyes);
  await expect(page.getByText('Pak Danu, 62')).toBeVisible();
});

test('a campaign that can’t be loaded doesn’t keep its visitor', async ({ client, page }) => {
  await client.open(page, { answers: { get_content: { status: 500 } } }, well);
  await expect.poll(() => client.requests('get_content')).not.toEqual([]);
  await page.locator('app-donation-detail ion-back-button').click();
  await expect(page).not.toHaveURL(/donation/);
});

test('what a campaign doesn’t tell is left out', async ({ client, page }) => {
  const meta = { investment_target: 'soon', total_investor_profit: 'much', minimum_investment: 'ask' };
  const broken = { progress_charity: null, progress_crowdfunding: null, meta };
  await client.open(page, {
    posts: {
      3360: { meta: { donation_total_amount: 'x' }, donation_day_left: 'y' },
      3370: broken,
      3380: broken,
    },
    terms: { 3351: { meta: { lang_title: '{' } } },
  });
  for (const path of ['/donation-list-1/3351', '/charity-list-1/3352', '/crowdfunding-list-1/3353']) {
    await client.open(page, {}, path);
    await expect(page.locator('ion-item h2').first()).toBeVisible();
    await expect(page.locator('ion-router-outlet')).not.toContainText(/NaN|undefined|null/);
  }
  for (const path of [well, eyes, roaster]) {
    await client.open(page, {}, path);
    await expect(page.locator('h1')).toBeVisible();
    await expect(page.locator('ion-router-outlet')).not.toContainText(/NaN|undefined|null/);
  }
  await expect(button(page, 'Buy Stock')).toHaveCount(0);
});

test('pages without an id ask for nothing, and lead back', async ({ client, page }) => {
  for (const path of ['/donation', '/donation-detail', '/donation-list', '/donation-amount']) {
    await client.open(page, {}, path);
    await expect(page.getByText('Nothing here yet')).toBeVisible();
    await page.locator('ion-router-outlet').locator('ion-back-button, app-window-header ion-button').click();
    await expect(page).not.toHaveURL(/donation/);
  }
  const asked = (await client.requests()).filter(({ path }) => /donation|(lists|posts)\/?$/.test(path));
  expect(asked).toEqual([]);
});

test('campaigns that come back in another language say that they load', async ({ client, page }) => {
  await client.open(page, { app: { home_template: 'donation-list-1', home_id: 3351 } });
  await expect(page.locator('app-campaign-progress').first()).toBeVisible();
  await client.change({ answers: { get_content: { hold: true } } });
  await speakIndonesian(page);
  await expect(page.locator('ion-loading')).toBeVisible();
  await client.change({ answers: { get_content: null } });
  await expect(page.locator('app-campaign-progress').first()).toBeVisible();
});
