import { inject, Injectable } from '@angular/core';
import { Network as NetworkPlugin } from '@capacitor/network';
import { distinctUntilChanged, Observable, shareReplay } from 'rxjs';
import { DevicePlatform } from './device-platform';

/** Milliseconds without a byte after which nothing more is expected of a connection. */
export const longestSilence = 30_000;

/** Whether the device has a network, now and at every change. */
@Injectable({ providedIn: 'root' })
export class Network {
  private readonly platform = inject(DevicePlatform);

  readonly isOnline = new Observable<boolean>((subscriber) => {
    // A browser knows at once, long before the plugin's code is there.
    if (this.platform.isPreview) subscriber.next(navigator.onLine);
    // A change that overtakes the first reading is the newer truth.
    let changed = false;
    const listener = NetworkPlugin.addListener('networkStatusChange', ({ connected }) => {
      changed = true;
      subscriber.next(connected);
    });
    NetworkPlugin.getStatus().then(
      ({ connected }) => changed || subscriber.next(connected),
      () => changed || subscriber.next(navigator.onLine),
    );
    return () => void listener.then((handle) => handle.remove());
  }).pipe(distinctUntilChanged(), shareReplay(1));
}
