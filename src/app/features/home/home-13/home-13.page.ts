import { Component } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { CoverCard } from '../cover-card';
import { ShortcutRow } from '../shortcut-row';

/** The term's picture as a cover, and below it a wide button for each child. */
@Component({
  selector: 'app-home-13',
  imports: [CoverCard, IonList, IonSkeletonText, PageFrame, ShortcutRow],
  template: `
    <app-page-frame [page]="this" [refresh]="false" padded>
      <ng-template #content>
        <app-cover-card [picture]="image()" [waiting]="showSkeleton()" />
        <ion-list class="zq-page-list" lines="none">
          @for (button of showSkeleton() ? [1, 2, 3] : []; track button) {
            <ion-skeleton-text class="zq-skeleton" animated />
          }
          @for (child of details(); track $index) {
            <app-shortcut-row [shortcut]="child" filled />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-shortcut-row,
    ion-skeleton-text {
      margin: 10px;
    }

    ion-skeleton-text {
      width: auto;
      height: 48px;
      border-radius: 26px;
    }
  `,
})
export default class Home13Page extends HomeTermPage {}
