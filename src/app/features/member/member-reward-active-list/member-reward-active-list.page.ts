/*
 * Lists the rewards that a member holds, each as a picture row leading to its detail page by the
 * item's id. The list behaviour comes from MemberListPage; this class adds the page type to ask
 * for, the answer's field with the entries, and the title.
 */
import { Component, computed } from '@angular/core';
import { PageType } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { MemberListPage } from '@core/pages/member-list-page';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { HeldReward, MemberItem } from '../held-reward';

interface ItemsAnswer extends PagedAnswer {
  member_items?: MemberItem[];
}

/** The rewards that a member has. */
@Component({
  selector: 'app-member-reward-active-list',
  imports: [EntryTemplate, HeldReward, ListPage, PictureRow],
  template: `
    <app-list-page [page]="this" [bars]="[]">
      <ng-template [appEntry]="details()" let-item>
        <app-picture-row [picture]="item.image" [link]="['/member-reward-active-detail', item.id]">
          <app-held-reward [item]="item" />
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
})
export default class MemberRewardActiveListPage extends MemberListPage<ItemsAnswer, MemberItem> {
  protected override readonly pageType: PageType = 'membership-member-items';
  /**
   * Has to name the field of ItemsAnswer that holds the entries; as const keeps the literal name
   * in the type instead of widening it.
   */
  protected override readonly about = ['member_items'] as const;
  private readonly texts = uiTexts({
    title: ['Active Reward', 'ui_texts_membership_menu', 'text_membership_menu_my_items'],
  });
  readonly title = computed(() => this.texts().title);
}
