/*
 * Lists the people who have joined through the user, with their total above. The service has its
 * own way of counting pages, which request translates into the list, total and paging fields that
 * the page works with. Guests may open the page and get an empty list without the service being
 * asked. An empty answer is caught on its way in, so that it does not clear the entries on show.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { isAccepted, Outcome } from '@core/backend/refused';
import { uiTexts } from '@core/client/ui-texts';
import { toList, toNumber } from '@core/data/json';
import { MemberListPage } from '@core/pages/member-list-page';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';

/** Somebody who has come through the user. */
interface ReferralEntry {
  recipient_username: string;
  recipient_email: string;
  created_at: string;
}

interface ReferralAnswer extends Outcome {
  /**
   * Each of these may be missing, the whole object too; request fills the gaps before anything
   * reaches the template.
   */
  user_referral?: { current_page?: number; last_page?: number; total?: number; data?: ReferralEntry[] };
}

interface Referrals extends PagedAnswer {
  users: ReferralEntry[];
  /**
   * The service's own count, which can be larger than the number of entries loaded so far.
   */
  total: number;
}

/** Everybody who has come through the user. */
@Component({
  selector: 'app-user-referral',
  imports: [EmptyState, IonBadge, IonItem, IonList, PageFrame],
  template: `
    <app-page-frame [page]="this">
      <ng-template #content>
        @if (details().length) {
          <p class="total">
            <ion-badge mode="ios" class="badge-status title" color="primary">
              {{ texts().ui_text_total_user_referral }} {{ answer()?.total }} {{ texts().ui_text_users }}
            </ion-badge>
          </p>
        }
        <ion-list class="zq-page-list" lines="full">
          @for (user of details(); track $index) {
            <ion-item class="zq-page-item">
              <div>
                <h2 class="zq-page-title">{{ texts().ui_text_username }} {{ user.recipient_username }}</h2>
                <p>{{ texts().ui_text_email }} {{ user.recipient_email }}</p>
                <p class="zq-page-subtitle subtitle">{{ texts().ui_text_join_date }} {{ user.created_at }}</p>
              </div>
            </ion-item>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    .total {
      margin: 20px 16px 4px;
      text-align: center;
    }

    div {
      padding: 1em 0 0.75em;
      overflow-wrap: anywhere;
    }

    h2,
    p {
      margin: 0 0 2px;
      font-size: 1.125rem;
    }

    .subtitle {
      font-size: 0.75rem;
    }
  `,
})
export default class UserReferralPage extends MemberListPage<Referrals, ReferralEntry> {
  private readonly services = inject(ApiService);

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly about = ['users'] as const;
  /**
   * A constant false that cannot be set, so the page never asks for a skeleton while it loads.
   */
  override readonly showSkeleton = signal(false).asReadonly();
  protected readonly texts = uiTexts({
    ui_text_user_referral: ['User Referral', 'ui_texts_user_referral'],
    ui_text_total_user_referral: ['Total User Referral :', 'ui_texts_user_referral'],
    ui_text_users: ['Users', 'ui_texts_user_referral'],
    ui_text_username: ['Username :', 'ui_texts_user_referral'],
    ui_text_email: ['Email :', 'ui_texts_user_referral'],
    ui_text_join_date: ['Join Date :', 'ui_texts_user_referral'],
  });
  readonly title = computed(() => this.texts().ui_text_user_referral);

  /** Guests have brought nobody. They may look all the same. */
  protected override needsUser(): boolean {
    return false;
  }

  protected override async request({ page = 1 }: ContentParams): Promise<Referrals> {
    const user = await this.userData.getUser();
    // With no user there is no id to ask with. Leaving out has_next means that no further page is
    // announced.
    if (!user) return { users: [], total: 0 };
    const answer = await this.services.getWithToken<ReferralAnswer>('get_user_referral', {
      user_id: user.id,
      page,
    });
    // A refusal has to become an error, or its missing data would pass for a user who has brought
    // nobody.
    if (!isAccepted(answer)) throw new Error('The list was refused');
    const { current_page, last_page, total, data } = answer.user_referral ?? {};
    // Converted because the comparison below must be numeric: as text, '9' < '10' would be false.
    // If both are missing, 1 < 1 gives no next page. Page 2 of 3 gives has_next true and next_page
    // 3; on page 3 has_next is false, although next_page still says 4.
    const [current, last] = [toNumber(current_page) ?? 1, toNumber(last_page) ?? 1];
    return {
      users: toList(data),
      total: toNumber(total) ?? 0,
      has_next: current < last,
      next_page: current + 1,
    };
  }

  /** An empty page takes nobody away. */
  protected override take(answer: Referrals): void {
    // Only the list is swapped for the entries already held; the total and the paging fields still
    // come from the new answer, so a has_next of false takes effect.
    super.take(answer.users.length ? answer : { ...answer, users: this.details() });
  }
}
