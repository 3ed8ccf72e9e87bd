/*
 * Walks the cart through awkward moments, in which an answer of the back-end is late or lost, and
 * checks that the order charges the total that stood on the screen. Each entry of the table gives
 * the options, and where needed the goods, the first changes of the back-end and the fields of the
 * order, together with a road to walk. The loop at the end opens the cart, walks the road, reads
 * the total, orders and compares. Roads steer the back-end through client.change, one function at
 * a time, and have to leave it able to answer, since the order is sent right after them.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import type { CartItem } from '../src/app/core/shop/cart-item';
import type { ApiFunction } from '../src/app/core/backend/api-urls';
import { alert, answerAlert } from './fixtures/alerts';
import { checkout, ember, goodsAlone, openCart, plain, reef, typeGuestAddress } from './fixtures/cart';
import { choose, pick, select } from './fixtures/choices';
import type { Client } from './fixtures/client';
import { expect, test, type Phone } from './fixtures/phone';
import { swipeAway } from './fixtures/swipe';

/** The back-end of these tests answers late, never, or when nobody asks any more. */
const held = (name: ApiFunction): ClientChanges => ({ answers: { [name]: { hold: true } } });
/**
 * The failure stands until another change for the same name replaces it, so asking again fails as
 * well. That is what the first tap in askAgainByTap counts on.
 */
const lost = (name: ApiFunction): ClientChanges => ({ answers: { [name]: { status: 503 } } });
/**
 * Null takes the special answer away. A request that was held until then gets its ordinary answer,
 * which is why some roads wait for a late response right after this change.
 */
const back = (name: ApiFunction): ClientChanges => ({ answers: { [name]: null } });

const total = (page: Page) => page.locator('app-buy-bar .title');
const card = (page: Page) => page.locator('app-shopping-cart app-address-card');
/**
 * Without exact, Playwright would also accept longer names that merely contain the word.
 */
const more = (page: Page) => page.getByRole('button', { name: 'More', exact: true });
/** Only what has come to rest takes taps. */
const windowRests = (page: Page) => expect(page.getByRole('dialog')).toBeFocused();
/**
 * Both wordings are accepted, so a road need not know which of them the button bears at that
 * moment.
 */
const toAddresses = (page: Page) => page.getByRole('button', { name: /^(Change|Pick) address$/i }).click();

interface Road {
  client: Client;
  page: Page;
  phone: Phone;
}

/**
 * The key of an entry becomes the title of its test. Only options and road are required; the loop
 * below fills in one piece of reef as the goods and an empty order.
 */
interface Row {
  lines?: CartItem[];
  isGuest?: true;
  options: Record<string, unknown>;
  /**
   * In force from the moment the page opens, thus before the road begins. Whatever has to go wrong
   * later is changed by the road itself.
   */
  changes?: ClientChanges;
  /** What happens on the way to the order */
  road: (road: Road) => Promise<void>;
  /** What the order says, besides the total that was on screen */
  order?: Record<string, unknown>;
}

/** Nothing is ordered while an amount isn't known. A tap asks for it once more. */
async function askAgainByTap({ client, page }: Road, name: ApiFunction, answer = back(name)): Promise<void> {
  // The failed request has to end first, so that the tap meets a cart at rest.
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  await checkout(page).click();
  await expect(alert(page)).toContainText('Something went wrong');
  await answerAlert(page, 'OK');
  await client.change(answer);
  // Counted after the first tap and after the new answer is in place. With an earlier count, the
  // attempts that failed could satisfy the poll below, and the second tap would prove nothing.
  const before = (await client.requests(name)).length;
  await checkout(page).click();
  await expect.poll(async () => (await client.requests(name)).length).toBeGreaterThan(before);
}

