import { Component, input } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { AddressCard } from '@ui/address-card';
import { SubmitButton } from '@ui/forms/submit-button';
import { WindowFrame } from '@ui/window-frame';
import { AddressFormPage } from './address-form-page';
import { AddressSide } from './address-side';

/** How both windows look. */
@Component({
  selector: 'app-address-form',
  imports: [AddressCard, AddressSide, IonCheckbox, IonItemDivider, SubmitButton, WindowFrame],
  template: `
    @let texts = page().texts();
    <app-window-frame [title]="page().title()">
      <form novalidate (submit)="$event.preventDefault(); page().submit()">
        <!-- What is on its way can't be changed any more. -->
        <div [inert]="page().isSending()">
          <section [attr.aria-label]="texts.item_divider_fill_shipping">
            <ion-item-divider class="zq-page-itemDivider" sticky>
              {{ texts.item_divider_fill_shipping }}
            </ion-item-divider>
            <app-address-side [side]="page().shipping" [texts]="texts" [inOrder]="page().inOrder" />
          </section>
          <section [attr.aria-label]="texts.item_divider_fill_billing">
            <ion-item-divider class="zq-page-itemDivider" sticky>
              {{ texts.item_divider_fill_billing }}
            </ion-item-divider>
            <ion-checkbox
              labelPlacement="end"
              justify="start"
              [checked]="page().isSameWithShipping()"
              (ionChange)="page().detectChange($event)"
            >
              {{ texts.text_same_with_shipping }}
            </ion-checkbox>
            @if (page().isSameWithShipping()) {
              <app-address-card class="animate fadeIn slideInUp faster" [sides]="[page().summary()]" />
            } @else {
              <app-address-side [side]="page().billing" [texts]="texts" [inOrder]="page().inOrder" />
            }
          </section>
        </div>
        @if (page().sender()) {
          <app-submit-button
            [text]="page().buttonText()"
            [isComplete]="page().isComplete()"
            [isSending]="page().isSending()"
          />
        }
      </form>
    </app-window-frame>
  `,
  styles: `
    [inert] {
      opacity: 0.6;
    }
    app-address-side,
    app-address-card {
      display: block;
    }
    app-address-side {
      padding: 12px 16px 0;
    }
    ion-checkbox {
      display: block;
      padding: 12px 16px;
      --border-color: var(--zq-subtitle);
    }
    app-submit-button {
      display: block;
      margin: 16px;
    }
  `,
})
export class AddressForm {
  readonly page = input.required<AddressFormPage>();
}
