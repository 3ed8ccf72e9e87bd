import { Directive, inject } from '@angular/core';
import { CampaignPost, moneyIfAny } from '@core/campaigns/campaign';
import { DataOption } from '@core/client/data-option';
import { getPostMeta, languageMetas } from '@core/data/meta';
import { ContentPost } from '@core/data/records';
import { PostLink, TermListPage } from './term-list-page';

/** What the row of a campaign says besides its title. */
export interface CampaignRow {
  about: string;
  /** On the picture */
  badge?: string;
  percent?: string;
  /** The filled part of the bar */
  part: number | undefined;
  figures: [value: string, label: string][];
}

/** Campaigns of one kind, which all open on the page for that kind. */
@Directive()
export abstract class CampaignListPage extends TermListPage {
  private readonly options = inject(DataOption);
  private readonly currency = this.options.currency;

  protected abstract readonly kind: 'charity' | 'crowdfunding';
  abstract rowOf(post: CampaignPost): CampaignRow;

  override linkTo({ id }: ContentPost): PostLink {
    return ['/', `${this.kind}-detail-1`, id];
  }

  protected override copyKey(): string {
    return `${this.kind}-list-1${this.id}`;
  }

  protected override menuPlace() {
    return { id: super.menuPlace().id };
  }

  protected meta(post: ContentPost, key: string): string {
    return getPostMeta(languageMetas(post), key) ?? '';
  }

  protected money(value: number | string | null | undefined): string {
    return moneyIfAny(this.currency(), value);
  }
}
