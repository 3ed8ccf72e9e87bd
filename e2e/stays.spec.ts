/*
 * Follows hotel stays and day trips from the search to the order, with the date as the thing that
 * is most easily wrong. A search sets date, nights, rooms and guests; the list, the rooms opened
 * from it and the line in the cart have to go by the same values. The helper search fills in the
 * window, and asked reads back what the last request to the back-end was about, so a test can
 * compare the screen with the question behind it. The clock stands still and is moved by hand,
 * which lets midnight and other time zones be tried.
 */
import type { Page } from '@playwright/test';
import { rooms } from '../backend/demo/stays';
import { daysAfter } from '../src/app/core/data/days';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { cartOn, checkout, goodsAlone } from './fixtures/cart';
import { select } from './fixtures/choices';
import type { Client } from './fixtures/client';
import { nextMonday } from './fixtures/days';
import { expect, test } from './fixtures/phone';

/**
 * Pages below the current one stay in the document and are marked as hidden. Without this filter a
 * locator could find the same element on several pages.
 */
const shown = 'ion-router-outlet > :not(.ion-page-hidden)';
const bar = (page: Page) => page.locator(`${shown} app-stay-list [aria-haspopup]`);
const card = (page: Page, title: string) => page.locator(`${shown} app-stay-card`, { hasText: title });
const calendar = (page: Page) => page.locator('app-calendar');
const day = (page: Page, name: string) => calendar(page).getByRole('button', { name });
const addToCart = (page: Page) => page.locator(`${shown} app-buy-bar button`);

/**
 * The number is matched exactly, so 3 doesn't also find 32. The list has to be gone before the
 * next one is opened.
 */
async function choose(page: Page, name: string, count: number): Promise<void> {
  await select(page, name).click();
  await page.locator('ion-popover').getByText(String(count), { exact: true }).click();
  await expect(page.locator('ion-popover')).toHaveCount(0);
}

/** While a window slides in, no other one opens. */
async function openWindow(page: Page): Promise<void> {
  await bar(page).click();
  await expect(page.getByRole('dialog')).toBeFocused();
}

/**
 * The date comes first, then the wishes in the order in which they are written. Whatever isn't
 * named keeps the value that the window shows.
 */
async function search(page: Page, date: string, wishes: Record<string, number> = {}): Promise<void> {
  await openWindow(page);
  await page.locator('app-opener button').click();
  await day(page, date).click();
  await calendar(page).getByText('Set', { exact: true }).click();
  await expect(calendar(page)).toHaveCount(0);
  for (const [name, count] of Object.entries(wishes)) await choose(page, name, count);
  await page.getByText('Find', { exact: false }).last().click();
  // Returning only when the window has closed lets the caller tap the list at once.
  await expect(page.locator('app-stay-search')).toHaveCount(0);
}

/** For a day that is still to come for the back-end, too. */
async function buy(client: Client, page: Page, address: string): Promise<void> {
  await page.clock.setFixedTime(new Date(`${nextMonday}T09:00`));
  await client.open(page, {}, address);
  await addToCart(page).click();
  await answerAlert(page, 'Check Out');
}

/** What the last request for a page of this kind was about. */
async function asked(client: Client, kind: 'terms' | 'posts') {
  const all = (await client.requests('get_content')).filter(({ path }) => path.includes(`/v1/${kind}/`));
  // Reads as date, nights, rooms and guests, for instance "2030-01-30 3 1 3". At least one request
  // of this kind must have been made, otherwise there is nothing to take apart.
  const { hotel_room_date, night_of_stay, room_qty, guest_count } = all.at(-1)!.query;
  return [hotel_room_date, night_of_stay, room_qty, guest_count].join(' ');
}

// Months count from 0, so this is 28 January 2030 at nine, a Monday. Tests that need another day
// set the clock again.
test.beforeEach(({ page }) => page.clock.setFixedTime(new Date(2030, 0, 28, 9)));

