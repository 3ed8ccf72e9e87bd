/*
 * Offers the sort orders in a select and reports the choice; the sorting itself is left to whoever
 * listens. The order comes in by `order` and goes out by `orderChange`. After the first render the
 * box looks for the ion-content around it and follows its scroll events, which switch the host's
 * class `away` on and off until the component is destroyed.
 */
import {
  afterNextRender,
  booleanAttribute,
  Component,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  signal,
} from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { AppIcon } from '../app-icon';

/** How a list is sorted. It floats over the list, and is out of the way while that is scrolled. */
@Component({
  selector: 'app-sort-box',
  imports: [AppIcon, IonSelect, IonSelectOption, IonSkeletonText],
  template: `
    @if (waiting()) {
      <ion-skeleton-text class="zq-skeleton" animated />
    } @else {
      <app-icon code="funnel" />
      <ion-select
        interface="popover"
        labelPlacement="stacked"
        [label]="texts().ui_text_order_by"
        [value]="order()"
        [cancelText]="appData.alert_button_cancel()"
        [okText]="appData.alert_button_ok()"
        (ionChange)="orderChange.emit($event.detail.value)"
      >
        <ion-select-option value="featured">{{ texts().ui_text_order_by_featured }}</ion-select-option>
        <ion-select-option value="recent">{{ texts().ui_text_order_by_recent }}</ion-select-option>
        <ion-select-option value="title">{{ texts().ui_text_order_by_title }}</ion-select-option>
        <ion-select-option value="popular">{{ texts().ui_text_order_by_popular }}</ion-select-option>
        <ion-select-option value="price_asc">{{ texts().ui_text_order_by_price_asc }}</ion-select-option>
        <ion-select-option value="price_desc">{{ texts().ui_text_order_by_price_desc }}</ion-select-option>
        <ion-select-option value="discount">{{ texts().ui_text_order_by_discount }}</ion-select-option>
      </ion-select>
    }
  `,
  host: { slot: 'fixed', class: 'zq-headerBg', '[class.away]': 'isScrolling()' },
  styleUrl: './sort-box.scss',
})
export class SortBox {
  /**
   * Has to equal one of the option values in the template, such as 'price_asc', for the select to
   * show it as chosen.
   */
  readonly order = input<string>();
  readonly waiting = input(false, { transform: booleanAttribute });
  readonly orderChange = output<string>();

  protected readonly appData = inject(AppData);
  protected readonly texts = uiTexts({
    ui_text_order_by: ['Order By', 'ui_texts_products'],
    ui_text_order_by_featured: ['Featured', 'ui_texts_products'],
    ui_text_order_by_recent: ['New Arrival', 'ui_texts_products'],
    ui_text_order_by_title: ['Alphabet (A-Z)', 'ui_texts_products'],
    ui_text_order_by_popular: ['Most Popular', 'ui_texts_products'],
    ui_text_order_by_price_asc: ['Lowest price', 'ui_texts_products'],
    ui_text_order_by_price_desc: ['Highest Price', 'ui_texts_products'],
    ui_text_order_by_discount: ['Best Discount', 'ui_texts_products'],
  });
  protected readonly isScrolling = signal(false);

  constructor() {
    // Fetched here because `inject` works only while the constructor runs, not in the later
    // callback.
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const gone = new AbortController();
    // The listeners sit on the ion-content, which isn't the box's own element and may outlive it.
    inject(DestroyRef).onDestroy(() => gone.abort());
    // Before the first render the element may not be in the page yet, and `closest` would find no
    // ancestor.
    afterNextRender(() => {
      const area = element.closest('ion-content');
      // Outside an ion-content the box still reports choices, but stays in sight.
      if (!area) return;
      // Ionic sends no scroll events from its content unless this is on.
      area.scrollEvents = true;
      // The controller itself serves as the listener's options: its `signal` property is the one
      // that addEventListener looks for, so a single abort ends both listeners.
      area.addEventListener('ionScrollStart', () => this.isScrolling.set(true), gone);
      area.addEventListener('ionScrollEnd', () => this.isScrolling.set(false), gone);
    });
  }
}
