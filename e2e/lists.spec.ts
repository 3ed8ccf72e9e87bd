/*
 * Exercises the list, slide and home layouts against a client app whose answers can be held back,
 * broken or changed while a page is open. letters() describes an app that begins with a list of 25
 * posts; a test opens it in one layout, scrolls or pulls, and compares the rows on screen with the
 * page numbers that pagesAsked() reads from the recorded requests. Between steps client.change()
 * alters what the backend answers next, and phone.offline() followed by phone.online() makes the
 * app fetch anew without a pull. Other tests rewrite answers on their way to the page with
 * tamper().
 */
import type {} from '@ionic/core';
import { devices, type Page } from '@playwright/test';
import type Swiper from 'swiper';
import type { PreparedAnswer } from '../backend/client/client-app';
import type { ClientChanges } from '../backend/http/test-clients';
import type { ContentPost, TermResponse } from '../src/app/core/data/records';
import { expect, type Client } from './fixtures/client';
import { chooseInMenu } from './fixtures/menu';
import { test } from './fixtures/phone';
import { pull, pullSlides } from './fixtures/swipe';
import { tamper } from './fixtures/tamper';

/**
 * Ids and titles run in step: index 0 is post 901, Letter 1, and index 24 is post 925, Letter 25.
 * With ten a page, page 2 begins at Letter 11 and page 3 holds the last five.
 */
const ids = Array.from({ length: 25 }, (_, index) => 901 + index);
const posts = Object.fromEntries(
  ids.map((id, index) => [
    id,
    {
      title: `Letter ${index + 1}`,
      feature_type: 'article-detail-1',
      published_date: `${index + 1} May 2025`,
    },
  ]),
);

/** A client app that begins with a list of 25 letters, ten a page. */
function letters(feature_type: string, changes: ClientChanges = {}): ClientChanges {
  // The spread comes last and is shallow: a key given in changes replaces the default of that name
  // whole, so passing posts or terms drops the letters' own.
  return {
    app: { home_id: 91 },
    posts,
    terms: { 91: { title: 'Letters', feature_type, posts: ids } },
    ...changes,
  };
}

const rows = (page: Page) => page.locator('.zq-page-list ion-item');
const footer = (page: Page) => page.locator('ion-infinite-scroll');
/**
 * A request without a page parameter counts as page 1. The numbers stand in the order of the
 * requests, so a repeated or premature one shows up in the list.
 */
const pagesAsked = async (client: Client) =>
  (await client.requests('get_content')).map(({ query }) => Number(query['page'] ?? 1));

/** Scrolls to the last entry, again and again, until this many have come. */
async function readOn(page: Page, count: number): Promise<void> {
  // One scroll may not bring enough rows, so the whole step is retried: from 10 rows to 25 it
  // takes two further pages. The short inner timeout makes a failed count scroll again soon
  // instead of waiting for rows that need another scroll.
  await expect(async () => {
    await rows(page).last().scrollIntoViewIfNeeded();
    await expect(rows(page)).toHaveCount(count, { timeout: 500 });
  }).toPass();
}

const scrollToEnd = (page: Page) =>
  page.locator('ion-content.zq-page').evaluate((area: HTMLIonContentElement) => area.scrollToBottom());

/**
 * Goes to the top first, because an ion-refresher answers a pull only while its content is
 * scrolled to the start.
 */
async function loadAnew(page: Page): Promise<void> {
  await page.locator('ion-content.zq-page').evaluate((area: HTMLIonContentElement) => area.scrollToTop());
  await pull(page);
}

test('a list goes on to its end, and begins again when it is pulled', async ({ client, page }) => {
  await client.open(page, letters('article-list-3'));
  await expect(rows(page)).toHaveCount(10);
  await readOn(page, 25);
  await expect(rows(page).locator('h2')).toHaveText(ids.map((_, index) => `Letter ${index + 1}`));
  await expect(footer(page)).toHaveCount(0);
  expect(await pagesAsked(client)).toEqual([1, 2, 3]);

  await client.change({ posts: { 901: { title: 'A new letter' } } });
  await loadAnew(page);
  await expect(rows(page).first()).toContainText('A new letter');
  await expect(rows(page)).toHaveCount(10);
  // The footer went away with the last page. It has to return after a pull, or the list would be
  // stuck at its first ten rows.
  await expect(footer(page)).toHaveCount(1);
});

