/*
 * Writes markup into the content of a single post, opens that post in the app and measures what
 * the browser makes of it. The checks read boxes, ratios, computed colours and scroll positions
 * instead of the resulting HTML, so the app may rewrite the markup as long as the reader sees the
 * same. Routes, held pictures and themes have to be set up before the post is opened, since they
 * must already be there when the page loads. Pictures and frames carry sizes of their own, from
 * which the expected numbers follow.
 */
import type { Page } from '@playwright/test';
import type { Client } from './fixtures/client';
import { expect, test } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { keepBack } from './fixtures/tamper';

/**
 * The key of the post and the end of the address have to stay the same number, or the page would
 * ask for a post that the back-end was not given.
 */
const read = (client: Client, page: Page, content: string) =>
  client.open(page, { posts: { 900: { title: 'The roastery', content } } }, '/article-detail-1/900');

test('tables and pictures are as their authors have seen them', async ({ client, page, phone: _phone }) => {
  // Held back before the post is opened, so that the layout can be measured while the picture is
  // still missing.
  const photo = await keepBack(page, '**/pictures/reef.svg');
  // The first table claims no width and the second 20 pixels for three rows. The last one sets a
  // picture beside nine sentences that may not wrap, which compete with it for the width.
  await read(
    client,
    page,
    `<table style="table-layout: fixed; width: 0px"><tr><td>Island</td><td>15.000</td></tr></table>
    <table style="height: 20px"><tr><td>250 g</td></tr><tr><td>500 g</td></tr><tr><td>1 kg</td></tr></table>
    <p>Prices until spring</p>
    <img alt="The reef" src="/pictures/reef.svg" style="width: 1200px; height: 800px" />
    <table>
      <tr><td><img alt="The ridge" src="/pictures/ridge.svg" width="200" /></td>
      <td style="white-space: nowrap">${'It is a long way to the ridge. '.repeat(9)}</td></tr>
    </table>`,
  );
  // Width by height: the style asks for 1200 by 800, which is 1.5 at whatever scale the picture is
  // shown.
  const shape = async () => {
    const { width, height } = (await page.getByAltText('The reef').boundingBox())!;
    return width / height;
  };
  await page.getByText('Prices until spring').scrollIntoViewIfNeeded();
  // Both tables stand above the paragraph that was scrolled to, so they have to be on the screen
  // together with it.
  await expect(page.getByText('15.000')).toBeInViewport();
  await expect(page.getByText('1 kg')).toBeInViewport();

  // Measured twice on purpose: here the place of the picture can come from its style alone, and
  // after the release it must not have changed its shape.
  await photo.answered;
  expect(await shape()).toBeCloseTo(3 / 2);
  photo.release();
  // A picture that failed to load counts as complete too, so its natural width has to be looked at
  // as well.
  const hasCome = (picture: HTMLImageElement) => picture.complete && picture.naturalWidth > 0;
  await expect.poll(() => page.getByAltText('The reef').evaluate(hasCome)).toBe(true);
  expect(await shape()).toBeCloseTo(3 / 2);

  const { width } = (await page.getByAltText('The ridge').boundingBox())!;
  expect(width).toBeGreaterThanOrEqual(80);
});

test('lists, boxes and tables of other programs can be read whole', async ({
  client,
  page,
  phone: _phone,
}) => {
  const column = (text: string) => `<td style="width: 50%">${text}</td>`;
  // Four pictures of the default width ask for 800 pixels in one row; the icons further down ask
  // for 24 each.
  const picture = (name: string, width = 200) =>
    `<td><img alt="${name}" src="/pictures/reef.svg" width="${width}" /></td>`;
  await read(
    client,
    page,
    `<p style="text-indent: -18pt"><b>1.</b> &nbsp; Write to us</p>
    <p style="margin-left: -14.2pt"><b>Moved</b> by its editor</p>
    <div style="background: var(--accent, #0d47a1); color: #ffffff"><h2>Harbour sale</h2><blockquote>Good beans</blockquote></div>
    <table border="1" style="width: 100%">
      <tr>${column('Monday to Friday')}${column('9 - 17')}</tr><tr>${column('Sunday')}${column('Closed')}</tr>
    </table>
    <table><tr>${['North', 'East', 'South', 'West'].map((name) => picture(name)).join('')}</tr></table>
    <table><tr>${picture('Icon', 24).repeat(4)}<td>${'Whichever way you like. '.repeat(9)}</td></tr></table>
    <table style="overflow: visible"><tr><td style="white-space: nowrap">${'Ferry, '.repeat(20)}</td>
      <td>Price</td></tr></table>`,
  );
  // The negative indent of 18pt is 24 pixels to the left. A ratio of 1 fails as soon as a part of
  // the number is cut off at the edge.
  await expect(page.getByText('1.', { exact: true })).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Moved', { exact: true })).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Harbour sale')).toHaveCSS('color', 'rgb(255, 255, 255)');
  await expect(page.getByText('Good beans')).toHaveCSS('color', 'rgb(255, 255, 255)');
  // The filter matches outer boxes as well, and the last match in document order is the innermost.
  // Its colour is the fallback in var(): #0d47a1 is 13, 71, 161.
  await expect(page.locator('div', { has: page.getByText('Good beans') }).last()).toHaveCSS(
    'background-color',
    'rgb(13, 71, 161)',
  );

  // The longer name would make its row higher if it wrapped, so equal heights mean that half the
  // table is wide enough for one line.
  const heightOf = async (text: string) =>
    (await page.getByRole('cell', { name: text }).boundingBox())!.height;
  expect(await heightOf('Monday to Friday')).toBe(await heightOf('Sunday'));

  // Scrolling to the last picture must not push the first one out: the whole row has to fit at
  // once.
  await page.getByAltText('West').scrollIntoViewIfNeeded();
  await expect(page.getByAltText('North')).toBeInViewport({ ratio: 1 });
  await expect(page.getByAltText('West')).toBeInViewport({ ratio: 1 });

  expect((await page.getByAltText('Icon').first().boundingBox())!.width).toBe(24);

  // The wheel turns whatever lies under the mouse, so the pointer has to be over the wide table
  // first. 3000 pixels are meant to reach its end, where the price stands.
  await page.getByText('Ferry').hover();
  await page.mouse.wheel(3000, 0);
  await expect(page.getByText('Price')).toBeInViewport({ ratio: 1 });
});

