/*
 * Draws the cart button with its badge and announces the cart page as soon as the button exists.
 * CartButton creates it only while the quantity isn't 0, so an empty cart announces nothing.
 */
import { Component, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { AppEvents } from '@core/client/app-events';
import { AppIcon } from './app-icon';

/** What a header shows of a cart that has something in it. */
@Component({
  selector: 'app-cart-link',
  imports: [AppIcon, IonBadge, IonButton, IonRouterLink, RouterLink],
  template: `
    <ion-button
      class="zq-headerTxt"
      routerLink="/shopping-cart"
      [attr.aria-label]="'Shopping cart: ' + qty()"
    >
      <app-icon slot="icon-only" code="cart" />
      <span class="badge-notification-toolbar-cart">
        <ion-badge class="zq-badge subcontent bold">{{ qty() }}</ion-badge>
      </span>
    </ion-button>
  `,
})
export class CartLink {
  readonly qty = input.required<number>();

  constructor() {
    // Runs once for each instance, so a cart that is emptied and filled again publishes it again.
    // The url names the same page as the routerLink in the template; change them together.
    inject(AppEvents).publish('page_expected', { url: 'shopping-cart' });
  }
}
