/*
 * Lets a signed-in user replace the password. The form is built from three described fields, and
 * execFunction runs inside form.submit: it has passwordFault check what was typed and posts only
 * when no fault is found. The outcome is told in an alert, and after a success the user goes back
 * to the profile. Whoever enters without being signed in is sent to the login.
 */
import { Component, inject } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { ApiService } from '@core/backend/api-service';
import { uiTexts } from '@core/client/ui-texts';
import { DescribedForm } from '@core/forms/described-form';
import { Field, fieldTypes } from '@core/forms/field';
import { formTexts } from '@core/forms/form-texts';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { askersHere, noAnswerAlert } from '@core/overlays/asker';
import { UserData } from '@core/user/user-data';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';
import { passwordFault, passwordLength } from './password-fault';

/** Gives the user another password. */
@Component({
  selector: 'app-change-password-1',
  imports: [FormPage, FormView],
  template: `
    <app-form-page [title]="texts().text_change_password_title">
      <app-form [form]="form" [button]="texts().button_text_change_password" (submitted)="execFunction()" />
    </app-form-page>
  `,
})
export default class Changepassword1Page implements ViewWillEnter {
  private readonly alerts = inject(Alerts);
  private readonly newAsker = askersHere();
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  protected readonly texts = uiTexts({
    ...formTexts,
    text_change_password_title: ['Change Password', 'ui_texts_settings'],
    button_text_change_password: ['Change Password', 'ui_texts_settings'],
    input_title_old_password: ['Old Password', 'ui_texts_settings'],
    input_title_new_password: ['New Password', 'ui_texts_settings'],
    input_title_password_confirmation: ['New Password Confirmation', 'ui_texts_settings'],
    input_error_password_min_char: ['Must be min. length of 6 characters', 'ui_texts_settings'],
    input_error_password_characters: ['characters', 'ui_texts_settings'],
    input_error_password_match: [
      'New Password and New Password Confirmation does not match',
      'ui_texts_settings',
    ],
    alert_text_change_password_success: ['Successfully changed password', 'ui_texts_settings'],
    alert_text_change_password_wrong: ['Old Password did not match with our record.', 'ui_texts_settings'],
    alert_update_failed_field_empty: [
      'Old, new or new password confirmation must be filled',
      'ui_texts_profile',
    ],
  });
  protected readonly form = new DescribedForm({
    // Handed over as a function, so the names come from texts() whenever the form asks for its
    // fields and aren't fixed when the page is created.
    fields: () => this.fields(),
    screen: { texts: this.texts, placeholder: () => '', hasClearButtons: true },
    checkedWhenSent: fieldTypes,
  });

  /**
   * The order is binding. execFunction takes the values by position as old, new and confirmation,
   * so swapping two entries here would send them under each other's names.
   */
  private fields(): Field[] {
    const texts = this.texts();
    const hint = texts.input_error_password_min_char;
    return [
      {
        field_key: 'old_password',
        field_name: texts.input_title_old_password,
        type: 'password',
        autocomplete: 'current-password',
      },
      { field_key: 'new_password', field_name: texts.input_title_new_password, type: 'password', hint },
      {
        field_key: 'confirm_password',
        field_name: texts.input_title_password_confirmation,
        type: 'password',
        hint,
      },
    ];
  }

  /**
   * With replaceUrl the login takes this page's place in the history, so going back doesn't lead
   * here again.
   */
  async ionViewWillEnter(): Promise<void> {
    if (await this.userData.getUser()) return;
    await this.pageNavProvider.openPage({ url: 'login-1' }, { replaceUrl: true });
  }

  protected execFunction(): Promise<void> {
    return this.form.submit(async () => {
      const texts = this.texts();
      // Everything becomes a string, because passwordFault looks for empty strings and measures a
      // length.
      const [old_password, new_password, confirm_password] = this.form
        .fields()
        .map(({ field_key }) => String(this.form.value(field_key)));
      const change = { old_password, new_password, confirm_password };
      // One fault is told at a time and ends the attempt before any request. "old", "short" and
      // "Short" give "different", so the length isn't mentioned until the two new ones match.
      const fault = passwordFault(change);
      if (fault) {
        const messages = {
          empty: texts.alert_update_failed_field_empty,
          different: texts.input_error_password_match,
          short: `${texts.input_error_password_min_char} ${passwordLength} ${texts.input_error_password_characters}`,
        };
        await this.presentAlert(messages[fault]);
        return;
      }

      // Asked for again, since the check on entry says nothing about the moment of sending.
      // Without a user nothing is posted.
      const user = await this.userData.getUser();
      if (!user) return;
      const asker = this.newAsker();
      // A failed request becomes undefined, which is kept apart from an answer without success.
      // The first is told as no answer, the second as an old password that doesn't match.
      const answer = await this.services
        .post<{ success?: unknown }>('post_change_password', { user_id: user.id, ...change })
        .catch(() => undefined);
      const header = texts.text_change_password_title;
      // The outcome completes the key of the text: a success of 1 picks
      // alert_text_change_password_success, a missing or falsy one
      // alert_text_change_password_wrong. Renaming either text breaks this lookup.
      const outcome = answer?.success ? 'success' : 'wrong';
      const message = texts[`alert_text_change_password_${outcome}`];
      const goesOn = await asker.tell(answer ? { header, message } : noAnswerAlert(header));
      // After a wrong password the page stays open for another try. A success leads away only if
      // the asker says to go on.
      if (goesOn && answer?.success) await this.pageNavProvider.returnTo({ url: 'user-profile' });
    });
  }

  private presentAlert(message: string): Promise<boolean> {
    return this.alerts.show({ header: this.texts().text_change_password_title, message });
  }
}
