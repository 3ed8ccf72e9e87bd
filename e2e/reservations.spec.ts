/*
 * Drives the app through reserving places at events, from the form of an event to the page that
 * names the participants, and on to the codes that open the door. A free event is sent off at
 * once, as answers to the form followed by the reservation; a paid one puts tickets with their
 * names into the cart, and the codes come once the order is settled. The helpers follow that path:
 * pickFrom and getTickets work on the form, introduce on the page of names, and introduced gives
 * the data expected from it. Other tests cover administrators, who let guests in, and what the
 * phone keeps for use without a network.
 */
import type { Page } from '@playwright/test';
import type { CartItem } from '../src/app/core/shop/cart-item';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { cartOn, checkout, goodsAlone, openCart, plain } from './fixtures/cart';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';
import { pull } from './fixtures/swipe';
import { keepBack } from './fixtures/tamper';

/**
 * Tied to one page, because Ionic keeps the pages below it in the document and their fields could
 * match the same labels.
 */
const party = (page: Page) => page.locator('app-online-reservation-detail-1');
const reservation = (page: Page) => page.locator('app-reservation-list-detail');
const yusra = 'yusra@kelombari.example';
const indonesia = { value: '62', phone_code: 'Indonesia(+62)' };

async function pickFrom(page: Page, name: string, choice: string): Promise<void> {
  await page.locator('app-form-field, app-choice-field', { hasText: name }).locator('ion-select').click();
  // A select opens as an alert or as a popover. An alert waits for its button after the choice,
  // while a popover closes by itself, hence the check below.
  const open = page.locator('ion-alert, ion-popover');
  await open.getByText(choice, { exact: true }).click();
  if (await alert(page).count()) await closeAlert(page);
  // Waits until the overlay has gone, or the next pick could find the choices of this one.
  await expect(open).toHaveCount(0);
}

/** Fills in the contact, or the participant with that number. */
async function introduce(page: Page, name: string, number = 0): Promise<void> {
  await party(page).getByLabel('Name').nth(number).fill(name);
  await party(page).getByLabel('Email').nth(number).fill(`${name.toLowerCase()}@island.example`);
  await party(page).getByRole('textbox', { name: 'Mobile Phone' }).nth(number).fill(`0812 ${number}`);
}
/**
 * Has to follow introduce in how it makes the address and the number, since the tests compare what
 * was sent with this.
 */
const introduced = (name: string, number: number) => ({
  fullname: name,
  email: `${name.toLowerCase()}@island.example`,
  nohandphone: `0812 ${number}`,
  phonecode: indonesia,
});

/** From the form of an event to the page that asks who comes. */
async function getTickets(page: Page, participants: string): Promise<void> {
  await pickFrom(page, 'Participant(s)', participants);
  await button(page, 'Get Tickets').click();
  await expect(page).toHaveURL(/online-reservation-detail-1/);
}

