import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { externalAddress, webAddress } from './external-address';
import { harmless } from './harmless';

/** The other applications on the phone: browser, dialler, mail, chats, maps. */
@Injectable({ providedIn: 'root' })
export class OutsideApps {
  private readonly platform = inject(DevicePlatform);

  /** Opens the address in the application it belongs to; in a preview, a web page gets a tab of its own. */
  async open(address: string | undefined): Promise<void> {
    const safe = externalAddress(address);
    if (!safe) return console.warn('This kind of address may not be opened');
    if (!webAddress(safe)) location.href = safe;
    else if (this.platform.isPreview) window.open(safe, '_blank', 'noopener');
    else await harmless('Opening the browser', () => openBrowser(safe));
  }
}

async function openBrowser(url: string): Promise<void> {
  const { InAppBrowser } = await import('@capacitor/inappbrowser');
  await InAppBrowser.openInExternalBrowser({ url });
}
