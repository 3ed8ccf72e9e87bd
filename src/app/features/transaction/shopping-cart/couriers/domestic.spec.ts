/*
 * Checks ratesOf and domestic.request against hand-made data, without a back-end. One answer
 * serves every row of the table, so what differs between rows is the switches and the stored
 * courier selection. The second test starts from a shipment without a usable destination and
 * varies the places, to see which ids reach the request.
 */
import { Address } from '@core/data/records';
import { Shipment } from './courier';
import { domestic, ratesOf } from './domestic';

/**
 * Runs two to four days, with one bound a number and the other a string, since both forms must be
 * readable. The casts let a test pass a missing name or a price that is no number.
 */
const rate = (name: string | null | undefined, finalRate: unknown, more: object = {}) => ({
  rate_id: 1,
  name: name as string,
  rate_name: 'Fast',
  finalRate: finalRate as string,
  min_day: 2,
  max_day: '4',
  ...more,
});
const own = { isCustomRate: true };
/**
 * JNE is among the usual couriers, so its three rates drop out for their prices alone: 'ask', an
 * empty text and -4. The free rate of the client's own stays, as 0 is a price.
 */
const answer = {
  custom_rates: {
    success: true,
    custom_rates: [rate(undefined, 5, own), rate(null, 4, own), rate('Free', 0, own)],
  },
  shipper: {
    success: true,
    shipper: {
      status: 'success',
      data: {
        destinationArea: 'Harbour',
        rates: {
          logistic: {
            regular: [rate(null, 3), rate('J&T', '9.50'), rate('Lion Parcel', 8), rate('Two Word Name', 7)],
            express: [rate('JNE', 'ask'), rate('JNE', ''), rate('JNE', -4), rate('Unheard', 1)],
            trucking: [rate('Fast', 6)],
          },
        },
      },
    },
  },
};

/** What is on, which couriers are selected, and what is offered. */
it.each<[string[], string | undefined, string[]]>([
  [['custom_delivery_enabled'], undefined, [' - Fast 5', ' - Fast 4', 'Free - Fast 0']],
  [['shipper_enabled'], undefined, ['J&T - Fast 9.5', 'Lion Parcel - Fast 8']],
  [['shipper_enabled'], '{"fast":true,"jnt":false}', ['Fast 6']],
  [['shipper_enabled'], '{"two_word name":true}', ['Two Word Name - Fast 7']],
  [[], undefined, []],
])('with %j on and the couriers %s', (on, selection, offered) => {
  // The selection comes back whatever option is asked for, which is enough because ratesOf reads a
  // single courier option.
  const settings = { isOn: (option: string) => on.includes(option), getCourierOption: () => selection };
  const rates = ratesOf(answer, settings);
  expect(rates.map(({ label, price }) => `${label} ${price}`)).toEqual(offered);
  expect(rates.every(({ time }) => time === '2-4 days')).toBe(true);
  expect(rates.every(({ facts }) => facts?.ui_text_delivery_destination_area === 'Harbour')).toBe(true);
  expect(ratesOf({}, settings)).toEqual([]);
});

it('asks for a parcel to a place, as soon as it knows the place', () => {
  const shipment: Shipment = {
    service: 'domestic',
    address: undefined,
    destination: {},
    picked: { province: { id: 7, name: 'P' } },
    parcel: {
      totalWeight: 1234.2,
      parsedTotalWeight: 2,
      dimensionMax: 3,
      dimensionSecond: 2,
      dimensionMinSum: 1,
    },
    cart: [],
    username: undefined,
    company_id: 9,
    vendor_id: 0,
    isOn: () => true,
    getCourierOption: () => undefined,
  };
  const address: Address = { id: 1 };
  expect(domestic.request(shipment)).toBeUndefined();
  expect(domestic.request({ ...shipment, address, destination: { country: 1 } })).toBeUndefined();

  const picked = { suburb: { id: 70, name: 'S' }, area: { id: 71, name: 'A' } };
  // A guest's picks, an address with an area, and an address with a state. The second loses its
  // city 6 because it has no state; the third sends state 4 in the suburb's place.
  const places = [
    domestic.request({ ...shipment, picked }),
    domestic.request({ ...shipment, address, destination: { city: 6, suburb: 60, area: 61 } }),
    domestic.request({ ...shipment, address, destination: { state: 4, city: 5 } }),
  ].map((request) => [
    request?.['destination_area_id'],
    request?.['destination_suburb_id'],
    request?.['destination_city_id'],
  ]);
  expect(places).toEqual([
    [71, 70, 0],
    [61, 60, 0],
    [undefined, 4, 5],
  ]);
  expect(domestic.request({ ...shipment, picked })).toMatchObject({
    origin_area_id: '4870',
    origin_suburb_id: '507',
    wt: 1.2342,
  });
});