test('three people get places at a free event, and a code each', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // Holding the answer keeps the first request open for as long as the test needs, so that the
  // double click below falls into the time of waiting.
  await client.open(page, { answers: { post_contact: { hold: true } } }, '/online-reservation-list-1/3290');
  await page.getByText('The long table').click();
  await expect(button(page, 'Get Tickets')).toBeDisabled();
  await pickFrom(page, 'What do you eat?', 'No fish');
  await page.getByRole('button', { name: 'The day you arrive' }).click();
  const wheels = page.locator('ion-datetime');
  // Sets the value on the element itself instead of turning the wheels. The form takes it over
  // with OK, and it is sent as midnight UTC of that day.
  await wheels.evaluate((element: HTMLIonDatetimeElement) => (element.value = '2030-05-04'));
  await button(page, 'OK').click();
  await page.getByLabel('A song').fill('Five bells');
  await getTickets(page, '3');

  await expect(page.getByText('Participant 3')).toBeVisible();
  await party(page).getByLabel('Email').first().fill('ann@');
  await expect(page.getByRole('alert')).toHaveText('Wrong Format');
  await introduce(page, 'Ann');
  await expect(button(page, 'Reserve')).toBeDisabled();
  // Copies the contact to all three participants; Bo then takes the place of the third. That is
  // why Ann is expected twice in the list of persons.
  await page.getByText('Same as Contact Detail').click();
  await introduce(page, 'Bo', 3);
  await button(page, 'Reserve').dblclick();
  await expect.poll(() => client.requests('post_contact')).toHaveLength(1);
  // Lets the held request go on. Checking for further requests waits until the confirmation has
  // come, because a second one might be sent late.
  await client.change({ answers: { post_contact: null } });
  await expect(alert(page)).toContainText('Thank you for your reservation');

  const [{ body: answers }, ...more] = await client.requests('post_contact');
  expect(more).toEqual([]);
  const meta = {
    food: 'No fish',
    boat_date: '2030-05-04T00:00:00.000Z',
    song: 'Five bells',
    rsvp_persons: 3,
  };
  expect(answers).toEqual({
    post_id: '3250',
    user_id: 501,
    company_id: expect.any(String),
    content: '',
    meta: expect.any(String),
  });
  expect(JSON.parse((answers as { meta: string }).meta)).toEqual(meta);
  const [{ path, body, headers }] = await client.requests('post_reservation');
  expect(path).toMatch(/\/501\/3250$/);
  expect(headers).not.toHaveProperty('authorization');
  // The contact is sent under other keys than the participants, so the same data is renamed here:
  // fullname becomes name, and nohandphone becomes phone_number.
  const { fullname: name, email, nohandphone: phone_number, phonecode: phone_code } = introduced('Ann', 0);
  expect(body).toEqual({ name, email, phone_number, phone_code, persons: expect.any(String) });
  expect(JSON.parse((body as { persons: string }).persons)).toEqual([
    introduced('Ann', 0),
    introduced('Ann', 0),
    introduced('Bo', 3),
  ]);

  await closeAlert(page);
  const codes = reservation(page).getByAltText('QR Code');
  await expect(codes).toHaveCount(3);
  // An image element also counts when its picture is broken. A natural width above zero shows that
  // the browser could read it.
  await expect
    .poll(() => codes.last().evaluate((code: HTMLImageElement) => code.naturalWidth))
    .toBeGreaterThan(0);
  await expect(reservation(page)).toContainText('+620812 3');
  await page.goBack();
  // The same party comes once.
  await expect(button(page, 'Reserve')).toBeDisabled();
  // A change to one participant makes it another party, which may be sent again.
  await introduce(page, 'Cas', 3);
  await expect(button(page, 'Reserve')).toBeEnabled();
  await page.goBack();
  await expect(page.getByLabel('A song')).toHaveValue('Five bells');
  await expect(page.locator('app-choice-field')).toContainText('3');
});