for (const look of ['Pixel 7', 'iPhone 15']) {
  test.describe(look, () => {
    // Ionic chooses its Android or iOS look from the user agent, and the refresher is drawn
    // differently in each. Nothing else of the device is taken over.
    test.use({ userAgent: devices[look].userAgent });

    test('whoever pulls the page sees that it is being refreshed', async ({ client, page }) => {
      await client.open(page, letters('article-list-3'));
      await expect(rows(page)).toHaveCount(10);
      await client.change({ answers: { get_content: { hold: true } } });
      await pull(page);
      const words = page.getByText('Refreshing...');
      // Being visible to Playwright isn't enough, as another element could cover the words. The
      // point tested lies in the middle, 2 pixels above the lower edge, and elementFromPoint names
      // whatever is uppermost there.
      const isInView = () =>
        words.evaluate((element) => {
          // A finger reaches through the words, an eye doesn't.
          element.style.pointerEvents = 'auto';
          const { left, bottom, width } = element.getBoundingClientRect();
          return document.elementFromPoint(left + width / 2, bottom - 2) === element;
        });
      await expect.poll(isInView).toBe(true);
    });
  });
}

test('a request that fails leaves the list as it is, and the next one goes on', async ({ client, page }) => {
  await client.open(page, letters('article-list-2'));
  await expect(rows(page)).toHaveCount(10);

  await client.change({ answers: { get_content: { status: 500 } } });
  await rows(page).last().scrollIntoViewIfNeeded();
  await expect.poll(async () => (await pagesAsked(client)).at(-1)).toBe(2);
  // Waits until the failed request is over before pulling, so that the next page number can come
  // from the pull alone.
  await expect(footer(page).locator('ion-spinner')).toBeHidden();
  await loadAnew(page);
  await expect.poll(async () => (await pagesAsked(client)).at(-1)).toBe(1);
  await expect(page.locator('ion-refresher')).not.toHaveClass(/refresher-active/);
  await expect(rows(page)).toHaveCount(10);

  await client.change({ answers: { get_content: null } });
  await readOn(page, 20);
});

/**
 * Three answers to page 2 that add no row. The empty one points on to page 3; the repeated one
 * brings post 910, which is Letter 10 from the first page, and names page 2 as next again. A list
 * that simply asked on while its end is in view would loop on these.
 */
const pagesInVain: Record<string, PreparedAnswer> = {
  fails: { status: 500 },
  'is empty': { body: { term_posts: [], has_next: true, next_page: 3 } },
  'comes again': { body: { term_posts: [{ id: 910, title: 'Letter 10' }], has_next: true, next_page: 2 } },
};
for (const [what, answer] of Object.entries(pagesInVain)) {
  test(`a further page that ${what} is asked for again by the reader only`, async ({ client, page }) => {
    await client.open(page, letters('article-list-2'));
    await expect(rows(page)).toHaveCount(10);
    await page.addStyleTag({ content: 'html { font-size: 200% !important }' });
    // Reaching the count isn't proof by itself. The second reading, a second later, catches a
    // request that the app sends without the reader.
    const asked = async (count: number) => {
      await expect.poll(async () => (await pagesAsked(client)).length).toBe(count);
      await page.waitForTimeout(1000);
      expect(await pagesAsked(client)).toHaveLength(count);
    };
    await expect(footer(page)).toBeAttached();
    await client.change({ answers: { get_content: { hold: true } } });
    await scrollToEnd(page);
    await expect(footer(page).locator('ion-spinner')).toBeVisible();
    // Whoever sees that more is on its way follows to the last line.
    await scrollToEnd(page);
    await client.change({ answers: { get_content: answer } });
    // The first page and the held one make two. The view rests at the end of the list now, yet
    // nothing more may be asked.
    await asked(2);

    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 100);
    await asked(3);
    await footer(page).tap();
    await asked(4);

    await client.change({ answers: { get_content: null } });
    await page.mouse.wheel(0, 100);
    await expect.poll(() => rows(page).count()).toBeGreaterThan(10);
  });
}

