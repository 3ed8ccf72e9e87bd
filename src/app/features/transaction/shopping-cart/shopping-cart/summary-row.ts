import { Component, input } from '@angular/core';

/**
 * An amount of the order, below its lines: beside its name, or under it when there is no room. What is put inside
 * stands under the amount.
 */
@Component({
  selector: 'app-summary-row',
  template: `
    <span class="zq-content">{{ label() }}</span>
    <span class="zq-price">
      {{ value() }}
      <ng-content />
    </span>
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      justify-content: end;
      gap: 0 12px;
      padding: 5px 16px;
      text-align: end;
      font-variant-numeric: tabular-nums;
    }

    .zq-content {
      flex: 5 0 0;
      min-width: min-content;
    }

    .zq-price {
      flex: 7 0 0;
      min-width: min-content;
    }

    :host(.less) .zq-price,
    :host(.too-much) span {
      color: var(--zq-danger);
    }

    :host(.total) {
      font-size: 1.125rem;
      font-weight: 800;
    }
  `,
})
export class SummaryRow {
  readonly label = input.required<string>();
  readonly value = input.required<string>();
}
