import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { CoverCard } from '../cover-card';
import { ShortcutGrid } from '../shortcut-grid';

/** The term's picture as a cover, and below it a circle for each child, with its picture or icon. */
@Component({
  selector: 'app-home-14',
  imports: [CoverCard, PageFrame, ShortcutGrid],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <app-cover-card [picture]="image()" [waiting]="showSkeleton()" />
        <app-shortcut-grid fills="icon" pictured [shortcuts]="details()" [waiting]="showSkeleton() ? 4 : 0" />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-cover-card {
      padding: 1em;
    }

    app-shortcut-grid {
      --columns: 2;
      --disc-size: min(30vw, 180px);
      --icon-size: min(16vw, 96px);
      --title-size: 0.75rem;
    }
  `,
})
export default class Home14Page extends HomeTermPage {}
