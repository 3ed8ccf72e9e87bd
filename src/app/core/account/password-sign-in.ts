import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { CompanyUser } from '@core/data/records';
import { AnceryData } from './ancery-data';
import { SignIn } from './sign-in';

/** Signs in whoever has typed a password: to the commission service, too, which knows users by nothing else. */
@Injectable({ providedIn: 'root' })
export class PasswordSignIn {
  private readonly anceryData = inject(AnceryData);
  private readonly appData = inject(AppData);
  private readonly signIn = inject(SignIn);

  /** Without the name that was typed, the service is told the e-mail address. */
  async enter(
    user: CompanyUser,
    { name = user.email ?? '', password, isOnPage }: { name?: string; password: string; isOnPage?: boolean },
  ): Promise<void> {
    // Signing out the user before ends that one's session there.
    await this.signIn.makeWayFor(user);
    void this.anceryData.authLogin(name, password, this.appData.appId);
    await this.signIn.enter(user, { isOnPage });
  }
}
