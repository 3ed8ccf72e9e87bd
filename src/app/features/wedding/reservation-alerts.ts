import { inject, Injectable } from '@angular/core';
import { SignInQuestion } from '@core/account/sign-in-question';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';

/** What the pages of a new reservation tell. Guests can sign in from there, whatever it is. */
@Injectable({ providedIn: 'root' })
export class ReservationAlerts {
  private readonly alerts = inject(Alerts);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly signInQuestion = inject(SignInQuestion);
  private readonly texts = uiTexts({
    alert_header_reservation: ['Reservation', 'ui_texts_online_reservation'],
    alert_content_please_login: ['Please login before making any reservation', 'ui_texts_online_reservation'],
  });

  /** Whoever is signed in now. A guest is told why that is needed. */
  getUser(message = this.texts().alert_content_please_login): Promise<CompanyUser | undefined> {
    const header = this.texts().alert_header_reservation;
    return this.signInQuestion.getUser({ header, message, cancel: 'OK', ok: 'Log In' }, () =>
      this.pageNavProvider.openPage({ url: 'login-1' }),
    );
  }

  /** True when a user has pressed the button. */
  async presentAlert(message: string): Promise<boolean> {
    if (!(await this.getUser(message))) return false;
    const header = this.texts().alert_header_reservation;
    return this.alerts.show({ header, message, buttons: [{ text: 'OK' }], canDismiss: true });
  }
}
