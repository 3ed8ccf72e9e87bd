import { inject, Injectable } from '@angular/core';
import { CompanyUser } from '@core/data/records';
import { StoredRecord } from '@core/data/stored-record';
import { KeyValueStorage } from '@device/key-value-storage';

/** The buyer of a checkout without an account. */
@Injectable({ providedIn: 'root' })
export class GuestData {
  private readonly record = new StoredRecord<CompanyUser>(inject(KeyValueStorage), 'guest_user');

  /** The guest as far as known now, for templates. */
  readonly guest = this.record.live;

  setGuestUser(user: CompanyUser): Promise<void> {
    return this.record.set(user);
  }

  getGuestUser(): Promise<CompanyUser | undefined> {
    return this.record.get();
  }

  removeGuestUser(): Promise<void> {
    return this.record.remove();
  }
}
