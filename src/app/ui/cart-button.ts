import { Component, computed, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { ProductProvider } from '@core/shop/product-provider';
import { UserData } from '@core/user/user-data';
import { CartLink } from './cart-link';

/** The way to the cart, for a signed-in shopper who has something in it. */
@Component({
  selector: 'app-cart-button',
  imports: [CartLink],
  template: `
    <!-- It stands in every header, but few carts have something in them when the application starts. -->
    @if (qty()) {
      @defer {
        <app-cart-link [qty]="qty()" />
      }
    }
  `,
})
export class CartButton {
  /** Whether the badge counts the lines of the cart, or all the things in it. */
  readonly counts = input<'lines' | 'things'>('lines');

  private readonly dataOption = inject(DataOption);
  private readonly productProvider = inject(ProductProvider);
  private readonly userData = inject(UserData);

  protected readonly qty = computed(() => {
    if (!this.dataOption.isOn('shopping_enabled') || !this.userData.user()) return 0;
    const lines = this.productProvider.products();
    return this.counts() === 'lines' ? lines.length : lines.reduce((sum, { qty }) => sum + (qty ?? 0), 0);
  });
}
