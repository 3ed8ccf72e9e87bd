import { Component, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';

/** One side of an address, in words. Empty ones take no room. */
export interface AddressLines {
  /** What the address is for. */
  heading?: string;
  /** What its owner calls it. */
  name?: string;
  recipient?: string;
  contact?: string;
  /** Where it is. */
  lines: string[];
}

/**
 * An address, side by side. What the tag holds stands below:
 *
 *     <app-address-card [sides]="[shipping(), billing()]"><ion-button /></app-address-card>
 */
@Component({
  selector: 'app-address-card',
  imports: [IonCard],
  template: `
    <ion-card class="zq-card no-shadow">
      @for (side of sides(); track $index) {
        <section>
          @if (side.heading) {
            <h3 class="zq-subtitle subtitle bold">{{ side.heading }}</h3>
          }
          <p class="zq-title bold">{{ side.name }}</p>
          <p class="zq-content">{{ side.recipient }}</p>
          <p class="zq-subtitle">{{ side.contact }}</p>
          @for (line of side.lines; track $index) {
            <p class="zq-content">{{ line }}</p>
          }
        </section>
      }
      <ng-content />
    </ion-card>
  `,
  styles: `
    section {
      padding: 16px;
      overflow-wrap: anywhere;
    }
    section + section {
      border-top: 1px solid var(--ion-color-divider);
    }
    h3 {
      margin: 0 0 6px;
    }
    p {
      margin: 0;
      font-size: 0.875rem;
    }
    .zq-title {
      font-size: 1rem;
    }
  `,
})
export class AddressCard {
  readonly sides = input.required<AddressLines[]>();
}
