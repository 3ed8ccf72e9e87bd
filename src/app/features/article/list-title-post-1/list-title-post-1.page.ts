import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { TermListPage } from '@core/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

/** Nothing but titles. */
@Component({
  selector: 'app-list-title-post-1',
  imports: [EmptyState, IonItem, IonLabel, IonList, IonRouterLink, PageFrame, RouterLink, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          @for (post of details(); track post) {
            <ion-item class="zq-page-item" button [routerLink]="['/', post.feature_type, post.id]">
              <ion-label class="zq-page-title">{{ post.title }}</ion-label>
            </ion-item>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class Listtitlepost1Page extends TermListPage {
  protected override readonly pageType = 'term';
  protected override readonly loadsOn = 'once';
  protected readonly bars: Bar[] = [['90%', '24px'], 'gap', ['90%', '24px']];
}
