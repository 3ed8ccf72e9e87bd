/*
 * Refreshes the membership points of a signed-in user whose client has
 * `membership_features_enabled` on, with the spinner in `ShellState` on before the request goes
 * out and off once it has come back.
 */
import { inject, Injectable } from '@angular/core';
import { Membership } from '@core/account/membership';
import { ShellState } from './shell-state';

/** The user's membership points and group in the side menu. */
@Injectable({ providedIn: 'root' })
export class Points {
  private readonly membership = inject(Membership);
  private readonly shell = inject(ShellState);

  async reloadMembershipPoint(): Promise<void> {
    if (!this.shell.user() || !this.shell.isOn('membership_features_enabled')) return;
    this.shell.showSpinnerPoint.set(true);
    await this.membership.reloadMembershipPoint();
    this.shell.showSpinnerPoint.set(false);
  }
}
