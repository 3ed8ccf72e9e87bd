/**
 * How fast the production build is on a slow phone: `npm run bench`. Figures are printed as they are and,
 * where it makes sense, as a ratio to an empty page of the kit measured in the same run: the ratios can be
 * compared from machine to machine.
 */
import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';
import { startBackend } from '../backend/server';
import { Client } from '../e2e/fixtures/client';
import { Phone } from '../e2e/fixtures/phone';
import config from '../playwright.config';

/**
 * The real build and the empty one are served side by side, each on a port of its own, so that
 * both are measured in the same run.
 */
const APP_PORT = 8120;
const EMPTY_PORT = 8121;
/** A middling phone on a middling mobile network. */
const SLOWER_PROCESSOR = 4;
/**
 * Latency is in milliseconds and throughput in bytes per second, so 200,000 is 1.6 megabits per
 * second downwards.
 */
const NETWORK = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 90_000 };
/** Milliseconds that somebody looks at a page before the next tap */
const LOOK = 5000;
/**
 * Pages that are left stay in the outlet, hidden, so only the title of a page in view may match.
 */
const title = 'ion-router-outlet > .ion-page:not(.ion-page-hidden) ion-title';

/**
 * Measures one thing after another, as measurements at the same time would compete for the
 * processor. The empty page comes first because its time and bytes are the yardstick for later
 * ratios.
 */
async function main(): Promise<void> {
  const servers = await Promise.all([
    startBackend({ port: APP_PORT, www: 'www', testClients: true }),
    startBackend({ port: EMPTY_PORT, www: '.angular/empty/browser' }),
  ]);
  const browser = await chromium.launch(config.use?.launchOptions);
  try {
    const empty = await firstPage(browser, `http://localhost:${EMPTY_PORT}/`, 'Empty');
    const app = await firstPage(browser, `http://localhost:${APP_PORT}/`, 'Kelombari');
    print('first page, downloaded', `${Math.round(app.bytes / 1000)} kB`, app.bytes / empty.bytes);
    print('first page, shown after', `${Math.round(app.time)} ms`, app.time / empty.time);

    const taps = await tapToContent(browser);
    print('from tap to a list', `${Math.round(taps.list)} ms`);
    print('from tap to an article', `${Math.round(taps.article)} ms`);
    const shop = await tapsInShop(browser);
    print('from tap to a product', `${Math.round(shop.product)} ms`, shop.product / empty.time);
    print('from tap to a cart with 30 lines', `${Math.round(shop.cart)} ms`, shop.cart / empty.time);
    print('longest pause, drawing that cart', `${Math.round(shop.pause)} ms`);
    const addresses = await tapToAddresses(browser);
    print('from tap to 100 addresses', `${Math.round(addresses)} ms`, addresses / empty.time);
    print('longest pause, scrolling 500 entries', `${Math.round(await longestPause(browser))} ms`);

    // This launches a browser of its own with other flags, so its figures don't depend on what was
    // opened before.
    const [afterFive, afterFifty] = await memoryOfArticles();
    print(
      'memory after 50 articles',
      `${(afterFifty / 1e6).toFixed(1)} MB`,
      afterFifty / afterFive,
      'after 5',
    );
  } finally {
    // Runs after a failed measurement too; servers left listening would keep the process alive and
    // the ports taken.
    await browser.close();
    servers.forEach((server) => server.close());
  }
}

/**
 * Without a ratio only the figure is printed. A ratio of 1.5 appears as "1.50 x the empty page",
 * unless another yardstick is named.
 */
function print(what: string, figure: string, ratio?: number, yardstick = 'the empty page'): void {
  console.info(
    `${what.padEnd(40)}${figure.padStart(9)}${ratio ? `   ${ratio.toFixed(2)} x ${yardstick}` : ''}`,
  );
}

