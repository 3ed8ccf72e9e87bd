/*
 * Lists free delivery, then whatever is put inside, then the points, leaving out a note that has
 * nothing to say. Points of 0 count as none.
 */
import { Component, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Product } from '@core/shop/product';
import { AppIcon } from '../app-icon';
import { productTexts } from './product-texts';

/** What a product brings besides itself. Whatever is put inside stands between the notes. */
@Component({
  selector: 'app-product-notes',
  imports: [AppIcon],
  template: `
    @if (product().isDeliveryFree) {
      <p class="zq-subtitle delivery">
        <app-icon code="checkmark" />
        {{ texts().ui_text_free_delivery }}
      </p>
    }
    <ng-content />
    @if (product().product_point; as points) {
      <p class="zq-subtitle">{{ texts().text_points_get }} {{ points }} {{ texts().text_points_points }}</p>
    }
  `,
  styles: `
    :host {
      display: block;
    }

    p {
      margin: 2px 0;
      font-size: 0.8125rem;
    }

    .delivery app-icon {
      vertical-align: -2px;
    }
  `,
})
export class ProductNotes {
  /**
   * ListPrices can turn the order of the notes round with a reversed flex column, which works only
   * while they are direct children of the host.
   */
  readonly product = input.required<Pick<Product, 'isDeliveryFree' | 'product_point'>>();

  protected readonly texts = uiTexts(productTexts);
}
