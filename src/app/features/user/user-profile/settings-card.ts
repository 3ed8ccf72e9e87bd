/*
 * Builds the list of account pages a user can open, and carries out the deletion of the account.
 * The pages depend on the client's options, and both lists are computed, so they follow changes in
 * texts and options. Deletion goes through a confirmation, a backend call under a busy notice, and
 * then either an alert or the local sign-out and the first page.
 */
import { Component, computed, inject, input } from '@angular/core';
import { SignIn } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { noAnswerAlert } from '@core/overlays/asker';
import { SettingsList } from '../profile/settings-list';

/** The pages that change an account, and the two ways of leaving it. */
@Component({
  selector: 'app-settings-card',
  imports: [SettingsList],
  template: `
    <app-settings-list [pages]="pages()" [actions]="actions()" />
  `,
})
export class SettingsCard {
  readonly user = input.required<CompanyUser>();

  private readonly alerts = inject(Alerts);
  private readonly options = inject(DataOption);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  private readonly signIn = inject(SignIn);
  private readonly deleting = new OneAtATime();

  protected readonly texts = uiTexts({
    text_address_list: ['Address List', 'ui_texts_address_list'],
    edit_profile: ['Edit Profile', 'menu'],
    button_text_change_password: ['Change Password', 'menu', 'change_password'],
    title_delete_account: ['Delete Account', 'ui_texts_login'],
    alert_delete_account_confirm_content: ['Are you sure you want to delete this account?', 'ui_texts_login'],
    alert_delete_account_confirm_button_ok: ['Yes, delete', 'ui_texts_login'],
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  });
  /**
   * Every entry is built first and the hidden ones are filtered out, which keeps the order fixed.
   * With address_list_enabled on and moodle_enabled off, three remain: address list, edit profile,
   * change password.
   */
  protected readonly pages = computed(() => {
    const { text_address_list, edit_profile, button_text_change_password } = this.texts();
    return [
      {
        route: '/address-list',
        icon: 'map',
        title: text_address_list,
        isShown: this.options.isOn('address_list_enabled'),
      },
      { route: '/edit-profile-1', icon: 'create', title: edit_profile, isShown: true },
      {
        route: '/moodle-edit-profile',
        icon: 'create',
        title: 'Edit Moodle Profile',
        isShown: this.options.isOn('moodle_enabled'),
      },
      { route: '/change-password-1', icon: 'key', title: button_text_change_password, isShown: true },
    ].filter(({ isShown }) => isShown);
  });

  protected readonly actions = computed(() => [
    { icon: 'close', title: this.texts().title_delete_account, run: () => this.alertDeleteAccount() },
  ]);

  private alertDeleteAccount(): Promise<void> {
    return this.deleting.run(async () => {
      // Taken before the question is asked, so the account that gets deleted is the one shown when
      // the user tapped.
      const { id: user_id } = this.user();
      const { title_delete_account: header, ...texts } = this.texts();
      const agreed = await this.alerts.ask({
        header,
        message: texts.alert_delete_account_confirm_content,
        ok: texts.alert_delete_account_confirm_button_ok,
        isOkFirst: true,
      });
      if (!agreed) return;
      // The catch turns a failed call into undefined, which keeps it distinct from an answer that
      // arrived without success.
      const answer = await this.alerts
        .busy(texts.alert_loading, () =>
          this.services.postWithToken<{ success?: unknown; message?: string }>('post_delete_account', '', {
            user_id,
          }),
        )
        .catch(() => undefined);
      // Two failures meet here: an answer without success shows the backend's own message, while
      // no answer at all shows the general alert for that. Either way the user stays signed in and
      // on this page.
      if (!answer?.success) {
        await this.alerts.show(answer ? { header, message: answer.message } : noAnswerAlert(header));
        return;
      }
      // Reached only after a confirmed deletion. Forgetting is awaited first, so the first page is
      // not opened while the sign-in of the deleted account is still being cleared.
      await this.signIn.forget();
      await this.pageNavProvider.openFirstPage();
    });
  }
}
