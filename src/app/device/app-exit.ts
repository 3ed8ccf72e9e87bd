import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { harmless } from './harmless';

@Injectable({ providedIn: 'root' })
export class AppExit {
  private readonly platform = inject(DevicePlatform);

  /** Only Android lets an application end itself. */
  async exit(): Promise<void> {
    if (!this.platform.isAndroid) return;
    await harmless('Ending the application', async () => {
      const { App } = await import('@capacitor/app');
      await App.exitApp();
    });
  }
}
