/*
 * Draws a purchase in two stages: first the number and a search button, then, once something is
 * found, the product or the amount due with the payment type. Entries are written directly into
 * the purchase that the parent passed in, and the template follows its signals. Searching and
 * ordering are only announced by events, so the parent decides what they do.
 */
import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Choice } from '@core/forms/field';
import { billerPaymentNames } from '@core/shop/biller-payments';
import { money } from '@core/shop/prices';
import { ChoiceField } from '@ui/forms/choice-field';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';
import { SubmitButton } from '@ui/forms/submit-button';
import { TextField } from '@ui/forms/text-field';
import { Purchase } from './purchase';

export interface PurchaseWords {
  number: string;
  example: string;
  product: string;
  /** Above the open list of products */
  productList: string;
  search: string;
  order: string;
}

/** A purchase at the biller's, from the customer's number to the order. Page-own fields stand above the search. */
@Component({
  selector: 'app-purchase-form',
  imports: [ChoiceField, FieldFrame, IonButton, IonSpinner, SearchSelect, SubmitButton, TextField],
  template: `
    <form class="reading" novalidate (submit)="submit($event)">
      <app-text-field
        [name]="words().number"
        [placeholder]="words().example"
        [kind]="isPhone() ? 'number' : 'text'"
        [value]="purchase().customer_id()"
        (valueChange)="purchase().type($event)"
      />
      <ng-content />
      @if (purchase().found()) {
        <ng-content select="[found]" />
        @if (purchase().offers(); as offers) {
          <app-field-frame [name]="words().product">
            <app-search-select
              [title]="words().productList"
              [placeholder]="words().productList"
              [choices]="products()"
              [(value)]="purchase().product"
            />
          </app-field-frame>
        } @else {
          <app-text-field readonly [name]="texts().text_nominal" [value]="due()" />
        }
        <app-choice-field
          [name]="texts().ui_text_payment_type"
          [placeholder]="texts().ui_text_payment_type"
          [choices]="types()"
          [value]="purchase().payment_type()"
          (chosen)="purchase().payBy($event)"
        />
      } @else {
        <ion-button
          class="zq-button"
          expand="block"
          size="large"
          [disabled]="!canSearch() || purchase().isSearching()"
          (click)="searched.emit()"
        >
          @if (purchase().isSearching()) {
            <ion-spinner aria-label="Loading" />
          } @else {
            {{ words().search }}
          }
        </ion-button>
      }
      <app-submit-button [text]="words().order" [isComplete]="purchase().isComplete()" />
    </form>
  `,
  styleUrl: './purchase-form.scss',
})
export class PurchaseForm {
  /**
   * Shared with the parent, not copied: typing calls type, a payment choice calls payBy, and the
   * product is bound both ways to its signal.
   */
  readonly purchase = input.required<Purchase>();
  readonly words = input.required<PurchaseWords>();
  readonly payment_types = input.required<string[]>();
  /**
   * The transform lets the bare attribute count as true. The number field then switches from text
   * to number.
   */
  readonly isPhone = input(false, { transform: booleanAttribute });
  /**
   * For conditions of the parent, on top of the form's own rule that a running search disables the
   * button.
   */
  readonly canSearch = input(true);
  /**
   * Carries no value, as the parent already holds the purchase with everything entered.
   */
  readonly searched = output<void>();
  readonly ordered = output<void>();

  private readonly options = inject(DataOption);
  protected readonly texts = uiTexts({
    ui_text_payment_type: ['Payment Type', 'ui_texts_transactions'],
    text_nominal: ['Nominal', 'ui_texts_top_up_pulsa'],
  });
  private readonly names = uiTexts(billerPaymentNames('ui_texts_transactions'));
  /**
   * Ids become texts because the purchase keeps the chosen product as text. An offer with id 1 is
   * therefore selected by "1".
   */
  protected readonly products = computed(() =>
    (this.purchase().offers() ?? []).map(({ id, name }): Choice => ({ value: String(id), label: name })),
  );
  /**
   * Shown only when the purchase has no offers. An empty list of offers still counts as offers, so
   * it leads to the product field and not to this amount.
   */
  protected readonly due = computed(() => money(this.options.currency(), this.purchase().due()));
  /**
   * The value is what the purchase stores and the order sends; the label is only its translated
   * name, looked up by that value.
   */
  protected readonly types = computed(() =>
    this.payment_types().map((value): Choice => ({ value, label: this.names()[value] })),
  );

  protected submit(event: Event): void {
    // Without this the browser would submit the form itself and reload the app.
    event.preventDefault();
    // Asked again here because a submit can also come from the Enter key, not just from the
    // button.
    if (this.purchase().isComplete()) this.ordered.emit();
  }
}