test('a pull leaves alone what is filled in while it waits', async ({ client, page }) => {
  await client.open(page, {}, '/online-reservation-1/3250');
  await pickFrom(page, 'What do you eat?', 'No fish');
  const food = page.getByRole('combobox', { name: 'No fish' });
  await expect(food).toBeVisible();
  // The refreshed event is kept back until release is called. What is filled in between the two
  // calls is what the refresh must not touch.
  const { answered, release } = await keepBack(page, /\/v1\/posts\//);
  // The refresher of Ionic reacts to a pull only when the content is at its top, and filling in
  // the form may have scrolled it.
  await page.locator('ion-content.zq-page').evaluate((area: HTMLIonContentElement) => area.scrollToTop());
  await pull(page, 450);
  await answered;
  await page.getByLabel('A song').fill('Five bells');
  await pickFrom(page, 'Participant(s)', '3');
  release();
  // The choice made before the pull is reset, which also proves that the refresh has arrived.
  // Without this check first, the next two could pass before anything had changed.
  await expect(food).toHaveCount(0);
  await expect(page.getByLabel('A song')).toHaveValue('Five bells');
  await expect(page.getByRole('combobox', { name: 'Participant(s), 3' })).toBeVisible();
});

test('a number that can not be read counts as nothing, where nothing tells of it', async ({
  client,
  page,
  phone,
}) => {
  // The key is the name in small letters, so the answers come back as chairs and dogs.
  const ask = (field_name: string, required: string) => ({
    field_key: field_name.toLowerCase(),
    field_name,
    type: 'number',
    required,
  });
  const custom_form_fields = JSON.stringify([ask('Chairs', 'yes'), ask('Dogs', 'no')]);
  await phone.signIn(client);
  await client.open(
    page,
    { posts: { 3253: { meta: { custom_form_fields } } } },
    '/online-reservation-1/3253',
  );
  // Typed key by key, because fill refuses text that is no number. The browser reports an empty
  // value for "2-3": a required field then holds up the form, while an optional one is sent as
  // null.
  await page.getByLabel('Chairs').pressSequentially('2-3');
  await page.getByLabel('Dogs').pressSequentially('1-2');
  await expect(button(page, 'Get Tickets')).toBeDisabled();
  await page.getByLabel('Chairs').fill('2');
  await getTickets(page, '1');
  await introduce(page, 'Ann');
  await introduce(page, 'Bo', 1);
  await button(page, 'Reserve').click();
  await expect(alert(page)).toContainText('Thank you for your reservation');
  const [{ body }] = await client.requests('post_contact');
  expect(JSON.parse((body as { meta: string }).meta)).toMatchObject({ chairs: 2, dogs: null });
});

test('a full event, a silent back-end: nothing is lost', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/online-reservation-1/3253');
  await getTickets(page, '3');
  await introduce(page, 'Ann');
  await page.getByText('Same as Contact Detail').click();
  await button(page, 'Reserve').click();
  // Three places are asked for where two are left. The refusal comes from the reservation itself,
  // after the answers to the form were accepted.
  await expect(alert(page)).toContainText('There is room for 2 more.');
  await closeAlert(page);

  for (const answer of [{ body: { success: false } }, { status: 503 }]) {
    await client.change({ answers: { post_contact: answer } });
    await button(page, 'Reserve').click();
    await expect(alert(page)).toContainText('Failed to submit your reservation');
    await closeAlert(page);
  }
  // The one request is that of the refused attempt. Both later ones failed at the answers to the
  // form, and without those no reservation may follow.
  expect(await client.requests('post_reservation')).toHaveLength(1);
  await expect(party(page).getByLabel('Name').last()).toHaveValue('Ann');
  // A second click takes the copies back, so the participants are empty and the form is incomplete
  // again.
  await page.getByText('Same as Contact Detail').click();
  await expect(party(page).getByLabel('Name').last()).toHaveValue('');
  await expect(button(page, 'Reserve')).toBeDisabled();
});

test('everybody of a large party can be named', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // With a limit of ten billion, a list with one choice for each number could not be drawn. Thirty
  // still has to be on offer, and the thirtieth participant has to have fields.
  await client.open(
    page,
    { posts: { 3253: { meta: { max_invite_guest: 1e10 } } } },
    '/online-reservation-1/3253',
  );
  await getTickets(page, '30');
  await introduce(page, 'Ann');
  await page.getByText('Same as Contact Detail').click();
  await introduce(page, 'Bo', 30);
  await expect(button(page, 'Reserve')).toBeEnabled();
});

