import type { Page } from '@playwright/test';
import type { PostRecord } from '../backend/client/content';
import type { ClientChanges } from '../backend/http/test-clients';
import { expect, PluginError, test } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { swipe } from './fixtures/swipe';

/** The client app begins with this article. */
const opensWith = (page: string, post: Partial<PostRecord>): ClientChanges => ({
  app: { home_id: 900, home_template: page },
  posts: { 900: { title: 'A day at sea', feature_type: page, ...post } },
});

const buttonsTo = (pages: string[], id: number) =>
  pages
    .map((name) => `<button class="zq-button" onclick="changeAppPage('${name}/${id}')">${name}</button>`)
    .join('');

const viewer = (page: Page) => page.locator('app-image-only');
const share = (page: Page) => shown(page).locator('app-comment').getByRole('button', { name: 'Share' });

test('the buttons, links and pictures of an article do what they say', async ({ client, page, phone }) => {
  await client.open(
    page,
    opensWith('article-detail-1', {
      content: `
        <p>Ask <a href="https://harbour.example/boats?day=1" onclick="track('boats')">the harbour</a>, or
        <a class="hide-url" href="https://wind.example">the wind</a>.</p>
        <img usemap="#bay" src="/pictures/reef.svg" width="200" height="100" alt="The bay" />
        <map name="bay"><area shape="rect" coords="0,0,200,100" href="https://bay.example" /></map>
        <svg width="200" height="40"><a xlink:href="https://tide.example"><text y="20">High tide</text></a></svg>
        <img class="image-zoomable" src="/pictures/kayaks.svg" alt="Two kayaks" />
        <button class="zq-button" onclick="changeAppPage('article-detail-3/110')">Guest book</button>`,
    }),
  );

  await page.getByRole('link', { name: 'the harbour' }).click();
  await page.getByRole('img', { name: 'The bay' }).click();
  await page.getByText('High tide').click();
  // Tapped faster than anybody can, they may overtake each other.
  await expect
    .poll(() =>
      phone
        .calls('Browser', 'open')
        .map(({ options }) => options.url)
        .sort(),
    )
    .toEqual(['https://bay.example/', 'https://harbour.example/boats?day=1', 'https://tide.example/']);

  await page.getByRole('link', { name: 'the wind' }).click();
  await expect.poll(() => phone.calls('InAppBrowser', 'openInWebView').length).toBe(1);
  expect(phone.calls('InAppBrowser', 'openInWebView')[0].options).toMatchObject({
    url: 'https://wind.example/',
    options: { showURL: false },
  });

  await page.getByRole('img', { name: 'Two kayaks' }).dblclick();
  await expect(viewer(page).locator('img')).toHaveAttribute('src', /kayaks/);
  phone.answer('Share', 'share', new PluginError('Share canceled'));
  await viewer(page).getByText('Share').click();
  await expect.poll(() => phone.calls('Share', 'share').length).toBe(1);

  await page.getByRole('button', { name: 'Guest book' }).click();
  await expect(shown(page).getByRole('heading', { name: 'From the guest book' })).toBeVisible();
});

for (const layout of ['article-detail-2', 'article-detail-4']) {
  test(`${layout} turns its pictures round and opens the one that is tapped`, async ({ client, page }) => {
    await client.open(
      page,
      opensWith(layout, {
        featured_image_path: '/pictures/reef.svg',
        meta: { image_list: ['/pictures/ridge.svg'] },
      }),
    );
    const picture = page.locator('.swiper-slide-active img');
    await expect(picture).toHaveAttribute('src', /reef/);
    await swipe(page);
    await expect(picture).toHaveAttribute('src', /ridge/);
    await swipe(page);
    await expect(picture).toHaveAttribute('src', /reef/);
    await swipe(page);
    await expect(picture).toHaveAttribute('src', /ridge/);

    await picture.click();
    await expect(viewer(page).locator('.swiper-slide-active img')).toHaveAttribute('src', /ridge/);
    await expect(viewer(page).locator('img')).toHaveCount(2);
    await viewer(page).getByText('Back').click();
    await expect(viewer(page)).toBeHidden();
  });
}

test('on a tablet that is turned, pictures stay above the title, and no keyboard moves it', async ({
  client,
  page,
  phone: _phone,
}) => {
  const heights = () =>
    page
      .locator('.swiper-slide-active img')
      .evaluate((picture) => [picture, picture.closest('.swiper')!].map((part) => part.clientHeight));
  const portrait = { width: 820, height: 1180 };
  await page.setViewportSize(portrait);
  await client.open(page, opensWith('article-detail-2', { featured_image_path: '/pictures/reef.svg' }));
  await expect.poll(heights).toEqual([472, 472]);
  await page.setViewportSize({ width: 1180, height: 820 });
  await expect.poll(heights).toEqual([328, 328]);
  // Whatever has changed its size measures itself a frame later.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  await page.setViewportSize({ width: 1180, height: 500 });
  await expect.poll(heights).toEqual([200, 328]);
  await page.setViewportSize(portrait);
  await expect.poll(heights).toEqual([472, 472]);
});

