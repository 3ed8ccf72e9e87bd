import { Component } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from '../shortcut-grid';
import { Wallpaper } from '../wallpaper';

/** The term's picture, and over its lower end the children as see-through tiles. */
@Component({
  selector: 'app-home-8-2',
  imports: [PageFrame, ShortcutGrid, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-wallpaper [picture]="background()">
          <app-shortcut-grid
            fills="nothing"
            onPicture
            pictured
            [shortcuts]="details()"
            [waiting]="showSkeleton() ? 6 : 0"
          />
        </app-wallpaper>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-shortcut-grid {
      --tile-height: 15vmax;
    }
  `,
})
export default class Home82Page extends HomeTermPage {}
