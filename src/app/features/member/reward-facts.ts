import { Component, computed, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { toNumber } from '@core/data/json';
import { Id } from '@core/data/records';
import { AppIcon } from '@ui/app-icon';
import { UntilBadge } from './until-badge';

/** What members can have for their points. */
export interface MembershipProduct {
  id: Id;
  name: string;
  image?: string;
  /** In points */
  price: number;
  /** Below 0, nobody counts. */
  quantity?: number;
  end_date?: string;
  product_expiry_time_hrs?: number | null;
  description?: string;
  tutorial?: string;
  terms_conditions?: string;
}

/** What a reward is called and costs, how many are left, and until when. */
@Component({
  selector: 'app-reward-facts',
  imports: [AppIcon, UntilBadge],
  template: `
    @let shown = reward();
    <h2 class="zq-page-title title">{{ shown.name }}</h2>
    <p class="zq-page-price">
      <app-icon code="star" />
      {{ shown.price }} {{ texts().text_membership_menu_points }}
    </p>
    @let stock = left();
    @if (stock !== undefined && stock >= 0) {
      <p [class]="stock > 0 ? 'zq-card-success' : 'zq-card-danger'">
        {{ texts().text_membership_products_only }} {{ stock }}
        {{ texts().text_membership_products_left }}
      </p>
    }
    @if (shown.end_date) {
      <app-until-badge [text]="texts().text_membership_products_valid_until" [date]="shown.end_date" />
    }
  `,
  styles: `
    :host {
      display: block;
      text-align: center;
    }

    h2,
    p {
      margin: 4px 0;
    }

    app-icon {
      vertical-align: -2px;
    }
  `,
})
export class RewardFacts {
  readonly reward = input.required<MembershipProduct>();
  protected readonly left = computed(() => toNumber(this.reward().quantity));

  protected readonly texts = uiTexts({
    text_membership_menu_points: ['Points', 'ui_texts_membership_menu'],
    text_membership_products_only: ['Only', 'ui_texts_membership_products'],
    text_membership_products_left: ['Lefts', 'ui_texts_membership_products'],
    text_membership_products_valid_until: ['Valid Until ', 'ui_texts_membership_products'],
  });
}
