/*
 * Lays out a catalogue page by placing a category field inside the general purchase form. Entries
 * go straight into the page's purchase, while searching and ordering are passed to the page's own
 * methods. A search needs both a number and a category, so the button stays disabled while either
 * is empty.
 */
import { Component, input, Signal } from '@angular/core';
import { Choice } from '@core/forms/field';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';
import { FramedPage, PageFrame } from '@ui/page-frame';
import { Purchase } from './purchase';
import { PurchaseForm, PurchaseWords } from './purchase-form';

/**
 * What a page must offer to be drawn here. As it is matched by shape, pages built on
 * CatalogueFormPage can pass themselves without this component importing that class.
 */
interface FormPage extends FramedPage {
  readonly purchase: Purchase;
  readonly categoryList: Signal<Choice[]>;
  readonly payment_types: Signal<string[]>;
  checkCustomerId(): Promise<void>;
  submitForm(): Promise<void>;
}

/** A whole page: the customer's number, what it is for, and then the rest of the purchase. */
@Component({
  selector: 'app-catalogue-form',
  imports: [FieldFrame, PageFrame, PurchaseForm, SearchSelect],
  template: `
    <app-page-frame [page]="page()" [refresh]="false">
      <ng-template #content>
        @let purchase = page().purchase;
        <app-purchase-form
          [purchase]="purchase"
          [words]="words"
          [payment_types]="page().payment_types()"
          [canSearch]="purchase.customer_id() !== '' && purchase.category() !== ''"
          (searched)="page().checkCustomerId()"
          (ordered)="page().submitForm()"
        >
          <app-field-frame name="Category">
            <app-search-select
              title="Category"
              placeholder="Category"
              [choices]="page().categoryList()"
              [value]="purchase.category()"
              (valueChange)="purchase.choose($event)"
            />
          </app-field-frame>
        </app-purchase-form>
      </ng-template>
    </app-page-frame>
  `,
})
export class CatalogueForm {
  readonly page = input.required<FormPage>();

  /**
   * The same for every page that uses this form, so a bill's button reads "Top Up" as well.
   */
  protected readonly words: PurchaseWords = {
    number: 'Customer ID',
    example: '112233445566',
    product: 'Nominal',
    productList: 'Nominal',
    search: 'Search',
    order: 'Top Up',
  };
}
