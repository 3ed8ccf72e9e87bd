import { Component, computed, inject } from '@angular/core';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { uiTexts } from '@core/client/ui-texts';
import { ChoiceField } from '@ui/forms/choice-field';
import { CartAddress } from '../cart-address';
import { CartLines } from '../cart-lines';
import { CartPayment } from '../cart-payment';
import { CartRates } from '../cart-rates';
import { DeliveryChoice } from '../delivery-choice';
import { AddressSection } from './address-section';
import { CourierSection } from './courier-section';
import { LoyaltyCard } from './loyalty-card';
import { PickupSection } from './pickup-section';

/** Where the order goes, how it is paid, and how it travels. With an address book, all begins with the address. */
@Component({
  selector: 'app-delivery-payment-section',
  imports: [AddressSection, ChoiceField, CourierSection, IonListHeader, LoyaltyCard, PickupSection],
  templateUrl: './delivery-payment-section.html',
  styles: `
    ion-list-header {
      margin-bottom: 6px;
    }

    ion-list-header span {
      margin-inline-start: 4px;
    }

    .notice {
      margin: 0 16px 20px;
      color: var(--zq-warning);
    }
  `,
})
export class DeliveryPaymentSection {
  protected readonly address = inject(CartAddress);
  protected readonly lines = inject(CartLines);
  protected readonly payment = inject(CartPayment);
  protected readonly rates = inject(CartRates);
  protected readonly service = inject(DeliveryChoice);
  protected readonly texts = uiTexts({
    title_text_your_address: ['Your Address', 'ui_texts_address_list'],
    ui_text_payment_type: ['Payment Type', 'ui_texts_transactions'],
    list_header_delivery: ['Delivery', 'ui_texts_shopping_cart'],
    ui_text_select_delivery: ['Select Delivery', 'ui_texts_shopping_cart'],
    text_deliver_no_active_address: ['Please select your address first', 'ui_texts_shopping_cart'],
    text_please_complete_shipping_address: ['Please fill the address completely', 'ui_texts_address_list'],
    ui_text_delivery_unavailable: [
      'Delivery unavailable please try again or use other option',
      'ui_texts_transactions',
    ],
  });

  protected readonly hasAddressBook = this.address.isInUse;
  /** Whoever pays on delivery has nothing to choose without an address book. */
  protected readonly isLocked = computed(
    () => !this.address.activeAddress() && (this.hasAddressBook() || this.service.isPaidOnDelivery()),
  );
}
