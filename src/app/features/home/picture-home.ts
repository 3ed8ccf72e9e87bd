import { booleanAttribute, Component, input } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from './shortcut-grid';
import { Wallpaper } from './wallpaper';

/**
 * A whole home page: the term's picture, and over it a tile for each child. A page sets the sizes that
 * the grid of shortcuts reads, and with `--place` where on the picture the tiles stand.
 */
@Component({
  selector: 'app-picture-home',
  imports: [PageFrame, ShortcutGrid, Wallpaper],
  template: `
    <app-page-frame [page]="page()" [refresh]="false">
      <ng-template #content>
        <app-wallpaper [picture]="page().background()" [still]="still()">
          <app-shortcut-grid
            onPicture
            [fills]="fills()"
            [pictured]="pictured()"
            [shortcuts]="page().details()"
            [waiting]="page().showSkeleton() ? waiting() : 0"
          />
        </app-wallpaper>
      </ng-template>
    </app-page-frame>
  `,
})
export class PictureHome {
  readonly page = input.required<HomeTermPage>();
  /** Whether the picture stays where it is while the tiles scroll. */
  readonly still = input(false, { transform: booleanAttribute });
  /** See the grid of shortcuts. */
  readonly fills = input<'tile' | 'icon' | 'nothing'>('tile');
  readonly pictured = input(false, { transform: booleanAttribute });
  readonly waiting = input(0);
}
