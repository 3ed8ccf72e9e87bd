import { Component, computed, inject } from '@angular/core';
import { displayName } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { formTexts } from '@core/forms/form-texts';
import { Alerts } from '@core/overlays/alerts';
import { ContentPage } from '@core/pages/content-page';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';
import { Bar, Skeleton } from '@ui/skeleton';
import { profileFields, profileValues } from './profile-fields';

interface SaveAnswer {
  success?: unknown;
  /** Why nothing has changed. */
  message?: string;
  user?: CompanyUser;
}

const fieldBars = Array<Bar[]>(5)
  .fill([['40%', '15px'], ['100%', '48px'], 'gap'])
  .flat();

/** Changes what the user has told at the registration. */
@Component({
  selector: 'app-edit-profile-1',
  imports: [FormPage, FormView, Skeleton],
  template: `
    <app-form-page [title]="title()">
      @if (showSkeleton()) {
        <app-skeleton [bars]="bars" />
      } @else {
        <app-form [form]="form" [button]="texts().save_changes" (submitted)="submitForm()" />
      }
    </app-form-page>
  `,
})
export default class Editprofile1Page extends ContentPage<{ user: CompanyUser }> {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly services = inject(ApiService);

  protected override readonly about = ['user'] as const;
  protected override readonly loadsOn = 'once';
  protected readonly bars = fieldBars;
  protected readonly texts = uiTexts({
    ...formTexts,
    edit_profile: ['Edit Profile', 'menu'],
    save_changes: ['Save Changes', 'menu'],
    text_referral_code: ['Referral Code', 'ui_texts_register'],
    text_get_location: ['Get Location', 'ui_texts_profile'],
    ui_text_select_phone_code: ['Select Phone Code', 'ui_texts_address_list'],
    alert_update_title: ['Update Profile', 'ui_texts_profile'],
    alert_update_success: ['Successfully updated profile', 'ui_texts_profile'],
    alert_update_failed_connection: [
      'Failed to change profile, please check your internet connection and try again',
      'ui_texts_profile',
    ],
    prompt_confirm_save_title: ['Save Changes Confirmation', 'ui_texts_profile'],
    prompt_confirm_save_content: ['Do you want to save the changes ?', 'ui_texts_profile'],
  });
  readonly title = computed(() => this.texts().edit_profile);

  protected readonly form: DescribedForm = new DescribedForm({
    fields: () => profileFields(this.dataOption, this.texts().text_referral_code),
    texts: this.texts,
    presentAlert: (message) => this.presentAlert(message),
    column: 'profile',
    without: ['search_selectable', 'checkbox_rules', 'wa_button', 'scan_barcode'],
    namesOthers: true,
    start: () => {
      const user = this.answer()?.user;
      const username = user?.username || displayName(this.userData.user());
      return user ? profileValues(this.form.fields(), user, username) : {};
    },
    placeholder: ({ type, field_name }) => (type === 'password' ? type : field_name),
    dayOrder: 'MMM YYYY, DD',
    placesBeginHere: true,
  });

  protected override needsUser(): boolean {
    return true;
  }

  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }

  protected override request({ user_id }: ContentParams): Promise<{ user: CompanyUser }> {
    return this.services.getWithToken('post_edit_profile', { user_id, type: 'get' });
  }

  protected submitForm(): Promise<void> {
    return this.form.submit(async () => {
      const texts = this.texts();
      const agreed = await this.alerts.ask({
        header: texts.prompt_confirm_save_title,
        message: texts.prompt_confirm_save_content,
      });
      const user = await this.userData.getUser();
      if (!agreed || !user) return;
      const answer = await this.save(user).catch(() => undefined);
      if (!answer) return this.presentAlert(texts.alert_update_failed_connection);
      if (!answer.success) return this.presentAlert(answer.message);
      await this.presentAlert(texts.alert_update_success, () => this.returnToProfile());
    });
  }

  private async save({ id: user_id, email, username }: CompanyUser): Promise<SaveAnswer> {
    const { username: changedName = username, ...meta } = this.form.toSend();
    const request = {
      email,
      username: changedName,
      company_id: this.appData.appId,
      user_id,
      meta: JSON.stringify(meta),
    };
    const options = { user_id, type: 'post' };
    const answer = await this.services.postWithToken<SaveAnswer>('post_edit_profile', request, options);
    const { success, user } = answer;
    if (success && user) {
      // The back-end knows nothing of the address that was chosen on this phone.
      await this.userData.changeUser(user_id, ({ selected_address, selected_address_app_origin }) => ({
        ...user,
        selected_address,
        selected_address_app_origin,
      }));
    }
    return answer;
  }

  private presentAlert(message?: string, handler?: () => void): Promise<void> {
    const buttons = [{ text: this.appData.alert_button_ok(), handler }];
    return this.alerts.show({ header: this.texts().alert_update_title, message, buttons });
  }

  private returnToProfile(): void {
    void this.pageNavProvider.returnTo({ url: 'user-profile' });
  }
}
