import { Component, computed } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { CategoryTileEntry, CategoryTiles } from '@ui/category-tiles';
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
export default class DigitalProductListPage extends HomeTermPage {
  protected readonly tiles = computed(() =>
    this.children().map(
      ({ id, title, featured_image_path: img, post_template_name: url }): CategoryTileEntry => ({
        img,
        title,
        execFunction: { action: 'push_page', data: { url: url ?? '', id } },
      }),
    ),
  );

  protected override copyKey(): string {
    return `digital_product_list${this.id}`;
  }

  protected override menuPlace() {
    const term = this.answer()?.term;
    return term ? { id: term.id, featureType: term.feature_type } : this.addressed;
  }
}