test('black words of documents have the colour of a dark page, and typed lines stay lines', async ({
  client,
  page,
  phone: _phone,
}) => {
  const theme = { page: '#101418', content: '#e8e8e8' };
  const word = (text: string, ground: string) =>
    `<span style="color: #000000; background-color: ${ground}">${text}</span>`;
  // The theme has to be changed before the post is read, as the page takes its colours on opening.
  await client.change({ theme });
  await read(
    client,
    page,
    `<p style="color: black; background: none">${word('Opened', 'transparent')}</p>${word('New', 'yellow')}`,
  );
  // Black on a transparent ground gives way to the content colour, #e8e8e8 or three times 232.
  // Black on yellow stays, since light grey could hardly be read there.
  await expect(page.getByText('Opened')).toHaveCSS('color', 'rgb(232, 232, 232)');
  await expect(page.getByText('New')).toHaveCSS('color', 'rgb(0, 0, 0)');

  await read(client, page, 'Kelombari Bank\n123 456 789');
  // Comparing texts, Playwright takes a new line for a blank.
  expect(await page.getByText('Kelombari Bank').innerText()).toBe('Kelombari Bank\n123 456 789');
});

test('links lead to the chapters of their text, and buttons to where they say', async ({
  client,
  page,
  phone: _phone,
}) => {
  // "#nowhere" has no target and "#100%" ends in a lone percent sign, on which decodeURIComponent
  // throws. The tall paragraph keeps the chapter below the screen until a link leads to it.
  await read(
    client,
    page,
    `<p><a href="#nowhere">Nowhere</a> <a href="#100%">100 %</a> <a href="#method">How it is done</a></p>
    <p style="height: 2000px">Take your time.</p>
    <h2 id="method">Method</h2>
    <a class="zq-button" href="#!" onclick="changeAppPage('article-detail-1/110')">Guest book</a>`,
  );
  await page.getByText('Nowhere').click();
  await page.getByText('100 %').click();
  await expect(page.getByText('Method')).not.toBeInViewport();
  await page.getByText('How it is done').click();
  await expect(page.getByText('Method')).toBeInViewport();
  // A jump that moved the surrounding page along with the text would push the header off the
  // screen.
  await expect(shown(page).getByRole('banner')).toBeInViewport({ ratio: 1 });

  await page.getByText('Guest book').click();
  await expect(shown(page).getByRole('heading', { name: 'From the guest book' })).toBeVisible();
});

test('films, sounds and forms have the room that they need', async ({ client, page, phone: _phone }) => {
  const body = '<p style="height: 900px">What would you like?</p><button>Send</button>';
  // Each frame gets the same document, whose button lies below a paragraph 900 pixels high. The
  // route must exist before the frames are loaded.
  await page.route('https://frames.example', (route) => route.fulfill({ contentType: 'text/html', body }));
  const frame = (title: string, attributes: string, inside = '') =>
    `<iframe title="${title}" src="https://frames.example" ${attributes}>${inside}</iframe>`;
  await read(
    client,
    page,
    `${frame('Boats', 'width="315" height="560"')}
    ${frame('Waves', 'width="100%" height="352"', '<a href="https://waves.example">Waves</a>')}
    <p>Before the drawing <svg>${frame('Drawn', 'width="560" height="315"')}</svg> and after it</p>
    ${frame('Order', 'width="640" height="480" scrolling="no"')}`,
  );
  const film = (await page.getByTitle('Boats').boundingBox())!;
  // 315 by 560 is 9 to 16, so the upright film keeps its shape even if it is made smaller. A width
  // in percent gives no such ratio, and there the height of 352 has to stay as written.
  expect(film.width / film.height).toBeCloseTo(9 / 16);
  expect((await page.getByTitle('Waves').boundingBox())!.height).toBe(352);
  await expect(page.getByText('and after it')).toHaveText('Before the drawing and after it');

  const send = page.frameLocator('[title=Order]').getByText('Send');
  // Being visible says nothing about the viewport; this waits until the frame has its content. The
  // button lies beyond the 480 pixels asked for, and the wheel must reach it although the frame
  // forbids scrolling.
  await expect(send).toBeVisible();
  await page.getByTitle('Order').hover();
  await page.mouse.wheel(0, 2000);
  await expect(send).toBeInViewport();
});
