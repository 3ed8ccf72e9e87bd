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

  /** Whoever has read on and comes back begins again at the top: an order has been paid meanwhile, say. */
  override ionViewWillEnter(): void {
    if (this.asksOnEntry && this.hasReadOn) void this.beginAgain();
    else super.ionViewWillEnter();
  }
}
