/*
 * Exercises the address book and its form: adding, changing, choosing and deleting, and the lists
 * of regions and phone codes that the form depends on. The helpers at the top find the parts of
 * the page and fill in one side of the form, shipping or billing; the chosen address is read from
 * the phone's stored user. Many tests delay, refuse or lose answers on purpose, by holding them
 * back or by taking the phone offline and online again, to show that the page neither forgets
 * input nor claims something that isn't settled.
 */
import type { Locator, Page } from '@playwright/test';
import { alert, closeAlert } from './fixtures/alerts';
import { chooseInList } from './fixtures/choices';
import { expect, test, type Phone } from './fixtures/phone';
import { keepBack } from './fixtures/tamper';

const cards = (page: Page) => page.locator('app-address-list app-address-card');
const form = (page: Page) => page.locator('app-address-form');
const side = (page: Page, name: 'Shipping' | 'Billing') =>
  page.getByRole('region', { name: `Please fill in your ${name} Address` });
const submit = (page: Page) => form(page).getByRole('button', { name: /^(Add|Change) address$/ });

/** Opens the window for a new one. Only what has come to rest takes taps. */
async function addAddress(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Add New Address' }).click();
  await expect(page.getByRole('dialog')).toBeFocused();
}

/**
 * A button's name is its level, a colon and the current value, so matching the beginning finds it
 * before and after a choice. A region's list depends on the level above it, which has to be chosen
 * first.
 */
async function choose(side: Locator, level: string, region: string): Promise<void> {
  await side.getByRole('button', { name: new RegExp(`^${level}:`) }).click();
  await chooseInList(side.page(), region);
}

async function type(side: Locator, texts: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(texts)) {
    // The exact match matters: Address alone would also find Address Name, and Name would find
    // both.
    await side.getByRole('textbox', { name: label, exact: true }).fill(text);
  }
}

/** Where the next order goes, as the application has stored it on the phone. */
function chosen(phone: Phone): object | undefined {
  // Needs a signed-in user, since parsing a missing record throws. A user without a chosen address
  // gives undefined.
  const user = JSON.parse(phone.records.get('logged_in_user')!) as { selected_address?: object };
  return user.selected_address;
}

/**
 * Deliberately incomplete: without a region these texts alone are not enough to submit or to copy
 * the address.
 */
const street = { 'Phone Number': '812 0000', Address: 'Jalan Kopi 3', 'Postal Code': '86554' };

test('on white cards of a dark page, another address can be seen and chosen', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, { theme: { page: '#101418', card_background: '#ffffff' } }, '/address-list');
  const circle = page.getByRole('radio', { name: 'Studio' });
  // The circle is drawn inside the radio's shadow root, where only a script in the page can read
  // its computed colour.
  const border = () =>
    circle.evaluate((radio) => getComputedStyle(radio.shadowRoot!.querySelector('.radio-icon')!).borderColor);
  // Black at any opacity is accepted. The light colour that suits the dark page would vanish on
  // the white card.
  await expect.poll(border).toMatch(/^rgba?\(0, 0, 0\b/);
});

