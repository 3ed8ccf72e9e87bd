/*
 * Turns one gift into a card with the donor's name, the date, the amount and, if there is one, the
 * message. Name and amount are derived from the gift input, so a new gift renews both. The message
 * keeps its line breaks through the pre-line style.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { donorName, DonorGift } from '@core/campaigns/gifts';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { shortMoney, toAmount } from '@core/shop/prices';

/** Who has given how much, and what they had to say. */
@Component({
  selector: 'app-donor-card',
  imports: [IonCard],
  template: `
    <ion-card class="zq-card">
      <strong class="author">{{ name() }}</strong>
      <div class="zq-subtitle subtitle">{{ gift().created_at }}</div>
      <strong class="zq-title">{{ texts().ui_text_donate }} {{ amount() }}</strong>
      @if (gift().content) {
        <p class="zq-content">{{ gift().content }}</p>
      }
    </ion-card>
  `,
  styles: `
    ion-card {
      margin: var(--card-margin, 12px 16px);
      padding: 12px 16px;
      font-size: 0.9375rem;
      overflow-wrap: anywhere;
    }

    .author {
      color: var(--zq-primary);
    }

    p {
      margin: 4px 0 0;
      white-space: pre-line;
    }
  `,
})
export class DonorCard {
  readonly gift = input.required<DonorGift>();

  private readonly options = inject(DataOption);
  /**
   * The first text of each pair is the English wording. The template puts ui_text_donate before
   * the amount, and the other one goes to donorName.
   */
  protected readonly texts = uiTexts({
    ui_text_donate: ['Donate', 'ui_texts_donation'],
    ui_text_anonymous_donation: ['Anonymous', 'ui_texts_donation'],
  });
  /**
   * The anonymous wording is handed over with the gift, since the choice between it and a real
   * name is left to donorName.
   */
  protected readonly name = computed(() => donorName(this.gift(), this.texts().ui_text_anonymous_donation));
  /**
   * A gift may come without a transaction; toAmount then receives undefined instead of the line
   * throwing.
   */
  protected readonly amount = computed(() =>
    shortMoney(this.options.currency(), toAmount(this.gift().transaction?.total_price)),
  );
}
