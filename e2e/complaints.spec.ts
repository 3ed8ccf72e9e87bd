/*
 * Takes complaints from a delivered order through the form to the list, the detail page and the
 * discussion with the seller. Most tests sign in on the phone fixture and start at the order with
 * openOrder; begin then fills in the form and takePhoto adds a picture. Answers that are held,
 * refused or lost are set through client.change or the network of the phone, and lifted again to
 * see that nothing typed was lost. The last test uses the preview fixture instead, where a guest
 * has no camera.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, answerAlert } from './fixtures/alerts';
import { test as previewTest, type Client } from './fixtures/client';
import { expect, PluginError, test, type Phone } from './fixtures/phone';
import { stepTo } from './fixtures/shown';

/** Orders and complaints of the demo, all Sanna's */
const delivered = 712;
/**
 * Its list holds three complaints, which a test below counts.
 */
const complained = 711;
/**
 * Its thread begins with three messages, so one that gets through is the fourth.
 */
const open = 3003;
/** An order without an account */
const ofGuest = 718;

interface There {
  client: Client;
  page: Page;
  phone: Phone;
}

const button = (page: Page, name: string) => page.getByRole('button', { name });
const submit = (page: Page) => button(page, 'Submit Complaint');
const messages = (page: Page) => page.locator('app-complaint-discussion article');
const picture = (page: Page) => page.locator('app-picture-field img');

/**
 * Goes through the action sheet and waits for a picture in the field. The wait also succeeds with
 * a picture taken earlier, which is what a cancelled second photo relies on.
 */
async function takePhoto(page: Page): Promise<void> {
  await button(page, 'Take Photo').click();
  const sheet = page.locator('ion-action-sheet');
  await sheet.getByRole('button', { name: 'Take Photo' }).click();
  // The sheet has a button of the same name as the page. Until it is gone, looking for "Take
  // Photo" again would find two.
  await sheet.waitFor({ state: 'detached' });
  await expect(picture(page)).toHaveAttribute('src', /^data:image\/jpeg;base64,/);
}

/** From the order to the form, and fills it in. */
async function begin({ page }: Pick<There, 'page'>, message: string): Promise<void> {
  await button(page, 'Complain').click();
  await button(page, 'Add New Complaint').click();
  await page.getByText('It arrived broken').click();
  // Problem, solution and message are all needed, so the button is checked after the first and
  // after the second. The photo may be left out.
  await expect(submit(page)).toBeDisabled();
  await page.getByText('Send me another one').click();
  await expect(submit(page)).toBeDisabled();
  await page.getByRole('textbox', { name: 'Message' }).fill(message);
}

async function openOrder({ client, page, phone }: There, changes: ClientChanges = {}): Promise<void> {
  await phone.signIn(client);
  const options = { vendor_enabled: true };
  // The changes come last, so options among them would replace the ones above as a whole,
  // vendor_enabled included.
  await client.open(page, { options, ...changes }, `/transaction-detail/${delivered}`);
}

