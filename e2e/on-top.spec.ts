/*
 * Puts the menu, alerts, windows and toasts over the pages and checks which of them has the focus,
 * what a step back closes and which page remains. openList builds the tallest pile, a list over a
 * form in a window over the cart, and three tests start from it. Focus doubles as the sign that
 * something has finished opening, so tests wait for it before they tap or go back. Checks of
 * isHidden tell whether the page underneath is still kept from screen readers.
 */
import type { Page } from '@playwright/test';
import { alert, answerAlert } from './fixtures/alerts';
import { reef } from './fixtures/cart';
import type { Client } from './fixtures/client';
import { chooseInMenu, menu } from './fixtures/menu';
import { expect, test, type Phone } from './fixtures/phone';
import { button, header, shown } from './fixtures/shown';
import { signIn } from './fixtures/sign-in';
import { keepBack } from './fixtures/tamper';

/** Alerts and windows lie over the page: one thing has the eyes, the keys and the back button. */

const addressWindow = (page: Page) => page.locator('app-input-address');
const list = (page: Page) => page.locator('app-choice-list');
/**
 * A locator, not a boolean: a count of 1 means that the page is hidden, 0 that it isn't.
 */
const isHidden = (page: Page) => page.locator('ion-router-outlet[aria-hidden=true]');

/** A guest's form in a window, and over it the list of its provinces. */
async function openList({ client, page, phone }: { client: Client; page: Page; phone: Phone }) {
  phone.store('shopping_cart', [reef]);
  // The cart is reached from an article, so that a step back has a page to return to once both
  // windows are closed.
  const content = `<button class="zq-button" onclick="changeAppPage('shopping-cart')">What I have</button>`;
  await client.open(page, { posts: { 101: { content } } }, '/article-detail-1/101');
  await button(page, 'What I have').click();
  await button(page, 'Guest Checkout').click();
  await button(page, 'Pick address').click();
  await expect(page.getByRole('dialog')).toBeFocused();
  await addressWindow(page).getByLabel('Address Name').first().fill('Boat');
  await page
    .getByRole('button', { name: /^Province:/ })
    .first()
    .click();
  // Only what has come to rest takes taps.
  await expect(page.locator('ion-modal.choice-list').getByRole('dialog')).toBeFocused();
}

test('a notice turns away all that is open, and its page is there for screen readers', async ({
  client,
  page,
  phone,
}) => {
  await openList({ client, page, phone });
  // The page has to be hidden first, or the count of 0 at the end would prove nothing.
  await expect(isHidden(page)).toHaveCount(1);
  phone.emit('PushNotifications', 'pushNotificationActionPerformed', {
    notification: { id: 'over two windows', data: { target: 'article-list-2/11' } },
  });
  await expect(header(page)).toHaveText('Brewing notes');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(isHidden(page)).toHaveCount(0);
});

test('a question from the menu has the focus until it is answered, then the page has it', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page);
  await shown(page).locator('ion-menu-button').click();
  // A menu that still opens doesn't close yet.
  await expect(menu(page)).toBeFocused();
  await menu(page).getByText('Logout', { exact: true }).click();
  await expect(page.locator('ion-menu.show-menu')).toHaveCount(0);
  await expect(alert(page).locator(':focus')).toHaveCount(1);
  await expect(isHidden(page)).toHaveCount(1);
  await alert(page).getByRole('button').first().click();
  await expect(alert(page)).toHaveCount(0);
  await expect(isHidden(page)).toHaveCount(0);
  // The focus has to be inside the page: had it fallen back to the document's body, this would
  // count 0.
  await expect(shown(page).locator(':focus')).toHaveCount(1);
});

// Naming phone makes Playwright set up that fixture, though the test doesn't use it.
test('the welcome has the focus while a page opens underneath', async ({ client, page, phone: _ }) => {
  await client.open(page);
  await chooseInMenu(page, 'Login');
  await signIn(page);
  await expect(header(page)).toHaveText('My Profile');
  await expect(alert(page).locator(':focus')).toHaveCount(1);
  await answerAlert(page, 'OK');
  await expect(shown(page).locator(':focus')).toHaveCount(1);
});