test('a stay costs what the search has found, and is booked for one time', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/hotel-room/15');
  await expect(card(page, 'The lagoon room')).toContainText('Rp. 690,000.00');
  expect(await asked(client, 'terms')).toBe('2030-01-28 1 1 1');

  await search(page, 'January 30', { Night: 3, Guests: 3 });
  await expect(bar(page)).toHaveText(/2030-01-30.*3.*1.*3/);
  await card(page, 'The lagoon room').click();
  await expect(addToCart(page)).toBeEnabled();
  expect(await asked(client, 'posts')).toBe('2030-01-30 3 1 3');
  await page.getByText('Show Price Detail').click();
  // The array asks for exactly six rows in this order. The nights of 30 and 31 January cost
  // 690,000 each and that of 1 February 760,000, with 120,000 a night for the third guest.
  await expect(page.locator('dl > div')).toHaveText([
    /Night 1 x Room 1.*Rp. 690,000.00/,
    /Night 2 x Room 1.*Rp. 690,000.00/,
    /Night 3 x Room 1.*Rp. 760,000.00/,
    ...[1, 2, 3].map((night) => new RegExp(`Extra Price Guest Night ${night}.*Rp. 120000$`)),
  ]);
  // The second of two quick taps must not add another piece.
  await addToCart(page).dblclick();
  await answerAlert(page, 'Shop More');

  // The list is as it was left, and the same room for another time takes the place of the first one.
  const before = (await client.requests('get_content')).length;
  // Scrolls down on purpose, so that the next search has to bring the list back to its top.
  await page.locator('app-stay-card').last().scrollIntoViewIfNeeded();
  await search(page, 'January 31', { Night: 2 });
  await expect(page.locator('app-stay-card').first()).toBeInViewport({ ratio: 1 });
  // Picking a date and a number of nights asks for nothing; only the search as a whole makes one
  // request.
  expect(await client.requests('get_content')).toHaveLength(before + 1);
  await card(page, 'The lagoon room').click();
  await addToCart(page).click();
  await answerAlert(page, 'Check Out');
  // The nights of 31 January and 1 February cost 690,000 and 760,000, and the extra guest twice
  // 120,000, together 1,690,000. The three guests are left from the first search. There is one
  // line only, as the second booking has replaced the first.
  expect(cartOn(phone)).toEqual([
    expect.objectContaining({
      id: 141,
      qty: 1,
      price: 1_690_000,
      is_hotel: 'YES',
      deliverable: 'NO',
      guest_count: 3,
      hotel_room_master_id: 3150,
      hotel_room_date: '2030-01-31',
      night_of_stay: 2,
    }),
  ]);
});

test('a room and a day trip are ordered together, at the price that was shown', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.change({ options: goodsAlone });
  await buy(client, page, '/hotel-detail-1/142');
  await buy(client, page, '/hotel-day-trip-detail-1/151');
  // The trip is the second line, after the room, and both are for the same Monday.
  expect(cartOn(phone)[1]).toMatchObject({ id: 151, price: 150_000, hotel_room_date: nextMonday });
  await expect(checkout(page)).toBeEnabled();
  // Read before the order is sent, to be compared with what was charged.
  const total = await page.locator('app-cart-footer .title').textContent();
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [order] = await client.orders();
  expect(total).toBe(`Rp. ${order.total.toLocaleString('en', { minimumFractionDigits: 2 })}`);
  await client.open(page, {}, `/transaction-detail/${order.id}`);
  // One night was booked, so the order names the Monday and the day after it.
  await expect(page.locator('app-line-slides')).toContainText(
    new RegExp(`${nextMonday}.*${daysAfter(nextMonday, 1)}`),
  );
});

