import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { webAddress } from './external-address';
import { OutsideApps } from './outside-apps';
import { userIsBack } from './user-is-back';

/** The phone's browser as a tab on top of the application; in a preview, a tab of the browser. */
@Injectable({ providedIn: 'root' })
export class BrowserTab {
  private readonly platform = inject(DevicePlatform);
  private readonly outsideApps = inject(OutsideApps);
  /** Whether the newest tab is that of a link. Nobody knows when a visit is over, such as a payment. */
  private isOfLink = false;

  async open(address: string | undefined): Promise<void> {
    // While a tab is open, an iPhone opens no other one.
    if (await this.show(address)) this.isOfLink = true;
  }

  /** Whether it's there as a tab. */
  private async show(address: string | undefined): Promise<boolean> {
    const url = webAddress(address);
    if (!url || this.platform.isPreview) {
      await this.outsideApps.open(address);
      return false;
    }
    try {
      const { Browser } = await import('@capacitor/browser');
      await Browser.open({ url });
      return true;
    } catch {
      await this.outsideApps.open(url); // a phone whose browser offers no tabs
      return false;
    }
  }

  /** Opens the address, and lets the caller know when the user is back. What happened there, nobody tells. */
  async visit(address: string): Promise<{ isBack: Promise<void> }> {
    const isBack = Promise.race([userIsBack(), ...(this.platform.isPhone ? [tabIsClosed()] : [])]);
    this.isOfLink = false;
    await this.show(address);
    return { isBack };
  }

  /** Closes what a link has opened, if it's still there. */
  async closeLink(): Promise<void> {
    if (!this.isOfLink) return;
    this.isOfLink = false;
    const { Browser } = await import('@capacitor/browser');
    await Browser.close().catch(() => undefined);
  }
}

async function tabIsClosed(): Promise<void> {
  const { Browser } = await import('@capacitor/browser');
  await new Promise<void>((settle) => void Browser.addListener('browserFinished', settle));
  await Browser.removeAllListeners();
}