test('tickets take the place of other goods, and more of them bring their names', async ({
  client,
  page,
  phone,
}) => {
  // Other goods have to lie in the cart before the app opens, so that the ticket meets them.
  phone.store('shopping_cart', [{ id: 301, title: 'Reef', image: '', qty: 1, price: 95_000 }]);
  await phone.signIn(client);
  await client.open(
    page,
    { answers: { get_reservation_product: { status: 503 } } },
    '/online-reservation-1/3251',
  );
  await expect(button(page, 'Get Tickets')).toBeDisabled();
  await pickFrom(page, 'Choose Ticket', 'Beside the lamp - Rp. 150,000.00');
  await getTickets(page, '2');
  const add = button(page, 'Add to Cart');
  await introduce(page, 'Ann');
  await introduce(page, 'Bo', 1);
  await introduce(page, 'Cid', 2);
  // Whoever was named waits for nothing: the ticket is asked for again, and the cart left alone without it.
  await add.click();
  await expect(alert(page)).toContainText('Something went wrong');
  await closeAlert(page);
  await client.change({ answers: { get_reservation_product: null } });

  await add.click();
  await expect(alert(page)).toContainText('from a different product');
  // Cancel has to leave the cart as it was, with the reef in it. The same question is then
  // answered with OK, which replaces the reef.
  await answerAlert(page, 'Cancel');
  expect(cartOn(phone)).toMatchObject([{ id: 301 }]);
  await add.click();
  await answerAlert(page, 'OK');
  await expect(alert(page)).toContainText('Item Added to Shopping Cart');
  await answerAlert(page, 'Shop More');

  await expect(page).toHaveURL(/online-reservation-1/);
  // A second round for the same ticket, with one more participant. The contact is asked for anew.
  await getTickets(page, '1');
  await introduce(page, 'Ann');
  await introduce(page, 'Dee', 1);
  await add.click();
  await answerAlert(page, 'Check Out');
  // Both rounds end up in one line: 2 and 1 make a quantity of 3, and Dee is added after Bo and
  // Cid. Ann is the contact and takes no place, so she isn't among the persons.
  expect(cartOn(phone)).toMatchObject([
    {
      id: '3251_9102',
      qty: 3,
      price: 150_000,
      deliverable: 'NO',
      data_reservation: {
        name: 'Ann',
        persons: [introduced('Bo', 1), introduced('Cid', 2), introduced('Dee', 1)],
      },
    },
  ]);
  expect(await client.requests('post_contact')).toEqual([]);
});

test('an order brings a code for each name, once it is paid', async ({ client, page, phone }) => {
  const persons = [introduced('Ann', 0), introduced('Bo', 1)];
  const tickets = {
    id: '3251_9102',
    title: 'Beside the lamp',
    image: '',
    qty: 2,
    price: 150_000,
    deliverable: 'NO',
    is_reservation_product: 'YES',
    reservation_product_id: '9102',
    quantityVisible: 'NO',
    data_reservation: { name: 'Ann', persons } as CartItem['data_reservation'],
  };
  await openCart({ client, page, phone }, [tickets], { options: { ...goodsAlone, ...plain } });
  await checkout(page).click();
  // Two tickets at 150,000 make 300,000. The order is made after the click, so this has to wait
  // for it.
  await expect.poll(() => client.orders()).toMatchObject([{ total: 300_000 }]);
  const [{ id }] = await client.orders();
  await client.open(page, {}, '/reservation-list');
  await expect(page.locator('app-record-row').first()).toContainText('NOT APPROVED');
  await page.getByText('Concert in the lighthouse').click();
  // One entry for each name, not one for the line in the cart.
  await expect(page.getByText('Ticket : Beside the lamp')).toHaveCount(2);
  await expect(page.getByText('QR Code has not been generated')).toHaveCount(2);

  await client.changeOrder(id, { status: 'Settlement' });
  // Nothing is reloaded here. The page on show has to ask again by itself when the network
  // returns, and so learn that the order was settled.
  await phone.offline();
  await phone.online();
  await expect(reservation(page).getByAltText('QR Code')).toHaveCount(2);
});

test('without a network, a ticket that was seen before can still be had, and no other', async ({
  client,
  page,
  phone,
}) => {
  const chooseTicket = async (ticket: string) => {
    await pickFrom(page, 'Choose Ticket', ticket);
    await getTickets(page, '1');
  };
  await phone.signIn(client);
  await client.open(page, { terms: { 3290: { meta: { deliverable: true } } } }, '/online-reservation-1/3251');
  await chooseTicket('On the stairs - Rp. 85,000.00');
  // The copy has to be written before the network goes, or the second round below would have
  // nothing to fall back on. It is stored as JSON, hence the quotes within the string.
  await expect.poll(() => phone.records.get('deliverable-online-reservation-detail-1_3251')).toBe('"YES"');
  await phone.offline();
  // The price of the first ticket was never asked for while there was a network, so it can't be
  // had; the second was opened above.
  for (const [ticket, told] of [
    ['Children - Rp. 0.00', 'Something went wrong'],
    ['On the stairs - Rp. 85,000.00', 'Item Added to Shopping Cart'],
  ] as const) {
    // Each round starts on the page of names, where the ticket before it has led.
    await page.goBack();
    await chooseTicket(ticket);
    await introduce(page, 'Ann');
    await page.getByText('Same as Contact Detail').click();
    await button(page, 'Add to Cart').click();
    await expect(alert(page)).toContainText(told);
    // The other alert stays open, since its Check Out is what leads to the cart after the loop.
    if (told.startsWith('Something')) await closeAlert(page);
  }
  await answerAlert(page, 'Check Out');
  // The term of the event makes the ticket deliverable; without it, the tickets above are put into
  // the cart with NO.
  expect(cartOn(phone)).toMatchObject([{ id: '3251_9101', deliverable: 'YES' }]);
});

