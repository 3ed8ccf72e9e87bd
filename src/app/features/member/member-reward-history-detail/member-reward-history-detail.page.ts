/*
 * Shows one points transaction, with its figure and status on top and a section below on what the
 * points were for. The transaction is taken from the inherited answer, historySection turns it and
 * the optional item into a title and rows, and the template draws these. Everything is computed,
 * so it follows the answer without any call from here.
 */
import { Component, computed } from '@angular/core';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { PageType } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { MemberPage } from '@core/pages/member-page';
import { FactRows } from '@ui/orders/fact-rows';
import { StatusBadge } from '@ui/orders/status-badge';
import { PageFrame } from '@ui/page-frame';
import { MemberItem } from '../held-reward';
import { historySection, sectionTexts } from '../history-section';
import { MemberTransaction, PointsFigure } from '../points-figure';

interface HistoryAnswer {
  member_trans: MemberTransaction;
  /**
   * historySection reads this for the REDEEM type alone, for the item's name and acquired date;
   * the status in that section comes from the transaction.
   */
  member_item?: MemberItem;
}

/** Points that a member has got or given, and what for. */
@Component({
  selector: 'app-member-reward-history-detail',
  imports: [FactRows, IonListHeader, PageFrame, PointsFigure, StatusBadge],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <div class="points">
          <app-points-figure [type]="trans()?.type" [points]="trans()?.user_points" />
          <p class="zq-page-content">{{ texts().text_membership_menu_points }}</p>
          <app-status-badge [status]="trans()?.status ?? ''" />
        </div>
        @if (section(); as section) {
          <ion-list-header class="zq-page-listHeader">{{ section.title }}</ion-list-header>
          <app-fact-rows [rows]="section.rows" />
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    .points {
      margin: 10vh 0 24px;
      text-align: center;
    }

    app-points-figure {
      font-size: 3rem;
      font-weight: 700;
      line-height: 1.2;
    }

    p {
      margin: 0 0 8px;
    }

    app-fact-rows {
      --fact-label-weight: 400;
      --fact-value-weight: 700;

      display: block;
      padding: 0 16px;
    }
  `,
})
export default class MemberRewardHistoryDetailPage extends MemberPage<HistoryAnswer> {
  protected override readonly pageType: PageType = 'membership-history-detail';
  protected override readonly about = ['member_trans'] as const;
  /**
   * sectionTexts is spread in because historySection needs a text for each of its keys, and so one
   * signal serves both the page and the section.
   */
  protected readonly texts = uiTexts({
    title: ['Reward History', 'ui_texts_membership_menu', 'text_membership_menu_history'],
    text_membership_menu_points: ['Points', 'ui_texts_membership_menu'],
    ...sectionTexts,
  });

  protected readonly trans = computed(() => this.answer()?.member_trans);
  /**
   * The fallback steps in for a missing uid, such as before the answer has come, but not for an
   * empty one.
   */
  readonly title = computed(() => this.trans()?.membership_transaction_uid ?? this.texts().title);
  /**
   * Undefined while there is no transaction and also for a type that historySection does not know,
   * so a single check in the template covers both.
   */
  protected readonly section = computed(() => {
    const trans = this.trans();
    return trans && historySection(trans, this.answer()?.member_item, this.texts());
  });
}
