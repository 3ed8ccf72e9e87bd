/*
 * Answers what a checkout asks about delivery: the places to choose from, the rates for a
 * destination and weight, and a vendor's pick-up addresses. Places are read one level at a time,
 * each answer giving the ids with which the next level is asked for. Rates come from the client's
 * own records and are priced by freight for the chosen region.
 */
import type { Id } from '../../src/app/core/data/records';
import type { RateRecord } from '../client/delivery';
import { freight } from '../shop/freight';
import { courierId, ownId, partsOf, regionPath } from '../shop/regions';
import { Call, Route } from '../wire/call';

const home = 101;

/** The couriers: where they go, and for how much. */
export const deliveryRoutes: Route[] = [
  {
    name: 'get_content',
    at: 'GET /v1/get-shipper-provinces',
    token: 'bearer',
    // placesIn takes courier ids and turns them back with ownId, so home, an own id, is converted
    // first.
    answer: () => placesIn(courierId(home)),
  },
  ...['city', 'suburbs', 'area'].map((level): Route => ({
    name: 'get_content',
    at: `GET /v1/get-shipper-${level}/:id`,
    token: 'bearer',
    answer: ({ params }) => placesIn(params.id),
  })),
  { name: 'get_shipper_delivery_rates', at: 'GET /v1/cst-expedition/get-available-rates', answer: getRates },
  {
    name: 'get_takeaway_address',
    at: 'GET /v1/get-pick-up-address/:appId/:vendor_id',
    token: 'bearer',
    // A branch without vendor_id counts as vendor 0, so a request for 0 finds it.
    answer: ({ client, params }) => ({
      result: 'success',
      data: client.branches.filter(({ vendor_id = 0 }) => String(vendor_id) === params.vendor_id),
    }),
  },
];

function placesIn(id: Id) {
  const rows = partsOf(ownId(id)).map(({ shipper_id, name }) => ({ id: shipper_id, name }));
  return { success: true, shipper: { data: { rows } } };
}

function getRates({ client, query }: Call) {
  // A missing or zero area becomes NaN or 0, both falsy, and so falls through to the city.
  const area = Number(query.destination_area_id);
  // Abroad there are no areas: the courier goes by the city, or else by the state.
  const region = area
    ? ownId(area)
    : Number(query.destination_city_id) || Number(query.destination_suburb_id);
  // The weight is multiplied by 1000 for freight: a wt of 1.5 is priced as 1500.
  const offer = (rate: RateRecord) => ({
    rate_id: rate.id,
    name: rate.courier,
    rate_name: rate.service,
    finalRate: String(freight(rate, region, Number(query.wt) * 1000)),
    min_day: rate.min_day,
    max_day: rate.max_day,
    ...(!rate.kind && { isCustomRate: true }),
  });
  // Called without a kind, this matches the rates that have none, which are the custom ones.
  const ofKind = (kind?: RateRecord['kind']) => client.rates.filter((rate) => rate.kind === kind).map(offer);
  return {
    custom_rates: { success: true, custom_rates: ofKind() },
    shipper: {
      success: true,
      shipper: {
        status: 'success',
        data: {
          destinationArea: regionPath(region)
            .slice(1)
            .reverse()
            .map(({ name }) => name)
            .join(', '),
          rates: {
            logistic: {
              regular: ofKind('regular'),
              express: ofKind('express'),
              trucking: ofKind('trucking'),
            },
          },
        },
      },
    },
  };
}