test('an order is refused when the stay costs something else by now, or is taken', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.change({ options: goodsAlone });
  await buy(client, page, '/hotel-detail-1/142');
  await expect(checkout(page)).toBeEnabled();

  const stay = rooms[142].stay!;
  // Changed behind the back of a cart that is already filled. The cart still shows the old price,
  // so the difference has to be noticed when the order is made.
  await client.change({ posts: { 142: { stay: { ...stay, price: 990_000 } } } });
  await checkout(page).click();
  await expect(alert(page)).toContainText('Our prices have changed');
  await closeAlert(page);
  // Starts from the original stay again, so the price fits the cart once more and the missing room
  // is the one reason to refuse.
  await client.change({ posts: { 142: { stay: { ...stay, rooms: 0 } } } });
  await checkout(page).click();
  await expect(alert(page)).toContainText('Unavailable items:\n- The hill cabin');
});

test('the calendar is used by keys, and closes before the window below it', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {}, '/hotel-room/15');
  await openWindow(page);
  const field = page.locator('app-opener button');
  await field.click();
  await expect(day(page, 'January 27')).toBeDisabled();
  await day(page, 'January 28').focus();
  // A week up would lie in the past, so the focus stays on 28 January. A week down leads to 4
  // February, and one day to the left to 3 February.
  for (const key of ['ArrowUp', 'ArrowDown', 'ArrowLeft']) await page.keyboard.press(key);
  await expect(day(page, 'February 3')).toBeFocused();
  await page.keyboard.press('PageDown');
  // The comma keeps 10 to 19 March out. The key leads to the first day of the next month, not to
  // the same day in it.
  await expect(day(page, 'March 1,')).toBeFocused();
  await phone.pressBack();
  await expect(calendar(page)).toHaveCount(0);
  // The focus had reached March, but nothing was set. Going back closes the calendar alone and
  // leaves the date of the window as it was.
  await expect(field).toHaveText('2030-01-28');

  await field.click();
  await calendar(page).getByRole('button', { name: 'Next month' }).click();
  await day(page, 'February 28').click();
  await calendar(page).getByText('Set', { exact: true }).click();
  // February 2030 has 28 days, so one night from the 28th ends on 1 March.
  await expect(page.getByText('Check-out Date : 2030-03-01')).toBeVisible();
  await choose(page, 'Guests', 5);
  await choose(page, 'Room', 3);
  await select(page, 'Guests').click();
  // Three rooms need at least three guests, so the choice begins at 3.
  await expect(page.locator('ion-popover ion-item').first()).toHaveText('3');
  await page.locator('ion-popover').getByText('32').click();
  await expect(page.locator('ion-popover')).toHaveCount(0);

  // Remembered to show that leaving by the back button drops the date and the wishes: the bar
  // keeps its old values, and no request is made.
  const before = await client.requests('get_content');
  await phone.pressBack();
  await expect(page.locator('app-stay-search')).toHaveCount(0);
  await expect(bar(page)).toHaveText(/2030-01-28.*1.*1.*1/);
  expect(await client.requests('get_content')).toHaveLength(before.length);
});

test('the newest search wins, and waits for the network if need be', async ({ client, page, phone }) => {
  await client.open(page, {}, '/hotel-room/15');
  await expect(card(page, 'The keeper')).toContainText('0 room left');
  // Both searches below stay without an answer for now, so they are open together when the hold
  // ends.
  await client.change({ answers: { get_content: { hold: true } } });
  await search(page, 'January 30');
  await search(page, 'January 29');
  await client.change({ answers: { get_content: null } });
  // On the 28th no room was left, so a single one shows that the list has moved on to the 29th,
  // the date searched last.
  await expect(card(page, 'The keeper')).toContainText('1 room left');

  await phone.offline();
  await search(page, 'January 31');
  await expect(bar(page)).toContainText('2030-01-31');
  // The bar already names the new date. Rooms of the former search below it would show numbers
  // that belong to another day.
  await expect(page.locator('app-stay-card')).toHaveCount(0);
  await phone.online();
  // The list loads by itself once the network is back; nobody has to search again.
  await expect(card(page, 'The keeper')).toContainText('0 room left');

  // What is kept for the time without a network is the list as it opens.
  await phone.offline();
  await client.open(page, {}, '/hotel-room/15');
  await expect(bar(page)).toContainText('2030-01-28');
  await expect(card(page, 'The hill cabin')).toContainText('3 room left');
});

