import { inject, Injectable, signal } from '@angular/core';
import { withMetas } from '@core/data/meta';
import { CompanyUser, Id } from '@core/data/records';
import { StoredRecord } from '@core/data/stored-record';
import { harmless } from '@device/harmless';
import { KeyValueStorage, personalPrefix } from '@device/key-value-storage';

/** What tells one user from another. */
export function userKey(user: CompanyUser | undefined): Id | undefined {
  return user?.id ?? user?.session_id;
}

/** The signed-in user. A stored record means that somebody is signed in. */
@Injectable({ providedIn: 'root' })
export class UserData {
  private readonly storage = inject(KeyValueStorage);
  private readonly record = new StoredRecord<CompanyUser>(this.storage, 'logged_in_user');

  /** The user as far as known now, for templates. */
  readonly user = this.record.live;

  private readonly departures = signal(0);
  /** How often a user has left in this run. What belongs to one of them is kept with `untilSignOut`. */
  readonly signOuts = this.departures.asReadonly();

  constructor() {
    // Who signed in during an earlier run is shown as soon as it is known.
    void this.record.get();
  }

  /** The mark turns false when the user leaves: an answer that comes after that is for nobody. */
  presence(): () => boolean {
    const before = this.signOuts();
    return () => this.signOuts() === before;
  }

  setUser(user: CompanyUser): Promise<void> {
    return this.record.set(user);
  }

  getUser(): Promise<CompanyUser | undefined> {
    return this.record.get();
  }

  /**
   * Changes the record of the user with this key, and of nobody else: whoever has signed out meanwhile stays signed
   * out. Changes come one after another, each with what the one before has made. They hold for this run even where
   * there is no room to store them.
   */
  async changeUser(key: Id, change: (user: CompanyUser) => CompanyUser): Promise<void> {
    await this.record.get();
    const user = this.user();
    if (user && String(userKey(user)) === String(key)) {
      await harmless('Storing the user', () => this.record.set(change(user)));
    }
  }

  /** Changes what is known of this user, by the keys of the metas. */
  changeMetas(id: Id, values: Record<string, string>): Promise<void> {
    return this.changeUser(id, (user) => ({
      ...user,
      company_user_meta: withMetas(user.company_user_meta, values),
    }));
  }

  async removeUser(): Promise<void> {
    this.departures.update((count) => count + 1);
    await Promise.all([this.record.remove(), this.storage.removeAll(personalPrefix)]);
  }
}
