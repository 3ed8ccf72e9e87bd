import { computed, inject, Injectable, linkedSignal, signal, WritableSignal } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Alerts } from '@core/overlays/alerts';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { GuestData } from '@core/user/guest-data';
import { UserData } from '@core/user/user-data';
import { WaysIn } from '@core/user/ways-in';
import { harmless } from '@device/harmless';
import { CartLines } from './cart-lines';

/** Who buys: a guest, once a checkout without an account has begun, or else whoever is signed in. */
@Injectable()
export class CartBuyer {
  private readonly alerts = inject(Alerts);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly guestData = inject(GuestData);
  private readonly lines = inject(CartLines);
  private readonly shopAlerts = inject(ShopAlerts);
  private readonly userData = inject(UserData);
  private readonly waysIn = inject(WaysIn);
  private readonly texts = uiTexts({ alert_loading: ['Loading... Please Wait', 'ui_texts_general'] });

  /** Whether both have been read. */
  readonly isKnown = signal(false);
  readonly isGuest = computed(() => this.guestData.guest() !== undefined);
  readonly user = computed(() => this.guestData.guest() ?? this.userData.user());
  readonly id = computed(() => this.user()?.id);

  constructor() {
    void Promise.all([this.guestData.getGuestUser(), this.userData.getUser()]).then(() =>
      this.isKnown.set(true),
    );
  }

  /** Another purchase begins with another buyer, and with an emptied cart. */
  readonly purchase = computed(() => `${this.lines.purchase()} ${this.id()}`);

  /** A signal that goes back to its start with another purchase. */
  perPurchase<T>(start: T): WritableSignal<T> {
    return linkedSignal({ source: this.purchase, computation: () => start });
  }

  /** Begins a checkout without an account: the client lends it a buyer. */
  async getGuestUser(): Promise<void> {
    const isLast = this.waysIn.begin();
    try {
      const { success, user } = await this.alerts.busy(this.texts().alert_loading, () =>
        this.funcShoppingCart.getGuestUser(),
      );
      if (!isLast()) return;
      if (!success || !user) throw new Error('No guest');
      await this.guestData.setGuestUser(user);
    } catch {
      if (isLast()) await this.shopAlerts.tellFailure();
    }
  }

  /** A guest who buys on no longer waits to be signed in. */
  goOn(): void {
    if (this.isGuest()) this.waysIn.begin();
  }

  async leaveGuestMode(): Promise<void> {
    await harmless('Forgetting the guest', () => this.guestData.removeGuestUser());
  }
}
