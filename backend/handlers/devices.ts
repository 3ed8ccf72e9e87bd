/*
 * Keeps one entry for each device_id it registers: registering again drops the old entry and
 * appends the new, so a changed registration_id or user_id takes over.
 */
import { Call, Route } from '../wire/call';

/** Phones that want to hear from the client app. */
export const deviceRoutes: Route[] = [
  { name: 'post_form', at: 'POST /v1/register-device', token: 'body', answer: registerDevice },
];

function registerDevice({ client, body }: Call) {
  const { registration_id, device_id, device_type, user_id } = body;
  const others = client.devices.filter((device) => device.device_id !== device_id);
  client.devices = [...others, { registration_id, device_id, device_type, user_id }];
  return { success: true };
}
