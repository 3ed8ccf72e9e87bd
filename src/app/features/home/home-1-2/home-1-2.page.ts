import { Component } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonList } from '@ionic/angular/ion-list';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutRow } from '../shortcut-row';

/** The term's picture over the greater part of the screen, and below it a large row for each child. */
@Component({
  selector: 'app-home-1-2',
  imports: [IonCard, IonList, PageFrame, ShortcutRow],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <ion-card class="zq-card" [style.background-image]="background()" />
        <ion-list class="zq-page-list" lines="full">
          @for (child of details(); track $index) {
            <app-shortcut-row [shortcut]="child" />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    ion-card {
      height: 60%;
      margin: 1em;
      background-position: center;
      background-size: cover;
    }

    app-shortcut-row {
      --title-size: 1.25rem;
      --space: 1em;
    }
  `,
})
export default class Home12APage extends HomeTermPage {}
