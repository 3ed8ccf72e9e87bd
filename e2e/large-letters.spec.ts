/*
 * Looks for words that are cut off or beside the screen on a narrow phone, with letters of twice
 * the size. `enlargeLetters` prepares the pages that are opened after it, and `cutOff` then
 * measures the text in an area and gives back what isn't whole, so an empty list is a pass. As an
 * empty page gives an empty list too, the tests first wait for words that belong there.
 */
import { devices, type Locator, type Page } from '@playwright/test';
import { alert } from './fixtures/alerts';
import { openCart } from './fixtures/cart';
import { expect, test } from './fixtures/phone';
import { shown } from './fixtures/shown';

test.use({ viewport: { width: 320, height: 640 } });

/** The words that are not all there: beside the screen, or cut off by what they stand in. */
async function cutOff(area: Locator): Promise<string[]> {
  return area.evaluate((content) => {
    const cut: string[] = [];
    const texts = document.createTreeWalker(content, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      const range = document.createRange();
      // A range around the text measures the words themselves; the element around them could be
      // wider or narrower.
      range.selectNodeContents(text);
      const words = range.getBoundingClientRect();
      const isDrawn = text.parentElement?.checkVisibility({ contentVisibilityAuto: true });
      // Leaves out text that isn't drawn, blank text, and text squeezed to less than two pixels.
      if (!isDrawn || !text.data.trim() || words.width < 2) continue;
      // Only left and right count here, as what lies below the screen can be scrolled to.
      let isWhole = words.left >= 0 && words.right <= innerWidth;
      for (let around = text.parentElement; around && around !== content; around = around.parentElement) {
        const { right, bottom } = around.getBoundingClientRect();
        const hides = getComputedStyle(around).overflowY === 'hidden';
        // One pixel to the right is allowed for rounding, and eight below. In a box that ends at
        // 100, words down to 108 are whole and words down to 109 are cut.
        if (hides && (words.right > right + 1 || words.bottom > bottom + 8)) isWhole = false;
      }
      if (!isWhole) cut.push(text.data.trim());
    }
    return cut;
  });
}

const content = (page: Page) => shown(page).locator('ion-content');

/** From the next page that is opened on. */
async function enlargeLetters(page: Page): Promise<void> {
  // The script runs in each new document before the page's own. A sheet made this way needs no
  // element to hang on, and `!important` lets it win over the application's size for `html`.
  await page.addInitScript(() => {
    const large = new CSSStyleSheet();
    large.replaceSync('html { font-size: 200% !important }');
    document.adoptedStyleSheets = [large];
  });
}

for (const look of ['Pixel 7', 'iPhone 15']) {
  // `test.use` holds for a group, so each look needs a group of its own.
  test.describe(look, () => {
    test.use({ userAgent: devices[look].userAgent });

    test('in letters of twice the size, a shopper reads every price and name', async ({
      client,
      page,
      phone,
    }) => {
      await enlargeLetters(page);
      const title = 'Reef, washed and sun-dried';
      // Twelve at 1,289,000 make 15,468,000, so the sums in the cart are long as well.
      const coffee = { id: 301, title, image: '/pictures/mug.svg', price: '1289000', qty: 12, stock: 20 };
      await openCart({ client, page, phone }, [{ ...coffee, variant: ['250 g', 'Ground for a filter'] }]);
      await expect(page.locator('app-summary-row.total')).toContainText('Rp.');
      await expect.poll(() => cutOff(content(page))).toEqual([]);

      // Each path comes with words that show that its content has arrived.
      const pages = {
        '/product-list-4/273': 'Rp. 240,000.00',
        '/product-detail-1/318': 'Two tubruk glasses',
        '/transaction-detail/711': 'Rp. 240,000.00',
        '/home-13/20': 'Picture of the month',
      };
      for (const [path, words] of Object.entries(pages)) {
        await client.open(page, {}, path);
        await expect(shown(page)).toContainText(words);
        await expect.poll(() => cutOff(content(page)), path).toEqual([]);
      }
    });

    test('a question shows its answers whole, also long ones and in large letters', async ({
      client,
      page,
      phone,
    }) => {
      // Stored before the first open, so the question comes in French, with its longer answers.
      phone.store('default_language', 'france');
      const askWhereTo = async () => {
        await client.open(page, {}, '/product-detail-1/318');
        await page.getByRole('button', { name: 'More', exact: true }).click();
        await shown(page).locator('app-buy-bar button').click();
        await expect(alert(page)).toContainText('Continuer mes achats');
        await expect.poll(() => cutOff(alert(page))).toEqual([]);
      };
      await askWhereTo();
      await enlargeLetters(page);
      // The first round is in normal letters. This one opens the page again, which is what brings
      // the large ones in.
      await askWhereTo();
    });
  });
}

test('the names of the smallest shortcuts grow with the letters', async ({ client, page }) => {
  await enlargeLetters(page);
  await client.open(page, {}, '/home-5/1');
  const name = shown(page).getByText('Island journal');
  // `parseFloat` drops the unit, so `18px` is compared as 18.
  await expect
    .poll(() => name.evaluate((text) => parseFloat(getComputedStyle(text).fontSize)))
    .toBeGreaterThan(16);
});