test('an address is added, changed, chosen and deleted', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/address-list');
  await expect(cards(page)).toHaveCount(2);
  await expect(page.getByRole('radio', { name: 'Home' })).toBeChecked();

  await addAddress(page);
  const shipping = side(page, 'Shipping');
  await type(shipping, { ...street, 'Address Name': 'Workshop' });
  // The form is not asked to copy what isn't there yet.
  await page.getByRole('checkbox').click();
  await expect(alert(page)).toContainText('Please fill the address completely');
  await closeAlert(page);
  await expect(page.getByRole('checkbox')).not.toBeChecked();

  // From the largest region to the smallest, as each list is loaded for the one chosen before.
  await choose(shipping, 'Province', 'Nusa Tenggara Timur');
  await choose(shipping, 'City', 'Kelombari');
  await choose(shipping, 'Suburb', 'Bukit');
  await choose(shipping, 'Area', 'Kebun Kopi');
  await page.getByRole('checkbox').click();
  // The bill follows the goods, whatever is changed later.
  await type(shipping, { Name: 'Inaya' });
  await expect(side(page, 'Billing')).toContainText('Inaya');
  // The second tap of the double click must not store the address twice. The list of requests
  // below is compared with its length, so a second one would fail.
  await submit(page).dblclick();
  await expect(form(page)).toHaveCount(0);
  await expect(cards(page).nth(2)).toContainText('Jalan Kopi 3 - Kebun Kopi');
  const added = await client.requests('add_address_list');
  // The billing name was never typed but follows from the ticked box, and the space in 812 0000 is
  // gone.
  expect(added.map(({ body }) => body)).toMatchObject([
    { is_address_same: 'YES', full_name_payment: 'Inaya', phone_number_shipping: '8120000' },
  ]);

  await cards(page).nth(2).getByRole('button', { name: 'Change address' }).click();
  // Another province makes the city below it meaningless. The button falls back to its
  // placeholder, City, and the form can't be submitted until the lower levels are chosen again.
  await choose(shipping, 'Province', 'Bali');
  await expect(shipping.getByRole('button', { name: 'City: City' })).toBeVisible();
  await expect(submit(page)).toBeDisabled();
  await choose(shipping, 'City', 'Denpasar');
  await choose(shipping, 'Suburb', 'Denpasar Selatan');
  await choose(shipping, 'Area', 'Sanur');
  await submit(page).click();
  await expect(cards(page).nth(2)).toContainText('Denpasar Selatan, Denpasar, Bali');

  await page.getByRole('radio', { name: 'Workshop' }).click();
  // The choice is kept on the phone and also reported to the back-end, and the two are checked
  // separately because they needn't finish together.
  await expect.poll(() => chosen(phone)).toMatchObject({ name: 'Inaya', shipping_area: 'Sanur' });
  await expect.poll(() => client.requests('save_default_address_list')).toHaveLength(1);

  await cards(page).nth(2).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Address deleted')).toBeVisible();
  await expect(cards(page)).toHaveCount(2);
  // Deleting the chosen address has to clear the choice as well, or the next order would go to an
  // address that no longer exists.
  await expect.poll(() => chosen(phone)).toBeUndefined();
});

test('the last of many addresses can be chosen', async ({ client, page, phone }) => {
  // Ids run from 9000, so Customer 60 at index 59 has the id 9059 that is expected at the end.
  const company_user_addresses = Array.from({ length: 60 }, (_, index) => ({
    id: 9000 + index,
    address_name: `Customer ${index + 1}`,
    children: [],
  }));
  await phone.signIn(client);
  await client.open(
    page,
    { answers: { get_address_list: { body: { company_user_addresses } } } },
    '/address-list',
  );
  // More cards appear as the list is scrolled. The short timeout makes each attempt give up
  // quickly, so that the next one scrolls to what has become the last card.
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(cards(page)).toHaveCount(60, { timeout: 100 });
  }).toPass();
  const last = page.getByRole('radio', { name: 'Customer 60' });
  await last.click();
  await expect(last).toBeChecked();
  await expect.poll(() => chosen(phone)).toMatchObject({ id: 9059 });
});

test('two quick taps are told once what is missing', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/address-list');
  await addAddress(page);
  // Both sides get their texts but no region, so copying and submitting are refused for the same
  // reason.
  for (const name of ['Shipping', 'Billing'] as const) await type(side(page, name), street);
  for (const control of [page.getByRole('checkbox'), submit(page)]) {
    await control.dblclick();
    await expect(alert(page)).toContainText('Please fill the address completely');
    await closeAlert(page);
    // A second alert from the second tap would appear once the first is closed, so none may be
    // left.
    await expect(alert(page)).toHaveCount(0);
  }
});

