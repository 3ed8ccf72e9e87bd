import { inject, Injectable } from '@angular/core';
import { AppEvents } from '@core/client/app-events';
import { Id } from '@core/data/records';
import { StoredRecord } from '@core/data/stored-record';
import { UserData } from '@core/user/user-data';
import { KeyValueStorage, personalPrefix } from '@device/key-value-storage';

/** Owns what anybody at this phone may read. */
export const everybody = Symbol('everybody');
type Owner = Id | typeof everybody;

/** The last answer of each page, for the time without a network. */
@Injectable({ providedIn: 'root' })
export class OfflineStorage {
  private readonly storage = inject(KeyValueStorage);
  private readonly userData = inject(UserData);
  /** Under which keys pages have their copies, the one used longest ago first. */
  private readonly pageCopies = new StoredRecord<string[]>(this.storage, 'page_copies');

  constructor() {
    // The copies themselves are gone by then.
    inject(AppEvents)
      .on('user_logout')
      .subscribe(() => void this.changeOrder((keys) => keys));
  }

  /**
   * Keeps the answer as it is now. A user's own is given back to that user only, and deleted when the user signs
   * out. On a full phone, the copies of pages make way for newer ones; one that `isLasting` never does.
   */
  async saveCurrentState(key: string, data: unknown, owner: Owner, isLasting = false): Promise<void> {
    const text = JSON.stringify(data ?? null);
    const storageKey = keyOf(key, owner);
    const store = async () => {
      if (owner !== everybody && (await this.userData.getUser())?.id !== owner) return;
      await this.storage.setText(storageKey, text);
      if (!isLasting) this.markUse(storageKey);
    };
    try {
      await store().catch(async () => {
        await this.makeRoom(storageKey, text.length);
        await store();
      });
    } catch {
      console.warn(`The copy ${key} could not be stored`);
    }
  }

  async getCurrentStateFor<T>(key: string, owner: Owner): Promise<T | undefined> {
    const storageKey = keyOf(key, owner);
    const copy = await this.storage.get<T>(storageKey);
    if (copy && (await this.pageCopies.get())?.includes(storageKey)) this.markUse(storageKey);
    return copy;
  }

  private markUse(key: string): void {
    void this.changeOrder((keys) => [...keys.filter((other) => other !== key), key]);
  }

  private async changeOrder(change: (keys: string[]) => string[]): Promise<void> {
    // What an earlier run has left must be known first.
    await this.pageCopies.get();
    const own = keyOf('', (await this.userData.getUser())?.id ?? '');
    // A key tells which order somebody has looked at. It goes with the copy.
    const keys = change(this.pageCopies.live() ?? []).filter(
      (key) => key.startsWith(own) || !key.startsWith(personalPrefix),
    );
    // Where there is no room for the order either, it holds for this run.
    await this.pageCopies.set(keys).catch(() => undefined);
  }

  /** Deletes as many copies as the new one needs, and none when all of them would not do. */
  private async makeRoom(key: string, size: number): Promise<void> {
    const leaving: string[] = [];
    let room = 0;
    for (const other of (await this.pageCopies.get()) ?? []) {
      if (room >= size) break;
      if (other === key) continue;
      leaving.push(other);
      room += sizeOf(await this.storage.get(other));
    }
    if (room < size) return;
    await Promise.all(leaving.map((other) => this.storage.remove(other)));
    await this.changeOrder((keys) => keys.filter((other) => !leaving.includes(other)));
  }
}

function sizeOf(record: unknown): number {
  return record === undefined ? 0 : JSON.stringify(record).length;
}

function keyOf(key: string, owner: Owner): string {
  return owner === everybody ? key : `${personalPrefix}${owner}:${key}`;
}
