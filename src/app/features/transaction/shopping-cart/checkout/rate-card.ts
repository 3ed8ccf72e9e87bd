import { Component, computed, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { AppIcon } from '@ui/app-icon';
import { factTexts, Rate } from '../couriers/courier';
import { DeliveryCard } from './delivery-card';
import { DeliveryPrice } from './delivery-price';

/** What a courier says of the chosen rate. The first thing that it says stands beside the price. */
@Component({
  selector: 'app-rate-card',
  imports: [AppIcon, DeliveryCard, DeliveryPrice],
  template: `
    <app-delivery-card>
      <div class="facts">
        <app-delivery-price class="zq-card-content bold" [rate]="rate()" />
        @if (rate().time) {
          <span class="zq-card-content bold">
            <app-icon code="timer" />
            {{ rate().time }}
          </span>
        }
        @for (fact of facts(); track fact.caption) {
          <span class="zq-card-subtitle">
            {{ fact.caption }}
            <br />
            <span class="zq-card-content">{{ fact.text }}</span>
          </span>
        }
        @if (rate().note) {
          <span [class]="isNoteAlone() ? 'zq-card-content bold' : 'zq-card-subtitle'">{{ rate().note }}</span>
        }
      </div>
    </app-delivery-card>
  `,
  styles: `
    .facts {
      display: grid;
      grid-template-columns: 1fr auto;
      gap: 8px 12px;
      margin-top: 8px;
    }

    .facts > * {
      grid-column: 1 / -1;
    }

    .facts > app-delivery-price {
      grid-area: 1 / 2;
    }

    app-delivery-price + span {
      grid-area: 1 / 1;
    }

    app-icon {
      vertical-align: -2px;
    }
  `,
})
export class RateCard {
  readonly rate = input.required<Rate>();

  private readonly texts = uiTexts(factTexts);
  protected readonly isNoteAlone = computed(() => !this.rate().time && !this.rate().facts);
  protected readonly facts = computed(() =>
    Object.entries(this.rate().facts ?? {}).map(([key, text]) => ({
      caption: this.texts()[key as keyof typeof factTexts],
      text,
    })),
  );
}
