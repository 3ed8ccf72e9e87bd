/*
 * Lets the user go elsewhere while an answer is still travelling, and checks what that late answer
 * may do. keepBack() is put in place before the request is sent, the user leaves the page, and
 * release lets the answer through. changeAndLeave(), claimAndLeave() and renameAndClose() do the
 * first part and hand release to the test. Then the user is either told of the result without
 * losing the new page, or, after signing out, hears nothing. Other tests have a notice tapped in
 * the middle of an order or a sign-up, so that its page takes over.
 */
import type { Page } from '@playwright/test';
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { checkout, goodsAlone, openCart } from './fixtures/cart';
import { chooseInList } from './fixtures/choices';
import type { Client } from './fixtures/client';
import { chooseInMenu, menu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { button, header, shown, stepTo } from './fixtures/shown';
import { signIn, signOut } from './fixtures/sign-in';
import { keepBack, tamper } from './fixtures/tamper';

/** People don't wait for an answer on the page that asked. */

type There = { client: Client; page: Page; phone: Phone };

const beans = { id: 301, title: 'Beans', price: '95000', qty: 1, stock: 20, image: '/pictures/mug.svg' };
const note = { field_key: 'note', field_name: 'A note', type: 'text' };

/** Whatever was still to come would lie over the page, or take its place. */
async function expectNothingMore(page: Page): Promise<void> {
  await chooseInMenu(page, 'Setting');
  await expect(header(page)).toHaveText('Setting');
  await expect(alert(page)).toHaveCount(0);
}

test('whoever fills in the checkout while a receipt travels is told, and stays there', async ({
  client,
  page,
  phone,
}) => {
  phone.store('shopping_cart', [beans]);
  await phone.signIn(client);
  const options = { ...goodsAlone, custom_transaction_fields: [note] };
  await client.open(page, { options }, '/transaction-detail/717');
  const { release } = await keepBack(page, '/v1/update-transaction/*');
  await page.locator('app-order-footer').getByRole('button', { name: 'Take Photo' }).click();
  await shown(page).getByRole('link', { name: 'Shopping cart' }).click();
  await page.getByLabel('A note').fill('Ring twice');

  release();
  await expect(alert(page)).toContainText('Receipt has successfully uploaded');
  await answerAlert(page, 'OK');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  // Closing the upload's alert must leave the cart as the open page, with the note still in the
  // form: the order is sent with 'Ring twice'.
  await expect(page).toHaveURL(/shopping-cart/);
  expect((await client.orders())[0].body).toMatchObject({ note: 'Ring twice' });
});

test('while one receipt travels, no other can be sent', async ({ client, page, phone }) => {
  await client.change({});
  // Order 716 is made a manual one, so that its page offers the receipt upload as well.
  await client.changeOrder(716, { body: { payment_type: 'manual' } });
  await phone.signIn(client);
  await client.open(page, {}, '/transaction-list');
  const { release } = await keepBack(page, '/v1/update-transaction/*');
  const photo = shown(page).locator('ion-button', { hasText: 'Take Photo' });
  await shown(page).getByText('KLB-717').click();
  await photo.first().click();
  await phone.pressBack();
  await shown(page).getByText('KLB-716').click();
  // The upload under way is for 717, yet the buttons of 716 have to be locked as well until it's
  // over.
  for (const one of [photo.first(), photo.last()]) await expect(one).toHaveAttribute('aria-disabled', 'true');
  release();
  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(/transaction-detail\/716/);
  await expect(photo.first()).not.toHaveAttribute('aria-disabled');
});

/**
 * One kind of change made from the profile page. entry is the line that leads to its form, address
 * matches the request to hold back, and words are part of the alert that reports success. With
 * fill and send apart, a test can fill in the second form before the first answer arrives.
 */
interface Change {
  entry: string;
  address: RegExp;
  fill: (page: Page) => Promise<void>;
  send: (page: Page) => Promise<void>;
  words: string;
}

const details: Change = {
  entry: 'Edit Profile',
  address: /\/v1\/company-user-profile/,
  fill: (page) => page.getByLabel('What shall we shout').fill('Admiral'),
  // Saving the details raises an alert before the one with the result, and it has to be closed
  // here. Changing the password raises none.
  send: async (page) => {
    await button(page, 'Save Changes').click();
    await closeAlert(page);
  },
  words: 'Successfully updated profile',
};
const password: Change = {
  entry: 'Change Password',
  address: /\/v1\/company-user-change-password/,
  fill: async (page) => {
    await page.getByLabel('Old Password').fill('kopi123');
    // exact is needed because the label of the confirmation field begins with the same words.
    await page.getByLabel('New Password', { exact: true }).fill('kopi1234');
    await page.getByLabel('New Password Confirmation').fill('kopi1234');
  },
  send: (page) => button(page, 'Change Password').click(),
  words: 'Successfully changed password',
};

/** Sends it, and goes back while the answer is on its way. */
async function changeAndLeave({ client, page, phone }: There, { entry, address, fill, send }: Change) {
  await phone.signIn(client);
  await client.open(page, {}, '/user-profile');
  await page.getByText(entry, { exact: true }).click();
  await fill(page);
  // Set up before sending, or the request would slip through. Waiting for answered before going
  // back makes sure that the request is really under way, so that it isn't the leaving that
  // prevents it.
  const { answered, release } = await keepBack(page, address);
  await send(page);
  await answered;
  await phone.pressBack();
  await expect(header(page)).toHaveText('My Profile');
  return release;
}

for (const [what, sent, next] of [
  ['details', details, password],
  ['a password', password, details],
] as const) {
  test(`whoever goes on after saving ${what} is told, and stays`, async ({ client, page, phone }) => {
    const release = await changeAndLeave({ client, page, phone }, sent);
    await shown(page).getByText(next.entry, { exact: true }).click();
    await next.fill(page);
    release();
    await expect(alert(page)).toContainText(sent.words);
    await closeAlert(page);
    // The form that was filled in before the alert is sent as it stands, so this fails if the late
    // answer emptied or replaced it.
    await next.send(page);
    await expect(alert(page)).toContainText(next.words);
  });

  test(`whoever signs out after saving ${what} hears nothing of it`, async ({ client, page, phone }) => {
    const release = await changeAndLeave({ client, page, phone }, sent);
    await signOut(page);
    // The listener has to exist before release, and finished() waits for the whole body. Checking
    // earlier would prove nothing, since the answer might still be on its way.
    const late = page.waitForResponse(sent.address);
    release();
    await (await late).finished();
    await expectNothingMore(page);
  });
}

test('a picture that was changed after the details is kept when they arrive', async ({
  client,
  page,
  phone,
}) => {
  const release = await changeAndLeave({ client, page, phone }, details);
  await shown(page).getByRole('button', { name: 'Upload Image' }).click();
  await button(page, 'Take Photo').click();
  await expect(alert(page)).toContainText('Successfully saved pictured!');
  await closeAlert(page);
  // The answer to the details was made before the picture was taken, so it knows nothing of the
  // new one. Taking it over whole would put the old picture back; both 'Admiral' and the JPEG data
  // have to remain.
  release();
  await expect(alert(page)).toContainText('Successfully updated profile');
  await closeAlert(page);
  await expect(page.getByText('Admiral')).toBeVisible();
  await expect(menu(page).locator('.profile img')).toHaveAttribute('src', /^data:image\/jpeg/);
});

/** Asks for the reward, and goes back while the answer is on its way. */
async function claimAndLeave({ client, page, phone }: There, reward: string) {
  await phone.signIn(client);
  await client.open(page, {}, '/member-reward-list');
  const { answered, release } = await keepBack(page, /\/v1\/membership-redeem-item/);
  await page.getByText(reward).click();
  await button(page, 'Claim Reward').click();
  await answerAlert(page, 'Yes');
  await answered;
  await phone.pressBack();
  return release;
}

test('points are spent once, however often the reward’s page is opened', async ({ client, page, phone }) => {
  const release = await claimAndLeave({ client, page, phone }, 'Breakfast on the terrace');
  await expect(header(page)).toHaveText('Reward Item');
  await shown(page).getByText('Breakfast on the terrace').click();
  // The page is opened a second time, but the claim made on the earlier visit still counts: the
  // button stays locked until that is answered, and a single request is recorded at the end.
  await expect(shown(page).locator('ion-button', { hasText: 'Claim Reward' })).toHaveAttribute(
    'aria-disabled',
    'true',
  );
  release();
  await expect(alert(page)).toContainText('Successfully redeemed this item!');
  await closeAlert(page);
  await expect(page).toHaveURL(/member-reward-detail/);
  await expect(button(page, 'Claim Reward')).toBeEnabled();
  expect(await client.requests('post_redeem_membership_item')).toHaveLength(1);
});

test('a reward that was claimed before somebody else has signed in is nobody else’s business', async ({
  client,
  page,
  phone,
}) => {
  const release = await claimAndLeave({ client, page, phone }, 'Breakfast on the terrace');
  await signOut(page);
  await chooseInMenu(page, 'Login');
  // The second user signs in before the first one's answer is let through, so an alert or update
  // from it would reach the wrong person.
  await signIn(page, { email: 'yusra@kelombari.example' });
  await closeAlert(page);
  const late = page.waitForResponse(/\/v1\/membership-redeem-item/);
  release();
  await (await late).finished();
  await expectNothingMore(page);
});

/**
 * Goes up with each tapped notice and gives it an id of its own, such as 'late 1' and 'late 2'.
 * One test taps two notices, which must not pass for the same one.
 */
let notices = 0;
const tapNotice = (phone: Phone) =>
  phone.emit('PushNotifications', 'pushNotificationActionPerformed', {
    notification: { id: `late ${++notices}`, data: { target: 'article-list-2/11' } },
  });

const online = { options: { payment_type: [{ vt: 'YES' }] } };
/** What is ordered, up to the alert that leads on to the payment. */
const orders: [string, (there: There) => Promise<void>][] = [
  [
    'a gift',
    async ({ client, page, phone }) => {
      await phone.signIn(client);
      await client.open(page, online, '/donation-detail-1/3360');
      await button(page, 'Donate now!').click();
      await page.locator('app-donation-amount').getByRole('spinbutton').fill('50000');
      await button(page, 'Continue Payment').click();
    },
  ],
  [
    'a bill',
    async ({ client, page, phone }) => {
      // A bill is ordered in two stages: a search by number, then the choice of a product, after
      // which 'Top up' raises the alert.
      await phone.signIn(client);
      await client.open(page, online, '/top-up-pulsa/3453');
      await page.locator('app-purchase-form input').first().fill('081234567890');
      await button(page, 'Search').click();
      await page.locator('app-search-select button').click();
      await chooseInList(page, /^Pelican 25K/);
      await button(page, 'Top up').click();
    },
  ],
  [
    'a cart',
    async ({ client, page, phone }) => {
      const options = { ...goodsAlone, ...online.options };
      await openCart({ client, page, phone }, [beans], { options });
      await checkout(page).click();
    },
  ],
];
for (const [what, order] of orders) {
  test(`a notice that is tapped before ${what} is paid opens its page alone`, async ({
    client,
    page,
    phone,
  }) => {
    await order({ client, page, phone });
    // The notice may be tapped only once the alert is up, for that is the moment between the order
    // and its payment.
    await expect(alert(page)).toBeVisible();
    await tapNotice(phone);
    await expect(header(page)).toHaveText('Brewing notes');
    await shown(page).locator('app-article-row').first().click();
    await expect(page).toHaveURL(/article-detail/);
    const asked = (await client.requests()).map(({ path }) => path);
    // The alert would have led on to the payment. No request for a payment token shows that it
    // didn't do so behind the notice's page.
    expect(asked.filter((path) => /generate-token-midtrans/.test(path))).toEqual([]);
  });
}

test('a guest, who has no list of orders, is led to the order from the page of a notice, too', async ({
  client,
  page,
  phone,
}) => {
  phone.store('shopping_cart', [beans]);
  phone.store('guest_user', { id: 500 });
  const options = { ...goodsAlone, payment_type: [{ manual: 'YES' }] };
  await client.open(page, { options }, '/shopping-cart');
  await page.getByLabel('Your name').fill('Odile');
  await page.getByLabel('Your e-mail').fill('odile@boats.example');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  await tapNotice(phone);
  await expect(header(page)).toHaveText('Brewing notes');
  // Here the alert has to outlast the notice, unlike with online payment, because a guest couldn't
  // find the order again from a list.
  await answerAlert(page, 'Pay Now');
  await expect(page).toHaveURL(/transaction-detail/);
});

test('a notice that is tapped while a phone number is proved opens its page alone', async ({
  client,
  page,
  phone,
}) => {
  const options = { phone_number_login_enabled: true, otp_sms_login_enabled: true };
  // A locator is looked up anew at each use, so this one serves both the form for the number and
  // the one for the code.
  const verify = page.getByRole('button', { name: 'Verify' });
  /** The answer comes once the notice has taken the newcomer elsewhere. */
  const tapNoticeBefore = async (address: RegExp) => {
    const { answered, release } = await keepBack(page, address);
    await verify.click();
    await answered;
    await tapNotice(phone);
    await expect(header(page)).toHaveText('Brewing notes');
    release();
  };
  const askForCode = async () => {
    await page.getByRole('button', { name: 'Register', exact: true }).click();
    await page.getByLabel('Phone Number').fill('0812 5555 1234');
  };
  await client.open(page, { options }, '/login-1');
  await askForCode();
  await tapNoticeBefore(/check-phone-number/);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expectNothingMore(page);

  await chooseInMenu(page, 'Login');
  await askForCode();
  await verify.click();
  await page.getByRole('button', { name: 'Get OTP' }).click();
  await closeAlert(page);
  await page.locator('ion-input-otp input').first().click();
  await page.keyboard.type('1234');
  await tapNoticeBefore(/check-otp-verification/);
  // The code was accepted by then, so this much is still told, but the page of the notice stays.
  await expect(alert(page)).toContainText('Your phone number has been verified.');
  await closeAlert(page);
  await shown(page).locator('app-article-row').first().click();
  await expect(page).toHaveURL(/article-detail/);
});

/** Gives an address another name, and closes the window while that is on its way. */
async function renameAndClose({ client, page, phone }: There) {
  await phone.signIn(client);
  await client.open(page, {}, '/address-list');
  await page.getByRole('button', { name: 'Change address' }).first().click();
  const form = page.locator('app-address-form');
  await form.getByRole('textbox', { name: 'Address Name' }).first().fill('Lighthouse');
  const { answered, release } = await keepBack(page, /update-address/);
  await form.getByRole('button', { name: 'Change address' }).click();
  await answered;
  await phone.pressBack();
  await expect(form).toHaveCount(0);
  return release;
}

test('a list knows what was saved by a window that is closed by then', async ({ client, page, phone }) => {
  const release = await renameAndClose({ client, page, phone });
  release();
  await closeAlert(page);
  // The list has to update itself, since the window that sent the change is gone before the answer
  // comes.
  await expect(page.locator('app-address-card').first()).toContainText('Lighthouse');
});

test('what a closed window has saved takes nothing from the page that is open by then', async ({
  client,
  page,
  phone,
}) => {
  const release = await renameAndClose({ client, page, phone });
  await stepTo(page, '/moodle-edit-profile');
  const name = page.getByLabel('First Name');
  await expect(name).toHaveValue('Sanna');
  await name.fill('Sunny');
  release();
  await closeAlert(page);
  // The name came from the profile request as Sanna. A second request, set off by the saved
  // address, could write it over Sunny, so exactly one is allowed.
  expect(await client.requests('get_moodle_user_profile')).toHaveLength(1);
  await expect(name).toHaveValue('Sunny');
});

test('a notice that is tapped while the cart asks where to go next opens its page alone', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {}, '/product-detail-2/301');
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: 'Add to Cart' }).click();
  await expect(alert(page)).toContainText('Item Added to Shopping Cart');
  await tapNotice(phone);
  await expect(header(page)).toHaveText('Brewing notes');
  await shown(page).locator('app-article-row').first().click();
  await expect(page).toHaveURL(/article-detail/);
});

