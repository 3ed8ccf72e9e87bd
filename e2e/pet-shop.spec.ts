/*
 * Walks through the public side of the demo shop, from categories and products to stores, and then
 * through booking an appointment. Lists are judged twice, by the cards on the screen and by the
 * questions the back-end was asked, so that a needless or repeated request fails too. The booking
 * tests share helpers that fill the form up to the branch; from there each one goes its own way,
 * to success, to no answer or to a refusal. Changes to the shop are made while a page is open, so
 * their place between two clicks is part of the test.
 */
import type { Page } from '@playwright/test';
import { velto } from '../backend/demo/velto/velto';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, closeAlert } from './fixtures/alerts';
import type { Client } from './fixtures/client';
import { chooseInMenu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';
import { pull } from './fixtures/swipe';

const { options, texts, terms, posts, menu } = velto;
/**
 * The demo's own parts, with page 3900 as the home page from which the first test sets out.
 */
const shop: ClientChanges = {
  options,
  texts,
  terms,
  posts,
  menu,
  velto: velto.velto,
  app: { home_id: 3900 },
};

const title = (page: Page) => shown(page).locator('ion-title');
const cards = (page: Page) => shown(page).locator('app-picture-card');

/**
 * Makes one short string of each request: category, page, then search and language without a blank
 * between them. A search for "kg" on page 1 of category 3 reads "3 1 kgen", and one without a
 * search "3 1 en".
 */
const asked = async (client: Client) =>
  (await client.requests('get_items_velto')).map(
    ({ query: { category_id, search, page_num, lang } }) => `${category_id} ${page_num} ${search}${lang}`,
  );

test('from the home page to what is in stock, and back for more', async ({ client, page }) => {
  await client.open(page, shop);
  await expect(page.locator('.ctg-title')).toHaveText(['Cats', 'Dogs', 'Fish', 'Birds', 'Grooming']);
  await expect(page.locator('.ctg-img').first()).toHaveAttribute('src', /media\/categories\/cat\.jpeg$/);
  await expect(page.locator('ion-menu-button')).toBeVisible();
  await page.getByRole('button', { name: 'Dogs' }).click();

  await expect(title(page)).toHaveText('Dogs');
  await expect(cards(page).first()).toContainText(/Bon Museau\s*Lamb and barley, 2 kg\s*15 \$/);
  await cards(page).first().click();
  await expect(shown(page)).toContainText(/Bon Museau \| Dry food\s*15 \$/);
  await shown(page).getByRole('button', { name: 'Stock' }).click();
  await expect(shown(page).locator('.stock')).toHaveText([
    /Sainte-Ondine:\s+In Stock \(\s*4\s*\)/,
    /Port-aux-Loutres: On Order/,
  ]);

  await page.goBack();
  await expect(cards(page)).toHaveCount(10);
  // The full list of requests shows that coming back did not ask for the first page again: its six
  // cards stayed and the other four were added.
  expect(await asked(client)).toEqual(['3 1 en', '3 2 en']);
});

test('a search stays with its list, and a subcategory opens its own', async ({ client, page }) => {
  await client.open(page, shop, '/product-list-velto/3');
  await expect(cards(page)).toHaveCount(6);
  // Nothing was handed over to a page that a link has opened.
  expect(await client.requests('get_category_list_velto')).toHaveLength(1);

  const search = shown(page).getByRole('searchbox');
  await search.fill('kg');
  await search.press('Enter');
  await expect.poll(() => asked(client)).toContain('3 1 kgen');
  await expect(cards(page)).toHaveCount(6);
  // Typed but not sent: the next page must still belong to the search for "kg", or the list would
  // mix two results. Six cards and three more make nine.
  await search.fill('something else');
  await pull(page, 250);
  await expect(cards(page)).toHaveCount(9);
  expect((await asked(client)).at(-1)).toBe('3 2 kgen');

  await search.press('Enter');
  await expect(shown(page).locator('app-empty-state img')).toBeVisible();

  await shown(page).locator('ion-select').click();
  await alert(page).getByRole('radio', { name: 'Toys' }).click();
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await expect(title(page)).toHaveText('Toys');
  // A single expected text allows for a single card, so the toys must not be mixed with other
  // goods for dogs.
  await expect(cards(page)).toHaveText(/Ball that floats\s*6.95 \$/);
  await shown(page).locator('ion-back-button').click();
  await expect(title(page)).toHaveText('Dogs');
  // Toys was opened in between, so a last request for category 3 shows that the list asked again
  // on return, with its search kept.
  await expect.poll(async () => (await asked(client)).at(-1)).toBe('3 1 something elseen');
});

test('the shop speaks French', async ({ client, page, phone }) => {
  // The language is stored under its own name and before the app starts, while requests carry the
  // short code "fr".
  phone.store('default_language', 'Français');
  await client.open(page, shop);
  await page.getByRole('button', { name: 'Chats' }).click();
  await expect(shown(page).getByRole('searchbox')).toHaveAttribute('placeholder', 'Chercher');
  // Nobody has found a French name for it.
  await expect(cards(page).first()).toContainText(/Bowl that stays where it is\s*-/);
  await expect(cards(page).nth(1)).toContainText('Truite de rivière, 2 kg');
  expect(await asked(client)).toContain('2 1 fr');
  await cards(page).first().click();
  await shown(page).getByRole('button', { name: 'Stock' }).click();
  await expect(shown(page).locator('.stock').last()).toContainText('Sur Commande');
});

test('a store tells where it is and when it is open', async ({ client, page, phone }) => {
  await client.open(page, shop, '/contact-list-velto/3901');
  await expect(title(page)).toHaveText('Our stores');
  const stores = shown(page).locator('ion-item');
  await expect(stores).toHaveText(['Sainte-Ondine', 'Port-aux-Loutres', 'Val-des-Chats']);

  // Little is known of the last one yet, least of all the way.
  await stores.nth(2).click();
  await expect(title(page)).toHaveText('Val-des-Chats');
  // Without a known place there is neither a map nor a way to it, and the button must say so by
  // being disabled.
  await expect(shown(page).getByRole('button', { name: 'Get Direction' })).toBeDisabled();
  await expect(page.locator('app-tile-map')).toHaveCount(0);
  await page.goBack();

  await stores.nth(1).click();
  const store = shown(page);
  await expect(store.locator('app-contact-body')).toContainText(/QC\s*P0L 0T3/);
  await expect(store.locator('app-fact-rows dt')).toHaveCount(6);
  await expect(store.locator('app-fact-rows')).toContainText(/Saturday\s*10:00 - 16:00/);
  await store.getByRole('button', { name: /^Copy/ }).click();
  await expect(page.locator('ion-toast')).toContainText('URL copied');
  // The toast alone would not prove what was copied, so the last call to the clipboard is looked
  // at.
  expect(phone.calls('Clipboard', 'write').at(-1)?.options).toMatchObject({
    string: 'https://quatrepattes.example/loutres',
  });

  // The store vanishes while its page is open. The area is scrolled to the top first, since
  // pulling refreshes a page only from there.
  await client.change({ velto: { stores: { 12: null } } });
  await store.locator('ion-content').evaluate((area: HTMLIonContentElement) => area.scrollToTop());
  await pull(page, 480); // below the map
  await expect(store.locator('app-empty-state img')).toBeVisible();
  // The footer acts on a store, so it has to go when the refreshed page has none to show.
  await expect(store.locator('ion-footer')).toHaveCount(0);
});

test.describe('an appointment', () => {
  const lumi = { session_id: 'lumi-at-home', first_name: 'Lumi', username: 'Lumi' };
  const submit = (page: Page) => page.getByRole('button', { name: 'Submit' });
  // The colon ties the name to a picker, whose label goes on with the present choice, as in
  // "Select Pet: Biscotte".
  const field = (page: Page, name: string) => shown(page).getByRole('button', { name: `${name}:` });

  // Waits until both the list and the loading sign are gone. What is offered next depends on this
  // choice, and a click made too early would land on the overlay.
  async function choose(page: Page, name: string, choice: string | RegExp): Promise<void> {
    await field(page, name).click();
    await page.locator('app-choice-list ion-item').filter({ hasText: choice }).first().click();
    await expect(page.locator('app-choice-list, ion-loading')).toHaveCount(0);
  }

  // Stops before branch and time, because the tests differ from there on. The session is stored
  // first, so that the form opens for a known owner.
  async function open(client: Client, page: Page, phone: Phone): Promise<void> {
    phone.store('logged_in_user', lumi);
    await client.open(page, shop, '/booking-velto/3931');
    await choose(page, 'Select Pet', 'Biscotte');
    await page.locator('ion-select').click();
    await alert(page).getByRole('radio', { name: 'Shearing' }).click();
    await closeAlert(page);
    await page.getByRole('textbox').fill('Afraid of dryers');
  }

  const sent = async (client: Client, path: string) =>
    (await client.requests('get_post_velto')).filter((request) => request.path.includes(path));

  test('is for those who are known to the shops', async ({ client, page, phone }) => {
    // This account is not one of the shop's, so the form must stay closed and must not even ask
    // for pets.
    await phone.signIn(client);
    await client.open(page, shop, '/booking-velto/3931');
    await expect(page.getByText('Please login first before access this feature')).toBeVisible();
    await expect(submit(page)).toHaveCount(0);
    expect(await client.requests('get_post_velto')).toEqual([]);

    await shown(page).getByRole('button', { name: 'Login' }).click();
    const [{ fields, password }] = velto.velto!.accounts;
    await signIn(page, { email: fields.email, password });
    await closeAlert(page);
    await chooseInMenu(page, 'Grooming');
    await choose(page, 'Select Pet', 'Moka');
    await expect(shown(page)).toContainText(/Species\s*Cat\s*Breed\s*Domestic Shorthair/);
  });

  test('is booked once, and its time is gone', async ({ client, page, phone }) => {
    await open(client, page, phone);
    await expect(shown(page)).toContainText(/Species\s*Dog\s*Breed\s*Poodle\s*Cross\s*Maltese/);
    await expect(shown(page)).toContainText(/Starting from 80\$/);
    await choose(page, 'Choose your branch', 'Sainte-Ondine');
    await expect(shown(page)).toContainText('88 avenue des Saules, Sainte-Ondine, QC S0N 1D8');
    await expect(submit(page)).toBeDisabled();
    await choose(page, 'Select Time', '10:30 - Bastien Roy');
    // Two quick clicks stand for an impatient thumb; the list of requests below has to show one
    // booking.
    await submit(page).dblclick();
    await expect(alert(page)).toContainText('Successfully take online appointment.');
    await closeAlert(page);
    await expect(field(page, 'Select Pet')).toHaveText('Choose Pet');
    // Without a pet there is no service to choose, so the emptied form loses that field
    // altogether.
    await expect(page.locator('ion-select')).toHaveCount(0);

    const [booked, ...more] = await sent(client, 'appointment/set');
    expect(more).toEqual([]);
    // The chosen time "10:30 - Bastien Roy" is split into a time and the id of the groomer. The
    // date depends on the day of the run, so its form is checked and its value taken from the
    // request.
    expect(booked.body).toEqual({
      session_id: 'lumi-at-home',
      id_pet: 31,
      id_store: 7,
      type_grooming: 'TONTE',
      date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
      time: '10:30',
      id_groom: 2,
      special_request: 'Afraid of dryers',
    });
    const { date } = booked.body as { date: string };
    // Another pet at the same branch, since the time must be gone for everybody and not just for
    // the pet that was booked.
    await choose(page, 'Select Pet', 'Moka');
    await choose(page, 'Choose your branch', 'Sainte-Ondine');
    await field(page, 'Select Time').click();
    const times = page.locator('app-choice-list ion-item');
    await expect(times.first()).toHaveText(`${date} 9:00 - Odile Marchetti`);
    // An array of one pattern demands exactly one entry: 10:30 is still free with the other
    // groomer, but no longer with the one booked.
    await expect(times.filter({ hasText: `${date} 10:30` })).toHaveText([/Odile Marchetti/]);
  });

  test('that got no answer keeps what was chosen, but for branch and time', async ({
    client,
    page,
    phone,
  }) => {
    await open(client, page, phone);
    // The times of a branch have to be loaded when it is chosen. If that fails, the field must
    // fall back to its prompt and not show a branch without times.
    await phone.offline();
    await choose(page, 'Choose your branch', 'Sainte-Ondine');
    await expect(alert(page)).toContainText('Please check your internet connection and try again.');
    await closeAlert(page);
    await expect(field(page, 'Choose your branch')).toHaveText('Choose your branch');

    await phone.online();
    await choose(page, 'Choose your branch', 'Sainte-Ondine');
    await choose(page, 'Select Time', '9:00');
    await phone.offline();
    await submit(page).click();
    await expect(alert(page)).toContainText('Failed to take online appointment');
    await closeAlert(page);
    // The times may be out of date after a failed booking, so branch and time have to be chosen
    // anew. Pet and request are still good and are kept.
    await expect(field(page, 'Choose your branch')).toHaveText('Choose your branch');
    await expect(field(page, 'Select Pet')).toHaveText('Biscotte');
    await expect(page.getByRole('textbox')).toHaveValue('Afraid of dryers');
    await expect(submit(page)).toBeDisabled();
  });

  test('at a time that is taken meanwhile is refused', async ({ client, page, phone }) => {
    await open(client, page, phone);
    await choose(page, 'Choose your branch', 'Port-aux-Loutres');
    await choose(page, 'Select Time', '9:00');
    // The groomers go after the time was chosen, so the form still looks complete and the refusal
    // comes from the shop. Unlike after a missing answer, the form is then emptied, pet included.
    await client.change({ velto: { groomers: [] } });
    await submit(page).click();
    await expect(alert(page)).toContainText('Failed to take online appointment');
    await closeAlert(page);
    await expect(field(page, 'Select Pet')).toHaveText('Choose Pet');
  });
});
