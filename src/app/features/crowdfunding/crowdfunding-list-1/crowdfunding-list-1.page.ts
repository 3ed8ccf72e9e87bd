/*
 * Turns a crowdfunding campaign into a row of the shared campaign list. The template hands the
 * page itself to the list component, and rowOf supplies a row's badge, progress and two figures.
 */
import { Component, signal } from '@angular/core';
import { CampaignPost, partOf } from '@core/campaigns/campaign';
import { uiTexts } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { CampaignListPage, CampaignRow } from '@core/pages/campaign-list-page';
import { CampaignList } from '@ui/campaigns/campaign-list';

/** Businesses that sell shares. The first page is the whole list. */
@Component({
  selector: 'app-crowdfunding-list-1',
  imports: [CampaignList],
  template: `
    <app-campaign-list [page]="this" />
  `,
})
export default class CrowdfundingList1Page extends CampaignListPage {
  private readonly texts = uiTexts({
    ui_text_business_value: ['Business Value', 'ui_texts_crowdfunding'],
    ui_text_total_investors: ['Total Investors', 'ui_texts_crowdfunding'],
  });

  protected readonly kind = 'crowdfunding';
  override readonly has_next = signal(false).asReadonly();

  rowOf(post: CampaignPost): CampaignRow {
    // The empty object lets a post without progress data pass: both values are then undefined
    // instead of the destructuring throwing.
    const { progress_pct, total_investor } = post.progress_crowdfunding ?? {};
    // This decides whether a percentage is shown: undefined leaves the text empty, otherwise a
    // progress_pct of 45 reads "45%".
    const part = partOf(progress_pct);
    return {
      about: this.meta(post, 'business_category'),
      badge: this.meta(post, 'effect_type'),
      percent: part === undefined ? '' : `${progress_pct}%`,
      part,
      figures: [
        [this.money(this.meta(post, 'investment_target')), this.texts().ui_text_business_value],
        [toText(total_investor) ?? '', this.texts().ui_text_total_investors],
      ],
    };
  }
}
