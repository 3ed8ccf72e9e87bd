/*
 * Follows users and guests through writing and editing testimonials and through contributing to
 * wishes. The tests hold, refuse or release the server's answers while the page is in use, then
 * compare what is shown with the requests that were recorded. Two rules run through them: what was
 * typed survives a failure or a reload, and whoever isn't properly signed in is led to the login
 * page without anything being sent. The wishlist tests share one helper for choosing how to
 * contribute, which needs a quantity to have been entered first.
 */
import type { Page } from '@playwright/test';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';

/**
 * Bound to the list page, so cards that another page may show aren't counted.
 */
const cards = (page: Page) => page.locator('app-testimonial-1 app-comment-card');
const text = (page: Page) => page.locator('ion-textarea textarea');
const list = '/testimonial-1/3300';

test('a user writes a testimonial, once', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // The answer to the post is held, so the second click of the double click below falls while the
  // first post is still under way.
  await client.open(page, { answers: { post_testimonial: { hold: true } } }, '/home-13/24');
  await page.getByText('What guests say').click();
  await expect(page.locator('app-testimonial-1 ion-title')).toHaveText('Testimonials');
  await expect(cards(page)).toHaveCount(5);
  // Of one's own words only
  await expect(cards(page).getByText('Edit')).toHaveCount(1);

  await page.getByLabel('Add', { exact: true }).click();
  await expect(text(page)).toBeFocused();
  await text(page).fill('Would miss the boat again.');
  await button(page, 'Add Testimony').dblclick();
  await expect.poll(() => client.requests('post_testimonial')).toHaveLength(1);
  await client.change({ answers: { post_testimonial: null } });
  await expect(alert(page)).toContainText('Successfully posted comment');
  await closeAlert(page);
  await expect(page).toHaveURL(/testimonial-1/);
  // Looked at again after the answer has come, since a second post could have been sent later than
  // the poll above saw.
  const [sent, ...others] = await client.requests('post_testimonial');
  expect(others).toEqual([]);
  // The post's id goes out as a string, as it stands in the address, but the user's id as a
  // number.
  expect(sent.body).toEqual({
    post_id: '3300',
    user_id: 501,
    content: 'Would miss the boat again.',
    company_id: expect.any(String),
    author: 'Sanna Ekberg',
  });
  await client.open(page, {}, list);
  await expect(cards(page).first()).toContainText('Would miss the boat again.');
});

test('a user changes a testimonial, whatever the network does meanwhile', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, list);
  await cards(page).getByText('Edit').click();
  await expect(text(page)).toHaveValue(/quiet room/);
  // These words are valid JSON on purpose: they have to be sent, stored and shown as plain text,
  // not be parsed into an object on the way.
  await text(page).fill('{"boat": "caught"}');
  // What has been typed outlives the answers that the network's return brings.
  await phone.offline();
  await phone.online();
  const loads = async () =>
    (await client.requests('get_content')).filter(({ path }) => path.startsWith('/v1/comment/'));
  // The first load came with opening the editor, the second comes with the network's return.
  // Checking the text before the second was asked for would prove nothing.
  await expect.poll(loads).toHaveLength(2);
  await expect(text(page)).toHaveValue('{"boat": "caught"}');
  await button(page, 'Edit Testimony').click();
  await expect(alert(page)).toContainText('Successfully edit comment');
  await closeAlert(page);
  expect((await client.requests('edit_testimonial'))[0].headers).toMatchObject({
    'content-type': 'text/plain',
  });
  await client.open(page, {}, list);
  // An edited testimonial keeps its second place, whereas a newly written one goes to the top.
  await expect(cards(page).nth(1)).toContainText('{"boat": "caught"}');
});

