import type { Page } from '@playwright/test';
import type { Client } from './fixtures/client';
import { expect, test } from './fixtures/phone';
import { shown } from './fixtures/shown';
import { keepBack } from './fixtures/tamper';

const read = (client: Client, page: Page, content: string) =>
  client.open(page, { posts: { 900: { title: 'The roastery', content } } }, '/article-detail-1/900');

test('tables and pictures are as their authors have seen them', async ({ client, page, phone: _phone }) => {
  const photo = await keepBack(page, '**/pictures/reef.svg');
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
  const shape = async () => {
    const { width, height } = (await page.getByAltText('The reef').boundingBox())!;
    return width / height;
  };
  await page.getByText('Prices until spring').scrollIntoViewIfNeeded();
  await expect(page.getByText('15.000')).toBeInViewport();
  await expect(page.getByText('1 kg')).toBeInViewport();

  await photo.answered;
  expect(await shape()).toBeCloseTo(3 / 2);
  photo.release();
  const hasCome = (picture: HTMLImageElement) => picture.complete && picture.naturalWidth > 0;
  await expect.poll(() => page.getByAltText('The reef').evaluate(hasCome)).toBe(true);
  expect(await shape()).toBeCloseTo(3 / 2);

  const { width } = (await page.getByAltText('The ridge').boundingBox())!;
  expect(width).toBeGreaterThanOrEqual(80);
});

test('links lead to the chapters of their text, and buttons to where they say', async ({
  client,
  page,
  phone: _phone,
}) => {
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
  await expect(shown(page).getByRole('banner')).toBeInViewport({ ratio: 1 });

  await page.getByText('Guest book').click();
  await expect(shown(page).getByRole('heading', { name: 'From the guest book' })).toBeVisible();
});

test('films, sounds and forms have the room that they need', async ({ client, page, phone: _phone }) => {
  const body = '<p style="height: 900px">What would you like?</p><button>Send</button>';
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
  expect(film.width / film.height).toBeCloseTo(9 / 16);
  expect((await page.getByTitle('Waves').boundingBox())!.height).toBe(352);
  await expect(page.getByText('and after it')).toHaveText('Before the drawing and after it');

  const send = page.frameLocator('[title=Order]').getByText('Send');
  await expect(send).toBeVisible();
  await page.getByTitle('Order').hover();
  await page.mouse.wheel(0, 2000);
  await expect(send).toBeInViewport();
});
