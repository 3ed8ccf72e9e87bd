/*
 * Signs users in and out, and checks who is known to the phone when answers come late, are refused
 * or belong to an attempt that was given up. The races share giveUp, which starts a login, keeps
 * its answer back, leaves the page and returns a function that lets the answer through; each test
 * decides when to call that. A Door describes one way to sign in, so the same race runs for the
 * general login and for the accounts of velto. The outcome is read from the menu, from the header
 * and from phone.records, which outlives a new start of the page.
 */
import type { Page } from '@playwright/test';
import { velto } from '../backend/demo/velto/velto';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, closeAlert } from './fixtures/alerts';
import { checkout, goodsAlone, plain, reef, typeGuestAddress } from './fixtures/cart';
import { chooseInMenu, menu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { button, header, shown } from './fixtures/shown';
import { signIn, signOut } from './fixtures/sign-in';
import { keepBack } from './fixtures/tamper';

/**
 * Belongs to the user whom signIn enters when it is given nothing else.
 */
const welcome = 'Login success! Welcome Sanna Ekberg';

test('a reader signs in from an article and is known from then on', async ({ client, page, phone }) => {
  // The start page is an article here, so its comments offer the login right away.
  await client.open(page, { app: { home_id: 101, home_template: 'article-detail-1' } });
  await page.locator('app-comment').getByRole('button', { name: 'Login' }).click();
  await signIn(page);
  await expect(alert(page)).toContainText(welcome);
  await closeAlert(page);

  await expect(page.locator('ion-menu')).toContainText('Sanna Ekberg');
  // With toEqual the whole body counts: a further field with a value would fail, where
  // toMatchObject would let it pass.
  expect((await client.requests('post_login'))[0].body).toEqual({
    email: 'sanna@kelombari.example',
    username: '',
    password: 'kopi123',
    company_id: expect.any(String),
    device_id: 'phone-of-this-test',
  });

  // The next start finds the user signed in, and renews what expires.
  await expect.poll(() => phone.records.get('ancery_token')).toMatch(/\w/);
  // Read only after the poll has seen a stored token. Taken too early it could be undefined, and
  // the comparison after the second start would hold without any renewal.
  const token = phone.records.get('ancery_token');
  await client.open(page);
  await expect(page.locator('ion-menu')).toContainText('Sanna Ekberg');
  await expect.poll(() => phone.records.get('ancery_token')).not.toBe(token);
});

// The name goes out as it was typed first. When that finds nobody, it is sent a second time
// without the blank at its end, and this attempt succeeds.
test('a name lets its owner in, though the keyboard has added a blank', async ({ client, page, phone }) => {
  await client.open(page, { options: { login_mode: 'username' } }, '/login-1');
  await page.getByLabel('Username').fill('Sanna Ekberg ');
  await page.getByLabel('Password', { exact: true }).fill('kopi123');
  await page.keyboard.press('Enter');
  await expect(alert(page)).toContainText(welcome);
  // Somebody's name may be stored with one.
  expect(await client.requests('post_login')).toMatchObject([
    { body: { username: 'Sanna Ekberg ' } },
    { body: { username: 'Sanna Ekberg' } },
  ]);
  await expect.poll(() => phone.records.get('ancery_token')).toMatch(/\w/);
});

/**
 * The second part is what differs from the usual entries of signIn. An empty object thus means the
 * right e-mail and password.
 */
const failures: [what: string, entered: Parameters<typeof signIn>[1], alert: string][] = [
  ['a wrong password', { password: 'guess' }, 'Wrong email or password'],
  [
    'an account that nobody has approved yet',
    { email: 'tomas@kelombari.example' },
    'Your account has not been approved by our Administrator.',
  ],
  ['no network', {}, 'Login Failed. Please check your internet connection and try again'],
];
for (const [what, entered, message] of failures) {
  test(`${what} keeps the user on the login page`, async ({ client, page, phone }) => {
    await client.open(page, { options: { login_required: true } });
    await expect(page.getByLabel('Email')).toBeVisible();
    // The login page has to be there before the network goes, as it couldn't be loaded afterwards.
    if (what === 'no network') await phone.offline();
    await signIn(page, entered);
    await expect(alert(page)).toContainText(message);
    await closeAlert(page);
    // What was typed stays in the field after a refusal. Only the first entry brings a password of
    // its own; the others fall back to the usual one.
    await expect(page.getByLabel('Password', { exact: true })).toHaveValue(entered?.password ?? 'kopi123');

    // Runs for each entry, also where the phone was never offline. The sign-in that follows shows
    // that a refusal leaves the page usable.
    await phone.online();
    await signIn(page);
    await expect(alert(page)).toContainText(welcome);
  });
}

test('where signing in is required, signing out leaves nothing but the login page', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, { options: { login_required: true } });
  await expect(page.getByLabel('Email')).toBeVisible();
  await expect(page.locator('ion-menu-button')).toHaveCount(0);
  await signIn(page);
  await closeAlert(page);
  await expect.poll(() => phone.records.get('ancery_token')).toMatch(/\w/);
  // Kept as text, because after signing out the records are searched for this very token.
  const token = String(phone.records.get('ancery_token'));
  // Proves that the name is stored while the user is signed in. Without this, its absence at the
  // end would say nothing.
  expect(JSON.stringify([...phone.records])).toContain('Sanna Ekberg');

  await signOut(page);
  await expect(page).toHaveURL(/login-1/);
  await expect(page.getByLabel('Email')).toHaveValue('');
  await expect.poll(() => phone.records.get('ancery_token')).toBe('""');
  // Taken after the token has been overwritten; an earlier copy could still hold what is about to
  // be removed.
  const left = JSON.stringify([...phone.records]);
  for (const trace of ['Sanna', 'sanna@', 'kopi123', token]) expect(left).not.toContain(trace);
});

