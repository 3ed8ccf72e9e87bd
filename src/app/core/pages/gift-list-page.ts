import { Directive, signal } from '@angular/core';
import { ContentParams } from '@core/backend/func-page-loader';
import { GiftList } from '@core/campaigns/gifts';
import { PagedListPage } from './paged-list-page';

/** Gifts, page by page. */
@Directive()
export abstract class GiftListPage<Gift> extends PagedListPage<GiftList<Gift>, Gift> {
  protected override readonly about = ['gifts'] as const;
  protected override readonly keepsCopy = false;
  /** The page is there from the start, and says itself what is still to come. */
  override readonly showSkeleton = signal(false).asReadonly();

  protected abstract ask(page: number): Promise<GiftList<Gift>>;

  protected override request({ page = 1 }: ContentParams): Promise<GiftList<Gift>> {
    return this.ask(page);
  }
}
