/*
 * Opens picture galleries in their various layouts and checks where a tap leads, when further
 * pages are fetched and which images are loaded. The gallery helper describes 35 pictures under
 * one term, and most tests reach the full-screen viewer from there. Layouts with everything in
 * view are tapped directly, while the two swiped ones are driven with the network switched off and
 * on.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { expect, test } from './fixtures/phone';
import { swipe } from './fixtures/swipe';

/**
 * The ids run from 901 to 935, so the picture with index 2 is 'Picture 3' with id 903.
 */
const ids = Array.from({ length: 35 }, (_, index) => 901 + index);

/** A client app that begins with 35 pictures, ten a page. */
function gallery(feature_type: string, opensIn = 'gallery-detail-2'): ClientChanges {
  // Pairs of id and post, ready for Object.fromEntries. The number in the query gives each picture
  // an address of its own, though all use the same file.
  const posts = ids.map((id, index) => [
    id,
    {
      title: `Picture ${index + 1}`,
      feature_type: opensIn,
      featured_image_path: `/pictures/reef.svg?no=${index + 1}`,
      content: `<p>Story ${index + 1}</p>`,
    },
  ]);
  return {
    app: { home_id: 91 },
    posts: Object.fromEntries(posts) as ClientChanges['posts'],
    terms: { 91: { title: 'Holidays', feature_type, posts: ids } },
  };
}

const viewer = (page: Page) => page.locator('app-image-only');

for (const layout of [1, 2, 3, 5, 7, 8, 9, 10].map((no) => `gallery-list-${no}`)) {
  test(`${layout} opens a picture in its page or else in the viewer`, async ({ client, page }) => {
    await client.open(page, gallery(layout));
    // The layouts build their entries from cards, items or plain buttons, and this locator covers
    // all three. nth counts from zero, so 2 is the third picture.
    const third = page.locator(`app-${layout}`).locator('ion-card, ion-item, .tiles button').nth(2);
    await third.click();
    await expect(viewer(page).locator('.swiper-slide-active')).toContainText('Picture 3');
    await viewer(page).getByText('Back').click();
    await expect(viewer(page)).toBeHidden();

    // What the list says of its pictures goes before what they say themselves.
    await client.change({ terms: { 91: { post_template_name: 'gallery-detail-1' } } });
    await client.open(page);
    await third.click();
    // The word boundary keeps a longer id such as 9031 from matching.
    await expect(page).toHaveURL(/gallery-detail-1\/903\b/);
    await expect(page.getByText('Story 3')).toBeVisible();
  });
}

for (const layout of ['gallery-list-4', 'gallery-list-6']) {
  test(`${layout} has the next pictures ready before the last one is reached`, async ({
    client,
    page,
    phone,
  }) => {
    const present = page.locator(`app-${layout} .swiper-slide-active button`);
    await client.open(page, gallery(layout));
    await expect(present).toHaveAccessibleName('Picture 1');
    await expect(page.locator(`app-${layout} .swiper-slide`)).toHaveCount(10);

    // Offline, the second page can't arrive while the user swipes to picture 7 of 10. Once the
    // network is back, 20 slides must appear without another swipe, three pictures before the end.
    await phone.offline();
    for (let no = 2; no <= 7; no++) {
      await swipe(page);
      await expect(present).toHaveAccessibleName(`Picture ${no}`);
    }
    await phone.online();
    await expect(page.locator(`app-${layout} .swiper-slide`)).toHaveCount(20);

    await present.click();
    await expect(viewer(page).locator('.swiper-slide-active')).toContainText('Picture 7');
    // The viewer takes over all pictures loaded so far, not just the first ten.
    await expect(viewer(page).locator('.swiper-slide')).toHaveCount(20);
  });
}

test('pictures are loaded when they come near', async ({ client, page }) => {
  // A set counts each address once, however often it is requested. The listener is attached before
  // the app opens, so that no early request is missed.
  const loaded = new Set<string>();
  page.on('request', (request) => {
    if (request.url().includes('reef.svg?no=')) loaded.add(request.url());
  });
  const term_posts = Array.from({ length: 600 }, (_, index) => ({
    id: index + 1,
    title: 'Far away',
    featured_image_path: `/pictures/reef.svg?no=${index + 1}`,
  }));
  // The fixed answer delivers 600 pictures at once, so the number of loaded images depends on
  // scrolling and not on paging.
  await client.open(page, {
    ...gallery('gallery-list-7'),
    answers: { get_content: { body: { term: { id: 91, title: 'Holidays' }, term_posts } } },
  });
  const tiles = page.locator('.tiles button');
  await expect(tiles).toHaveCount(600);
  await expect.poll(() => loaded.size).toBeGreaterThan(10);

  await tiles.last().scrollIntoViewIfNeeded();
  await expect.poll(() => [...loaded].some((address) => address.endsWith('no=600'))).toBe(true);
  await tiles.last().click();
  await expect(viewer(page).locator('.swiper-slide-active img')).toHaveJSProperty('complete', true);
  // Even after a jump to the last tile and opening the viewer there, fewer than 200 of the 600
  // pictures may have been requested.
  expect(loaded.size).toBeLessThan(200);
});

for (const layout of ['gallery-detail-1', 'gallery-detail-2']) {
  test(`${layout} opens its picture, also one that is lost`, async ({ client, page }) => {
    await client.open(page, {
      app: { home_id: 900, home_template: layout },
      posts: { 900: { title: 'The reef', feature_type: layout, featured_image_path: '/pictures/lost.svg' } },
    });
    const picture = page.locator(`app-${layout} app-viewer-picture`);
    // The picture can't be loaded, so the placeholder takes its place. It must still open the
    // viewer, with one slide.
    await expect(picture.locator('img')).toHaveAttribute('src', /no-image/);
    await picture.click();
    await expect(viewer(page).locator('.swiper-slide')).toHaveCount(1);
  });
}
