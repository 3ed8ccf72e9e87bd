import { UiTextTable } from '@core/client/ui-texts';
import { Courier } from './courier';
import { domestic } from './domestic';

/** By delivery service */
const couriers: Record<string, Courier> = { domestic };

/** Nothing for a service that nobody carries out, such as the buyer's own way to a branch. */
export function courierOf(service: string): Courier | undefined {
  return Object.hasOwn(couriers, service) ? couriers[service] : undefined;
}

/** What the couriers' lists are called, by the steps' keys. */
export const stepTitles: UiTextTable = Object.fromEntries(
  Object.values(couriers).flatMap(({ steps }) => steps.map(({ key, title }) => [key, title])),
);
