/*
 * Drives the comment section of an article through a browser page: likes, votes, comments, sharing
 * and the longer list behind "Show more". A test signs in where it needs a reader, opens the
 * application on one article through opensWith, and adds its own posts or answers to that. An
 * answer set for an endpoint holds or breaks the back-end until client.change sets it to null,
 * after which the same action is tried again. The locators tell what the reader sees,
 * client.requests and phone.calls what has left the page.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, closeAlert } from './fixtures/alerts';
import { expect, test } from './fixtures/phone';

/** The client app begins with one article, so that each test starts in front of its comments. */
const opensWith = (id: number): ClientChanges => ({
  app: { home_id: id, home_template: 'article-detail-1' },
});

const section = (page: Page) => page.locator('app-comment');
const button = (page: Page, name: string | RegExp) => section(page).getByRole('button', { name });
/**
 * Ionic keeps the pages one has left in the outlet and marks them ion-page-hidden. Without the
 * filter, the cards of the article would be counted together with those of the list opened from
 * it.
 */
const cards = (page: Page) => page.locator('ion-router-outlet > :not(.ion-page-hidden) app-comment-card');
const comment = (page: Page) => section(page).getByRole('textbox', { name: 'Type your comment here' });

test('a reader likes an article and votes for it', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, opensWith(103));
  await button(page, '12 Likes').click();
  // A name given as a string matches a part of the label, so 12 likes and one more are found as
  // "13", whatever word follows.
  await expect(button(page, '13')).toBeDisabled();
  await button(page, 'Vote').click();
  await expect(alert(page)).toContainText('Thank you for your vote!');
  await closeAlert(page);
  await expect(button(page, 'Voted')).toBeDisabled();
});

test('a reader who has liked and voted before finds it so', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // One entry with the reader's own id, as a text, makes a count of 1 and disables both buttons
  // from the start.
  const reader = [{ user_id: '501' }];
  await client.open(page, { ...opensWith(103), posts: { 103: { like: reader, vote: reader } } });
  await expect(button(page, '1')).toBeDisabled();
  await expect(button(page, 'Voted')).toBeDisabled();
});

test('a comment is sent once, however often one taps', async ({ client, page, phone }) => {
  await phone.signIn(client);
  // The count is a text and the list has a gap, and neither may upset the page: 5 and the new
  // comment make the 6 in the heading below.
  const post = {
    id: 103,
    title: 'Written down in a hurry',
    comment_status: '1',
    comment_count: '5',
    comment: [null, { author: 'Sari', content: 'Is the kettle free?' }],
    like: {},
  };
  // Holding the answer keeps the first request under way while the second tap falls.
  await client.open(page, {
    ...opensWith(103),
    answers: { post_testimonial: { hold: true }, get_content: { body: { post } } },
  });
  await comment(page).fill('Ember <3\nand nothing else');
  await button(page, 'Send').click();
  await button(page, 'Send').click();
  await expect.poll(async () => (await client.requests('post_testimonial')).length).toBe(1);
  await client.change({ answers: { post_testimonial: null } });
  await expect(alert(page)).toContainText('Successfully posted comment');
  await closeAlert(page);

  await expect(comment(page)).toHaveValue('');
  await expect(section(page).getByRole('heading', { name: 'Comment (6)' })).toBeVisible();
  // The "<3" must come out as typed and not be swallowed as the start of a tag.
  await expect(cards(page).last()).toContainText('Ember <3');
  // Counted again after the answer, since a second request might have waited for the first to end.
  expect(await client.requests('post_testimonial')).toHaveLength(1);
});

test('an article is shared with the places where the application is', async ({ client, page, phone }) => {
  await client.open(page, {
    ...opensWith(103),
    pwa: { have_domain: 'YES', domain_name: 'kelombari.example' },
  });
  await button(page, 'Share').click();
  await expect.poll(() => phone.calls('Share', 'share').length).toBeGreaterThan(0);
  // The pattern [^]* also runs over line breaks. The link at the end is put together from the
  // domain, the template and the id of the article.
  expect(phone.calls('Share', 'share')[0].options).toMatchObject({
    title: 'Share Article',
    text: expect.stringMatching(
      /^Three candidates, one kettle[^]*\nhttps:\/\/kelombari\.example\/article-detail-1\/103 \(PWA\)$/,
    ),
  });
});

