/*
 * Draws the list for several article pages, which pass themselves in as the page. The articles and
 * their links are read from that page, while the remaining inputs go unchanged to the rows. An
 * empty list shows the empty state instead.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { TermListPage } from '@core/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { Bar, headingBars, Skeleton } from '@ui/skeleton';
import { ArticleRow } from './article-row';

/**
 * Placeholder for one article: picture, heading, then three lines of text with the last one
 * shorter.
 */
const rowBars: Bar[] = [
  ['100%', '50vmin'],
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
  imports: [ArticleRow, EmptyState, IonList, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="page()">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list">
          @for (article of page().details(); track article) {
            <app-article-row
              [article]="article"
              [link]="page().linkTo(article)"
              [card]="card()"
              [alwaysPictured]="alwaysPictured()"
              [dated]="dated()"
            />
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export class ArticleList {
  /**
   * The page object itself, not its articles: the template calls details() on it, so the list
   * follows the page's signal.
   */
  readonly page = input.required<TermListPage>();
  readonly card = input('');
  readonly alwaysPictured = input(false, { transform: booleanAttribute });
  /**
   * Has no transform, unlike the input above, so it has to be bound as [dated]="false".
   */
  readonly dated = input(true);

  /**
   * Two articles' worth of placeholders in a new array.
   */
  protected readonly bars = [...rowBars, ...rowBars];
}
