/*
 * Covers the list of services with its search and categories, and the booking of a service into
 * the cart. The booking tests set the browser's clock, since the offered time depends on the
 * current one, and read the cart back from the phone with `cartOn`. They go from the service to
 * the cart and back, so each return has to work out the time anew.
 */
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { cartOn } from './fixtures/cart';
import { speakIndonesian } from './fixtures/language';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';

test('services are found by category and by name', async ({ client, page }) => {
  const rows = page.locator('app-picture-row');
  // The query of the latest content request, which shows which filters the page really sent.
  const asked = async () => (await client.requests('get_content')).at(-1)?.query;
  await client.open(page, {}, '/service-list-1/760');
  await expect(rows).toHaveCount(4);
  expect(await asked()).not.toHaveProperty('category');
  await expect(rows.last()).toContainText('Closed');
  await expect(rows.nth(1)).toContainText('Rp. 40,000.50');

  const search = page.getByPlaceholder('Search Here');
  await search.fill('kayak');
  await search.press('Enter');
  // Enter takes the focus off the field as well as searching.
  await expect(search).not.toBeFocused();
  await expect(rows).toHaveCount(1);
  await page.locator('ion-select').click();
  await alert(page).getByText('On land').click();
  await closeAlert(page);
  await expect(rows).toHaveCount(2);
  // Choosing a category drops the search, both from the request and from the field.
  expect(await asked()).not.toHaveProperty('search');
  await expect(search).toHaveValue('');

  await rows.first().click();
  await expect(page).toHaveURL(/service-detail-1\/2840/);
});

test('whoever comes back to a list that was read on reads it from its top again', async ({
  client,
  page,
  phone,
}) => {
  const rows = page.locator('app-picture-row');
  const ids = Array.from({ length: 25 }, (_, index) => 901 + index);
  const posts = Object.fromEntries(
    ids.map((id) => [id, { title: `Boat ${id}`, feature_type: 'service-detail-1' }]),
  );
  await client.open(page, { posts, terms: { 760: { posts: ids } } }, '/service-list-1/760');
  // Boat 915 is the fifteenth of 25, beyond the first ten rows, so the list has to be read on
  // before it can be clicked.
  const further = rows.getByText('Boat 915');
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(further).toBeVisible({ timeout: 500 });
  }).toPass();
  await further.click();
  await expect(page).toHaveURL(/service-detail-1/);

  // The first post is renamed while the list is out of sight. The new title can only appear if the
  // list is fetched again on return.
  await client.change({ posts: { 901: { title: 'Another boat' } } });
  await phone.pressBack();
  await expect(rows.first()).toContainText('Another boat');
  await expect(rows.first()).toBeInViewport();
  await expect(rows).toHaveCount(10);
});

test('another language has other categories, and begins with all of them', async ({ client, page }) => {
  const rows = page.locator('app-picture-row');
  // The list is the home page here, so the language can be switched while a category is chosen.
  await client.open(page, { app: { home_id: 760, home_template: 'service-list-1' } });
  await expect(rows).toHaveCount(4);
  await page.locator('ion-select').click();
  await alert(page).getByText('On land').click();
  await closeAlert(page);
  await expect(rows).toHaveCount(2);
  await speakIndonesian(page);
  await expect(rows).toHaveCount(4);
});

test('a service is booked for an hour, and for another one instead', async ({ client, page, phone }) => {
  const time = page.getByRole('button', { name: 'Booking Time' });
  const book = button(page, 'Add to Cart');
  // Months count from zero, so 4 is May. At 06:10 the first offer is 07:00, and at 12:31 it is
  // 13:00.
  await page.clock.setFixedTime(new Date(2030, 4, 15, 6, 10));
  await client.open(page, {}, '/service-detail-1/2840');
  await expect(time).toContainText('07:00');
  await time.click();
  await button(page, 'OK').click();
  await expect(page.locator('ion-datetime')).toHaveCount(0);
  await expect(time).toContainText('07:00');
  await book.dblclick();
  await answerAlert(page, 'Check Out');
  await expect(page).toHaveURL(/shopping-cart/);

  await page.clock.setFixedTime(new Date(2030, 4, 15, 12, 31));
  await page.goBack();
  await expect(time).toContainText('13:00');
  await book.click();
  await answerAlert(page, 'Check Out');
  const cart = cartOn(phone);
  // A double click and a second booking leave one entry with a quantity of 1: the later hour
  // replaces the earlier one.
  expect(cart).toMatchObject([{ id: 2840, qty: 1, price: 95_000, is_service: 'YES', deliverable: 'NO' }]);
  // The offset is left open because it depends on the time zone the browser runs in.
  expect(cart[0].bookingTime).toMatch(/^2030-05-15T13:00:00[+-]\d\d:\d\d$/);

  await page.clock.setFixedTime(new Date(2030, 4, 15, 20, 45));
  await page.goBack();
  await expect(time).toContainText('21:00');
  await book.click();
  await expect(alert(page)).toContainText('Booking time has passed');
  await closeAlert(page);
  // A refused booking must leave the earlier one for 13:00 untouched.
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
  // Opening hours that run past midnight, in steps of a quarter of an hour: 23:40 leads to 23:45.
  const data_service = { open_time: '18:00', closed_time: '02:00', interval: 15, booking_before: 0 };
  await page.clock.setFixedTime(new Date(2030, 4, 15, 23, 40));
  await client.open(page, { posts: { 2840: { data_service } } }, '/service-detail-1/2840');
  await expect(time).toContainText('23:45');
  await page.clock.setFixedTime(new Date(2030, 4, 16, 0, 5));
  // Five minutes past midnight, the booking still carries the 15th, the day the shown time
  // belonged to.
  expect(await book()).toMatch(/^2030-05-15T23:45:00/);

  await page.goBack();
  await expect(time).toContainText('18:00');
  await page.clock.setFixedTime(new Date(2030, 4, 17, 19, 5));
  // Taking the phone up again renews a time that has gone stale: at 19:05 two days later the next
  // quarter is 19:15.
  await phone.takeUp();
  await expect(time).toContainText('19:15');
  expect(await book()).toMatch(/^2030-05-17T19:15:00/);
});

test('the words of a service stand still when its pictures come', async ({ client, page }) => {
  let sendPictures!: () => void;
  const whenSent = new Promise<void>((resolve) => (sendPictures = resolve));
  await page.route('**/pictures/**', async (route) => {
    await whenSent;
    await route.continue();
  });
  const top = async () => (await page.locator('app-service-detail-1 h1').boundingBox())?.y;
  // Not awaited yet, because the heading has to be measured while the pictures are still held
  // back.
  const opening = client.open(page, {}, '/service-detail-1/2840');
  // Below the room of the pictures
  await expect.poll(top).toBeGreaterThan(0.4 * 844);
  const before = (await top())!;

  sendPictures();
  await opening;
  // An image that has not loaded has a natural width of 0, so this waits for the picture itself.
  await expect(page.locator('.swiper-slide-active img')).not.toHaveJSProperty('naturalWidth', 0);
  // A precision of -1 allows a difference of less than 5 pixels.
  expect(await top()).toBeCloseTo(before, -1);
});

test('what can not be booked is shown, and not sold', async ({ client, page, phone }) => {
  const open = async (data_service: unknown) => {
    await client.open(page, { posts: { 2840: { data_service } } }, '/service-detail-1/2840');
    await expect(page.getByText('one patient teacher')).toBeVisible();
  };
  // A closing time that can't be read disables the button, a closed service answers with an alert,
  // and one without service data has no button.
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
