import { Component, computed, inject, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import type { ViewDidLeave, ViewWillEnter } from '@ionic/angular';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { AnceryData } from '@core/account/ancery-data';
import { displayName, SignIn } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser, Id } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { PageHeader } from '@ui/page-header';
import { LoginField } from '../login-field';
import { withSpecial } from '../special-query';
import {
  LoginMode,
  readPhoneNumber,
  textForMissing,
  textForPhoneRefusal,
  textForRefusal,
} from './login-rules';
import { LoginText, loginTexts } from './login-texts';

interface PhoneCheck {
  /** Whether a code may be sent to the number. */
  result?: unknown;
  status?: string;
}

/**
 * Signs the user in, by e-mail address, user name or phone number. Where phone numbers are used, two
 * roads lead from here to the page of the one-time code: verifying an account, and registering.
 */
@Component({
  selector: 'app-login-1',
  imports: [
    IonButton,
    IonCard,
    IonContent,
    IonRouterLinkWithHref,
    IonSpinner,
    LoginField,
    PageHeader,
    RouterLink,
  ],
  templateUrl: './login-1.page.html',
  styleUrl: './login-1.page.scss',
})
export default class Login1Page implements ViewDidLeave, ViewWillEnter {
  private readonly alerts = inject(Alerts);
  private readonly anceryData = inject(AnceryData);
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly routerOutlet = inject(IonRouterOutlet);
  private readonly services = inject(ApiService);
  private readonly signIn = inject(SignIn);

  protected readonly texts = uiTexts(loginTexts);
  /** Nobody gets past this page when signing in is required, so there is no menu to open. */
  protected readonly hasHeader = computed(() => !this.dataOption.isOn('login_required'));

  /** Whether there is a page to go back to, such as the article that the user wants to comment on. */
  protected readonly isOnTop = signal(false);

  protected readonly road = signal<'verification' | 'register' | undefined>(undefined);
  protected readonly show_input_phone_number = signal(false);
  protected readonly phone_number_login_enabled = computed(
    () =>
      this.dataOption.isOn('phone_number_login_enabled') &&
      (this.dataOption.isOn('otp_sms_login_enabled') || this.dataOption.isOn('otp_wa_login_enabled')),
  );
  protected readonly login_mode = computed<LoginMode>(() => {
    if (this.phone_number_login_enabled() && this.road() !== 'verification') return 'phone';
    return this.dataOption.getOption('login_mode') === 'username' ? 'username' : 'email';
  });

  protected readonly names = { email: signal(''), username: signal(''), phone: signal('') };
  protected readonly password = signal('');
  protected readonly otp_phone_number = signal('');
  protected readonly loginProgress = signal(false);
  /** The account whose phone number is being verified. */
  private user_id?: Id;

  protected readonly heading = computed(() => {
    const { button_text_register, ui_text_account_verification, ui_text_login_here } = this.texts();
    if (this.road() === 'register') return button_text_register;
    return this.road() ? ui_text_account_verification : ui_text_login_here;
  });
  protected readonly nameLabel = computed(() => {
    const { placeholder_email, placeholder_username, placeholder_phone_number } = this.texts();
    return { email: placeholder_email, username: placeholder_username, phone: placeholder_phone_number }[
      this.login_mode()
    ];
  });

  ionViewWillEnter(): void {
    if (this.dataOption.isOn('velto_enabled')) void this.pageNavProvider.openPage({ url: 'login-velto' });
    this.isOnTop.set(this.routerOutlet.canGoBack());
  }

  /** Emptied on the way in, the fields would lose what a password manager has filled in at once. */
  ionViewDidLeave(): void {
    this.names.email.set('');
    this.password.set('');
  }

  protected submit(event: Event): void {
    event.preventDefault();
    if (this.loginProgress() || this.alerts.isOpen) return; // the second half of a double tap
    void (this.show_input_phone_number() ? this.checkPhoneNumber() : this.execFunction());
  }

  private async execFunction(): Promise<void> {
    const mode = this.login_mode();
    const name = this.names[mode]();
    const password = this.password();
    const missing = textForMissing(mode, name, password);
    if (missing) return this.presentAlert(missing);

    const isVerification = this.road() === 'verification';
    this.loginProgress.set(true);
    const answer = await this.signIn
      .postLogin({
        email: mode === 'email' ? name : '',
        username: mode === 'username' ? name : '',
        password,
        ...(isVerification && { account_verification: true }),
        ...(mode === 'phone' && { account_verification: false, otp_phone_number: readPhoneNumber(name) }),
      })
      .catch(() => undefined);
    this.loginProgress.set(false);

    if (!answer) return this.presentAlert('alert_login_failed_connection');
    const { success, user, status_code } = answer;
    if (!success || !user) return this.presentAlert(textForRefusal(status_code));
    if (isVerification) {
      this.user_id = user.id;
      this.show_input_phone_number.set(true);
    } else {
      void this.welcome(user);
      await this.signIn.makeWayFor(user);
    }
    // Nobody types the password again once the phone number is verified.
    void this.anceryData.authLogin(
      mode === 'phone' ? (user.email ?? '') : name,
      password,
      this.appData.appId,
    );
    if (!isVerification) await this.signIn.enter(user);
  }

  /** Stays over the page that opens next, until the user closes it. */
  private welcome(user: CompanyUser): Promise<void> {
    const { title, alert_login_success, ui_text_welcome } = this.texts();
    const message = `${alert_login_success} ${ui_text_welcome} ${displayName(user)}`;
    return this.alerts.show({ header: title, message, canDismiss: true });
  }

  private presentAlert(text: LoginText): Promise<void> {
    return this.alerts.show({
      header: this.texts().title,
      message: this.texts()[text],
      canDismiss: true,
    });
  }

  protected async accountVerification(): Promise<void> {
    const { ui_text_account_verification, alert_message_account_verification } = this.texts();
    await this.alerts.show({
      header: ui_text_account_verification,
      message: alert_message_account_verification,
    });
    this.road.set('verification');
  }

  protected register(): void {
    if (!this.phone_number_login_enabled()) {
      void this.pageNavProvider.pushPage({ url: 'custom-register' });
      return;
    }
    this.road.set('register');
    this.show_input_phone_number.set(true);
  }

  protected backToLogin(): void {
    this.road.set(undefined);
    this.show_input_phone_number.set(false);
  }

  private async checkPhoneNumber(): Promise<void> {
    const phone_number = readPhoneNumber(this.otp_phone_number());
    if (!phone_number) return this.errorCheckPhoneNumber('alert_invalid_phone_number');

    const answer = await this.alerts
      .busy(this.texts().alert_loading, () =>
        this.services.postWithTokenInBody<PhoneCheck>('check_phone_number', { phone_number }),
      )
      .catch(() => undefined);
    if (!answer) return this.errorCheckPhoneNumber('alert_login_failed_connection');
    if (!answer.result) return this.errorCheckPhoneNumber(textForPhoneRefusal(answer.status));

    const user_id = this.road() === 'verification' ? this.user_id : undefined;
    await this.pageNavProvider.pushPage({ url: withSpecial('otp-verification', { phone_number, user_id }) });
    // Whoever comes back from there with a new account wants to sign in.
    if (this.road() === 'register') this.backToLogin();
  }

  private errorCheckPhoneNumber(text: LoginText): Promise<void> {
    return this.alerts.show({ header: this.heading(), message: this.texts()[text] });
  }
}