test('a second change begins with the first one, also without a network', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, list);
  await cards(page).getByText('Edit').click();
  await expect(text(page)).toHaveValue(/quiet room/);
  await text(page).fill('Would miss the boat again.');
  await button(page, 'Edit Testimony').click();
  await closeAlert(page);
  // Waits until the editor has gone, so that the field found below belongs to the newly opened one
  // and not to the one being left.
  await expect(text(page)).toHaveCount(0);
  await phone.offline();
  await cards(page).getByText('Edit').click();
  await expect(text(page)).toHaveValue('Would miss the boat again.');
});

test('a refused testimonial stays on its page, and so does one without an answer', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, { answers: { post_testimonial: { status: 503 } } }, '/add-testimonial/3300');
  await text(page).fill('Nice');
  await button(page, 'Add Testimony').click();
  // The first post must have arrived before the answer is changed, or it could meet the refusal
  // meant for the second one.
  await expect.poll(() => client.requests('post_testimonial')).toHaveLength(1);
  await client.change({ answers: { post_testimonial: { body: { success: false } } } });
  await button(page, 'Add Testimony').click();
  await expect(alert(page)).toContainText('Failed to posted comment');
  await closeAlert(page);
  await expect(text(page)).toHaveValue('Nice');

  // Somebody else's words
  await client.open(page, {}, '/edit-testimonial/3320');
  await expect(text(page)).toHaveValue(/feeding the cat/);
  await text(page).fill('Terrible');
  await button(page, 'Edit Testimony').click();
  await expect(alert(page)).toContainText('Failed to edit comment');
  await closeAlert(page);
  await expect(text(page)).toHaveValue('Terrible');
  await client.open(page, {}, list);
  await expect(cards(page).first()).toContainText('feeding the cat');
});

test('a stored testimonial can not be emptied before it is there', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // With the stored text held back the field has nothing to show yet, and sending at this point
  // would overwrite the testimonial with nothing.
  await client.open(page, { answers: { get_content: { hold: true } } }, '/edit-testimonial/3321');
  await expect(button(page, 'Edit Testimony')).toBeDisabled();
  await client.change({ answers: { get_content: null } });
  await expect(button(page, 'Edit Testimony')).toBeEnabled();
  await expect(text(page)).toHaveValue(/quiet room/);
});

for (const editor of ['add-testimonial/3300', 'edit-testimonial/3321']) {
  test(`a visitor of ${editor} signs in first, and doesn't come back to it`, async ({ client, page }) => {
    const content = `<button class="zq-button" onclick="changeAppPage('${editor}')">Go on</button>`;
    const posts = { 900: { title: 'A way there', feature_type: 'content-only', content } };
    await client.open(page, { posts }, '/content-only/900');
    await button(page, 'Go on').click();
    await expect(page).toHaveURL(/login-1/);
    // Back leads to the page before the editor. If the editor had stayed in the history, a visitor
    // who is still not signed in would be sent to the login page again.
    await page.locator('app-login-1 ion-back-button').click();
    await expect(button(page, 'Go on')).toBeVisible();
    await expect(page).toHaveURL(/content-only/);
  });
}

test('whoever can not be named signs in anew', async ({ client, page, phone }) => {
  // Stored before the app opens, so it starts with a user who has a name but no id. That is enough
  // to see the editor, but not to post.
  phone.store('logged_in_user', { username: 'Nobody' });
  await client.open(page, {}, '/add-testimonial/3300');
  await button(page, 'Add Testimony').click();
  await expect(alert(page)).toContainText('Login to post testimonial');
  await closeAlert(page);
  await expect(page).toHaveURL(/login-1/);
  expect(await client.requests('post_testimonial')).toEqual([]);
});

/**
 * The first button opens the choice, the second makes it. Contribute is disabled while the
 * quantity is empty, so callers enter one beforehand.
 */
async function contribute(page: Page, way: string): Promise<void> {
  await button(page, 'Contribute').click();
  await button(page, way).click();
}

