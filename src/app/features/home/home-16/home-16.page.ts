import { Component } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { PictureCards } from '../picture-cards';

/** The term's picture, and below it a wide picture for each child, with the title on a band along its upper edge. */
@Component({
  selector: 'app-home-16',
  imports: [PageFrame, PictureCards],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-picture-cards titles="top" [cover]="image()" [cards]="details()" />
      </ng-template>
    </app-page-frame>
  `,
})
export default class Home16Page extends HomeTermPage {}
