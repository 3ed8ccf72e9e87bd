/*
 * Follows bookings from the form to the history, including those that are bought through the cart.
 * The helpers fill the form and pull it down to refresh, and client.requests shows what reached
 * the back-end. Many tests are about timing: a response is held, lost or refused while the user
 * goes on, and the page must neither lose what was typed nor fall back to an older state. For
 * that, a wait for a response is set up before the action that causes it. Tests that go offline
 * show what the app has stored itself.
 */
import type { Page } from '@playwright/test';
import { userPosts } from '../backend/demo/bookings';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { cartOn, checkout, goodsAlone, plain } from './fixtures/cart';
import { chooseInMenu } from './fixtures/menu';
import { test as previewTest } from './fixtures/client';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';
import { pull } from './fixtures/swipe';
import { signIn, signOut } from './fixtures/sign-in';
import { keepBack, loseAnswer, tamper } from './fixtures/tamper';

const cards = (page: Page) => page.locator('app-booking-history ion-card');

/** Turns the wheels of a day or a time. */
async function choose(page: Page, field: string, value: string): Promise<void> {
  await page.locator('app-form-field', { hasText: field }).getByRole('button').click();
  // Sets the value on the element instead of turning the wheels. The page takes it over when OK is
  // tapped, and the wait for the picker to go keeps two pickers from overlapping.
  await page
    .locator('ion-datetime')
    .evaluate((wheels: HTMLIonDatetimeElement, to) => (wheels.value = to), value);
  await button(page, 'OK').click();
  await expect(page.locator('app-date-picker')).toHaveCount(0);
}

async function pullForm(page: Page): Promise<void> {
  // A pull refreshes only from the top of the page, so a form that is scrolled down has to go back
  // up first.
  await page.locator('ion-content.zq-page').evaluate((area: HTMLIonContentElement) => area.scrollToTop());
  await pull(page, 400);
}

/**
 * Fills the three usual fields. The day can be given, so that a second booking can be told from
 * the first; the time is 09:05 each time.
 */
async function fillIn(page: Page, day = '2030-03-05'): Promise<void> {
  await page.getByLabel('Name', { exact: true }).fill('Sanna');
  await choose(page, 'Booking Date', day);
  await choose(page, 'Booking Time', '09:05');
}

test('a guest is asked to sign in for a table, and nothing typed is lost', async ({ client, page }) => {
  await client.open(page, {}, '/booking-list-1/3200');
  await page.getByText('A table by the water').click();
  // The empty form can't be sent. After fillIn the button works for a guest too, and the request
  // to sign in comes on the tap.
  await expect(button(page, 'Book Now')).toBeDisabled();
  await fillIn(page);
  await button(page, 'Book Now').click();
  await expect(alert(page)).toContainText('Please login to place a booking');
  await answerAlert(page, 'Ok');
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Sanna');
  expect(await client.requests('post_contact')).toEqual([]);
});

test('a table is booked, once, and found again', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // The first attempt is refused. The name must stay in the form, so that the second can be sent
  // without typing again.
  await client.open(page, { answers: { post_contact: { status: 503 } } }, '/booking-detail-1/3201');
  await fillIn(page);
  await button(page, 'Book Now').click();
  await expect(alert(page)).toContainText('Booking Failed');
  await answerAlert(page, 'Ok');
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Sanna');
  expect(await client.requests('post_contact')).toHaveLength(1);

  await client.change({ answers: { post_contact: null } });
  await button(page, 'Book Now').dblclick();
  await expect(alert(page)).toContainText(/Booking Number: KLB-\d+\s*Submitted/);
  // Leaves out the refused attempt and takes the next. An empty rest proves that the double click
  // booked one table.
  const [, sent, ...others] = await client.requests('post_contact');
  expect(others).toEqual([]);
  expect(sent.body).toMatchObject({ post_id: '3201', user_id: 501, content: 'place a booking' });
  // The fields travel as a JSON string inside the body, hence the parse. The day 2030-03-05 is
  // sent with slashes, as 2030/03/05.
  expect(JSON.parse((sent.body as { meta: string }).meta)).toEqual({
    name: 'Sanna',
    booking_date: '2030/03/05',
    booking_time: '09:05',
  });
  await answerAlert(page, 'Ok');
  // The form is emptied after a success, in contrast to the failure above.
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('');

  await page.locator('ion-back-button').last().click();
  await chooseInMenu(page, 'Booking History');
  await expect(cards(page).first()).toContainText(': 2030/03/05');
  await cards(page).first().locator('ion-item').click();
  await expect(page).toHaveURL(/booking-detail-1\/3201/);
});

