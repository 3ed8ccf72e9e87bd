import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { IonRadio } from '@ionic/angular/ion-radio';
import { uiTexts } from '@core/client/ui-texts';
import { Choice } from '@core/forms/field';
import { RadioGroup } from '@ui/forms/radio-group';
import { CartAddress } from '../cart-address';
import { CartDestination, OpenStep } from '../cart-destination';
import { CartInquiries } from '../cart-inquiries';
import { CartRates, rateKey } from '../cart-rates';
import { courierTexts } from '../couriers/courier';
import { DeliveryPrice } from './delivery-price';
import { DeliveryQuestion } from './delivery-question';
import { RateCard } from './rate-card';

/** A courier's questions: where the goods go, and which of the rates the buyer takes. */
@Component({
  selector: 'app-courier-section',
  imports: [DeliveryPrice, DeliveryQuestion, IonButton, IonListHeader, IonRadio, RadioGroup, RateCard],
  templateUrl: './courier-section.html',
  styles: `
    .row {
      margin-inline: 16px;
    }

    ion-list-header {
      margin-bottom: 6px;
    }

    ion-button {
      margin: 0 16px 20px;
    }

    ion-radio-group {
      display: grid;
      gap: 16px;
      margin: 0 16px 20px;
    }

    p {
      margin-top: 0;
    }
  `,
})
export class CourierSection {
  protected readonly destination = inject(CartDestination);
  protected readonly rates = inject(CartRates);
  private readonly inquiries = inject(CartInquiries);
  private readonly address = inject(CartAddress);
  protected readonly rateKey = rateKey;
  protected readonly texts = uiTexts(courierTexts);

  protected readonly priceLine = computed(() => this.rates.courier()?.priceLine);
  /** With an address book the header stands further up. A summary brings its own. */
  protected readonly hasHeader = computed(
    () => !this.address.isInUse() && this.priceLine() !== 'ui_text_delivery_summary',
  );
  protected readonly origin = computed(() => this.rates.courier()?.origin?.(this.rates.shipment()));
  protected readonly words = computed(() => {
    const texts: Record<string, string> = this.texts();
    const usual = 'ui_text_delivery_pick_service';
    const [name, placeholder] = this.rates.courier()?.words?.(this.rates.shipment()) ?? [usual, usual];
    return { name: texts[name] ?? name, placeholder: texts[placeholder] ?? placeholder };
  });
  protected readonly choices = computed<Choice[]>(() =>
    (this.rates.rates() ?? []).map((rate) => ({ value: rateKey(rate), label: rate.label })),
  );
  protected readonly selected = computed(() => {
    const rate = this.rates.rate();
    return rate && rateKey(rate);
  });

  /** The same point once more asks again for a price that didn't come. */
  protected async pickOnMap(open: OpenStep): Promise<void> {
    if (await this.destination.pickOnMap(open)) this.retryPrice();
  }

  /** A price that is no choice has no field of its own to tap. */
  protected retry(): void {
    this.destination.inquiry.retry();
    if (this.rates.courier()?.choice === 'none') this.retryPrice();
  }

  /** A price may be missing because what it rests on is. */
  protected retryPrice(): void {
    if (this.rates.inquiry.isWanting()) this.inquiries.retry();
  }

  protected placesOf({ places = [] }: OpenStep): Choice[] {
    return places.map(({ id, name }) => ({ value: String(id), label: name }));
  }

  protected idOf({ picked }: OpenStep): string {
    return picked ? String(picked.id) : '';
  }
}