test('a phone that draws slowly asks for the next entries once the first are there', async ({
  client,
  page,
}) => {
  await page.addInitScript(() => {
    window.requestAnimationFrame = (draw) => window.setTimeout(() => draw(performance.now()), 500);
  });
  await client.open(page, letters('article-list-2'));
  await expect(rows(page)).toHaveCount(10);
  // A premature request would already be in this list as a 2, for instance if the end of the still
  // empty list counted as reached.
  expect(await pagesAsked(client)).toEqual([1]);
  await readOn(page, 20);
});

test('hundreds of entries at once are drawn as far as they are read', async ({ client, page }) => {
  const many = Array.from({ length: 300 }, (_, index) => ({ id: 2000 + index, title: `Note ${index + 1}` }));
  // An answer whose next_page is 2 is the first page, so the 300 notes take the place of the first
  // ten letters. Page 2 follows untouched, which is why index 299 is Note 300 and index 300 is
  // Letter 11.
  await tamper<TermResponse>(page, /\/v1\/lists\//, (answer) =>
    answer.next_page === 2 ? { ...answer, term_posts: many as ContentPost[] } : answer,
  );
  await client.open(page, letters('article-list-2'));
  await expect(rows(page).nth(11)).toBeAttached();
  await page.waitForTimeout(500);
  expect(await rows(page).count()).toBeLessThan(60);
  await expect(async () => {
    await rows(page).last().scrollIntoViewIfNeeded();
    await expect(rows(page).nth(300)).toBeAttached({ timeout: 50 });
  }).toPass({ intervals: [0] });
  await expect(rows(page).nth(299)).toContainText('Note 300');
  await expect(rows(page).nth(300)).toContainText('Letter 11');
});

test('a list of pictures goes on from a single one', async ({ client, page }) => {
  await tamper<TermResponse>(page, /\/v1\/lists\//, (answer) =>
    answer.next_page === 2 ? { ...answer, term_posts: answer.term_posts?.slice(0, 1) } : answer,
  );
  await client.open(page, letters('event-list-1'));
  // One slide from the cut first page and ten from the second: the row fetches on by itself,
  // without a swipe.
  await expect(page.locator('a.swiper-slide')).toHaveCount(11);
});

for (const layout of ['event-list-1', 'book-list-2', 'gallery-list-4']) {
  test(`${layout} keeps its slide when something new comes, and shows that when it is pulled`, async ({
    client,
    page,
    phone,
  }) => {
    const first = (title: string) =>
      page.locator('.swiper-slide').first().locator(`[alt="${title}"], [aria-label="${title}"]`);
    const present = page.locator('a.swiper-slide-active, .swiper-slide-active button');
    // The new posts go before the letters in the given order. The term's list is sent whole, so a
    // later call has to name the earlier news again, as publish(952, 951) does.
    const publish = async (...news: number[]) => {
      const added = news.map((id) => [id, { title: `News ${id}`, feature_type: 'article-detail-1' }]);
      await client.change({
        posts: Object.fromEntries(added) as ClientChanges['posts'],
        terms: { 91: { posts: [...news, ...ids] } },
      });
    };
    await client.open(page, letters(layout));
    await expect(present).toHaveAccessibleName('Letter 1');
    // slideTo counts from 0, so 3 is Letter 4; the speed of 0 skips the animation.
    await page
      .locator('.swiper')
      .evaluate((row: HTMLElement & { swiper: Swiper }) => row.swiper.slideTo(3, 0));
    await expect(present).toHaveAccessibleName('Letter 4');

    await phone.offline();
    await publish(951);
    await phone.online();
    await expect(first('News 951')).toBeAttached();
    await expect(present).toHaveAccessibleName('Letter 4');
    await pullSlides(page);
    await expect(present).toHaveAccessibleName('News 951');

    await phone.offline();
    await publish(952, 951);
    await phone.online();
    // News 951 was at the very start of the row this time. It has to stay in view even though News
    // 952 now comes before it.
    await expect(first('News 952')).toBeAttached();
    await expect(present).toHaveAccessibleName('News 951');
  });
}