test('a supper asks for more, and keeps what was typed until it is pulled', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/booking-detail-1/3203');
  await page.getByLabel('Who is coming?').fill('Sanna');
  await page.getByLabel('How many of you?').fill('3');
  await choose(page, 'Which evening?', '2030-03-05');
  await choose(page, 'Hungry from', '19:30');
  await page.getByRole('textbox', { name: 'Phone number' }).fill('+62 812-0000');
  // The button waits for a phone code as well; the +62 typed into the number doesn't replace that
  // choice.
  await expect(button(page, 'Book Now')).toBeDisabled();
  await page.locator('app-phone-code-select').getByRole('button').click();
  await page.getByText('Indonesia(+62)').click();

  // Losing and regaining the network makes the page load its post again. The wait starts before
  // the phone is online, as the response could otherwise be missed, and the booking then proves
  // that the typed fields survived.
  await phone.offline();
  const loaded = page.waitForResponse(/\/v1\/posts\//);
  await phone.online();
  await loaded;
  await button(page, 'Book Now').click();
  await expect(alert(page)).toContainText('Booking Submitted');
  const [{ body }] = await client.requests('post_contact');
  // The phone number is sent as a number without its code: '+62 812-0000' loses the 62, the space
  // and the dash and becomes 8120000. A field left empty is sent as an empty string.
  expect(JSON.parse((body as { meta: string }).meta)).toMatchObject({
    guests: 3,
    phone: { phone_number: 8_120_000, phone_code: '62' },
    phone_code: '62',
    pick_up: '',
  });
  await answerAlert(page, 'Ok');

  await page.getByLabel('Who is coming?').fill('Odile');
  const guests = page.getByLabel('How many of you?');
  // Typed key by key, because fill refuses text that isn't a number in such a field.
  await guests.pressSequentially('2-3');
  await expect(page.getByRole('alert')).toHaveText('Wrong Format');
  await pullForm(page);
  await expect(page.getByLabel('Who is coming?')).toHaveValue('');
  // A number field with unreadable text reports an empty value, so its value can't show whether
  // the text is gone. The validity flag can: it is false once nothing unreadable is left.
  await expect.poll(() => guests.evaluate((input: HTMLInputElement) => input.validity.badInput)).toBe(false);
});

test('a pull empties what stood there, and nothing that is typed while it waits', async ({
  client,
  page,
}) => {
  const [name, guests] = [page.getByLabel('Who is coming?'), page.getByLabel('How many of you?')];
  await client.open(page, {}, '/booking-detail-1/3203');
  await name.fill('Sanna');
  await guests.fill('3');
  await client.change({ answers: { get_content: { status: 503 } } });
  // With a refused reload the pull must change nothing. The refresher has to be at rest before the
  // name is checked, or the check could come ahead of a late reset.
  const refused = page.waitForResponse(/\/v1\/posts\//);
  await pullForm(page);
  await (await refused).finished();
  await expect(page.locator('ion-refresher')).not.toHaveClass(/refresher-active/);
  await expect(name).toHaveValue('Sanna');

  await client.change({ answers: { get_content: null } });
  // Holds the response so that the name can be changed between the pull and its end. Guests still
  // has the 3 from before the pull and is emptied, while the name typed since then stays.
  const { answered, release } = await keepBack(page, /\/v1\/posts\//);
  await pullForm(page);
  await answered;
  await name.fill('Odile');
  release();
  await expect(guests).toHaveValue('');
  await expect(name).toHaveValue('Odile');
});

test('a boat goes into the cart alone, for one day, and costs the same there', async ({
  client,
  page,
  phone,
}) => {
  const mug = { id: 305, title: 'Harbour mug', image: '', qty: 1 };
  const add = button(page, 'Add to Cart');
  // The cart already holds a mug before the app starts, so adding the boat meets goods of another
  // kind.
  phone.store('shopping_cart', [mug]);
  await phone.signIn(client);
  await client.open(page, { options: { ...plain, ...goodsAlone } }, '/booking-detail-1/3202');
  await fillIn(page);
  await add.click();
  await expect(alert(page)).toContainText('Different Product');
  await answerAlert(page, 'Cancel');
  // Cancel leaves the cart as it was. The next round answers OK, and the boat takes the place of
  // the mug.
  expect(cartOn(phone)).toEqual([mug]);
  await add.dblclick();
  await answerAlert(page, 'OK');
  await expect(alert(page)).toContainText('Item Added to Shopping Cart');
  await answerAlert(page, 'Check Out');
  await expect(page).toHaveURL(/shopping-cart/);

  // The same boat is booked again for another day. The cart must then hold one entry with a
  // quantity of 1 and the new day, not two entries or a quantity of 2.
  await page.goBack();
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('');
  await fillIn(page, '2030-04-01');
  await add.click();
  await answerAlert(page, 'Check Out');
  // In the cart the day keeps its dashes, while a booking sent directly has slashes.
  const data_booking = {
    booking_product_id: '3202',
    name: 'Sanna',
    booking_date: '2030-04-01',
    booking_time: '09:05',
  };
  expect(cartOn(phone)).toMatchObject([{ id: '3202', qty: 1, price: '650000', data_booking }]);

  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ total, body }] = await client.orders();
  // One boat at '650000' makes a total of 650000. The order carries the booking's fields as JSON
  // under the product's id, and no separate booking request is made.
  expect(total).toBe(650_000);
  expect(JSON.parse(String(body.booking_detail))).toEqual({ 3202: data_booking });
  expect(await client.requests('post_contact')).toEqual([]);
});