/**
 * The exclamation mark promises the compiler that the demo has accounts; the list has to contain
 * at least one.
 */
const [lumi] = velto.velto!.accounts;
/**
 * Copied from lumi with another id, session, first name and e-mail. The password stays the same,
 * so the e-mail alone decides which of the two is meant.
 */
const odile = {
  ...lumi,
  id: 2,
  session_id: 'odile-at-home',
  fields: { ...lumi.fields, first_name: 'Odile', email: 'odile@quatrepattes.example' },
};
/**
 * Holds what differs between the ways to sign in, so that giveUp and the races need no cases of
 * their own.
 */
interface Door {
  changes: ClientChanges;
  /** What the page waits for last */
  asked: 'post_login' | 'get_account_velto';
  /**
   * Matches the address of the request that asked names. The page keeps the first answer back by
   * this pattern, while the back-end holds the second one by the name.
   */
  answer: RegExp;
  /**
   * Who starts to sign in and gives up; next is the one who does so afterwards and has to win.
   */
  first: Parameters<typeof signIn>[1];
  next: Parameters<typeof signIn>[1];
  nextName: string;
}
const general: Door = {
  changes: {},
  asked: 'post_login',
  answer: /company-user-login/,
  first: {},
  next: { email: 'yusra@kelombari.example' },
  nextName: 'Yusra',
};
/**
 * The list of accounts goes into a copy, so the demo data that was imported stays as it is for
 * other tests.
 */
const petOwners: Door = {
  changes: { options: velto.options, velto: { ...velto.velto!, accounts: [lumi, odile] } },
  asked: 'get_account_velto',
  answer: /\/account\/get\//,
  first: { email: lumi.fields.email, password: lumi.password },
  next: { email: odile.fields.email, password: odile.password },
  nextName: 'Odile',
};

/**
 * Both attempts are made by the same user. A late answer can't be recognised by its name here,
 * only by the attempt to which it belongs.
 */
const samePerson: Door = { ...general, next: general.first, nextName: 'Sanna' };

/** Somebody taps Login, gives up and goes back. The answer comes when the function is called that this one gives. */
async function giveUp(page: Page, phone: Phone, { answer, first }: Door = general) {
  await chooseInMenu(page, 'Login');
  // Set up before the login is sent, otherwise the answer could slip through.
  const { answered, release } = await keepBack(page, answer);
  await signIn(page, first);
  // Goes back only when there is an answer to keep, so that it is the answer which comes too late,
  // and not the request.
  await answered;
  await phone.pressBack();
  return async () => {
    // The wait begins before the release, since the response might otherwise pass unseen.
    const late = page.waitForResponse(answer);
    release();
    // A response is reported as soon as its head is there. Waiting for finished makes sure that
    // the page has been sent the body, too.
    await (await late).finished();
  };
}

