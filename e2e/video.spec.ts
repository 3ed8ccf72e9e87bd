/*
 * Plays films in a real video element and looks at its state: source, place, and whether it is
 * paused. `cinema` builds a client whose home is a list with one film, post 900, and the tests
 * reach the film through `openFilm`. A private film gets its address from a `get_private_data`
 * request, which the tests hold, repeat or leave without a film. A film with a video link is
 * handed to one of two browser plugins instead.
 */
import type { Page } from '@playwright/test';
import type { PostRecord } from '../backend/client/content';
import type { ClientChanges } from '../backend/http/test-clients';
import { expect, test } from './fixtures/phone';

const film = { private_film: '/v1/get-file?type=posts&filename=morning-boat.m3u8' };

/** A client app that begins with a list of one film. */
const cinema = (
  kind: '' | 'private-',
  post: Partial<PostRecord>,
  changes: ClientChanges = {},
): ClientChanges => ({
  app: { home_id: 91 },
  terms: { 91: { title: 'Cinema', feature_type: `${kind}video-list-1`, posts: [900] } },
  posts: {
    900: {
      title: 'A film of rain',
      feature_type: `${kind}video-detail-1`,
      content: `<button class="zq-button" onclick="changeAppPage('article-detail-1/110')">Read more</button>`,
      ...post,
    },
  },
  ...changes,
});

const openFilm = (page: Page) => page.locator('ion-card', { hasText: 'A film of rain' }).click();
const readMore = (page: Page) => page.getByRole('button', { name: 'Read more' }).click();
/**
 * Earlier pages can stay in the document with back buttons of their own, so the last one belongs
 * to the page in front.
 */
const goBack = (page: Page) => page.locator('ion-back-button').last().click();
const video = (page: Page) => page.locator('video');
const place = (page: Page) => video(page).evaluate((player: HTMLVideoElement) => player.currentTime);
const isPaused = (page: Page) => video(page).evaluate((player: HTMLVideoElement) => player.paused);
/**
 * A `readyState` above 1 means that there is a picture for the current place, not just the length
 * and size of the film.
 */
const hasLoaded = (page: Page) => video(page).evaluate((player: HTMLVideoElement) => player.readyState > 1);

for (const [browser, source] of [
  ['a browser that knows streams', /m3u8/],
  ['any other browser', /^blob:/],
] as const) {
  test(`a private film plays in ${browser}, and stops when its page is left`, async ({ client, page }) => {
    // Tells the two rows apart: `/^blob:/` matches this text and `/m3u8/` does not. An empty
    // answer from `canPlayType` means that the browser can't play the type. The script must be
    // added before the page opens to be in force when the application looks.
    if (source.test('blob:')) {
      await page.addInitScript(() => (HTMLMediaElement.prototype.canPlayType = () => ''));
    }
    await client.open(page, cinema('private-', film));
    await openFilm(page);
    // A place beyond half a second shows that the film is running, and has not merely been loaded.
    await expect.poll(() => place(page)).toBeGreaterThan(0.5);
    expect(await video(page).evaluate((player: HTMLVideoElement) => player.currentSrc)).toMatch(source);

    await readMore(page);
    await expect(video(page)).toBeHidden();
    expect(await isPaused(page)).toBe(true);
    const left = await place(page);
    await goBack(page);
    await expect(video(page)).toBeVisible();
    // The exact same place, down to the fraction: the film neither ran on behind the other page
    // nor was loaded anew.
    expect(await place(page)).toBe(left);

    // The handle is taken while the element exists, because the locator finds nothing after the
    // page is gone. An element outside the document can still play, so it is asked directly. The
    // film is started again first, as it came back paused.
    const player = await video(page).elementHandle();
    await video(page).evaluate((player: HTMLVideoElement) => player.play());
    await goBack(page);
    await expect(video(page)).toHaveCount(0);
    expect(await player?.evaluate((player) => (player as HTMLVideoElement).paused)).toBe(true);
  });
}

