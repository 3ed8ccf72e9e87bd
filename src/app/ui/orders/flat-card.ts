import { Component, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';

/** A part of an order: its title, and what is put inside. */
@Component({
  selector: 'app-flat-card',
  imports: [IonCard],
  template: `
    <ion-card class="zq-itemBase card-noShadow card-square margin-bottom-medium">
      @if (title()) {
        <h2 class="zq-title title">{{ title() }}</h2>
      }
      <ng-content />
    </ion-card>
  `,
  styles: `
    ion-card {
      margin: 0 0 12px;
      padding: 16px;
    }

    h2 {
      margin: 0 0 8px;
    }
  `,
})
export class FlatCard {
  readonly title = input('');
}
