/*
 * Opens a client app that begins with a single place and looks at the map drawn from the
 * coordinates in its meta fields. opensAt() turns those fields into settings, and small locator
 * helpers find the marker, the loaded tiles and the directions button. The cases are a complete
 * place, tiles that don't load, and coordinates that can't be used.
 */
import type { Page } from '@playwright/test';
import type { Metas } from '../backend/client/content';
import type { ClientChanges } from '../backend/http/test-clients';
import { expect, test } from './fixtures/phone';

/** The client app begins with this place. */
const opensAt = (meta: Metas): ClientChanges => ({
  app: { home_id: 900, home_template: 'map-only' },
  posts: { 900: { title: 'The old pier', feature_type: 'map-only', meta } },
});

const map = (page: Page) => page.locator('app-tile-map');
const marker = (page: Page) => map(page).locator('img.leaflet-marker-icon');
const ground = (page: Page) => map(page).locator('img.leaflet-tile-loaded');
const directions = (page: Page) => page.getByRole('button', { name: 'Get Direction' });

test('a place stands in the middle of its map, and the phone shows the way there', async ({
  client,
  page,
  phone,
}) => {
  // The title has to appear letter by letter; inserted as HTML, it would become an image and throw
  // an error.
  const map_title = '<img src="x" onerror="throw Error()"> Pier 7';
  await client.open(page, opensAt({ map_lat: ['1.5', '-6.2'], map_lng: '106.8', map_title }));

  await expect(map(page).getByText(map_title)).toBeVisible();
  await expect(ground(page).first()).toBeVisible();
  const [area, pin] = [(await map(page).boundingBox())!, (await marker(page).boundingBox())!];
  expect(pin).toMatchObject({ width: 25, height: 41 });
  // The point of the pin.
  expect(pin.x + 13).toBeCloseTo(area.x + area.width / 2, -1);
  // With -1 digits toBeCloseTo allows a difference of less than 5 pixels. The pin is 25 by 41, so
  // 13 and 40 lead from its corner to the tip at the bottom centre.
  expect(pin.y + 40).toBeCloseTo(area.y + area.height / 2, -1);

  await directions(page).click();
  const opened = () => phone.calls('InAppBrowser', 'openInExternalBrowser');
  await expect.poll(() => opened().length).toBe(1);
  const address = new URL(String(opened()[0].options.url));
  // Latitude was given as two values, and the last, -6.2, is the one used.
  expect(address.searchParams.get('destination')).toBe('-6.2,106.8');
});

test('without a network the marker stands on a plain ground, which the map makes up for later', async ({
  client,
  page,
  phone,
}) => {
  const tiles = /\/outside\/tiles\//;
  await page.route(tiles, (route) => route.abort());
  await client.open(page, opensAt({ map_lat: '-8.47', map_lng: '119.87' }));
  await expect(marker(page)).toBeVisible();
  await phone.offline();
  await expect(ground(page)).toHaveCount(0);

  await page.unroute(tiles);
  await phone.online();
  await expect(ground(page).first()).toBeVisible();
});

// One place lacks its longitude, the other has one that isn't a number.
for (const meta of [{ map_lat: '-8.47' }, { map_lat: '-8.47', map_lng: 'east' }]) {
  test(`there is no map and no way to ${JSON.stringify(meta)}`, async ({ client, page }) => {
    await client.open(page, opensAt(meta));
    await expect(page.getByText('The old pier')).toBeVisible();
    await expect(directions(page)).toBeDisabled();
    await expect(map(page)).toHaveCount(0);
  });
}
