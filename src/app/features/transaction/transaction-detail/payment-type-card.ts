/*
 * Shows the name of an order's payment type and, where a change is allowed, a button that unfolds
 * a list of the payable types. A choice is not applied here: it is emitted to the parent, which
 * hands the selection back as an input and so decides whether it stands. The card's own state is
 * only whether the list is unfolded.
 */
import { Component, computed, inject, input, output, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Choice } from '@core/forms/field';
import { paymentName, paymentTypeNames } from '@core/shop/payment-services';
import { payableTypes, PaymentTypeSwitches } from '@core/shop/payment-types';
import { ChoiceField } from '@ui/forms/choice-field';
import { FlatCard } from '@ui/orders/flat-card';
import { OrderTexts } from './order-texts';

/** How the order is paid. While that is open, the buyer may choose another way. */
@Component({
  selector: 'app-payment-type-card',
  imports: [ChoiceField, FlatCard, IonButton],
  template: `
    <app-flat-card [title]="texts().subtitle_text_payment">
      <p class="type bold">
        <span class="zq-subtitle">{{ texts().ui_text_payment_type }}</span>
        <span class="name">{{ name() }}</span>
      </p>
      @if (canChange()) {
        <ion-button
          size="small"
          shape="round"
          mode="ios"
          [fill]="isOpen() ? 'outline' : 'solid'"
          [attr.aria-expanded]="isOpen()"
          (click)="isOpen.set(!isOpen())"
        >
          {{ texts().button_text_change_payment_type }}
        </ion-button>
      }
      @if (canChange() && isOpen()) {
        <app-choice-field
          class="animate"
          [name]="texts().ui_text_new_payment_type"
          [placeholder]="texts().ui_text_select_new_payment_type"
          [choices]="choices()"
          [disabled]="disabled()"
          [value]="chosen()"
          (chosen)="choose.emit($event)"
        />
      }
    </app-flat-card>
  `,
  styles: `
    .type {
      display: grid;
      grid-template-columns: 5fr 7fr;
      gap: 12px;
      margin: 0 0 8px;
      font-size: 0.875rem;
    }

    .name {
      color: var(--zq-primary);
      text-align: end;
    }

    app-choice-field {
      margin: 12px 0 0;
    }
  `,
})
export class PaymentTypeCard {
  readonly payment_type = input.required<string>();
  readonly canChange = input(false);
  /** The new way, once it is chosen */
  readonly chosen = input<string>();
  readonly texts = input.required<OrderTexts>();
  /**
   * Blocks the choice field alone; the button that folds and unfolds it still works.
   */
  readonly disabled = input(false);
  readonly choose = output<string>();

  private readonly options = inject(DataOption);
  private readonly names = uiTexts(paymentTypeNames);
  /**
   * Stays as it is when canChange turns false. The template tests both, so the field disappears
   * then, and is unfolded again if the change is allowed once more.
   */
  protected readonly isOpen = signal(false);
  private readonly loyaltyApp = computed(
    () => this.options.getOption('loyalty_app_integration_apps_loyalty') ?? '',
  );
  protected readonly name = computed(() => paymentName(this.payment_type(), this.names(), this.loyaltyApp()));
  protected readonly choices = computed(() => {
    // The spread comes first so that the loyalty entry overrides the general name with one that
    // holds the app's name. Without an app name the && yields an empty string as the label.
    const names: Record<string, string> = {
      ...this.names(),
      loyalty: this.loyaltyApp() && `Pay with ${this.loyaltyApp()}`,
    };
    // The switches are the first record of the option's list. An empty list falls back to an empty
    // object, so payableTypes gets an object to read from.
    const [switches = {}] = this.options.getList<PaymentTypeSwitches>('payment_type');
    return payableTypes(switches, this.options).map((value): Choice => ({ value, label: names[value] }));
  });
}
