import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { CoverCard } from '../cover-card';
import { ShortcutGrid } from '../shortcut-grid';

/** The term's picture as a cover, and below it two tiles to a row. No scroll bar shows. */
@Component({
  selector: 'app-home-10',
  imports: [CoverCard, PageFrame, ShortcutGrid],
  template: `
    <app-page-frame [page]="this" [refresh]="false" padded>
      <ng-template #content>
        <app-cover-card [picture]="image()" [waiting]="showSkeleton()" />
        <app-shortcut-grid pictured [shortcuts]="details()" [waiting]="showSkeleton() ? 4 : 0" />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    :host ::ng-deep ion-content::part(scroll) {
      scrollbar-width: none;
    }

    app-shortcut-grid {
      --columns: 2;
      --tile-height: min(40vw, 240px);
      --icon-size: min(16vw, 80px);
      --title-size: 0.75rem;
      --title-lines: 1;
    }
  `,
})
export default class Home10Page extends HomeTermPage {}
