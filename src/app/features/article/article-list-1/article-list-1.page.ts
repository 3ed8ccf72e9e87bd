import { Component } from '@angular/core';
import { TermListPage } from '@core/term-list-page';
import { ArticleList } from '../article-list';

@Component({
  selector: 'app-article-list-1',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" card="card-noShadow card-square" alwaysPictured />
  `,
})
export default class Articlelist1Page extends TermListPage {}
