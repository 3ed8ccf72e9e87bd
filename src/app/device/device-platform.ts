import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

/**
 * Where the application runs: installed on a phone, or as a preview in some browser. A phone's own
 * browser is a preview too, so nobody else should look at the user agent.
 */
@Injectable({ providedIn: 'root' })
export class DevicePlatform {
  readonly isPhone = Capacitor.isNativePlatform();
  readonly isPreview = !this.isPhone;
  readonly isAndroid = this.isPhone && Capacitor.getPlatform() === 'android';
  readonly isIos = this.isPhone && Capacitor.getPlatform() === 'ios';

  /** A phone or tablet, as the installed application or in its browser. */
  readonly isMobile = this.isPhone || matchMedia('(pointer: coarse) and (hover: none)').matches;
}
