import { Component, computed, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { money } from '@core/shop/prices';
import { CartAmounts } from '../cart-amounts';
import { CartLines } from '../cart-lines';
import { Rate } from '../couriers/courier';

/** What the way costs. A price that the cart's worth has taken off stays readable. */
@Component({
  selector: 'app-delivery-price',
  template: `
    @if (amounts.isChargedDelivery() || rate()?.isFirm) {
      {{ formattedDeliveryPrice() }}
    } @else {
      <s>{{ formattedDeliveryPrice() }}</s>
      {{ nothing() }}
    }
  `,
  styles: `
    :host {
      text-align: end;
      font-variant-numeric: tabular-nums;
    }
  `,
})
export class DeliveryPrice {
  /** Left out, the goods travel for nothing. */
  readonly rate = input<Rate>();

  protected readonly amounts = inject(CartAmounts);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);

  private readonly currency = computed(() => this.rate()?.currency ?? this.options.currency());
  protected readonly nothing = computed(() => money(this.currency(), 0));
  protected readonly formattedDeliveryPrice = computed(() => {
    const { written, price } = this.rate() ?? {};
    if (written !== undefined) return `${this.currency()} ${written}`.trim();
    return this.lines.kinds().isAllFreeDelivery ? this.nothing() : money(this.currency(), price);
  });
}
