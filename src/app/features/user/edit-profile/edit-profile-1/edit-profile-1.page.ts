/*
 * Fetches the user's record, puts it into a form shaped by the client's options, and sends back
 * what was entered. Reading and saving use the same post_edit_profile, told apart by the type
 * "get" or "post". The form starts from the answer through profileAnswers, and the base class asks
 * for confirmation before it calls save. Both take and save carry what came back over to UserData.
 */
import { Component, computed, inject } from '@angular/core';
import { displayName } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';
import { Bar, Skeleton } from '@ui/skeleton';
import { EditProfilePage, editTexts, SaveAnswer } from '../edit-profile-page';
import { profileAnswers, profileFields, withSaved } from './profile-fields';

/**
 * Each of the five fields has a title bar, an input bar and a gap. flat takes away one level only,
 * which leaves 15 entries with the pairs of width and height still whole.
 */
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
        <app-form
          [form]="form"
          [button]="texts().save_changes"
          [isReady]="canChange()"
          (submitted)="submitForm()"
        />
      }
    </app-form-page>
  `,
})
export default class Editprofile1Page extends EditProfilePage<{ user: CompanyUser }> {
  private readonly dataOption = inject(DataOption);
  private readonly services = inject(ApiService);

  protected override readonly about = ['user'] as const;
  protected readonly bars = fieldBars;
  protected readonly texts = uiTexts({
    ...editTexts,
    text_referral_code: ['Referral Code', 'ui_texts_register'],
    text_get_location: ['Get Location', 'ui_texts_profile'],
    ui_text_select_phone_code: ['Select Phone Code', 'ui_texts_address_list'],
  });

  /**
   * The type is written out so that TypeScript needn't infer it from an initialiser that itself
   * reads this.form.
   */
  protected readonly form: DescribedForm = new DescribedForm({
    fields: () => profileFields(this.dataOption, this.texts().text_referral_code),
    screen: {
      texts: this.texts,
      presentAlert: (message) => this.presentAlert(message),
      namesOthers: true,
      // A password field shows its type as the placeholder, the others show their name.
      placeholder: ({ type, field_name }) => (type === 'password' ? type : field_name),
      keepsDigitsOnly: true,
      dayOrder: 'MMM YYYY, DD',
      placesBeginHere: true,
    },
    column: 'profile',
    without: ['search_selectable', 'checkbox_rules', 'wa_button', 'scan_barcode'],
    // An empty username in the record falls back on the display name of the user at the phone.
    // Until there is an answer the form has nothing to start from.
    start: () => {
      const user = this.answer()?.user;
      const username = user?.username || displayName(this.userData.user());
      return user ? profileAnswers(this.form.fields(), user, username) : {};
    },
  });
  /** Some clients let nothing be changed here. */
  protected readonly canChange = computed(() => this.form.fields().some(({ disabled }) => !disabled));

  protected override needsUser(): boolean {
    return true;
  }

  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }

  protected override request({ user_id }: ContentParams): Promise<{ user: CompanyUser }> {
    return this.services.getWithToken('post_edit_profile', { user_id, type: 'get' });
  }

  /** What can't be changed here is sent as the phone knows it, which may be older than what the page shows. */
  protected override take(answer: { user: CompanyUser }): void {
    super.take(answer);
    const { id, email, username } = answer.user;
    // An empty email or username in the answer doesn't wipe out the one on the phone. The update
    // isn't awaited, so the page doesn't wait for it.
    void this.userData.changeUser(id, (user) => ({
      ...user,
      email: email || user.email,
      username: username || user.username,
    }));
  }

  protected async save(before: CompanyUser): Promise<SaveAnswer> {
    const { id: user_id, email, username } = before;
    // The username travels beside meta and not in it. If the form sends "Ana" and a city "Ubud",
    // meta is {"city":"Ubud"}; if it sends no username, the one known before goes along.
    const { username: changedName = username, ...meta } = this.form.toSend();
    const request = {
      email,
      username: changedName,
      company_id: this.appData.appId,
      user_id,
      meta: JSON.stringify(meta),
    };
    const options = { user_id, type: 'post' };
    const answer = await this.services.postWithToken<SaveAnswer & { user?: CompanyUser }>(
      'post_edit_profile',
      request,
      options,
    );
    const { success, user } = answer;
    if (success && user) {
      // Two states of the user are needed: before shows what the saving changed, and current is
      // what those changes are laid over, as it may have moved on during the request.
      await this.userData.changeUser(user_id, (current) => withSaved(current, before, user));
    }
    return answer;
  }
}
