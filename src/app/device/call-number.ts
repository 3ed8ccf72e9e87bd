import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { decoded } from './file-name';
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
function telephoneAddress(text: string): string {
  const number = withoutWords(decoded(text)).replace(/[\s().\-/]/g, '');
  return `tel:${encodeURI(number).replaceAll('#', '%23')}`;
}

/** People write more than the number: "Office: +62 (0) 21 555 0102 / 0103 (Sanna)". */
function withoutWords(text: string): string {
  const number = text
    .replace(/\([^()]*\)/g, (bracket) => (/\p{L}/u.test(bracket) ? '' : bracket))
    .replace(/^[^\d+*#]*(?=[\d+*#])/, '')
    // Whoever dials the country's code leaves out the 0.
    .replace(/^((?:\+|00)\d+\D*)\(0\)/, '$1');
  // A shorter one may end in letters, as 1-800-COFFEE does. The 00 before a country's code doesn't count.
  const [start] = /^(?:00)?(?:\D*\d){8}/.exec(number) ?? [];
  if (!start) return number;
  const [rest] = number.slice(start.length).split(/\s\/\s/, 1);
  return start + /^(?:[^\p{L}\d*#]*[\d*#])*/u.exec(rest)?.[0];
}
