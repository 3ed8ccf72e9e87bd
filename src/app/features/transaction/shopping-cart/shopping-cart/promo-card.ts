import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { uiTexts } from '@core/client/ui-texts';
import { AppIcon } from '@ui/app-icon';
import { CartVoucher } from '../cart-voucher';

@Component({
  selector: 'app-promo-card',
  imports: [AppIcon, IonButton, IonCard],
  template: `
    <ion-card class="zq-card">
      <form class="row" (submit)="$event.preventDefault(); voucher().checkVoucher()">
        <input
          class="zq-card-input"
          name="voucher_code"
          type="text"
          autocomplete="off"
          autocapitalize="characters"
          [placeholder]="texts().ui_placeholder_input_promo_code"
          [attr.aria-label]="texts().ui_placeholder_input_promo_code"
          [value]="voucher().voucher_code()"
          (input)="type($event)"
        />
        <ion-button class="zq-button" type="submit" [disabled]="!voucher().voucher_code()">
          {{ texts().ui_text_use }}
        </ion-button>
      </form>
      @if (voucher().applied(); as applied) {
        <div class="row">
          <span class="zq-content">Promo Code {{ applied.code }} Is Available</span>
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

    input {
      min-height: 44px;
      padding: 0 12px;
      border: 0;
      border-radius: 10px;
      background: var(--ion-color-input_background);
      color: var(--zq-input_text-on-input_background);
      font: inherit;
    }

    input:not(:placeholder-shown) {
      text-transform: uppercase;
    }

    ion-button {
      margin: 0;
    }
  `,
})
export class PromoCard {
  readonly voucher = input.required<CartVoucher>();

  protected readonly texts = uiTexts({
    ui_placeholder_input_promo_code: ['Input Promo Code', 'ui_texts_shopping_cart'],
    ui_text_use: ['Use', 'ui_texts_shopping_cart'],
  });

  protected type({ target }: Event): void {
    this.voucher().voucher_code.set((target as HTMLInputElement).value);
  }
}
