/*
 * Shows who handed over the goods and who received them, or lets the buyer fill that in. The names
 * come in as an input, and `isConfirmed` decides between the finished rows and the form behind the
 * toggle. Confirming only emits what was typed: the card itself doesn't switch over until the
 * parent passes in new names.
 */
import { Component, computed, input, output, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { DeliveryNames } from '@core/orders/order';
import { TextField } from '@ui/forms/text-field';
import { FactRows } from '@ui/orders/fact-rows';
import { FlatCard } from '@ui/orders/flat-card';
import { OrderTexts } from './order-texts';

/** Who gave the goods to whom. Until somebody has said so, the buyer can. */
@Component({
  selector: 'app-delivery-status',
  imports: [FactRows, FlatCard, IonButton, IonToggle, TextField],
  template: `
    <app-flat-card [title]="title()">
      @if (isPickup()) {
        <p class="zq-subtitle">
          <em>{{ texts().ui_text_filled_by_merchant }}</em>
        </p>
      }
      @if (isConfirmed()) {
        <app-fact-rows [rows]="rows()" />
      } @else {
        <ion-toggle class="zq-toggle" [checked]="isOpen()" (ionChange)="isOpen.set($event.detail.checked)">
          {{ texts().button_text_confirm_delivery }}
        </ion-toggle>
        @if (isOpen()) {
          <app-text-field
            [name]="texts().ui_text_sent_by"
            [placeholder]="texts().ui_placeholder_text_sent_by"
            [(value)]="sentBy"
          />
          <app-text-field
            [name]="texts().ui_text_received_by"
            [placeholder]="texts().ui_placeholder_text_received_by"
            [(value)]="receivedBy"
          />
          <ion-button
            expand="block"
            color="primary"
            [disabled]="disabled() || !sentBy() || !receivedBy()"
            (click)="confirm()"
          >
            {{ texts().button_text_confirm_delivery }}
          </ion-button>
        }
      }
    </app-flat-card>
  `,
  styles: `
    p {
      margin: -6px 0 8px;
      font-size: 0.875rem;
    }

    ion-toggle {
      width: 100%;
      margin-bottom: 8px;
    }
  `,
})
export class DeliveryStatus {
  readonly names = input.required<DeliveryNames>();
  readonly isPickup = input(false);
  readonly texts = input.required<OrderTexts>();
  /**
   * Blocks the button on top of the card's own condition that both names are filled in.
   */
  readonly disabled = input(false);
  readonly confirmed = output<DeliveryNames>();

  /**
   * Turning the toggle off removes the fields but not their content. `sentBy` and `receivedBy`
   * live here, so the text is back when it is turned on again.
   */
  protected readonly isOpen = signal(false);
  protected readonly sentBy = signal('');
  protected readonly receivedBy = signal('');

  /**
   * One name is enough. With a sender but no receiver the form is gone, and the receiver's row is
   * shown with an empty value.
   */
  protected readonly isConfirmed = computed(() =>
    Boolean(this.names().delivery_sent_by || this.names().delivery_received_by),
  );
  /**
   * The completed text is added after a colon once a name is known; before that the title stands
   * alone.
   */
  protected readonly title = computed(() => {
    const { subtitle_text_delivery_status: title, subtitle_text_delivery_status_completed } = this.texts();
    return this.isConfirmed() ? `${title}: ${subtitle_text_delivery_status_completed}` : title;
  });
  protected readonly rows = computed(() => [
    { label: this.texts().ui_text_sent_by, value: this.names().delivery_sent_by ?? '' },
    { label: this.texts().ui_text_received_by, value: this.names().delivery_received_by ?? '' },
  ]);

  /**
   * Reached from a button that is disabled while either name is empty, so both are filled in when
   * this emits. The form isn't cleared or closed here.
   */
  protected confirm(): void {
    this.confirmed.emit({ delivery_sent_by: this.sentBy(), delivery_received_by: this.receivedBy() });
  }
}
