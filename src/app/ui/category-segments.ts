import { Component, input, output } from '@angular/core';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { uiTexts } from '@core/client/ui-texts';

/** Narrows a list to one of its categories, which lie side by side. */
@Component({
  selector: 'app-category-segments',
  imports: [IonLabel, IonSegment, IonSegmentButton],
  template: `
    <ion-segment
      mode="md"
      color="secondary"
      scrollable
      [value]="selected()"
      (ionChange)="selectedChange.emit('' + $event.detail.value)"
    >
      <ion-segment-button value="all">
        <ion-label class="zq-headerTxt bold">{{ texts().ui_text_all }}</ion-label>
      </ion-segment-button>
      @for (category of categories(); track category) {
        <ion-segment-button [value]="category">
          <ion-label class="zq-headerTxt bold">{{ category }}</ion-label>
        </ion-segment-button>
      }
    </ion-segment>
  `,
  styles: `
    ion-segment-button {
      letter-spacing: 0;
      text-transform: none;
    }
  `,
})
export class CategorySegments {
  readonly categories = input.required<string[]>();
  readonly selected = input<string>();
  readonly selectedChange = output<string>();

  protected readonly texts = uiTexts({ ui_text_all: ['All', 'ui_texts_products'] });
}
