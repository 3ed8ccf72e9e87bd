import { inject, Injectable } from '@angular/core';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CartItem } from './cart-item';
import { FuncShoppingCart } from './func-shopping-cart';
import { kindOf, LineKind } from './line-kinds';
import { ProductProvider } from './product-provider';
import { ShopAlerts } from './shop-alerts';

/** Puts into the cart what shares it only with its own kind: bookings, tickets and shares. */
@Injectable({ providedIn: 'root' })
export class OneKindCart {
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly productProvider = inject(ProductProvider);
  private readonly shopAlerts = inject(ShopAlerts);
  private readonly adding = new OneAtATime();

  /**
   * Where the user wants to go on, now that the item lies in the cart; see `wayOn`. Nothing when the
   * user keeps what is there, when the item couldn't be stored, which has been told, and when a tapped notice leads
   * elsewhere.
   */
  async add(item: CartItem, kind: LineKind): Promise<'more' | 'checkout' | undefined> {
    let next: 'more' | 'checkout' | undefined;
    await this.adding.run(async () => {
      try {
        if (!(await this.makeRoom(kind))) return;
        await this.funcShoppingCart.addToCart(item);
      } catch {
        return this.shopAlerts.tellFailure();
      }
      next = await this.shopAlerts.askWhereNext(kind !== 'reservation');
    });
    return next;
  }

  /** Whether the cart holds nothing else, if need be because the user has agreed to empty it. */
  private async makeRoom(kind: LineKind): Promise<boolean> {
    const lines = await this.productProvider.getGoods();
    if (lines.every((line) => kindOf(line, [kind]) === kind)) return true;
    const agrees = await (kind === 'booking'
      ? this.shopAlerts.askToEmptyForKind(false)
      : this.shopAlerts.askToEmptyForTicket());
    if (agrees) await this.productProvider.emptyProducts();
    return agrees;
  }
}
