/*
 * Checks that changing the pet, the service or the branch of a complete appointment drops the
 * chosen time, while the special request stays.
 */
import { Appointment } from './appointment';

const pet = { id_pet: 4, name: 'Miso', id_breed: 1012 };
const store = { id_store: 7, name: 'Sainte-Ondine' };
const time = { id_groom: 2, date: '2026-03-09', time: '10:00', detail: '' };

/**
 * The order matters: choosing a pet or service empties the branch, and choosing a branch empties
 * the time, so the time has to be set last.
 */
function complete(): Appointment {
  const appointment = new Appointment();
  appointment.choosePet(pet);
  appointment.chooseService('LS');
  appointment.special_request.set('Afraid of dryers');
  appointment.chooseBranch(store);
  appointment.time.set(time);
  return appointment;
}

it.each<[string, (appointment: Appointment) => void, object]>([
  ['another pet', (all) => all.choosePet({ ...pet, id_pet: 5 }), { id_pet: 5, type_grooming: 'LS' }],
  ['another service', (all) => all.chooseService('COUPE'), { id_pet: 4, type_grooming: 'COUPE' }],
  ['another branch', (all) => all.chooseBranch({ ...store, id_store: 12 }), { id_pet: 4, id_store: 12 }],
])('%s makes the time one to choose anew', (_, change, left) => {
  const appointment = complete();
  expect(appointment.isComplete()).toBe(true);
  change(appointment);
  expect(appointment.isComplete()).toBe(false);
  // `left` is spread last, so the branch case replaces the expected `id_store: undefined` with 12.
  expect(appointment.toBook()).toMatchObject({
    id_store: undefined,
    time: undefined,
    special_request: 'Afraid of dryers',
    ...left,
  });
});