test('a guest is asked to sign in, and nobody names participants without the answers to the form', async ({
  client,
  page,
}) => {
  await client.open(page, {}, '/online-reservation-1/3253');
  await button(page, 'Get Tickets').click();
  await expect(alert(page)).toContainText('Please login before making any reservation');
  await answerAlert(page, 'OK');
  await button(page, 'Get Tickets').click();
  await answerAlert(page, 'Log In');
  await expect(page).toHaveURL(/login-1/);

  // This button leads straight to the page of names, past the form. The app has to send the user
  // to the form of that event instead.
  const content = `<button class="zq-button" onclick="changeAppPage('online-reservation-detail-1/3251')">Go on</button>`;
  const posts = { 900: { title: 'A way there', feature_type: 'content-only', content } };
  await client.open(page, { posts }, '/content-only/900');
  await button(page, 'Go on').click();
  await expect(page).toHaveURL(/online-reservation-1\/3251/);
  await expect(page.getByText('Choose Ticket').first()).toBeVisible();
  // One step back has to reach the page with the button. If the page of names were left in the
  // history, it would send the user forward to the form again.
  await page.locator('app-online-reservation-1 ion-back-button').click();
  await expect(page).toHaveURL(/content-only/);
});

test('an event that is badly described still shows', async ({ client, page }) => {
  // Three things are wrong at once: fields that can't be parsed, a payment without tickets to
  // choose from, and a limit that is no number. The page has to do without each of them and not
  // show NaN or undefined.
  const meta = {
    custom_form_fields: '[{"field_key": broken',
    reservation_with_payment: 'YES',
    max_invite_guest: 'all',
  };
  const event = { title: 'Half an event', feature_type: 'online-reservation-1', meta };
  await client.open(page, { posts: { 3299: event } }, '/online-reservation-1/3299');
  await expect(page.getByText('Choose Ticket').first()).toBeVisible();
  await expect(button(page, 'Get Tickets')).toBeDisabled();
  await expect(page.locator('app-online-reservation-1')).not.toContainText(/NaN|undefined/);
});

test('whoever doesn’t administer reservations sees no guests', async ({ client, page, phone }) => {
  await client.open(page, {}, '/reservation-list');
  await expect(page.getByText('Please login before making any reservation')).toBeVisible();
  await phone.signIn(client);
  for (const path of ['/reservation-list-admin', '/reservation-admin-list-of-attendance/3250']) {
    await client.open(page, {}, path);
    await expect(page.getByText('Nothing here yet')).toBeVisible();
  }
  const asked = (await client.requests('get_content')).map((request) => request.path);
  // An empty page alone could mean that the guests were fetched and not shown. No request for them
  // may have been made at all.
  expect(asked.filter((path) => path.includes('reservation'))).toEqual([]);
  await client.open(page, {}, '/qr-code-scanner');
  await expect(page.getByText('QR Code Scanner').first()).toBeVisible();
  await expect(button(page, 'Scan')).toHaveCount(0);
});

