import { Component, inject, input } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonItem } from '@ionic/angular/ion-item';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { CartTip } from '../cart-tip';

@Component({
  selector: 'app-tip-card',
  imports: [IonInput, IonItem, IonListHeader, IonSelect, IonSelectOption],
  template: `
    <ion-list-header>{{ texts().ui_text_tip }}</ion-list-header>
    <ion-item class="zq-input-item">
      <ion-select
        labelPlacement="stacked"
        [label]="texts().ui_text_give_tip"
        [value]="tip().choice()"
        [interfaceOptions]="{ cssClass: 'zq-alertBg' }"
        [cancelText]="appData.alert_button_cancel()"
        [okText]="appData.alert_button_ok()"
        (ionChange)="tip().updateTipList($event.detail.value)"
      >
        @for (choice of tip().tipList(); track choice.value) {
          <ion-select-option [value]="choice.value">{{ choice.text }}</ion-select-option>
        }
      </ion-select>
    </ion-item>
    @if (tip().iselectedTipOther()) {
      <ion-item class="zq-input-item">
        <ion-input
          type="number"
          inputmode="decimal"
          min="0"
          placeholder="0"
          [attr.aria-label]="texts().ui_text_custom_amount"
          (ionInput)="tip().updateTipOther($event.detail.value)"
        />
      </ion-item>
    }
  `,
})
export class TipCard {
  readonly tip = input.required<CartTip>();

  protected readonly appData = inject(AppData);
  protected readonly texts = uiTexts({
    ui_text_tip: ['Tip', 'ui_texts_shopping_cart'],
    ui_text_give_tip: ['Give Tip', 'ui_texts_shopping_cart'],
    ui_text_custom_amount: ['Custom Amount', 'ui_texts_shopping_cart'],
  });
}
