import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { Id } from '@core/data/records';
import { CartItem } from '@core/shop/cart-item';
import { cartKinds } from '@core/shop/line-kinds';
import { toAmount } from '@core/shop/prices';
import { ProductProvider } from '@core/shop/product-provider';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { harmless } from '@device/harmless';
import { parcelOf } from './parcel';

/** What lies in the cart. It is always that of the store, which keeps every change for the next visit. */
@Injectable()
export class CartLines {
  private readonly options = inject(DataOption);
  private readonly productProvider = inject(ProductProvider);
  private readonly shopAlerts = inject(ShopAlerts);

  readonly shown = this.productProvider.products;
  /** What of it is ordered */
  readonly cart = this.productProvider.goods;
  readonly purchase = this.productProvider.purchase.asReadonly();
  /** Absent until the store has been read. */
  readonly empty = computed(() => (this.productProvider.isKnown() ? this.shown().length === 0 : undefined));
  readonly kinds = computed(() => cartKinds(this.cart()));
  readonly parcel = computed(() =>
    parcelOf(this.cart(), {
      isByWeight: this.options.isOn('shipper_enabled'),
      density: this.options.isOn('is_toblin') ? 5 : 6,
    }),
  );
  /** One client has a limit, in kilograms. Here it is once the parcel is above it. */
  readonly exceededLimit = computed(() => {
    const limit = this.options.getOption('toblin_max_weight') ?? '0';
    const isTooMuch = this.parcel().parsedTotalWeight > Number(limit);
    return this.options.isOn('is_toblin') && isTooMuch ? limit : undefined;
  });
  /** Whether the buyer still has to say how many of something. */
  readonly isUnfinished = computed(() =>
    this.cart().some(({ quantityVisible, qty }) => quantityVisible === 'YES' && !toAmount(qty)),
  );

  setQuantity(id: Id, qty: number): Promise<void> {
    return this.change((lines) => lines.map((line) => (line.id === id ? { ...line, qty } : line)));
  }

  addProductNotes(id: Id, product_notes: string): Promise<void> {
    const notes = { product_notes, product_notes_length: product_notes.length };
    return this.change((lines) => lines.map((line) => (line.id === id ? { ...line, ...notes } : line)));
  }

  /** With the last of what can be ordered goes the voucher. */
  async removeProduct(...ids: Id[]): Promise<void> {
    await this.change((lines) => lines.filter(({ id }) => !ids.includes(id)));
    if (!this.cart().length)
      await harmless('Forgetting the voucher', () => this.productProvider.clearVoucher());
  }

  private async change(change: (lines: CartItem[]) => CartItem[]): Promise<void> {
    try {
      await this.productProvider.changeProducts(change);
    } catch {
      await this.shopAlerts.tellFailure();
    }
  }
}
