import { Component, input, output } from '@angular/core';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';

/** Choices that lie side by side, in a header's toolbar or above the part of a page that they change. */
@Component({
  selector: 'app-segments',
  imports: [IonLabel, IonSegment, IonSegmentButton],
  template: `
    <ion-segment
      mode="md"
      color="secondary"
      scrollable
      [value]="selected()"
      (ionChange)="selectedChange.emit('' + $event.detail.value)"
    >
      @for (choice of choices(); track choice[0]) {
        <ion-segment-button [value]="choice[0]">
          <ion-label class="bold" [class]="place() === 'page' ? 'zq-title' : 'zq-headerTxt'">
            {{ choice[1] }}
          </ion-label>
        </ion-segment-button>
      }
    </ion-segment>
  `,
  styles: `
    :host,
    ion-segment {
      display: grid;
      width: 100%;
    }

    ion-segment-button {
      border: 0;
      letter-spacing: 0;
      text-transform: none;
    }
  `,
})
export class Segments {
  /** What each stands for, and what it says. */
  readonly choices = input.required<[value: string, text: string][]>();
  readonly place = input<'header' | 'page'>('header');
  readonly selected = input<string>();
  readonly selectedChange = output<string>();
}
