/*
 * Shows a term's articles through the shared list, differing from the defaults only in the card
 * class.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

@Component({
  selector: 'app-article-list-3',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" card="card-noShadow" />
  `,
})
export default class Articlelist3Page extends TermListPage {}
