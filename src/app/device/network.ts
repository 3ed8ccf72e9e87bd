import { inject, Injectable } from '@angular/core';
import { type ConnectionStatus, Network as NetworkPlugin } from '@capacitor/network';
import {
  distinctUntilChanged,
  filter,
  map,
  Observable,
  of,
  pairwise,
  shareReplay,
  startWith,
  switchMap,
  timer,
} from 'rxjs';
import { DevicePlatform } from './device-platform';

/** Milliseconds without a byte after which nothing more is expected of a connection. */
export const longestSilence = 30_000;

/** Milliseconds in which Android confirms most networks that lead anywhere. */
const CONFIRMATION = 2000;

/** Android never confirms a network where Google's own check can't pass: a filtered one, say, which may lead on. */
type State = 'none' | 'unconfirmed' | 'confirmed';

/**
 * Whether the device has a network, now and at every change. True comes again when a network is confirmed late: it
 * may have led no further than to its login page until then.
 */
@Injectable({ providedIn: 'root' })
export class Network {
  private readonly platform = inject(DevicePlatform);

  readonly isOnline = new Observable<State>((subscriber) => {
    // A browser knows at once, long before the plugin's code is there.
    if (this.platform.isPreview) subscriber.next(stateOfBrowser());
    // A change that overtakes the first reading is the newer truth.
    let changed = false;
    const listener = NetworkPlugin.addListener('networkStatusChange', (status) => {
      changed = true;
      subscriber.next(stateOf(status));
    });
    NetworkPlugin.getStatus().then(
      (status) => changed || subscriber.next(stateOf(status)),
      () => changed || subscriber.next(stateOfBrowser()),
    );
    return () => void listener.then((handle) => handle.remove());
  }).pipe(
    distinctUntilChanged(),
    // The start doesn't wait. Later, a network that is confirmed in a moment has returned once, not twice.
    switchMap((state, index) =>
      state === 'unconfirmed' && index > 0 ? timer(CONFIRMATION).pipe(map(() => state)) : of(state),
    ),
    // Confirmed anew, a network has returned, too: a request may have failed in between.
    distinctUntilChanged((before, now) => before === now && now !== 'confirmed'),
    startWith<State>('none'),
    pairwise(),
    filter(([before, now]) => before !== 'confirmed' || now !== 'unconfirmed'),
    map(([, now]) => now !== 'none'),
    shareReplay(1),
  );
}

function stateOf({ connected, connectionType }: ConnectionStatus): State {
  if (connected) return 'confirmed';
  return connectionType === 'none' ? 'none' : 'unconfirmed';
}

function stateOfBrowser(): State {
  return navigator.onLine ? 'confirmed' : 'none';
}
