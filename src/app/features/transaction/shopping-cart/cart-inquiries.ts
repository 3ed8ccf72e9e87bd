import { computed, effect, inject, Injectable, signal } from '@angular/core';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { CartAddress } from './cart-address';
import { CartAmounts } from './cart-amounts';
import { CartDestination } from './cart-destination';
import { CartDiscounts } from './cart-discounts';
import { CartPayment } from './cart-payment';
import { CartRates } from './cart-rates';
import { CartTax } from './cart-tax';
import { CartVendor } from './cart-vendor';
import { CartVoucher } from './cart-voucher';
import { DeliveryChoice } from './delivery-choice';
import { Inquiry } from './inquiry';

/** All that the back-end is asked on the way to an order. */
@Injectable()
export class CartInquiries {
  private readonly amounts = inject(CartAmounts);
  private readonly service = inject(DeliveryChoice);
  private readonly shopAlerts = inject(ShopAlerts);

  /** What is charged, by whom, and how it can be paid: nothing is ordered before that is known. */
  private readonly needed: Inquiry[] = [
    inject(CartVendor).inquiry,
    inject(CartVoucher).inquiry,
    inject(CartDiscounts).inquiry,
    inject(CartTax).inquiry,
    inject(CartPayment).inquiry,
    this.amounts.freeDelivery,
  ];
  private readonly rates: Inquiry = inject(CartRates).inquiry;
  /** How the goods can travel, which matters to some orders only. Each tells by itself when it gets no answer. */
  private readonly delivery: Inquiry[] = [
    this.service.list,
    this.service.accountList,
    inject(CartDestination).inquiry,
  ];
  /** These hold nothing up. */
  private readonly others: Inquiry[] = [
    inject(CartAddress).inquiry,
    this.amounts.points,
    this.amounts.conversion,
  ];
  private readonly all = [...this.needed, ...this.delivery, ...this.others];
  private readonly forOrder = [...this.needed, ...this.delivery, this.rates];

  readonly isAsking = computed(() => this.forOrder.some((inquiry) => inquiry.isOpen()));
  readonly isKnown = computed(() => this.needed.every((inquiry) => inquiry.isKnown()));
  /** Whether something has got no answer that the order may need, so that only asking again helps. */
  readonly isStuck = computed(() => !this.isAsking() && this.forOrder.some((inquiry) => !inquiry.isKnown()));
  private readonly isAwaited = signal(false);

  constructor() {
    effect(() => {
      if (!this.isAwaited() || this.isAsking()) return;
      this.isAwaited.set(false);
      if (!this.isKnown()) void this.shopAlerts.tellFailure();
    });
  }

  /** Whatever may have changed. The price that the buyer has chosen stays. */
  askAgain(): void {
    for (const inquiry of this.all) inquiry.askAgain();
    if (this.rates.isWanting()) this.rates.askAgain();
  }

  /** After a refused order: what is charged may have changed, whatever it is. */
  askAnew(): void {
    this.askAgain();
    this.rates.askAgain();
  }

  /** What has got no answer. The buyer hears of it when none comes this time, either. */
  retry(): void {
    this.isAwaited.set(true);
    for (const inquiry of [...this.all, this.rates]) inquiry.retry();
  }
}
