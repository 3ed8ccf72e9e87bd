import { Component } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { getPostMeta } from '@core/meta';
import { ContentPost } from '@core/records';
import { TermListPage } from '@core/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

/** The titles of web pages elsewhere, which open on top of the application. */
@Component({
  selector: 'app-webview-list-1',
  imports: [EmptyState, IonItem, IonLabel, IonList, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          @for (post of details(); track post) {
            <ion-item class="zq-page-item" button (click)="open(post)">
              <ion-label class="zq-page-title title ion-text-wrap">{{ post.title }}</ion-label>
            </ion-item>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class Webviewlist1Page extends TermListPage {
  protected readonly bars: Bar[] = Array.from({ length: 8 }, (_, index) =>
    index % 2 ? 'gap' : ['100%', '24px'],
  );

  protected open({ post_meta }: ContentPost): void {
    const url = getPostMeta(post_meta, 'url') ?? '';
    this.execFunction({ action: 'open_url', data: { url, hide_url: 'YES' } });
  }
}
