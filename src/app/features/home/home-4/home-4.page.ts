import { Component } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from '../shortcut-grid';
import { Wallpaper } from '../wallpaper';

/** The term's picture, and over its lower end a round tile for each child. */
@Component({
  selector: 'app-home-4',
  imports: [PageFrame, ShortcutGrid, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-wallpaper [picture]="background()" still>
          <app-shortcut-grid [shortcuts]="details()" [waiting]="showSkeleton() ? 6 : 0" />
        </app-wallpaper>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-shortcut-grid {
      --tile-width: min(27vmin, 150px);
      --tile-height: var(--tile-width);
      --tile-radius: 50%;
      --icon-size: min(10vw, 56px);
    }
  `,
})
export default class Home4Page extends HomeTermPage {}
