import { computed, inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { CompanyUser, Id } from '@core/data/records';
import { UserData } from '@core/user/user-data';
import { Pet } from './breeds';

/**
 * An account on the pet owners' own server. Whoever is signed in with one has it as their user record, under the
 * number of its session; it has no id at the back-end.
 */
export interface VeltoAccount extends CompanyUser {
  session_id: string;
  first_name: string;
  last_name?: string;
  email: string;
  phone?: string;
  mobile?: string;
  address?: string;
  city?: string;
  postalcode?: string;
  /** The store that the user goes to */
  id_store?: Id;
  rewardscard?: string;
  formatted_rewardscard?: string;
  /** The picture of the card's bar code */
  barcode?: string;
}

/** Who is signed in at the pet owners' server. A guest, or a user of the back-end's, is unknown there. */
@Injectable({ providedIn: 'root' })
export class VeltoAccounts {
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  readonly account = computed(() => asAccount(this.userData.user()));

  async getAccount(): Promise<VeltoAccount | undefined> {
    return asAccount(await this.userData.getUser());
  }

  /** The number of the session; rejects where there is none. */
  async getSession(): Promise<string> {
    const account = await this.getAccount();
    if (!account) throw new Error('Nobody is signed in');
    return account.session_id;
  }

  async getPets(): Promise<Pet[] | null> {
    const session_id = await this.getSession();
    return this.services.get('get_post_velto', { type: 'get-account-pets', session_id });
  }

  /** The account as its server has it now; nothing once the session has ended. */
  async fetchAccount(session_id: string): Promise<VeltoAccount | undefined> {
    const answer = await this.services.post<VeltoAccount | null>('get_account_velto', { session_id });
    return typeof answer?.first_name === 'string' ? { ...answer, session_id } : undefined;
  }
}

function asAccount(user: CompanyUser | undefined): VeltoAccount | undefined {
  const account = user as VeltoAccount | undefined;
  return account?.session_id ? account : undefined;
}
