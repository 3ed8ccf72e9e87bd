import { Component, computed, inject } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { DataOption } from '@core/client/data-option';
import { toAmount } from '@core/shop/prices';
import { AppIcon } from '@ui/app-icon';
import { CartAmounts } from '../cart-amounts';
import { CartLoyalty } from '../cart-loyalty';

/** What the buyer has with the loyalty programme, and whether it is enough. It informs, and holds nothing up. */
@Component({
  selector: 'app-loyalty-card',
  imports: [AppIcon, IonCard],
  template: `
    <ion-card class="zq-card">
      <span class="zq-card-content">{{ loyalty.texts().balance }}</span>
      <span class="zq-card-content">
        @if (loyalty.loyalty_connect() === 'NO') {
          {{ loyalty.texts().connect }}
        } @else if (loyalty.loyalty_connect() === 'YES' && loyalty.loyalty_balance() !== undefined) {
          {{ currency() }} {{ loyalty.loyalty_balance() }}
          <app-icon [code]="isEnough() ? 'checkmark-circle' : 'close-circle'" />
          @if (!isEnough()) {
            <p class="zq-dangerTxt">{{ loyalty.texts().warning }}</p>
          }
        }
      </span>
    </ion-card>
  `,
  styles: `
    ion-card {
      display: grid;
      grid-template-columns: 1fr 1fr;
      gap: 12px;
      padding: 16px;
    }

    span + span {
      text-align: end;
    }

    app-icon {
      vertical-align: -2px;
    }

    p {
      margin: 4px 0 0;
    }
  `,
})
export class LoyaltyCard {
  protected readonly loyalty = inject(CartLoyalty);
  private readonly amounts = inject(CartAmounts);
  private readonly options = inject(DataOption);

  protected readonly currency = this.options.currency;
  protected readonly isEnough = computed(
    () => toAmount(this.loyalty.loyalty_balance()) >= this.amounts.totals().total,
  );
}
