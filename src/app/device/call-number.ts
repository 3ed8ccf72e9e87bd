import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { OutsideApps } from './outside-apps';

@Injectable({ providedIn: 'root' })
export class CallNumber {
  private readonly platform = inject(DevicePlatform);
  private readonly outsideApps = inject(OutsideApps);

  /** Opens the dialler with the number. Does nothing in a preview. */
  async call(number: string): Promise<void> {
    if (this.platform.isPhone) await this.outsideApps.open(telephoneAddress(number));
  }
}

/** Signs that only make a number readable are left out; the others may be part of a code such as *123#. */
function telephoneAddress(number: string): string {
  return `tel:${encodeURI(number.replace(/[\s().\-/]/g, '')).replaceAll('#', '%23')}`;
}
