import { Component } from '@angular/core';
import { CategoryHome } from '@ui/category-home';
import { CategoryTiles } from '@ui/category-tiles';
import { PageFrame } from '@ui/page-frame';

/** The marketplaces, as wide pictures. */
@Component({
  selector: 'app-multi-vendor-list-1',
  imports: [CategoryTiles, PageFrame],
  template: `
    <app-page-frame [page]="this">
      <ng-template #content>
        <app-category-tiles [details]="tiles()" [waiting]="showSkeleton()" />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-category-tiles {
      --tile-height: 50vw;
    }
  `,
})
export default class MultiVendorList1Page extends CategoryHome {
  protected override readonly keepsCopy = false;
}
