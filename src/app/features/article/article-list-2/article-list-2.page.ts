/*
 * Shows a term's articles through the shared list with the list's default settings, leaving its
 * inputs alone.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

@Component({
  selector: 'app-article-list-2',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" />
  `,
})
export default class Articlelist2Page extends TermListPage {}
