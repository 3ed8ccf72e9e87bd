/*
 * Checks the pages through which a user deals with a place or an organiser: events, jobs,
 * services, branches and the learning platform. Each test opens a page by its address or through
 * the menu, often with a post or an answer replaced, and then looks at the screen, the requests,
 * the cart on the phone or the plugin calls. Requests and plugin calls add up over several
 * openings within a test, so expected counts include the earlier steps. The bookings depend on the
 * page's clock, which is set before the page works out a time.
 */
import type { ApiFunction } from '../src/app/core/backend/api-urls';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { cartOn } from './fixtures/cart';
import { nextAddress } from './fixtures/dialler';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';

/**
 * Makes one backend function fail. The type of `name` keeps a misspelt function from compiling.
 */
const status503 = (name: ApiFunction) => ({ answers: { [name]: { status: 503 } } });

test('a user comes to an event, once, and is still expected without a network', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  // The held answer keeps the first request open while the second click of the double click
  // arrives.
  await client.open(page, { answers: { post_contact: { hold: true } } }, '/event-detail-1/2800');
  await button(page, 'I Will Attend this Event').dblclick();
  await expect.poll(() => client.requests('post_contact')).toHaveLength(1);
  await client.change({ answers: { post_contact: null } });
  await expect(alert(page)).toContainText('Attending Event Success');
  await answerAlert(page, 'Ok');
  // Counted again after the answer, since a second request could have come later than the first
  // count.
  const [sent, ...others] = await client.requests('post_contact');
  expect(others).toEqual([]);
  // Compares the whole body: a further field would fail, and so would an id sent as a string.
  expect(sent.body).toEqual({
    company_id: expect.any(String),
    user_id: 501,
    post_id: 2800,
    content: 'I Will Attend this Event',
  });
  await expect(button(page, 'You are attending this event')).toBeDisabled();

  await phone.offline();
  // Without a network, the attendance has to come from what the phone has kept.
  await client.open(page, {}, '/event-detail-1/2800');
  await expect(button(page, 'You are attending this event')).toBeDisabled();
  await phone.online();
  await client.open(page, {}, '/event-detail-1/2800');
  await expect(button(page, 'You are attending this event')).toBeDisabled();
});

test('a guest is led to the sign-in, and an application that fails can be sent again', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {}, '/career-detail-1/2820');
  await button(page, 'Apply').click();
  await expect(alert(page)).toContainText('Please Login to Apply');
  await answerAlert(page, 'Login Now');
  await expect(page).toHaveURL(/\/login-1\b/);
  // The guest was stopped before anything was sent, not turned away by the backend.
  expect(await client.requests('post_contact')).toEqual([]);

  await phone.signIn(client);
  await client.open(page, status503('post_contact'), '/career-detail-1/2820');
  // Each round sets the answer for the next press. The first press meets status 503, the second a
  // proper answer with `success: false`, and the third, after the loop, the normal one.
  for (const answer of [{ body: { success: false } }, null]) {
    await button(page, 'Apply').click();
    await expect(alert(page)).toContainText('Applying Job Failed.');
    await client.change({ answers: { post_contact: answer } });
    await answerAlert(page, 'Ok');
  }
  await button(page, 'Apply').click();
  await expect(alert(page)).toContainText('Applying Job Success');
  await answerAlert(page, 'Ok');
  await expect(button(page, 'Thank you for applying')).toBeDisabled();
});

test('services are found by category and by name', async ({ client, page }) => {
  const rows = page.locator('app-picture-row');
  const asked = async () => (await client.requests('get_content')).at(-1)?.query;
  await client.open(page, {}, '/service-list-1/760');
  await expect(rows).toHaveCount(4);
  // Without a choice the field is left out of the query altogether.
  expect(await asked()).not.toHaveProperty('category');
  await expect(rows.last()).toContainText('Closed');
  await expect(rows.nth(1)).toContainText('Rp. 40,000.50');

  const search = page.getByPlaceholder('Search Here');
  await search.fill('kayak');
  await search.press('Enter');
  await expect(rows).toHaveCount(1);
  // Choosing a category ends the search by name: the word leaves both the query and the box, and
  // two services appear where 'kayak' had left one.
  await page.locator('ion-select').click();
  await alert(page).getByText('On land').click();
  await closeAlert(page);
  await expect(rows).toHaveCount(2);
  expect(await asked()).not.toHaveProperty('search');
  await expect(search).toHaveValue('');

  await rows.first().click();
  await expect(page).toHaveURL(/service-detail-1\/2840/);
});

