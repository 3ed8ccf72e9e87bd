import { inject, Injectable } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { SignIn } from './sign-in';

/** Signing out by one's own wish, wherever the button for it is. */
@Injectable({ providedIn: 'root' })
export class SignOut {
  private readonly alerts = inject(Alerts);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly signIn = inject(SignIn);
  private readonly texts = uiTexts({
    alert_logout_confirm_title: ['Logout', 'ui_texts_login'],
    alert_logout_confirm_content: ['Are you sure you want to logout?', 'ui_texts_login'],
    alert_logout_confirm_button_ok: ['Yes, logout', 'ui_texts_login'],
  });

  /** Asks first; then the user is signed out and the first page opens. */
  async alertLogout(): Promise<void> {
    if (this.alerts.isOpen) return; // the second half of a double tap
    const texts = this.texts();
    const agreed = await this.alerts.ask({
      header: texts.alert_logout_confirm_title,
      message: texts.alert_logout_confirm_content,
      ok: texts.alert_logout_confirm_button_ok,
      isOkFirst: true,
    });
    if (!agreed) return;
    await this.signIn.leave();
    await this.pageNavProvider.openFirstPage();
  }
}
