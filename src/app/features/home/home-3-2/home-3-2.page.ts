import { Component } from '@angular/core';
import { CategoryHome } from '@ui/category-home';
import { CategoryTiles } from '@ui/category-tiles';
import { PageFrame } from '@ui/page-frame';

/** The term's children as wide pictures, each as high as it is. */
@Component({
  selector: 'app-home32',
  imports: [CategoryTiles, PageFrame],
  template: `
    <app-page-frame [page]="this">
      <ng-template #content>
        <app-category-tiles [details]="tiles()" [waiting]="showSkeleton()" />
      </ng-template>
    </app-page-frame>
  `,
})
export default class Home32Page extends CategoryHome {}
