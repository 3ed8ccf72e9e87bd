import { Component, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { uiTexts } from '@core/client/ui-texts';
import { AppIcon } from '@ui/app-icon';

/**
 * How the goods will travel. The price stands beside the time; what else the tag holds, below the caption:
 *
 *     <app-delivery-card time="2-4 days" caption="Delivered to"><app-delivery-price />Harbour</app-delivery-card>
 */
@Component({
  selector: 'app-delivery-card',
  imports: [AppIcon, IonCard],
  template: `
    <ion-card class="zq-card">
      <h3 class="zq-card-title bold">{{ texts().ui_text_delivery_summary }}</h3>
      @if (time()) {
        <div class="time zq-card-content bold">
          <app-icon code="timer" />
          <span>{{ time() }}</span>
          <ng-content select="app-delivery-price" />
        </div>
      }
      <p class="zq-card-subtitle">{{ caption() }}</p>
      <p class="zq-card-content"><ng-content /></p>
    </ion-card>
  `,
  styles: `
    ion-card {
      padding: 16px;
      overflow-wrap: anywhere;
    }

    h3,
    p {
      margin: 0;
    }

    h3 {
      font-size: 1rem;
    }

    .time {
      display: flex;
      align-items: center;
      gap: 6px;
      margin: 8px 0;
    }

    span {
      flex: 1;
    }
  `,
})
export class DeliveryCard {
  readonly time = input('');
  readonly caption = input.required<string>();

  protected readonly texts = uiTexts({
    ui_text_delivery_summary: ['Delivery Summary', 'ui_texts_shopping_cart'],
  });
}