/** The menu names this user, or offers the login. An alert would stand before it. */
async function expectAtPhone(page: Page, name: string): Promise<void> {
  await chooseInMenu(page, 'Setting');
  await expect(header(page)).toHaveText('Setting');
  await expect(alert(page)).toHaveCount(0);
  await expect(menu(page)).toContainText(name);
}

// Three doors and two moments make six tests.
for (const door of [general, samePerson, petOwners]) {
  const { changes, asked, next, nextName } = door;
  for (const when of ['before', 'after']) {
    test(`${nextName} taps Login last and is led on, though an older answer comes ${when} the own one`, async ({
      client,
      page,
      phone,
    }) => {
      await client.open(page, changes);
      const comeLate = await giveUp(page, phone, door);
      // The first answer is kept back at the page, this one at the back-end. Each can therefore be
      // let go by itself, in either order.
      await client.change({ answers: { [asked]: { hold: true } } });
      await chooseInMenu(page, 'Login');
      await signIn(page, next);
      // One request comes from the attempt that was given up and one from this login. Now both are
      // open at the same time.
      await expect.poll(() => client.requests(asked)).toHaveLength(2);
      // The older answer arrives while the own one is still held. It must neither sign in the
      // first user nor end the wait of the second.
      if (when === 'before') await comeLate();
      await client.change({ answers: { [asked]: null } });
      await expect(alert(page)).toContainText(`Welcome ${nextName}`);
      await closeAlert(page);
      await expect(header(page)).toHaveText('My Profile');

      // The user is already signed in here, and the older answer must not replace the name in the
      // menu or in the records.
      if (when === 'after') await comeLate();
      await expectAtPhone(page, nextName);
      expect(phone.records.get('logged_in_user')).toContain(nextName);
    });
  }
}

test('a sign-in that was given up stays so when the next one is refused', async ({ client, page, phone }) => {
  await client.open(page);
  const comeLate = await giveUp(page, phone);
  await chooseInMenu(page, 'Login');
  await signIn(page, { email: 'yusra@kelombari.example', password: 'guess' });
  await expect(alert(page)).toContainText('Wrong email or password');
  await closeAlert(page);
  // The refusal has ended the second attempt, so nobody is waiting any more. The older answer,
  // though it is a good one, must not be taken in its place.
  await comeLate();
  await expectAtPhone(page, 'Please login');
});

/**
 * Puts a button to the cart on the start page. The cart is thus reached within the running
 * application; opening its address anew would end the attempt that is still waiting for its
 * answer.
 */
const cartAtHome: ClientChanges = {
  app: { home_id: 101, home_template: 'article-detail-1' },
  posts: {
    101: { content: `<button class="zq-button" onclick="changeAppPage('shopping-cart')">My cart</button>` },
  },
};
const guest = { id: 500, username: 'Guest' };

// The first word of each title also steers the test, through startsWith.
for (const when of ['before the guest is known', 'after that', 'while the guest’s order is sent']) {
  test(`whoever goes on as a guest buys as one, though a sign-in is answered ${when}`, async ({
    client,
    page,
    phone,
  }) => {
    phone.store('shopping_cart', [reef]);
    // For the last moment the guest is known from the start, so the steps of the guest checkout
    // are left out below.
    if (when.startsWith('while')) phone.store('guest_user', guest);
    await client.open(page, { ...cartAtHome, options: { ...plain, ...goodsAlone } });
    const comeLate = await giveUp(page, phone);
    await button(page, 'My cart').click();
    if (!when.startsWith('while')) {
      // Holds the guest's own answer, so that the sign-in can be answered while the guest is still
      // unknown.
      await client.change({ answers: { get_guest_user: { hold: true } } });
      await button(page, 'Guest Checkout').click();
      await expect.poll(() => client.requests('get_guest_user')).toHaveLength(1);
      if (when.startsWith('before')) await comeLate();
      await client.change({ answers: { get_guest_user: null } });
    }
    await page.getByLabel('Your name').fill('Odile');
    await page.getByLabel('Your e-mail').fill('odile@boats.example');
    if (when.startsWith('after')) await comeLate();
    // Held in all three cases, but it matters for the last one: the sign-in is answered after the
    // order has left and before it is confirmed.
    await client.change({ answers: { post_transaction: { hold: true } } });
    await checkout(page).click();
    await expect.poll(() => client.requests('post_transaction')).toHaveLength(1);
    if (when.startsWith('while')) await comeLate();
    await client.change({ answers: { post_transaction: null } });
    await expect(alert(page)).toContainText('Your Order Submitted Successfully');
    // Exactly one order is expected, and it belongs to the guest with id 500, whenever the late
    // answer came.
    expect(await client.orders()).toMatchObject([{ user_id: guest.id }]);
    expect(phone.records.has('logged_in_user')).toBe(false);
    await expect(menu(page)).toContainText('Please login');
  });
}

