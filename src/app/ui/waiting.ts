import { Component, input } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';

/** The large spinner in the middle of an otherwise empty screen, perhaps with a word about what is coming. */
@Component({
  selector: 'app-waiting',
  imports: [IonSpinner],
  template: `
    <div class="middle">
      @if (text()) {
        <p class="zq-title">{{ text() }}</p>
      }
      <ion-spinner color="primary" aria-label="Loading" />
    </div>
  `,
  styles: `
    p {
      margin: 0 0 2em;
    }

    ion-spinner {
      width: 56px;
      height: 56px;
    }
  `,
})
export class Waiting {
  readonly text = input('');
}
