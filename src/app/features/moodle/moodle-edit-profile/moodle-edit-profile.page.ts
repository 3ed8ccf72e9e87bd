import { Component, computed, inject, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { parseList } from '@core/data/json';
import { DescribedForm } from '@core/forms/described-form';
import { Field } from '@core/forms/field';
import { Alerts } from '@core/overlays/alerts';
import { Asker } from '@core/overlays/asker';
import { ContentPage } from '@core/pages/content-page';
import { EmptyState } from '@ui/empty-state';
import { FormView } from '@ui/forms/form-view';
import { PageFrame } from '@ui/page-frame';
import { moodleEditProfileTexts } from './moodle-edit-profile-texts';

interface ProfileAnswer {
  /** 1 or 0, as a number, a text or a switch: whether the platform knows the user. */
  success?: unknown;
  /** JSON text of a list, of which the first record counts */
  data?: string;
}

interface Names {
  firstname?: string;
  lastname?: string;
}

/** What the user is called on the client's learning platform. */
@Component({
  selector: 'app-moodle-edit-profile',
  imports: [EmptyState, FormView, PageFrame],
  template: `
    <app-page-frame padded [page]="this" [refresh]="false">
      <ng-template #content>
        @if (isKnown() === 1) {
          <app-form [form]="form" [button]="texts().ui_text_save_changes" (submitted)="save()" />
        } @else if (isKnown() === 0) {
          <app-empty-state [text]="texts().ui_text_moodle_user_not_found" />
        }
      </ng-template>
    </app-page-frame>
  `,
})
export default class MoodleEditProfilePage extends ContentPage<ProfileAnswer> {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly services = inject(ApiService);

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly about = ['success'] as const;

  protected readonly texts = uiTexts(moodleEditProfileTexts);
  readonly title = computed(() => this.texts().ui_text_edit_moodle_profile);
  override readonly showSkeleton = signal(false);
  override readonly showBackButton = signal(true);

  protected readonly isKnown = computed(() => Number(this.answer()?.success));
  private readonly names = computed(() => parseList<Names>(this.answer()?.data).at(0));

  protected readonly form = new DescribedForm({
    fields: (): Field[] => [
      { field_key: 'firstname', field_name: this.texts().ui_text_firstname, type: 'text', required: 'yes' },
      { field_key: 'lastname', field_name: this.texts().ui_text_lastname, type: 'text', required: 'yes' },
    ],
    screen: { texts: this.texts },
    start: () => ({ firstname: this.names()?.firstname ?? '', lastname: this.names()?.lastname ?? '' }),
    checkedWhenSent: ['text'],
  });

  /** Nobody asks for a guest's profile. */
  protected override async load(): Promise<void> {
    if (!(await this.userData.getUser())) return;
    const shown = this.answer();
    const entered = this.form.entered();
    await super.load();
    // The platform's names take the place of what was typed before and not saved.
    if (this.answer() !== shown && !this.form.submitProgress()) this.form.restart(entered);
    // Each return to the application asks again. It is told once, and not on another page.
    const isTold = this.alerts.isOpen || !this.newAsker().isOnPage;
    if (!this.answer() && !isTold) void this.tell(this.texts().alert_text_message_error_detail);
  }

  protected override async request(): Promise<ProfileAnswer> {
    const user = await this.userData.getUser();
    return this.services.getWithToken('get_moodle_user_profile', { user_id: user?.id });
  }

  protected async save(): Promise<void> {
    const texts = this.texts();
    if (this.form.faults().length) {
      void this.tell(texts.alert_text_message_data_required);
      return;
    }
    await this.form.submit(async () => {
      const isWanted = await this.alerts.ask({
        header: texts.alert_text_confirm_save_title,
        message: texts.alert_text_confirm_save_content,
        ok: 'OK',
        cancel: 'Cancel',
        canDismiss: true,
      });
      if (isWanted) await this.updateProfile();
    });
  }

  private async updateProfile(): Promise<void> {
    const { firstname, lastname } = this.form.toSend();
    const body = {
      company_id: this.appData.appId,
      user_id: this.userData.user()?.id,
      moodle_user_firstname: firstname,
      moodle_user_lastname: lastname,
    };
    const asker = this.newAsker();
    const answer = await this.alerts
      .busy('Please Wait...', () =>
        this.services.post<{ success?: unknown }>('update_moodle_user_profile', body),
      )
      .catch(() => undefined);
    const texts = this.texts();
    const header = texts.alert_text_update_profile_title;
    if (!answer) void this.tell(texts.alert_text_message_error_detail);
    else if (Number(answer.success) !== 1) void this.tell(texts.alert_text_update_profile_failed, header);
    else void this.leave(header, asker);
  }

  private async leave(header: string, asker: Asker): Promise<void> {
    const isRead = await this.tell(this.texts().alert_text_update_profile_success, header);
    if (isRead && asker.isOnPage) this.execFunction({ action: 'push_page', data: { url: 'user-profile' } });
  }

  private tell(message: string, header = this.texts().alert_text_header): Promise<boolean> {
    return this.alerts.show({ header, message, buttons: [{ text: 'OK' }], canDismiss: true });
  }
}
