/*
 * Orders the same goods with one courier after another and checks the price on the page and the
 * delivery fields of the order. The table of roads holds the couriers that follow one pattern:
 * choose the service, set a destination, pick a rate, check out. Riders, the post, couriers listed
 * by the back-end and failing ones have tests of their own, with rideTo for a point on the map.
 * Throughout, the checkout button tells whether the delivery is complete.
 */
import type { Page } from '@playwright/test';
import type { MapLibrary } from '../src/app/device/map-service';
import { alert, answerAlert } from './fixtures/alerts';
import { checkout, goodsAlone, openCart, plain, reef } from './fixtures/cart';
import { choose, pick, select } from './fixtures/choices';
import { expect, test } from './fixtures/phone';

/** All of them at once, in a country with states. */
const everyCourier = {
  ...plain,
  app_origin: 'my',
  pos_malaysia_enabled: true,
  ship_time_enabled: true,
  postmen_delivery_enabled: true,
  canada_post_enabled: true,
};
/**
 * The description is what one chooses in the list; the id is what the order carries as
 * delivery_service.
 */
const shipper_accounts = [{ shipper_id: 'green-van', description: 'The green van' }];

const total = (page: Page) => page.locator('app-buy-bar .title');
const section = (page: Page) => page.locator('app-courier-section');

async function rideTo(page: Page, place: string): Promise<void> {
  await page.getByRole('button', { name: 'Choose Destination' }).click();
  const map = page.locator('app-go-send-map');
  await map.getByRole('searchbox').fill(place);
  await map.getByText(`${place}, Kelombari`).click();
  await map.getByRole('button', { name: 'Confirm Destination' }).click();
  // The destination counts once the map has closed, so nothing is checked before that.
  await expect(map).toHaveCount(0);
}

/**
 * One courier of the table: how to reach its destinations, and what must come of it on the page
 * and in the order.
 */
interface Road {
  service: string;
  /** To the first destination, and to another one. */
  ways: ((page: Page) => Promise<void>)[];
  /**
   * Picks a rate. It is left out where the destination alone settles the price.
   */
  take?: (page: Page) => Promise<void>;
  /**
   * A text of the courier section after the last destination.
   */
  shown: string;
  /**
   * The fields to be found in the body of the order, which may have others besides.
   */
  order: Record<string, unknown>;
}

/**
 * Nothing to do: the address already chosen in the cart is the destination.
 */
const address = async () => {};
const studio = async (page: Page) => {
  await page.getByRole('button', { name: 'Change Address' }).click();
  await page.getByRole('radio', { name: 'Studio' }).click();
  await page.goBack();
  // The cart has to show the new address before prices are compared, or the old one would still be
  // in use.
  await expect(page.locator('app-shopping-cart app-address-card')).toContainText('Studio');
};

