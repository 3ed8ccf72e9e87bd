import { Component, computed, input } from '@angular/core';
import { toText } from '@core/data/json';
import { Id } from '@core/data/records';

/** Points that a member has got or given. */
export interface MemberTransaction {
  id: Id;
  /** Its number on paper */
  membership_transaction_uid: string;
  date_created?: string;
  /** The figure of the list, and that of the page about it alone */
  points?: number;
  user_points?: number;
  type?: string;
  status?: string;
  total_price?: number | string;
  history_text?: string;
}

const signs = new Map([
  ['PURCHASE', '+'],
  ['ADMIN_ADD', '+'],
  ['REDEEM', '-'],
  ['ADMIN_SUB', '-'],
]);

/** So many points more, or less. What nobody knows shows nothing. */
@Component({
  selector: 'app-points-figure',
  template: `
    @if (points() !== undefined && sign()) {
      <span [class]="sign() === '+' ? 'zq-card-success' : 'zq-card-danger'">
        {{ sign() }} {{ points() }} {{ word() }}
      </span>
    }
  `,
})
export class PointsFigure {
  readonly type = input<string>();
  readonly points = input(undefined, { transform: toText });
  readonly word = input('');

  protected readonly sign = computed(() => signs.get(this.type() ?? ''));
}
