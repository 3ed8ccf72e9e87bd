import { inject, Injectable } from '@angular/core';
import { SignIn } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { Id } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { UserData } from '@core/user/user-data';
import { DeviceInfo } from '@device/device-info';
import { ShellState } from './shell-state';

/** An account that is bound to one phone is not used on another. */
@Injectable({ providedIn: 'root' })
export class BoundDevice {
  private readonly alerts = inject(Alerts);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  private readonly shell = inject(ShellState);
  private readonly signIn = inject(SignIn);
  private readonly userData = inject(UserData);

  async check(user_id: Id): Promise<void> {
    const isStillHere = this.userData.presence();
    const answer = await this.services
      .get<{ success?: unknown; device_id?: string }>('get_device_id', { user_id })
      .catch(() => undefined);
    const isBoundElsewhere = answer?.success && answer.device_id !== (await this.deviceInfo.uuid());
    if (!isBoundElsewhere || !isStillHere()) return;

    const texts = this.shell.texts();
    await this.alerts.show({
      header: texts.alert_logged_in_title,
      message: texts.alert_login_failed_bound_device,
    });
    await this.signIn.leave();
    await this.pageNavProvider.openFirstPage();
  }
}