test('a saved price is good for its own search alone', async ({ client, page, phone }) => {
  await client.open(page, {}, '/hotel-room/15');
  await card(page, 'The hill cabin').click();
  await expect(addToCart(page)).toBeEnabled();
  await phone.pressBack();
  await phone.offline();
  // The same room for the same search: what was loaded a moment ago is enough to buy it without a
  // network.
  await card(page, 'The hill cabin').click();
  await expect(addToCart(page)).toBeEnabled();
  await phone.pressBack();
  await phone.online();
  await search(page, 'January 30');
  await expect(card(page, 'The hill cabin')).toBeVisible();
  await phone.offline();
  await card(page, 'The hill cabin').click();
  await expect(page.getByText('a veranda that is cool at noon')).toBeVisible();
  // The text is good for any date and can be read, but the saved price was for 28 January and the
  // search is now for the 30th.
  await expect(addToCart(page)).toBeDisabled();
  await phone.online();
  await expect(addToCart(page)).toBeEnabled();
});

test('a list that was left open overnight is for the new day, and so is the room that it opens', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {}, '/hotel-room/15');
  await expect(card(page, 'The hill cabin')).toBeVisible();
  await page.clock.setFixedTime(new Date(2030, 0, 29, 7));
  // The clock alone tells the list nothing. It looks at the date again when the application is
  // taken up.
  await phone.takeUp();
  await expect(bar(page)).toContainText('2030-01-29');
  await expect(card(page, 'The hill cabin')).toBeVisible();
  expect(await asked(client, 'terms')).toBe('2030-01-29 1 1 1');

  // Nobody has left the application by midnight.
  await page.clock.setFixedTime(new Date(2030, 0, 30, 0, 5));
  // Here the date changes without the phone being taken up, and the window has to begin with the
  // new day when it opens.
  await openWindow(page);
  await expect(page.locator('app-opener')).toContainText('2030-01-30');
  await phone.pressBack();
  await expect(page.locator('app-stay-search')).toHaveCount(0);
  // The window was left without a search, and the room is nevertheless opened for the new day.
  await card(page, 'The hill cabin').click();
  await expect(page.getByText('Check-in Date 2030-01-30')).toBeVisible();
  expect(await asked(client, 'posts')).toBe('2030-01-30 1 1 1');
});

test('a room that a link opens names the date that it is priced for', async ({ client, page }) => {
  // The text of one room gets a button that opens another by its address, which says nothing about
  // a date.
  const content = `<button class="zq-button" onclick="changeAppPage('hotel-detail-1/142')">The cabin</button>`;
  await client.open(page, { posts: { 143: { content } } }, '/hotel-room/15');
  await search(page, 'January 30');
  await card(page, 'Hammocks').click();
  await page.getByRole('button', { name: 'The cabin' }).click();
  const cabin = page.locator(`${shown} app-stay-screen`, { hasText: 'a veranda that is cool at noon' });
  // The date comes from the search for the 30th, through the room that holds the link. It is not
  // the 28th, at which the clock stands.
  await expect(cabin).toContainText('Check-in Date 2030-01-30');
});

test.describe('where it is still yesterday', () => {
  test.use({ timezoneId: 'America/Toronto' });

  for (const address of ['/hotel-detail-1/142', '/hotel-day-trip-detail-1/151']) {
    test(`${address} is priced for the day that it names`, async ({ client, page }) => {
      // Two in the morning of the 29th in UTC is nine in the evening of the 28th in Toronto.
      // Taking the date from UTC would name and price the wrong day.
      await page.clock.setFixedTime('2030-01-29T02:00Z');
      await client.open(page, {}, address);
      await expect(page.getByText('2030-01-28')).toBeVisible();
      expect(await asked(client, 'posts')).toBe('2030-01-28 1 1 1');
    });
  }
});

