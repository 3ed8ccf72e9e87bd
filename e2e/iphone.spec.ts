/*
 * Runs the application as on an iPhone and checks what is particular there: the swipe back, what
 * is kept when there is much to store, films as links, the strip behind the clock, choices, and
 * web pages that notices close or open. `client` decides what the server answers, `page` is what
 * the user sees and touches, and `phone` stands for the device: it holds stored records, notes the
 * calls to plugins and sends their events. Both the changes to the client and the noted calls last
 * through a whole test, so later steps count on top of earlier ones.
 */
import { devices, type Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import { alert, closeAlert } from './fixtures/alerts';
import { cartOn, reef } from './fixtures/cart';
import { menu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { signIn } from './fixtures/sign-in';

// The kit draws the iPhone's look for its browser.
test.use({ platform: 'ios', userAgent: devices['iPhone 15'].userAgent });

test('a short list fills the screen, and comes back under the finger', async ({ client, page }) => {
  // Gives the ids 901 to 925, five more than the 20 rows that are expected at first.
  const ids = Array.from({ length: 25 }, (_, index) => 901 + index);
  await client.open(page, {
    app: { home_id: 91 },
    posts: Object.fromEntries(ids.map((id) => [id, { title: `Letter ${id}`, feature_type: 'default' }])),
    terms: { 91: { title: 'Letters', feature_type: 'list-title-post-1', posts: ids } },
  });
  const rows = page.locator('app-list-title-post-1 ion-item');
  await expect(rows).toHaveCount(20);

  await rows.first().click();
  // The focus shows that the article has opened, and the swipe must not begin before that.
  await expect(page.getByRole('banner', { name: 'Letter 901' })).toBeFocused();
  // Playwright's own touchscreen offers just a tap, so the moves of a finger go through the
  // DevTools protocol, which needs Chromium.
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', x: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 400 }] });
  // The finger starts at the left edge, where the swipe back begins. No end of the touch is sent,
  // so the list is measured while the gesture is still going on.
  await touch('touchStart', 5);
  for (const x of [20, 40, 80, 120]) await touch('touchMove', x);
  // The list lies a third of the screen to the left, and moves to its place with the finger.
  await expect.poll(async () => (await rows.first().boundingBox())?.x).toBeLessThan(-50);
});

test('remembers who signs in, however much has been read', async ({ client, page, phone }) => {
  // An earlier version has left so much that nothing else is taken.
  const copies = Array.from({ length: 20 }, (_, at) => `article-list-2_${900 + at}`);
  // Twenty copies of 104,830 letters make 2,096,600 characters. As `é` takes two bytes in UTF-8,
  // that is 4,193,200 bytes, without the keys.
  for (const key of copies) phone.store(key, 'é'.repeat(104_830));
  phone.store('page_copies', copies);
  await client.open(page, {}, '/login-1');
  await signIn(page);
  await closeAlert(page);
  // Opening once more starts the application anew, so the name in the menu has to come from what
  // was stored at sign-in.
  await client.open(page);
  await expect(menu(page)).toContainText('Sanna');
});

/** Takes long to store, but not to draw. */
const long = (length: number) => ({ content: `<!--${'é'.repeat(length)}-->` });
/**
 * Each row gives the words for the test's name, the articles to open one after the other, and the
 * changed posts. The second row opens no article, as its long text comes along with the menu.
 */
const amounts: [string, read: number[], ClientChanges['posts']][] = [
  ['much has been read', [101, 102], { 101: long(500_000), 102: long(500_000) }],
  // This one stands in the menu.
  ['much the client says of itself', [], { 132: long(950_000) }],
];
for (const [amount, read, posts] of amounts) {
  test(`starts without a network, however ${amount}`, async ({ client, page, phone }) => {
    // A page can be on screen before its copy is stored. Without this wait, the network could go,
    // or the next page open, before there is anything to come back to.
    const isKept = (key: string) => expect.poll(() => phone.records.has(key)).toBe(true);
    phone.store('shopping_cart', [reef]);
    await phone.signIn(client);
    await client.open(page, { posts });
    await isKept('personal:501:home-1_1');
    for (const id of read) {
      await client.open(page, {}, `/article-detail-1/${id}`);
      await isKept(`article-detail-1_${id}`);
    }

    await phone.offline();
    await client.open(page);
    await expect(page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' })).toBeVisible();
    for (const text of ['Our story', 'Sanna']) await expect(menu(page)).toContainText(text);
    // The cart was stored before all the long texts, and must not have made room for them.
    expect(cartOn(phone)).toEqual([reef]);
  });
}

test('a film in an article is a link with its picture, and plays elsewhere', async ({
  client,
  page,
  phone,
}) => {
  // The preview picture is answered with one from the test server, so the test doesn't depend on
  // YouTube.
  await page.route('https://i.ytimg.com/vi/boat_film-1/*', async (route) =>
    route.fulfill({ response: await page.request.get('/pictures/harbour.svg') }),
  );
  // Three kinds of frame: one laid over a box that has no height but a padding of 56.25% (9 to
  // 16), one whose address has no scheme but a query, and one that is no film and has to stay a
  // frame.
  const content = `
    <div style="position:relative;padding-top:56.25%;height:0;overflow:hidden">
      <iframe src="https://www.youtube.com/embed/boat_film-1" title="The harbour"
        style="position:absolute;top:0;left:0;width:100%;height:100%"></iframe>
    </div>
    <iframe src="//www.youtube.com/embed/boat_film-1?rel=0" title="The boat"></iframe>
    <iframe src="https://map.example" title="The map"></iframe>`;
  await client.open(page, { posts: { 900: { title: 'The boat', content } } }, '/article-detail-1/900');
  const film = page.getByRole('link', { name: 'The boat' });
  await expect(page.getByTitle('The map')).toBeVisible();
  // The whole link must be in view. If it lost the frame's absolute position, it would come after
  // the padding in a box without height and be cut off.
  await expect(page.getByRole('link', { name: 'The harbour' })).toBeInViewport({ ratio: 1 });
  await film.click();
  // Until the link has been handled there is no first call; the undefined fails the match and is
  // polled again. The id moves from the path into `v`, and `rel=0` is dropped.
  await expect
    .poll(() => phone.calls('Browser', 'open')[0]?.options)
    .toMatchObject({ url: 'https://www.youtube.com/watch?v=boat_film-1' });
});

test('a list of films and a live stream are links by their names', async ({ client, page, phone }) => {
  // The list's id comes once behind another parameter and an escaped `&amp;`, and once without
  // `videoseries` in the path. The stream has a channel instead of an id, and no title, so its
  // link is expected under the name `YouTube`.
  const content = `
    <div style="position:relative;padding-top:56.25%;height:0;overflow:hidden">
      <iframe src="https://www.youtube.com/embed/videoseries?si=TOKEN&amp;list=boats" title="All boats"
        style="position:absolute;top:0;left:0;width:100%;height:100%"></iframe>
    </div>
    <iframe src="https://www.youtube.com/embed?listType=playlist&list=crabs" title="All crabs"></iframe>
    <iframe src="https://www.youtube.com/embed/live_stream?channel=harbour"></iframe>`;
  await client.open(page, { posts: { 900: { title: 'Films', content } } }, '/article-detail-1/900');
  await expect(page.getByRole('link', { name: 'All boats' })).toBeInViewport({ ratio: 1 });
  for (const [name, url] of [
    ['All boats', 'https://www.youtube.com/playlist?list=boats'],
    ['All crabs', 'https://www.youtube.com/playlist?list=crabs'],
    ['YouTube', 'https://www.youtube.com/channel/harbour/live'],
  ]) {
    await page.getByRole('link', { name }).click();
    // The calls add up over the loop, so the newest one is compared.
    await expect.poll(() => phone.calls('Browser', 'open').at(-1)?.options.url).toBe(url);
  }
});

/** The colours of the page where the phone shows its clock and battery. */
async function behindClock(page: Page): Promise<string[]> {
  // With the scale `css`, one pixel of the picture is one CSS pixel, whatever the density of the
  // screen.
  const clip = { x: 0, y: 0, width: 390, height: 47 };
  const picture = (await page.screenshot({ clip, scale: 'css' })).toString('base64');
  // The picture is decoded in the page, where there is a canvas. It travels as base64 because
  // arguments of `evaluate` have to be serializable.
  return page.evaluate(async (data) => {
    const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob());
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    canvas.drawImage(image, 0, 0);
    const bytes = [...canvas.getImageData(0, 0, image.width, image.height).data];
    // Each pixel has four bytes, and every fourth index starts one: index 4 gives bytes 4 to 6 and
    // leaves out the opacity in byte 7. The set keeps each colour once, so a strip of a single
    // colour comes out as a single entry.
    return [...new Set(bytes.flatMap((_, at) => (at % 4 ? [] : [bytes.slice(at, at + 3).join()])))];
  }, picture);
}

test('clock and battery stand white on a dark strip, whatever is open', async ({ client, page, phone }) => {
  const expectReadable = async () => {
    // Exactly one colour may be left, so anything that reaches into the strip fails. It is polled
    // because sheets, alerts and menus slide or fade in.
    await expect.poll(() => behindClock(page)).toEqual(['23,21,20']);
    // In Capacitor, `DARK` means light letters for a dark background.
    expect(phone.statusBarStyle).toBe('DARK');
  };
  await phone.signIn(client);
  await phone.reachUnderStatusBar(page);
  // With a white header, white letters would be lost if the strip took the header's colour. The
  // theme stays for the article opened further down.
  await client.open(page, { theme: { header_background: '#ffffff' } }, '/user-profile');
  await page.getByRole('button', { name: 'Upload Image' }).click();
  await expectReadable();
  await page.getByRole('button', { name: 'Take Photo' }).click();
  await expect(alert(page)).toContainText('Successfully saved pictured!');
  await expectReadable();
  await closeAlert(page);
  await page.locator('ion-menu-button').last().click();
  await page.locator('ion-menu.show-menu').waitFor();
  await expectReadable();

  await client.open(page, {}, '/article-detail-1/101');
  await page.locator('app-viewer-picture img').click();
  await expect(page.locator('app-image-only')).toBeVisible();
  await expectReadable();
});

for (const [list, first] of [
  ['/takeaway-address', 'The roastery'],
  ['/vendor-category-list', 'Coffee'],
]) {
  test(`${list} shows that there is something to choose`, async ({ client, page }) => {
    await client.open(page, {}, list);
    const choice = page.locator('ion-radio', { hasText: first });
    // Ionic's radio for iOS draws a tick when chosen and nothing otherwise. The border is what
    // makes a choice visible before one is made.
    await expect(choice).not.toHaveClass(/radio-checked/);
    await expect(choice.locator('.radio-icon')).not.toHaveCSS('border-top-width', '0px');
  });
}

test('a tap into the quantity of a product leaves the page its size', async ({ client, page }) => {
  await client.open(page, {}, '/product-detail-1/301');
  // Around smaller letters, an iPhone enlarges the page.
  await expect(page.locator('app-quantity-stepper input')).toHaveCSS('font-size', '16px');
});

test('a list of choices shows that there are more below', async ({ client, page }) => {
  // The options are one string with semicolons, `Pier 1;Pier 2;…;Pier 12`, and the fields
  // themselves are passed as JSON text.
  const additional_option = Array.from({ length: 12 }, (_, index) => `Pier ${index + 1}`).join(';');
  const fields = [{ field_key: 'pier', field_name: 'Your pier', type: 'radio', additional_option }];
  await client.open(
    page,
    { posts: { 900: { title: 'Ask us', meta: { custom_form_fields: JSON.stringify(fields) } } } },
    '/form-1/900',
  );
  await page.locator('ion-select').click();
  const choice = (name: string) => alert(page).getByRole('radio', { name, exact: true });
  await expect(choice('Pier 7')).toBeInViewport({ ratio: 1 });
  // Between 30% and 90% of the eighth choice may be seen. Being cut by the edge, it tells that the
  // list goes on; a list that ended neatly after the seventh would not.
  await expect(choice('Pier 8')).toBeInViewport({ ratio: 0.3 });
  await expect(choice('Pier 8')).not.toBeInViewport({ ratio: 0.9 });
});

test('a tapped notice closes the web page that a link has opened, and no payment', async ({
  client,
  page,
  phone,
}) => {
  const content = `<a href="https://boats.example">Boats</a> <a href="https://crabs.example" class="hide-url">Crabs</a>`;
  // Each call gets an id of its own, so that it counts as a new notice.
  const tapNotice = (id: string) =>
    phone.emit('PushNotifications', 'pushNotificationActionPerformed', {
      notification: { id, data: { target: 'setting' } },
    });
  // Gives the number of closings for each plugin, `Browser` first: `[1, 0]` means that the browser
  // was closed once and the in-app browser not yet.
  const closed = () => ['Browser', 'InAppBrowser'].map((plugin) => phone.calls(plugin, 'close').length);
  await client.change({ posts: { 900: { title: 'Animals', content } } });
  await client.changeOrder(716, { body: { payment_type: 'stripe_payment' } });
  await phone.signIn(client);
  for (const [index, [name, plugin, method]] of [
    ['Boats', 'Browser', 'open'],
    ['Crabs', 'InAppBrowser', 'openInWebView'],
  ].entries()) {
    await client.open(page, {}, '/article-detail-1/900');
    await page.getByRole('link', { name }).click();
    await expect.poll(() => phone.calls(plugin, method)).toHaveLength(1);
    await tapNotice(name);
    await expect(page).toHaveURL(/setting/);
    // The counts run on through the loop. After the first round just the browser has been closed,
    // after the second each of them once.
    await expect.poll(closed).toEqual(index ? [1, 1] : [1, 0]);
  }

  await client.open(page, {}, '/transaction-detail/716');
  await page.getByRole('button', { name: 'Continue Payment' }).click();
  // The first of the two calls was for the boats, the second is the payment.
  await expect.poll(() => phone.calls('Browser', 'open')).toHaveLength(2);
  await tapNotice('paying');
  await expect(page).toHaveURL(/setting/);
  // A poll for unchanged counts would pass at once, so a late closing is given half a second to
  // show.
  await page.waitForTimeout(500);
  expect(closed()).toEqual([1, 1]);
});

test('a notice that names a web page shows it once the one before is closed', async ({
  client,
  page,
  phone,
}) => {
  // An iPhone shows nothing new while something slides away.
  let isFree = false;
  // Closing takes 400 ms, and `isFree` turns true at its end. A page that opened without waiting
  // for this would add false to `shown`.
  phone.answer('Browser', 'close', async () => {
    await page.waitForTimeout(400);
    isFree = true;
  });
  const shown: boolean[] = [];
  phone.answer('InAppBrowser', 'openInWebView', () => shown.push(isFree));
  const posts = {
    900: { title: 'Animals', content: '<a href="https://boats.example">Boats</a>' },
    901: { title: 'The shop', feature_type: 'webview-detail-1', meta: { url: 'https://shop.example' } },
  };
  await client.open(page, { posts }, '/article-detail-1/900');
  await page.getByRole('link', { name: 'Boats' }).click();
  // The first page has to be open before the notice comes, or there would be nothing to close.
  await expect.poll(() => phone.calls('Browser', 'open')).toHaveLength(1);
  const notification = { id: 'shop', data: { target: 'webview-detail-1/901' } };
  await phone.emit('PushNotifications', 'pushNotificationActionPerformed', { notification });
  // One entry, and a true one: the shop was opened once, after the closing was over.
  await expect.poll(() => shown).toEqual([true]);

  // Another notice for what is on screen leaves it there.
  await phone.emit('PushNotifications', 'pushNotificationActionPerformed', {
    notification: { ...notification, id: 'shop again' },
  });
  // Gives a wrong closing time to happen before its absence is checked.
  await page.waitForTimeout(500);
  expect(phone.calls('InAppBrowser', 'close')).toEqual([]);
});
