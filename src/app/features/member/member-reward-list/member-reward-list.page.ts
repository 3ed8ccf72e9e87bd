/*
 * Lists the rewards that can be had for points, each with its picture and facts in a row that
 * leads to the reward's detail page. The list behaviour is inherited from MemberListPage, and what
 * stands here is the page type, the answer's field with the entries, the placeholder bars and the
 * title.
 */
import { Component, computed } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { PageType } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { MemberListPage } from '@core/pages/member-list-page';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { FallbackPicture } from '@ui/fallback-picture';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { Bar } from '@ui/skeleton';
import { MembershipProduct, RewardFacts } from '../reward-facts';

interface RewardsAnswer extends PagedAnswer {
  membership_products?: MembershipProduct[];
}

/** Everything that members can have for their points. */
@Component({
  selector: 'app-member-reward-list',
  imports: [
    EntryTemplate,
    FallbackPicture,
    IonCard,
    IonItem,
    IonRouterLink,
    ListPage,
    RewardFacts,
    RouterLink,
  ],
  template: `
    <app-list-page [page]="this" [bars]="bars">
      <ng-template [appEntry]="details()" let-reward>
        <ion-item
          class="zq-page-item"
          button
          [detail]="false"
          [routerLink]="['/member-reward-detail', reward.id]"
        >
          <div>
            <ion-card class="zq-card">
              <img [appPicture]="reward.image" alt="" loading="lazy" decoding="async" />
            </ion-card>
            <app-reward-facts [reward]="reward" />
          </div>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    div {
      width: 100%;
      padding: 16px 0;
    }

    ion-card {
      margin: 0 0 12px;
    }

    img {
      width: 100%;
      height: 30vh;
      object-fit: cover;
    }
  `,
})
export default class MemberRewardListPage extends MemberListPage<RewardsAnswer, MembershipProduct> {
  protected override readonly pageType: PageType = 'membership-products';
  /**
   * MemberRewardDetailPage sets this flag and the next to the same values, while the pages for
   * rewards already held leave them as inherited. Change the list and the detail page together, so
   * that both open on the same terms.
   */
  protected override readonly asksOnEntry = false;
  protected override readonly isForAll = true;
  protected override readonly about = ['membership_products'] as const;
  /**
   * Six entries: a bar for the picture, a gap and four lines. The 30vh repeats the height of img
   * in the styles above; keep them equal, so that the rows do not shift when the pictures take
   * over.
   */
  protected readonly bars: Bar[] = [['100%', '30vh'], 'gap', ...Array<Bar>(4).fill(['60%', '16px'])];
  /**
   * Private is enough, as the template does not read it; title is its sole reader.
   */
  private readonly texts = uiTexts({
    title: ['Reward List', 'ui_texts_membership_menu', 'text_membership_menu_rewards'],
  });
  readonly title = computed(() => this.texts().title);
}