test('what a broken back-end refuses can be sent again', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {
    ...opensWith(102),
    answers: { post_like: { status: 502, body: 'Bad gateway' } },
  });
  await button(page, '21 Likes').click();
  await expect.poll(async () => (await client.requests('post_like')).length).toBe(1);
  await client.change({ answers: { post_like: null } });
  // The button must have stopped sending before it is tapped again. The refused like is taken back
  // as well, so the label says 21 once more.
  await expect(section(page).locator('.sending')).toHaveCount(0);
  await button(page, '21 Likes').click();
  await expect(button(page, '22')).toBeDisabled();

  await button(page, 'Send').click();
  await expect(alert(page)).toContainText('Comment cannot be empty');
  await closeAlert(page);

  await comment(page).fill('It looked surprised.');
  // An error status and a proper answer that says no must end alike: with a message, and with the
  // text still in the field.
  for (const answer of [{ status: 503, body: 'Busy' }, { body: { success: false } }]) {
    await client.change({ answers: { post_testimonial: answer } });
    await button(page, 'Send').click();
    await expect(alert(page)).toContainText('Failed to post comment.');
    await closeAlert(page);
    // An alert that is still closing would satisfy the check of the next round.
    await expect(alert(page)).toBeHidden();
  }
  await expect(comment(page)).toHaveValue('It looked surprised.');
  await client.change({ answers: { post_testimonial: null } });
  await button(page, 'Send').click();
  await expect(alert(page)).toContainText('Successfully posted comment');
  await expect(cards(page)).toHaveCount(2);
});

test('a reader who is not signed in is led there', async ({ client, page }) => {
  await client.open(page, opensWith(103));
  await expect(section(page)).toContainText('Please Login To Post Comment');
  await expect(comment(page)).toBeHidden();
  await button(page, 'Vote').click();
  await expect(alert(page)).toContainText('Please login to vote');
  await alert(page).getByRole('button', { name: 'Cancel' }).click();
  expect(await client.requests('post_vote')).toEqual([]);

  await button(page, 'Login').click();
  await expect(page).toHaveURL(/\/login-1\b/);
  await page.locator('app-login-1 ion-back-button').click();
  await button(page, 'Vote').click();
  await alert(page).getByRole('button', { name: 'Login' }).click();
  await expect(page).toHaveURL(/\/login\b/);
});

test('all comments are there, page by page', async ({ client, page }) => {
  // The ids begin at 0 and the dates are empty, so neither may be taken for a missing comment.
  const said = Array.from({ length: 25 }, (_, index) => ({
    id: index,
    author: `Reader ${index}`,
    content: 'I was here.',
    date_created: '',
    user_id: index,
  }));
  await client.open(page, { ...opensWith(101), posts: { 101: { comment: said } } });
  await button(page, 'Show more (20)').click();
  await expect(page).toHaveURL(/comment-list-1\/101\b/);
  await expect(page.locator('app-comment-list-1 ion-title')).toHaveText('Comments');

  // Further cards come when the last one is scrolled into view. The short timeout makes a failed
  // count scroll again instead of waiting at the same place.
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(cards(page)).toHaveCount(25, { timeout: 500 });
  }).toPass();
  await expect(cards(page).locator('h2')).toHaveText(said.map(({ author }) => author));
});

test('a post without comments can still be shared', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, { ...opensWith(101), posts: { 101: { comment_status: 0 } } });
  await expect(button(page, 'Share')).toBeVisible();
  // Even for a signed-in reader, Share is the one button left when comments are switched off.
  await expect(section(page).getByRole('button')).toHaveCount(1);
  await expect(cards(page)).toHaveCount(0);
});
