import type { Page } from '@playwright/test';
import { alert } from './fixtures/alerts';
import { expect, type Client } from './fixtures/client';
import { PluginError, test, type Phone } from './fixtures/phone';

const button = (page: Page, name: string) =>
  page.locator('ion-router-outlet > :not(.ion-page-hidden) ion-button', { hasText: name });
const bar = (page: Page) => page.locator('ion-header ion-progress-bar');
const opened = (phone: Phone) => phone.calls('FileOpener', 'open').map(({ options }) => options);
const downloads = (phone: Phone) => phone.calls('Filesystem', 'downloadFile').length;

const [sounds, papers, cards] = [220, 221, 222];

/** Opens a post from its list, with which the application starts. */
async function read(client: Client, page: Page, home_id: number, post: string): Promise<void> {
  await client.open(page, { app: { home_id } });
  await page.locator('.zq-page-list').getByText(post, { exact: true }).click();
}

async function close(page: Page, text: string): Promise<void> {
  await expect(alert(page)).toContainText(text);
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await expect(alert(page)).toHaveCount(0);
}

test('a sound is downloaded when it is first opened, and again when that is asked for', async ({
  client,
  page,
  phone,
}) => {
  await read(client, page, sounds, 'Lantern waltz');
  await button(page, 'Play').click();
  await close(page, 'Download Complete');
  await expect(bar(page)).toHaveCount(0);

  await button(page, 'Play').click();
  await expect.poll(() => opened(phone)).toHaveLength(2);
  await expect(alert(page)).toHaveCount(0);
  expect(downloads(phone)).toBe(1);

  for (const count of [2, 3]) {
    await button(page, 'Download').click();
    await close(page, 'Download Complete');
    expect(downloads(phone)).toBe(count);
  }
  const sound = { filePath: expect.stringMatching(/lantern-waltz\.mp3$/), contentType: 'audio/mpeg' };
  expect(opened(phone)).toEqual([sound, sound, sound, sound]);
});

test('while a file arrives, the page shows how much of it is there', async ({ client, page, phone }) => {
  let finish = () => {};
  phone.answer('Filesystem', 'downloadFile', async ({ url }: { url: string }) => {
    await phone.emit('Filesystem', 'progress', { url, bytes: 30, contentLength: 100 });
    await new Promise<void>((resolve) => (finish = resolve));
    throw new PluginError('The connection broke off');
  });
  await read(client, page, papers, 'Timetable for the fridge');
  await button(page, 'Open').click();
  await expect(page.locator('ion-loading')).toContainText('Downloading...');
  await expect(bar(page)).toHaveJSProperty('value', 0.3);

  finish();
  await close(page, 'Download File Failed. Please Check Your Internet Connection and Try Again');
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(bar(page)).toHaveCount(0);
});

const failures: [string, string, string][] = [
  ['the phone is full', 'Filesystem', 'rename'],
  ['no application reads the file', 'FileOpener', 'open'],
];
for (const [what, plugin, method] of failures) {
  test(`when ${what}, nobody says that it worked`, async ({ client, page, phone }) => {
    phone.answer(plugin, method, new PluginError('Refused by the test'));
    await read(client, page, cards, 'Cold brew');
    await button(page, 'Open PDF').click();
    await close(page, 'Download File Failed');
  });
}

test('each file is opened as what it is', async ({ client, page, phone }) => {
  const files: [string, string][] = [
    ['times.pdf', 'application/pdf'],
    ['packing-list.txt', 'text/plain'],
    // The phone knows more kinds of files than the back-end.
    ['boat & bicycle.gpx', ''],
  ];
  for (const [file, contentType] of files) {
    phone.answer('Filesystem', 'stat', { type: 'file' });
    const answer = { post: { id: 2150, title: file, post_meta: [{ key: 'file', value: file }] } };
    const mime_type = file.endsWith('.txt') ? 'text/plain' : undefined;
    await client.open(page, {
      answers: { get_content: { body: { ...answer, mime_type } } },
      app: { home_id: 2150, home_template: 'file-detail-1' },
    });
    await button(page, 'Open').click();
    await expect.poll(() => opened(phone).at(-1)).toMatchObject({ contentType });
    expect(String(opened(phone).at(-1)?.['filePath'])).toContain(file);
  }
});

test('a preview in a browser keeps no files', async ({ client, page }) => {
  await read(client, page, papers, 'Timetable for the fridge');
  for (const name of ['Open', 'Download']) {
    await button(page, name).click();
    await close(page, 'Feature Preview Unavailable');
  }
});

test('a sound plays on its page, and stops when the reader leaves', async ({ client, page }) => {
  await read(client, page, sounds, 'Five bells');
  const player = page.locator('app-sound-player');
  const sound = player.locator('audio');
  await expect(player).toContainText('0:00 / 0:24');
  await player.getByRole('slider').fill('20');
  await expect(player).toContainText('0:20 /');
  await player.getByRole('button', { name: 'Play' }).click();
  await expect(sound).toHaveJSProperty('paused', false);

  const element = await sound.elementHandle();
  await page.goBack();
  await expect.poll(() => element?.evaluate((audio: HTMLAudioElement) => audio.paused)).toBe(true);
});

test('a sound that got lost is fetched again by whoever wants to hear it', async ({ client, page }) => {
  await page.route(/get-file/, (route) => route.abort());
  await read(client, page, sounds, 'Five bells');
  const player = page.locator('app-sound-player');
  const play = player.getByRole('button', { name: 'Play' });
  const failed = page.waitForEvent('requestfailed', (request) => request.url().includes('get-file'));
  await play.click();
  await failed;
  await expect(play).toBeVisible();

  await page.unroute(/get-file/);
  await play.click();
  await expect(player).toContainText('/ 0:24');
  await expect(player.getByRole('button', { name: 'Pause' })).toBeVisible();
});

test('a sound that has broken off goes on where it was, however long the tunnel', async ({
  client,
  page,
  phone,
}) => {
  // Its first seconds have come.
  let isCut = false;
  await page.route(/get-file/, async (route) => {
    if (isCut) return route.fulfill({ status: 404 });
    isCut = true;
    const body = await (await route.fetch({ headers: { range: '' } })).body();
    await route.fulfill({
      status: 206,
      body: body.subarray(0, 40_000),
      contentType: 'audio/mpeg',
      headers: { 'Content-Range': `bytes 0-39999/${body.length}` },
    });
  });
  await read(client, page, sounds, 'Five bells');
  const player = page.locator('app-sound-player');
  const error = () => player.locator('audio').evaluate((audio: HTMLAudioElement) => audio.error?.code);
  await expect(player).toContainText('0:00 / 0:24');
  await player.getByRole('slider').fill('20');
  const [ofNetwork, ofSource] = [2, 4];
  await expect.poll(error).toBe(ofNetwork);
  await phone.offline();
  await phone.online();
  await expect.poll(error).toBe(ofSource);

  await page.unroute(/get-file/);
  await phone.offline();
  await phone.online();
  await expect(player).toContainText('0:20 / 0:24');
});

test('a post without a file has no buttons for one', async ({ client, page }) => {
  await read(client, page, papers, 'House rules');
  await expect(page.getByText('Be kind, rinse your cup.')).toBeVisible();
  await expect(button(page, 'Download')).toHaveCount(0);
});