test('after an alert, no field calls up the keyboard', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/contact-form-1/2601');
  await page.getByLabel('Content', { exact: true }).fill('Do herons drink coffee?');
  await button(page, 'Submit').click();
  await answerAlert(page, 'OK');
  // The header takes the focus because a focused text field would bring up the keyboard on a
  // phone.
  await expect(shown(page).locator('ion-header')).toBeFocused();
});

test('a browser’s way back closes what lies on top, and the page stays', async ({ client, page, phone }) => {
  await openList({ client, page, phone });
  await page.goBack();
  await expect(list(page)).toHaveCount(0);
  await expect(page).toHaveURL(/shopping-cart/);
  // The name typed in openList shows that the window below is the same one, not one opened anew.
  await expect(addressWindow(page).getByLabel('Address Name').first()).toHaveValue('Boat');
  await page.goBack();
  await expect(addressWindow(page)).toHaveCount(0);
  await expect(page).toHaveURL(/shopping-cart/);
  await expect(button(page, 'Pick address')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/article-detail/);
});

test('the menu makes way for what is chosen while it still slides in', async ({ client, page, phone: _ }) => {
  await client.open(page);
  await expect(menu(page)).toContainText('Brewing notes');
  const devtools = await page.context().newCDPSession(page);
  // Works through Chromium's DevTools protocol, so this test needs a Chromium browser. At 0.1, an
  // animation of 300 ms takes 3 seconds.
  const setSpeed = (playbackRate: number) => devtools.send('Animation.setPlaybackRate', { playbackRate });
  await setSpeed(0.1);
  await shown(page).locator('ion-menu-button').click();
  await page.locator('ion-menu.show-menu').waitFor();
  // A normal click would wait until the entry stops moving, and by then the menu would be open;
  // dispatchEvent doesn't wait.
  await menu(page).getByText('Brewing notes').dispatchEvent('click');
  // Back to full speed, so that the closing ends within the time the checks allow.
  await setSpeed(1);
  await expect(header(page)).toHaveText('Brewing notes');
  await expect(page.locator('ion-menu.show-menu')).toHaveCount(0);
});

test('what was chosen in the menu beside the pages closes no later one', async ({ client, page }) => {
  await page.setViewportSize({ width: 1180, height: 820 });
  await client.open(page);
  // At this width the menu stands beside the pages, so there is nothing to close after a choice.
  // At 820 it slides over them, and a close left over from here would shut it.
  await menu(page).getByText('Brewing notes').click();
  await expect(header(page)).toHaveText('Brewing notes');
  await page.setViewportSize({ width: 820, height: 1180 });
  await shown(page).locator('ion-menu-button').click();
  await expect(menu(page)).toBeFocused();
  // As long as the menu takes to close
  await page.waitForTimeout(500);
  await expect(page.locator('ion-menu.show-menu')).toHaveCount(1);
});

test('a browser’s way back closes the menu', async ({ client, page, phone: _ }) => {
  await client.open(page);
  await page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }).click();
  await expect(header(page)).toHaveText('Brewing notes');
  await shown(page).locator('ion-menu-button').click();
  await expect(menu(page)).toBeFocused();
  await page.goBack();
  await expect(page.locator('ion-menu.show-menu')).toHaveCount(0);
  await expect(header(page)).toHaveText('Brewing notes');
});

