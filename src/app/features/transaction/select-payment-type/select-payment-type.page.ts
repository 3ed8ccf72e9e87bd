import { Component } from '@angular/core';
import { WindowFrame } from '@ui/window-frame';

/** Only a title so far. */
@Component({
  selector: 'app-select-payment-type',
  imports: [WindowFrame],
  template: `
    <app-window-frame title="Payment Type" />
  `,
})
export default class SelectPaymentTypePage {}
