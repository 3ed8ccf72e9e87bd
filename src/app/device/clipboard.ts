import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class Clipboard {
  /** Rejects when the phone or the browser refuses. */
  async write(text: string): Promise<void> {
    const { Clipboard } = await import('@capacitor/clipboard');
    try {
      await Clipboard.write({ string: text });
    } catch (error) {
      if (!copySelected(text)) throw error;
    }
  }
}

/** Browsers keep their clipboard from some pages, but let all of them copy what is selected. */
function copySelected(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.style.position = 'fixed';
  field.style.opacity = '0';
  document.body.append(field);
  field.select();
  try {
    // eslint-disable-next-line baseline-js/use-baseline -- the way of old, and still the only one then
    return document.execCommand('copy');
  } finally {
    field.remove();
  }
}
