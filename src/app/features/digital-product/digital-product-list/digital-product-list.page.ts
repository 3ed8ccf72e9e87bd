/*
 * Shows a term's children as tiles behind the sign-in gate. The base class supplies the children
 * and the loading state; this page only reshapes them and names its copy.
 */
import { Component, computed } from '@angular/core';
import { CategoryHome } from '@ui/category-home';
import { CategoryTiles, categoryTile } from '@ui/category-tiles';
import { PageFrame } from '@ui/page-frame';
import { SignInGate } from '../sign-in-gate';

/** A term's children as wide pictures that lead to what can be paid and topped up. */
@Component({
  selector: 'app-digital-product-list',
  imports: [CategoryTiles, PageFrame, SignInGate],
  template: `
    <app-page-frame [page]="this">
      <ng-template #content>
        <app-sign-in-gate>
          <app-category-tiles [details]="tiles()" [waiting]="showSkeleton()" />
        </app-sign-in-gate>
      </ng-template>
    </app-page-frame>
  `,
})
export default class DigitalProductListPage extends CategoryHome {
  /**
   * The override comes after the spread, so post_template_name replaces any feature_type the child
   * already has.
   */
  protected override readonly tiles = computed(() =>
    this.children().map((child) => categoryTile({ ...child, feature_type: child.post_template_name })),
  );

  /**
   * The id keeps terms apart: 12 gives digital_product_list12.
   */
  protected override copyKey(): string {
    return `digital_product_list${this.id}`;
  }
}