test('a room that is looked at past midnight is sold for the new day', async ({ client, page, phone }) => {
  await client.open(page, {}, '/hotel-detail-1/142');
  await expect(addToCart(page)).toBeEnabled();
  await page.clock.setFixedTime(new Date(2030, 0, 29, 0, 5));
  // Losing and regaining the network makes the open page load again, now that the date has
  // changed. The new text is the sign that this has happened.
  await phone.offline();
  await client.change({ posts: { 142: { content: 'Good morning.' } } });
  await phone.online();
  await expect(page.getByText('Good morning.')).toBeVisible();
  await addToCart(page).click();
  await answerAlert(page, 'Check Out');
  expect(cartOn(phone)).toMatchObject([{ id: 142, hotel_room_date: '2030-01-29' }]);
});

test('each list hands over its own search', async ({ client, page, phone }) => {
  const content = `<button class="zq-button" onclick="changeAppPage('hotel-room/3199')">Others</button>`;
  // A second list that contains the same room, so that one list can be opened from a page that
  // belongs to the other.
  const terms = { 3199: { title: 'Other hammocks', feature_type: 'hotel-room', posts: [143] } };
  await client.open(page, { terms, posts: { 143: { content } } }, '/hotel-room/15');
  await search(page, 'January 30', { Room: 2 });
  await card(page, 'Hammocks').click();
  await page.getByRole('button', { name: 'Others' }).click();
  // The second list begins with today and does not take over the 30th from the first one.
  await expect(bar(page)).toContainText('2030-01-28');

  // Both pages below still go by the first search.
  await phone.pressBack();
  await expect(addToCart(page)).toBeEnabled();
  // Makes the room ask again, which shows the search it goes by after the other list has been open
  // above it.
  await phone.offline();
  await phone.online();
  // Only two rooms were wished for, yet two guests are asked for as well, since each room needs at
  // least one.
  await expect.poll(() => asked(client, 'posts')).toBe('2030-01-30 1 2 2');
  await phone.pressBack();
  await card(page, 'The hill cabin').click();
  await expect(addToCart(page)).toBeEnabled();
  expect(await asked(client, 'posts')).toBe('2030-01-30 1 2 2');
});

const broken: [string, object][] = [
  ['without a room', {}],
  ['without prices', { hotel_room_master: { available: 1, detail_price: [], hotel_room_details: null } }],
  [
    'with prices that are none',
    { hotel_room_master: { detail_price: { total: 'free', first: null, extra_price_guest: '' } } },
  ],
];
for (const [name, more] of broken) {
  test(`a stay ${name} can be read, and not bought`, async ({ client, page }) => {
    // The entries of the table come last, so they are laid over a room that has neither meta nor
    // stay.
    await client.open(page, { posts: { 141: { meta: null, stay: null, ...more } } }, '/hotel-detail-1/141');
    await expect(page.getByText('There is a heron')).toBeVisible();
    await expect(addToCart(page)).toBeDisabled();
    // Missing prices must leave no trace: neither a value that couldn't be calculated nor a
    // currency without an amount.
    await expect(page.locator('app-stay-screen')).not.toContainText(/NaN|undefined|null|Rp/);
  });
}

test('a window with an address of its own begins today, and leads back', async ({ client, page }) => {
  await client.open(page, {}, '/hotel-room/15');
  await expect(card(page, 'The lagoon room')).toBeVisible();
  // Opened by its address, the window has no list below it to which it could return.
  await client.open(page, {}, '/hotel-day-trip-input');
  await expect(page.locator('app-opener')).toContainText('2030-01-28');
  // A day trip ends on the day it begins, so there is no second date to show.
  await expect(page.getByText('Check-out Date')).toHaveCount(0);
  await page.getByText('Find a Trip').click();
  // The search has to lead on to another page here, as closing the window alone would leave
  // nothing to see.
  await expect(page).not.toHaveURL(/hotel-day-trip-input/);
});
