/*
 * Walks through branch pages in a browser and checks both what they show and what they hand to the
 * phone: map, clipboard, browser, dialler and mail. The first test changes a branch while its page
 * is open; the loop opens five layouts with incomplete data, and the last test measures a map
 * popup.
 */
import { nextAddress } from './fixtures/dialler';
import { chooseInMenu } from './fixtures/menu';
import { expect, test } from './fixtures/phone';
import { button } from './fixtures/shown';

test('a branch says how to reach it', async ({ client, page, phone }) => {
  const opened = () => phone.calls('InAppBrowser', 'openInExternalBrowser').map(({ options }) => options.url);
  await client.open(page);
  await chooseInMenu(page, 'Find us');
  await expect(page.getByText('behind the blue boats 00410')).toBeVisible();

  // The second entry has no type, and its url is a bare mail address; its button is expected to
  // lead to a mailto address below.
  const social_media = JSON.stringify([
    { type: 'website', title: 'kelombari.example', url: 'https://kelombari.example' },
    { title: 'Yusra', url: 'yusra@kelombari.example' },
  ]);
  await client.change({
    posts: { 133: { meta: { map_lat: '-8.5', city: 'New Kelombari', social_media } } },
  });
  await phone.offline();
  await phone.online();
  await expect(page.getByText('New Kelombari')).toBeVisible();
  await expect(page.locator('app-tile-map .leaflet-marker-icon')).toBeInViewport();
  await button(page, 'Get Direction').click();
  // Of the coordinates just map_lat was changed, so -8.5 is new while 119.8812 is what the branch
  // already had; %2C is the encoded comma.
  await expect.poll(opened).toContainEqual(expect.stringContaining('destination=-8.5%2C119.8812'));

  await button(page, 'Copy kelombari.example').click();
  await expect(page.locator('ion-toast')).toContainText('URL copied');
  expect(phone.calls('Clipboard', 'write')).toMatchObject([
    { options: { string: 'https://kelombari.example' } },
  ]);
  await expect.poll(() => phone.calls('Browser', 'open')).toHaveLength(1);

  // nextAddress has to be set up before the tap; the function it returns is awaited afterwards.
  const dialled = await nextAddress(page);
  await page.getByRole('link', { name: '+62 0000 4411' }).click();
  expect(await dialled()).toBe('tel:+6200004411');
  const written = await nextAddress(page);
  await button(page, 'Yusra').click();
  expect(await written()).toBe('mailto:yusra@kelombari.example');
});

for (const layout of ['contact', 'contact-2-1', 'contact-2-2', 'contact-2-3', 'contact-3']) {
  test(`${layout} shows what there is, and says when there is nothing`, async ({ client, page }) => {
    const isPictured = layout.startsWith('contact-2');
    const hasMap = layout !== 'contact-3';
    // Cut-off JSON and a latitude that isn't a number must cost no more than their own part: the
    // phone link still shows, and directions are disabled.
    const meta = { contacts: '+1', social_media: '[{"url": broken', map_lat: 'north', map_lng: '7' };
    const posts = {
      900: { title: 'Half a branch', feature_type: layout, meta },
      901: { title: 'No branch', feature_type: layout, meta: { map_lat: '1', map_lng: '2' } },
    };
    await client.open(page, { posts }, `/${layout}/900`);
    await expect(page.getByRole('link', { name: '+1' })).toBeVisible();
    await expect(page.locator('app-viewer-picture')).toHaveCount(isPictured ? 1 : 0);
    if (hasMap) await expect(button(page, 'Get Direction')).toBeDisabled();
    else await expect(page.locator('ion-footer')).toHaveCount(0);

    // Coordinates alone don't make a branch: without contacts the empty state replaces the map
    // too.
    await client.open(page, {}, `/${layout}/901`);
    await expect(page.locator('app-empty-state img')).toBeVisible();
    await expect(page.locator('app-tile-map, ion-footer')).toHaveCount(0);
  });
}

test('the name of a place fits on a map beside a picture', async ({ client, page }) => {
  await client.open(page, {}, '/contact-2-1/133');
  await expect(page.locator('.leaflet-popup-content-wrapper')).toBeInViewport({ ratio: 1 });
});
