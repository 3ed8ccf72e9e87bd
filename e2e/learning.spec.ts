/*
 * Checks the pages for the learning platform: opening it as guest and as user, changing the name
 * used there, and typing while an answer is still on its way. The tests swap single answers of the
 * server, where null brings the usual one back, and then look at alerts, fields and calls to the
 * browser. Requests and calls are counted over a whole test, so the expected numbers grow from
 * step to step.
 */
import { alert, answerAlert, closeAlert } from './fixtures/alerts';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';
import { keepBack } from './fixtures/tamper';

test('the learning platform opens for users, and asks guests to sign in', async ({ client, page, phone }) => {
  const opened = () => phone.calls('Browser', 'open');
  await client.open(page, {}, '/moodle-webview-list-1/755');
  await expect(alert(page)).toContainText('Please Login First');
  await closeAlert(page);
  await expect(page).toHaveURL(/\/login-1\b/);
  // A guest is turned away before the server is asked for anything.
  expect(await client.requests('get_moodle_setting')).toEqual([]);

  await phone.signIn(client);
  await client.open(page, { answers: { get_moodle_setting: { status: 503 } } }, '/moodle-webview-list-1/755');
  await expect(button(page, 'Open')).toBeDisabled();
  await expect.poll(() => client.requests('get_moodle_setting')).toHaveLength(1);
  // The request has been made and the loading sign is gone, so the failed answer has been dealt
  // with. Looking for an opened browser any earlier would prove nothing.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  expect(opened()).toEqual([]);
  await client.open(page, { answers: { get_moodle_setting: null } }, '/moodle-webview-list-1/755');
  // With the usual answer the page opens the platform by itself; the button then opens it a second
  // time.
  await expect.poll(opened).toMatchObject([{ options: { url: expect.stringContaining('school.html') } }]);
  await button(page, 'Open').click();
  await expect.poll(opened).toHaveLength(2);

  await client.change({ answers: { get_moodle_setting: { body: { data: {} } } } });
  await chooseInMenu(page, 'Setting');
  // Going back has to wait until the settings are there, or it would start from the wrong page.
  await expect(page.locator('ion-title').last()).toHaveText('Setting');
  await page.goBack();
  // The failed opening and the good one made two requests; coming back makes the third. Its answer
  // has no address, so the number of opened pages stays at two.
  await expect.poll(() => client.requests('get_moodle_setting')).toHaveLength(3);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  expect(opened()).toHaveLength(2);
});

test('a user has another name on the learning platform', async ({ client, page, phone }) => {
  const first = page.getByLabel('First Name');
  const save = async () => {
    await button(page, 'Save Changes').click();
    await expect(alert(page)).toContainText('Do you want to save the changes ?');
    await answerAlert(page, 'OK');
  };
  await phone.signIn(client);
  await client.open(
    page,
    { answers: { update_moodle_user_profile: { status: 503 } } },
    '/moodle-edit-profile',
  );
  await expect(first).toHaveValue('Sanna');
  await first.fill('');
  await button(page, 'Save Changes').click();
  // An empty name is refused before the question whether to save, which `save` would have waited
  // for.
  await expect(alert(page)).toContainText('Make sure all data has been filled.');
  await closeAlert(page);

  await first.fill('Sunny');
  await save();
  await expect(alert(page)).toContainText('An error occured in sending data.');
  await closeAlert(page);
  // The typed name outlives the failed attempt, so it can be saved again without being filled in
  // anew.
  await expect(first).toHaveValue('Sunny');
  await client.change({ answers: { update_moodle_user_profile: null } });
  await save();
  await expect(alert(page)).toContainText('Successfully updated profile');
  // Opened afresh, the field shows what the server has taken, not what was typed.
  await client.open(page, {}, '/moodle-edit-profile');
  await expect(first).toHaveValue('Sunny');

  // This failure comes in the body of an answer, not as a status, and with `success` as text.
  await client.open(
    page,
    { answers: { get_moodle_user_profile: { body: { success: '0' } } } },
    '/moodle-edit-profile',
  );
  await expect(page.getByText('Moodle user not found')).toBeVisible();
});

test('a name that is being typed outlives a late answer', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/moodle-edit-profile');
  await page.getByLabel('First Name').fill('Sunny');
  await button(page, 'Save Changes').click();
  await answerAlert(page, 'OK');
  await expect(alert(page)).toContainText('Successfully updated profile');
  await closeAlert(page);
  await expect(page).toHaveURL(/user-profile/);

  // The profile is JSON text inside the body, and a list with one entry.
  const data = JSON.stringify([{ firstname: 'Sunniva', lastname: 'Ekberg' }]);
  await client.change({ answers: { get_moodle_user_profile: { body: { success: 1, data } } } });
  // Has to stand before going back, as the return is what sends the request.
  const { answered, release } = await keepBack(page, /get-moodle-user-profile/);
  await page.goBack();
  await answered;
  await page.getByLabel('Last Name').fill('Ekberg-Lind');
  release();
  // The untouched field takes the late answer, which proves that it has arrived. Only then does
  // the other field show that typing wins over it.
  await expect(page.getByLabel('First Name')).toHaveValue('Sunniva');
  await expect(page.getByLabel('Last Name')).toHaveValue('Ekberg-Lind');
});
