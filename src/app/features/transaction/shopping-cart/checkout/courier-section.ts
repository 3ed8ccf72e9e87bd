import { Component, computed, inject } from '@angular/core';
import { AddressOrigin } from '@core/client/address-origin';
import { uiTexts } from '@core/client/ui-texts';
import { Choice } from '@core/forms/field';
import { ChoiceField } from '@ui/forms/choice-field';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';
import { CartAddress } from '../cart-address';
import { CartDestination, OpenStep } from '../cart-destination';
import { CartRates } from '../cart-rates';
import { daysText } from '../couriers/courier';
import { DeliveryCard } from './delivery-card';
import { DeliveryPrice } from './delivery-price';

/** A courier's questions: where the goods go, and which of the rates the buyer takes. */
@Component({
  selector: 'app-courier-section',
  imports: [ChoiceField, DeliveryCard, DeliveryPrice, FieldFrame, SearchSelect],
  template: `
    @for (open of destination.openSteps(); track open.step.key) {
      <app-field-frame class="step" required [name]="destination.titleOf(open.step)">
        <app-search-select
          [title]="destination.titleOf(open.step)"
          [placeholder]="destination.titleOf(open.step)"
          [choices]="placesOf(open)"
          [value]="open.picked ? '' + open.picked.id : ''"
          (valueChange)="destination.pick(open, $event)"
          (click)="destination.retry()"
        />
      </app-field-frame>
    }
    @if (rates.canAsk()) {
      <app-choice-field
        required
        [name]="texts().ui_text_delivery_pick_service"
        [placeholder]="placeholder()"
        [disabled]="!rates.rates()?.length"
        [choices]="choices()"
        [value]="rates.selected()?.toString()"
        (chosen)="rates.selected.set(+$event)"
        (click)="rates.retry()"
      />
    }
    @if (rates.rate(); as rate) {
      <app-delivery-card [time]="days(rate)" [caption]="texts().ui_text_delivery_destination_area">
        <app-delivery-price [price]="rate.price" />
        {{ rate.area }}
      </app-delivery-card>
    }
  `,
  styles: `
    .step {
      margin-inline: 16px;
    }
  `,
})
export class CourierSection {
  protected readonly destination = inject(CartDestination);
  protected readonly rates = inject(CartRates);
  private readonly address = inject(CartAddress);
  private readonly origin = inject(AddressOrigin);
  protected readonly days = daysText;
  protected readonly texts = uiTexts({
    ui_text_delivery_pick_service: ['Delivery Service', 'ui_texts_shopping_cart'],
    text_rajaongkir_select_service: ['Select Service', 'ui_texts_shopping_cart'],
    ui_text_delivery_destination_area: ['Delivered to', 'ui_texts_shopping_cart'],
  });

  protected readonly placeholder = computed(() => {
    const { ui_text_delivery_pick_service, text_rajaongkir_select_service } = this.texts();
    return this.address.isInUse() && !this.origin.hasAreas()
      ? ui_text_delivery_pick_service
      : text_rajaongkir_select_service;
  });
  protected readonly choices = computed<Choice[]>(() =>
    (this.rates.rates() ?? []).map(({ label }, position) => ({ value: String(position), label })),
  );

  protected placesOf({ places = [] }: OpenStep): Choice[] {
    return places.map(({ id, name }) => ({ value: String(id), label: name }));
  }
}
