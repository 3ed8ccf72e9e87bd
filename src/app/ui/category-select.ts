import { Component, inject, input, output } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';

/** Narrows a list to one of its categories. */
@Component({
  selector: 'app-category-select',
  imports: [IonItem, IonSelect, IonSelectOption],
  template: `
    <ion-item class="zq-headerBg" lines="none">
      <ion-select
        class="zq-headerTxt"
        [label]="texts().ui_text_category"
        [value]="selected()"
        [cancelText]="appData.alert_button_cancel()"
        [okText]="appData.alert_button_ok()"
        (ionChange)="selectedChange.emit($event.detail.value)"
      >
        <ion-select-option value="all">{{ texts().ui_text_all }}</ion-select-option>
        @for (category of categories(); track category) {
          <ion-select-option [value]="category">{{ category }}</ion-select-option>
        }
      </ion-select>
    </ion-item>
  `,
})
export class CategorySelect {
  readonly categories = input.required<string[]>();
  readonly selected = input<string>();
  readonly selectedChange = output<string>();

  protected readonly appData = inject(AppData);
  protected readonly texts = uiTexts({
    ui_text_all: ['All', 'ui_texts_products'],
    ui_text_category: ['Category', 'ui_texts_products'],
  });
}
