/*
 * Quotes delivery prices in the differing answer forms of several couriers. The handlers share one
 * path: turn the destination into a way, take the service's fares, and let `charge` price each
 * fare for that way and the weight. What differs is how the destination is given (country, city,
 * point, zone, address or postal code), the unit of the weight and the shape around the result.
 * Since `charge` gets its weight in grams, a handler must convert first where its courier counts
 * in thousands of grams.
 */
import {
  charge,
  countriesOf,
  Fare,
  faresOf,
  furtherToBusiness,
  wayToAddress,
  wayToPoint,
  wayToPostal,
  zones,
} from '../shop/couriers';
import { allCountries, distanceTo, partsOf } from '../shop/regions';
import { Call, found, Route } from '../wire/call';

/** The couriers of other houses: each answers in its own form. */
export const courierRoutes: Route[] = [
  {
    name: 'get_content',
    at: 'GET /v1/get-shipper-countries',
    token: 'bearer',
    answer: ({ client }) => ({ success: true, shipper: { data: { rows: countriesOf(client) } } }),
  },
  {
    name: 'get_shipper_intl_delivery_rates',
    at: 'GET /v1/get-shipper-intl-rate/:area_id/:destination_id/:weight/:max/:second/:sum/:value/:type',
    answer: ({ client, params }) => {
      // The destination may be given by either of a country's two ids, so both are tried.
      const asked = Number(params.destination_id);
      const { way } = found(
        countriesOf(client).find(({ id, country_id }) => id === asked || country_id === asked),
        'country',
      );
      // Rate ids follow the order of the fares, 91 for the first and 92 for the second. A weight
      // of 1.5 is charged as 1500 grams.
      const international = faresOf('international').map((fare, index) => ({
        rate_id: 91 + index,
        name: fare.code,
        rate_name: fare.name,
        finalRate: charge(fare, way, Number(params.weight) * 1000),
        min_day: 9,
        max_day: 21,
      }));
      return { shipper: { data: { rates: { logistic: { international } } } } };
    },
  },
  {
    name: 'get_rajaongkir_provinces',
    at: 'GET /v1/raja-ongkir-province/0',
    // Provinces are the parts of the first country in `allCountries`, so the order of that list
    // matters here.
    answer: () =>
      results(
        partsOf(allCountries[0].id).map(({ id, name }) => ({ province_id: String(id), province: name })),
      ),
  },
  {
    name: 'get_rajaongkir_cities',
    at: 'GET /v1/raja-ongkir-city/0/:id',
    // Cities come from the same `partsOf` as the provinces, one level down: the id sent is that of
    // a province.
    answer: ({ params }) =>
      results(partsOf(params.id).map(({ id, name }) => ({ city_id: String(id), city_name: name }))),
  },
  {
    name: 'get_rajaongkir_cost',
    at: 'GET /v1/raja-ongkir-cost/:city_id/:sender_city_id/:weight/:service',
    answer: ({ params: { city_id, weight, service } }) => {
      // This weight is passed on without conversion, unlike the international one. The way depends
      // on the destination city alone.
      const costs = faresOf(service).map((fare) => ({
        service: fare.code,
        description: fare.name,
        cost: [{ value: charge(fare, distanceTo(city_id), Number(weight)), etd: '2-3' }],
      }));
      return results([{ code: service, name: service.toUpperCase(), costs }]);
    },
  },
  {
    name: 'get_gosend_estimated_cost',
    at: 'GET /v1/gosend/estimate-price/:origin_lat/:origin_lng/:lat/:lng',
    answer: ({ params: { lat, lng } }) => {
      const way = wayToPoint(lat, lng);
      // The weight is 0 because the request has none, so a ride is priced by its fare and its way.
      const rides = faresOf('gosend').map((fare) => ({
        shipment_method: fare.code,
        shipment_method_description: fare.name,
        serviceable: true,
        // Nobody rides across the sea.
        active: way < 100,
        price: { total_price: charge(fare, way, 0) },
      }));
      // The answer is an object keyed by shipment method rather than a list, so two fares with the
      // same code would overwrite each other.
      return { content: Object.fromEntries(rides.map((ride) => [ride.shipment_method, ride])) };
    },
  },
  {
    name: 'get_pos_malaysia_zones',
    at: 'GET /v1/pos-malaysia/get-type-of-zone',
    // The zone's place in `zones` becomes its code, and the cost route reads it back, so
    // reordering the list changes prices. The result is JSON text inside the answer, which the
    // client has to parse a second time.
    answer: () => ({
      result: JSON.stringify(zones.map((description, index) => ({ zoneCode: `Z${index}`, description }))),
    }),
  },
  {
    name: 'get_pos_malaysia_cost',
    at: 'GET /v1/pos-malaysia/get-pos-laju-domestic/:weight/:zone',
    answer: ({ params: { weight, zone } }) => {
      const [fare] = faresOf('pos_malaysia');
      // "Z3" loses its letter and becomes 3, which serves directly as the way; a weight of 2 is
      // charged as 2000 grams.
      const price = charge(fare, Number(zone.slice(1)), Number(weight) * 1000);
      return { result: JSON.stringify([{ totalAmount: price.toFixed(2) }]) };
    },
  },
  {
    name: 'ship_time_rates',
    at: 'POST /v1/ship-time/rates',
    token: 'body',
    answer: ({ client, body }) => {
      // The request gives only an address id, so its owner is found by searching the addresses of
      // the users, some of whom have none.
      const owner = client.users.find(({ addresses }) =>
        addresses?.some(({ id }) => id === body.customer_address_id),
      );
      const way = wayToAddress(owner, body.customer_address_id as number | undefined);
      const items = JSON.parse(String(body.items)) as { weight?: number; quantity: number }[];
      // An item without a weight counts as 1. Two items of 200 and three without a weight come to
      // 400 + 3 = 403.
      const grams = items.reduce((sum, { weight = 1, quantity }) => sum + weight * quantity, 0);
      // Amounts go out in hundredths, so a charge of 12000 is sent as 1200000. The transit time
      // falls with the index: 3 days for the first fare, 1 for the second.
      const quoteOf = (fare: Fare, index: number) => ({
        carrierName: fare.code,
        serviceName: fare.name,
        carrierId: `carrier-${index}`,
        serviceId: `service-${index}`,
        transitDays: 3 - 2 * index,
        totalBeforeTaxes: { amount: charge(fare, way, grams) * 100, currency: 'IDR' },
      });
      return { availableRates: faresOf('ship_time').map(quoteOf) };
    },
  },
  {
    name: 'get_shipper_account',
    at: 'GET /v1/postmen/get-shipper-account/:appId',
    answer: ({ client }) => ({ shipper_accounts: client.shipper_accounts }),
  },
  {
    name: 'post_postmen_calculate_rate',
    at: 'POST /v1/postmen/calculate-rate/:appId',
    answer: ({ client, body }) => {
      // Must come before the fares are read, because the account's id doubles as the name of the
      // service passed to `faresOf`.
      if (!client.shipper_accounts.some(({ shipper_id }) => shipper_id === body.shipper_id)) {
        return { success: false, message: 'This account is closed.' };
      }
      // A business address lengthens the way instead of adding a fixed sum, so the surcharge
      // passes through each fare's own calculation.
      const further = body.ship_to_type === 'business' ? furtherToBusiness : 0;
      const way = wayToPostal(body.ship_to_postal_code) + further;
      const rates = faresOf(body.shipper_id).map((fare) => ({
        service_name: fare.name,
        total_charge: { amount: charge(fare, way, Number(body.parcel_weight)), currency: 'IDR' },
      }));
      return { success: true, response: { data: { rates } } };
    },
  },
  {
    name: 'canada_post_get_rates',
    at: 'POST /v1/canada-post/get-rates/:appId',
    // Later fares are the faster ones: the first is expected on day 6 after 4 days in transit, the
    // second on day 5 after 3. The price is sent as text with two decimals.
    answer: ({ body }) => ({
      result: 'success',
      data: byPostal('canada_post', body.postal_code, Number(body.weight) * 1000).map(
        ({ fare, price }, index) => ({
          'service-code': fare.code,
          'service-name': fare.name,
          'price-details': { due: price.toFixed(2) },
          'service-standard': {
            'expected-delivery-date': `2031-03-0${6 - index}`,
            'expected-transit-time': 4 - index,
          },
        }),
      ),
    }),
  },
  { name: 'pos_indonesia_get_rates', at: 'POST /v1/pos-indonesia/get-fee', answer: getFees },
];

function results(results: object[]) {
  return { rajaongkir: { results } };
}

/**
 * Keeps the fare beside its price, so that callers can add the code and name in their own form.
 * The weight must already be in grams.
 */
function byPostal(service: string, postal: unknown, grams: number) {
  return faresOf(service).map((fare) => ({ fare, price: charge(fare, wayToPostal(postal), grams) }));
}

function getFees({ body }: Call) {
  // The weight goes in as it comes, without the factor of 1000 used for `canada_post`. The
  // estimate moves by a day with each fare, from "2-4" to "3-5".
  const data = byPostal('pos_indonesia', body.receiver_zip_code, Number(body.weight)).map(
    ({ fare, price }, index) => ({
      serviceCode: fare.code,
      serviceName: fare.name,
      totalFee: String(price),
      estimation: `${2 + index}-${4 + index}`,
    }),
  );
  // The double `response` is part of the answer's form; `getFees` wraps the list itself because
  // `results` makes a different shape.
  return { result: 'success', response: { response: { data } } };
}
