/*
 * Lists what the user has sent with one form. An effect starts loadDataHistory when the list opens
 * or the user changes, and the result lands in the answer signal. The template follows that
 * signal: undefined shows the waiting state, an answer without rows the empty state, and otherwise
 * the rows are listed. Choosing a row opens its detail page.
 */
import { Component, computed, effect, inject, input, linkedSignal, untracked } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { FuncProvider } from '@core/actions/func-provider';
import { ApiService } from '@core/backend/api-service';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { Field } from '@core/forms/field';
import { UserData } from '@core/user/user-data';
import { EmptyState } from '@ui/empty-state';
import { StoredAnswer } from '@ui/forms/stored-answer';
import { Waiting } from '@ui/waiting';

interface HistoryAnswer {
  success?: boolean;
  /** Each row holds the answers by field. */
  data?: ({ user_post_id: Id } & Record<string, unknown>)[];
  /** Whether there is more to a submission than its row shows. */
  show_more?: boolean;
}

/** What the user has sent with a form before. It is fetched each time the list opens. */
@Component({
  selector: 'app-form-history',
  imports: [EmptyState, IonItem, IonList, StoredAnswer, Waiting],
  template: `
    @if (isOpen()) {
      @if (answer(); as answer) {
        <ion-list class="zq-page-list" lines="full">
          @for (row of rows(); track row.user_post_id) {
            <ion-item button class="zq-input-item" (click)="open(row.user_post_id)">
              <div class="zq-content">
                @for (field of firstFields(); track $index) {
                  <p>
                    <span class="zq-subtitle">{{ field.field_name }} :</span>
                    <app-stored-answer still [type]="field.type" [answer]="row[field.field_key]" />
                  </p>
                }
                @if (answer.show_more) {
                  <h3 class="zq-title">{{ texts().ui_text_more }}</h3>
                }
              </div>
            </ion-item>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      } @else {
        <app-waiting />
      }
    }
  `,
  styles: `
    .zq-content {
      flex: 1;
      padding-block: 12px;
    }

    p {
      margin: 0 0 4px;
    }

    h3 {
      margin: 5px 0 0;
      font-size: 1rem;
      text-align: center;
    }
  `,
})
export class FormHistory {
  /**
   * Opening sets off the request. While this is false the template draws nothing, but the answer
   * that was fetched stays in the signal.
   */
  readonly isOpen = input.required<boolean>();
  readonly formId = input.required<Id>();
  readonly fields = input.required<Field[]>();

  private readonly funcProvider = inject(FuncProvider);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  protected readonly texts = uiTexts({ ui_text_more: ['More', 'ui_texts_custom_forms'] });
  /**
   * Narrowed to the id, so a changed user object with the same id neither clears the list nor
   * fetches it again.
   */
  private readonly userId = computed(() => this.userData.user()?.id);
  /** Nobody sees what somebody else has sent. */
  protected readonly answer = linkedSignal<Id | undefined, HistoryAnswer | undefined>({
    source: this.userId,
    // Runs again when the user id changes and drops the former user's rows; the template goes back
    // to waiting until the next answer is set.
    computation: () => undefined,
  });
  protected readonly rows = computed(() => toList(this.answer()?.data));
  /**
   * A row previews at most five fields: of eight, the last three are left out, while a form with
   * three shows them all.
   */
  protected readonly firstFields = computed(() => this.fields().slice(0, 5));

  constructor() {
    // Depends on the user id and isOpen alone. Without untracked, the form id that is read on the
    // way to the request would become a dependency too, and a change of it would start another
    // fetch.
    effect(() => {
      const user_id = this.userId();
      if (this.isOpen()) void untracked(() => this.loadDataHistory(user_id));
    });
  }

  /** What was there stays when the back-end can't be reached. */
  private async loadDataHistory(user_id: Id | undefined): Promise<void> {
    // Without a user there is no request, and the value stays undefined.
    const answer = user_id && (await this.fetch(user_id));
    // The user may have changed during the wait, and a late answer for the former one is then
    // dropped. Otherwise the new answer wins, then the earlier one, then an empty object. That
    // last step ends the waiting state: a first fetch that fails shows the empty state, while a
    // later one that fails leaves the old rows in place.
    if (user_id === this.userId()) this.answer.update((earlier) => answer || earlier || {});
  }

  private async fetch(user_id: Id): Promise<HistoryAnswer | undefined> {
    const request = { post_id: this.formId(), user_id };
    // A failed request and an answer without success both become undefined, so the caller has one
    // case to handle.
    const answer = await this.services.get<HistoryAnswer>('get_user_posts', request).catch(() => undefined);
    return answer?.success ? answer : undefined;
  }

  protected open(id: Id): void {
    this.funcProvider.execFunction({ action: 'push_page', data: { url: 'history-detail', id } });
  }
}
