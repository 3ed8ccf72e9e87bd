/*
 * Lists charity campaigns, turning each post into a row with its fundraiser, its progress and two
 * figures. Loading and drawing are left to `CampaignListPage` and the shared list, which gets the
 * page itself.
 */
import { Component } from '@angular/core';
import { CampaignPost, partOf } from '@core/campaigns/campaign';
import { uiTexts } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { CampaignListPage, CampaignRow } from '@core/pages/campaign-list-page';
import { CampaignList } from '@ui/campaigns/campaign-list';

/** Campaigns for people in need. */
@Component({
  selector: 'app-charity-list-1',
  imports: [CampaignList],
  template: `
    <app-campaign-list [page]="this" />
  `,
})
export default class CharityList1Page extends CampaignListPage {
  private readonly texts = uiTexts({
    ui_text_collected: ['Collected', 'ui_texts_charity'],
    ui_text_rest_of_the_day: ['Rest of the day', 'ui_texts_charity'],
  });

  protected readonly kind = 'charity';

  rowOf(post: CampaignPost): CampaignRow {
    // A post without progress still makes a row: the three values are then undefined, and the days
    // left show as an empty text. Each figure is a pair, the value first and its label second.
    const { progress_pct, total_donation, remaining_days } = post.progress_charity ?? {};
    return {
      about: this.meta(post, 'fundraiser'),
      part: partOf(progress_pct),
      figures: [
        [this.money(total_donation), this.texts().ui_text_collected],
        [toText(remaining_days) ?? '', this.texts().ui_text_rest_of_the_day],
      ],
    };
  }
}
