/*
 * Takes a promo code and shows what came of it. The card keeps no state of its own: typing writes
 * into `voucher_code` of the `CartVoucher` it is given, and submitting the form calls
 * `checkVoucher()` on that same object. Its `wanted()` then opens the lower row, where `applied()`
 * fills in the message and the button calls `cancelVoucher()`.
 */
import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonInput } from '@ionic/angular/ion-input';
import { uiTexts } from '@core/client/ui-texts';
import { AppIcon } from '@ui/app-icon';
import { CartVoucher } from '../cart-voucher';

/**
 * `preventDefault()` keeps the browser from sending the form itself, which would reload the app.
 * The capitals in the field are only styling: typing "abc" shows "ABC" but stores "abc". A cleared
 * field may report null, which is stored as an empty string and disables the button.
 */
@Component({
  selector: 'app-promo-card',
  imports: [AppIcon, IonButton, IonCard, IonInput],
  template: `
    <ion-card class="zq-card">
      <form class="row" (submit)="$event.preventDefault(); voucher().checkVoucher()">
        <ion-input
          class="zq-card-input"
          name="voucher_code"
          autocomplete="off"
          autocapitalize="characters"
          [placeholder]="texts().ui_placeholder_input_promo_code"
          [attr.aria-label]="texts().ui_placeholder_input_promo_code"
          [value]="voucher().voucher_code()"
          (ionInput)="voucher().voucher_code.set($event.detail.value ?? '')"
        />
        <ion-button class="zq-button" type="submit" [disabled]="!voucher().voucher_code()">
          {{ texts().ui_text_use }}
        </ion-button>
      </form>
      @if (voucher().wanted()) {
        <div class="row">
          <span class="zq-content">
            @if (voucher().applied(); as applied) {
              Promo Code {{ applied.code }} Is Available
            }
          </span>
          <ion-button fill="clear" (click)="voucher().cancelVoucher()">
            <app-icon slot="start" code="close" />
            Cancel
          </ion-button>
        </div>
      }
    </ion-card>
  `,
  styles: `
    .row {
      display: flex;
      align-items: center;
      gap: 12px;
      padding: 8px 12px;

      > :first-child {
        flex: 1;
        min-width: 0;
      }
    }

    /* A phone zooms into fields with smaller letters. */
    ion-input {
      font-size: max(16px, 1rem);
    }

    ion-input.has-value {
      text-transform: uppercase;
    }

    /* The field keeps its place beside a long word. */
    ion-button {
      max-width: 50%;
      margin: 0;
    }
  `,
})
export class PromoCard {
  /**
   * A code that is wanted but not applied still shows the lower row, without the message, so it
   * can be cancelled in that state too.
   */
  readonly voucher = input.required<CartVoucher>();

  protected readonly texts = uiTexts({
    ui_placeholder_input_promo_code: ['Input Promo Code', 'ui_texts_shopping_cart'],
    ui_text_use: ['Use', 'ui_texts_shopping_cart'],
  });
}
