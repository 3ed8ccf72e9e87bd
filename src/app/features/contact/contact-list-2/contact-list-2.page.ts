/*
 * Draws the posts of a term as picture tiles. The posts come from TermListPage, each becomes a
 * tile through categoryTile, and the page frame places them, with a skeleton while it is called
 * for.
 */
import { Component, computed } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { categoryTile, CategoryTiles } from '@ui/category-tiles';
import { PageFrame } from '@ui/page-frame';

/** Branches as wide pictures, each with its name. */
@Component({
  selector: 'app-contact-list-2',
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
      --tile-height: 35vmax;
      --caption-space: 5vw;
      --caption-size: 1.5rem;
      --caption-color: white;
      --overlay-color: rgb(0 0 0 / 80%);
    }
  `,
})
export default class Contactlist2Page extends TermListPage {
  /**
   * The template of the term, if there is one, replaces the feature_type of each post. It has to
   * follow the spread to win, and an empty template falls back to the post's own type.
   */
  protected readonly tiles = computed(() =>
    this.details().map((post) =>
      categoryTile({ ...post, feature_type: this.postTemplate() || post.feature_type }),
    ),
  );
}
