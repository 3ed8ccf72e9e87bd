import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';

/** Hands in the form around it, and turns while that is under way. An icon may be put inside. */
@Component({
  selector: 'app-submit-button',
  imports: [IonButton, IonSpinner],
  template: `
    <ion-button
      class="zq-button"
      type="submit"
      expand="block"
      size="large"
      [disabled]="!isComplete() || isSending()"
    >
      @if (isSending()) {
        <ion-spinner aria-label="Loading" />
      } @else {
        {{ text() }}
        <ng-content />
      }
    </ion-button>
  `,
  styles: `
    ion-button {
      margin-inline: 0;
    }
  `,
})
export class SubmitButton {
  readonly text = input.required<string>();
  readonly isComplete = input(true);
  readonly isSending = input(false);
}
