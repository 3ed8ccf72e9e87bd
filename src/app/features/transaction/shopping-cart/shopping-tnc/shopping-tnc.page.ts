/*
 * Shows the terms and conditions in a text window, choosing between two client options by the kind
 * of product at hand.
 */
import { Component, computed, inject } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { checkSchoolSKU } from '@core/shop/cart-checks';
import { ProductProvider } from '@core/shop/product-provider';
import { TextWindow } from '@ui/text-window';

/** The shop's terms. A school's products have others. */
@Component({
  selector: 'app-shopping-tnc',
  imports: [TextWindow],
  template: `
    <app-text-window [title]="texts().ui_text_tnc_title" [html]="content()" />
  `,
})
export default class ShoppingTncPage {
  private readonly options = inject(DataOption);
  private readonly productProvider = inject(ProductProvider);

  protected readonly texts = uiTexts({
    ui_text_tnc_title: ['Terms and Conditions', 'ui_texts_shopping_cart'],
  });
  protected readonly content = computed(() => {
    // Only the first of the goods is looked at, and it comes from `ProductProvider`, not from the
    // cart. With no goods at all, the check is given undefined.
    const isSchool = checkSchoolSKU(this.productProvider.goods()[0]?.sku);
    return this.options.getOption(isSchool ? 'school_shopping_tnc' : 'shopping_tnc');
  });
}
