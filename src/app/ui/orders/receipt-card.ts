import { Component, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { uiTexts } from '@core/client/ui-texts';
import { ReceiptUpload } from '@core/files/receipt-upload';
import { AppIcon } from '../app-icon';
import { FallbackPicture } from '../fallback-picture';
import { FlatCard } from './flat-card';

/** The picture of a transfer receipt, and the ways to send one. */
@Component({
  selector: 'app-receipt-card',
  imports: [AppIcon, FallbackPicture, FlatCard, IonButton, IonProgressBar],
  template: `
    <app-flat-card [title]="texts().subtitle_text_transaction_receipt">
      @let part = progress();
      @if (part !== undefined) {
        <ion-progress-bar color="secondary" [value]="part" [attr.aria-label]="texts().ui_text_uploading" />
        <p class="zq-content">{{ texts().ui_text_uploading }} {{ percent(part) }}%</p>
      }
      @if (receipt()) {
        <img [appPicture]="receipt()" [alt]="texts().subtitle_text_transaction_receipt" />
      }
      <ion-button
        expand="block"
        color="primary"
        [disabled]="disabled() || receipts.isBusy()"
        (click)="send.emit('camera')"
      >
        {{ texts().button_text_take_photo }}
        <app-icon slot="end" code="camera" />
      </ion-button>
      <ion-button
        expand="block"
        color="primary"
        [disabled]="disabled() || receipts.isBusy()"
        (click)="send.emit('photolibrary')"
      >
        {{ texts().button_text_choose_photo }}
        <app-icon slot="end" code="image" />
      </ion-button>
    </app-flat-card>
  `,
  styles: `
    img {
      display: block;
      width: 100%;
      margin-bottom: 8px;
      border-radius: 8px;
    }

    p {
      margin: 4px 0 8px;
      font-size: 0.875rem;
    }
  `,
})
export class ReceiptCard {
  /** The address of the picture that was sent last */
  readonly receipt = input<string | null>();
  /** The part of a new one that has arrived, from 0 to 1 */
  readonly progress = input<number>();
  readonly disabled = input(false);
  readonly send = output<'camera' | 'photolibrary'>();

  protected readonly receipts = inject(ReceiptUpload);
  protected readonly texts = uiTexts({
    subtitle_text_transaction_receipt: ['Transaction Receipt', 'ui_texts_transactions'],
    button_text_take_photo: ['Take Photo', 'ui_texts_transactions'],
    button_text_choose_photo: ['Choose Photo', 'ui_texts_transactions'],
    ui_text_uploading: ['Uploading...', 'ui_texts_transactions'],
  });

  protected percent(part: number): number {
    return Math.floor(100 * part);
  }
}