test('the first address is on its way until the list has it', async ({ client, page, phone }) => {
  const nothing = page.getByText('Nothing here yet');
  await phone.signIn(client);
  await client.open(page, { answers: { get_address_list: { body: [] } } }, '/address-list');
  await expect(nothing).toBeVisible();
  await addAddress(page);
  const shipping = side(page, 'Shipping');
  // A country without provinces, so the address is complete with the street alone.
  await choose(shipping, 'Country', 'SWEDEN');
  await type(shipping, street);
  await page.getByRole('checkbox').click();

  // Storing still works, but the list that should show the result can't be loaded. The requests
  // are counted before submitting, so that only those caused by it are added.
  await client.change({ answers: { get_address_list: { status: 503 } } });
  const asked = (await client.requests('get_address_list')).length;
  await submit(page).click();
  await expect(form(page)).toHaveCount(0);
  // The page knows that an address was stored and that its list is outdated, so it shows a
  // skeleton instead of saying that there is nothing.
  await expect(page.locator('app-address-list app-skeleton')).toBeVisible();
  // Two more requests show that the list is asked for again after the first failure, and the empty
  // message must not appear even then.
  await expect.poll(() => client.requests('get_address_list')).toHaveLength(asked + 2);
  await expect(nothing).toHaveCount(0);
  await client.change({ answers: { get_address_list: null } });
  // The return of the network makes the page ask once more, this time with the ordinary answer.
  await phone.offline();
  await phone.online();
  await expect(cards(page).last()).toContainText('SWEDEN 86554');
});

test('what is deleted is gone, though an older answer still knows it and a newer one gets lost', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/address-list');
  await page.getByRole('radio', { name: 'Studio' }).click();
  let deliver = () => {};
  // The promise hands out its resolve function at once, so deliver already works when the route
  // below is set up.
  const isDeleted = new Promise<void>((resolve) => (deliver = resolve));
  const older = /\/address-list\/\d+\/501/;
  await page.route(
    older,
    async (route) => {
      // The answer is fetched before the deletion and delivered after it, so it still contains the
      // address that has been deleted by then. Only one request is treated like this; later ones
      // pass.
      const response = await route.fetch();
      await isDeleted;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await phone.offline();
  await phone.online();
  // The first request came with opening the page and the second, the one held back, with the
  // return of the network. The deletion must not begin before it is under way.
  await expect.poll(() => client.requests('get_address_list')).toHaveLength(2);

  await client.change({ answers: { get_address_list: { status: 503 } } });
  await cards(page).nth(1).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Address deleted')).toBeVisible();
  await expect(cards(page)).toHaveCount(1);
  // Waiting starts before the delivery so that the response can't be missed. Checking that it
  // succeeded tells it apart from the 503 of the other requests.
  const late = page.waitForResponse((response) => older.test(response.url()) && response.ok());
  deliver();
  await late;
  await phone.offline();
  await phone.online();
  // The deletion caused the third request and the network the fourth, and both failed. Neither the
  // outdated list nor the missing one may bring the card back.
  await expect.poll(() => client.requests('get_address_list')).toHaveLength(4);
  await expect(cards(page)).toHaveCount(1);
  expect(chosen(phone)).toBeUndefined();
});

test('what could not be stored stays in the form', async ({ client, page, phone }) => {
  await phone.signIn(client);
  const answers = {
    update_address_list: { body: { result: 'failed' } },
    delete_address_list: { status: 500 },
  };
  await client.open(page, { answers }, '/address-list');
  await cards(page).first().getByRole('button', { name: 'Delete' }).click();
  await expect(alert(page)).toContainText('went wrong');
  await closeAlert(page);

  await cards(page).first().getByRole('button', { name: 'Change address' }).click();
  const shipping = side(page, 'Shipping');
  await type(shipping, { Address: 'Jalan Baru 1' });
  await submit(page).click();
  await expect(alert(page)).toContainText('Failed to submit');
  await closeAlert(page);
  // The same message is expected without a network, and the form stays open with its text for
  // another attempt.
  await phone.offline();
  await submit(page).click();
  await expect(alert(page)).toContainText('Failed to submit');
  await closeAlert(page);
  await expect(shipping.getByRole('textbox', { name: 'Address', exact: true })).toHaveValue('Jalan Baru 1');

  // The address book can be read without a network, too.
  await client.open(page, {}, '/address-list');
  await expect(cards(page)).toHaveCount(2);
});

test('an address that is on its way can’t be changed any more', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/address-list');
  await page.getByRole('button', { name: 'Change address' }).first().click();
  await type(side(page, 'Shipping'), { 'Address Name': 'Lighthouse' });
  // Holds the answer to the change back until release is called, which leaves time to tap in the
  // form while it is being stored.
  const { answered, release } = await keepBack(page, /update-address/);
  await submit(page).click();
  await answered;
  // Forced, because the tap would otherwise wait for a control that may be blocked. It must open
  // no list, so no window is left once the answer is in.
  await form(page).locator('app-opener button').first().click({ force: true });
  release();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(cards(page).first()).toContainText('Lighthouse');
});

