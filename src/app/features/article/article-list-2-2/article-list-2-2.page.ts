/*
 * Shows a term's articles through the shared list, with its dated input, true by default, turned
 * off.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

@Component({
  selector: 'app-article-list-2-2',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" [dated]="false" />
  `,
})
export default class Articlelist22Page extends TermListPage {}