const roads: Road[] = [
  {
    service: 'International',
    ways: [address],
    // With a single destination there is one total, so for this courier the comparison of prices
    // says nothing.
    take: (page) => choose(page, 'Delivery Service', 'Long Wake'),
    shown: 'INDONESIA',
    order: {
      delivery_courier: 'Long Wake',
      delivery_method: 'Long Wake',
      delivery_price: 62_763,
      delivery_shipper_destination_name: 'INDONESIA',
      delivery_shipper_destination_id: 101,
      delivery_shipper_rate_id: 92,
    },
  },
  {
    service: 'TIKI',
    ways: [
      async (page) => {
        // The cities depend on the province, which comes first. The second way changes the city
        // alone, and the order must still say Bali.
        await pick(page, 'Province', 'Bali');
        await pick(page, 'City', 'Denpasar');
      },
      (page) => pick(page, 'City', 'Gianyar'),
    ],
    take: (page) => choose(page, 'Delivery Service', 'ECO - Economy'),
    shown: 'Cost: Rp.',
    order: {
      delivery_courier: 'TIKI',
      delivery_method: 'ECO',
      _delivery_province: 'Bali',
      _delivery_city: 'Gianyar',
    },
  },
  {
    service: 'POS Malaysia',
    ways: [(page) => choose(page, 'Select Zone', 'Sabah'), (page) => choose(page, 'Select Zone', 'Sarawak')],
    shown: 'Delivery Summary: Rp. 7,000.00',
    order: { delivery_courier: 'POS Malaysia', delivery_method: 'POS Malaysia', delivery_price: 7000 },
  },
  {
    service: 'Delivery Estimation',
    ways: [address, studio],
    // The label begins with the carrier, but in the order the service is the courier and the
    // carrier the method.
    take: (page) => pick(page, 'Delivery Service', /^Loon Air - Next day/),
    shown: '1 working day',
    order: {
      delivery_courier: 'Next day',
      delivery_method: 'Loon Air',
      ship_time_carrier_id: 'carrier-1',
      ship_time_service_id: 'service-1',
    },
  },
  {
    service: 'The green van',
    ways: [
      (page) => choose(page, 'Residential Type', 'Residential'),
      (page) => choose(page, 'Residential Type', 'Business'),
    ],
    take: (page) => choose(page, 'Rates', 'By bicycle'),
    shown: 'IDR',
    order: { delivery_service: 'green-van', delivery_courier: '-', delivery_method: 'No Service' },
  },
  {
    service: 'Canada Post',
    ways: [address, studio],
    take: (page) => choose(page, 'Delivery Service', 'Xpresspost'),
    shown: 'Expected Transit Time',
    order: {
      delivery_courier: 'Xpresspost',
      delivery_method: 'DOM.XP',
      expected_delivery_date: '2031-03-05',
      expected_transit_time: '3',
    },
  },
];

// Each road becomes a test of its own. Where there are two ways, both are walked in the same cart,
// so that a price left over from the first would show.
for (const { service, ways, take, shown, order } of roads) {
  test(`${service}: a price for each destination, up to the order`, async ({ client, page, phone }) => {
    await openCart({ client, page, phone }, [reef], { options: everyCourier, shipper_accounts });
    await choose(page, 'Select Delivery', service);
    await expect(checkout(page)).toBeDisabled();
    const totals: (string | null)[] = [];
    for (const way of ways) {
      await way(page);
      // Nothing is left of the price of the destination before.
      if (take) await expect(total(page)).toHaveText('Rp. 95,000.00');
      await take?.(page);
      await expect(checkout(page)).toBeEnabled();
      totals.push(await total(page).textContent());
    }
    // As many different totals as destinations: two ways with equal totals would leave a set of
    // one, and mean that the second price was never applied.
    expect(new Set(totals).size).toBe(ways.length);
    await expect(section(page)).toContainText(shown);
    await checkout(page).click();
    await expect(alert(page)).toContainText('Your Order Submitted Successfully');
    const [{ body }] = await client.orders();
    expect(body).toMatchObject(order);
  });
}

test('without an address book, a country is picked', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef], { options: { ...plain, address_list_enabled: false } });
  await choose(page, 'Select Delivery', 'International');
  await pick(page, 'Country', 'SWEDEN');
  await choose(page, 'Delivery Service', 'Tern Post - Seabird');
  await expect(section(page)).toContainText('SWEDEN');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({
    delivery_shipper_destination_id: 111,
    delivery_shipper_destination_name: 'SWEDEN',
  });
});

