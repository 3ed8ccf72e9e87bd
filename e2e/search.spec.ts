/*
 * Tests the in-app search against a backend filled with fifteen posts in two sections.
 * `openSearch` loads them and goes to the page through the menu, and `search` types a text and
 * submits it with Enter. The tests then follow the results through paging, a failure and two
 * searches that overlap.
 */
import type { Page } from '@playwright/test';
import { expect, test, type Client } from './fixtures/client';

/** Fifteen posts about quokkas: a page of ten, and one of five. */
const posts = Object.fromEntries(
  Array.from({ length: 15 }, (_, index) => [
    901 + index,
    {
      title: index < 12 ? `Quokka ${index + 1}` : `A quiet day ${index + 1}`,
      feature_type: 'article-detail-1',
      published_date: `${index + 1} May 2025`,
      summary: '<p>Seen behind the <b>jetty</b>.</p>',
      content: '<p>It was a <b>Quokka</b>.</p>',
    },
  ]),
);
/**
 * The sections share out the fifteen posts, eight to Harbour and seven to Hills. Posts 913 to 915
 * are the quiet days, split between both.
 */
const terms = {
  91: { title: 'Harbour', feature_type: 'article-list-2', posts: [901, 902, 903, 904, 905, 906, 913, 914] },
  92: { title: 'Hills', feature_type: 'article-list-2', posts: [907, 908, 909, 910, 911, 912, 915] },
};

const bar = (page: Page) => page.locator('app-search').getByRole('searchbox');
const results = (page: Page) => page.locator('app-search ion-item');

async function openSearch(client: Client, page: Page): Promise<void> {
  await client.open(page, { posts, terms });
  await page.locator('ion-menu-button').click();
  await page.getByRole('link', { name: 'Search', exact: true }).click();
  await expect(page.getByText('Search something and it will search any page from this app')).toBeVisible();
}

async function search(page: Page, text: string): Promise<void> {
  await bar(page).fill(text);
  await bar(page).press('Enter');
}

test('finds posts of all sections, page by page, and opens them', async ({ client, page }) => {
  await openSearch(client, page);
  await search(page, 'quokka');
  // Only twelve titles contain the word. The three quiet days are found through their content,
  // which makes fifteen.
  await expect(page.getByText("15 result found for keyword 'quokka'")).toBeVisible();
  await expect(results(page)).toHaveCount(10);
  await expect(results(page).first().locator('p').last()).toHaveText('Seen behind the jetty.');

  // Typing on changes neither what is shown nor what comes next.
  await bar(page).fill('quokka nest');
  await results(page).last().scrollIntoViewIfNeeded();
  await expect(results(page)).toHaveCount(15);
  await expect(page.getByText("15 result found for keyword 'quokka'")).toBeAttached();
  // The second page is asked for with the submitted 'quokka', not with the 'quokka nest' that
  // stands in the field by then.
  expect((await client.requests('search_in_app')).map(({ query }) => query)).toEqual([
    { q: 'quokka', lang: 'english' },
    { q: 'quokka', lang: 'english', page: '2' },
  ]);
  const groups = page.locator('app-search ion-list');
  await expect(groups.locator('ion-item-divider')).toHaveText(['Harbour', 'Hills']);
  await expect(groups.first().locator('ion-item')).toHaveCount(8);

  // Index 12 gives both the title number 13 and the id 913 in the address.
  await results(page).filter({ hasText: 'A quiet day 13' }).click();
  await expect(page).toHaveURL(/article-detail-1\/913\b/);
  await page.locator('ion-back-button').last().click();
  await expect(results(page)).toHaveCount(15);
  await expect(bar(page)).toHaveValue('quokka nest');
});

test('a search that fails leaves the text for another try', async ({ client, page }) => {
  await openSearch(client, page);
  await client.change({ answers: { search_in_app: { status: 500 } } });
  await search(page, 'quokka');
  await expect(page.getByText('Please check your internet connection and try again.')).toBeVisible();
  await expect(bar(page)).toHaveValue('quokka');

  await client.change({ answers: { search_in_app: null } });
  // Only Enter is pressed, so the retry depends on the text that the failed search left in the
  // field.
  await bar(page).press('Enter');
  await expect(results(page)).toHaveCount(10);
});

test('a newer search overtakes an older one', async ({ client, page }) => {
  let release = () => {};
  // The promise's executor runs at once, so `release` is the real resolver before any route
  // handler waits on it.
  const released = new Promise<void>((resolve) => (release = resolve));
  // Holds back only addresses whose query starts with quokka, so the later search for 'quiet day
  // 14' gets through first.
  await page.route('**/app/search?q=quokka*', async (route) => {
    await released;
    await route.continue();
  });
  await openSearch(client, page);
  await search(page, 'quokka');
  await expect(page.getByText('Searching')).toBeVisible();
  await search(page, 'quiet day 14');
  await expect(results(page)).toHaveCount(1);

  // Listening starts before the release so that the overtaken answer can't slip by. Only once it
  // has fully arrived does it mean something that the newer result still stands.
  const late = page.waitForResponse('**/app/search?q=quokka*');
  release();
  await (await late).finished();
  await expect(page.getByText("1 result found for keyword 'quiet day 14'")).toBeVisible();
  await expect(results(page)).toHaveCount(1);
});
