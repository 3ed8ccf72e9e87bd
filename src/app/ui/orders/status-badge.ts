import { Component, computed, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { badgeColor } from '@core/orders/order';

/**
 * How an order stands, in the back-end's own word, or in what is put inside. One that nobody knows shows
 * nothing.
 */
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
        <ng-content>{{ status() }}</ng-content>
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
  /** By status, for what is no order */
  readonly colors = input<Record<string, string>>();

  protected readonly color = computed(() => {
    const [status, colors] = [this.status(), this.colors()];
    if (!colors) return badgeColor(status, this.place());
    return Object.hasOwn(colors, status) ? colors[status] : undefined;
  });
}
