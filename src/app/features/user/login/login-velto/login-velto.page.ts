import { Component, inject } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { VeltoAccount, VeltoAccounts } from '@core/velto/velto-accounts';
import { LoginFrame } from '../login-frame';
import { LoginPage } from '../login-page';
import { textForMissing } from '../login-rules';

/** Signs users in at the pet owners' server, which knows them by their e-mail address. */
@Component({
  selector: 'app-login-velto',
  imports: [LoginFrame],
  template: `
    <app-login-frame [page]="this" />
  `,
})
export default class LoginVeltoPage extends LoginPage {
  private readonly accounts = inject(VeltoAccounts);
  private readonly services = inject(ApiService);

  register(): void {
    void this.pageNavProvider.pushPage({ url: 'register-velto' });
  }

  protected async execFunction(): Promise<void> {
    const mode = this.login_mode();
    const missing = textForMissing(mode, this.names[mode](), this.password());
    if (missing) return this.presentAlert(missing);

    const email = mode === 'email' ? this.names.email() : '';
    const session = this.openSession(email, this.password());
    const { answer: account, isAwaited, isOnPage } = await this.during(session);
    if (!isAwaited) return;
    if (!account) return this.presentAlert('alert_login_failed_connection');
    if (account === 'refused') return this.presentAlert('alert_login_failed_wrong_email_password');
    void this.welcome(account);
    await this.signIn.enter(account, { profilePage: 'user-profile-velto', isOnPage });
  }

  private async openSession(email: string, password: string): Promise<VeltoAccount | 'refused' | undefined> {
    const answer = await this.services.post<{ status?: string; session_id: string } | null>(
      'post_login_velto',
      { email, password },
    );
    if (answer?.status !== 'success') return 'refused';
    const account = await this.accounts.fetchAccount(answer.session_id);
    return account && { ...account, username: account.first_name, company_user_group_id: '' };
  }
}
