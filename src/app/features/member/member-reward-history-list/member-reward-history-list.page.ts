/*
 * Lists a member's points transactions, each row leading to the detail page by the entry's id.
 * MemberListPage brings the list behaviour, and this class adds the page type, the answer's field
 * with the entries, and the texts. A missing date or status reaches the row as an empty string.
 */
import { Component, computed } from '@angular/core';
import { PageType } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { MemberListPage } from '@core/pages/member-list-page';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { RecordRow } from '@ui/orders/record-row';
import { MemberTransaction, PointsFigure } from '../points-figure';

interface HistoryAnswer extends PagedAnswer {
  /**
   * The rows take their figure from points, whereas the detail page takes it from user_points of
   * the same type; bear both in mind when changing MemberTransaction.
   */
  member_history?: MemberTransaction[];
}

/** Where a member's points have come from, and where they have gone. */
@Component({
  selector: 'app-member-reward-history-list',
  imports: [EntryTemplate, ListPage, PointsFigure, RecordRow],
  template: `
    <app-list-page [page]="this" [bars]="[]">
      <ng-template [appEntry]="details()" let-entry>
        <app-record-row
          [link]="['/member-reward-history-detail', entry.id]"
          [date]="entry.date_created ?? ''"
          [status]="entry.status ?? ''"
        >
          <app-points-figure
            class="title"
            [type]="entry.type"
            [points]="entry.points"
            [word]="texts().text_membership_menu_points"
          />
          <p class="zq-page-content content">{{ entry.membership_transaction_uid }}</p>
        </app-record-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    p {
      margin: 2px 0 0;
    }
  `,
})
export default class MemberRewardHistoryListPage extends MemberListPage<HistoryAnswer, MemberTransaction> {
  protected override readonly pageType: PageType = 'membership-history';
  protected override readonly about = ['member_history'] as const;
  /**
   * Protected and not private, because the template reads the word for points from it.
   */
  protected readonly texts = uiTexts({
    title: ['Reward History', 'ui_texts_membership_menu', 'text_membership_menu_history'],
    text_membership_menu_points: ['Points', 'ui_texts_membership_menu'],
  });
  readonly title = computed(() => this.texts().title);
}
