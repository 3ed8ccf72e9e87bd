/*
 * Gives the address of the learning platform and lets a user's profile there be read and renamed.
 * Profiles are stored by user id, and both profile routes reach them through profileOf; a user
 * without one gets success 0.
 */
import type { ClientApp } from '../client/client-app';
import { Call, Route } from '../wire/call';
import { findUser } from './accounts';

/** The client's learning platform, which knows some of the users by names of its own. */
export const learningRoutes: Route[] = [
  {
    name: 'get_moodle_setting',
    at: 'GET /v1/moodle/get-moodle-setting/:appId',
    answer: ({ client }) => ({ success: true, data: { moodle_url: client.learning.address } }),
  },
  {
    name: 'get_moodle_user_profile',
    at: 'GET /v1/moodle/get-moodle-user-profile/:appId/:user_id',
    token: 'bearer',
    answer: ({ client, params }) => {
      const profile = profileOf(client, params.user_id);
      // The data is a JSON text holding a list of one, so the receiver has to parse it.
      return profile ? { success: 1, data: JSON.stringify([profile]) } : { success: 0 };
    },
  },
  {
    name: 'update_moodle_user_profile',
    at: 'POST /v1/moodle/update-moodle-user-profile',
    answer: update,
  },
];

function profileOf(client: ClientApp, user_id: unknown) {
  return client.learning.profiles[findUser(client, user_id).id];
}

function update({ client, body }: Call) {
  const profile = profileOf(client, body.user_id);
  const { moodle_user_firstname: firstname, moodle_user_lastname: lastname } = body;
  if (!profile || !firstname || !lastname) return { success: 0 };
  // Changes the stored profile in place; its other fields stay.
  Object.assign(profile, { firstname, lastname });
  return { success: 1 };
}