test('a rider goes to a point on the map, where the road leads there', async ({ client, page, phone }) => {
  // The method is serviceable but not active, which has to count as no delivery to that place.
  const far = { content: { Instant: { shipment_method: 'Instant', serviceable: true, active: false } } };
  await openCart({ client, page, phone }, [reef], {
    options: plain,
    answers: { get_gosend_estimated_cost: { body: far } },
  });
  await choose(page, 'Select Delivery', 'GO-SEND');
  await expect(section(page)).toContainText('Delivered from : Kelombari');
  await rideTo(page, 'Lighthouse');
  await expect(alert(page)).toContainText('Layanan GO-SEND belum tersedia');
  await answerAlert(page, 'OK');
  await expect(checkout(page)).toBeDisabled();

  await client.change({ answers: { get_gosend_estimated_cost: null } });
  await rideTo(page, 'Harbour');
  await page.getByRole('radio', { name: /^Same Day - Rp\. 17250/ }).click();
  // 95,000 for the goods and 17,250 for the ride.
  await expect(total(page)).toHaveText('Rp. 112,250.00');
  await rideTo(page, 'Lighthouse');
  // Another point on the map drops the ride chosen for the last one, though the same method is
  // offered again.
  await expect(total(page)).toHaveText('Rp. 95,000.00');
  await page.getByRole('radio', { name: /^Same Day/ }).click();
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({
    delivery_courier: 'GO-SEND',
    delivery_method: 'SameDay',
    delivery_gosend_lat: -8.4602,
    delivery_gosend_lng: 119.8955,
  });
});

test('nobody is sent to the place before the one that was tapped', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef], { options: plain });
  await choose(page, 'Select Delivery', 'GO-SEND');
  await page.getByRole('button', { name: 'Choose Destination' }).click();
  const map = page.locator('app-go-send-map');
  const confirm = map.getByRole('button', { name: 'Confirm Destination' });
  // The map looks ready before the look-up is replaced, so that the replacement meets the place
  // tapped below.
  await expect(confirm).toBeEnabled();
  // The first look-up takes its time, and finds nothing.
  await page.evaluate(() => {
    const { maps } = (window as unknown as { google: { maps: MapLibrary } }).google;
    const prototype = maps.Geocoder.prototype as InstanceType<MapLibrary['Geocoder']>;
    const { geocode } = prototype;
    // Replaces a single look-up: the real one is put back as soon as this is called. The callback
    // is kept until the test sends the event "lost", while the promise is settled at once with no
    // results.
    prototype.geocode = function (_, callback) {
      prototype.geocode = geocode;
      window.addEventListener('lost', () => callback?.(null, 'ERROR'));
      return Promise.resolve({ results: [] });
    };
  });
  await map.getByRole('searchbox').fill('Harbour');
  await map.getByText('Harbour, Kelombari').click();
  // Confirming now would send the rider to the place before, as the new one has no coordinates
  // yet.
  await expect(confirm).toBeDisabled();
  await page.evaluate(() => window.dispatchEvent(new Event('lost')));
  // After the failure the suggestion is still there for a second tap, and the button stays
  // disabled until that one has succeeded.
  await expect(map.getByText('Harbour, Kelombari')).toBeVisible();
  await expect(confirm).toBeDisabled();
  await map.getByText('Harbour, Kelombari').click();
  await confirm.click();
  await expect.poll(() => client.requests('get_gosend_estimated_cost')).toHaveLength(1);
  const [{ path }] = await client.requests('get_gosend_estimated_cost');
  // One request for a price, and with the coordinates of the Harbour.
  expect(path).toContain('/-8.4731/119.8652');
});

test('a rider whom only the back-end lists has a destination and a price, too', async ({
  client,
  page,
  phone,
}) => {
  // The list of couriers comes as JSON inside a text, within an answer that is itself JSON.
  const data = JSON.stringify([{ code: 'gosend' }]);
  await openCart({ client, page, phone }, [reef], {
    options: { ...plain, ...goodsAlone, order_delivery: 'YES' },
    answers: { get_order_delivery: { body: { success: true, data } } },
  });
  // Waits until the form is filled in and nothing is loading, so that the disabled button is due
  // to the missing destination.
  await expect(page.getByLabel('Your name')).toHaveValue('Sanna Ekberg');
  await expect(page.locator('ion-progress-bar')).toHaveCount(0);
  await expect(checkout(page)).toBeDisabled();
  await rideTo(page, 'Lighthouse');
  // A destination without a method isn't enough.
  await expect(checkout(page)).toBeDisabled();
  await page.getByRole('radio', { name: /^Same Day/ }).click();
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  expect(body).toMatchObject({ delivery_gosend_lat: -8.4602, delivery_method: 'SameDay' });
});

