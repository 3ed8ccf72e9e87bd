import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

/** The pictures, posters mostly, are seen whole. */
@Component({
  selector: 'app-event-list-3',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" alwaysPictured />
  `,
  styles: `
    app-article-list {
      --picture-height: 30vh;
      --picture-fit: contain;
    }
  `,
})
export default class Eventlist3Page extends TermListPage {
  protected override readonly hasTemplate = false;
}
