import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from '../shortcut-grid';

/** The term's picture, and over its lower end a tile for each child. */
@Component({
  selector: 'app-home-2',
  imports: [FallbackPicture, PageFrame, ShortcutGrid],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <div class="stage">
          @if (image()) {
            <img [appPicture]="image()" fallback="" alt="" />
          }
          <app-shortcut-grid [shortcuts]="details()" [waiting]="showSkeleton() ? 6 : 0" />
        </div>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    .stage {
      position: relative;
      display: flex;
      align-items: flex-end;
      min-height: 100%;
    }

    img {
      position: absolute;
      top: 0;
      width: 100%;
      max-height: 100%;
      object-fit: cover;
    }
  `,
})
export default class Home2Page extends HomeTermPage {}
