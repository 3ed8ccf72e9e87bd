import { Component, input, linkedSignal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRadio } from '@ionic/angular/ion-radio';
import { toText } from '@core/data/json';
import { Id } from '@core/data/records';
import { windowCloser } from '@core/overlays/window-closer';
import { FooterButton } from '@ui/footer-button';
import { RadioGroup } from '@ui/forms/radio-group';
import { WindowHeader } from '@ui/window-header';
import { vendorFilter } from '../vendor-filter';

/** Chooses a category of products. Hands back its id and name when the user confirms. */
@Component({
  selector: 'app-vendor-category-list',
  imports: [FooterButton, IonContent, IonFooter, IonItem, IonRadio, RadioGroup, WindowHeader],
  template: `
    <app-window-header />
    <ion-content class="zq-page">
      <ion-radio-group
        class="zq-page-list"
        aria-label="Category"
        [value]="chosen()"
        (ionChange)="chosen.set($event.detail.value)"
      >
        @for (category of categories(); track category.id) {
          <ion-item class="zq-page-item">
            <ion-radio mode="md" [value]="'' + category.id">{{ category.name }}</ion-radio>
          </ion-item>
        }
      </ion-radio-group>
    </ion-content>
    <ion-footer class="zq-footerBg">
      <app-footer-button text="Confirm Category" (pressed)="confirmCategory()" />
    </ion-footer>
  `,
  host: { class: 'ion-page' },
})
export default class VendorCategoryListPage {
  /** The category that was chosen before */
  readonly selectedCategory = input<Id>();

  private readonly close = windowCloser();
  protected readonly categories = vendorFilter('category', 'vendor-category-list').entries;
  protected readonly chosen = linkedSignal(() => toText(this.selectedCategory()));

  protected confirmCategory(): Promise<boolean> {
    const chosen = this.categories().find(({ id }) => String(id) === this.chosen());
    return this.close({ category: chosen?.id ?? this.chosen(), name: chosen?.name });
  }
}
