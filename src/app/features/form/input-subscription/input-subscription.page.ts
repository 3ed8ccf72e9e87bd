/*
 * Asks for a type of subscription and a number of periods, and closes the window with both once
 * the number is within bounds. The JSON text in data becomes the offered periods, and the first of
 * these sets the starting type and number. addSubscription checks the input against the periods; a
 * number out of bounds brings an alert and leaves the window open for another try. Without an
 * offered period the form isn't drawn at all.
 */
import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonInput } from '@ionic/angular/ion-input';
import { IonItem } from '@ionic/angular/ion-item';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { Alerts } from '@core/overlays/alerts';
import { windowCloser } from '@core/overlays/window-closer';
import { SubscriptionChoice } from '@core/shop/cart-item';
import { WindowFrame } from '@ui/window-frame';
import { brokenBounds, offeredPeriods, SubscriptionPeriod } from './subscription-periods';

/** For how many months or years the user subscribes to a product. */
@Component({
  selector: 'app-input-subscription',
  imports: [IonButton, IonInput, IonItem, IonSelect, IonSelectOption, WindowFrame],
  template: `
    <app-window-frame [title]="texts().ui_text_add_subscription">
      @if (periods().length) {
        <form class="animate ion-padding" (submit)="$event.preventDefault(); addSubscription()">
          <ion-item class="zq-input-item">
            <ion-select
              interface="popover"
              labelPlacement="stacked"
              [label]="texts().ui_text_type + ' *'"
              [value]="type()"
              [cancelText]="appData.alert_button_cancel()"
              [okText]="appData.alert_button_ok()"
              (ionChange)="type.set($event.detail.value)"
            >
              @for (period of periods(); track $index) {
                <ion-select-option [value]="period.type">{{ nameOf(period) }}</ion-select-option>
              }
            </ion-select>
          </ion-item>
          <ion-item class="zq-input-item">
            <ion-input
              type="number"
              inputmode="decimal"
              labelPlacement="stacked"
              clearInput
              [label]="texts().ui_text_qty + ' *'"
              [placeholder]="texts().placeholder_type_here"
              [value]="qty()"
              (ionInput)="qty.set($event.detail.value ?? '')"
            />
          </ion-item>
          <ion-button class="zq-button" type="submit" expand="block" [disabled]="!isComplete()">
            {{ texts().ui_text_add_subscription }}
          </ion-button>
        </form>
      }
    </app-window-frame>
  `,
  styles: `
    ion-item {
      --padding-start: 0;
      --inner-padding-end: 0;
    }

    ion-button {
      margin-top: 24px;
    }
  `,
})
export default class InputSubscriptionPage {
  /** The product's periods, as its JSON text. */
  readonly data = input<string>();

  private readonly alerts = inject(Alerts);
  private readonly close = windowCloser();
  protected readonly appData = inject(AppData);
  protected readonly texts = uiTexts({
    ui_text_add_subscription: ['Add Subscription', 'ui_texts_subscription'],
    placeholder_type_here: ['Type here', 'ui_texts_subscription'],
    ui_text_type: ['Type', 'ui_texts_subscription'],
    ui_text_qty: ['QTY', 'ui_texts_subscription'],
    ui_text_monthly: ['Monthly', 'ui_texts_subscription'],
    ui_text_yearly: ['Yearly', 'ui_texts_subscription'],
    text_invalid_period: [
      'Qty cannot be less than [min_period] and do not exceed [max_period]',
      'ui_texts_subscription',
    ],
  });

  /**
   * The source of both inputs: when data changes, the type and the number below start over from
   * the new first period.
   */
  protected readonly periods = computed(() => offeredPeriods(this.data()));
  /**
   * Linked, so the user's choice can overwrite it until the periods change. With yearly listed
   * before monthly it starts as "yearly".
   */
  protected readonly type = linkedSignal(() => this.periods()[0]?.type);
  /**
   * Starts at the first period's minimum, for example 2 for a range of 2 to 5. It follows the
   * periods and not the type, so choosing another type keeps the number. Text is allowed because
   * the input reports text, and an empty one once it is cleared.
   */
  protected readonly qty = linkedSignal<number | string>(() => this.periods()[0]?.min_period ?? '');
  /**
   * Compared with the empty text and not tested for truth, so that 0 counts as filled in and gets
   * as far as the check of the bounds.
   */
  protected readonly isComplete = computed(() => Boolean(this.type()) && this.qty() !== '');

  protected nameOf({ type }: SubscriptionPeriod): string {
    const { ui_text_monthly, ui_text_yearly } = this.texts();
    // Two names cover the type: whatever isn't "monthly" is shown as yearly.
    return type === 'monthly' ? ui_text_monthly : ui_text_yearly;
  }

  protected async addSubscription(): Promise<void> {
    // The form's submit event leads here, and not a click on the button, so the button's condition
    // is checked once more.
    if (!this.isComplete()) return;
    // The input's text becomes a number before it is compared and handed back: "3" turns into 3.
    const choice: SubscriptionChoice = { type: this.type(), qty: Number(this.qty()) };
    // Gives the period whose bounds are broken, so undefined is the good case. For monthly from 1
    // to 12, the number 13 gives that period and 12 gives undefined.
    const bounds = brokenBounds(this.periods(), choice.type, choice.qty);
    if (!bounds) return void this.close(choice);
    // The bounds are filled in through functions, because replace gives a dollar sign in a plain
    // replacement text a special meaning. With 1 and 12 the default text reads "Qty cannot be less
    // than 1 and do not exceed 12".
    await this.alerts.show({
      header: this.texts().ui_text_add_subscription,
      message: this.texts()
        .text_invalid_period.replace('[min_period]', () => String(bounds.min_period))
        .replace('[max_period]', () => String(bounds.max_period)),
    });
  }
}
