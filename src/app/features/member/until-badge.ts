import { Component, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';

/** The last day of something. */
@Component({
  selector: 'app-until-badge',
  imports: [IonBadge],
  template: `
    <ion-badge mode="ios" class="badge-validDate" color="warning">
      {{ text() }}
      <b>{{ date() }}</b>
    </ion-badge>
  `,
  styles: `
    /* In some languages there is no room for both on a line. */
    b {
      display: inline-block;
    }
  `,
})
export class UntilBadge {
  readonly text = input.required<string>();
  readonly date = input<string | null>();
}
