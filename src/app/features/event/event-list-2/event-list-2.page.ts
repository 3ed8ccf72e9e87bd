import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

@Component({
  selector: 'app-event-list-2',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" alwaysPictured />
  `,
  styles: `
    app-article-list {
      --picture-height: 30vh;
    }
  `,
})
export default class Eventlist2Page extends TermListPage {
  protected override readonly hasTemplate = false;
}