test('what has no price is not sold, and a form that can not be read is the usual one', async ({
  client,
  page,
}) => {
  // An empty price and two texts that break off as JSON. The form falls back to its usual fields,
  // which fillIn relies on.
  const meta = { booking_price: '', default_booking_fields: '[{', custom_booking_fields: '[{' };
  await client.open(page, { posts: { 3202: { meta } } }, '/booking-detail-1/3202');
  await fillIn(page);
  // Enter can submit a form without a tap on the button, so a disabled button alone would not
  // prove that nothing is added.
  await page.getByLabel('Name', { exact: true }).press('Enter');
  await expect(button(page, 'Add to Cart')).toBeDisabled();
  await expect(alert(page)).toHaveCount(0);
});

test('what is still placed can be canceled, and is there without a network', async ({
  client,
  page,
  phone,
}) => {
  // The pattern finds the buttons by their accessible name, which holds the booking number. Their
  // count tells how many bookings can still be canceled: 2 at first, 1 after the success.
  const cancel = page.getByRole('button', { name: /^Cancel Booking KLB/ });
  const first = cards(page).first();
  await phone.signIn(client);
  await client.open(page, { answers: { cancel_booking: { status: 503 } } }, '/booking-history');
  await expect(cards(page)).toHaveCount(10);
  await expect(cancel).toHaveCount(2);
  await cancel.first().click();
  await expect(alert(page)).toContainText('Failed to cancel booking.');
  await closeAlert(page);
  await expect(first).toContainText('Placed');

  await client.change({ answers: { cancel_booking: null } });
  await cancel.first().dblclick();
  await expect(alert(page)).toContainText('Successfully cancelled booking.');
  await closeAlert(page);
  await expect(first.locator('ion-badge')).toHaveText('Canceled');
  await expect(cancel).toHaveCount(1);
  // One request was refused with 503 and one succeeded, so the double click on the second try was
  // sent once.
  expect(await client.requests('cancel_booking')).toHaveLength(2);
  await expect(page).toHaveURL(/booking-history/);

  // The list grows from 10 to 12 on scrolling. Scrolling and counting are repeated together, since
  // a single scroll may come before the list is ready to load more.
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(cards(page)).toHaveCount(12, { timeout: 500 });
  }).toPass();
  await phone.offline();
  await client.open(page, {}, '/booking-history');
  // Without a network the second page is there too, so the stored list holds what was loaded later
  // and not just the first 10.
  await expect(cards(page)).toHaveCount(12);
  await phone.online();

  await signOut(page);
  await expect(page).not.toHaveURL(/booking-history/);
  await client.open(page, {}, '/booking-history');
  await expect(page.getByText('Please Login Before Access Booking')).toBeVisible();
  // A guest's pull must end without a request. The count is taken first and compared once the
  // refresher is at rest.
  const asked = (await client.requests('get_content')).length;
  await pull(page);
  await expect(page.locator('ion-refresher')).not.toHaveClass(/refresher-active/);
  expect(await client.requests('get_content')).toHaveLength(asked);
  await button(page, 'Login').click();
  await expect(page).toHaveURL(/login-1/);
});

// The phone of the other tests has no cache.
previewTest('a cancellation reaches the client, whatever the browser has kept', async ({ client, page }) => {
  // The answer allows the browser to keep it for 600 seconds. A second cancellation answered from
  // that cache would never reach the back-end, and the count in the loop would stay at 1.
  const kept = { body: { success: true }, headers: { 'Cache-Control': 'max-age=600' } };
  await client.open(page, { answers: { cancel_booking: kept } }, '/login-1');
  await signIn(page);
  await closeAlert(page);
  for (const count of [1, 2]) {
    // The list is asked for anew each time, and the back-end has cancelled nothing.
    await chooseInMenu(page, 'Setting');
    await chooseInMenu(page, 'Booking History');
    await page
      .getByRole('button', { name: /^Cancel Booking KLB/ })
      .first()
      .click();
    await expect(alert(page)).toContainText('Successfully cancelled booking.');
    await closeAlert(page);
    expect(await client.requests('cancel_booking')).toHaveLength(count);
  }
});

