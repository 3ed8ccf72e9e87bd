import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { Id } from '@core/data/records';
import { UserData } from './user-data';

/** Who administers reservations: the members of the user groups that the client names. */
@Injectable({ providedIn: 'root' })
export class ReservationAdmin {
  private readonly options = inject(DataOption);
  private readonly userData = inject(UserData);

  /** Whether whoever is signed in is one of them */
  readonly isSignedIn = computed(() => {
    const group = String(this.userData.user()?.company_user_group_id ?? '');
    return group !== '' && this.options.getList<Id>('reservation_admin').map(String).includes(group);
  });
}
