/*
 * Lays out whatever is put inside it next to a single button in a toolbar. The state decides on
 * the button: 'active' gives one that emits `buy`, any other truthy state a disabled one with the
 * same text, and a falsy state none at all. Nothing reaches a cart from here, since a click is
 * only passed on.
 */
import { Component, input, output } from '@angular/core';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Button } from '@core/shop/stock';

/** The foot of a page that sells: what it comes to, and the button that puts it into the cart. */
@Component({
  selector: 'app-buy-bar',
  imports: [IonToolbar],
  template: `
    <ion-toolbar class="zq-footer-toolbarBg">
      <div class="row">
        <div class="zq-footer-toolbarTxt sum"><ng-content /></div>
        @if (state() === 'active') {
          <button type="button" class="add-to-cart ion-activatable" (click)="buy.emit()">{{ text() }}</button>
        } @else if (state()) {
          <button type="button" class="add-to-cart-disable" disabled>{{ text() }}</button>
        }
      </div>
    </ion-toolbar>
  `,
  styles: `
    /* Large letters need a line for each. */
    .row {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      justify-content: flex-end;
      gap: 4px 16px;
      padding: 4px 16px;
    }

    .sum {
      flex: 1;
      overflow-wrap: break-word;
    }

    /* The footer may have the button's own colour. */
    button {
      flex: 0 1 auto;
      min-width: 40%;
      box-shadow: inset 0 0 0 1px rgba(var(--ion-text-color-rgb), 0.35);
      font: inherit;
      font-weight: 700;
    }
  `,
})
export class BuyBar {
  readonly text = input.required<string>();
  /**
   * A parent that binds a falsy value overrides this default, and the bar then has no button.
   */
  readonly state = input<Button>('active');
  readonly buy = output();
}
