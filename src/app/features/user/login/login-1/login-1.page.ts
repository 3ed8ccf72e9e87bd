import { Component, computed, inject, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { AnceryData } from '@core/account/ancery-data';
import { PasswordSignIn } from '@core/account/password-sign-in';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { Id } from '@core/data/records';
import { UserData } from '@core/user/user-data';
import { LoginField } from '../login-field';
import { LoginFrame } from '../login-frame';
import { LoginPage } from '../login-page';
import {
  isUnknownName,
  readPhoneNumber,
  textForMissing,
  textForPhoneRefusal,
  textForRefusal,
} from '../login-rules';
import { LoginText } from '../login-texts';
import { withSpecial } from '../special-query';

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
  imports: [IonButton, IonRouterLinkWithHref, LoginField, LoginFrame, RouterLink],
  templateUrl: './login-1.page.html',
  styleUrl: './login-1.page.scss',
})
export default class Login1Page extends LoginPage {
  private readonly anceryData = inject(AnceryData);
  private readonly appData = inject(AppData);
  private readonly passwordSignIn = inject(PasswordSignIn);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  protected readonly road = signal<'verification' | 'register' | undefined>(undefined);
  protected readonly show_input_phone_number = signal(false);
  protected readonly phone_number_login_enabled = computed(
    () =>
      this.dataOption.isOn('phone_number_login_enabled') &&
      (this.dataOption.isOn('otp_sms_login_enabled') || this.dataOption.isOn('otp_wa_login_enabled')),
  );
  protected readonly otp_phone_number = signal('');
  /** The account whose phone number is being verified. */
  private user_id?: Id;

  protected readonly heading = computed(() => {
    const { button_text_register, ui_text_account_verification, ui_text_login_here } = this.texts();
    if (this.road() === 'register') return button_text_register;
    return this.road() ? ui_text_account_verification : ui_text_login_here;
  });

  protected override isByPhone(): boolean {
    return this.phone_number_login_enabled() && this.road() !== 'verification';
  }

  protected async execFunction(): Promise<void> {
    if (this.show_input_phone_number()) return this.checkPhoneNumber();
    const mode = this.login_mode();
    let name = this.names[mode]();
    const password = this.password();
    const missing = textForMissing(mode, name, password);
    if (missing) return this.presentAlert(missing);

    const isVerification = this.road() === 'verification';
    const post = () =>
      this.signIn.postLogin({
        email: mode === 'email' ? name : '',
        username: mode === 'username' ? name : '',
        password,
        ...(isVerification && { account_verification: true }),
        ...(mode === 'phone' && { account_verification: false, otp_phone_number: readPhoneNumber(name) }),
      });
    const postName = async () => {
      const answer = await post();
      const bare = name.trim();
      if (mode === 'phone' || !bare || bare === name || !isUnknownName(answer)) return answer;
      // The keyboard has added a blank, or else somebody's name is stored with one.
      name = bare;
      return post();
    };
    const { answer, isAwaited, isOnPage } = await this.during(postName());

    if (!isAwaited) return;
    if (!answer) return this.presentAlert('alert_login_failed_connection');
    const { success, user, status_code } = answer;
    if (!success || !user) return this.presentAlert(textForRefusal(status_code));
    if (!isVerification) {
      void this.welcome(user);
      const typedName = mode === 'phone' ? undefined : name;
      return this.passwordSignIn.enter(user, { name: typedName, password, isOnPage });
    }
    this.user_id = user.id;
    this.show_input_phone_number.set(true);
    // Nobody types the password again once the phone number is verified. Whoever is signed in keeps their commissions.
    if (!this.userData.user()) void this.anceryData.authLogin(name, password, this.appData.appId);
  }

  protected async accountVerification(): Promise<void> {
    const { ui_text_account_verification, alert_message_account_verification } = this.texts();
    await this.alerts.show({
      header: ui_text_account_verification,
      message: alert_message_account_verification,
    });
    this.road.set('verification');
  }

  register(): void {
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

    const asker = this.newAsker();
    // Whoever verifies a number is on the way in, too.
    this.waysIn.begin();
    const answer = await this.alerts
      .busy(this.texts().alert_loading, () =>
        this.services.postWithTokenInBody<PhoneCheck>('check_phone_number', { phone_number }),
      )
      .catch(() => undefined);
    if (!answer) return this.errorCheckPhoneNumber('alert_login_failed_connection');
    if (!answer.result) return this.errorCheckPhoneNumber(textForPhoneRefusal(answer.status));

    if (!asker.isOnPage) return;
    const user_id = this.road() === 'verification' ? this.user_id : undefined;
    await this.pageNavProvider.pushPage({ url: withSpecial('otp-verification', { phone_number, user_id }) });
    // Whoever comes back from there with a new account wants to sign in.
    if (this.road() === 'register') this.backToLogin();
  }

  private async errorCheckPhoneNumber(text: LoginText): Promise<void> {
    await this.alerts.show({ header: this.heading(), message: this.texts()[text] });
  }
}
