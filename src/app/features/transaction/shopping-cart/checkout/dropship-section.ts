import { Component, computed, inject } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonInput } from '@ionic/angular/ion-input';
import { uiTexts } from '@core/client/ui-texts';
import { FieldFrame } from '@ui/forms/field-frame';
import { PhoneCodeSelect } from '@ui/forms/phone-code-select';
import { CartAddress } from '../cart-address';
import { CartDropship } from '../cart-dropship';

/** Lets the buyer name another sender. What is left empty holds nothing up. */
@Component({
  selector: 'app-dropship-section',
  imports: [FieldFrame, IonCheckbox, IonInput, PhoneCodeSelect],
  template: `
    <ion-checkbox
      labelPlacement="end"
      justify="start"
      [disabled]="isLocked()"
      [checked]="dropship.dropshipper() !== undefined"
      (ionChange)="dropship.detectDropship($event.detail.checked)"
    >
      {{ texts().ui_text_send_as_dropshipper }}
    </ion-checkbox>
    @if (dropship.dropshipper(); as dropshipper) {
      <app-field-frame required [name]="texts().ui_text_dropshipper_name">
        <ion-input
          clearInput
          [attr.aria-label]="texts().ui_text_dropshipper_name"
          [value]="dropshipper.name"
          (ionInput)="dropship.enter({ name: $event.detail.value ?? '' })"
        />
      </app-field-frame>
      <app-field-frame required [name]="texts().ui_text_dropshipper_phone_number">
        <app-phone-code-select
          [title]="texts().ui_text_select_phone_code"
          [value]="dropshipper.phone_code"
          (valueChange)="dropship.enter({ phone_code: $event })"
        />
        <ion-input
          clearInput
          type="tel"
          [attr.aria-label]="texts().ui_text_dropshipper_phone_number"
          [value]="dropshipper.phone_number"
          (ionInput)="dropship.enter({ phone_number: $event.detail.value ?? '' })"
        />
      </app-field-frame>
    }
  `,
  styles: `
    :host {
      display: block;
      padding: 4px 16px 0;
    }

    ion-checkbox {
      display: block;
      margin-bottom: 20px;
    }

    ion-input {
      --highlight-height: 0;

      min-height: 48px;
    }
  `,
})
export class DropshipSection {
  protected readonly dropship = inject(CartDropship);
  private readonly address = inject(CartAddress);
  protected readonly texts = uiTexts({
    ui_text_send_as_dropshipper: ['Send as Dropshipper', 'ui_texts_shopping_cart'],
    ui_text_dropshipper_name: ['Name', 'ui_texts_shopping_cart'],
    ui_text_dropshipper_phone_number: ['Phone Number', 'ui_texts_shopping_cart'],
    ui_text_select_phone_code: ['Select Phone Code', 'ui_texts_address_list'],
  });

  protected readonly isLocked = computed(() => this.address.isInUse() && !this.address.activeAddress());
}