test('a list of hundreds goes on to its end, and a search begins at its top', async ({
  client,
  page,
  phone,
}) => {
  const data = Array.from({ length: 300 }, (_, index) => ({ id: index + 1, name: `Province ${index + 1}` }));
  await phone.signIn(client);
  await client.open(
    page,
    { answers: { get_address_list_province: { body: { success: true, data } } } },
    '/address-list',
  );
  await addAddress(page);
  await side(page, 'Shipping')
    .getByRole('button', { name: /^Province:/ })
    .click();
  const list = page.locator('app-choice-list');
  const entries = list.locator('ion-item');
  // Entries are added while scrolling, as with the address cards, so scrolling is repeated until
  // all 300 are there.
  await expect(async () => {
    await entries.last().scrollIntoViewIfNeeded();
    await expect(entries).toHaveCount(300, { timeout: 500 });
  }).toPass();
  await entries.filter({ hasText: 'Province 300' }).scrollIntoViewIfNeeded();

  // The search ignores case and the space at the end. It matches 2, 20 to 29 and 200 to 299, which
  // makes 111 provinces, but only the first 50 are shown until the list is scrolled.
  await list.getByRole('searchbox').fill('province 2 ');
  await expect(entries).toHaveCount(50);
  await expect(entries.first()).toHaveText('Province 2');
  // The list had been scrolled to its end, so without a return to the top the first match would be
  // out of sight.
  await expect(entries.first()).toBeInViewport();
});

test('lists that come late change nothing that was chosen', async ({ client, page, phone }) => {
  const many = Array.from({ length: 5000 }, (_, index) => ({ id: index + 1, name: `Town ${index + 1}` }));
  await phone.signIn(client);
  // The phone codes are held back from the start, so the form opens without them, and the 5000
  // towns make a list far too long to be shown at once.
  await client.open(
    page,
    {
      options: { app_origin: 'au' },
      country_has_cities: ['au'],
      answers: {
        get_phone_code: { hold: true },
        get_address_list_city: { body: { success: true, data: many } },
      },
    },
    '/address-list',
  );
  await expect(cards(page).first()).toContainText('Kelombari, Nusa Tenggara Timur');
  await addAddress(page);
  const [shipping, billing] = [side(page, 'Shipping'), side(page, 'Billing')];
  // Towns depend on the state, so the button stays disabled as long as none is chosen.
  await expect(shipping.getByRole('button', { name: 'City: City' })).toBeDisabled();
  await choose(shipping, 'Country', 'AUSTRALIA');
  // Billing moves from Sweden to France while the lists of states are held. After the release the
  // one for France must count, whichever arrives last, or Bretagne could not be chosen.
  await client.change({ answers: { get_address_list_state: { hold: true } } });
  await choose(billing, 'Country', 'SWEDEN');
  await choose(billing, 'Country', 'FRANCE');
  await client.change({ answers: { get_address_list_state: null, get_phone_code: null } });
  await choose(billing, 'State', 'Bretagne');
  await choose(shipping, 'State', 'Tasmania');

  await shipping.getByRole('button', { name: 'City: City' }).click();
  // The search covers all the towns and not just those shown so far, so the last but one is found
  // without scrolling.
  await page.locator('app-choice-list').getByRole('searchbox').fill('town 4999');
  await page.locator('app-choice-list').getByRole('button', { name: 'Town 4999' }).click();
  await expect(shipping.getByRole('button', { name: 'City: Town 4999' })).toBeVisible();
  await expect(shipping.getByRole('button', { name: 'Country: AUSTRALIA' })).toBeVisible();
  // The codes arrived only after France was chosen. The form is still expected to show +61, which
  // goes with the app_origin of au.
  await expect(billing.getByRole('button', { name: 'Phone Code: Australia(+61)' })).toBeVisible();
});

