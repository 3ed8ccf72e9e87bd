import { Component } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { CoverCard } from '../cover-card';
import { ShortcutRow } from '../shortcut-row';

/** The term's picture as a cover, and below it a wide button for each child. */
@Component({
  selector: 'app-home-13',
  imports: [CoverCard, IonList, PageFrame, ShortcutRow],
  template: `
    <app-page-frame [page]="this" [refresh]="false" padded>
      <ng-template #content>
        <app-cover-card [picture]="image()" [waiting]="showSkeleton()" />
        <ion-list class="zq-page-list" lines="none">
          @for (child of details(); track child) {
            <app-shortcut-row [shortcut]="child" filled />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-shortcut-row {
      margin: 10px;
    }
  `,
})
export default class Home13Page extends HomeTermPage {}
