/*
 * Lists a term's posts as open jobs through the shared article list, with settings that give each
 * one a picture, placed last and 30vh high.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

/** Open jobs. */
@Component({
  selector: 'app-career-list-1',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" alwaysPictured pictureLast />
  `,
  styles: `
    app-article-list {
      --picture-height: 30vh;
    }
  `,
})
export default class Careerlist1Page extends TermListPage {
  protected override readonly hasTemplate = false;
}
