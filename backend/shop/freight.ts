import type { Id } from '../../src/app/core/data/records';
import type { ClientApp } from '../client/client-app';
import type { RateRecord } from '../client/delivery';
import type { UserRecord } from '../client/users';
import type { Call } from '../wire/call';
import { chargesFor } from './couriers';
import { findOffer } from './offers';
import { distanceTo, levelsOf, ownId, regionPath } from './regions';

/** What a courier takes to carry so many grams to a region. No two regions cost the same. */
export function freight({ base, per_kilo }: RateRecord, region: Id, grams: number): number {
  const hundreds = Number(((per_kilo * grams) / 100_000).toFixed(6));
  return base + Math.ceil(hundreds) * 100 + distanceTo(region) * 750;
}

/** What the order may name as the price of its way; nothing when no such way is offered. */
export function freightsOf(call: Call, user: UserRecord): number[] {
  const { client, body } = call;
  if (['no_service', 'pickup', '', undefined].includes(body.delivery_service as string)) return [0];
  const ids = String(body.product_ids).split(',');
  if (ids.every((id) => findOffer(client, id)?.metas.free_delivery)) return [0];
  if (body.delivery_service !== 'domestic') return chargesFor(call, user);
  const rate = client.rates.find(({ id }) => String(id) === String(body.delivery_shipper_rate_id));
  const region = destinationOf(call, user);
  return rate && region ? [freight(rate, region, Number(body.total_weight))] : [];
}

/** An address tells where the goods go, whatever else the order says. */
function destinationOf({ client, body }: Call, user: UserRecord): Id | undefined {
  const saved = user.addresses?.find(({ id }) => String(id) === String(body.shipping_address_id));
  if (saved) return regionIn(client, saved.shipping.region);
  const typed = body.shipping_address as Record<string, Id | undefined> | undefined;
  if (typed) return typed.cst_delivery_area_id ?? typed.city_id ?? typed.state_id;
  const area = Number(body.delivery_shipper_destination_id);
  return area ? ownId(area) : undefined;
}

/** The smallest part of a region that the client's home country has a name for. */
export function regionIn({ options }: ClientApp, region: Id): Id | undefined {
  return regionPath(region).slice(0, levelsOf(options.app_origin).length).at(-1)?.id;
}
