/*
 * Fills in the contact form, once as a signed-in user and once as a guest whose first attempts
 * fail. The four locators find its fields and its button. Each test begins with an incomplete
 * form, sends it in the end, and compares the body that reached the client.
 */
import type { Page } from '@playwright/test';
import { alert, closeAlert } from './fixtures/alerts';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';

/**
 * Labels must match as a whole, so that a longer label containing the same word isn't found too.
 */
const email = (page: Page) => page.getByLabel('Email', { exact: true });
const name = (page: Page) => page.getByLabel('Name', { exact: true });
const content = (page: Page) => page.getByLabel('Content', { exact: true });
const submit = (page: Page) => page.getByRole('button', { name: 'Submit' });

test('a user writes to the client, and need not say who it is', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page);
  await chooseInMenu(page, 'Write to us');
  await expect(email(page)).toBeFocused();
  await expect(email(page)).toHaveValue('sanna@kelombari.example');
  await expect(name(page)).toHaveValue('Sanna Ekberg');
  // Email and name are already filled in from the account, so the check stops at the content.
  await submit(page).click();
  await expect(alert(page)).toContainText('Content must be filled');
  await closeAlert(page);

  await content(page).fill('Do herons drink coffee?');
  await submit(page).click();
  await expect(alert(page)).toContainText('Successfully Submitted Form.');
  const [sent] = await client.requests('post_contact');
  // Email and name travel as one JSON text in meta, whose keys have to keep this order.
  expect(sent.body).toEqual({
    content: 'Do herons drink coffee?',
    company_id: expect.any(String),
    user_id: 501,
    post_id: '2601',
    meta: '{"email":"sanna@kelombari.example","name":"Sanna Ekberg"}',
  });
  await closeAlert(page);
  // The fields filled in from the account are emptied as well.
  for (const field of [email, name, content]) await expect(field(page)).toHaveValue('');
});

test('what a guest has written stays until the client has it', async ({ client, page, phone }) => {
  // The content of the page can't be loaded, and the form must work without it.
  const answers = { get_content: { status: 500 } };
  await client.open(page, { answers }, '/contact-form-1/2601');
  await submit(page).click();
  await expect(alert(page)).toContainText('Email must be Filled');
  await closeAlert(page);
  // The fields need only not be empty: neither an address without an @ nor a name of one space is
  // turned down.
  await email(page).fill('by pigeon');
  await name(page).fill(' ');
  await content(page).fill('Geckos!');

  await phone.offline();
  await submit(page).click();
  await expect(alert(page)).toContainText('check your internet connection');
  await closeAlert(page);
  await phone.online();
  await client.change({ answers: { post_contact: { body: { success: false } } } });
  await submit(page).click();
  await expect(alert(page)).toContainText('Failed to submit form');
  await closeAlert(page);

  await client.change({ answers: { post_contact: null } });
  await submit(page).click();
  await expect(alert(page)).toContainText('Successfully Submitted Form.');
  // The refused attempt was recorded as a request too, so the last one is taken.
  const sent = (await client.requests('post_contact')).at(-1);
  expect(sent?.body).toMatchObject({
    user_id: '',
    content: 'Geckos!',
    meta: '{"email":"by pigeon","name":" "}',
  });
});
