import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { uiTexts } from '@core/client/ui-texts';
import { CartDelivery } from '../cart-delivery';
import { DeliveryCard } from './delivery-card';

/** Where the buyer comes for the goods. */
@Component({
  selector: 'app-pickup-section',
  imports: [DeliveryCard, IonButton],
  template: `
    <ion-button color="primary" expand="block" (click)="delivery.openPickupAddress()">
      {{ texts().button_choose_pickup_branch }}
    </ion-button>
    @if (delivery.branch(); as branch) {
      <app-delivery-card>
        <span class="zq-card-subtitle">{{ texts().ui_text_pickup_from }}</span>
        <p class="zq-card-content">
          <strong>{{ branch.branch_name }}</strong>
          <br />
          {{ branch.address }}
        </p>
      </app-delivery-card>
    }
  `,
  styles: `
    ion-button {
      margin: 0 16px 20px;
    }

    p {
      margin: 0;
    }
  `,
})
export class PickupSection {
  protected readonly delivery = inject(CartDelivery);
  protected readonly texts = uiTexts({
    button_choose_pickup_branch: ['Choose Pick-Up Branch', 'ui_texts_shopping_cart'],
    ui_text_pickup_from: ['Pick up from', 'ui_texts_shopping_cart'],
  });
}
