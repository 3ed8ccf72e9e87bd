import { Component, inject, signal } from '@angular/core';
import type { RangeCustomEvent } from '@ionic/angular';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonInput } from '@ionic/angular/ion-input';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonRange } from '@ionic/angular/ion-range';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Modals } from '@core/overlays/modals';
import { AppIcon } from '@ui/app-icon';

type RangeValue = RangeCustomEvent['detail']['value'];

/** A fixed form of wishes for a search of restaurants. Its choices go nowhere yet. */
@Component({
  selector: 'app-search-filter',
  imports: [
    AppIcon,
    IonButton,
    IonButtons,
    IonContent,
    IonHeader,
    IonInput,
    IonItem,
    IonLabel,
    IonList,
    IonRange,
    IonSelect,
    IonSelectOption,
    IonTitle,
    IonToolbar,
  ],
  templateUrl: './search-filter.page.html',
  styles: `
    ion-item {
      --padding-start: 0;
      --inner-padding-end: 0;
    }

    /* Room for the longest label, so that the slider keeps its size while it moves. */
    ion-range ion-label {
      min-width: 72px;
    }

    .zq-button {
      margin-top: 24px;
    }
  `,
})
export default class SearchFilterPage {
  private readonly modals = inject(Modals);

  protected readonly radiusmiles = signal<RangeValue>(1);
  protected readonly minmaxprice = signal({ lower: 10, upper: 500 });
  protected readonly choices = [
    {
      label: 'Organize by',
      multiple: false,
      options: [
        'Most Relevant',
        'Closest',
        'Low Price',
        'High Price',
        'Shorter delivery time',
        'Most rating',
      ],
    },
    {
      label: 'Dish Type',
      multiple: true,
      options: [
        'Health Food',
        'Veggie',
        'Pasta',
        'Barbecue',
        'Casual Dining',
        'Fine Dining',
        'Street Food',
        'Fast Food',
        'Pizza',
      ],
    },
    {
      label: 'Nationalities',
      multiple: true,
      options: [
        'German',
        'Japanese',
        'Korean',
        'Indian',
        'Arabian',
        'Italian',
        'Chinese',
        'Brazilian',
        'Thai',
      ],
    },
  ];

  protected changePrices(value: RangeValue): void {
    if (typeof value === 'object') this.minmaxprice.set(value);
  }

  protected closeModal(): Promise<void> {
    return this.modals.close();
  }
}
