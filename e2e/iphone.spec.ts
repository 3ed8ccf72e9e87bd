import { devices } from '@playwright/test';
import { expect, test } from './fixtures/client';

// The kit draws the iPhone's look for its browser.
test.use({ userAgent: devices['iPhone 15'].userAgent });

test('a short list fills the screen, and comes back under the finger', async ({ client, page }) => {
  const ids = Array.from({ length: 25 }, (_, index) => 901 + index);
  await client.open(page, {
    app: { home_id: 91 },
    posts: Object.fromEntries(ids.map((id) => [id, { title: `Letter ${id}`, feature_type: 'default' }])),
    terms: { 91: { title: 'Letters', feature_type: 'list-title-post-1', posts: ids } },
  });
  const rows = page.locator('app-list-title-post-1 ion-item');
  await expect(rows).toHaveCount(20);

  await rows.first().click();
  await expect(page.getByRole('banner', { name: 'Letter 901' })).toBeFocused();
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', x: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 400 }] });
  await touch('touchStart', 5);
  for (const x of [20, 40, 80, 120]) await touch('touchMove', x);
  // The list lies a third of the screen to the left, and moves to its place with the finger.
  await expect.poll(async () => (await rows.first().boundingBox())?.x).toBeLessThan(-50);
});

for (const [list, first] of [
  ['/takeaway-address', 'The roastery'],
  ['/vendor-category-list', 'Coffee'],
]) {
  test(`${list} shows that there is something to choose`, async ({ client, page }) => {
    await client.open(page, {}, list);
    const choice = page.locator('ion-radio', { hasText: first });
    await expect(choice).not.toHaveClass(/radio-checked/);
    await expect(choice.locator('.radio-icon')).not.toHaveCSS('border-top-width', '0px');
  });
}
