/*
 * Prints fixed payment instructions as paragraphs inside the flight frame, with nothing loaded and
 * no state.
 */
import { Component } from '@angular/core';
import { FlightFrame } from '../flight-frame';

/** How a flight is paid by transfer. */
@Component({
  selector: 'app-airline-how-to-payment',
  imports: [FlightFrame],
  template: `
    <app-flight-frame title="Daftar Metode Pembayaran" color="primary">
      @for (text of texts; track text) {
        <p class="zq-content">{{ text }}</p>
      }
    </app-flight-frame>
  `,
  styles: `
    p {
      margin: 16px;
    }
  `,
})
export default class AirlineHowToPaymentPage {
  /**
   * The template tracks a paragraph by its own text, so the entries have to differ from one
   * another. The step numbers are part of the texts: a step put in between means renumbering those
   * after it.
   */
  protected readonly texts = [
    'Cara Pembayaran',
    '1. Please transfer the required amoount from an ATM or mobile banking to one of the accounts below.',
    '2. Tap "Take Photo" to take the picture of receipt with your phone camera, or "Choose Photo" to take the picture from gallery.',
    '3. The picture will be uploaded, the our admin will process yur transaction*.',
    '* Please note tht invalid transaction receipt will be ignored.',
  ];
}
