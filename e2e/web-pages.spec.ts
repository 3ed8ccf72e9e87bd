/*
 * Checks when the application hands a web page's address to the phone, and through which plugin.
 * Each test gives the back-end a client's data, mostly a variation of `harbour`, opens the
 * application and reads the plugin calls that `phone` has recorded. InAppBrowser gets the pages
 * that open by themselves or from a list, Browser those opened with the Open button. Openings
 * follow the loading of content, so they are polled for.
 */
import type { ClientChanges } from '../backend/http/test-clients';
import { chooseInMenu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';

/**
 * Reads the record afresh at each call, so `expect.poll` takes it as a function. A stored result
 * would not grow with later openings.
 */
const opened = (phone: Phone) => phone.calls('InAppBrowser', 'openInWebView').map(({ options }) => options);

/** The client app begins with the page of a web page elsewhere. */
const harbour: ClientChanges = {
  app: { home_id: 900, home_template: 'webview-detail-1' },
  posts: {
    900: {
      title: 'The harbour',
      feature_type: 'webview-detail-1',
      meta: { url: 'https://harbour.example/' },
    },
  },
  terms: { 90: { title: 'Neighbours', feature_type: 'webview-list-1', posts: [900] } },
};

test('a web page opens by itself, once, and again at a tap', async ({ client, page, phone }) => {
  await client.open(page, harbour);
  await expect(page.getByRole('heading', { name: 'The harbour' })).toBeVisible();
  await expect(page.locator('ion-title')).toHaveText('Neighbours');
  await expect.poll(() => opened(phone)).toHaveLength(1);
  expect(opened(phone)[0]).toMatchObject({ url: 'https://harbour.example/', options: { showURL: false } });

  // The reader keeps the place there while the network comes and goes.
  await phone.offline();
  // The wait begins before the network returns: begun afterwards, it could miss the response and
  // last until the timeout.
  const loaded = page.waitForResponse(/\/v1\/posts\//);
  await phone.online();
  await loaded;
  await page.getByRole('button', { name: 'Open' }).click();
  await expect.poll(() => phone.calls('Browser', 'open')).toHaveLength(1);
  expect(phone.calls('Browser', 'open')[0].options.url).toBe('https://harbour.example/');
  // Still one: neither the content loaded again after the outage nor the tap, which went to
  // Browser, has added an opening here.
  expect(opened(phone)).toHaveLength(1);
});

test('the installed application asks by https for whatever has an http address', async ({
  baseURL,
  client,
  page,
  phone,
}) => {
  await page.route('https://localhost/**', async (route) => {
    const { pathname, search } = new URL(route.request().url());
    await route.fulfill({ response: await route.fetch({ url: baseURL + pathname + search }) });
  });
  await page.route('https://pictures.example/', (route) => route.fulfill({ body: 'encrypted' }));
  await client.change({
    ...harbour,
    posts: { 900: { ...harbour.posts![900], meta: { url: 'http://harbour.example' } } },
  });
  await page.goto(`https://localhost/?uuid=${client.uuid}`);

  await expect.poll(() => opened(phone)).toHaveLength(1);
  expect(opened(phone)[0].url).toBe('https://harbour.example/');
  const answer = page.evaluate(async () => (await fetch('http://pictures.example')).text());
  expect(await answer).toBe('encrypted');

  // The phone's own browser can open both.
  await page.getByRole('button', { name: 'Open' }).click();
  await expect.poll(() => phone.calls('Browser', 'open')).toHaveLength(1);
  // The scheme stays as the client entered it; only the closing slash is added.
  expect(phone.calls('Browser', 'open')[0].options.url).toBe('http://harbour.example/');
});

test('a web page that could not be seen for want of a network opens when it returns', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, harbour);
  await expect.poll(() => opened(phone)).toHaveLength(1);

  // The count runs on through both starts of the application: one opening with a network, a second
  // without, a third when the network returns.
  await phone.offline();
  await client.open(page);
  await expect.poll(() => opened(phone)).toHaveLength(2);
  await phone.online();
  await expect.poll(() => opened(phone)).toHaveLength(3);
});

test('a web page never opens over another page of the application', async ({ client, page, phone }) => {
  await client.open(page, {
    ...harbour,
    menu: [900],
    terms: { 900: { title: 'The harbour', feature_type: 'webview-detail-1', single_post: 900 } },
    answers: { get_content: { hold: true } },
  });
  // The answer with the content is still held back, so the reader has left the page before it has
  // an address to open.
  await chooseInMenu(page, 'Setting');
  await expect(page.locator('ion-title').last()).toHaveText('Setting');

  // With a clock of its own, the page lives through a second at once, and an opening delayed by a
  // timer would show before the check for none.
  await page.clock.install();
  const loaded = page.waitForResponse(/\/v1\/posts\//);
  await client.change({ answers: { get_content: null } });
  await loaded;
  await page.clock.runFor(1000);
  expect(opened(phone)).toEqual([]);
  await page.goBack();
  await expect.poll(() => opened(phone)).toHaveLength(1);
});

test('the titles of a list open their addresses, and one without an address opens nothing', async ({
  client,
  page,
  phone,
}) => {
  await client.open(page, {
    app: { home_id: 90 },
    posts: {
      900: { title: 'Nowhere', feature_type: 'webview-detail-1' },
      901: {
        title: 'The wind',
        feature_type: 'webview-detail-1',
        meta: { url: ['old', 'https://wind.example/'] },
      },
    },
    terms: { 90: { title: 'Neighbours', feature_type: 'webview-list-1', posts: [900, 901] } },
  });
  // The title without an address is tapped first: had it opened anything, the count or the first
  // record below would differ. Of the two values in the other's `url`, the last is opened.
  await page.getByText('Nowhere').click();
  await page.getByText('The wind').click();
  await expect.poll(() => opened(phone)).toHaveLength(1);
  expect(opened(phone)[0]).toMatchObject({ url: 'https://wind.example/', options: { showURL: false } });
  expect(phone.calls('Browser')).toEqual([]);
});
