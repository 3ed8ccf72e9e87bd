import { computed, Directive, inject, signal } from '@angular/core';
import { ContentParams } from '@core/backend/func-page-loader';
import { CampaignPost, moneyIfAny } from '@core/campaigns/campaign';
import { DataOption } from '@core/client/data-option';
import { getPostMeta, languageMetas } from '@core/data/meta';
import { picturesOf } from '@core/shop/product';
import { PostPage } from './post-page';

/** A campaign for a cause or for shares. It is reached from its list, and leads back there. */
@Directive()
export abstract class CampaignPage extends PostPage {
  private readonly options = inject(DataOption);
  override readonly showBackButton = signal(true).asReadonly();

  /** Also what is asked for in nobody's name takes the place of the reader's older copy. */
  protected override readonly isForAll = () => this.userData.user()?.id === undefined;

  protected readonly campaign = computed(() => this.post() as CampaignPost | undefined);
  protected readonly images = computed(() => {
    const post = this.post();
    return post ? picturesOf(post) : [];
  });
  protected readonly currency = this.options.currency;
  private isPulled = false;

  protected meta(key: string): string {
    const post = this.post();
    return (post && getPostMeta(languageMetas(post), key)) ?? '';
  }

  protected money(value: number | string | null | undefined): string {
    return moneyIfAny(this.currency(), value);
  }

  /** Both kinds of campaign share their copies. */
  protected override copyKey(): string {
    return `crowdfunding-detail-1_${this.id}`;
  }

  /** Whoever pulls wants what everybody sees. */
  protected override async params(): Promise<ContentParams> {
    return this.isPulled ? {} : { user_id: (await this.userData.getUser())?.id };
  }

  protected override async refresh(): Promise<void> {
    this.isPulled = true;
    try {
      await super.refresh();
    } finally {
      this.isPulled = false;
    }
  }
}