test('a short list fills the screen by itself, while it is on screen and online', async ({
  client,
  page,
  phone,
}) => {
  const titles = page.locator('app-list-title-post-1 ion-item');
  const held = { menu: [91], answers: { get_content: { hold: true } } };
  await client.open(page, letters('list-title-post-1', held));
  await expect(page.locator('app-list-title-post-1 app-skeleton').first()).toBeVisible();
  await chooseInMenu(page, 'Setting');
  await expect(page).toHaveURL(/setting/);

  await page.clock.install();
  const answered = page.waitForResponse(/\/v1\/terms\//);
  await client.change({ answers: { get_content: null } });
  await answered;
  await page.clock.runFor(1000);
  // Ten titles don't fill the screen, but the page is covered by the settings, so page 2 stays
  // unasked although a second of the app's timers has run.
  expect(await pagesAsked(client)).toEqual([1]);

  await phone.offline();
  await page.goBack();
  await expect(titles).toHaveCount(10);
  await page.clock.runFor(1000);
  // Back on screen the list is still short, and the network's return is what lets it fetch page 2.
  await phone.online();
  await expect(titles).toHaveCount(20);
  await page.clock.runFor(1000);
  expect(await pagesAsked(client)).toEqual([1, 2]);
});

test('a reader keeps the place when the network returns, and all that was read without one', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, letters('article-list-1'));
  await readOn(page, 25);
  await rows(page).last().scrollIntoViewIfNeeded();
  await phone.offline();
  await client.change({ posts: { 901: { title: 'A new letter' } } });
  await phone.online();
  await expect(rows(page).first()).toContainText('A new letter');
  await expect(rows(page)).toHaveCount(25);
  await expect(rows(page).last()).toBeInViewport();

  await phone.offline();
  await client.open(page);
  await readOn(page, 25);
  await expect(rows(page).first()).toContainText('A new letter');
  await expect(page.locator('ion-title').last()).toHaveText('Letters');
});

test('a reader in the middle of a list stays there when much is new on top', async ({
  client,
  page,
  phone,
}) => {
  const notes = Array.from({ length: 40 }, (_, index) => ({ id: 2000 + index, title: `Note ${index + 1}` }));
  const term = { id: 91, title: 'Notes' };
  const whole = (term_posts: object[]): ClientChanges => ({
    answers: { get_content: { body: { term, term_posts } } },
  });
  // Starts with Notes 9 to 40, which makes 32 rows with Note 25 at index 16. The later answer adds
  // eight on top and moves it to index 24, so an unchanged scroll offset would show other rows.
  await client.open(page, letters('article-list-2', whole(notes.slice(8))));
  await readOn(page, 32);
  const inSight = rows(page).filter({ hasText: 'Note 25' });
  await inSight.scrollIntoViewIfNeeded();

  await phone.offline();
  await client.change(whole(notes));
  await phone.online();
  await expect(rows(page).locator('h2')).toHaveText(notes.map(({ title }) => title));
  await expect(inSight).toBeInViewport();
});

test('a list that has stayed short goes on when the reader tries to scroll', async ({ client, page }) => {
  // The second page fails once, the third is empty.
  const answers = [500, 200, 200, 200];
  // The first page comes from the prepared body, and the requests with a page number end here.
  // Page 2 gets 500 and then 200 with 'From page 2'; page 3 is empty but names page 4; page 4
  // gives next_page 5, so has_next is 5 < 5, false. A request beyond these gets 404.
  await page.route(/page=\d/, async (route) => {
    const status = answers.shift() ?? 404;
    const next_page = Number(new URL(route.request().url()).searchParams.get('page')) + 1;
    const term_posts = next_page === 4 ? [] : [{ id: next_page, title: `From page ${next_page - 1}` }];
    await route.fulfill({ status, json: { term_posts, has_next: next_page < 5, next_page } });
  });
  const left = (count: number) => expect.poll(() => answers.length).toBe(count);
  const titles = page.locator('app-list-title-post-1 ion-item');
  const term_posts = [{ id: 1, title: 'From page 1' }];
  const body = { term: { id: 91, title: 'Letters' }, term_posts, has_next: true, next_page: 2 };
  await client.open(page, letters('list-title-post-1', { answers: { get_content: { body } } }));
  await left(3);
  await expect(titles).toHaveText(['From page 1']);

  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 100);
  // One turn of the wheel takes two answers from the queue: page 2, now successful, and the empty
  // page 3, which the still short list fetches by itself.
  await left(1);
  await expect(titles).toHaveText(['From page 1', 'From page 2']);
  await page.clock.install();
  await page.clock.runFor(1000);
  await left(1);
  await page.mouse.wheel(0, 100);
  await expect(titles).toHaveText(['From page 1', 'From page 2', 'From page 4']);
});