test('a complaint with a photo reaches the seller, and is talked over', async ({ client, page, phone }) => {
  await openOrder({ client, page, phone });
  await begin({ page }, 'A <b>hole</b> in the bag');
  await takePhoto(page);
  expect(phone.calls('Camera', 'takePhoto')[0].options).toMatchObject({ editable: 'in-app' });
  // The second click must not send a second complaint: the list of bodies below has exactly one
  // entry.
  await submit(page).dblclick();
  await expect(alert(page)).toContainText('Your complaint has been successfully submitted.');
  const sent = await client.requests('submit_transaction_complain');
  // The comparison is strict, so a further field in the body would fail it. The product id is a
  // text, the id of the user a number.
  expect(sent.map(({ body }) => body)).toEqual([
    {
      order_id: `KLB-${delivered}`,
      company_user_id: 501,
      product_id: '301',
      solution_id: 11,
      complain_message: 'A <b>hole</b> in the bag',
      image_evidence: expect.stringMatching(/^data:image\/jpeg;base64,/),
    },
  ]);

  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(new RegExp(`transaction-detail/${delivered}`));
  // The order is shown anew with its changed state, without a reload by the test.
  await expect(page.locator('app-transaction-detail ion-badge')).toHaveText('Complained');

  // Nothing of the first one is left for a second.
  await begin({ page }, 'And the postcard is wet');
  await expect(picture(page)).toHaveAttribute('src', /no-image/);
  await submit(page).click();
  // No answer is prepared here: the back-end of the tests itself refuses a second complaint while
  // the first is open. The reader still ends up at the order.
  await expect(alert(page)).toContainText('You still have unresolved complaint submission');
  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(new RegExp(`transaction-detail/${delivered}`));

  await button(page, 'Complain').click();
  await page.locator('app-record-row', { hasText: 'Open' }).click();
  // What was typed as markup is shown as text, here and in the discussion.
  await expect(page.locator('app-complaint-detail')).toContainText('A <b>hole</b> in the bag');
  await expect(page.locator('app-complaint-detail img')).toHaveAttribute('src', /^data:image/);
  await button(page, 'See Discussion').click();
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  await page.getByLabel('Type here...').fill('<i>Hello?</i>');
  await button(page, 'Send').dblclick();
  await expect(messages(page)).toContainText('Sanna Ekberg');
  await expect(messages(page)).toContainText('<i>Hello?</i>');
  await expect(page.getByLabel('Type here...')).toHaveValue('');
  // One request for two clicks, counted after the message is in the thread.
  expect(await client.requests('submit_complaint_discussion')).toHaveLength(1);
});

test('the form of a complaint comes as a whole, or without the solutions that can’t be had', async ({
  client,
  page,
  phone,
}) => {
  const message = page.getByRole('textbox', { name: 'Message' });
  await openOrder({ client, page, phone }, { answers: { get_complain_solution: { hold: true } } });
  await button(page, 'Complain').click();
  await button(page, 'Add New Complaint').click();
  await page.getByText('It arrived broken').click();
  await expect(page.getByText('Choose one of the reason below')).toBeVisible();
  // While the solutions are on their way, the problems can be read but the message field is held
  // back, so the form doesn't grow under the finger.
  await expect(message).toHaveCount(0);
  await client.change({ answers: { get_complain_solution: null } });
  await expect(message).toBeVisible();
  await expect(page.getByText('Send me another one')).toBeVisible();

  await phone.pressBack();
  // Now the solutions can't be loaded at all, and the message field must come without them.
  await phone.offline();
  await page.getByText('It arrived broken').click();
  await expect(message).toBeVisible();
});

/**
 * The words for the title of a test, and what makes the sending fail. The second case is an answer
 * with success but without the result that the form looks for, which counts as a failure.
 */
const failures: [string, (there: There) => Promise<void>][] = [
  [
    'is refused',
    ({ client }) =>
      client.change({ answers: { submit_transaction_complain: { body: { result: 'error' } } } }),
  ],
  [
    'gets an answer without a result',
    ({ client }) => client.change({ answers: { submit_transaction_complain: { body: { success: true } } } }),
  ],
  ['finds no network', ({ phone }) => phone.offline()],
];
for (const [what, happens] of failures) {
  test(`a complaint that ${what} stays in the form, and goes out later`, async ({ client, page, phone }) => {
    const there = { client, page, phone };
    await openOrder(there);
    await begin(there, 'Ants');
    await takePhoto(page);
    // Giving up on a second photo is an error of the plugin, and must leave the first one in the
    // field.
    phone.answer('Camera', 'takePhoto', new PluginError('Cancelled', 'OS-PLUG-CAMR-0013'));
    await takePhoto(page);
    // Only now, with the form filled in: without a network from the start, the order and its
    // problems couldn't be loaded.
    await happens(there);
    await submit(page).click();
    await expect(alert(page)).toContainText('Your complaint has failed to be submitted');
    await answerAlert(page, 'OK');
    await expect(picture(page)).toHaveAttribute('src', /^data:image/);

    // Both remedies are applied whichever failure came before; the one that wasn't needed changes
    // nothing.
    await phone.online();
    await client.change({ answers: { submit_transaction_complain: null } });
    await submit(page).click();
    await expect(alert(page)).toContainText('successfully submitted');
    await answerAlert(page, 'OK');
    await expect(page).toHaveURL(new RegExp(`transaction-detail/${delivered}`));
  });
}

