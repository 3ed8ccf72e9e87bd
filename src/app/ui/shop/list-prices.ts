import { Component, input } from '@angular/core';
import { money } from '@core/shop/prices';
import { Product } from '@core/shop/product';
import { ProductNotes } from './product-notes';

/**
 * What a product costs, in a list. The place of an old price is kept even without one, so that neighbours
 * line up. What is put inside stands among the notes.
 */
@Component({
  selector: 'app-list-prices',
  imports: [ProductNotes],
  template: `
    <span class="old zq-subprice">
      @if (product().old_price; as old) {
        <s>{{ money(currency(), old) }}</s>
      }
    </span>
    <strong class="zq-price">
      {{ product().price === undefined ? '' : money(currency(), product().price) }}
    </strong>
    <app-product-notes [product]="product()"><ng-content /></app-product-notes>
  `,
  styles: `
    :host {
      display: block;
    }

    .old {
      display: block;
      min-height: 1.5em;
      font-size: 0.75rem;
    }

    :host(.points-first) app-product-notes {
      display: flex;
      flex-direction: column-reverse;
    }

    strong {
      display: block;
      font-size: 1rem;
    }
  `,
})
export class ListPrices {
  readonly product = input.required<Product>();
  readonly currency = input('');

  protected readonly money = money;
}
