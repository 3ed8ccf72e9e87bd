/*
 * Shows the status in colour, with the count beside it. In words, a count of 5 reads "In Stock -
 * 5", and the count is left out when it is 0 or the status is 'out'. As a sign, the count stands
 * before the icon whatever the status, even a 0.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Stock } from '@core/shop/stock';
import { AppIcon } from '../app-icon';

/** On the edge of a product's picture: whether there is any, and how many. In words, or as a sign. */
@Component({
  selector: 'app-stock-mark',
  imports: [AppIcon],
  template: `
    @if (inWords()) {
      @if (status() === 'in') {
        <span class="zq-card-success">{{ texts().ui_text_in_stock }}</span>
        @if (count()) {
          -
          <strong>{{ count() }}</strong>
        }
      } @else {
        <span class="zq-card-danger">{{ texts().ui_text_out_of_stock }}</span>
      }
    } @else {
      {{ count() }}
      @if (status() === 'in') {
        <app-icon class="zq-card-success" code="checkmark-circle" />
      } @else {
        <app-icon class="zq-card-danger" code="close-circle" />
      }
    }
  `,
  host: { class: 'zq-card' },
  styleUrl: './stock-mark.scss',
})
export class StockMark {
  /**
   * Given apart from `count`, and neither is worked out from the other: the parent has to keep the
   * two in agreement.
   */
  readonly status = input.required<'in' | 'out'>();
  readonly count = input<Stock>();
  readonly inWords = input(false, { transform: booleanAttribute });

  protected readonly texts = uiTexts({
    ui_text_in_stock: ['In Stock', 'ui_texts_products'],
    ui_text_out_of_stock: ['Out of Stock', 'ui_texts_products'],
  });
}
