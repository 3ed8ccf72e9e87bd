/*
 * Loads one submission by its id and shows its answers, followed by the client's replies if there
 * are any. The result of request becomes the page's answer, from which the title, the fields and
 * the replies are derived. The submission brings its own description of the fields, so the labels
 * come from there and not from the form's post. Each field's key then finds the matching answer in
 * the same object.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { ApiService } from '@core/backend/api-service';
import { uiTexts } from '@core/client/ui-texts';
import { parseList, toList } from '@core/data/json';
import { ContentPost } from '@core/data/records';
import { CustomFormField } from '@core/forms/field';
import { ContentPage } from '@core/pages/content-page';
import { StoredAnswer } from '@ui/forms/stored-answer';
import { PageFrame } from '@ui/page-frame';
import { Skeleton, textBars } from '@ui/skeleton';

/** A form as it was sent: the answers by field, and what else belongs to it. */
interface UserPost extends Record<string, unknown> {
  /**
   * Only the title is read here. The answers lie beside this property under their field keys,
   * which is why the interface extends a record of unknown values.
   */
  post?: ContentPost;
  /** JSON text of the form's fields */
  custom_form_fields?: string;
  /** What the client has answered. */
  content_reply_to?: string[];
}

/** One of the forms that the user has sent, with the client's replies. */
@Component({
  selector: 'app-history-detail',
  imports: [IonItem, IonList, IonListHeader, PageFrame, Skeleton, StoredAnswer],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <section class="ion-padding">
          <h1 class="zq-title">{{ title() }}</h1>
          @for (field of fields(); track $index) {
            <p class="zq-content">
              <span class="zq-subtitle">{{ field.field_name }} :</span>
              <app-stored-answer [type]="field.type" [answer]="answer()?.[field.field_key]" />
            </p>
          }
        </section>
        @if (replies().length) {
          <ion-list class="zq-page-list" lines="full">
            <ion-list-header class="zq-page-listHeader">{{ texts().ui_text_reply_list }}</ion-list-header>
            @for (reply of replies(); track $index) {
              <ion-item class="zq-input-item">
                <p>{{ reply }}</p>
              </ion-item>
            }
          </ion-list>
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    h1 {
      margin: 8px 0 24px;
      text-align: center;
    }

    section p {
      margin: 0 0 12px;
    }
  `,
})
export default class HistoryDetailPage extends ContentPage<UserPost> {
  protected override readonly keepsCopy = false;
  protected override readonly about = ['post', 'custom_form_fields'];
  /**
   * A read-only signal, so the value stays true for as long as the page lives.
   */
  override readonly showBackButton = signal(true).asReadonly();

  private readonly services = inject(ApiService);
  protected readonly bars = textBars;
  protected readonly texts = uiTexts({ ui_text_reply_list: ['Reply List', 'ui_texts_custom_forms'] });

  /**
   * Empty until the answer is there, and also when the submission comes without a post.
   */
  readonly title = computed(() => this.answer()?.post?.title ?? '');
  /**
   * The fields arrive as JSON text inside the answer. As a computed value they are parsed again
   * only when the answer changes, and not at every drawing of the template.
   */
  protected readonly fields = computed(() => parseList<CustomFormField>(this.answer()?.custom_form_fields));
  /**
   * The template leaves out the whole reply list, header included, when this is empty.
   */
  protected readonly replies = computed(() => toList(this.answer()?.content_reply_to));

  protected override needsUser(): boolean {
    return true;
  }

  /**
   * Fetches by the submission's id, which is the user_post_id of the row in History, and resolves
   * only with real data.
   */
  protected override async request(): Promise<UserPost> {
    const { success, data } = await this.services.get<{ success?: boolean; data?: UserPost }>(
      'get_detail_user_post',
      { user_post_id: this.id },
    );
    // An answer can arrive and still hold no submission. Throwing makes that a failure like a
    // broken connection, so the page isn't handed an undefined answer; { success: true } without
    // data ends here as well.
    if (!success || !data) throw new Error('There is no such submission');
    return data;
  }
}
