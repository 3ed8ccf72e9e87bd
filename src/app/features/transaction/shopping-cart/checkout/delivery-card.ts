import { Component } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { uiTexts } from '@core/client/ui-texts';

/** How the goods will reach the buyer. */
@Component({
  selector: 'app-delivery-card',
  imports: [IonCard],
  template: `
    <ion-card class="zq-card">
      <h3 class="zq-card-title bold">{{ texts().ui_text_delivery_summary }}</h3>
      <ng-content />
    </ion-card>
  `,
  styles: `
    ion-card {
      padding: 16px;
      overflow-wrap: anywhere;
    }

    h3 {
      margin: 0;
      font-size: 1rem;
    }
  `,
})
export class DeliveryCard {
  protected readonly texts = uiTexts({
    ui_text_delivery_summary: ['Delivery Summary', 'ui_texts_shopping_cart'],
  });
}
