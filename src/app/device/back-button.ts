import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';

/** What the user-interface kit sends round at each press; the handler with the highest priority runs. */
type BackButtonEvent = CustomEvent<{ register(priority: number, handler: () => void): void }>;

/**
 * After the kit's own handlers for what lies on top of a page (overlays 100, menu 99), in place of the one
 * that goes back a page (0).
 */
const PRIORITY = 10;

/** The back button of an Android phone. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly platform = inject(DevicePlatform);

  /** Takes over the button on pages, until the returned function gives it back. */
  listen(handler: () => void): () => void {
    if (!this.platform.isAndroid) return () => undefined;

    // The phone reports its button only while someone listens to the plugin.
    const reports = import('@capacitor/app').then(({ App }) =>
      App.addListener('backButton', () => undefined),
    );
    const onPress = (event: Event) => (event as BackButtonEvent).detail.register(PRIORITY, handler);
    document.addEventListener('ionBackButton', onPress);
    return () => {
      document.removeEventListener('ionBackButton', onPress);
      void reports.then((listener) => listener.remove());
    };
  }
}
