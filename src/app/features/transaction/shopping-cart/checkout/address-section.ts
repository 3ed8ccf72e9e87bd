import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { AddressOrigin } from '@core/client/address-origin';
import { uiTexts } from '@core/client/ui-texts';
import { AddressCard } from '@ui/address-card';
import { AppIcon } from '@ui/app-icon';
import { checkoutLines } from '../address-lines';
import { CartAddress } from '../cart-address';

/** Where the goods go and the bill, or the way to an address. */
@Component({
  selector: 'app-address-section',
  imports: [AddressCard, AppIcon, IonButton],
  template: `
    @if (sides(); as sides) {
      <app-address-card [sides]="sides">
        <div class="change">
          <ion-button fill="clear" (click)="address.pick()">
            {{ texts().text_change_address }}
            <app-icon slot="end" code="create" />
          </ion-button>
        </div>
      </app-address-card>
    } @else {
      <ion-button class="pick" fill="outline" expand="block" size="large" (click)="address.pick()">
        {{ texts().text_pick_address }}
        <app-icon slot="end" code="add" />
      </ion-button>
    }
  `,
  styles: `
    .change {
      text-align: end;
    }

    .pick {
      margin: 0 16px 20px;
    }
  `,
})
export class AddressSection {
  protected readonly address = inject(CartAddress);
  private readonly origin = inject(AddressOrigin);
  protected readonly texts = uiTexts({
    text_shipping_address: ['Shipping Address', 'ui_texts_address_list'],
    text_billing_address: ['Billing Address', 'ui_texts_address_list'],
    text_change_address: ['Change Address', 'ui_texts_address_list'],
    text_pick_address: ['Pick address', 'ui_texts_shopping_cart'],
  });

  protected readonly sides = computed(() => {
    const address = this.address.userAddress();
    return address && checkoutLines(address, this.origin.scheme(), this.texts());
  });
}
