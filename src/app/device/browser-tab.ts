import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { webAddress } from './external-address';
import { OutsideApps } from './outside-apps';

/** The phone's browser as a tab on top of the application; in a preview, a tab of the browser. */
@Injectable({ providedIn: 'root' })
export class BrowserTab {
  private readonly platform = inject(DevicePlatform);
  private readonly outsideApps = inject(OutsideApps);

  async open(address: string | undefined): Promise<void> {
    const url = webAddress(address);
    if (!url || this.platform.isPreview) return this.outsideApps.open(address);
    try {
      const { Browser } = await import('@capacitor/browser');
      await Browser.open({ url });
    } catch {
      await this.outsideApps.open(url); // a phone whose browser offers no tabs
    }
  }
}
