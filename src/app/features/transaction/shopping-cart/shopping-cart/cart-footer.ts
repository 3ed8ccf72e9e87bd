/*
 * Draws the foot of the cart in one of two forms, depending on whether the buyer object has a
 * user. With one, it shows the total and a buy bar whose tap submits the order; without one, it
 * offers the login page and, if the client allows it, checkout as a guest. It keeps no state of
 * its own: the page hands in the buyer, the order and the amounts, and taps go straight to their
 * methods.
 */
import { Component, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { BuyBar } from '@ui/shop/buy-bar';
import { CartBuyer } from '../cart-buyer';
import { CartOrder } from '../cart-order';

/** What there is to pay and the button that orders; before that, the ways to become a buyer. */
@Component({
  selector: 'app-cart-footer',
  imports: [BuyBar, IonButton, IonRouterLink, IonToolbar, RouterLink],
  template: `
    @if (buyer().user()) {
      <app-buy-bar
        [text]="texts().button_text_checkout || texts().checkout_title"
        [state]="order().canSubmit() ? 'active' : 'muted'"
        (buy)="order().submitCart()"
      >
        @if (hasLeastAmount()) {
          <span class="subcontent">{{ texts().ui_text_minimal_transaction_value_note }}</span>
          <br />
        }
        <span class="subtitle">{{ texts().text_grand_total }}</span>
        <br />
        <span class="title">{{ total() }}</span>
      </app-buy-bar>
    } @else {
      <ion-toolbar class="zq-footer-toolbarBg">
        <div class="ways">
          @if (options.isOn('guest_checkout_enabled')) {
            <ion-button color="primary" [disabled]="isFree()" (click)="buyer().getGuestUser()">
              {{ texts().button_guest_checkout }}
            </ion-button>
          } @else {
            <strong class="zq-footerTxt">{{ texts().text_login_alert }}</strong>
          }
          <ion-button color="primary" routerLink="/login-1">{{ texts().text_login }}</ion-button>
        </div>
      </ion-toolbar>
    }
  `,
  styles: `
    .ways {
      display: flex;
      align-items: center;
      justify-content: flex-end;
      gap: 12px;
      padding: 4px 16px;
    }

    strong {
      flex: 1;
    }
  `,
})
export class CartFooter {
  /**
   * Asked for its user to choose between the two forms; the guest button calls getGuestUser on the
   * same object.
   */
  readonly buyer = input.required<CartBuyer>();
  /**
   * Its canSubmit sets the look of the buy bar, active or muted, and its submitCart answers the
   * bar's buy event.
   */
  readonly order = input.required<CartOrder>();
  /** As the summary shows it */
  readonly total = input.required<string>();
  /**
   * Disables the guest button only; the way to the login page stays open.
   */
  readonly isFree = input.required<boolean>();
  /** Whether the payment service takes the money from a least amount on only. */
  readonly hasLeastAmount = input.required<boolean>();

  /**
   * Read by the template: with guest_checkout_enabled off, a request to log in takes the place of
   * the guest button.
   */
  protected readonly options = inject(DataOption);
  /**
   * The default of button_text_checkout is empty on purpose of the template's fallback: as long as
   * it stays empty, the bar shows checkout_title instead.
   */
  protected readonly texts = uiTexts({
    checkout_title: ['Checkout', 'menu', 'button_text_checkout'],
    button_text_checkout: ['', 'ui_texts_products'],
    text_grand_total: ['Total', 'ui_texts_shopping_cart'],
    ui_text_minimal_transaction_value_note: [
      'Minimal transaction value is Rp 10,000',
      'ui_texts_shopping_cart',
    ],
    text_login_alert: ['Please login first before checkout', 'ui_texts_shopping_cart'],
    button_guest_checkout: ['Guest Checkout', 'ui_texts_shopping_cart'],
    text_login: ['Login', 'ui_texts_general'],
  });
}
