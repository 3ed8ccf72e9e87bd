/*
 * Shows the forms of a term as an article list with pictures; the list component is given this
 * page itself and works from what TermListPage provides.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

/** Forms to choose from. */
@Component({
  selector: 'app-form-list1',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" alwaysPictured />
  `,
})
export default class FormList1Page extends TermListPage {
  protected override readonly hasTemplate = false;
}
