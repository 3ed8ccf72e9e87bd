import { inject, Injectable } from '@angular/core';
import { CompanyUser } from '@core/data/records';
import { StoredRecord } from '@core/data/stored-record';
import { KeyValueStorage } from '@device/key-value-storage';

/** Everything stored under this prefix is one person's own, and goes when the person signs out. */
export const personalPrefix = 'personal:';

/** The signed-in user. A stored record means that somebody is signed in. */
@Injectable({ providedIn: 'root' })
export class UserData {
  private readonly storage = inject(KeyValueStorage);
  private readonly record = new StoredRecord<CompanyUser>(this.storage, 'logged_in_user');

  /** The user as far as known now, for templates. */
  readonly user = this.record.live;

  constructor() {
    // Who signed in during an earlier run is shown as soon as it is known.
    void this.record.get();
  }

  setUser(user: CompanyUser): Promise<void> {
    return this.record.set(user);
  }

  getUser(): Promise<CompanyUser | undefined> {
    return this.record.get();
  }

  isUserLoggedIn(): Promise<CompanyUser | undefined> {
    return this.getUser();
  }

  async removeUser(): Promise<void> {
    await Promise.all([this.record.remove(), this.storage.removeAll(personalPrefix)]);
  }
}
