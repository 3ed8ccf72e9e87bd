import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { AppEvents } from '@core/client/app-events';
import { UserData } from '@core/user/user-data';
import { DeviceInfo } from '@device/device-info';
import { PushNotice, PushNotices } from '@device/push-notices';
import { ScreenOrientation } from '@device/screen-orientation';
import { hasPage } from './routes';

/** Registers the phone for notices, and tells the shell which page a tapped notice names. */
@Injectable({ providedIn: 'root' })
export class FuncPush {
  private readonly appData = inject(AppData);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly events = inject(AppEvents);
  private readonly pushNotices = inject(PushNotices);
  private readonly screenOrientation = inject(ScreenOrientation);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  constructor() {
    this.pushNotices.registrations.subscribe((registrationId) => void this.registerDevice(registrationId));
    this.pushNotices.tapped.subscribe((notice) => this.onNotificationTapped(notice));
  }

  initiateNativePush(): void {
    void this.screenOrientation.lockPortrait();
    this.pushNotices.start().catch((error) => console.error('Error with Push plugin', error));
  }

  private onNotificationTapped({ data }: PushNotice): void {
    const target = 'target' in data ? String(data['target'] ?? '') : 'notification-list-1/';
    const [url, id = ''] = target.split('/');
    if (hasPage({ url, id })) this.events.publish('on_received_notification', { url, id });
  }

  private async registerDevice(registrationId: string): Promise<void> {
    try {
      const user = await this.userData.getUser();
      const registration = {
        registration_id: registrationId,
        device_id: await this.deviceInfo.uuid(),
        device_type: this.deviceInfo.platform,
        company_id: this.appData.appId,
        user_id: user?.id ?? '',
      };
      await this.services.postWithTokenInBody('post_form', registration, { type: 'register-device' });
    } catch {
      console.warn('The phone could not be registered for notices');
    }
  }
}
