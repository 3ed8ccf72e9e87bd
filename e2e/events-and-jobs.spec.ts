import { alert, answerAlert } from './fixtures/alerts';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';

test('a user comes to an event, once, and is still expected without a network', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, { answers: { post_contact: { hold: true } } }, '/event-detail-1/2800');
  await button(page, 'I Will Attend this Event').dblclick();
  await expect.poll(() => client.requests('post_contact')).toHaveLength(1);
  await client.change({ answers: { post_contact: null } });
  await expect(alert(page)).toContainText('Attending Event Success');
  await answerAlert(page, 'Ok');
  const [sent, ...others] = await client.requests('post_contact');
  expect(others).toEqual([]);
  expect(sent.body).toEqual({
    company_id: expect.any(String),
    user_id: 501,
    post_id: 2800,
    content: 'I Will Attend this Event',
  });
  await expect(button(page, 'You are attending this event')).toBeDisabled();

  await phone.offline();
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
  expect(await client.requests('post_contact')).toEqual([]);

  await phone.signIn(client);
  await client.open(page, { answers: { post_contact: { status: 503 } } }, '/career-detail-1/2820');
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
