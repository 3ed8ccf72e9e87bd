import { computed, Directive } from '@angular/core';
import { HomeTermPage } from '@core/home-term-page';
import { CategoryTileEntry } from '@ui/category-tiles';

/** A term's children as wide pictures. Opened from another page, it leads back there. */
@Directive()
export abstract class CategoryHome extends HomeTermPage {
  protected readonly tiles = computed(() =>
    this.details().map(({ title, featured_image_path, feature_type, id }): CategoryTileEntry => ({
      img: featured_image_path,
      title,
      execFunction: { action: 'push_page', data: { url: feature_type, id } },
    })),
  );

  protected override menuPlace() {
    const term = this.answer()?.term;
    return term ? { id: term.id, featureType: term.feature_type } : this.addressed;
  }
}