test('a film whose address comes late does not start behind another page', async ({ client, page }) => {
  await client.open(page, cinema('private-', film, { answers: { get_private_data: { hold: true } } }));
  await openFilm(page);
  // Makes sure that the address was asked for before the page is left. Otherwise there would be no
  // late answer to test.
  await expect.poll(async () => (await client.requests('get_private_data')).length).toBe(1);
  await readMore(page);
  await expect(video(page)).toBeHidden();

  await client.change({ answers: { get_private_data: null } });
  // The film may load behind the other page. It just must not play there.
  await expect.poll(() => hasLoaded(page)).toBe(true);
  expect(await isPaused(page)).toBe(true);
});

test('a film keeps its place when the network returns', async ({ client, page, phone }) => {
  await client.open(page, cinema('private-', film));
  await openFilm(page);
  await expect.poll(() => hasLoaded(page)).toBe(true);
  await video(page).evaluate((player: HTMLVideoElement) => {
    // Paused at 7 seconds, so that both the place and the pause have to outlive the new address.
    player.pause();
    player.currentTime = 7;
  });
  await phone.offline();
  await phone.online();
  await expect.poll(async () => (await client.requests('get_private_data')).length).toBe(2);
  await expect.poll(() => hasLoaded(page)).toBe(true);
  // With 0 digits the place may differ from 7 by less than half a second.
  await expect.poll(() => place(page)).toBeCloseTo(7, 0);
  expect(await isPaused(page)).toBe(true);
});

test('a film that was refused is asked for again when the page is pulled', async ({ client, page }) => {
  await client.open(page, cinema('private-', {}));
  await openFilm(page);
  // The refusal comes with status 200, so it shows in the missing address and not in the status.
  await expect.poll(async () => (await client.requests('get_private_data'))[0]?.status).toBe(200);
  expect(await video(page).evaluate((player: HTMLVideoElement) => player.currentSrc)).toBe('');

  await client.change({ posts: { 900: film } });
  // A pull by hand: 350 pixels down in ten steps, because a gesture is recognised by the moves
  // between press and release.
  await page.mouse.move(200, 400);
  await page.mouse.down();
  await page.mouse.move(200, 750, { steps: 10 });
  await page.mouse.up();
  await expect.poll(() => place(page)).toBeGreaterThan(0);
});

test('the play button opens the film where the client wants it', async ({ client, page, phone }) => {
  // The id `boat_film-1` is taken out of this address and `?rel=0` is dropped, which gives the
  // address below.
  const video_link = 'https://www.youtube.com/embed/boat_film-1?rel=0';
  // The address for frames works in no other place.
  const url = 'https://www.youtube.com/watch?v=boat_film-1';
  await client.open(page, cinema('', { meta: { video_link } }, { options: { browser_tab_enabled: 'YES' } }));
  await openFilm(page);
  await page.getByRole('button', { name: 'Play' }).click();
  await expect.poll(() => phone.calls('InAppBrowser', 'openInWebView').length).toBe(1);
  expect(phone.calls('InAppBrowser', 'openInWebView')[0].options).toMatchObject({
    url,
    options: { showURL: false },
  });

  // The same film and address, but with the option at NO the other plugin opens it.
  await client.open(page, { options: { browser_tab_enabled: 'NO' } });
  await openFilm(page);
  await page.getByRole('button', { name: 'Play' }).click();
  await expect.poll(() => phone.calls('Browser', 'open').length).toBe(1);
  expect(phone.calls('Browser', 'open')[0].options.url).toBe(url);

  // A film without a link gets a message, and no button that would lead nowhere.
  await client.open(page, { posts: { 900: { meta: null } } });
  await openFilm(page);
  await expect(page.getByText('Video link not found')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Play' })).toHaveCount(0);
});

// Naming the `phone` fixture is enough to run as on a phone, though the test never uses it.
test('a film in an article stays there on Android', async ({ client, page, phone: _phone }) => {
  const content = '<iframe src="https://www.youtube.com/embed/boat_film-1" title="The boat"></iframe>';
  await client.open(page, { posts: { 900: { title: 'The boat', content } } }, '/article-detail-1/900');
  await expect(page.getByTitle('The boat')).toHaveAttribute(
    'src',
    'https://www.youtube.com/embed/boat_film-1',
  );
});
