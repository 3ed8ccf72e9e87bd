import { Component, computed, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { DataOption } from '@core/client/data-option';
import { ProductProvider } from '@core/shop/product-provider';
import { UserData } from '@core/user/user-data';
import { AppIcon } from './app-icon';

/** The way to the cart, for a signed-in shopper who has something in it. */
@Component({
  selector: 'app-cart-button',
  imports: [AppIcon, IonBadge, IonButton, IonRouterLink, RouterLink],
  template: `
    @if (qty()) {
      <ion-button class="zq-headerTxt" routerLink="/shopping-cart" aria-label="Shopping cart">
        <app-icon slot="icon-only" code="cart" />
        <span class="badge-notification-toolbar-cart">
          <ion-badge class="zq-badge subcontent bold">{{ qty() }}</ion-badge>
        </span>
      </ion-button>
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