test('guests are let in by their codes, once', async ({ client, page, phone }) => {
  await phone.signIn(client, yusra);
  await client.open(page);
  await chooseInMenu(page, 'Reservation List (Admin)');
  await page.getByText('The long table').click();
  // A locator is looked up anew at each use, so the same one serves after the page has been opened
  // again at the end.
  const mina = page.locator('ion-item', { hasText: 'Mina Ekberg' });
  await expect(mina).toContainText('Attendance NO');
  await expect(page.getByText('Ambar Diaz')).toHaveCount(1);

  await chooseInMenu(page, 'QR Code Scanner');
  const scan = async (ScanResult: string) => {
    // The answer of the scanner is laid ready before the click, because the plugin is asked as
    // soon as the button is pressed.
    phone.answer('CapacitorBarcodeScanner', 'scanBarcode', { ScanResult });
    await button(page, 'Scan').click();
  };
  await scan('KLB-3281-3');
  await expect(alert(page)).toContainText('Welcome, Mina Ekberg');
  await expect(alert(page)).toContainText('Name: Sanna Ekberg');
  await closeAlert(page);
  // The first code has been used by now and is refused the second time; the other belongs to no
  // reservation and is full of characters that mean something in an address.
  for (const code of ['KLB-3281-3', '../a?b=c#<b>d']) {
    await scan(code);
    await expect(alert(page)).toContainText('Failed to update reservation status');
    await closeAlert(page);
  }
  const sent = await client.requests('attend_reservation');
  // The last part of the path has to give back the whole code. If its slash weren't encoded, the
  // split would cut it and leave "a?b=c#<b>d".
  expect(sent.map(({ path }) => decodeURIComponent(path.split('/').at(-1)!))).toEqual([
    'KLB-3281-3',
    'KLB-3281-3',
    '../a?b=c#<b>d',
  ]);
  await client.change({
    answers: { attend_reservation: { body: { success: true, message: '<b>Hello</b>' } } },
  });
  await scan('KLB-3281-3');
  // The tags have to be readable as text. Taken as markup, they would vanish and leave a bold
  // Hello.
  await expect(alert(page)).toContainText('<b>Hello</b>');
  await closeAlert(page);

  await client.open(page, {}, '/reservation-admin-list-of-attendance/3250');
  await expect(mina).toContainText('Attendance YES');
});

test('what is kept of a reservation is kept for its user', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // Opening both pages with a network leaves the copies that the rest of the test relies on.
  for (const path of ['/reservation-list', '/reservation-list-detail/3281']) {
    await client.open(page, {}, path);
    await expect(page.getByText('The long table')).toBeVisible();
  }
  await phone.offline();
  await client.open(page, {}, '/reservation-list-detail/3281');
  await expect(page.getByText('Mina Ekberg')).toBeVisible();
  await phone.signIn(client, yusra);
  await client.open(page, {}, '/reservation-list-detail/3281');
  // The heading and the back button show that the page has been drawn. Otherwise the missing name
  // would prove nothing, as it is also missing from a page that is still empty.
  await expect(reservation(page).getByText('Reservation List')).toBeVisible();
  await expect(page.locator('ion-back-button')).toBeVisible();
  await expect(page.getByText('Mina Ekberg')).toHaveCount(0);
});

test('the codes of a reservation open the door without a network, however much has been read since', async ({
  client,
  page,
  phone,
}) => {
  // A function, so that each poll reads the keys as they are at that moment.
  const copies = () => [...phone.records.keys()];
  await phone.signIn(client);
  await client.open(page, {}, '/reservation-list-detail/3281');
  await expect.poll(copies).toContainEqual(expect.stringMatching(/KLB-3281-3/));

  // Each article brings some 600,000 characters, about 1.2 million for both. Waiting for each copy
  // makes sure that they really were stored after the codes and had the chance to push them out.
  const content = `<!--${'-'.repeat(600_000)}-->`;
  for (const id of [101, 102]) {
    await client.open(page, { posts: { [id]: { content } } }, `/article-detail-1/${id}`);
    await expect.poll(copies).toContain(`article-detail-1_${id}`);
  }

  // A Wi-Fi that waits for its user to sign in answers everything with its own page.
  phone.answer('CapacitorHttp', 'get', { status: 200, headers: { 'Content-Type': 'text/html' }, data: '' });
  for (const network of ['none', 'waiting'] as const) {
    await phone.join(network);
    await client.open(page, {}, '/reservation-list-detail/3281');
    const code = page.locator('ion-card', { hasText: 'Mina Ekberg' }).getByAltText('QR Code');
    // The picture has to come from the data kept on the phone; an ordinary address would need the
    // network.
    await expect(code).toHaveAttribute('src', /^data:image/);
    await expect
      .poll(() => code.evaluate((picture: HTMLImageElement) => picture.naturalWidth))
      .toBeGreaterThan(0);
  }
});