test('a service is booked for an hour, and for another one instead', async ({ client, page, phone }) => {
  const time = page.getByRole('button', { name: 'Booking Time' });
  const book = button(page, 'Add to Cart');
  // Months count from 0, so 4 is May, and the time is local. The clock stands still until it is
  // set again, which makes the offered hour predictable: 06:10 leads to 07:00.
  await page.clock.setFixedTime(new Date(2030, 4, 15, 6, 10));
  await client.open(page, {}, '/service-detail-1/2840');
  await expect(time).toContainText('07:00');
  await time.click();
  // Confirming the picker without a change must keep the offered time.
  await button(page, 'OK').click();
  await expect(page.locator('ion-datetime')).toHaveCount(0);
  await expect(time).toContainText('07:00');
  await book.dblclick();
  await answerAlert(page, 'Check Out');
  await expect(page).toHaveURL(/shopping-cart/);

  // By now 07:00 has passed. Coming back to the page at 12:31 must offer the next hour, 13:00.
  await page.clock.setFixedTime(new Date(2030, 4, 15, 12, 31));
  await page.goBack();
  await expect(time).toContainText('13:00');
  await book.click();
  await answerAlert(page, 'Check Out');
  const cart = cartOn(phone);
  // Still one entry with a quantity of 1, after a double click and a second booking: the new hour
  // replaces the old one.
  expect(cart).toMatchObject([{ id: 2840, qty: 1, price: 95_000, is_service: 'YES', deliverable: 'NO' }]);
  // The offset is left open because it depends on the time zone that the test runs in.
  expect(cart[0].bookingTime).toMatch(/^2030-05-15T13:00:00[+-]\d\d:\d\d$/);

  // At 20:45 the page still shows 21:00, but booking it is refused. The cart must then keep the
  // 13:00 booking unchanged.
  await page.clock.setFixedTime(new Date(2030, 4, 15, 20, 45));
  await page.goBack();
  await expect(time).toContainText('21:00');
  await book.click();
  await expect(alert(page)).toContainText('Booking time has passed');
  await closeAlert(page);
  expect(cartOn(phone)).toEqual(cart);
});

test('a service is booked for the day that was shown, up to midnight', async ({ client, page, phone }) => {
  const time = page.getByRole('button', { name: 'Booking Time' });
  const book = async () => {
    await button(page, 'Add to Cart').click();
    await answerAlert(page, 'Check Out');
    await expect(page).toHaveURL(/shopping-cart/);
    return cartOn(phone)[0].bookingTime;
  };
  // Opening hours that run past midnight, in steps of 15 minutes: at 23:40 the next step is 23:45.
  const data_service = { open_time: '18:00', closed_time: '02:00', interval: 15, booking_before: 0 };
  await page.clock.setFixedTime(new Date(2030, 4, 15, 23, 40));
  await client.open(page, { posts: { 2840: { data_service } } }, '/service-detail-1/2840');
  await expect(time).toContainText('23:45');
  // Midnight passes while 23:45 is on screen. The booking must carry the 15th, the day it was
  // shown for, and not the 16th that the clock has reached.
  await page.clock.setFixedTime(new Date(2030, 4, 16, 0, 5));
  expect(await book()).toMatch(/^2030-05-15T23:45:00/);

  await page.goBack();
  await expect(time).toContainText('18:00');
  await page.clock.setFixedTime(new Date(2030, 4, 17, 19, 5));
  // Taking up the phone again makes the open page work out its time anew: 19:05 on the 17th gives
  // 19:15 of that day.
  await phone.takeUp();
  await expect(time).toContainText('19:15');
  expect(await book()).toMatch(/^2030-05-17T19:15:00/);
});

test('what can not be booked is shown, and not sold', async ({ client, page, phone }) => {
  // Waits for the description, so that a missing button means a decision of the page and not a
  // page that is still empty.
  const open = async (data_service: unknown) => {
    await client.open(page, { posts: { 2840: { data_service } } }, '/service-detail-1/2840');
    await expect(page.getByText('one patient teacher')).toBeVisible();
  };
  // Three degrees: an unreadable closing time leaves the button disabled, a closed service answers
  // a press with an alert, and no service data means no button. The cart stays empty through all
  // of them.
  await open({ closed_time: 'late' });
  await expect(button(page, 'Add to Cart')).toBeDisabled();
  await open({ closed_time: '21:30', is_open: 0 });
  await button(page, 'Add to Cart').click();
  await expect(alert(page)).toContainText('This Service is Closed');
  await closeAlert(page);
  await open(null);
  await expect(button(page, 'Add to Cart')).toHaveCount(0);
  expect(cartOn(phone)).toEqual([]);
});

