import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class Clipboard {
  /** Rejects when the phone or the browser refuses. */
  async write(text: string): Promise<void> {
    const { Clipboard } = await import('@capacitor/clipboard');
    await Clipboard.write({ string: text });
  }
}
