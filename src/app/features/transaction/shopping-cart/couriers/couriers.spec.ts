import { Address } from '@core/data/records';
import { courierOf } from '../delivery-services';
import { Rate, Shipment, Sources } from './courier';

const parcelOf = (totalWeight: number) => ({
  totalWeight,
  parsedTotalWeight: Math.ceil(totalWeight) / 1000,
  dimensionMax: 30,
  dimensionSecond: 0,
  dimensionMinSum: 5,
});
const address: Address = {
  id: 7,
  shipping_address: 'Berth 4',
  postal: '80571',
  phone_code: '62',
  phone_number: '0044',
};
const options: Record<string, string> = {
  gosend_origin_lat: '-8.1',
  gosend_origin_lng: '115.1',
  data_sender_gosend: '{"map_latitude":"","map_longtitude":"115.9"}',
};

function shipmentFor(service: string, grams = 250): Shipment {
  return {
    service,
    address,
    destination: { address: 7, country: 101, state: 4 },
    picked: {
      rajaongkir_city: { id: '17', name: 'Badung' },
      zone: { id: 'Z1', name: 'Sabah' },
      point: { id: 'p', name: '', point: { lat: 1, lng: 2 } },
      residential_type: { id: 'business', name: 'Business' },
    },
    parcel: parcelOf(grams),
    cart: [{ id: 3, title: 'Tea', image: '', qty: 2, price: '9.50', weight: 0 }],
    username: 'Sanna',
    company_id: 1,
    vendor_id: 0,
    isOn: () => true,
    getCourierOption: (key) => options[key],
  };
}

/** Each courier weighs in its own way. */
it.each<[string, number, Record<string, unknown>]>([
  ['international', 1500, { destination_id: 101, weight: 1.5 }],
  ['jne', 60, { city_id: '17', sender_city_id: '152', weight: 100, service: 'jne' }],
  ['tiki', 100.5, { weight: 100.5, service: 'tiki' }],
  ['pos_malaysia', 0, { weight: 1, zone: 'Z1' }],
  ['pos_malaysia', 250, { weight: 0.25 }],
  ['canada_post', 1200, { weight: 1.2, postal_code: '80571' }],
  ['pos_indonesia', 1200, { weight: 1200, receiver_zip_code: '80571' }],
  ['gosend', 0, { origin_lat: '-8.1', origin_lng: '115.9', destination_lat: 1 }],
  ['ship_time', 0, { vendor_id: 0, customer_address_id: 7 }],
  [
    'a-1',
    0,
    {
      shipper_id: 'a-1',
      parcel_weight: 1,
      parcel_height: 1,
      parcel_depth: 5,
      ship_to_phone: '620044',
      ship_to_street1: 'Berth 4',
    },
  ],
])('%s is asked about %d grams', (service, grams, request) => {
  expect(courierOf(service)?.request(shipmentFor(service, grams))).toMatchObject(request);
});

it('describes the goods to a house of couriers', () => {
  const { item } = courierOf('a-1')!.request(shipmentFor('a-1'))!;
  expect(JSON.parse(String(item))).toEqual([
    {
      description: 'Tea',
      quantity: 2,
      price_amount: 9.5,
      weight: 1,
      sku: 'PRODUCT3',
      origin_country: 'IDN',
      price_currency: 'IDR',
    },
  ]);
});

const quote = (amount: unknown, transitDays: unknown = 1) => ({
  carrierName: 'Goose',
  serviceName: 'Air',
  transitDays,
  totalBeforeTaxes: { amount, currency: 'CAD' },
});

/** Only what has a price is offered. */
it.each<[string, unknown, [string, number][]]>([
  ['international', { shipper: null }, []],
  [
    'jne',
    {
      rajaongkir: {
        results: [{ costs: [{ service: 'A', description: 'b', cost: [{ value: 0 }] }, { service: 'C' }] }],
      },
    },
    [['A - b', 0]],
  ],
  ['jne', { rajaongkir: { results: [] } }, []],
  ['gosend', { content: [{ shipment_method: 'Now', serviceable: true, active: true, price: null }] }, []],
  ['pos_malaysia', { result: '[{"totalAmount":"7.40"},{"totalAmount":1}]' }, [['POS Malaysia', 7.4]]],
  ['pos_malaysia', { result: '[{"totalAmount":"soon"}]' }, []],
  ['pos_malaysia', { result: '<html>' }, []],
  ['ship_time', { availableRates: [quote(250), quote(null)] }, [['Goose - Air - 1 working day -  2.5', 2.5]]],
  ['ship_time', { availableRates: [quote(250, null)] }, [['Goose - Air -  2.5', 2.5]]],
  ['canada_post', { result: 'success', data: [{ 'service-name': 'X' }] }, []],
  ['pos_indonesia', { result: 'success', response: {} }, []],
  ['a-1', { success: true, response: { data: { rates: [{ service_name: 'Van' }] } } }, []],
])('%s answers %j', async (service, answer, offered) => {
  const reply = () => Promise.resolve(answer);
  const sources = {
    services: { get: reply, post: reply, postWithTokenInBody: reply },
    pageLoader: { load: () => Promise.resolve({}) },
    alerts: { busy: (_: string, work: () => unknown) => work() },
  } as unknown as Sources;
  const rates = (await courierOf(service)!.ask(sources, {}, 0, shipmentFor(service))) as Rate[];
  expect(rates.map(({ label, price }) => [label, price])).toEqual(offered);
});

it('tells a town from the regency of its name, and orders by the name alone', async () => {
  const { steps, addition } = courierOf('jne')!;
  const results = [
    { city_id: '455', type: 'Kabupaten', city_name: 'Tangerang' },
    { city_id: '456', type: 'Kota', city_name: 'Tangerang' },
    { city_id: '457', type: 'Kota', city_name: 'Tangerang Selatan' },
  ];
  const services = { get: () => Promise.resolve({ rajaongkir: { results } }) };
  const cities = await steps.at(-1)!.load!({ services } as unknown as Sources, undefined);
  expect(cities.map(({ name }) => name)).toEqual([
    'Tangerang (Kabupaten)',
    'Tangerang (Kota)',
    'Tangerang Selatan',
  ]);
  const shipment = { ...shipmentFor('jne'), picked: { rajaongkir_city: cities[1] } };
  expect(addition!(shipment).meta).toMatchObject({ _delivery_city: 'Tangerang' });
});
