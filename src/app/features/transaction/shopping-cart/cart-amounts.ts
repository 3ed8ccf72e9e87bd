import { computed, inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Toasts } from '@core/overlays/toasts';
import { asShown, toAmount } from '@core/shop/prices';
import { CartBuyer } from './cart-buyer';
import { CartDelivery } from './cart-delivery';
import { CartDiscounts } from './cart-discounts';
import { CartLines } from './cart-lines';
import { CartTax } from './cart-tax';
import { CartTip } from './cart-tip';
import { cartTotals, goodsValue, purchasePoints } from './cart-totals';
import { Inquiry } from './inquiry';

interface GroupAnswer {
  success: unknown;
  data?: { point?: number | string };
}

interface ConversionAnswer {
  success: unknown;
  points_rule_conversion?: number | string;
}

interface FreeDeliveryAnswer {
  result: string;
  /** Any but "delivery-charged" gives it away. */
  code?: string;
}

/** What the cart costs: the lines, and everything that the back-end and the buyer add or take off. */
@Injectable()
export class CartAmounts {
  private readonly buyer = inject(CartBuyer);
  private readonly delivery = inject(CartDelivery);
  private readonly discounts = inject(CartDiscounts);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);
  private readonly tax = inject(CartTax);
  private readonly tip = inject(CartTip);
  private readonly toasts = inject(Toasts);
  private readonly texts = uiTexts({
    ui_text_free_delivery: ['Free delivery has been applied to your shopping cart.', 'ui_texts_transactions'],
  });

  readonly points = new Inquiry({
    question: () => this.buyerIf('membership_group_point_enabled', 'membership_features_enabled'),
    within: this.buyer.purchase,
    ask: (buyer) => this.services.postWithTokenInBody<GroupAnswer>('check_membership_group_point', {}, buyer),
  });
  readonly conversion = new Inquiry({
    question: () => this.buyerIf(),
    within: this.buyer.purchase,
    ask: (buyer) => this.services.getWithToken<ConversionAnswer>('check_user_group_point_conversion', buyer),
  });
  readonly freeDelivery = new Inquiry({
    question: () =>
      this.isAsked('feature_minimum_order_amount_enabled')
        ? { subtotal_product: asShown(goodsValue(this.lines.cart())) }
        : undefined,
    within: this.buyer.purchase,
    ask: (goods) =>
      this.services.postWithToken<FreeDeliveryAnswer>('check_free_delivery_by_cart_amount', goods),
    refused: { result: 'refused' },
    take: (answer, before) => {
      const isNews = givesFreeDelivery(answer) && !givesFreeDelivery(before);
      if (isNews) void this.toasts.show(this.texts().ui_text_free_delivery, 2000);
    },
  });
  readonly taxes = this.tax.taxes;
  /** False while the cart is worth a free delivery. */
  readonly isChargedDelivery = computed(() => !givesFreeDelivery(this.freeDelivery.last()));

  readonly paidDelivery = computed(() => {
    const isFree = this.lines.kinds().isAllFreeDelivery || !this.isChargedDelivery();
    return isFree ? 0 : this.delivery.deliveryPrice();
  });
  readonly totals = computed(() =>
    cartTotals(this.lines.cart(), {
      ...this.discounts.amounts(),
      tax: this.tax.tax(),
      tip: this.tip.selectedTip() ?? 0,
      delivery: this.paidDelivery(),
    }),
  );
  /** What this purchase earns */
  readonly totalMembershipGroupPoint = computed(() => {
    const isByProduct =
      this.options.isOn('membership_features_enabled') && this.options.isOn('product_point_enabled');
    return purchasePoints(this.lines.cart(), this.totals().subtotal, {
      isByProduct,
      conversion: toAmount(accepted(this.conversion.last())?.points_rule_conversion),
      groupPoints: toAmount(accepted(this.points.last())?.data?.point),
    });
  });

  private isAsked(...options: string[]): boolean {
    return this.lines.cart().length > 0 && options.every((option) => this.options.isOn(option));
  }

  private buyerIf(...options: string[]) {
    const user_id = this.buyer.id();
    return user_id !== undefined && this.isAsked(...options) ? { user_id } : undefined;
  }
}

/** The answer, if the back-end has something to say. */
function accepted<T extends { success: unknown }>(answer: T | undefined): T | undefined {
  return answer?.success === true ? answer : undefined;
}

function givesFreeDelivery(answer: FreeDeliveryAnswer | undefined): boolean {
  const { result, code = 'delivery-charged' } = answer ?? {};
  return result === 'success' && code !== 'delivery-charged';
}
