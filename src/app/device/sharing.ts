import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { FileSystem } from './file-system';

export interface Share {
  text?: string;
  subject?: string;
  /** Pictures or files, as `copies` gives them. */
  files?: string[];
  /** The title over the list of applications. */
  chooserTitle?: string;
}

/** The phone's share sheet, or the browser's in a preview. */
@Injectable({ providedIn: 'root' })
export class Sharing {
  private readonly platform = inject(DevicePlatform);
  private readonly fileSystem = inject(FileSystem);

  /** Few browsers on a desk can share. */
  readonly isAvailable = this.platform.isPhone || 'share' in navigator;

  /** Rejects when the user shares with nobody, and where nothing can be shared. */
  async share({ text, subject, files = [], chooserTitle }: Share): Promise<void> {
    const { Share } = await import('@capacitor/share');
    const what = { text, title: subject, dialogTitle: chooserTitle };
    if (!files.length) await Share.share(what);
    else if (this.platform.isPreview) await Share.share({ ...what, url: files[0] });
    else await Share.share({ ...what, files });
  }

  /** Other applications take files from the phone only, not from the web. A browser takes their addresses. */
  async copies(addresses: string[]): Promise<string[]> {
    if (this.platform.isPreview) return addresses;
    return Promise.all(addresses.map((address) => this.fileSystem.temporaryCopy(address)));
  }
}
