import { Directive } from '@angular/core';
import { ContentParams } from '@core/backend/func-page-loader';
import { isRefused, Outcome } from '@core/backend/refused';
import { PagedAnswer, PagedListPage } from '@core/pages/paged-list-page';

/**
 * A list with names and phone numbers, which is for some users only. Others see it empty, and nothing is asked
 * for.
 */
@Directive()
export abstract class PrivateListPage<Answer extends PagedAnswer, Entry> extends PagedListPage<
  Answer,
  Entry
> {
  protected abstract readonly isAllowed: () => boolean;

  protected override asksNothing(): boolean {
    return !this.isAllowed();
  }

  /** The back-end may leave out a list without entries. */
  protected override async request(params: ContentParams): Promise<Answer> {
    const answer = await super.request(params);
    return isRefused(answer as Outcome) ? answer : this.withEntries(answer, this.entriesOf(answer));
  }
}
