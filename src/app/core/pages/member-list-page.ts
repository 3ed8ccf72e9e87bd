import { Directive } from '@angular/core';
import { Id } from '@core/data/records';
import { PagedAnswer, PagedListPage } from './paged-list-page';

/** What the signed-in user has, page by page. */
@Directive()
export abstract class MemberListPage<Answer extends PagedAnswer, Entry> extends PagedListPage<Answer, Entry> {
  protected override readonly asksOnEntry: boolean = true;

  protected override needsUser(): boolean {
    return true;
  }

  protected override askedFor(): Id {
    return this.userData.user()?.id ?? '';
  }
}