test('a list that is on its way doesn’t claim to be empty', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(
    page,
    { answers: { get_address_list_province: { hold: true }, get_phone_code: { hold: true } } },
    '/address-list',
  );
  await addAddress(page);
  const list = page.locator('app-choice-list');
  // For each button, the request that fills its list and an entry of the ordinary answer.
  const lists = {
    Province: ['get_address_list_province', 'Bali'],
    'Phone Code': ['get_phone_code', 'Indonesia(+62)'],
  } as const;
  for (const [name, [request, entry]] of Object.entries(lists)) {
    const open = side(page, 'Shipping').getByRole('button', { name: new RegExp(`^${name}:`) });
    await open.click();
    await expect(list.getByLabel('Loading')).toBeVisible();
    await expect(list).not.toContainText('No data found.');
    // Ends the waiting with a failure. Only now may the list say that it has found nothing.
    await client.change({ answers: { [request]: { status: 503 } } });
    await expect(list).toContainText('No data found.');
    await list.getByRole('button', { name: 'Close' }).click();

    // Opening the list again has to ask again, or the failed attempt would leave it empty for
    // good.
    await client.change({ answers: { [request]: null } });
    await open.click();
    await chooseInList(page, entry);
  }
});

// A failing status and a successful response with success set to false have to lead to the same
// behaviour.
for (const [how, answer] of Object.entries({
  fails: { status: 503 },
  'is refused': { body: { success: false } },
})) {
  test(`a list of countries that ${how} is asked for once, and when it is opened or the network returns`, async ({
    client,
    page,
    phone,
  }) => {
    await phone.signIn(client);
    await client.open(page, { answers: { get_address_list_country: answer } }, '/address-list');
    await addAddress(page);
    const shipping = side(page, 'Shipping');
    // Waits for the expected number and looks again a second later. The first check alone would
    // pass while a page that keeps repeating its request was on its way to the next one.
    const asked = async (count: number) => {
      await expect.poll(() => client.requests('get_address_list_country')).toHaveLength(count);
      await page.waitForTimeout(1000);
      expect(await client.requests('get_address_list_country')).toHaveLength(count);
    };
    // One request for the form, a second for opening the list and a third for the return of the
    // network. The answer is repaired while the phone is offline, so the third one succeeds.
    await asked(1);
    await shipping.getByRole('button', { name: /^Country:/ }).click();
    await asked(2);
    await page.locator('app-choice-list').getByRole('button', { name: 'Close' }).click();

    await phone.offline();
    await client.change({ answers: { get_address_list_country: null } });
    await phone.online();
    await asked(3);
    await choose(shipping, 'Country', 'SWEDEN');
  });
}

test('whoever isn’t signed in has no address book, and fills in the form for one order', async ({
  client,
  page,
}) => {
  await client.open(page, {}, '/address-list');
  await expect(page.locator('app-address-list app-empty-state img')).toBeVisible();
  await addAddress(page);
  const shipping = side(page, 'Shipping');
  await choose(shipping, 'Country', 'SWEDEN');
  // This country has no provinces, so the button for them is not there at all.
  await expect(shipping.getByRole('button', { name: /^Province/ })).toHaveCount(0);
  await type(shipping, { ...street, Name: 'Majken', Email: 'majken@ekberg.example' });
  await page.getByRole('checkbox').click();
  await submit(page).click();
  await expect(form(page)).toHaveCount(0);
  // Without a name, requests returns those of every kind. Neither loading nor storing may be among
  // them, as there is no account the address could belong to.
  const asked = (await client.requests()).map((request) => request.function);
  expect(asked).not.toContain('get_address_list');
  expect(asked).not.toContain('add_address_list');
});
