import { Component, inject, input } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { FieldFrame } from '@ui/forms/field-frame';
import { CartTip } from '../cart-tip';

@Component({
  selector: 'app-tip-card',
  imports: [FieldFrame, IonInput, IonListHeader, IonSelect, IonSelectOption],
  template: `
    <ion-list-header>{{ texts().ui_text_tip }}</ion-list-header>
    <app-field-frame [name]="texts().ui_text_give_tip">
      <ion-select
        toggleIcon="svg/chevron-down.svg"
        [attr.aria-label]="texts().ui_text_give_tip"
        [interfaceOptions]="{ header: texts().ui_text_give_tip }"
        [value]="tip().choice()"
        [cancelText]="appData.alert_button_cancel()"
        [okText]="appData.alert_button_ok()"
        (ionChange)="tip().updateTipList($event.detail.value)"
      >
        @for (choice of tip().tipList(); track choice.value) {
          <ion-select-option [value]="choice.value">{{ choice.text }}</ion-select-option>
        }
      </ion-select>
    </app-field-frame>
    @if (tip().iselectedTipOther()) {
      <app-field-frame>
        <ion-input
          type="number"
          inputmode="decimal"
          min="0"
          placeholder="0"
          [attr.aria-label]="texts().ui_text_custom_amount"
          (ionInput)="tip().updateTipOther($event.detail.value)"
        />
      </app-field-frame>
    }
  `,
  styles: `
    ion-list-header {
      margin-bottom: 6px;
    }

    app-field-frame {
      margin-inline: 16px;
    }

    ion-input,
    ion-select {
      --highlight-height: 0;

      min-height: 48px;
    }

    ion-select::part(container) {
      flex: 1;
    }

    ion-select::part(icon) {
      width: 18px;
      height: 18px;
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
