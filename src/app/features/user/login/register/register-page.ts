/*
 * Carries a registration from the tap on the button to the page that follows, while subclasses
 * supply the form, the request and the destination. submitForm checks the input, calls postForm
 * behind a loading message and shows either the failure or the welcome. After the welcome, the
 * subclass's leave gets the same Registration that postForm returned.
 */
import { Directive, inject } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { Alerts } from '@core/overlays/alerts';
import { Asker, askersHere } from '@core/overlays/asker';
import { WaysIn } from '@core/user/ways-in';
import { registerTexts } from './register-texts';

/**
 * Made by postForm and handed unchanged to leave, so whatever leave needs from the form has to be
 * put in here.
 */
export interface Registration {
  isAccepted: boolean;
  /** Why there is no account. */
  message?: string;
  user?: CompanyUser;
  /** As it was typed: the form is emptied before the newcomer goes on. */
  password?: string;
}

/** Makes an account from a form, whoever keeps the accounts. */
@Directive()
export abstract class RegisterPage {
  private readonly alerts = inject(Alerts);
  private readonly newAsker = askersHere();
  private readonly waysIn = inject(WaysIn);
  protected readonly texts = uiTexts(registerTexts);

  protected abstract readonly form: DescribedForm;
  /** The field with the name by which newcomers are welcomed. */
  protected abstract readonly nameKey: string;
  /**
   * Runs after the checks have passed. A refusal is reported with isAccepted false and a message;
   * a rejected promise is shown as the unknown failure.
   */
  protected abstract postForm(): Promise<Registration>;
  /** Where newcomers go on. */
  protected abstract leave(newcomer: Registration): unknown;

  protected submitForm(): Promise<void> {
    return this.form.submit(async () => {
      const fault = this.findFault();
      if (fault) return this.presentFailure(fault);

      const { alert_creating_account, alert_register_failed_unknown } = this.texts();
      const asker = this.newAsker();
      const isLast = this.waysIn.begin();
      const answer = await this.alerts
        .busy(alert_creating_account, () => this.postForm())
        .catch(() => ({ isAccepted: false, message: alert_register_failed_unknown }) as Registration);
      // An attempt that is no longer the latest ends silently: neither welcome nor failure is
      // shown.
      if (!isLast()) return;
      // Not awaited, so the submission is over while the welcome is still waiting for the user.
      if (answer.isAccepted) void this.welcome(answer, asker);
      else this.presentFailure(answer.message);
    });
  }

  /** The first thing that the user has to mend. */
  private findFault(): string | undefined {
    // One fault is shown at a time, in the order of the form. A wrong format names its field, as
    // in "Wrong format :  Email"; other faults and a missing name share one text. The passwords
    // are compared last, once both are filled in.
    const { alert_content_please_fill_required, input_error_text_wrong_format, input_error_password_match } =
      this.texts();
    const [first] = this.form.faults();
    if (first?.fault === 'wrong') return `${input_error_text_wrong_format} ${first.field.field_name}`;
    if (first || !this.hasName()) return alert_content_please_fill_required;
    const isConfirmed = this.form.value('password') === this.form.value('passwordConf');
    return isConfirmed ? undefined : input_error_password_match;
  }

  protected hasName(): boolean {
    return true;
  }

  private async welcome(newcomer: Registration, asker: Asker): Promise<void> {
    const {
      alert_register_title: header,
      alert_subheader_success: subHeader,
      alert_register_success,
    } = this.texts();
    // The name must be read before the reset, which empties the form.
    const message = `${alert_register_success} ${this.form.value(this.nameKey)}`;
    this.form.reset();
    if (await asker.tell({ header, subHeader, message })) this.leave(newcomer);
  }

  protected presentFailure(message?: string): void {
    const { alert_register_title: header, alert_subheader_failed: subHeader } = this.texts();
    void this.alerts.show({ header, subHeader, message, canDismiss: true });
  }
}
