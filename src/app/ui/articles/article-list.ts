/*
 * Draws the entries of a TermListPage as article rows inside the shared list page. The page object
 * supplies both the entries and their links. The display inputs hold for the whole list, so one
 * entry can't look different from its neighbours.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '../list-page';
import { Bar, headingBars } from '../skeleton';
import { ArticleRow } from './article-row';

/**
 * The first bar reads the same --picture-height, with the same 50vmin fallback, as the picture in
 * ArticleRow. Change both together, or placeholder and picture will differ in height.
 */
const rowBars: Bar[] = [
  ['100%', 'var(--picture-height, 50vmin)'],
  'gap',
  ...headingBars,
  ['100%', '15px'],
  ['100%', '15px'],
  ['45%', '15px'],
  'gap',
];

/** A whole page of articles, one below the other. The pages differ in how they show the pictures. */
@Component({
  selector: 'app-article-list',
  imports: [ArticleRow, EntryTemplate, ListPage],
  template: `
    <app-list-page [page]="page()" [bars]="bars">
      <ng-template [appEntry]="page().details()" let-article>
        <app-article-row
          [class.picture-last]="pictureLast()"
          [article]="article"
          [link]="page().linkTo(article)"
          [card]="card()"
          [alwaysPictured]="alwaysPictured()"
          [dated]="dated()"
        />
      </ng-template>
    </app-list-page>
  `,
})
export class ArticleList {
  readonly page = input.required<TermListPage>();
  readonly card = input('');
  readonly alwaysPictured = input(false, { transform: booleanAttribute });
  /**
   * Unlike its neighbours it has no booleanAttribute transform, so it has to be bound, as in
   * [dated]="false".
   */
  readonly dated = input(true);
  /** Whether the words come before the picture. */
  readonly pictureLast = input(false, { transform: booleanAttribute });

  protected readonly bars = rowBars;
}
