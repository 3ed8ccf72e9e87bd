import { Component, computed, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { badgeColor } from '@core/orders/order';

/** How an order stands, in the back-end's own word. One that nobody knows shows nothing. */
@Component({
  selector: 'app-status-badge',
  imports: [IonBadge],
  template: `
    @if (color(); as color) {
      <ion-badge
        mode="ios"
        class="badge-status"
        [class.zq-badge]="place() === 'detail' && status() === 'Challenge'"
        [color]="color"
      >
        {{ status() }}
      </ion-badge>
    }
  `,
  styles: `
    /* Digital products have theirs in small letters. */
    ion-badge {
      text-transform: capitalize;
    }
  `,
})
export class StatusBadge {
  readonly status = input.required<string>();
  readonly place = input<'list' | 'detail'>('list');
  /** For words that are the client's own */
  readonly always = input<string>();

  protected readonly color = computed(
    () => this.status() && (this.always() ?? badgeColor(this.status(), this.place())),
  );
}
