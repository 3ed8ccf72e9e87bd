import { inject, Injectable } from '@angular/core';
import { Latest } from '@core/data/latest';
import { UserData } from './user-data';

/**
 * Signing in, registering, buying as a guest: whoever taps last is meant. An answer may come half a minute later, when
 * somebody else holds the phone. So each way in begins here, with the tap:
 *
 *     const isLast = this.waysIn.begin();
 *     const answer = await this.send();
 *     if (!isLast()) return;
 */
@Injectable({ providedIn: 'root' })
export class WaysIn {
  private readonly taps = new Latest();
  private readonly userData = inject(UserData);

  /** The mark turns false with the next way in, and when a user leaves. Nothing is told or kept of the answer then. */
  begin(): () => boolean {
    const isLast = this.taps.begin();
    const isStillHere = this.userData.presence();
    return () => isLast() && isStillHere();
  }
}
