import { Component, inject, signal } from '@angular/core';
import { patience } from '@core/backend/saved-answers';
import { daysFigure, daysTexts, readDonation } from '@core/campaigns/campaign';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { ContentPost } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { TermListPage } from '@core/pages/term-list-page';
import { shortMoney } from '@core/shop/prices';
import { ArticleRow } from '@ui/articles/article-row';
import { CampaignProgress, Figure } from '@ui/campaigns/campaign-progress';
import { EntryTemplate, ListPage } from '@ui/list-page';

/** Campaigns that take donations. */
@Component({
  selector: 'app-donation',
  imports: [ArticleRow, CampaignProgress, EntryTemplate, ListPage],
  template: `
    <app-list-page [page]="this">
      <ng-template [appEntry]="details()" let-post>
        @let row = rowOf(post);
        <app-article-row alwaysPictured [article]="post" [link]="linkTo(post)">
          <app-campaign-progress color="secondary" [part]="row.part" [figures]="row.figures" />
        </app-article-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    app-campaign-progress {
      margin-bottom: 12px;
    }
  `,
})
export default class DonationPage extends TermListPage {
  private readonly alerts = inject(Alerts);
  private readonly options = inject(DataOption);
  private readonly texts = uiTexts(daysTexts);

  /** An overlay says that the list is on its way. */
  override readonly showSkeleton = signal(false).asReadonly();
  private readonly currency = this.options.currency;

  protected override load(): Promise<void> {
    const isWaitedFor = this.isWaiting() && this.pageNavProvider.shownPage === this;
    const loading = Promise.race([super.load(), patience()]);
    return isWaitedFor ? this.alerts.busy('Loading...', () => loading) : loading;
  }

  protected rowOf(post: ContentPost): { part: number; figures: Figure[] } {
    const standing = readDonation(post);
    const { collected, part, isMeasured } = standing;
    const amount = shortMoney(this.currency(), isMeasured ? collected : 0);
    return { part, figures: [[amount, ''], daysFigure(standing, this.texts())] };
  }
}
