import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { KeyValueStorage } from './key-value-storage';

/** Texts that stay when the application starts anew, in a preview too: the browser keeps them there, tab by tab. */
@Injectable({ providedIn: 'root' })
export class LastingStorage {
  private readonly isPreview = inject(DevicePlatform).isPreview;
  private readonly storage = inject(KeyValueStorage);

  async get(key: string): Promise<string | undefined> {
    return this.isPreview ? (sessionStorage.getItem(key) ?? undefined) : this.storage.get<string>(key);
  }

  async set(key: string, text: string): Promise<void> {
    if (this.isPreview) sessionStorage.setItem(key, text);
    else await this.storage.set(key, text);
  }
}
