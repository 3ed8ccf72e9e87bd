/*
 * Lets the user set a product's quantity right in a list, or points out that a variant must be
 * selected first. The quantity belongs to the page's selection: the stepper's change is written
 * there, and quantity reads it back from there. When variants_enabled is neither 'NO' nor 'YES',
 * nothing is shown.
 */
import { Component, computed, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Product } from '@core/shop/product';
import { plusButton, stockLimit } from '@core/shop/stock';
import { QuantityStepper } from '@ui/shop/quantity-stepper';
import { ProductListPage } from './product-list-page';

/** How many of a product the user takes from a list. Variants are chosen on the product's own page. */
@Component({
  selector: 'app-list-quantity',
  imports: [QuantityStepper],
  template: `
    @if (product().variants_enabled === 'NO') {
      <app-quantity-stepper
        [quantity]="quantity()"
        [limit]="limit()"
        [plus]="plus()"
        [label]="product().title"
        (quantityChange)="page().selection.set(product(), $event)"
      />
    } @else if (product().variants_enabled === 'YES') {
      <em class="zq-subtitle subtitle">{{ texts().ui_text_select_variant_description }}</em>
    }
  `,
})
export class ListQuantity {
  readonly page = input.required<ProductListPage>();
  readonly product = input.required<Product>();

  protected readonly texts = uiTexts({
    ui_text_select_variant_description: [
      'This product has variants, please select variant first',
      'ui_texts_products',
    ],
  });
  /**
   * Shared by limit and plus, so both judge the stock by the same rules.
   */
  private readonly rules = computed(() => ({ isCounted: this.page().options.isOn('sku_enabled') }));
  protected readonly quantity = computed(() => this.page().selection.quantityOf(this.product()));
  protected readonly limit = computed(() => stockLimit(this.product().stock, this.rules()));
  /**
   * Unlike the limit, this also depends on the quantity already taken, so it is worked out anew
   * after each step.
   */
  protected readonly plus = computed(() => plusButton(this.product().stock, this.quantity(), this.rules()));
}
