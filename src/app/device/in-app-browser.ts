import { inject, Injectable } from '@angular/core';
import { BrowserWindow } from './browser-window';
import { DevicePlatform } from './device-platform';
import { addressForPhone, webAddress } from './external-address';
import { harmless } from './harmless';
import { KeyValueStorage, personalPrefix } from './key-value-storage';
import { OutsideApps } from './outside-apps';
import { userIsBack } from './user-is-back';

export interface BrowserLook {
  /** Whether the toolbar names the address of the page. */
  showAddress: boolean;
  /** Without the toolbar, the window closes with the back button, or by pulling it down. */
  showToolbar: boolean;
}

/** Says that the cookies of earlier windows are those of whoever is at the phone. It goes when they sign out. */
const ownCookies = `${personalPrefix}window_cookies`;

/** Web pages on top of the application, which learns where the user goes there. */
@Injectable({ providedIn: 'root' })
export class InAppBrowser {
  private readonly platform = inject(DevicePlatform);
  private readonly outsideApps = inject(OutsideApps);
  private readonly storage = inject(KeyValueStorage);
  private current?: BrowserWindow;

  /** An address that can't be opened gives a window that is closed already. */
  async open(address: string | undefined, look: Partial<BrowserLook> = {}): Promise<BrowserWindow> {
    // The phone doesn't say which window its reports are about, so there is one at a time.
    await this.current?.close();
    const url = webAddress(address);
    if (url && this.platform.isPhone) return (this.current = await this.openWindow(url, look));

    const isOpen = await this.outsideApps.open(address);
    const elsewhere = new BrowserWindow(async () => undefined);
    // A preview opens the page in another tab and learns nothing about it; coming back counts as closing it.
    if (url && isOpen) void userIsBack().then(() => elsewhere.hasClosed());
    else elsewhere.hasClosed();
    return elsewhere;
  }

  /** Closes what a link has opened. */
  async closeLink(): Promise<void> {
    if (!this.current?.isFollowed) await this.current?.close();
  }

  private async openWindow(page: string, { showAddress = true, showToolbar = true }: Partial<BrowserLook>) {
    const url = addressForPhone(page);
    // The user stays signed in at a payment service from one payment to the next. The next user isn't, and
    // only a new window can see to that.
    const clearCache = !(await this.storage.get(ownCookies));
    const { InAppBrowser, DefaultWebViewOptions, iOSViewStyle } = await import('@capacitor/inappbrowser');
    const browser = new BrowserWindow(() => InAppBrowser.close().catch(() => undefined));
    const listeners = await Promise.all([
      // Reported once, for the first page, and without its address.
      InAppBrowser.addListener('browserPageLoaded', () => browser.hasLoaded(url)),
      InAppBrowser.addListener('browserPageNavigationCompleted', (page) => browser.hasLoaded(page.url ?? '')),
      InAppBrowser.addListener('browserClosed', () => browser.hasClosed()),
    ]);
    browser.pages.subscribe({ complete: () => listeners.forEach((listener) => void listener.remove()) });
    try {
      await InAppBrowser.openInWebView({
        url,
        options: {
          ...DefaultWebViewOptions,
          showURL: showAddress,
          showToolbar,
          clearCache,
          clearSessionCache: clearCache,
          iOS: {
            ...DefaultWebViewOptions.iOS,
            // Without a toolbar, a full screen could not be closed.
            viewStyle: showToolbar ? iOSViewStyle.FULL_SCREEN : iOSViewStyle.PAGE_SHEET,
          },
        },
      });
      if (clearCache) await harmless('Marking the cookies', () => this.storage.set(ownCookies, true));
    } catch (error) {
      console.warn('Opening the in-app browser failed', error);
      browser.hasClosed();
    }
    return browser;
  }
}