const rows: Record<string, Row> = {
  'a quantity changes, and the taxes for it get lost': {
    options: goodsAlone,
    async road(road) {
      // One reef costs 95,000. Once the total differs from that, the first taxes have arrived, and
      // only the ones for the new quantity can get lost.
      await expect(total(road.page)).not.toHaveText('Rp. 95,000.00');
      await road.client.change(lost('calculate_tax'));
      await more(road.page).click();
      await askAgainByTap(road, 'calculate_tax');
    },
  },
  'goods are taken out, and nobody says whether they still travel for nothing': {
    lines: [{ ...reef, qty: 5 }],
    options: { ...plain, feature_minimum_order_amount_enabled: true },
    async road(road) {
      await choose(road.page, 'Delivery Service', 'Our own boat - Thursday boat');
      // Five times 95,000 is 475,000, so the delivery adds nothing here. With one piece less the
      // goods come to 380,000, and whether delivery is still free has to be asked again.
      await expect(total(road.page)).toHaveText('Rp. 475,000.00');
      await road.client.change(lost('check_free_delivery_by_cart_amount'));
      await road.page.getByRole('button', { name: 'Less', exact: true }).click();
      // The first choice was made for five pieces, so the service is chosen anew for four.
      await choose(road.page, 'Delivery Service', 'Our own boat - Thursday boat');
      await askAgainByTap(road, 'check_free_delivery_by_cart_amount');
    },
  },
  'an address is chosen before the usual one has come': {
    options: plain,
    changes: held('get_default_address_list'),
    async road({ client, page, phone }) {
      // The request has to be on its way before another address is tapped; otherwise there would
      // be no late answer to compete with the choice.
      await expect.poll(() => client.requests('get_default_address_list')).toHaveLength(1);
      await toAddresses(page);
      await page.getByRole('radio', { name: 'Studio' }).click();
      // The wait begins before the answer is let go, as a response that passes earlier would be
      // missed.
      const late = page.waitForResponse(/get-default-address/);
      await client.change(back('get_default_address_list'));
      await late;
      await phone.pressBack();
      await choose(page, 'Delivery Service', 'Tern Post');
      await expect(card(page)).toContainText('Jalan Raya Ubud 21');
    },
    order: { shipping_address_id: 903 },
  },
  'prices come while the buyer looks for another address': {
    options: plain,
    changes: held('get_shipper_delivery_rates'),
    async road({ client, page, phone }) {
      await expect.poll(() => client.requests('get_shipper_delivery_rates')).toHaveLength(1);
      await toAddresses(page);
      await page.getByRole('radio', { name: 'Studio' }).click();
      const late = page.waitForResponse(/get-available-rates/);
      await client.change(back('get_shipper_delivery_rates'));
      await late;
      // The first prices, asked for the former address, have come by now. Holding the function
      // again keeps the next request open, so the state between the two can be looked at.
      await client.change(held('get_shipper_delivery_rates'));
      await phone.pressBack();
      await expect(card(page)).toContainText('Jalan Raya Ubud 21');
      await expect.poll(() => client.requests('get_shipper_delivery_rates')).toHaveLength(2);
      // Two requests are out, and the second has no answer. The prices of the former address are
      // there, but must not be offered for the Studio.
      await expect(select(page, 'Delivery Service')).toHaveClass(/select-disabled/);
      await client.change(back('get_shipper_delivery_rates'));
      await choose(page, 'Delivery Service', 'Tern Post');
    },
    order: { shipping_address_id: 903, delivery_courier: 'Tern Post' },
  },
  'one seller’s goods are taken out, and nobody says who sells the rest': {
    lines: [reef, ember],
    options: { ...plain, vendor_enabled: true },
    changes: {
      posts: { 301: { vendor_id: 14 } },
      vendor_meta: [{ vendor_id: 14, key: 'shipper_origin', value: '1|22|33|4|5' }],
    },
    async road(road) {
      const { client, page } = road;
      // One entry for each request for rates, in the order in which they were sent, so the list
      // also tells how many there were.
      const sellers = async () =>
        (await client.requests('get_shipper_delivery_rates')).map(({ query }) => query.vendor_id);
      await expect.poll(sellers).toEqual(['14']);
      await client.change(lost('get_products_vendor_id'));
      await swipeAway(page.locator('app-cart-line', { hasText: 'Reef' }), 'Remove');
      await expect(page.locator('ion-progress-bar')).toHaveCount(0);
      // No poll is needed, as the progress bar has gone. Asking seller 14 again would bring prices
      // for goods that have left the cart.
      expect(await sellers()).toEqual(['14']);
      await askAgainByTap(road, 'get_products_vendor_id');
      await choose(page, 'Delivery Service', 'Tern Post');
      expect(await sellers()).toEqual(['14', '81']);
    },
  },
  'the ways to pay get lost': {
    options: { ...goodsAlone, order_payment_type: 'YES' },
    changes: lost('get_order_payment_type'),
    // The third argument replaces the default, which would merely end the failure. Here the answer
    // names a single way to pay, and the order has to carry it.
    road: (road) =>
      askAgainByTap(road, 'get_order_payment_type', {
        answers: { get_order_payment_type: { body: { success: true, data: '[{"code":"manual"}]' } } },
      }),
    order: { payment_type: 'manual' },
  },
  'an address is changed, and the address book gets lost': {
    options: plain,
    async road({ client, page, phone }) {
      await choose(page, 'Delivery Service', 'Tern Post');
      await toAddresses(page);
      // Shows that the address book has been loaded once. From the next step on it can't be, so
      // the changed address has to reach the list and the cart without it.
      await expect(page.getByRole('radio', { name: 'Home' })).toBeChecked();
      await client.change(lost('get_address_list'));
      // The cart below, which may still be sliding away, has such a button, too.
      await page.locator('app-address-list').getByRole('button', { name: 'Change address' }).first().click();
      await windowRests(page);
      // Object.entries keeps the order in which the names are written, so the form is filled from
      // the widest region down to the smallest.
      for (const [level, region] of Object.entries({ Province: 'Bali', City: 'Gianyar', Suburb: 'Ubud' })) {
        await pick(page, level, region);
      }
      await pick(page, 'Area', 'Petulu');
      await page.locator('app-address-form').getByRole('button', { name: 'Change address' }).click();
      await expect(page.locator('app-address-list app-address-card').first()).toContainText('Petulu');
      await phone.pressBack();
      await expect(card(page)).toContainText('Petulu');
      await choose(page, 'Delivery Service', 'Tern Post');
    },
    order: { shipping_address_id: 901, _delivery_area: 'Petulu' },
  },
  'a guest moves to another address': {
    isGuest: true,
    options: { ...plain, app_origin: 'my', ship_time_enabled: true },
    async road({ client, page }) {
      await toAddresses(page);
      const form = page.locator('app-address-form');
      await typeGuestAddress(page);
      await pick(page, 'Country', 'AUSTRALIA');
      await pick(page, 'State', 'Tasmania');
      await form.getByRole('checkbox').click();
      await form.getByRole('button', { name: 'Add address' }).click();
      await choose(page, 'Select Delivery', 'Delivery Estimation');
      await pick(page, 'Delivery Service', /^Loon Air - Next day/);
      await expect(checkout(page)).toBeEnabled();

      // Held only after a service for Tasmania has been chosen and the order was possible. The
      // same service has to be chosen anew for Queensland.
      await client.change(held('ship_time_rates'));
      await toAddresses(page);
      await windowRests(page);
      await pick(page, 'State', 'Queensland');
      await form.getByRole('button', { name: 'Change address' }).click();
      await expect(card(page)).toContainText('Queensland');
      // The rates for Queensland are still held. Ordering now would charge the new address with
      // the price of the old one.
      await expect(checkout(page)).toBeDisabled();
      await client.change(back('ship_time_rates'));
      await pick(page, 'Delivery Service', /^Loon Air - Next day/);
    },
    order: { is_guest_user_checkout: 'YES', ship_time_carrier_id: 'carrier-1' },
  },
};

// An empty order matches any body, so entries without one check the total alone.
for (const [what, { lines = [reef], isGuest, options, changes, road, order = {} }] of Object.entries(rows)) {
  test(`${what}: the order is what the cart shows`, async ({ client, page, phone }) => {
    if (isGuest) {
      // Stored before the page opens, so that the application finds the goods when it starts.
      phone.store('shopping_cart', lines);
      await client.open(page, { ...changes, options }, '/shopping-cart');
      await page.getByRole('button', { name: 'Guest Checkout' }).click();
    } else await openCart({ client, page, phone }, lines, { ...changes, options });
    await road({ client, page, phone });
    await expect(page.locator('ion-progress-bar')).toHaveCount(0);
    // Read before the tap and after the last progress bar, because this is the amount that the
    // buyer agrees to.
    const shown = await total(page).textContent();
    await checkout(page).click();
    await expect(alert(page)).toContainText('Your Order Submitted Successfully');
    const [{ body, total: charged }] = await client.orders();
    // Puts the charged number into the form of the screen: 95000 becomes "Rp. 95,000.00".
    expect(shown).toBe(`Rp. ${charged.toLocaleString('en', { minimumFractionDigits: 2 })}`);
    expect(body).toMatchObject(order);
  });
}