test('an address that was deleted before somebody else has signed in changes nothing of theirs', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, {}, '/address-list');
  const { answered, release } = await keepBack(page, /delete-address-list/);
  await page.getByRole('button', { name: 'Delete' }).first().click();
  await answered;
  await phone.pressBack();
  await signOut(page);

  const selected_address = { id: 77 };
  // Gives the second user a chosen address of their own, id 77. If the late deletion were applied
  // to whoever is signed in, it could be lost from the stored user, which the last line reads.
  await tamper<{ user: object }>(page, /company-user-login/, ({ user, ...answer }) => ({
    ...answer,
    user: { ...user, selected_address },
  }));
  await chooseInMenu(page, 'Login');
  await signIn(page, { email: 'yusra@kelombari.example' });
  await closeAlert(page);
  const late = page.waitForResponse(/delete-address-list/);
  release();
  await (await late).finished();
  await expectNothingMore(page);
  expect(JSON.parse(phone.records.get('logged_in_user')!)).toMatchObject({ selected_address });
});

test('an answer that comes while its reader signs out leads nobody to the login page', async ({
  client,
  page,
  phone,
}) => {
  const opened: string[] = [];
  // Records each address the page goes through, so a login page that showed for just a moment is
  // found as well.
  page.on('framenavigated', (frame) => opened.push(frame.url()));
  await phone.signIn(client);
  await client.open(page, { answers: { get_content: { hold: true } } }, '/transaction-list');
  await expect.poll(() => client.requests('get_content')).toHaveLength(1);

  let forget = () => {};
  // The executor runs at once, so forget is the real resolve before anything calls it. Until then
  // the phone doesn't list its stored keys, which stretches the sign-out: the user is already gone
  // from the records while the rest is unfinished.
  const isForgotten = new Promise<void>((resolve) => (forget = resolve));
  phone.answer('Preferences', 'keys', () => isForgotten.then(() => ({ keys: [...phone.records.keys()] })));
  await chooseInMenu(page, 'Logout');
  await answerAlert(page, 'Yes, logout');
  await expect.poll(() => phone.records.has('logged_in_user')).toBe(false);
  const late = page.waitForResponse(/\/v1\/transaction-list\//);
  // The held list arrives in exactly that gap, without a user but before the sign-out has led
  // home.
  await client.change({ answers: { get_content: null } });
  await (await late).finished();
  // Time enough for a page to open
  await page.waitForTimeout(1000);
  forget();
  await expect(header(page)).toHaveText('Kelombari');
  expect(opened.filter((url) => url.includes('login'))).toEqual([]);
});