test('an address that a guest types is nobody else’s', async ({ client, page, phone }) => {
  phone.store('shopping_cart', [reef]);
  phone.store('guest_user', guest);
  await client.open(page, { ...cartAtHome, options: plain });
  const comeLate = await giveUp(page, phone);
  await button(page, 'My cart').click();
  await button(page, 'Pick address').click();
  await typeGuestAddress(page);
  // The address form is open when the answer arrives. If the sign-in took effect now, what the
  // guest has typed would be in the hands of another user.
  await comeLate();
  await page.locator('app-input-address').getByRole('button', { name: 'Close' }).click();
  // The window has to be gone before the menu can take a tap.
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expectAtPhone(page, 'Please login');
});

const ways: [tap: string, page: RegExp, door: Door][] = [
  ['Register', /custom-register/, general],
  ['Tap Here', /reset-password/, general],
  ['Register', /register-velto/, petOwners],
];
// The source of the pattern serves as part of the title, which also tells the two ways apart that
// begin with Register.
for (const [tap, address, { changes, answer, first }] of ways) {
  test(`where signing in is required, it leads on from ${address.source}, too`, async ({ client, page }) => {
    // The options are put together again after the spread. Otherwise login_required alone would
    // replace the ones that the door brings.
    await client.open(page, { ...changes, options: { ...changes.options, login_required: true } });
    await expect(page.getByLabel('Email')).toBeVisible();
    const { answered, release } = await keepBack(page, answer);
    await signIn(page, first);
    await answered;
    // Unlike going back in giveUp, going on from the login page does not give the attempt up, so
    // the answer still signs the user in.
    await shown(page).getByText(tap, { exact: true }).click();
    await expect(page).toHaveURL(address);
    await expect(page.locator('app-login-frame')).toBeHidden();
    release();
    await expect(alert(page)).toContainText('Login success!');
    await closeAlert(page);
    await expect(header(page)).toHaveText('My Profile');
  });
}

test('a phone number is checked before it makes or proves an account', async ({ client, page }) => {
  await client.open(page, {
    options: {
      login_required: true,
      phone_number_login_enabled: true,
      otp_sms_login_enabled: true,
      ancery_enabled: true,
    },
    answers: { check_phone_number: { body: { result: false, status: 'blacklist' } } },
  });
  await page.getByRole('button', { name: 'Register' }).click();
  await page.getByLabel('Phone Number').fill('+62 812-3456-789');
  await page.getByRole('button', { name: 'Verify' }).click();
  // Title and message follow each other without a blank in the raw text, hence the joined words.
  await expect(alert(page)).toContainText('RegisterInvalid Phone Number', { useInnerText: false });
  await closeAlert(page);
  await page.getByRole('button', { name: 'Back to Login' }).click();

  await page.getByRole('button', { name: 'Account Verification' }).click();
  await closeAlert(page);
  await signIn(page);
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(alert(page)).toContainText('Account VerificationInvalid Phone Number', {
    useInnerText: false,
  });

  expect((await client.requests('post_login'))[0].body).toMatchObject({ account_verification: true });
  // The first check came from the registration. Of "+62 812-3456-789" the country code, the blank
  // and the dashes are gone, and 8123456789 is sent as a number.
  expect((await client.requests('check_phone_number'))[0].body).toMatchObject({
    token: expect.any(String),
    phone_number: 8123456789,
  });
  // The commission service knows users by their password, and this was the only time it is typed.
  await expect.poll(() => page.evaluate(() => sessionStorage.getItem('ancery_token'))).toMatch(/\w/);
  // The password alone has signed nobody in.
  await expect(page.getByText('Please sign in or create an account')).toBeAttached();
});