test('a canceled booking stays so, whatever older answer is still on its way', async ({
  client,
  page,
  phone,
}) => {
  const first = cards(page).first();
  await phone.signIn(client);
  await client.open(page, {}, '/booking-history');
  // Leaves the list for a booking's page, so that coming back makes the app ask for the history
  // again.
  await first.locator('ion-item').click();
  await expect(button(page, 'Book Now')).toBeVisible();

  const history = /\/v1\/booking-history\//;
  const { answered, release } = await keepBack(page, history);
  await phone.pressBack();
  // The held answer was made before the cancellation, so it still calls the booking placed.
  // Waiting for it here fixes that order.
  await answered;
  await page
    .getByRole('button', { name: /^Cancel Booking KLB/ })
    .first()
    .click();
  await closeAlert(page);
  const late = page.waitForResponse(history);
  release();
  await (await late).finished();
  // Opening the history offline shows what was stored. The late answer must not have overwritten
  // the cancellation there either.
  await phone.offline();
  await client.open(page, {}, '/booking-history');
  await expect(first.locator('ion-badge')).toHaveText('Canceled');
});

test('a booking far down that may have been canceled is asked about until that is known', async ({
  client,
  page,
  phone,
}) => {
  // The first of the demo bookings appears last in the history, at index 11 and thus beyond the
  // first 10. Making it placed gives it a Cancel button.
  const [oldest, ...others] = userPosts;
  const booking = { ...oldest.booking!, booking_status: 'placed' };
  const last = cards(page).nth(11);
  const cancel = last.getByRole('button', { name: 'Cancel Booking' });
  await phone.signIn(client);
  await client.open(page, { user_posts: [{ ...oldest, booking }, ...others] }, '/booking-history');
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(cancel).toBeVisible({ timeout: 500 });
  }).toPass();

  await loseAnswer(page, /cancel-booking/);
  // Set up before the tap, this catches the first response with status 503. As get_content fails
  // as well, the app can't find out whether the cancellation went through, and the booking stays
  // as Placed.
  const lost = page.waitForResponse((answer) => answer.status() === 503);
  await client.change({ answers: { get_content: { status: 503 } } });
  await cancel.click();
  await expect(alert(page)).toContainText('Failed to cancel booking.');
  await closeAlert(page);
  await lost;
  await expect(last).toContainText('Placed');

  // The back-end has nothing left to cancel.
  await client.change({ answers: { get_content: null } });
  await cancel.click();
  await expect(alert(page)).toContainText('Failed to cancel booking.');
  await closeAlert(page);
  // The second attempt fails too, but now the bookings can be asked for. The page shows the state
  // the back-end reports, and the row keeps its place in view.
  await expect(last).toContainText('Canceled');
  await expect(last).toBeInViewport();
});

test('whoever comes back to the bookings keeps the place, and one request brings what is new', async ({
  client,
  page,
  phone,
}) => {
  const last = cards(page).nth(11);
  await phone.signIn(client);
  await client.open(page, {}, '/booking-history');
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(last).toBeVisible({ timeout: 500 });
  }).toPass();
  // Finds the row by its title, because a new booking on top will move it from index 11 to 12.
  const inSight = cards(page).filter({ hasText: await last.locator('h2').innerText() });
  await last.locator('ion-item').click();
  await expect(button(page, 'Book Now')).toBeVisible();

  // Counts the requests for the history, each of which passes through this function. It puts a new
  // booking on top and marks every one as expired, so both an added and a changed row can be seen.
  let asked = 0;
  await tamper<{ user_post: object[] }>(page, /\/v1\/booking-history\//, ({ user_post, ...answer }) => {
    asked++;
    const changed = { user_post_meta: [], booking_status: 'expired' };
    const added = { ...user_post[0], id: 1, booking_number: 'NEW-1' };
    return { ...answer, user_post: [added, ...user_post].map((booking) => ({ ...booking, ...changed })) };
  });
  await phone.pressBack();
  await expect(cards(page).first()).toContainText('NEW-1Expired');
  await expect(inSight).toBeInViewport();
  // Twelve bookings are more than one page of 10, yet coming back may cost a single request.
  expect(asked).toBe(1);
});

test('a list of things to book opens each on its own page, and may have no title', async ({
  client,
  page,
}) => {
  const title = page.locator('app-booking-list-1 ion-title');
  const term = { title: 'Plain', post_template_name: 'default' };
  await client.open(page, { terms: { 3200: term } }, '/booking-list-1/3200');
  await expect(title).toHaveText('Plain');
  await client.open(
    page,
    { terms: { 3200: { meta: { lang_title: { english: '' } } } } },
    '/booking-list-1/3200',
  );
  // Waits for the list first. An empty title right after opening would prove nothing, as nothing
  // may have loaded by then.
  await page.getByText('Supper by the fire').waitFor();
  await expect(title).toHaveText('');
  await page.getByText('Supper by the fire').click();
  await expect(page).toHaveURL(/booking-detail-1\/3203/);
});
