import { Component } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from '../shortcut-grid';
import { Wallpaper } from '../wallpaper';

/** The term's picture, and over its lower end round buttons in the primary colour that share the rows. */
@Component({
  selector: 'app-home-7',
  imports: [PageFrame, ShortcutGrid, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-wallpaper [picture]="background()">
          <app-shortcut-grid fills="icon" onPicture [shortcuts]="details()" />
        </app-wallpaper>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-shortcut-grid {
      --ion-color-home_shortcut_background: var(--ion-color-primary);
      --zq-home_shortcut_text-on-home_shortcut_background: var(--ion-color-primary-contrast);
      --column-widths: repeat(auto-fit, minmax(max(8vmax, 80px), 1fr));
      --disc-size: 8vmax;
      --icon-size: 32px;
      --title-size: 12px;
      --title-lines: none;

      margin-block-end: 2%;
    }
  `,
})
export default class Home7Page extends HomeTermPage {}
