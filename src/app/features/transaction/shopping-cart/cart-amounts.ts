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

  private readonly membershipGroupPoint = this.buyer.perPurchase(0);
  private readonly userGroupPointRuleConversion = this.buyer.perPurchase(0);
  readonly taxes = this.tax.taxes;
  /** False while the cart is worth a free delivery. */
  readonly isChargedDelivery = this.buyer.perPurchase(true);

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
      conversion: this.userGroupPointRuleConversion(),
      groupPoints: this.membershipGroupPoint(),
    });
  });

  private readonly pointInquiry = new Inquiry(
    () => this.buyerIf('membership_group_point_enabled', 'membership_features_enabled'),
    (buyer) => this.services.postWithTokenInBody<GroupAnswer>('check_membership_group_point', {}, buyer),
    (answer) => {
      if (answer?.success === true) this.membershipGroupPoint.set(toAmount(answer.data?.point));
    },
  );
  private readonly conversionInquiry = new Inquiry(
    () => this.buyerIf(),
    (buyer) => this.services.getWithToken<ConversionAnswer>('check_user_group_point_conversion', buyer),
    (answer) => {
      if (answer?.success === true) {
        this.userGroupPointRuleConversion.set(toAmount(answer.points_rule_conversion));
      }
    },
  );
  private readonly freeDeliveryInquiry = new Inquiry(
    () =>
      this.isAsked('feature_minimum_order_amount_enabled')
        ? { subtotal_product: asShown(goodsValue(this.lines.cart())) }
        : undefined,
    (goods) =>
      this.services.postWithToken<{ result: string; code?: string }>(
        'check_free_delivery_by_cart_amount',
        goods,
      ),
    (answer) => {
      const { result, code = 'delivery-charged' } = answer ?? {};
      if (result === 'success') this.chargeDelivery(code === 'delivery-charged');
    },
  );
  /** Whether the total may still change by itself. */
  readonly isAsking = computed(
    () => this.discounts.isAsking() || this.tax.isAsking() || this.freeDeliveryInquiry.isOpen(),
  );

  askAgain(): void {
    this.discounts.askAgain();
    this.tax.askAgain();
    for (const inquiry of [this.freeDeliveryInquiry, this.pointInquiry, this.conversionInquiry]) {
      inquiry.askAgain();
    }
  }

  private isAsked(...options: string[]): boolean {
    return this.lines.cart().length > 0 && options.every((option) => this.options.isOn(option));
  }

  private buyerIf(...options: string[]) {
    const user_id = this.buyer.id();
    return user_id !== undefined && this.isAsked(...options) ? { user_id } : undefined;
  }

  private chargeDelivery(isCharged: boolean): void {
    const isNews = !isCharged && this.isChargedDelivery();
    if (isNews) void this.toasts.show(this.texts().ui_text_free_delivery, 2000);
    this.isChargedDelivery.set(isCharged);
  }
}