/** A page on the slow phone, and what it has downloaded. */
async function slowPhone(browser: Browser): Promise<{ page: Page; phone: CDPSession; bytes: () => number }> {
  // Each context starts with an empty cache and storage, so no measurement gains from the
  // downloads of an earlier one. Callers close it through the page.
  const context = await browser.newContext({
    baseURL: `http://localhost:${APP_PORT}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  const phone = await context.newCDPSession(page);
  let bytes = 0;
  // The encoded length is what came over the network, compressed where the server compresses. It
  // is added when a request finishes, so one still under way isn't counted.
  phone.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  // The events counted above are sent only once the Network domain is enabled, which has to happen
  // before the caller opens an address.
  await phone.send('Network.enable');
  await phone.send('Network.emulateNetworkConditions', NETWORK);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_PROCESSOR });
  return { page, phone, bytes: () => bytes };
}

async function firstPage(browser: Browser, address: string, text: string) {
  const { page, bytes } = await slowPhone(browser);
  const start = performance.now();
  // Returns as soon as the answer begins to arrive, so that the wait for the title sets the end of
  // the measurement and not the load event.
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(title, { hasText: text }).waitFor();
  // Bytes are read at the moment the title shows; whatever finishes downloading later is left out.
  const figures = { time: performance.now() - start, bytes: bytes() };
  await page.context().close();
  return figures;
}

async function tapToContent(browser: Browser) {
  const { page } = await slowPhone(browser);
  await page.goto(`http://localhost:${APP_PORT}/`);
  // The end is the first row, not the whole list: the time is that until somebody sees content.
  const list = await timed(page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }), () =>
    page.locator('app-article-row').first().waitFor(),
  );
  // Waits for the last paragraph found, so the text of the article has to be there and not just
  // its title.
  const article = await timed(page.locator('app-article-row ion-item').first(), () =>
    page.locator('app-rich-text p').last().waitFor(),
  );
  await page.context().close();
  return { list, article };
}

/** The slow phone of somebody who is signed in. */
async function slowMember(browser: Browser) {
  const { page } = await slowPhone(browser);
  const context = page.context();
  const client = new Client(context.request, context);
  const phone = new Phone(context, 'android');
  // What runs this file gives functions their names by a helper, which those that travel into the page miss.
  await context.addInitScript('globalThis.__name = (named) => named');
  await phone.plugIn();
  await phone.signIn(client);
  return { page, client, phone };
}

/** Somebody who has filled a cart earlier opens a product, and then the cart. */
async function tapsInShop(browser: Browser) {
  const { page, client, phone } = await slowMember(browser);
  const things = { price: '95000', qty: 1, stock: 20, image: '/pictures/mug.svg', quantityVisible: 'YES' };
  // Thirty lines with different ids, so that they remain separate lines. They are stored before
  // the app is opened below.
  phone.store(
    'shopping_cart',
    Array.from({ length: 30 }, (_, index) => ({ ...things, id: 4000 + index, title: `Mug ${index + 1}` })),
  );
  await client.open(page);
  await page.locator('app-home-1 ion-item', { hasText: 'Coffee shelf' }).tap();
  await page.locator('app-product-row').first().waitFor();
  // The pause lets work left over from opening the list settle, which would otherwise be added to
  // the time of the next tap.
  await page.waitForTimeout(LOOK);
  const product = await timed(page.locator('app-product-row h2').first(), () =>
    page.locator('app-product-screen h1, app-product-screen h2').first().waitFor(),
  );
  await page.waitForTimeout(LOOK);
  // Watching starts only now, so that pauses from drawing the product aren't counted. The list
  // hangs on the window because a later call into the page reads it. It begins with 0, since the
  // maximum of an empty list would be -Infinity. Browsers report tasks as long from 50 ms, so 0
  // means that none took that long.
  await page.evaluate(() => {
    const pauses = Object.assign(window, { pauses: [0] }).pauses;
    new PerformanceObserver((list) =>
      pauses.push(...list.getEntries().map(({ duration }) => duration)),
    ).observe({ type: 'longtask' });
  });
  const cart = await timed(page.getByLabel('Shopping cart').last(), () =>
    page.locator('app-cart-line').first().waitFor(),
  );
  // The time above ends at the first line. The footer and another wait let the rest of the cart be
  // drawn, so that its long tasks are recorded too.
  await page.locator('app-cart-footer').waitFor();
  await page.waitForTimeout(LOOK);
  const pause = await page.evaluate(() => Math.max(...(window as unknown as { pauses: number[] }).pauses));
  await page.context().close();
  return { product, cart, pause };
}

/** Somebody who sends goods to their own customers opens the address book. */
async function tapToAddresses(browser: Browser): Promise<number> {
  const { page, client } = await slowMember(browser);
  const company_user_addresses = Array.from({ length: 100 }, (_, index) => ({
    id: 9000 + index,
    type: 'shipping',
    name: `Customer ${index + 1}`,
    address: `Harbour Road ${index + 1}`,
    children: [{ type: 'billing', name: `Customer ${index + 1}` }],
  }));
  // Gives the app these 100 addresses as the answer to get_address_list.
  const answers = { get_address_list: { body: { company_user_addresses } } };
  await client.open(page, { answers }, '/user-profile');
  const entry = page.getByText('Address List', { exact: true }).last();
  // The entry has to be there before the wait begins, or part of it would be spent on loading the
  // page.
  await entry.waitFor();
  await page.waitForTimeout(LOOK);
  const time = await timed(entry, () => page.locator('app-address-card').first().waitFor());
  await page.context().close();
  return time;
}

