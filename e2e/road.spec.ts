/*
 * Follows one reader through the app in a single long test: reading an article as a guest, signing
 * in from its comment box, liking and commenting, then reading it again offline. Each step needs
 * the state left by the one before, so the order can't be changed.
 */
import { closeAlert } from './fixtures/alerts';
import { expect, test } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';

test('from home to an article, with an opinion, and once more on the train', async ({
  client,
  page,
  phone,
}) => {
  // Triples the test's time limit, as it loads the app several times.
  test.slow();
  // Starts from the home page, so each caller has to be there first.
  const readFirstArticle = async () => {
    await shown(page).getByText('Island journal').click();
    await shown(page).locator('app-article-row ion-item').first().click();
    await expect(shown(page).locator('app-rich-text p').first()).toBeVisible();
  };
  await client.open(page);
  await readFirstArticle();
  // Kept from the first reading to prove that the offline one shows the same article.
  const title = await shown(page).locator('article h1').innerText();

  await shown(page).locator('app-comment').getByRole('button', { name: 'Login' }).click();
  await signIn(page);
  await closeAlert(page);
  await expect(shown(page)).toContainText('My Profile');
  await phone.pressBack();

  await readFirstArticle();
  await shown(page).getByRole('button', { name: /Likes/ }).click();
  // One like is all a reader gets: the button goes away afterwards.
  await expect(shown(page).getByRole('button', { name: /Likes/ })).toBeHidden();
  await shown(page).getByPlaceholder('Type your comment here').fill('I can smell it from here.');
  await shown(page).getByRole('button', { name: 'Send' }).click();
  await closeAlert(page);
  await expect(shown(page).locator('app-comment-card').last()).toContainText('I can smell it from here.');

  // A fresh visit brings the comment into the copy that is read offline.
  await client.open(page);
  await readFirstArticle();
  await phone.offline();
  await client.open(page);
  await readFirstArticle();
  await expect(shown(page).locator('article h1')).toHaveText(title);
  await expect(shown(page).locator('app-comment-card').last()).toContainText('I can smell it from here.');

  // What nobody has read before isn't there, but the way back is.
  await shown(page).locator('ion-back-button').click();
  // The second article was never opened, so offline only its placeholder appears.
  await shown(page).locator('app-article-row ion-item').nth(1).click();
  await expect(shown(page).locator('app-skeleton')).toBeVisible();
  await shown(page).locator('ion-back-button').click();
  await expect(shown(page).locator('app-article-row').first()).toBeVisible();
});
