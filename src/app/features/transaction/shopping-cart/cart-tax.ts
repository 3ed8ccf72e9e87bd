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

  readonly taxes = this.buyer.perPurchase<TaxLine[]>([]);
  readonly tax = this.buyer.perPurchase(0);
  private readonly inquiry = new Inquiry(
    () =>
      this.lines.cart().length && this.options.isOn('tax_enabled') && !this.discounts.isAsking()
        ? { amount: asShown(this.discounts.subtotal()), state_id: this.address.selectedShipperStateId() }
        : undefined,
    (goods) =>
      this.services.getWithToken<{ taxes?: TaxLine[]; total?: number | string }>('calculate_tax', goods),
    (answer) => {
      if (!Array.isArray(answer?.taxes)) return;
      this.taxes.set(toList(answer.taxes));
      this.tax.set(toAmount(answer.total));
    },
  );
  readonly isAsking = this.inquiry.isOpen;
  /** The goods less the discounts, with what the state takes */
  readonly taxed = computed(() => {
    const subtotal = this.discounts.subtotal();
    return subtotal > 0 ? subtotal + this.tax() : 0;
  });

  askAgain(): void {
    this.inquiry.askAgain();
  }
}
