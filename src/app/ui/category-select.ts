/*
 * Offers the categories in a select, after a fixed entry with the value "all". Plain names and
 * value-label pairs are brought to one form before the template sees them. A change is only
 * emitted; the parent owns the selection and hands it back through selected.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { Choice } from '@core/forms/field';

/** Narrows a list to one of its categories. */
@Component({
  selector: 'app-category-select',
  imports: [IonItem, IonSelect, IonSelectOption],
  template: `
    <ion-item class="zq-header-select-item" lines="none">
      <ion-select
        class="zq-headerTxt"
        [label]="words().ui_text_category"
        [value]="selected()"
        [cancelText]="appData.alert_button_cancel()"
        [okText]="appData.alert_button_ok()"
        (ionChange)="selectedChange.emit($event.detail.value)"
      >
        <ion-select-option value="all">{{ words().ui_text_all }}</ion-select-option>
        @for (category of choices(); track category.value) {
          <ion-select-option [value]="category.value">{{ category.label }}</ion-select-option>
        }
      </ion-select>
    </ion-item>
  `,
})
export class CategorySelect {
  /** Their names, which may stand for something else. */
  readonly categories = input.required<(string | Choice)[]>();
  readonly selected = input<string>();
  /** In place of the client's own words */
  readonly texts = input<Record<'ui_text_all' | 'ui_text_category', string>>();
  /**
   * Carries the value of the choice, not its label, or "all" for no narrowing.
   */
  readonly selectedChange = output<string>();

  protected readonly appData = inject(AppData);
  private readonly clientTexts = uiTexts({
    ui_text_all: ['All', 'ui_texts_products'],
    ui_text_category: ['Category', 'ui_texts_products'],
  });
  /**
   * The parent's texts replace the client's as a whole and aren't merged with them, which is why
   * their type demands both keys.
   */
  protected readonly words = computed(() => this.texts() ?? this.clientTexts());
  /**
   * The name "Shoes" becomes { value: "Shoes", label: "Shoes" }, while a Choice passes through as
   * it is. The values should be unique, because the template tracks the options by them.
   */
  protected readonly choices = computed(() =>
    this.categories().map((one) => (typeof one === 'string' ? { value: one, label: one } : one)),
  );
}
