import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { AppEvents } from '@core/client/app-events';
import { getPostMeta } from '@core/data/meta';
import { CompanyUser } from '@core/data/records';
import { FirstPage } from '@core/navigation/first-page';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { GuestData } from '@core/user/guest-data';
import { userKey, UserData } from '@core/user/user-data';
import { DeviceInfo } from '@device/device-info';

export interface LoginRequest {
  /** Empty, unless the user signs in with it. So is the user name. */
  email: string;
  username: string;
  password: string;
  company_id: string;
  device_id: string;
  /** True when the password only proves whose account it is, before its phone number is verified. */
  account_verification?: boolean;
  otp_phone_number?: number;
}

export interface LoginResponse {
  success?: unknown;
  user?: CompanyUser;
  /** Why the user may not sign in: "unapproved", "not_verified", ... */
  status_code?: string;
}

/** What every way of signing in and out has in common. */
@Injectable({ providedIn: 'root' })
export class SignIn {
  private readonly appData = inject(AppData);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly events = inject(AppEvents);
  private readonly firstPage = inject(FirstPage);
  private readonly guestData = inject(GuestData);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  /** Asks whether the credentials are right. Nobody is signed in by that alone. */
  async postLogin(credentials: Omit<LoginRequest, 'company_id' | 'device_id'>): Promise<LoginResponse> {
    const company_id = this.appData.appId;
    const device_id = await this.deviceInfo.uuid();
    return this.services.post('post_login', { ...credentials, company_id, device_id });
  }

  /**
   * From here on this user is signed in, and nobody else. The page that the user has come for opens, or the
   * profile page, or the home page of a client without one; none for a user who has not waited for that.
   */
  async enter(user: CompanyUser, { profilePage = 'user-profile', isOnPage = true } = {}): Promise<void> {
    await this.makeWayFor(user);
    const writes = [this.userData.setUser(user), this.guestData.removeGuestUser()];
    Promise.all(writes).catch(() => console.warn('The signed-in user could not be stored'));
    this.events.publish('user_logged_in', { user });

    if (!isOnPage) return;
    for (const page of [this.firstPage.takeDestination(), { url: profilePage }, this.firstPage.page]) {
      if (page && (await this.pageNavProvider.openPage(page))) return;
    }
  }

  /** Signs out whoever else is signed in. A guest's cart stays. */
  async makeWayFor(user: CompanyUser): Promise<void> {
    const former = await this.userData.getUser();
    if (former && String(userKey(former)) !== String(userKey(user))) await this.leave();
  }

  /** Signs out here, whether the back-end hears of it or not. */
  async leave(): Promise<void> {
    const user = await this.userData.getUser();
    if (user?.id !== undefined) {
      const device_id = await this.deviceInfo.uuid().catch(() => '');
      this.services.get('logout_user', { user_id: user.id, device_id }).catch(() => undefined);
    }
    await this.forget();
  }

  /** Nothing of the user stays here. Whoever keeps something for the user hears of it. */
  async forget(): Promise<void> {
    await this.userData.removeUser().catch(() => console.warn('The signed-in user could not be deleted'));
    this.events.publish('user_logout');
  }
}

/** The name by which a user is addressed. */
export function displayName(user: CompanyUser | undefined): string {
  return user?.username || getPostMeta(user?.company_user_meta, 'username') || '';
}
