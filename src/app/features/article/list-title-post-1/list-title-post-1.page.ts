import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { TitleList } from '@ui/title-list';

/** Nothing but titles. */
@Component({
  selector: 'app-list-title-post-1',
  imports: [TitleList],
  template: `
    <app-title-list [page]="this" />
  `,
})
export default class Listtitlepost1Page extends TermListPage {
  protected override readonly pageType = 'term';
  protected override readonly keepsCopy = false;
  protected override readonly hasTemplate = false;
}
