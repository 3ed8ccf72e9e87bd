/*
 * Builds the record of a user that is sent out, joining in the name and referral code of the
 * user's group.
 */
import type { ClientApp } from '../client/client-app';
import type { UserRecord } from '../client/users';
import { wireMetas } from './metas';

export function wireUser(client: ClientApp, user: UserRecord) {
  // A user may have no group; name and code are then null, though the group id is still passed on.
  const group = client.groups.find(({ id }) => id === user.group_id);
  return {
    id: user.id,
    username: user.username,
    email: user.email,
    company_user_meta: wireMetas(user.meta),
    company_user_group: group ? { name: group.name } : null,
    company_user_group_id: user.group_id,
    points: { approved_points: user.points, lifetime_points: user.points },
    referral_code: user.referral_code ?? null,
    user_group_referral_code: group?.referral_code ?? null,
    share_referral_code_message:
      user.referral_code && `${client.app.app_name} gives you a cup for my code: ${user.referral_code}`,
  };
}
