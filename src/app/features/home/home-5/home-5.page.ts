import { Component } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from '../shortcut-grid';
import { Wallpaper } from '../wallpaper';

/** The term's picture, and over its lower end a round button for each child, with the title below. */
@Component({
  selector: 'app-home-5',
  imports: [PageFrame, ShortcutGrid, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-wallpaper [picture]="background()" still>
          <app-shortcut-grid
            fills="icon"
            onPicture
            [shortcuts]="details()"
            [waiting]="showSkeleton() ? 8 : 0"
          />
        </app-wallpaper>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-shortcut-grid {
      --columns: 4;
      --disc-size: min(15vmin, 90px);
      --icon-size: min(8vmin, 48px);
    }
  `,
})
export default class Home5Page extends HomeTermPage {}
