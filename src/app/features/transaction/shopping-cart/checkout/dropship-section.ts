import { Component, computed, inject } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { uiTexts } from '@core/client/ui-texts';
import { FormView } from '@ui/forms/form-view';
import { CartAddress } from '../cart-address';
import { CartDropship } from '../cart-dropship';

/** Lets the buyer name another sender. */
@Component({
  selector: 'app-dropship-section',
  imports: [FormView, IonCheckbox],
  template: `
    <ion-checkbox
      labelPlacement="end"
      justify="start"
      [disabled]="isLocked()"
      [checked]="dropship.isDropship()"
      (ionChange)="dropship.detectDropship($event.detail.checked)"
    >
      {{ texts().ui_text_send_as_dropshipper }}
    </ion-checkbox>
    @if (dropship.isDropship()) {
      <app-form [form]="dropship.form" />
    }
  `,
  styles: `
    :host {
      display: block;
      padding: 4px 16px 0;
    }

    ion-checkbox {
      --border-color: var(--zq-subtitle);

      display: block;
      margin-bottom: 20px;
    }
  `,
})
export class DropshipSection {
  protected readonly dropship = inject(CartDropship);
  private readonly address = inject(CartAddress);
  protected readonly texts = uiTexts({
    ui_text_send_as_dropshipper: ['Send as Dropshipper', 'ui_texts_shopping_cart'],
  });

  protected readonly isLocked = computed(() => this.address.isInUse() && !this.address.activeAddress());
}
