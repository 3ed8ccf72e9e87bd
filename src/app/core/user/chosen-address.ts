import { computed, inject, Injectable, signal } from '@angular/core';
import { AddressOrigin } from '@core/client/address-origin';
import { Address } from '@core/data/records';
import { UserData } from './user-data';

/** Where the signed-in user's next order goes. It is kept with the user. */
@Injectable({ providedIn: 'root' })
export class ChosenAddress {
  private readonly origin = inject(AddressOrigin);
  private readonly userData = inject(UserData);

  /** Absent, too, when it was chosen for another home country, whose regions are others. */
  readonly address = computed(() => {
    const { selected_address, selected_address_app_origin } = this.userData.user() ?? {};
    return selected_address_app_origin === this.origin.app_origin() ? selected_address : undefined;
  });

  private readonly changes = signal(0);
  /** Another number with each change of the address book on this phone: no answer to an older question knows of it. */
  readonly edition = this.changes.asReadonly();

  /** Stores an address with its texts, or that there is none. */
  async choose(address: Address | undefined): Promise<void> {
    const user = await this.userData.getUser();
    if (!user) return;
    const selected_address_app_origin = address && this.origin.app_origin();
    await this.userData.changeUser(user.id, (current) => ({
      ...current,
      selected_address: address,
      selected_address_app_origin,
    }));
  }

  /** What was chosen is the entry as it stands in the address book now, if it still does. */
  async follow(book: Address[]): Promise<void> {
    const { selected_address } = (await this.userData.getUser()) ?? {};
    if (!selected_address) return;
    await this.choose(book.find(({ id }) => String(id) === String(selected_address.id)));
  }

  /** Takes over what the user has changed or deleted in the address book. */
  async followChange(book: Address[]): Promise<void> {
    this.changes.update((edition) => edition + 1);
    await this.follow(book);
  }
}
