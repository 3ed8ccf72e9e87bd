import { inject, Injectable } from '@angular/core';
import { SignInQuestion } from '@core/account/sign-in-question';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Modals } from '@core/overlays/modals';

/** What the giving window wants to know of a campaign. */
export interface DonationAmountProps {
  postId: Id;
  /** The smallest gift */
  donationMinAmount: number;
  alert_loading?: string;
  /** "YES" for a charity campaign, which asks nothing but the amount. */
  is_charity?: 'YES' | 'NO';
}

/** Opens the giving window for users, and asks guests to sign in. */
@Injectable({ providedIn: 'root' })
export class Giving {
  private readonly appData = inject(AppData);
  private readonly modals = inject(Modals);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly signInQuestion = inject(SignInQuestion);
  private readonly texts = uiTexts({ button_text_login: ['Login', 'ui_texts_login'] });

  async begin(gift: DonationAmountProps, text_login_to_donate: string): Promise<void> {
    const login = this.texts().button_text_login;
    const cancel = this.appData.alert_button_cancel();
    const user = await this.signInQuestion.getUser(
      { header: login, message: text_login_to_donate, ok: login, cancel },
      () => this.pageNavProvider.openPage({ url: 'login' }),
    );
    if (user) await this.modals.open('donation-amount', { ...gift });
  }
}
