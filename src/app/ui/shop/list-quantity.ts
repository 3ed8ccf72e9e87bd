/*
 * Ties a product in a list to the ProductSelection it is given. A change in the stepper goes to
 * the selection's `set`, and `compare` follows once the user has settled; the quantity shown is
 * read back from that selection, so no count is kept here. A price of 0 still gets the stepper, as
 * only a missing one rules it out.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts, UiTextTable } from '@core/client/ui-texts';
import { Product } from '@core/shop/product';
import { ProductSelection } from '@core/shop/product-selection';
import { plusButton, stockLimit } from '@core/shop/stock';
import { QuantityStepper } from './quantity-stepper';

const listTexts = {
  ui_text_select_variant_description: [
    'This product has variants, please select variant first',
    'ui_texts_products',
  ],
} satisfies UiTextTable;

/**
 * How many of a product the user takes from a list. Variants are chosen on the product's own page, and what has no
 * price isn't for sale.
 */
@Component({
  selector: 'app-list-quantity',
  imports: [QuantityStepper],
  template: `
    @if (product().variants_enabled === 'NO' && product().price !== undefined) {
      <app-quantity-stepper
        [quantity]="quantity"
        [limit]="limit()"
        [plus]="plus()"
        [label]="product().title"
        (quantityChange)="selection().set(product(), $event)"
        (settled)="selection().compare()"
      />
    } @else if (product().variants_enabled === 'YES') {
      <em class="zq-subtitle subtitle">{{ texts().ui_text_select_variant_description }}</em>
    }
  `,
})
export class ListQuantity {
  readonly product = input.required<Product>();
  readonly selection = input.required<ProductSelection>();

  private readonly options = inject(DataOption);
  protected readonly texts = uiTexts(listTexts);
  /**
   * Both stockLimit and plusButton get this, so the limit and the plus button go by the same
   * option.
   */
  private readonly rules = computed(() => ({ isCounted: this.options.isOn('sku_enabled') }));
  /**
   * The template hands over the signal itself, uncalled: the stepper reads it anew at each tap, so
   * two quick taps from 1 ask for 2 and then 3, within the limit.
   */
  protected readonly quantity = computed(() => this.selection().quantityOf(this.product()));
  protected readonly limit = computed(() => stockLimit(this.product().stock, this.rules()));
  protected readonly plus = computed(() => plusButton(this.product().stock, this.quantity(), this.rules()));
}
