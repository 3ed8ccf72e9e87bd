/*
 * Works out what the buyer's membership group and the voucher take off the cart. The group's
 * percentage comes from the back-end through an inquiry, the voucher from CartVoucher; both are
 * put together as amounts, and the goods less those give the subtotal. Until the percentage is
 * known it counts as 0, so whoever needs a final figure has to look at isKnown first.
 */
import { computed, inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { toAmount } from '@core/shop/prices';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { cartTotals } from './cart-totals';
import { CartVoucher } from './cart-voucher';
import { Inquiry } from './inquiry';

interface GroupAnswer {
  success: unknown;
  data?: { discount_value?: number | string };
}

/** What the buyer's group and the promo code take off the goods. Taxes and couriers go by what is left. */
@Injectable()
export class CartDiscounts {
  private readonly buyer = inject(CartBuyer);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);
  private readonly voucher = inject(CartVoucher);

  readonly inquiry = new Inquiry({
    question: () => {
      const user_id = this.buyer.id();
      // Nothing is asked for an empty cart. The question holds the buyer alone, so what lies in
      // the cart isn't part of it.
      const isAsked = this.options.isOn('membership_group_discount_enabled') && this.lines.cart().length > 0;
      return isAsked && user_id !== undefined ? { user_id } : undefined;
    },
    within: this.buyer.purchase,
    ask: (buyer) =>
      this.services.postWithTokenInBody<GroupAnswer>('check_membership_group_discount', {}, buyer),
    refused: { success: false },
  });
  /** In percent; absent where there is none, and until the back-end has told */
  readonly membershipGroupDiscount = computed(() => {
    const { success, data } = this.inquiry.last() ?? {};
    // Only a literal true counts, so the refused answer gives undefined here and 0 in the amounts.
    return success === true && data ? toAmount(data.discount_value) : undefined;
  });
  readonly isKnown = computed(() => this.voucher.inquiry.isKnown() && this.inquiry.isKnown());

  readonly amounts = computed(() => ({
    membershipGroupDiscount: this.membershipGroupDiscount() ?? 0,
    voucher: toAmount(this.voucher.applied()?.value),
  }));
  /** The goods less the discounts */
  readonly subtotal = computed(
    () => cartTotals(this.lines.cart(), { ...this.amounts(), tax: 0, tip: 0, delivery: 0 }).subtotal,
  );
}
