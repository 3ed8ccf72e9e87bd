import { Component, computed, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { StatusBadge } from '@ui/orders/status-badge';
import { UntilBadge } from './until-badge';

/** A reward that a member has. */
export interface MemberItem {
  id: Id;
  name: string;
  image?: string;
  /** "DIGITAL" has a voucher; anything else is handed over at the till. */
  type?: string;
  /** "USED" once it has been handed over. The other words are the client's own. */
  status?: string;
  acquired_date?: string;
  expired_date?: string;
  description?: string;
  voucher?: unknown;
  voucher_code?: string;
}

/** How a member's reward stands, since when and until when; between the two, what is put inside. */
@Component({
  selector: 'app-held-reward',
  imports: [StatusBadge, UntilBadge],
  template: `
    @let shown = item();
    <h2 class="zq-page-title title">{{ shown.name }}</h2>
    <app-status-badge [status]="shown.status ?? ''" [colors]="colors()" />
    @if (shown.acquired_date) {
      <p class="zq-page-subtitle subtitle">
        {{ texts().ui_text_claimed_at }}
        <br />
        {{ shown.acquired_date }}
      </p>
    }
    <ng-content />
    <app-until-badge [text]="texts().text_membership_member_item_active_until" [date]="shown.expired_date" />
  `,
  styles: `
    h2,
    p {
      margin: 0 0 6px;
    }

    p {
      margin-top: 6px;
    }
  `,
})
export class HeldReward {
  readonly item = input.required<MemberItem>();

  /** The words are the client's own. */
  protected readonly colors = computed(() => ({ [this.item().status ?? '']: 'success' }));
  protected readonly texts = uiTexts({
    ui_text_claimed_at: ['Claimed at', 'ui_texts_membership_member_items'],
    text_membership_member_item_active_until: ['Active until', 'ui_texts_membership_member_items'],
  });
}
