import { Component } from '@angular/core';
import { CategoryHome } from '@ui/category-home';
import { CategoryTiles } from '@ui/category-tiles';
import { PageFrame } from '@ui/page-frame';

/** The term's children as wide pictures, all of one height. */
@Component({
  selector: 'app-home-3',
  imports: [CategoryTiles, PageFrame],
  template: `
    <app-page-frame [page]="this" pullingText="Pull to refresh" refreshingText="Refreshing...">
      <ng-template #content>
        <app-category-tiles [details]="tiles()" [waiting]="showSkeleton()" />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-category-tiles {
      --tile-height: 50vw;
      --caption-space: 5vw;
      --caption-color: white;
      --overlay-color: rgb(0 0 0 / 80%);
    }
  `,
})
export default class Home3Page extends CategoryHome {}
