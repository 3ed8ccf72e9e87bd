import { Component } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { TermListPage } from '@core/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { Skeleton, textBars } from '@ui/skeleton';

/** Posts to read where they stand: none has a page of its own. */
@Component({
  selector: 'app-no-click',
  imports: [EmptyState, IonItem, IonList, PageFrame, RichText, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          @for (post of details(); track post) {
            <ion-item class="zq-page-item">
              <article class="reading">
                <h2 class="zq-page-title title">{{ post.title }}</h2>
                <app-rich-text [html]="post.content" />
              </article>
            </ion-item>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    article {
      width: 100%;
      padding-block: 16px;
    }

    h2 {
      margin: 0 0 8px;
      overflow-wrap: anywhere;
    }
  `,
})
export default class NoClickPage extends TermListPage {
  protected readonly bars = [...textBars, ...textBars];
}
