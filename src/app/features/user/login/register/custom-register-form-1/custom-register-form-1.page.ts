/*
 * Registers an account at the app's own server with a form put together from fixed fields, the
 * client's configured questions and, where in use, a referral code. RegisterPage drives the
 * submission; this class supplies the form, the request in postForm and the way on in leave. A
 * phone number from the address counts once it equals the one that the code page left in HandOver.
 * It then goes along with the request and lets leave sign the newcomer in with the password just
 * typed.
 */
import { Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { PasswordSignIn } from '@core/account/password-sign-in';
import { hasReferralCodes } from '@core/account/referral';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { CompanyUser } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { Field, fieldTypes, readFields, withClientNames } from '@core/forms/field';
import { HandOver } from '@core/navigation/hand-over';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Modals } from '@core/overlays/modals';
import { DeviceInfo } from '@device/device-info';
import { FieldFrame } from '@ui/forms/field-frame';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';
import { readSpecial } from '../../special-query';
import { RegisterPage, Registration } from '../register-page';

/**
 * postForm takes `success` off and passes the rest on as part of a Registration, so `message` and
 * `user` must keep the names used there.
 */
interface RegisterAnswer {
  success?: unknown;
  /** Why there is no account. */
  message?: string;
  user?: CompanyUser;
}

/** What every account needs; the client's own questions follow. */
const accountFields: Field[] = [
  { field_key: 'email', field_name: 'Email', type: 'email', required: 'yes' },
  { field_key: 'password', field_name: 'Password', type: 'password', required: 'yes' },
  { field_key: 'passwordConf', field_name: 'Password Confirmation', type: 'password', required: 'yes' },
  { field_key: 'username', field_name: 'Username', type: 'text', required: 'yes' },
];
/**
 * Not marked as required, unlike the account fields: whoever has no code leaves it blank, and
 * postForm then sends an empty string.
 */
const referralField: Field = { field_key: 'referral_code', field_name: 'Referral Code', type: 'text' };

/** Makes an account. Whoever has proved a phone number on the way here is signed in at once. */
@Component({
  selector: 'app-custom-register-form1',
  imports: [FieldFrame, FormPage, FormView, IonButton],
  templateUrl: './custom-register-form-1.page.html',
  styleUrl: './custom-register-form-1.page.scss',
})
export default class CustomRegisterForm1Page extends RegisterPage {
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly handOver = inject(HandOver);
  private readonly modals = inject(Modals);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly passwordSignIn = inject(PasswordSignIn);
  private readonly services = inject(ApiService);

  /** From the link that another user has shared. */
  private readonly referral_code = inject(ActivatedRoute).snapshot.queryParamMap.get('rc');
  private readonly special = readSpecial();
  /** A number that merely stands in the address is nobody's. */
  protected readonly otp_phone_number = computed(() => {
    // If the address says 123 but provenPhone holds 456, the result is undefined and the
    // registration goes on as one without a phone. The same happens while login by phone number is
    // switched off.
    const { phone_number } = this.special;
    const isProven = phone_number === this.handOver.provenPhone();
    return isProven && this.dataOption.isOn('phone_number_login_enabled') ? phone_number : undefined;
  });

  /**
   * Must be the key of a field in the form, since the welcome message reads its value from there.
   */
  protected readonly nameKey = 'username';
  protected readonly register_tnc_enabled = computed(() => this.dataOption.isOn('register_tnc_enabled'));
  /**
   * Fields and start values are given as functions, so they are worked out when the form asks for
   * them and not while this page is still being built.
   */
  protected readonly form = new DescribedForm({
    fields: () => this.fields(),
    screen: {
      texts: this.texts,
      presentAlert: (message) => this.presentFailure(message),
      placesBeginHere: true,
    },
    column: 'register',
    without: ['scan_barcode'],
    // Fills in the code from the `rc` parameter of a shared link; without one the value is null.
    start: () => ({ referral_code: this.referral_code }),
    passwordLength: 6,
    checkedWhenSent: fieldTypes,
  });

  private fields(): Field[] {
    // The order here is the order of the list: account fields, the client's own, then the referral
    // code.
    return [
      ...withClientNames(accountFields, this.dataOption.getOption('default_register_fields')),
      ...readFields(this.dataOption.getOption('custom_register_fields')),
      ...(hasReferralCodes(this.dataOption) ? [referralField] : []),
    ];
  }

  protected openTnc(): void {
    void this.modals.open('registration-tnc');
  }

  protected override hasName(): boolean {
    // A name of blanks alone would be trimmed to nothing in postForm, so it is treated as missing
    // before anything is sent.
    return Boolean(String(this.form.value('username')).trim());
  }

  protected async postForm(): Promise<Registration> {
    // Only the username is trimmed: " anna " becomes "anna". The password goes out exactly as
    // typed, blanks included.
    const typed = this.form.toSend();
    // A blank that the keyboard has added would keep its owner out.
    const values: Record<string, unknown> = { ...typed, username: String(typed['username']).trim() };
    // The known answers have fields of their own, while `meta` carries the whole form as JSON
    // text, the client's questions among it. JSON.stringify leaves out keys that are undefined,
    // which keeps both passwords out of `meta`. With referral codes off, `false` is spread and
    // adds no key.
    const request = {
      email: values['email'],
      password: values['password'],
      username: values['username'],
      company_id: this.appData.appId,
      device_id: await this.deviceInfo.uuid(),
      meta: JSON.stringify({ ...values, password: undefined, passwordConf: undefined }),
      ...(this.dataOption.isOn('referral_code_enabled') && { referral_code: values['referral_code'] || '' }),
      otp_phone_number: this.otp_phone_number() || undefined,
    };
    // Anything but a literal true, such as 1 or "true", counts as refused. The password travels
    // back in the result because the form is reset before leave runs.
    const { success, ...answer } = await this.services.post<RegisterAnswer>('post_form', request, {
      type: 'register',
    });
    return { ...answer, isAccepted: success === true, password: String(request.password) };
  }

  /**
   * Signing in at once takes both a proven number and a user in the answer. If either is missing,
   * the newcomer has to log in by hand.
   */
  protected async leave({ user, password = '' }: Registration): Promise<void> {
    if (this.otp_phone_number() && user) await this.passwordSignIn.enter(user, { password });
    else await this.pageNavProvider.openPage({ url: 'login-1' });
  }
}
