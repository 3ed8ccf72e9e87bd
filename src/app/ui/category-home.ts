import { computed, Directive } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { categoryTile } from './category-tiles';

/** A term's children as wide pictures. Opened from another page, it leads back there. */
@Directive()
export abstract class CategoryHome extends HomeTermPage {
  protected readonly tiles = computed(() => this.details().map(categoryTile));

  protected override menuPlace() {
    const term = this.answer()?.term;
    return term ? { id: term.id, featureType: term.feature_type } : this.addressed;
  }
}
