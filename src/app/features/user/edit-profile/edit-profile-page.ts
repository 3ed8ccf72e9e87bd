/*
 * Holds the course of saving that the profile editors share: confirm, save, tell the outcome, go
 * back. A subclass brings the texts, the form and save, and submitForm calls save only after the
 * user has agreed. What save resolves to picks the message, and a rejection counts as a failed
 * connection.
 */
import { computed, Directive, inject, Signal } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { UiTextTable } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { formTexts, wrongFormatText } from '@core/forms/form-texts';
import { Alerts } from '@core/overlays/alerts';
import { ContentPage } from '@core/pages/content-page';

/**
 * With satisfies the entries are checked as a UiTextTable while their exact names are kept. The
 * type of texts below is built from those names.
 */
export const editTexts = {
  ...formTexts,
  ...wrongFormatText,
  input_text_required: ['This field is required', 'ui_texts_general', 'input_text_field_required'],
  edit_profile: ['Edit Profile', 'menu'],
  save_changes: ['Save Changes', 'menu'],
  alert_update_title: ['Update Profile', 'ui_texts_profile'],
  alert_update_success: ['Successfully updated profile', 'ui_texts_profile'],
  alert_update_failed_connection: [
    'Failed to change profile, please check your internet connection and try again',
    'ui_texts_profile',
  ],
  prompt_confirm_save_title: ['Save Changes Confirmation', 'ui_texts_profile'],
  prompt_confirm_save_content: ['Do you want to save the changes ?', 'ui_texts_profile'],
} satisfies UiTextTable;

/**
 * Any truthy success counts as saved, and its message is then not shown.
 */
export interface SaveAnswer {
  success?: unknown;
  /** Why nothing has changed. */
  message?: string;
}

/** Changes what the user has told at the registration, whoever keeps the accounts. */
@Directive()
export abstract class EditProfilePage<Answer> extends ContentPage<Answer> {
  protected readonly alerts = inject(Alerts);
  protected readonly appData = inject(AppData);

  protected override readonly keepsCopy = false;
  protected abstract readonly texts: Signal<Record<keyof typeof editTexts, string>>;
  protected abstract readonly form: DescribedForm;
  /**
   * The type is widened to string so that a subclass can name another page. Without it the
   * property would have this one literal as its type.
   */
  protected readonly profilePage: string = 'user-profile';
  readonly title = computed(() => this.texts().edit_profile);

  /**
   * Gets the user as known after the confirmation. It may reject, and a refusal that has a reason
   * should resolve with a message instead, since the reason in a rejection is lost.
   */
  protected abstract save(user: CompanyUser): Promise<SaveAnswer>;

  protected submitForm(): Promise<void> {
    return this.form.submit(async () => {
      const texts = this.texts();
      const agreed = await this.alerts.ask({
        header: texts.prompt_confirm_save_title,
        message: texts.prompt_confirm_save_content,
      });
      // Read after the question is answered, so save works with the user as of then and not as of
      // the first tap.
      const user = await this.userData.getUser();
      if (!agreed || !user) return;
      const asker = this.newAsker();
      const answer = await this.save(user).catch(() => undefined);
      // Only a rejected save falls back on the connection text. An answer of { success: 0,
      // message: "Taken" } shows "Taken".
      const { success, message }: SaveAnswer = answer ?? { message: texts.alert_update_failed_connection };
      const goesOn = await asker.tell({
        header: texts.alert_update_title,
        message: success ? texts.alert_update_success : message,
      });
      // After a failure the page stays open with its form, and nobody is led away from it.
      if (success && goesOn) await this.pageNavProvider.returnTo({ url: this.profilePage });
    });
  }

  protected presentAlert(message?: string): Promise<boolean> {
    return this.alerts.show({ header: this.texts().alert_update_title, message });
  }
}
