/*
 * Lists breeds by species, and lists, adds and changes the pets of the account behind a session.
 * Adding and changing share readPet, which checks the breeds against the client's list and builds
 * everything but the id. Pets are stored on the account itself, where the appointment handlers
 * look them up too.
 */
import type { Breed, Pet } from '../../../src/app/core/velto/breeds';
import { newId } from '../../client/client-app';
import { Call, found, Route } from '../../wire/call';
import { findSession, veltoOf } from './sessions';

/** The species has no field of its own. */
const speciesOf = ({ id_breed }: Breed) => (Number(id_breed) < 1011 ? 'dog' : 'cat');

/** The pets of an account, and the breeds that there are. */
export const veltoPetRoutes: Route[] = [
  {
    name: 'get_post_velto',
    at: 'GET /v1/velto/list/breed/:appId',
    // The species is derived from the breed id, 1010 being a dog and 1011 a cat. A species other
    // than these two words gives an empty list.
    answer: ({ client, query }) => ({
      items: veltoOf(client).breeds.filter((breed) => speciesOf(breed) === query.species),
    }),
  },
  {
    name: 'get_post_velto',
    at: 'GET /v1/velto/pet/account/:appId',
    answer: ({ client, query }) => found(findSession(client, query.session_id), 'session').pets,
  },
  { name: 'get_post_velto', at: 'POST /v1/velto/pet/create/:appId', answer: addPet },
  { name: 'get_post_velto', at: 'POST /v1/velto/pet/set/:appId', answer: changePet },
];

function addPet({ client, body }: Call) {
  const { pets } = found(findSession(client, body.session_id), 'session');
  // readPet runs before push does, so a refused breed adds no pet.
  pets.push({ id_pet: newId(client), ...readPet(client, body) });
}

function changePet({ client, body }: Call) {
  const { pets } = found(findSession(client, body.session_id), 'session');
  const pet = found(
    pets.find(({ id_pet }) => id_pet === body.id_pet),
    'pet',
  );
  // readPet returns no id_pet, so the pet keeps its id while its name and both breeds are replaced
  // together.
  Object.assign(pet, readPet(client, body));
}

/** A cross is of one species, like any other pet. */
function readPet(
  client: Call['client'],
  { name, id_breed, id_breed_sub }: Call['body'],
): Omit<Pet, 'id_pet'> {
  // Both sides are compared as strings, so it doesn't matter whether the id arrives as a number or
  // as text.
  const find = (id: unknown) =>
    found(
      veltoOf(client).breeds.find((breed) => String(breed.id_breed) === String(id)),
      'breed',
    );
  const breed = find(id_breed);
  // Only null means that the pet is no cross; any other value has to be a breed in the list.
  const sub = id_breed_sub === null ? undefined : find(id_breed_sub);
  // The result is not needed, only the check: 1003 with 1005 passes, while 1003 with 1011 hands
  // undefined to found.
  found(!sub || speciesOf(sub) === speciesOf(breed) ? breed : undefined, 'cross');
  // The ids are taken from the breed records, so they are stored in the type used there, not as
  // the request wrote them.
  return { name: String(name), id_breed: breed.id_breed, id_breed_sub: sub?.id_breed ?? null };
}