test('a branch says how to reach it', async ({ client, page, phone }) => {
  const opened = () => phone.calls('InAppBrowser', 'openInExternalBrowser').map(({ options }) => options.url);
  await client.open(page);
  await chooseInMenu(page, 'Find us');
  await expect(page.getByText('behind the blue boats 00410')).toBeVisible();

  // The field holds JSON as text. The second entry has no type and a mail address for its url,
  // which must become a `mailto:` link.
  const social_media = JSON.stringify([
    { type: 'website', title: 'kelombari.example', url: 'https://kelombari.example' },
    { title: 'Yusra', url: 'yusra@kelombari.example' },
  ]);
  await client.change({
    posts: { 133: { meta: { map_lat: '-8.5', city: 'New Kelombari', social_media } } },
  });
  // The return of the network makes the open page fetch its post again, so the new values arrive
  // without another visit.
  await phone.offline();
  await phone.online();
  await expect(page.getByText('New Kelombari')).toBeVisible();
  await expect(page.locator('app-tile-map .leaflet-marker-icon')).toBeInViewport();
  await button(page, 'Get Direction').click();
  // The change gave a latitude alone, so the longitude is still the one from before. %2C is the
  // encoded comma between them.
  await expect.poll(opened).toContainEqual(expect.stringContaining('destination=-8.5%2C119.8812'));

  await button(page, 'Copy kelombari.example').click();
  await expect(page.locator('ion-toast')).toContainText('URL copied');
  expect(phone.calls('Clipboard', 'write')).toMatchObject([
    { options: { string: 'https://kelombari.example' } },
  ]);
  // The same press that copies the address also opens it, once.
  await expect.poll(() => phone.calls('Browser', 'open')).toHaveLength(1);

  // The listener has to be there before the press. The function it returns then gives the address
  // that the press led to, with the spaces gone from the number.
  const dialled = await nextAddress(page);
  await page.getByRole('link', { name: '+62 0000 4411' }).click();
  expect(await dialled()).toBe('tel:+6200004411');
  const written = await nextAddress(page);
  await button(page, 'Yusra').click();
  expect(await written()).toBe('mailto:yusra@kelombari.example');
});

for (const layout of ['contact', 'contact-2-1', 'contact-2-2', 'contact-2-3', 'contact-3']) {
  test(`${layout} shows what there is, and says when there is nothing`, async ({ client, page }) => {
    const isPictured = layout.startsWith('contact-2');
    const hasMap = layout !== 'contact-3';
    // Social media that can't be parsed and a latitude that is no number must not take the rest
    // along: the telephone link still appears, and just the directions are disabled.
    const meta = { contacts: '+1', social_media: '[{"url": broken', map_lat: 'north', map_lng: '7' };
    const posts = {
      900: { title: 'Half a branch', feature_type: layout, meta },
      901: { title: 'No branch', feature_type: layout, meta: { map_lat: '1', map_lng: '2' } },
    };
    await client.open(page, { posts }, `/${layout}/900`);
    await expect(page.getByRole('link', { name: '+1' })).toBeVisible();
    await expect(page.locator('app-viewer-picture')).toHaveCount(isPictured ? 1 : 0);
    if (hasMap) await expect(button(page, 'Get Direction')).toBeDisabled();
    else await expect(page.locator('ion-footer')).toHaveCount(0);

    // Post 901 has a position but no way to get in touch. That counts as nothing to show, so the
    // map stays away too.
    await client.open(page, {}, `/${layout}/901`);
    await expect(page.locator('app-empty-state img')).toBeVisible();
    await expect(page.locator('app-tile-map, ion-footer')).toHaveCount(0);
  });
}

test('the name of a place fits on a map beside a picture', async ({ client, page }) => {
  await client.open(page, {}, '/contact-2-1/133');
  // A ratio of 1 asks for the whole popup within the window, not just a part of it.
  await expect(page.locator('.leaflet-popup-content-wrapper')).toBeInViewport({ ratio: 1 });
});