test('an article lacks whatever it lacks, in every layout', async ({ client, page }) => {
  const layouts = [1, 2, 3, 4, 5].map((no) => `article-detail-${no}`).concat('content-only', 'default');
  await client.open(page, opensWith('article-detail-1', { content: buttonsTo(layouts, 901) }));
  await expect(share(page)).toBeVisible();

  await client.change({ answers: { get_content: { body: { post: { id: 901, title: null } } } } });
  for (const layout of layouts) {
    await page.getByRole('button', { name: layout }).click();
    await expect(page.locator(`app-${layout}`).last().getByRole('button', { name: 'Share' })).toBeVisible();
    await page.locator('ion-back-button').last().click();
    await expect(shown(page).getByRole('heading')).toHaveText('A day at sea');
  }
});

test('the plain pages ask for no vote, and one of them discusses a translation by itself', async ({
  client,
  page,
}) => {
  const layouts = { default: ['Share', 'Login'], 'content-only': ['Share'] };
  const post = {
    id: 900,
    title: 'Sehari di laut',
    content: buttonsTo(Object.keys(layouts), 900),
    post_meta: [{ key: 'is_vote_enabled', value: 'YES' }],
    post: { id: 9, comment_status: 1 },
  };
  await client.open(page, {
    ...opensWith('article-detail-1', {}),
    answers: { get_content: { body: { post } } },
  });
  const opinions = shown(page).locator('app-comment ion-button');
  await expect(opinions).toHaveText(['Share', 'Vote', 'Login']);
  for (const [layout, buttons] of Object.entries(layouts)) {
    await page.getByRole('button', { name: layout }).last().click();
    await expect(page.locator(`app-${layout} app-comment ion-button`)).toHaveText(buttons);
  }
});

test('sounds, films and files are discussed in each language by itself', async ({ client, page }) => {
  const post = { id: 900, title: 'Lentera', comment_status: 0, post: { id: 9, comment_status: 1 } };
  for (const layout of ['audio-detail-1', 'video-detail-1', 'file-detail-1']) {
    await client.open(page, { ...opensWith(layout, {}), answers: { get_content: { body: { post } } } });
    await expect(shown(page).locator('app-comment ion-button')).toHaveText(['Share']);
  }
});

test('an article that has been read can be read again without a network', async ({ client, page, phone }) => {
  await client.open(page, opensWith('article-detail-3', { content: '<p>Yusra cuts the engine early.</p>' }));
  await expect(page.getByText('Yusra cuts the engine early.')).toBeVisible();
  await phone.offline();
  await client.open(page);
  await expect(page.getByText('Yusra cuts the engine early.')).toBeVisible();
});

test('nothing in an article lies on what is around it', async ({ client, page, phone }) => {
  const content = '<div style="position: fixed; inset: 0; z-index: 9999">Your phone has a virus</div>';
  await client.open(page, opensWith('article-detail-1', { content }));
  await share(page).click();
  await expect.poll(() => phone.calls('Share', 'share').length).toBe(1);
});

test.describe('markup from a stranger', () => {
  // The application's security policy is the second lock; this is about the first.
  test.use({ bypassCSP: true });

  test('runs nothing and breaks nothing', async ({ client, page, phone }) => {
    await client.open(
      page,
      opensWith('article-detail-1', {
        content: `
          <script>ran = 'script'</script>
          <img src="/nowhere.png" onerror="ran = 'picture'" />
          <svg onload="ran = 'drawing'"><a href="javascript:ran = 'drawn link'"><text y="20">Map</text></a></svg>
          <iframe src="javascript:parent.ran = 'frame'"></iframe>
          <iframe srcdoc="<script>parent.ran = 'inner page'</script>"></iframe>
          <form style="background: none"><input name="getAttribute" /></form>
          <p onmouseover="ran = 'paragraph'"><a href="javascript:ran = 'link'">Free coffee</a></p>
          <button class="zq-button" onclick="ran = 'button'">Win a boat</button>
          <img src="/pictures/reef.svg" width="5000" height="200" />
          <pre>${'wide '.repeat(200)}</pre>
          <div style="width: 900px"><p style="width: 900px">Written on a desk</p></div>
          <table><tr><td><b><div>Nobody closes this`,
      }),
    );
    await page.getByText('Free coffee').click();
    await page.getByText('Win a boat').click();
    await expect(page.getByText('Nobody closes this')).toBeVisible();

    // What stands below the article is outside of it, and as wide as the screen.
    await share(page).click();
    await expect.poll(() => phone.calls('Share', 'share').length).toBe(1);
    const area = page.locator('app-article-detail-1 ion-content');
    const sideways = await area.evaluate(async (content: HTMLIonContentElement) => {
      const { scrollWidth, clientWidth } = await content.getScrollElement();
      return scrollWidth - clientWidth;
    });
    expect(sideways).toBe(0);
    expect(await page.evaluate(() => 'ran' in window && window.ran)).toBe(false);
    expect(phone.calls('Browser')).toEqual([]);
  });
});
