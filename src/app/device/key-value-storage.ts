import { inject, Injectable } from '@angular/core';
import { Preferences } from '@capacitor/preferences';
import { DevicePlatform } from './device-platform';

/** Everything stored under this prefix is one person's own, and goes when the person signs out. */
export const personalPrefix = 'personal:';

/**
 * What the application remembers, by key. On a phone it survives a restart; a preview keeps it in
 * memory. Records go in and come out as copies, so later changes to them reach nobody.
 */
@Injectable({ providedIn: 'root' })
export class KeyValueStorage {
  private readonly inMemory = inject(DevicePlatform).isPreview;
  private readonly memory = new Map<string, string>();

  /** The stored record; one that can't be read counts as absent. */
  async get<T>(key: string): Promise<T | undefined> {
    try {
      const text = this.inMemory ? this.memory.get(key) : (await Preferences.get({ key })).value;
      return text ? ((JSON.parse(text) as T) ?? undefined) : undefined;
    } catch {
      console.warn(`The stored record ${key} can't be read`);
      return undefined;
    }
  }

  /** Rejects when the device can't keep the record (its storage is full, say). */
  set(key: string, record: unknown): Promise<void> {
    return this.setText(key, JSON.stringify(record ?? null));
  }

  /** The same for a record that is text already */
  async setText(key: string, value: string): Promise<void> {
    if (this.inMemory) this.memory.set(key, value);
    else await Preferences.set({ key, value });
  }

  async remove(key: string): Promise<void> {
    if (this.inMemory) this.memory.delete(key);
    else await Preferences.remove({ key });
  }

  async removeAll(prefix: string): Promise<void> {
    const keys = this.inMemory ? [...this.memory.keys()] : (await Preferences.keys()).keys;
    await Promise.all(keys.filter((key) => key.startsWith(prefix)).map((key) => this.remove(key)));
  }
}
