import { inject, Injectable } from '@angular/core';
import { Id } from '@core/data/records';
import { personalPrefix, UserData } from '@core/user/user-data';
import { KeyValueStorage } from '@device/key-value-storage';

/** The last answer of each page, for the time without a network. */
@Injectable({ providedIn: 'root' })
export class OfflineStorage {
  private readonly storage = inject(KeyValueStorage);
  private readonly userData = inject(UserData);

  /**
   * Keeps the answer as it is now. `personalTo` marks a person's own data (orders, vouchers): it is
   * given back to that user only, and deleted when the user signs out.
   */
  async saveCurrentState(key: string, data: unknown, personalTo?: Id): Promise<void> {
    const copy = structuredClone(data);
    try {
      if (personalTo === undefined) {
        await this.storage.set(key, copy);
      } else if ((await this.userData.getUser())?.id === personalTo) {
        await this.storage.set(personalKey(key, personalTo), copy);
      }
    } catch {
      console.warn(`The copy ${key} could not be stored`);
    }
  }

  async getCurrentStateFor<T>(key: string): Promise<T | undefined> {
    const user = await this.userData.getUser();
    const own = user && (await this.storage.get<T>(personalKey(key, user.id)));
    return own ?? (await this.storage.get<T>(key));
  }
}

function personalKey(key: string, userId: Id): string {
  return `${personalPrefix}${userId}:${key}`;
}
