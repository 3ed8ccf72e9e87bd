import { Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { SignIn } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { Field, fieldTypes, readFields, withClientNames } from '@core/forms/field';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { Modals } from '@core/overlays/modals';
import { DeviceInfo } from '@device/device-info';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';
import { hasReferralCodes } from '../../../referral';
import { readSpecial } from '../../special-query';
import { registerTexts } from './register-texts';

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
const referralField: Field = { field_key: 'referral_code', field_name: 'Referral Code', type: 'text' };

/** Makes an account. Whoever has proved a phone number on the way here is signed in at once. */
@Component({
  selector: 'app-custom-register-form1',
  imports: [FormPage, FormView, IonButton],
  templateUrl: './custom-register-form-1.page.html',
  styleUrl: './custom-register-form-1.page.scss',
})
export default class CustomRegisterForm1Page {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly modals = inject(Modals);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  private readonly signIn = inject(SignIn);

  /** From the link that another user has shared. */
  private readonly referral_code = inject(ActivatedRoute).snapshot.queryParamMap.get('rc');
  private readonly special = readSpecial();
  private readonly otp_phone_number = computed(() =>
    this.dataOption.isOn('phone_number_login_enabled') ? this.special.phone_number : undefined,
  );

  protected readonly texts = uiTexts(registerTexts);
  protected readonly register_tnc_enabled = computed(() => this.dataOption.isOn('register_tnc_enabled'));
  protected readonly form = new DescribedForm({
    fields: () => this.fields(),
    texts: this.texts,
    presentAlert: (message) => this.presentFailure(message),
    column: 'register',
    without: ['scan_barcode'],
    start: () => ({ referral_code: this.referral_code }),
    passwordLength: 6,
    checkedWhenSent: fieldTypes,
    placesBeginHere: true,
  });

  private fields(): Field[] {
    return [
      ...withClientNames(accountFields, this.dataOption.getOption('default_register_fields')),
      ...readFields(this.dataOption.getOption('custom_register_fields')),
      ...(hasReferralCodes(this.dataOption) ? [referralField] : []),
    ];
  }

  protected openTnc(): void {
    void this.modals.open('registration-tnc');
  }

  protected submitForm(): Promise<void> {
    return this.form.submit(async () => {
      const fault = this.findFault();
      if (fault) return this.presentFailure(fault);

      const { alert_creating_account, alert_register_failed_unknown } = this.texts();
      const answer = await this.alerts
        .busy(alert_creating_account, () => this.postForm())
        .catch(() => undefined);
      if (!answer) this.presentFailure(alert_register_failed_unknown);
      else if (answer.success === true) this.welcome(answer.user);
      else this.presentFailure(answer.message);
    });
  }

  /** The first thing that the user has to mend. */
  private findFault(): string | undefined {
    const { alert_content_please_fill_required, input_error_text_wrong_format, input_error_password_match } =
      this.texts();
    const [first] = this.form.faults();
    if (first?.fault === 'wrong') return `${input_error_text_wrong_format} ${first.field.field_name}`;
    if (first || !String(this.form.value('username')).trim()) return alert_content_please_fill_required;
    const isConfirmed = this.form.value('password') === this.form.value('passwordConf');
    return isConfirmed ? undefined : input_error_password_match;
  }

  private async postForm(): Promise<RegisterAnswer> {
    const values = this.form.toSend();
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
    return this.services.post('post_form', request, { type: 'register' });
  }

  private welcome(user: CompanyUser | undefined): void {
    const { alert_register_title, alert_subheader_success, alert_register_success, alert_button_ok } =
      this.texts();
    const message = `${alert_register_success} ${this.form.value('username')}`;
    this.form.reset();
    void this.alerts.show({
      header: alert_register_title,
      subHeader: alert_subheader_success,
      message,
      buttons: [{ text: alert_button_ok, handler: () => void this.leave(user) }],
    });
  }

  private async leave(user: CompanyUser | undefined): Promise<void> {
    if (this.otp_phone_number() && user) await this.signIn.enter(user);
    else await this.pageNavProvider.openPage({ url: 'login-1' });
  }

  private presentFailure(message?: string): void {
    const { alert_register_title: header, alert_subheader_failed: subHeader } = this.texts();
    void this.alerts.show({ header, subHeader, message, canDismiss: true });
  }
}
