/*
 * Shows a term's articles through the shared list, with square cards that are always pictured.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

/**
 * The scrolling part belongs to a nested component, so ::ng-deep is needed to reach it.
 */
@Component({
  selector: 'app-article-list-1',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" card="card-noShadow card-square" alwaysPictured />
  `,
  styles: `
    :host ::ng-deep ion-content::part(scroll) {
      scrollbar-width: none;
    }
  `,
})
export default class Articlelist1Page extends TermListPage {}
