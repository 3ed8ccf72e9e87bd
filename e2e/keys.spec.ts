/*
 * Goes through whole tasks with the keyboard alone: reading an article, sending a complaint and
 * making an order. `press` moves the focus to a control through `reach` and then hits Enter, so
 * each step also proves that the control can be reached from where the last step left the focus.
 * The order of the steps therefore matters, and a click in between would hide a lost focus.
 */
import type { Locator, Page } from '@playwright/test';
import { openCart, plain } from './fixtures/cart';
import { expect, test } from './fixtures/phone';

/** Moves from control to control until this one has the focus. */
async function reach(page: Page, control: Locator, step = 'Tab'): Promise<void> {
  // Presses and looks again without a pause until the focus is there. The key comes before the
  // look, so a control that already has the focus is left first and has to be reached again. If
  // the control can't be reached, the test's own timeout ends the loop.
  await expect(async () => {
    await page.keyboard.press(step);
    expect(await control.evaluate((element) => element.matches(':focus'))).toBe(true);
  }).toPass({ intervals: [0] });
}

/**
 * Without a `step`, the undefined is passed on and `reach` falls back to Tab.
 */
async function press(page: Page, control: Locator, step?: string): Promise<void> {
  await reach(page, control, step);
  await page.keyboard.press('Enter');
}

test('from home to the pictures of an article and back by keys alone', async ({ client, page }) => {
  const area = page.locator('ion-router-outlet');
  const header = (title: string) => area.getByRole('banner', { name: title });
  // Just the beginning has to match, as an entry's name may go on after its title.
  const entry = (title: string) => area.getByRole('link', { name: new RegExp(`^${title}`) });
  const title = 'Around the island in one day';

  // A page that opens is said by its title, and the keys go on from there.
  await client.open(page);
  await expect(header('Kelombari')).toBeFocused();
  await press(page, entry('Island journal'));
  await expect(header('Island journal')).toBeFocused();
  await press(page, entry(title));
  await expect(header(title)).toBeFocused();

  const picture = area.getByRole('button', { name: 'Picture' }).first();
  const shown = page.locator('app-image-only .swiper-slide-active img');
  await press(page, picture);
  await expect(page.getByRole('dialog')).toBeFocused();
  // With another key, it's the browser's.
  await page.keyboard.press('Alt+ArrowRight');
  // If the arrow with Alt had turned the page too, this one would go past the lighthouse.
  await page.keyboard.press('ArrowRight');
  await expect(shown).toHaveAttribute('src', /lighthouse/);
  await page.keyboard.press('Escape');
  await expect(picture).toBeFocused();

  // One that comes back goes on from what was opened there.
  await press(page, area.getByRole('button', { name: 'back' }), 'Shift+Tab');
  // The focus is back on the entry that was opened, not at the top of the list.
  await expect(entry(title)).toBeFocused();

  const menuButton = area.getByRole('button', { name: 'menu' });
  await press(page, menuButton, 'Shift+Tab');
  await expect(page.getByRole('navigation', { name: 'menu' })).toBeFocused();
  // Stepping back from the open menu must not lead into the page behind it, so nothing in the
  // outlet may have the focus.
  await page.keyboard.press('Shift+Tab');
  await expect(area.locator(':focus')).toHaveCount(0);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Escape');
  await expect(menuButton).toBeFocused();
});

test('a complaint is sent by keys alone', async ({ client, page, phone }) => {
  const button = (name: string) => page.getByRole('button', { name });
  await phone.signIn(client);
  await client.open(page, { options: { vendor_enabled: true } }, '/transaction-detail/712');
  await press(page, button('Complain'));
  await press(page, button('Add New Complaint'));
  await press(page, page.getByRole('link', { name: 'It arrived broken' }));

  // The solutions come after their list, and none of them is chosen.
  await reach(page, page.getByRole('radio').first());
  // Reaching the first radio doesn't choose it. The arrow goes on to the second and chooses that
  // one, which has the index 1.
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('radio').nth(1)).toBeChecked();
  await reach(page, page.getByRole('textbox', { name: 'Message' }));
  await page.keyboard.type('There is a hole in the bag');
  await press(page, button('Submit Complaint'));
  await expect(page.locator('ion-alert')).toContainText('successfully submitted');
});

test('an order is made by keys alone, and fetched from a branch', async ({ client, page, phone }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const select = (name: string) => page.getByRole('combobox', { name: new RegExp(`^${name}`) });
  const beans = { id: 301, title: 'Reef', image: '/pictures/mug.svg', price: '95000', qty: 1, stock: 20 };
  await openCart({ client, page, phone }, [beans], { options: plain });
  await press(page, select('Payment Type'));
  // Within a group of radios, the arrows lead from one to the next, where Tab would leave the
  // group.
  await reach(page, page.getByRole('radio', { name: 'Cash on Delivery' }), 'ArrowDown');
  // In this list the arrow has just moved the focus; Space makes the choice, and OK confirms it.
  await page.keyboard.press('Space');
  await press(page, button('OK'));
  await press(page, button('Choose Pick-Up Branch'));
  await reach(page, page.getByRole('radio').first());
  // Moves from the first branch to the second and chooses it, which the delivery card has to show
  // afterwards.
  await page.keyboard.press('ArrowDown');
  await press(page, button('Confirm Selection'));
  await expect(page.locator('app-delivery-card')).toContainText('The kiosk at the jetty');
  await press(page, button('Check Out'));
  await expect(page.locator('ion-alert')).toContainText('Your Order Submitted Successfully');
});
