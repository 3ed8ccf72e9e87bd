import { Component, input } from '@angular/core';
import { FlatCard } from './flat-card';
import { StatusBadge } from './status-badge';

/** What an order comes to, and how it stands. What is put inside follows below. */
@Component({
  selector: 'app-sum-card',
  imports: [FlatCard, StatusBadge],
  template: `
    <app-flat-card>
      <ng-content select="[before]" />
      <h2 class="zq-title title-big">{{ title() }}</h2>
      <p class="zq-price title-big">{{ total() }}</p>
      <app-status-badge place="detail" [status]="status()" />
      <ng-content />
    </app-flat-card>
  `,
  styles: `
    :host {
      text-align: center;
    }

    h2,
    p {
      margin: 0 0 4px;
    }
  `,
})
export class SumCard {
  readonly title = input.required<string>();
  readonly total = input.required<string>();
  readonly status = input.required<string>();
}
