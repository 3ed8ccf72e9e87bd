/*
 * Offers free grooming times and books them. Both handlers rest on freeOn, which works out the
 * free times from the groomers, the fixed hours and the stored appointments, so nothing has to be
 * marked as taken. Booking appends to the same appointments, and the next search therefore no
 * longer offers that time. Either way the session must belong to an account that owns the pet.
 */
import type { ClientApp } from '../../client/client-app';
import { Call, Route } from '../../wire/call';
import { findSession, veltoOf } from './sessions';

export const veltoAppointmentRoutes: Route[] = [
  { name: 'get_post_velto', at: 'POST /v1/velto/appointment/find/:appId', answer: find },
  { name: 'get_post_velto', at: 'POST /v1/velto/appointment/set/:appId', answer: set },
];

const services = ['LS', 'TONTE', 'COUPE'];
const hours = ['9:00', '10:30', '13:00', '15:30'];
const day = 24 * 60 * 60 * 1000;

/** The next three days, the last one first. */
function find({ client, body }: Call) {
  // Without such a pet the answer is an empty array, otherwise an object with one key per date.
  if (!hasPet(client, body)) return [];
  // The dates are UTC days: on the 10th this gives the 13th, 12th and 11th. The object built from
  // them keeps that order, as such keys are not integers.
  const dates = [3, 2, 1].map((ahead) => new Date(Date.now() + ahead * day).toISOString().slice(0, 10));
  return Object.fromEntries(dates.map((date) => [date, freeOn(client, date, body.id_store)]));
}

function freeOn(client: ClientApp, date: string, id_store: unknown) {
  const { groomers, appointments } = veltoOf(client);
  // Sorted by hour first, then by groomer. Two groomers in a store have eight places a day, and
  // one appointment at 9:00 leaves seven.
  return hours.flatMap((time) =>
    groomers
      .filter((groomer) => groomer.id_store === id_store)
      .filter(
        ({ id_groom }) =>
          !appointments.some(
            (taken) => taken.date === date && taken.time === time && taken.id_groom === id_groom,
          ),
      )
      .map((groomer) => ({ ...groomer, time })),
  );
}

/** A time that somebody else has taken meanwhile is refused, as is whatever can't be done. */
function set({ client, body }: Call) {
  // Looking the time up among the free ones also rejects unknown hours and groomers of another
  // store. No await lies between this check and the push, so two requests can't both get the same
  // place.
  const isFree = freeOn(client, String(body.date), body.id_store).some(
    ({ time, id_groom }) => time === body.time && id_groom === body.id_groom,
  );
  if (!hasPet(client, body) || !isFree || !services.includes(String(body.type_grooming))) {
    return { status: 'error' };
  }
  // The body itself becomes the record, and freeOn later compares its date, time and id_groom
  // strictly.
  veltoOf(client).appointments.push(body);
  return { status: 'success' };
}

/**
 * An unknown session gives undefined, which counts as having no pet.
 */
function hasPet(client: ClientApp, { session_id, id_pet }: Call['body']): boolean {
  return findSession(client, session_id)?.pets.some((pet) => pet.id_pet === id_pet) ?? false;
}
