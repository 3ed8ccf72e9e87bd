import { Directive } from '@angular/core';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { ContentPage } from './content-page';
import { PagedAnswer, PagedListPage } from './paged-list-page';

/** What the signed-in user has, page by page. The entries stand in the member that the answer is about. */
@Directive()
export abstract class MemberListPage<Answer extends PagedAnswer, Entry> extends PagedListPage<Answer, Entry> {
  protected override readonly loadsOn: ContentPage<Answer>['loadsOn'] = 'showing';

  protected override needsUser(): boolean {
    return true;
  }

  protected override askedFor(): Id {
    return this.userData.user()?.id ?? '';
  }

  protected entriesOf(answer: Answer): Entry[] {
    return toList(answer[this.about[0]] as Entry[]);
  }

  protected withEntries(answer: Answer, entries: Entry[]): Answer {
    return { ...answer, [this.about[0]]: entries };
  }
}
