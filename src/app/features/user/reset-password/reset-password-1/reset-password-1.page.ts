/*
 * Asks for an email address and has the back-end send instructions for a new password to it. The
 * form is described by data: DescribedForm holds the field and its value, the template draws it,
 * and its submitted event leads to execFunction. That method sends the request behind a loading
 * notice and ends each path it handles in one alert, whose text depends on whether an answer came
 * and what it says.
 */
import { Component, inject } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { DescribedForm } from '@core/forms/described-form';
import { fieldTypes } from '@core/forms/field';
import { formTexts } from '@core/forms/form-texts';
import { Alerts } from '@core/overlays/alerts';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';

/** Lets the back-end write to users who have forgotten their password. */
@Component({
  selector: 'app-reset-password-1',
  imports: [FormPage, FormView],
  template: `
    <app-form-page
      [title]="texts().ui_text_reset_password"
      [subtitle]="texts().ui_text_reset_password_subtitle"
    >
      <app-form [form]="form" [button]="texts().button_reset_password" (submitted)="execFunction()" />
    </app-form-page>
  `,
})
export default class Resetpassword1Page {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly services = inject(ApiService);

  /**
   * The shared form texts are spread first, so a key repeated below them would win.
   */
  protected readonly texts = uiTexts({
    ...formTexts,
    ui_text_reset_password: ['Reset Password', 'ui_texts_reset_password'],
    ui_text_reset_password_subtitle: ['Fill your email below to reset password', 'ui_texts_reset_password'],
    ui_text_item_label_email: ['Email', 'ui_texts_reset_password'],
    button_reset_password: ['Reset Password', 'ui_texts_reset_password'],
    title_reset_password: ['Reset Password', 'ui_texts_reset_password'],
    alert_reset_password_success: [
      'An email on how to reset your password has been sent. Please check your email',
      'ui_texts_reset_password',
    ],
    alert_reset_password_failed_wrong_cred: [
      'Failed to reset password. This email is not registered in our system, please check your email and try again',
      'ui_texts_reset_password',
    ],
    alert_reset_password_failed_connection: [
      'Failed to reset password. Please check your internet connection and try again',
      'ui_texts_reset_password',
    ],
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  });
  /**
   * Has to stay below texts, because the initializer hands this.texts to the form at once. The
   * fields are given as a function, so the label is looked up when the form asks for it and not
   * fixed at construction.
   */
  protected readonly form = new DescribedForm({
    fields: () => [
      {
        field_key: 'email',
        field_name: this.texts().ui_text_item_label_email,
        type: 'email',
        required: 'yes',
        autofocus: true,
      },
    ],
    screen: { texts: this.texts, placeholder: () => '', hasClearButtons: true },
    checkedWhenSent: fieldTypes,
  });

  protected execFunction(): Promise<void> {
    return this.form.submit(async () => {
      const texts = this.texts();
      const user_email = this.form.value('email');
      // An empty value stops here, before the loading notice and the request.
      if (!user_email) return this.presentAlert('Email must be filled');
      const request = { user_email, user_username: '', company_id: this.appData.appId };
      // A rejected request is turned into undefined, which keeps it apart from an answer that did
      // arrive but reports no success.
      const answer = await this.alerts
        .busy(texts.alert_loading, () =>
          this.services.post<{ success?: unknown }>('post_reset_password', request),
        )
        .catch(() => undefined);
      // Whatever made the request fail, the user gets the connection message.
      if (!answer) return this.presentAlert(texts.alert_reset_password_failed_connection);
      // The flag is tested for truthiness only: true or 1 gives the success text, while 0, null or
      // a missing flag gives the one about an unregistered email.
      await this.presentAlert(
        answer.success ? texts.alert_reset_password_success : texts.alert_reset_password_failed_wrong_cred,
      );
    });
  }

  private async presentAlert(message: string): Promise<void> {
    await this.alerts.show({ header: this.texts().title_reset_password, message });
  }
}