test('what a browser’s way back has closed changes no later step back', async ({ client, page }) => {
  const closeMenu = async () => {
    await shown(page).locator('ion-menu-button').click();
    await expect(menu(page)).toBeFocused();
    await page.evaluate(() => history.back());
    await expect(page.locator('ion-menu.show-menu')).toHaveCount(0);
  };
  await client.open(page);
  await closeMenu();
  await expect(page).toHaveURL(/home-1/);
  await page.locator('app-home-1 ion-item', { hasText: 'Brewing notes' }).click();
  await expect(header(page)).toHaveText('Brewing notes');
  await closeMenu();
  await expect(page).toHaveURL(/article-list/);
  // Wraps the outlet's commit to catch the direction of the next page change, then passes the call
  // on unchanged. The wrapper must be in place before history.back(), so both happen in one
  // evaluate.
  const direction = page.locator('ion-router-outlet').evaluate(
    (outlet: HTMLIonRouterOutletElement) =>
      new Promise((resolve) => {
        const commit = outlet.commit.bind(outlet);
        outlet.commit = (entering, leaving, how) => {
          resolve(how?.direction);
          return commit(entering, leaving, how);
        };
        history.back();
      }),
  );
  expect(await direction).toBe('back');
  await expect(page).toHaveURL(/home-1/);
});

test('the back button closes a window that has a toast over it', async ({ client, page, phone }) => {
  await phone.signIn(client);
  await client.open(page, {}, '/address-list');
  // Set up before the tap, because it holds back the reply to the deletion until release(). Thus
  // the toast appears only after the window has opened, and lies over it.
  const { answered, release } = await keepBack(page, /delete-address-list/);
  await page.getByRole('button', { name: 'Delete' }).first().click();
  await answered;
  await page.getByRole('button', { name: 'Change address' }).last().click();
  await expect(page.getByRole('dialog')).toBeFocused();
  release();
  await expect(page.locator('ion-toast')).toBeVisible();
  await phone.pressBack();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page).toHaveURL(/address-list/);
});

test('a window makes way for the page that its text leads to', async ({ client, page, phone }) => {
  // The instruction is text from the server's options, and its button leaves the page from inside
  // a window.
  const manual_payment_instruction = `<button class="zq-button" onclick="changeAppPage('article-detail-1/101')">Where we are</button>`;
  await phone.signIn(client);
  await client.open(page, { options: { manual_payment_instruction } }, '/transaction-detail/717');
  await button(page, 'How to Pay').click();
  await page.locator('app-how-to-pay').getByText('Where we are').click();
  await expect(page).toHaveURL(/article-detail-1/);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(isHidden(page)).toHaveCount(0);
});

test('a double tap on the cross of a list leaves the window below it open', async ({
  client,
  page,
  phone,
}) => {
  await openList({ client, page, phone });
  // Measured while the list is open, because the taps go by coordinates and the second one comes
  // when the cross may be gone.
  const cross = await list(page)
    .locator('xpath=ancestor::ion-modal')
    .getByRole('button', { name: 'Close' })
    .boundingBox();
  const [x, y] = [cross!.x + cross!.width / 2, cross!.y + cross!.height / 2];
  // The second tap follows 300 ms after the first; the 900 ms after it leave time for the window
  // to close if it wrongly took the tap.
  for (const wait of [300, 900]) {
    await page.touchscreen.tap(x, y);
    await page.waitForTimeout(wait);
  }
  await expect(list(page)).toHaveCount(0);
  await expect(addressWindow(page)).toBeVisible();
  // The same point now closes the window, so its cross lies there too and the second tap could
  // have hit it.
  await page.touchscreen.tap(x, y);
  await expect(addressWindow(page)).toHaveCount(0);
});

test('on a tablet, a tap beside a window closes it only where it is small', async ({
  client,
  page,
  phone,
}) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  const dialog = page.getByRole('dialog');
  // The same point serves for both windows: it closes the calendar, but not the larger one below.
  const tapBeside = () => page.touchscreen.tap(30, 600);
  await client.open(page, {}, '/hotel-room/15');
  await page.locator('app-stay-list [aria-haspopup]').click();
  await expect(dialog).toBeFocused();
  await page.locator('app-opener button').click();
  await expect(dialog.last()).toBeFocused();
  await tapBeside();
  await expect(page.locator('app-calendar')).toHaveCount(0);

  await tapBeside();
  // As long as a window takes to close
  await page.waitForTimeout(500);
  await expect(dialog).toBeVisible();
  await phone.pressBack();
  await expect(dialog).toHaveCount(0);
  await expect(page).toHaveURL(/hotel-room/);
});
