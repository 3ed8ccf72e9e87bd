import { Component } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { TermListPage } from '@core/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { Skeleton } from '@ui/skeleton';
import { articleRowBars, ArticleRow } from '../article-row';

@Component({
  selector: 'app-article-list-2',
  imports: [ArticleRow, EmptyState, IonList, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list">
          @for (article of details(); track article) {
            <app-article-row [article]="article" [link]="linkTo(article)" />
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class Articlelist2Page extends TermListPage {
  protected readonly bars = articleRowBars;
}
