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
    .row {
      display: flex;
      align-items: center;
      gap: 16px;
      padding: 4px 16px;
    }

    .sum {
      flex: 1;
      min-width: 0;
      overflow-wrap: anywhere;
    }

    /* The footer may have the button's own colour. */
    button {
      flex: 0 1 auto;
      min-width: 40%;
      box-shadow: inset 0 0 0 1px color-mix(in srgb, currentcolor 35%, transparent);
      font: inherit;
      font-weight: 700;
    }
  `,
})
export class BuyBar {
  readonly text = input.required<string>();
  readonly state = input<Button>('active');
  readonly buy = output();
}
