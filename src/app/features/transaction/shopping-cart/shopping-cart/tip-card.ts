/*
 * Lets the buyer choose a tip from a list or enter an amount. Choices and selection both live in
 * the `CartTip` it is given; the card only passes on what was picked or typed, and the amount
 * field is there only while `iselectedTipOther()` holds.
 */
import { Component, input } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { uiTexts } from '@core/client/ui-texts';
import { ChoiceField } from '@ui/forms/choice-field';
import { FieldFrame } from '@ui/forms/field-frame';
import { CartTip } from '../cart-tip';

@Component({
  selector: 'app-tip-card',
  imports: [ChoiceField, FieldFrame, IonInput, IonListHeader],
  template: `
    <ion-list-header>{{ texts().ui_text_tip }}</ion-list-header>
    <app-choice-field
      [name]="texts().ui_text_give_tip"
      [choices]="tip().tipList()"
      [value]="tip().choice()"
      (chosen)="tip().updateTipList($event)"
    />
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

    ion-input {
      --highlight-height: 0;

      min-height: 48px;
    }
  `,
})
export class TipCard {
  /**
   * The amount field has no value bound to it, so it starts empty whenever it appears. Ionic
   * reports its content as text despite the number type: typing 5 passes on "5".
   */
  readonly tip = input.required<CartTip>();

  protected readonly texts = uiTexts({
    ui_text_tip: ['Tip', 'ui_texts_shopping_cart'],
    ui_text_give_tip: ['Give Tip', 'ui_texts_shopping_cart'],
    ui_text_custom_amount: ['Custom Amount', 'ui_texts_shopping_cart'],
  });
}
