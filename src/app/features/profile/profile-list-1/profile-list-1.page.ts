import { Component, computed } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { categoryTile, CategoryTiles } from '@ui/category-tiles';
import { PageFrame } from '@ui/page-frame';

/** A wall of pictures, each with the name of whom it shows. */
@Component({
  selector: 'app-profile-list-1',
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
      --caption-size: 1.5rem;
    }
  `,
})
export default class Profilelist1Page extends TermListPage {
  protected readonly tiles = computed(() => this.details().map(categoryTile));
}
