import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { Wallpaper } from '../wallpaper';

/** A strip of the term's picture and nothing else. */
@Component({
  selector: 'app-home-12',
  imports: [PageFrame, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-wallpaper class="strip" [picture]="background()" tiled />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    .strip {
      min-height: 32px;
    }
  `,
})
export default class Home12Page extends HomeTermPage {}
