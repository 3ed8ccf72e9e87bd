/*
 * Frames whatever a parent places inside it as an Ionic card under a heading; the title is
 * required, so a template that omits it does not compile.
 */
import { Component, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';

/** One topic of the profile. */
@Component({
  selector: 'app-profile-card',
  imports: [IonCard],
  template: `
    <ion-card class="zq-card">
      <h2 class="zq-card-title">{{ title() }}</h2>
      <ng-content />
    </ion-card>
  `,
  styles: `
    ion-card {
      padding: 16px;
    }

    h2 {
      margin: 0 0 8px;
      font-size: 1.0625rem;
    }
  `,
})
export class ProfileCard {
  readonly title = input.required<string>();
}