test('lists open each post on the page that it, or the list, names', async ({ client, page }) => {
  const posts = { 900: { title: 'The one', feature_type: 'content-only', summary: 'Here' } };
  // Post and list name different pages here, `content-only` and `default`, so the address shows
  // which one was followed. The first three layouts go by the list's `post_template_name`, those
  // in `own` by the post's `feature_type`.
  const lists = { contact: ['contact-list', 'contact-list-2', 'service-list-1'] };
  const own = ['event-list-1', 'event-list-2', 'event-list-3', 'career-list-1', 'form-list-1'];
  for (const layout of [...lists.contact, ...own]) {
    const term = { title: 'All', feature_type: layout, posts: [900], post_template_name: 'default' };
    await client.open(page, { posts, terms: { 90: term } }, `/${layout}/90`);
    // The last content belongs to the page in front. The layouts draw their entries as items,
    // buttons or slides, so the selector allows for all three.
    await page.locator('ion-content').last().locator('ion-item, button.fill, a.swiper-slide').first().click();
    await expect(page).toHaveURL(own.includes(layout) ? /content-only\/900/ : /default\/900/);
  }
});

test('the learning platform opens for users, and asks guests to sign in', async ({ client, page, phone }) => {
  const opened = () => phone.calls('Browser', 'open');
  await client.open(page, {}, '/moodle-webview-list-1/755');
  await expect(alert(page)).toContainText('Please Login First');
  await closeAlert(page);
  await expect(page).toHaveURL(/\/login-1\b/);
  expect(await client.requests('get_moodle_setting')).toEqual([]);

  await phone.signIn(client);
  await client.open(page, status503('get_moodle_setting'), '/moodle-webview-list-1/755');
  await expect(button(page, 'Open')).toBeDisabled();
  await expect.poll(() => client.requests('get_moodle_setting')).toHaveLength(1);
  // Waits for the loading sign to go, since until then the browser might still be about to open.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  expect(opened()).toEqual([]);
  await client.open(page, { answers: { get_moodle_setting: null } }, '/moodle-webview-list-1/755');
  // Opens by itself once the address is known. The button below opens it a second time.
  await expect.poll(opened).toMatchObject([{ options: { url: expect.stringContaining('school.html') } }]);
  await button(page, 'Open').click();
  await expect.poll(opened).toHaveLength(2);

  await client.change({ answers: { get_moodle_setting: { body: { data: {} } } } });
  await chooseInMenu(page, 'Setting');
  await expect(page.locator('ion-title').last()).toHaveText('Setting');
  // Coming back to the page asks for the setting a third time. That answer has no address, so the
  // count of opened pages must stay at 2.
  await page.goBack();
  await expect.poll(() => client.requests('get_moodle_setting')).toHaveLength(3);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  expect(opened()).toHaveLength(2);
});

test('a user has another name on the learning platform', async ({ client, page, phone }) => {
  const first = page.getByLabel('First Name');
  // Saving always passes through a question, so both the failing and the successful attempt
  // confirm it here.
  const save = async () => {
    await button(page, 'Save Changes').click();
    await expect(alert(page)).toContainText('Do you want to save the changes ?');
    await answerAlert(page, 'OK');
  };
  await phone.signIn(client);
  await client.open(page, status503('update_moodle_user_profile'), '/moodle-edit-profile');
  await expect(first).toHaveValue('Sanna');
  // An empty name is stopped before that question is even put.
  await first.fill('');
  await button(page, 'Save Changes').click();
  await expect(alert(page)).toContainText('Make sure all data has been filled.');
  await closeAlert(page);

  await first.fill('Sunny');
  await save();
  await expect(alert(page)).toContainText('An error occured in sending data.');
  await closeAlert(page);
  // What was typed must survive the failure, so that saving can simply be tried again.
  await expect(first).toHaveValue('Sunny');
  await client.change({ answers: { update_moodle_user_profile: null } });
  await save();
  await expect(alert(page)).toContainText('Successfully updated profile');
  // Opens the page anew, so the name must come from what was saved and not from the form.
  await client.open(page, {}, '/moodle-edit-profile');
  await expect(first).toHaveValue('Sunny');

  // The failure is the text '0', which JavaScript takes as true. It has to be recognised by its
  // value for the message to appear.
  await client.open(
    page,
    { answers: { get_moodle_user_profile: { body: { success: '0' } } } },
    '/moodle-edit-profile',
  );
  await expect(page.getByText('Moodle user not found')).toBeVisible();
});
