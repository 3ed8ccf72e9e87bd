import { closeAlert, signIn } from './fixtures/login-form';
import { expect, test } from './fixtures/phone';

test('from home to an article, with an opinion, and once more on the train', async ({
  client,
  page,
  phone,
}) => {
  test.slow();
  const shown = page.locator('ion-router-outlet > .ion-page:not(.ion-page-hidden)').last();
  const readFirstArticle = async () => {
    await shown.getByText('Island journal').click();
    await shown.locator('app-article-row ion-item').first().click();
    await expect(shown.locator('app-rich-text p').first()).toBeVisible();
  };
  await client.open(page);
  await readFirstArticle();
  const title = await shown.locator('article h1').innerText();

  await shown.locator('app-comment').getByRole('button', { name: 'Login' }).click();
  await signIn(page);
  await closeAlert(page);
  await expect(shown).toContainText('My Profile');
  await phone.pressBack();

  await readFirstArticle();
  await shown.getByRole('button', { name: /Likes/ }).click();
  await expect(shown.getByRole('button', { name: /Likes/ })).toBeHidden();
  await shown.getByPlaceholder('Type your comment here').fill('I can smell it from here.');
  await shown.getByRole('button', { name: 'Send' }).click();
  await closeAlert(page);
  await expect(shown.locator('app-comment-card').last()).toContainText('I can smell it from here.');

  // A fresh visit brings the comment into the copy that is read offline.
  await client.open(page);
  await readFirstArticle();
  await phone.offline();
  await client.open(page);
  await readFirstArticle();
  await expect(shown.locator('article h1')).toHaveText(title);
  await expect(shown.locator('app-comment-card').last()).toContainText('I can smell it from here.');

  // What nobody has read before isn't there, but the way back is.
  await shown.locator('ion-back-button').click();
  await shown.locator('app-article-row ion-item').nth(1).click();
  await expect(shown.locator('app-skeleton')).toBeVisible();
  await shown.locator('ion-back-button').click();
  await expect(shown.locator('app-article-row').first()).toBeVisible();
});
