import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class FileOpener {
  /** Shows a stored file in the application that reads its type. Rejects when there is none. */
  async open(uri: string, mimeType: string): Promise<void> {
    const { FileOpener } = await import('@capacitor-community/file-opener');
    // Without a type, the phone goes by the file's name.
    const contentType = mimeType.includes('/') ? mimeType : '';
    await FileOpener.open({ filePath: uri, contentType });
  }
}
