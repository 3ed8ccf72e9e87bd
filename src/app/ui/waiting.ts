import { Component } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';

/** The large spinner in the middle of an otherwise empty screen. */
@Component({
  selector: 'app-waiting',
  imports: [IonSpinner],
  template: `
    <ion-spinner class="middle" color="primary" aria-label="Loading" />
  `,
  styles: `
    ion-spinner {
      width: 56px;
      height: 56px;
    }
  `,
})
export class Waiting {}
