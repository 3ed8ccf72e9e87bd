import { UiTextTable } from '@core/client/ui-texts';
import { isAccount } from '../delivery-services';
import { canadaPost } from './canada-post';
import { Courier } from './courier';
import { domestic } from './domestic';
import { goSend } from './go-send';
import { international } from './international';
import { posIndonesia } from './pos-indonesia';
import { posMalaysia } from './pos-malaysia';
import { postmen } from './postmen';
import { rajaOngkir } from './raja-ongkir';
import { shipTime } from './ship-time';

/** By delivery service */
const couriers: Record<string, Courier> = {
  domestic,
  international,
  jne: rajaOngkir,
  pos: rajaOngkir,
  tiki: rajaOngkir,
  gosend: goSend,
  pos_malaysia: posMalaysia,
  ship_time: shipTime,
  canada_post: canadaPost,
  pos_indonesia: posIndonesia,
};

/** Nothing for a service that nobody carries out, such as the buyer's own way to a branch. */
export function courierOf(service: string): Courier | undefined {
  if (isAccount(service)) return postmen;
  return Object.hasOwn(couriers, service) ? couriers[service] : undefined;
}

/** What the couriers' questions are called, by the steps' keys. */
export const stepTitles: UiTextTable = Object.fromEntries(
  Object.values(couriers).flatMap(({ steps }) =>
    steps.flatMap(({ key, title }) => (typeof title === 'string' ? [] : [[key, title]])),
  ),
);