test('a complaint from the list of one order never reaches another', async ({ client, page, phone }) => {
  const there = { client, page, phone };
  await openOrder(there);
  await button(page, 'Complain').click();
  await expect(button(page, 'Add New Complaint')).toBeVisible();
  // Goes on to the list of another order while the form's last known order is still 712.
  await stepTo(page, `/complaint-list/${complained}`);
  // The list of the order before may still be in the page. The code of a complaint tells the two
  // apart, as that one has none yet.
  const list = page.locator('app-complaint-list', { hasText: 'CMP-' });
  await list.getByRole('button', { name: 'Add New Complaint' }).click();
  await page.getByText('Something is missing').click();
  await page.getByText('Send what is missing').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('The lid');
  // The request will name no order, so its success is prepared rather than left to the back-end.
  const answers = { submit_transaction_complain: { body: { result: 'success' } } };
  await client.change({ answers });
  await submit(page).click();
  await answerAlert(page, 'OK');
  await expect(page).toHaveURL(/transaction-list/);
  const [{ body }] = await client.requests('submit_transaction_complain');
  // Coming from this list, the form knows neither order nor product. It sends both empty instead
  // of those of 712, and returns to the list of transactions because there is no order to go back
  // to.
  expect(body).toMatchObject({ order_id: '', product_id: '' });
});

test('a message without an answer stays in its field, and the thread is asked again', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  const answers = { submit_complaint_discussion: { status: 502 } };
  await client.open(page, { answers }, `/complaint-discussion/${open}`);
  await expect(messages(page)).toHaveCount(3);
  await page.getByLabel('Type here...').fill('Thursday is fine');
  await button(page, 'Send').click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // Once on opening and once after the failure, since the message may have arrived although its
  // answer didn't.
  await expect.poll(async () => (await client.requests('get_discussion_list')).length).toBe(2);

  await client.change({ answers: { submit_complaint_discussion: { body: { result: 'error' } } } });
  await page.getByLabel('Type here...').press('Enter');
  // The second attempt is answered with status 200 but refused in the body. Going by the status
  // alone would empty the field.
  await expect
    .poll(async () => (await client.requests('submit_complaint_discussion')).map(({ status }) => status))
    .toEqual([502, 200]);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(page.getByLabel('Type here...')).toHaveValue('Thursday is fine');
  await expect(messages(page)).toHaveCount(3);
});

test('a thread that hangs doesn’t swallow what is said meanwhile', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // A handler that does nothing leaves the request hanging. It serves a single time, so the thread
  // can be loaded when it is next asked for.
  await page.route(/view-discussion/, () => {}, { times: 1 });
  await client.open(page, {}, `/complaint-discussion/${open}`);
  await page.getByLabel('Type here...').fill('Anybody there?');
  await button(page, 'Send').click();
  await expect(messages(page)).toHaveCount(4);
  await expect(messages(page).last()).toContainText('Anybody there?');
});

