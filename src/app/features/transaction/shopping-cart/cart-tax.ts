import { computed, inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { toList } from '@core/data/json';
import { asShown, toAmount } from '@core/shop/prices';
import { CartAddress } from './cart-address';
import { CartBuyer } from './cart-buyer';
import { CartDiscounts } from './cart-discounts';
import { CartLines } from './cart-lines';
import { Inquiry } from './inquiry';

/** A tax of the cart, by its name. */
export interface TaxLine {
  label: string;
  value: number | string;
}

/** What the state takes of the goods. It depends on the discounts, and waits for them. */
@Injectable()
export class CartTax {
  private readonly address = inject(CartAddress);
  private readonly buyer = inject(CartBuyer);
  private readonly discounts = inject(CartDiscounts);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);

  readonly inquiry = new Inquiry({
    question: () =>
      this.lines.cart().length && this.options.isOn('tax_enabled')
        ? { amount: asShown(this.discounts.subtotal()), state_id: this.address.selectedShipperStateId() }
        : undefined,
    isEarly: () => !this.discounts.isKnown(),
    within: this.buyer.purchase,
    ask: (goods) =>
      this.services.getWithToken<{ taxes?: TaxLine[]; total?: number | string }>('calculate_tax', goods),
    refused: {},
  });
  readonly taxes = computed(() => toList(this.inquiry.last()?.taxes));
  readonly tax = computed(() => toAmount(this.inquiry.last()?.total));
  /** The goods less the discounts, with what the state takes */
  readonly taxed = computed(() => {
    const subtotal = this.discounts.subtotal();
    return subtotal > 0 ? subtotal + this.tax() : 0;
  });
}