/**
 * Waits for the target before starting the clock, so that its loading isn't measured. The time
 * does include the checks that Playwright makes before it taps.
 */
async function timed(target: ReturnType<Page['locator']>, until: () => Promise<void>): Promise<number> {
  await target.waitFor();
  const start = performance.now();
  await target.tap();
  await until();
  return performance.now() - start;
}

/** The longest time without a new picture on screen while the finger moves through the list. */
async function longestPause(browser: Browser): Promise<number> {
  const { page } = await slowPhone(browser);
  // The number after the question mark gives each picture an address of its own, so that one
  // cached picture can't serve all the rows.
  const posts = Array.from({ length: 500 }, (_, index) => ({
    id: 90_000 + index,
    title: `Entry ${index + 1}`,
    published_date: '5 March 2025',
    summary: 'What happened on the island on this day, in a line or two.',
    // As photographs, it is decoded beside the page. The demo's drawings would be measured, too.
    featured_image_path: `http://localhost:${APP_PORT}/assets/zamrin/no-image.png?${index}`,
    feature_type: 'article-detail-1',
  }));
  // The whole list comes in one answer and has_next is false, so scrolling measures drawing and
  // not the fetching of further pages.
  const body = {
    term: { id: 11, title: 'Long list', feature_type: 'article-list-2' },
    term_posts: posts,
    has_next: false,
  };
  await page.goto(`http://localhost:${APP_PORT}/`);
  await page.locator('app-home-1 ion-item').first().waitFor();
  // The route has to be in place before the tap that asks for the list. The star at the end lets
  // it match with a query as well.
  await page.route('**/v1/lists/11*', (route) => route.fulfill({ json: body }));
  await page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }).tap();
  await page.getByText('Entry 1', { exact: true }).waitFor();
  await page.waitForTimeout(LOOK);

  const pause = await page.evaluate(async () => {
    // Runs inside the page. Several such lists may be in the document, and the last is taken; the
    // element that scrolls is inside ion-content and is handed out by a promise.
    const contents = document.querySelectorAll<HTMLIonContentElement>('app-article-list-2 ion-content');
    const list = await contents[contents.length - 1].getScrollElement();
    let longest = 0;
    let last = performance.now();
    // Moves 120 pixels per frame, 36,000 in all unless the list ends sooner. At 60 pictures a
    // second a smooth run has gaps of about 17 ms, and one missed picture makes a gap of about 33.
    for (let frame = 0; frame < 300; frame++) {
      list.scrollTop += 120;
      const now = await new Promise<number>((done) => requestAnimationFrame(done));
      // The first gap is skipped, as it starts at an arbitrary moment between two frames.
      if (frame > 0) longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });
  await page.context().close();
  return pause;
}

/**
 * The memory in use after opening and closing five articles, and after fifty. The browser compiles what
 * runs often, which takes memory too, but is no business of ours: here it only interprets.
 */
async function memoryOfArticles(): Promise<[number, number]> {
  const options = config.use?.launchOptions;
  // Arguments from the configuration are kept and the flags added to them. They turn off the
  // compilers, so that compiled code doesn't look like memory that articles leave behind.
  const args = [...(options?.args ?? []), '--js-flags=--no-opt --no-maglev --no-sparkplug'];
  const browser = await chromium.launch({ ...options, args });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await page.goto(`http://localhost:${APP_PORT}/`);
  await page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }).tap();

  async function read(articles: number): Promise<number> {
    for (let count = 0; count < articles; count++) {
      const row = page.locator('app-article-row ion-item');
      // Takes the first three rows in turn, so fifty visits open the same three articles
      // repeatedly. Growth then comes from opening and closing, not from ever more content.
      await row.nth(count % 3).tap();
      await page.locator('app-rich-text p').last().waitFor();
      await page.locator('ion-router-outlet > .ion-page:not(.ion-page-hidden) ion-back-button').last().tap();
      await page.locator('app-rich-text p').first().waitFor({ state: 'visible' });
      // Home and list are the first two pages in the outlet and the article is the third. It has
      // to be out of the document before the next round, or its memory would still be in use when
      // the heap is read.
      await page.locator('ion-router-outlet > .ion-page').nth(2).waitFor({ state: 'detached' });
    }
    // Garbage is collected first, so that the figure holds what is still referenced and not what
    // merely awaits collection.
    await devtools.send('HeapProfiler.collectGarbage');
    return (await devtools.send('Runtime.getHeapUsage')).usedSize;
  }
  // The two run in this order on the same page, so the second figure comes after 5 + 45 = 50
  // articles. The first five serve as a warm-up: what is loaded once is already in the yardstick.
  const figures: [number, number] = [await read(5), await read(45)];
  await browser.close();
  return figures;
}

// A failed measurement rejects here, which ends the run with an error.
await main();