test('the post wants its question and its answer back', async ({ client, page, phone }) => {
  await openCart({ client, page, phone }, [reef], { options: { ...plain, tax_enabled: true } });
  await choose(page, 'Select Delivery', 'POS Indonesia');
  await choose(page, 'Delivery Service', 'Paket Jumbo');
  await expect(section(page)).toContainText('3-5');
  await checkout(page).click();
  await expect(alert(page)).toContainText('Your Order Submitted Successfully');
  const [{ body }] = await client.orders();
  // The value of the goods includes the tax: 95,000 and 11 percent of it, 10,450, make 105,450.
  // The response is returned with both services it offered, where the empty object stands for any
  // second entry, while the delivery data holds just the one chosen.
  expect(body).toMatchObject({
    delivery_courier: 'Paket Jumbo',
    delivery_method: '447',
    pos_indonesia_request_get_fee: { receiver_zip_code: '86554', weight: 250, valuegoods: 105_450 },
    pos_indonesia_response_get_fee: { response: { data: [{ serviceCode: '240' }, {}] } },
    pos_indonesia_delivery_data: { serviceCode: '447' },
    pos_indonesia_dimensions: { weight: 250 },
  });
});

test('a courier that fails or refuses leaves the others usable', async ({ client, page, phone }) => {
  // Three ways to fail: a refusal in the body, an error status, and a refusal with a message of
  // its own, which is shown in a toast instead of the general alert.
  await openCart({ client, page, phone }, [reef], {
    options: everyCourier,
    shipper_accounts,
    answers: {
      canada_post_get_rates: { body: { result: 'failed' } },
      get_pos_malaysia_cost: { status: 500 },
      post_postmen_calculate_rate: { body: { success: false, message: 'No vans today.' } },
    },
  });
  await choose(page, 'Select Delivery', 'Canada Post');
  await expect(alert(page)).toContainText('Delivery unavailable');
  await answerAlert(page, 'OK');
  await choose(page, 'Select Delivery', 'The green van');
  await choose(page, 'Residential Type', 'Residential');
  await expect(page.locator('ion-toast')).toContainText('No vans today.');
  // A loading overlay left behind by the failure would block the other couriers.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(checkout(page)).toBeDisabled();
  await choose(page, 'Select Delivery', 'POS Malaysia');
  await choose(page, 'Select Zone', 'Sabah');
  await expect(alert(page)).toContainText('Delivery unavailable');
  await answerAlert(page, 'OK');
  await client.change({ answers: { get_pos_malaysia_cost: null, post_postmen_calculate_rate: null } });
  // Choosing the same zone once more has to ask for the price again, although the choice itself is
  // unchanged.
  await choose(page, 'Select Zone', 'Sabah');
  await expect(checkout(page)).toBeEnabled();
  await choose(page, 'Select Delivery', 'The green van');
  // The residential type isn't chosen a second time: the earlier choice still holds when one comes
  // back to this courier.
  await choose(page, 'Rates', 'By bicycle');
  await expect(checkout(page)).toBeEnabled();
});

test('accounts that the back-end lists are called by their descriptions', async ({ client, page, phone }) => {
  // One code has an account with a description and one hasn't. The first is shown by its
  // description, the other by its bare code.
  const listed = ['two-wheels', 'green-van'].map((code) => ({ code, type: 'postmen_delivery' }));
  await openCart({ client, page, phone }, [reef], {
    options: { ...plain, order_delivery: 'YES' },
    shipper_accounts,
    answers: { get_order_delivery: { body: { success: true, data: JSON.stringify(listed) } } },
  });
  await expect(select(page, 'Select Delivery')).toContainText('two-wheels');
  await choose(page, 'Select Delivery', 'The green van');
  await choose(page, 'Residential Type', 'Residential');
  await choose(page, 'Rates', 'By bicycle');
  await expect(checkout(page)).toBeEnabled();
});
