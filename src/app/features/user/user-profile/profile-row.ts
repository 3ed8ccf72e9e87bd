import { Component, input } from '@angular/core';

/** A line of a card: what it is about, and what there is to know. */
@Component({
  selector: 'app-profile-row',
  template: `
    <span class="zq-content">{{ label() }}</span>
    <strong><ng-content /></strong>
  `,
  styles: `
    :host {
      display: flex;
      align-items: baseline;
      justify-content: space-between;
      gap: 16px;
      padding: 6px 0;
    }

    strong {
      min-width: 0;
      color: var(--zq-primary);
      overflow-wrap: anywhere;
      text-align: end;
    }
  `,
})
export class ProfileRow {
  readonly label = input.required<string>();
}
