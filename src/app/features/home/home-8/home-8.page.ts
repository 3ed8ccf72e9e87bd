import { Component } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from '../shortcut-grid';
import { Wallpaper } from '../wallpaper';

/** The term's picture, which stays still, and over it the children as see-through tiles. */
@Component({
  selector: 'app-home-8',
  imports: [PageFrame, ShortcutGrid, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-wallpaper [picture]="background()" still>
          <app-shortcut-grid
            fills="nothing"
            onPicture
            pictured
            [shortcuts]="details()"
            [waiting]="showSkeleton() ? 9 : 0"
          />
        </app-wallpaper>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-wallpaper {
      justify-content: flex-start;
    }

    app-shortcut-grid {
      --tile-height: 15vmax;
    }
  `,
})
export default class Home8Page extends HomeTermPage {}
