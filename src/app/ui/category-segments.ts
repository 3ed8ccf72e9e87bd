/*
 * Puts a choice for everything before the categories and passes the user's pick on. The selection
 * isn't kept here: the parent has to feed the emitted value back through selected.
 */
import { Component, computed, input, output } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Segments } from './segments';

/** Narrows a list to one of its categories, which lie side by side. */
@Component({
  selector: 'app-category-segments',
  imports: [Segments],
  template: `
    <app-segments
      [choices]="choices()"
      [selected]="selected()"
      (selectedChange)="selectedChange.emit($event)"
    />
  `,
})
export class CategorySegments {
  readonly categories = input.required<string[]>();
  readonly selected = input<string>();
  readonly selectedChange = output<string>();

  private readonly texts = uiTexts({ ui_text_all: ['All', 'ui_texts_products'] });
  /**
   * Pairs of value and label. With the category "Shoes" the result is ["all", "All"], ["Shoes",
   * "Shoes"]; only the label of the first is translated, so parents can compare with "all" in any
   * language.
   */
  protected readonly choices = computed((): [string, string][] => [
    ['all', this.texts().ui_text_all],
    ...this.categories().map((category): [string, string] => [category, category]),
  ]);
}