test('an answer that comes late takes nobody back to the order', async ({ client, page, phone }) => {
  const there = { client, page, phone };
  await openOrder(there, { answers: { submit_transaction_complain: { hold: true } } });
  await begin(there, 'Moths');
  await submit(page).click();
  // The form is left while its complaint is still unanswered. The alert comes all the same, but OK
  // must not move the reader off the page now open.
  await phone.pressBack();
  await expect(page.locator('app-complained-solution')).toHaveCount(0);
  await client.change({ answers: { submit_transaction_complain: null } });
  await expect(alert(page)).toContainText('successfully submitted');
  await answerAlert(page, 'OK');
  await page.getByText('Something is missing').click();
  await expect(submit(page)).toBeVisible();
});

test('a long thread opens at its end, and stays there above the keyboard', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  // Even numbers are the customer's and odd ones the seller's, so the thread ends with the
  // seller's "Wave 29". It is long enough to need scrolling.
  const complainDiscussion = Array.from({ length: 30 }, (_, index) => ({
    tag: index % 2 ? 'Seller' : 'customer',
    message: `Wave ${index}`,
    vendor: index % 2 ? { name: 'Workshop' } : null,
    company_user: { username: 'Lasmi' },
  }));
  const answers = { get_discussion_list: { body: { result: 'success', complainDiscussion } } };
  await client.open(page, { answers }, `/complaint-discussion/${open}`);
  const last = page.getByText('Wave 29');
  await expect(last).toBeInViewport({ ratio: 1 });
  // A lower window stands for the keyboard taking its part of the screen.
  await page.setViewportSize({ width: 390, height: 420 });
  await expect(last).toBeInViewport({ ratio: 1 });
  // The second message, with index 1, is the seller's and bears the name of the vendor instead of
  // the user's.
  await expect(page.locator('article h2').nth(1)).toHaveText('Workshop');
  await expect(messages(page).first().locator('ion-badge')).toHaveCount(0);
});

test('what can’t be read leaves gaps, and pages that can be left', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // The problem is null, the solution is absent, and the picture can't be loaded. The page must
  // leave these places empty, with a placeholder for the picture, and not print the missing
  // values.
  const complain = {
    id: 1,
    code: 'ODD-1',
    status: 'open',
    complain_problem: null,
    image_evidence: '/none.jpg',
  };
  const answers = { get_complaint_detail: { body: { result: 'success', complain } } };
  await client.open(page, { answers }, '/complaint-detail/1');
  const detail = page.locator('app-complaint-detail');
  await expect(detail).toContainText('ODD-1');
  await expect(detail).not.toContainText(/undefined|null|Rejection/);
  await expect(detail.locator('ion-badge')).toHaveCount(0);
  await expect(detail.locator('img')).toHaveAttribute('src', /placeholder-upload-image/);

  await client.open(
    page,
    { answers: { get_complaint_detail: { status: 404 } } },
    `/complaint-list/${complained}`,
  );
  // The detail page gets a 404, and still needs a header whose back button leads to the list.
  await page.locator('app-record-row').first().click();
  await detail.locator('ion-back-button').click();
  await expect(page.locator('app-record-row')).toHaveCount(3);
});

previewTest(
  'guests come from an order of their own, and sign in before they speak',
  async ({ client, page }) => {
    await client.change({ options: { vendor_enabled: true } });
    // The order is made a delivered one before the page opens, as it has to offer a complaint.
    await client.changeOrder(ofGuest, { status: 'Delivered' });
    await client.open(page, {}, `/transaction-detail/${ofGuest}`);
    await begin({ page }, 'No heron inside');
    // A preview takes no photos.
    for (const name of ['Take Photo', 'Upload Image']) {
      await button(page, name).click();
      await expect(alert(page)).toContainText('Feature Preview Unavailable');
      await answerAlert(page, 'OK');
    }
    await stepTo(page, `/complaint-discussion/${open}`);
    await page.getByLabel('Type here...').fill('Who am I?');
    await button(page, 'Send').click();
    await expect(page).toHaveURL(/login-1/);
    // The message of a guest leads to the sign-in and is not sent first.
    expect(await client.requests('submit_complaint_discussion')).toEqual([]);
  },
);
