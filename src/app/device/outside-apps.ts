import { inject, Injectable } from '@angular/core';
import { askForTap } from './ask-for-tap';
import { DevicePlatform } from './device-platform';
import { externalAddress, webAddress } from './external-address';
import { harmless } from './harmless';

/** The other applications on the phone: browser, dialler, mail, chats, maps. */
@Injectable({ providedIn: 'root' })
export class OutsideApps {
  private readonly askForTap = inject(askForTap);
  private readonly platform = inject(DevicePlatform);

  /**
   * Opens the address in the application it belongs to; in a preview, a web page gets a tab of its own. False when
   * the browser has blocked that, and the user doesn't want it either.
   */
  async open(address: string | undefined): Promise<boolean> {
    const safe = externalAddress(address);
    if (!safe) console.warn('This kind of address may not be opened');
    else if (!webAddress(safe)) location.href = safe;
    else if (this.platform.isPreview) return this.openTab(safe);
    else await harmless('Opening the browser', () => openBrowser(safe));
    return true;
  }

  private async openTab(url: string): Promise<boolean> {
    let isOpen = openWindow(url);
    if (!isOpen) await this.askForTap(() => (isOpen = openWindow(url)));
    return isOpen;
  }
}

/** False when the browser has blocked it. */
function openWindow(url: string): boolean {
  const opened = window.open(url, '_blank');
  // With "noopener", which does the same, nobody would learn whether it is open.
  if (opened) opened.opener = null;
  return opened !== null;
}

async function openBrowser(url: string): Promise<void> {
  const { InAppBrowser } = await import('@capacitor/inappbrowser');
  await InAppBrowser.openInExternalBrowser({ url });
}
