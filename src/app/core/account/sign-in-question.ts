import { inject, Injectable } from '@angular/core';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { UserData } from '@core/user/user-data';

export interface SignInWords {
  header: string;
  message?: string;
  /** Leads to the sign-in page. */
  ok: string;
  /** Leads nowhere. Without this button, a tap beside the alert does the same. */
  cancel?: string;
  /** Whether only the button closes the alert. */
  isLocked?: boolean;
}

/** Asks a guest to sign in, for what only users can do. */
@Injectable({ providedIn: 'root' })
export class SignInQuestion {
  private readonly alerts = inject(Alerts);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly userData = inject(UserData);
  private readonly asking = new OneAtATime();

  /** Whoever is signed in now. Without anybody, the question opens; the caller's work is over. */
  async getUser(
    words: SignInWords,
    goOn = () => this.pageNavProvider.pushPage({ url: 'login-1' }),
  ): Promise<CompanyUser | undefined> {
    const user = await this.userData.getUser();
    if (!user) void this.asking.run(async () => (await this.ask(words)) && goOn());
    return user;
  }

  /** The question alone. True when the user wants to sign in. */
  ask({ header, message, ok, cancel, isLocked }: SignInWords): Promise<boolean> {
    const buttons = [{ text: ok }];
    return this.alerts.show({
      header,
      message,
      buttons: cancel ? [{ text: cancel, cancel: true }, ...buttons] : buttons,
      canDismiss: !cancel && !isLocked,
    });
  }
}
