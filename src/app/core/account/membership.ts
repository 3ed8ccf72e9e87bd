import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { withMetas } from '@core/data/meta';
import { CompanyUser } from '@core/data/records';
import { UserData } from '@core/user/user-data';

export interface MembershipPointsResponse {
  loyalty_connect?: string;
  points?: {
    approved_points?: number;
    lifetime_points?: number;
    loyalty_balance?: number | string;
    loyalty_reward?: number | string;
  };
  user_group?: string;
}

/** What users earn with the client, or with its loyalty programme. Both change outside of the application. */
@Injectable({ providedIn: 'root' })
export class Membership {
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  /** Brings the user's record up to date. The last known points stay when there is no answer. */
  async reloadMembershipPoint(): Promise<void> {
    const user = await this.userData.getUser();
    if (!user) return;
    const answer = await this.services
      .postWithToken<MembershipPointsResponse>('post_reload_membership_point', { user_id: user.id })
      .catch(() => undefined);
    if (answer) await this.userData.changeUser(user.id, (current) => withPoints(current, answer));
  }
}

export function withPoints(
  user: CompanyUser,
  { loyalty_connect, points, user_group }: MembershipPointsResponse,
): CompanyUser {
  const { approved_points, lifetime_points, loyalty_balance, loyalty_reward } = points ?? {};
  if (loyalty_connect === 'YES') {
    const earned = Object.entries({ loyalty_balance, loyalty_reward }).flatMap(([key, value]) =>
      value === undefined || value === null ? [] : [[key, String(value)]],
    );
    return { ...user, company_user_meta: withMetas(user.company_user_meta, Object.fromEntries(earned)) };
  }
  return {
    ...user,
    ...(points && { points: { ...user.points, approved_points, lifetime_points } }),
    ...(user_group !== undefined && {
      company_user_group: { ...user.company_user_group, name: user_group },
    }),
  };
}