test('a guest is asked to sign in before giving anything', async ({ client, page }) => {
  await client.open(page, {}, '/wishlist-1/3302');
  await page.getByText('Masks for small faces').click();
  await expect(button(page, 'Contribute')).toBeDisabled();
  await page.getByLabel('Quantity').fill('2');
  await contribute(page, 'Buy Here');
  await expect(alert(page)).toContainText('You have to login before continue');
  await closeAlert(page);
  // The first way of contributing was turned down above; this one has to ask for the login as
  // well, and its alert leads there.
  await contribute(page, 'I Will Buy It Myself');
  await answerAlert(page, 'Login Now');
  await expect(page).toHaveURL(/login-1/);
  expect(await client.requests('post_transaction')).toEqual([]);
});

test('a user buys what is wished for, and finds the order and the new count', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, { answers: { post_transaction: { status: 503 } } }, '/wishlist-detail-1/3312');
  await expect(page.getByText('Need 12, Has 3')).toBeVisible();
  // The wish needs 12 and has 3, so 9 are left. From 8, the first tap gives 9 and the second
  // changes nothing.
  await page.getByLabel('Quantity').fill('8');
  await button(page, 'More').click();
  await button(page, 'More').click();
  await expect(page.getByLabel('Quantity')).toHaveValue('9');
  await contribute(page, 'I Will Buy It Myself');
  await expect.poll(() => client.requests('post_transaction')).toHaveLength(1);
  await client.change({ answers: { post_transaction: null } });
  // The failed order left the quantity in place, so it can be sent again without being typed anew;
  // the body at index 1 is this second attempt.
  await contribute(page, 'I Will Buy It Myself');
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  expect((await client.requests('post_transaction'))[1].body).toEqual({
    product_ids: 3312,
    qtys: 9,
    name: 'Sanna Ekberg',
    email: 'sanna@kelombari.example',
    address: '',
    comments: '',
    phone: '',
    payment_type: 'cod',
    meta: '{"wishlist":true}',
    token: expect.any(String),
  });
  await answerAlert(page, 'Pay Now');
  await expect(page.locator('ion-footer').getByText('How to contribute')).toBeVisible();
  // For 9 pieces this comes to 120,500.00 each.
  await expect(page.getByText('Rp. 1,084,500.00').first()).toBeVisible();

  await page.goBack();
  await expect(page.getByLabel('Quantity')).toHaveValue('');
  await client.open(page, {}, '/wishlist-detail-1/3312');
  // The 9 ordered pieces are added to the 3 there were, which fills the need of 12.
  await expect(page.getByText('Need 12, Has 12')).toBeVisible();
});

test('what is bought here is paid like any order', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/wishlist-detail-1/3310');
  // The quantity starts empty, so one tap is needed before Contribute can be used.
  await button(page, 'More').click();
  await contribute(page, 'Buy Here');
  await answerAlert(page, 'Pay Now');
  // Buying here ends in the usual payment instructions, unlike buying it oneself, which shows how
  // to contribute.
  await expect(page.locator('ion-footer').getByText('How to Pay')).toBeVisible();
});

test('wishes are there without a network, whatever is missing of them', async ({ client, page, phone }) => {
  // A price that is no number, and null for the rest, must neither break the wish's page nor leave
  // traces such as NaN in the list.
  const posts = { 3311: { meta: { price: 'dear', need: null, get: null, subtitle: null } } };
  await client.open(page, { posts, options: { login_enabled: false } }, '/wishlist-1/3302');
  const rows = page.locator('app-picture-row');
  // Visited while there is a network, so that its page can be shown again without one.
  await rows.nth(1).click();
  await expect(page.getByText('went overboard')).toBeVisible();
  await phone.offline();
  await client.open(page, {}, '/wishlist-detail-1/3311');
  await expect(page.getByText('went overboard')).toBeVisible();
  await expect(button(page, 'More')).toHaveCount(0);
  await expect(button(page, 'Contribute')).toHaveCount(0);
  await client.open(page, {}, '/wishlist-1/3302');
  // The damaged wish keeps its row among the others.
  await expect(rows).toHaveCount(4);
  await expect(page.locator('app-wishlist-1')).not.toContainText(/NaN|undefined|null/);
});
