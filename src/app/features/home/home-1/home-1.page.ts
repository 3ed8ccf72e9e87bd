/*
 * Shows a home term as a cover card above a list of shortcut rows, one for each entry in
 * `details()`. The frame receives the page and both templates, so the cover card is used here
 * without its own `waiting` state. Pulling to refresh is turned off.
 */
import { Component } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';
import { CoverCard } from '../cover-card';
import { ShortcutRow } from '../shortcut-row';

/** The term's picture as a cover, and below it a row for each child. */
@Component({
  selector: 'app-home-1',
  imports: [CoverCard, IonList, PageFrame, ShortcutRow, Skeleton],
  template: `
    <app-page-frame [page]="this" [refresh]="false" padded>
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-cover-card [picture]="image()" />
        <ion-list class="zq-page-list">
          @for (child of details(); track $index) {
            <app-shortcut-row [shortcut]="child" />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class Home1Page extends HomeTermPage {
  /**
   * The first bar matches the height of the cover card's placeholder: on a 400 by 800 screen, the
   * smaller of 500 and 480, so 480px. Three bars for rows follow.
   */
  protected readonly bars: Bar[] = [
    ['100%', 'min(125vw, 60vh)'],
    'gap',
    ['90%', '24px'],
    'gap',
    ['90%', '24px'],
    'gap',
    ['90%', '24px'],
  ];
}
