import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { ShellState } from './shell-state';

interface MembershipPointsResponse {
  loyalty_connect?: string;
  points?: { approved_points?: number; loyalty_balance?: number };
  user_group?: string;
}

/** The user's membership points and group in the side menu. */
@Injectable({ providedIn: 'root' })
export class Points {
  private readonly services = inject(ApiService);
  private readonly shell = inject(ShellState);

  async reloadMembershipPoint(): Promise<void> {
    const user = this.shell.user();
    if (!user || !this.shell.isOn('membership_features_enabled')) return;

    this.shell.showSpinnerPoint.set(true);
    try {
      const answer = await this.services.postWithToken<MembershipPointsResponse>(
        'post_reload_membership_point',
        { user_id: user.id },
      );
      if (this.shell.user()?.id === user.id) this.take(answer);
    } catch {
      // The last known points stay.
    } finally {
      this.shell.showSpinnerPoint.set(false);
    }
  }

  private take({ loyalty_connect, points, user_group }: MembershipPointsResponse): void {
    if (loyalty_connect === 'YES') {
      this.shell.points.set(points?.loyalty_balance ?? 0);
    } else {
      this.shell.points.set(points?.approved_points ?? 0);
      this.shell.membership_user_group_name.set(user_group);
    }
  }
}
