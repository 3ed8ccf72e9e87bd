/*
 * Lays out the amounts of a cart as a column of label and value rows, ending in the grand total.
 * It works out hardly anything itself: the parent hands in the parts of the cart as required
 * inputs, and the template and the computed values read through them, so the rows follow when
 * those parts change. Sums of money go through `price()`, while weight and points are only
 * formatted as decimals. Rows that don't apply are left out; subtotal and total stay.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { formatDecimal } from '@core/data/format-number';
import { money } from '@core/shop/prices';
import { CartAmounts } from '../cart-amounts';
import { CartDelivery } from '../cart-delivery';
import { CartDiscounts } from '../cart-discounts';
import { CartLines } from '../cart-lines';
import { CartTip } from '../cart-tip';
import { CartVoucher } from '../cart-voucher';
import { isWeightShown } from '../delivery-services';
import { SummaryRow } from './summary-row';

/** What the order comes to, amount by amount. */
@Component({
  selector: 'app-order-summary',
  imports: [SummaryRow],
  template: `
    @if (weight(); as weight) {
      <app-summary-row
        [label]="texts().text_volumetric_weight"
        [value]="weight.text"
        [class.too-much]="weight.limit"
      >
        @if (weight.limit) {
          <p>
            {{ texts().text_overweight }}
            <strong>{{ weight.limit }} kg</strong>
          </p>
        }
      </app-summary-row>
    }
    @if (discounts().membershipGroupDiscount() !== undefined) {
      <app-summary-row
        class="less"
        [label]="texts().ui_text_membership_discount"
        [value]="'- ' + price(amounts().totals().membershipSaving)"
      />
    }
    @if (voucher().applied(); as applied) {
      <app-summary-row class="less" [label]="texts().text_promo" [value]="'- ' + price(applied.value)" />
    }
    <app-summary-row [label]="texts().text_subtotal" [value]="price(amounts().totals().subtotal)">
      @if (hasPoints()) {
        <p class="zq-subtitle">
          <em>
            {{ texts().text_points_get }}
            <strong>{{ points() }}</strong>
            {{ texts().text_points_points }}
          </em>
        </p>
      }
    </app-summary-row>
    @for (tax of amounts().taxes(); track $index) {
      <app-summary-row [label]="tax.label" [value]="price(tax.value)" />
    }
    @let selectedTip = tip().selectedTip();
    @if (selectedTip !== undefined) {
      <app-summary-row [label]="texts().ui_text_tip" [value]="price(selectedTip)" />
    }
    @if (delivery().deliveryPrice() > 0) {
      <app-summary-row [label]="texts().ui_text_delivery_price" [value]="price(amounts().paidDelivery())" />
    }
    <app-summary-row
      class="total"
      [label]="texts().text_grand_total"
      [value]="price(amounts().totals().total)"
    />
  `,
  styles: `
    :host {
      display: block;
      padding: 12px 0 20px;
    }

    p {
      margin: 0;
      font-size: 0.8125rem;
    }
  `,
})
export class OrderSummary {
  readonly lines = input.required<CartLines>();
  readonly amounts = input.required<CartAmounts>();
  /**
   * Only decides whether the membership row is there. The amount in it comes from
   * `amounts().totals().membershipSaving`, and as the test is against undefined, a discount of 0
   * still gets its row.
   */
  readonly discounts = input.required<CartDiscounts>();
  readonly voucher = input.required<CartVoucher>();
  /**
   * A tip of 0 still counts as selected and gets a row; only undefined leaves it out.
   */
  readonly tip = input.required<CartTip>();
  /**
   * `deliveryPrice()` above 0 brings the row up, but what it shows is `amounts().paidDelivery()`.
   * If that came to 0, the row would stay and show 0.
   */
  readonly delivery = input.required<CartDelivery>();
  readonly currency = input('');

  private readonly options = inject(DataOption);
  protected readonly texts = uiTexts({
    text_grand_total: ['Total', 'ui_texts_shopping_cart'],
    text_subtotal: ['Subtotal', 'ui_texts_shopping_cart'],
    text_promo: ['Promo', 'ui_texts_shopping_cart'],
    text_volumetric_weight: ['Volumetric Weight', 'ui_texts_shopping_cart'],
    text_overweight: ['Maximum weight is', 'ui_texts_shopping_cart'],
    ui_text_membership_discount: ['Membership Discount', 'ui_texts_shopping_cart'],
    ui_text_delivery_price: ['Delivery Price', 'ui_texts_shopping_cart'],
    ui_text_tip: ['Tip', 'ui_texts_shopping_cart'],
    text_points_get: ['Get', 'ui_texts_membership_menu'],
    text_points_points: ['Points', 'ui_texts_membership_menu'],
  });

  /** Couriers go by it. */
  protected readonly weight = computed(() => {
    const { totalWeight, parsedTotalWeight } = this.lines().parcel();
    // Undefined is what makes the template drop the whole row.
    if (!isWeightShown(this.options)) return undefined;
    // Without this option the weight is shown in grams and the record has no `limit`, so the row
    // never turns red. A cart with nothing but hotels has no weight row here.
    if (!this.options.isOn('is_toblin')) {
      return this.lines().kinds().isAllHotel ? undefined : { text: `${formatDecimal(totalWeight)} gr` };
    }
    // A truthy limit does two things in the template: it sets the class `too-much` and adds the
    // line with the maximum. With an `exceededLimit()` of 30, the row ends in "30 kg"; with
    // undefined or 0 it stays plain.
    return { text: `${formatDecimal(parsedTotalWeight)} kg`, limit: this.lines().exceededLimit() };
  });

  /** Another programme has points of its own. */
  protected readonly hasPoints = computed(
    () =>
      this.options.isOn('membership_features_enabled') &&
      this.options.getOption('loyalty_integration_active') === 'NO',
  );
  /**
   * Read only inside the `hasPoints()` block of the template, and a computed value is lazy, so
   * nothing is added up or formatted while points are off.
   */
  protected readonly points = computed(() => formatDecimal(this.amounts().totalMembershipGroupPoint()));

  /**
   * Reads the currency at each call, so the rows are written anew once the parent sets it; until
   * then it is an empty string. The minus sign of the savings is put before the result as text,
   * which is why those amounts are expected to be positive.
   */
  protected price(amount: number | string): string {
    return money(this.currency(), amount);
  }
}
