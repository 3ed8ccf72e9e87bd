import { Component } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { PictureCards } from '../picture-cards';

/** The term's picture, and below it a wide picture for each child, with the title in its middle. */
@Component({
  selector: 'app-home-17',
  imports: [PageFrame, PictureCards],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-picture-cards titles="center" [cover]="image()" [cards]="details()" />
      </ng-template>
    </app-page-frame>
  `,
})
export default class Home17Page extends HomeTermPage {}
