import { Component, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { uiTexts } from '@core/client/ui-texts';
import { ReceiptUpload } from '@core/files/receipt-upload';
import { OrderFooter, OrderStep } from '@core/orders/order';
import { AppIcon } from '../app-icon';

/** What a buyer can do next about the money of an order. Reading how is always possible. */
@Component({
  selector: 'app-order-footer',
  imports: [AppIcon, IonButton, IonToolbar],
  template: `
    <ion-toolbar class="zq-footerBg">
      @switch (kind()) {
        @case ('transfer') {
          <ion-button expand="block" color="primary" (click)="step.emit('explain')">
            {{ texts().button_text_how_to_pay }}
            <app-icon slot="end" code="help-circle" />
          </ion-button>
          @if (takesReceipt()) {
            <div>
              <ion-button
                expand="block"
                color="primary"
                [disabled]="disabled() || receipts.isBusy()"
                (click)="step.emit('camera')"
              >
                {{ texts().button_text_take_photo }}
                <app-icon slot="end" code="camera" />
              </ion-button>
              <ion-button
                expand="block"
                color="primary"
                [disabled]="disabled() || receipts.isBusy()"
                (click)="step.emit('photolibrary')"
              >
                {{ texts().button_text_choose_photo }}
                <app-icon slot="end" code="image" />
              </ion-button>
            </div>
          }
        }
        @case ('contribute') {
          <ion-button expand="block" color="primary" (click)="step.emit('explain')">
            {{ texts().button_text_how_to_contribute }}
            <app-icon slot="end" code="help-circle" />
          </ion-button>
        }
        @case ('pay') {
          <ion-button expand="block" color="primary" [disabled]="disabled()" (click)="step.emit('pay')">
            <app-icon slot="start" code="cash" />
            {{ texts().button_text_continue_payment }}
          </ion-button>
        }
        @case ('refund') {
          <ion-button expand="block" color="primary" [disabled]="disabled()" (click)="step.emit('refund')">
            <app-icon slot="start" code="cash" />
            Request Refund
          </ion-button>
        }
        @case ('refund requested') {
          <ion-button expand="block" color="primary" disabled>
            <app-icon slot="start" code="cash" />
            Refund Requested
          </ion-button>
        }
      }
    </ion-toolbar>
  `,
  styles: `
    ion-toolbar {
      --padding-start: 16px;
      --padding-end: 16px;
    }

    /* The kit makes buttons in toolbars small and bare, and the footer may have their own colour. */
    ion-button {
      --border-color: rgba(var(--ion-text-color-rgb), 0.35);
      --border-width: 1px;

      height: auto;
      margin: 4px 0;
      font-size: 1rem;
    }

    div {
      display: grid;
      grid-template-columns: 1fr 1fr;
      gap: 8px;
    }
  `,
})
export class OrderFooterBar {
  readonly kind = input.required<OrderFooter>();
  /** Whether a receipt can be sent from here, too. */
  readonly takesReceipt = input(true);
  /** While something is on its way */
  readonly disabled = input(false);
  readonly step = output<OrderStep>();

  protected readonly receipts = inject(ReceiptUpload);
  protected readonly texts = uiTexts({
    button_text_how_to_pay: ['How to Pay', 'ui_texts_transactions'],
    button_text_take_photo: ['Take Photo', 'ui_texts_transactions'],
    button_text_choose_photo: ['Choose Photo', 'ui_texts_transactions'],
    button_text_how_to_contribute: ['How to contribute', 'ui_texts_transactions'],
    button_text_continue_payment: ['Continue Payment', 'ui_texts_transactions'],
  });
}
