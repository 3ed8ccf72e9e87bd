/*
 * Checks the pages for books, and the page for vision and mission, with content that each test
 * makes up for its client app. Most tests make the tested page the app's home, so opening the
 * client leads straight to it. Changes made with client.change are seen after the client is opened
 * again. Where pages are stacked, shown picks the visible one, since pages left behind can stay in
 * the document.
 */
import type { Page } from '@playwright/test';
import type Swiper from 'swiper';
import type { PostRecord } from '../backend/client/content';
import type { ClientChanges } from '../backend/http/test-clients';
import { expect, test } from './fixtures/phone';

/**
 * Runs from 901 to 912, so Volume n has the id 900 + n.
 */
const ids = Array.from({ length: 12 }, (_, index) => 901 + index);

/** A client app that begins with a shelf of 12 books, ten a page. */
function shelf(feature_type: string, first: Partial<PostRecord> = {}): ClientChanges {
  const book = (title: string): PostRecord => ({
    title,
    feature_type: 'book-detail-1',
    featured_image_path: '/pictures/reef.svg',
    meta: { writer: 'Inaya Sorel', publisher: 'Jetty Press' },
  });
  // Pairs of id and book, turned into an object below. The entry for 901 comes after the spread
  // and replaces the one made here, which is how first changes Volume 1 alone.
  const books = ids.map((id, index) => [id, book(`Volume ${index + 1}`)] as const);
  return {
    app: { home_id: 91 },
    posts: { ...Object.fromEntries(books), 901: { ...book('Volume 1'), ...first } },
    terms: { 91: { title: 'Books', feature_type, posts: ids } },
  };
}

const shown = (page: Page) => page.locator('ion-router-outlet > .ion-page:not(.ion-page-hidden)');

test('a shelf names each book with its writer and publisher, and opens it', async ({ client, page }) => {
  await client.open(page, shelf('book-list-1', { featured_image_path: '/pictures/lost.svg', meta: {} }));
  const rows = page.locator('app-book-list-1 ion-item');
  await expect(rows.nth(1)).toHaveText('Volume 2Inaya Sorel | Jetty Press');
  // Without a writer and publisher the bar between them remains, with nothing around it. The
  // missing cover gives way to a substitute picture.
  await expect(rows.first()).toHaveText(/^Volume 1 *\| *$/);
  await expect(rows.first().locator('img')).toHaveAttribute('src', /no-image/);
  await rows.nth(1).click();
  await expect(page).toHaveURL(/book-detail-1\/902\b/);
  await expect(shown(page).locator('header')).toContainText('Inaya Sorel | Jetty Press');
});

test('the cube turns to the last book, and opens the one that is tapped', async ({ client, page }) => {
  const changes = shelf('book-list-2');
  await client.open(page, { ...changes, posts: { ...changes.posts, 912: { title: 'The end' } } });
  // The list now names a page of its own for its books. The links below lead to book-detail-2,
  // although the books themselves say book-detail-1.
  await client.change({ terms: { 91: { post_template_name: 'book-detail-2' } } });
  await client.open(page);
  const present = page.locator('.swiper-slide-active');
  // The last bullet exists once the slides are set up, so it is safe to move them. Index 9 is book
  // 910, and the three drags lead to 911, 912 and again 912.
  await page.locator('.swiper-pagination-bullet').last().waitFor({ state: 'attached' });
  await page.locator('.swiper').evaluate((row: HTMLElement & { swiper: Swiper }) => row.swiper.slideTo(9, 0));
  for (const id of [911, 912, 912]) {
    await drag(page);
    await expect(present).toHaveAttribute('href', new RegExp(`/book-detail-2/${id}\\b`));
  }
  // The last drag had nowhere to go, and must not count as a tap.
  await expect(shown(page)).toHaveCount(1);
  await expect(page).not.toHaveURL(/book-detail/);

  await present.click();
  await expect(shown(page).getByRole('heading', { name: 'The end' })).toBeVisible();
  await expect(page).toHaveURL(/book-detail-2\/912\b/);
});

/** Turns to the next cover with the mouse. */
async function drag(page: Page): Promise<void> {
  // A trial click does all the waiting of a click without clicking, so the drag starts when the
  // cover has come to rest.
  await page.locator('.swiper-slide-active').click({ trial: true });
  await page.mouse.move(350, 300);
  await page.mouse.down();
  // Moves 290 pixels to the left in 6 steps, so that the page sees a movement and not a single
  // jump.
  await page.mouse.move(60, 300, { steps: 6 });
  await page.mouse.up();
}

for (const layout of ['book-detail-1', 'book-detail-2']) {
  test(`${layout} is shared with its cover, and each translation discussed by itself`, async ({
    client,
    page,
    phone,
  }) => {
    // The answer in another language. Its own comment_status is 0 while the post inside has 1, and
    // the outer one decides: Share is the sole button, in spite of 3 comments.
    const post = {
      id: 900,
      title: 'Kata terumbu',
      summary: 'Catatan penyelam',
      featured_image_path: '/pictures/reef.svg',
      comment_count: 3,
      comment_status: 0,
      post: { id: 9, comment_status: 1 },
    };
    await client.open(page, {
      app: { home_id: 900, home_template: layout },
      posts: { 900: { title: 'What the reef said', feature_type: layout } },
      answers: { get_content: { body: { post } } },
    });
    const buttons = shown(page).locator('app-comment ion-button');
    await expect(buttons).toHaveText(['Share']);
    await buttons.click();
    // The words go first, the cover after them.
    await expect.poll(() => phone.calls('Share', 'share').length).toBe(2);
    const [words, cover] = phone.calls('Share', 'share').map(({ options }) => JSON.stringify(options));
    expect(words).toContain('Catatan penyelam');
    expect(cover).toContain('reef.svg');
  });
}

test('vision and mission are those of the language, or else none', async ({ client, page }) => {
  const answer = (post: object) => ({ get_content: { body: { post: { id: 900, title: 'Us', ...post } } } });
  // Turns an object into the list of key and value pairs in which the answer carries its fields.
  const meta = (entries: Record<string, string>) =>
    Object.entries(entries).map(([key, value]) => ({ key, value }));
  const area = page.locator('app-vission-mission ion-content');
  const post_meta = meta({ vision_title: 'Vision', vision: '<b>Clear water</b>' });

  await client.open(page, {
    app: { home_id: 900, home_template: 'vision-mission-1' },
    posts: { 900: { title: 'Us', feature_type: 'vision-mission-1' } },
    answers: answer({ post_meta, post_language_meta: [] }),
  });
  await expect(area.locator('b')).toHaveText('Clear water');

  const lang_title = JSON.stringify({ english: 'About us' });
  await client.change({
    answers: answer({ post_meta, post_language_meta: meta({ lang_title, mission: 'Plant trees' }) }),
  });
  await client.open(page);
  // The language has a mission but no vision. The post's own vision isn't mixed in, so Clear water
  // must be gone.
  await expect(area).toContainText('Plant trees');
  await expect(area).not.toContainText('Clear water');
  await expect(page.locator('ion-title').last()).toHaveText('About us');

  // A translated title alone is enough to rule out the post's own texts, and the page says that it
  // is empty.
  await client.change({ answers: answer({ post_meta, post_language_meta: meta({ lang_title }) }) });
  await client.open(page);
  await expect(area).toContainText('Nothing here yet');
});