const tamperWithTerms = (page: Page, change: (answer: TermResponse) => object) =>
  tamper(page, /\/v1\/(lists|terms)\//, change);

const listLayouts = ['1', '2', '2-2', '3', '5']
  .map((name) => `article-list-${name}`)
  .concat('list-title-post-1');
for (const layout of listLayouts) {
  test(`${layout} shows what it can of a broken answer, and says when there is nothing`, async ({
    client,
    page,
  }) => {
    const brokenTitle = [{ key: 'lang_title', value: '{"english":' }];
    await tamperWithTerms(page, ({ term_posts: [first] = [] }) => ({
      term_meta: brokenTitle,
      term_posts: [
        null,
        { id: 5 },
        { ...first, featured_image_path: '/pictures/missing.svg' } as ContentPost,
      ],
    }));
    await client.open(page, letters(layout));
    // The null entry is dropped, the one with nothing but an id keeps its row, and a missing
    // picture doesn't take the row of Letter 1 away.
    await expect(rows(page)).toHaveCount(2);
    await expect(rows(page).last()).toContainText('Letter 1');

    await tamperWithTerms(page, ({ term }) => ({ term, term_meta: brokenTitle, term_posts: [] }));
    await client.open(page);
    await expect(page.getByText('Nothing here yet')).toBeInViewport();
    // The translated title is cut-off JSON and can't be read, so the term's plain title has to
    // stand in.
    await expect(page.locator('ion-title').last()).toHaveText('Letters');
  });
}

test('the slides open each article as it wants to be shown, the rows as the list says', async ({
  client,
  page,
}) => {
  const changes = letters('article-list-5');
  // Post 901 asks for image-only, and the list names article-detail-1 further down. The slide has
  // to follow the post and the row the list.
  await client.open(page, {
    ...changes,
    posts: { ...posts, 901: { ...posts[901], feature_type: 'image-only' } },
  });
  await client.change({ terms: { 91: { post_template_name: 'article-detail-1' } } });
  await client.open(page);
  await page.locator('.swiper-slide-active').click();
  await expect(page).toHaveURL(/image-only\/901\b/);
  await page.goBack();
  await rows(page).first().click();
  await expect(page).toHaveURL(/article-detail-1\/901\b/);
  expect(new Set(await pagesAsked(client))).toEqual(new Set([1]));
});

test('what is new comes first on the slides, too, when their page is pulled', async ({ client, page }) => {
  // The slides would turn by themselves.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await client.open(page, letters('article-list-5'));
  const slide = page.locator('.swiper-slide-active');
  await expect(slide).toHaveText('Letter 1');
  await client.change({
    posts: { 951: { title: 'News', feature_type: 'article-detail-1' } },
    terms: { 91: { posts: [951, ...ids] } },
  });
  await pull(page, 450);
  await expect(rows(page).first()).toContainText('News');
  await expect(slide).toHaveText('News');
});

for (const layout of ['home-1', 'home-1-2', 'home-2']) {
  test(`${layout} leads to every child, however little is known of it`, async ({ client, page }) => {
    // A null, a child with only an id, and real children without an icon or a readable title: none
    // of them may keep the others from being drawn.
    await tamperWithTerms(page, (answer) => ({
      ...answer,
      term_child: [
        null,
        { id: 5 },
        ...(answer.term_child ?? []).map((child) => ({
          ...child,
          icon_code: null,
          term_meta: [{ key: 'lang_title', value: 'no JSON' }],
        })),
      ],
    }));
    await client.open(page, { terms: { 1: { feature_type: layout, children: [10, 18] } } });
    await page.locator(`app-${layout}`).getByText('Our story').click();
    await expect(page).toHaveURL(/article-detail-1\/132\b/);
  });
}

for (const [layout, title] of Object.entries({
  'home-2-2': 'home22',
  'home-9': 'home9',
  'home-carousel-1': 'homecarousel1',
})) {
  test(`${layout} is a title`, async ({ client, page }) => {
    await client.open(page, { terms: { 1: { feature_type: layout } } });
    await expect(page.locator(`app-${layout} ion-title`)).toHaveText(title);
  });
}

test('lists open each post on the page that it, or the list, names', async ({ client, page }) => {
  const posts = { 900: { title: 'The one', feature_type: 'content-only', summary: 'Here' } };
  const lists = { contact: ['contact-list', 'contact-list-2', 'service-list-1'] };
  const own = ['event-list-1', 'event-list-2', 'event-list-3', 'career-list-1', 'form-list-1'];
  for (const layout of [...lists.contact, ...own]) {
    const term = { title: 'All', feature_type: layout, posts: [900], post_template_name: 'default' };
    await client.open(page, { posts, terms: { 90: term } }, `/${layout}/90`);
    await page.locator('ion-content').last().locator('ion-item, button.fill, a.swiper-slide').first().click();
    // The post names content-only and the list default. Layouts in own follow the post, the
    // contact ones follow the list.
    await expect(page).toHaveURL(own.includes(layout) ? /content-only\/900/ : /default\/900/);
  }
});

test('a wall of profiles leads to each of them, and back to where one was', async ({ client, page }) => {
  // Fourteen posts are one full page of ten and four more, and the last, 914, is the one with the
  // missing picture.
  const ids = Array.from({ length: 14 }, (_, index) => 901 + index);
  await client.open(page, {
    app: { home_id: 90 },
    posts: Object.fromEntries(
      ids.map((id) => [
        id,
        {
          title: `Sailor ${id}`,
          feature_type: 'profile',
          featured_image_path: id === 914 ? '/pictures/missing.svg' : '/pictures/yusra.svg',
          content: '<p>Knows the wind.</p>',
          meta: { name: ['Anybody', `Captain ${id}`] },
          comment_status: 1,
        },
      ]),
    ),
    // A wall opens each post as the post itself wants.
    terms: {
      90: {
        title: 'Sailors',
        feature_type: 'profile-list-1',
        post_template_name: 'article-detail-1',
        posts: ids,
      },
    },
  });
  const tiles = page.locator('app-category-tiles button');
  await expect(tiles).toHaveCount(10);
  await expect(async () => {
    await tiles.last().scrollIntoViewIfNeeded();
    await expect(tiles).toHaveCount(14, { timeout: 500 });
  }).toPass();
  await tiles.last().click();
  await expect(page).toHaveURL(/\/profile\/914/);

  const profile = page.locator('app-profile-detail-1');
  // The heading takes the last of the meta values, not Anybody, while the toolbar keeps the post's
  // title.
  await expect(profile.getByRole('heading')).toHaveText('Captain 914');
  await expect(profile.locator('ion-title')).toHaveText('Sailor 914');
  await expect(profile.locator('app-viewer-picture img')).toHaveAttribute('src', /no-image/);
  await expect(profile.locator('app-comment')).toContainText('Share');
  await profile.locator('ion-back-button').click();
  await expect(tiles.last()).toBeInViewport();
  await expect(tiles).toHaveCount(14);
});

test('in a list to read, only what lies inside the texts can be tapped', async ({ client, page, phone }) => {
  await client.open(page, {
    app: { home_id: 90 },
    posts: {
      900: {
        title: 'Is there a key?',
        feature_type: 'article-detail-1',
        content: `<p>Ask <a href="https://kitchen.example/">the kitchen</a>.</p>
          <button class="zq-button" onclick="changeAppPage('profile/2400')">Who has it</button>`,
      },
    },
    terms: { 90: { title: 'Good to know', feature_type: 'no-click', posts: [900] } },
  });
  // This tap must do nothing. Had it opened the article, the URL checked after the link would no
  // longer be no-click/90.
  await page.getByRole('heading', { name: 'Is there a key?' }).click();
  await page.getByRole('link', { name: 'the kitchen' }).click();
  await expect.poll(() => phone.calls('Browser', 'open')).toHaveLength(1);
  await expect(page).toHaveURL(/no-click\/90/);
  await page.getByRole('button', { name: 'Who has it' }).click();
  await expect(page).toHaveURL(/profile\/2400/);
});
