/*
 * Has a promo code checked by the back-end and keeps the one that was accepted. A typed code
 * becomes the wanted one, which forms the inquiry's question together with the cart and the buyer.
 * The answer feeds `applied` and goes to `take`, which stores or forgets the voucher and tells the
 * buyer. A flag separates checks that the buyer asked for from those that follow a restored
 * voucher or a changed cart, as the latter stay quiet unless the code is refused.
 */
import { computed, inject, Injectable, linkedSignal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts, UiTextTable } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { AppliedVoucher } from '@core/shop/cart-item';
import { asShown } from '@core/shop/prices';
import { ProductProvider } from '@core/shop/product-provider';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { harmless } from '@device/harmless';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { cartSum } from './cart-totals';
import { Inquiry } from './inquiry';

interface VoucherAnswer {
  /** The text "true" when the code is accepted; else `status` tells why it isn't. */
  success: unknown;
  status?: string;
  message?: string;
  /**
   * Needed for acceptance: without it, even a "true" counts as a refusal.
   */
  voucher?: { id: Id; code: string };
  value?: number | string;
}

/**
 * `take` builds some of these keys at run time. A key that is renamed here is no longer found
 * there, and the buyer gets the general text instead.
 */
const texts = {
  alert_header_check_promo_code: ['Check Result Promo Code', 'ui_texts_shopping_cart'],
  alert_header_error_check_promo_code: ['Error Check Result Promo Code', 'ui_texts_shopping_cart'],
  // After the last "promo_" stands the status of the answer.
  alert_body_promo_failed: ['Invalid promo Code', 'ui_texts_shopping_cart'],
  alert_body_promo_not_eligible: ['You are not eligible to use this promo code', 'ui_texts_shopping_cart'],
  alert_body_promo_invalid: ['Invalid Promo Code', 'ui_texts_shopping_cart'],
  alert_body_promo_cannot_be_used: ['The Promo Code Cannot Be Used', 'ui_texts_shopping_cart'],
  alert_body_promo_one_time: ['You Only Can Use This Promo Code One Time Only', 'ui_texts_shopping_cart'],
  alert_body_promo_not_eligible_group: [
    'You cannot use this promo code because not eligible for requirement group',
    'ui_texts_shopping_cart',
  ],
  alert_body_promo_expired: ['The Promo Code Already Expired', 'ui_texts_shopping_cart'],
  alert_body_promo_sold_out: ['The Promo Code Already Sold Out', 'ui_texts_shopping_cart'],
  alert_body_promo_not_eligible_min_price: [
    "You haven't reached the minimum order for this promo",
    'ui_texts_shopping_cart',
  ],
} satisfies UiTextTable;

/** The promo code. It counts once the back-end has accepted it, and is checked anew whenever the cart changes. */
@Injectable()
export class CartVoucher {
  private readonly alerts = inject(Alerts);
  private readonly buyer = inject(CartBuyer);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly productProvider = inject(ProductProvider);
  private readonly services = inject(ApiService);
  private readonly shopAlerts = inject(ShopAlerts);
  /**
   * Typed by plain strings, because `take` looks up keys that the compiler can't know.
   */
  private readonly texts = uiTexts<Record<string, UiTextTable[string]>>(texts);

  /** As typed */
  readonly voucher_code = linkedSignal({ source: this.lines.purchase, computation: () => '' });
  /** What the buyer wants to use, accepted or not yet */
  readonly wanted = linkedSignal({ source: this.lines.purchase, computation: () => '' });
  /** Whether the buyer has just asked for it, and wants to hear what comes of it. */
  private isAskedFor = false;

  readonly inquiry = new Inquiry({
    // Ids and quantities are two lists in the same order: 2 of product 7 and 1 of product 9 give
    // "7,9" and "2,1". The price is the sum with fees, before any discount. A change in any of
    // these makes another question, and so another check.
    question: () => {
      const [cart, user_id, code] = [this.lines.cart(), this.buyer.id(), this.wanted()];
      if (!this.options.isOn('promocode_enabled') || !cart.length || user_id === undefined || !code) return;
      return {
        user_id,
        code: code.toUpperCase(),
        product_ids: cart.map(({ id }) => id).join(','),
        qtys: cart.map(({ qty }) => qty).join(','),
        total_price: asShown(cartSum(cart)),
      };
    },
    // Another code changes this key, while a change of the cart alone leaves it as it is.
    within: () => `${this.buyer.purchase()} ${this.wanted()}`,
    // The buyer's id travels apart from the body.
    ask: ({ user_id, ...body }) =>
      this.services.postWithToken<VoucherAnswer>('post_check_voucher', body, { user_id }),
    refused: { success: 'false' },
    take: (answer) => void this.take(answer),
  });
  readonly applied = computed(() => voucherIn(this.inquiry.last()));

  /** Takes up the voucher of an earlier visit, and looks whether it still holds. */
  async restore(): Promise<void> {
    // The store is read first and `wanted` looked at afterwards, so a code that the buyer has
    // entered meanwhile wins over the stored one.
    const stored = await this.productProvider.getVoucher();
    if (stored?.code && !this.wanted()) {
      this.voucher_code.set(stored.code);
      this.wanted.set(stored.code);
    }
  }

  /** Uses the code that was typed. */
  checkVoucher(): void {
    // A blank field changes nothing; a voucher in use stays.
    const code = this.voucher_code().trim();
    if (!code) return;
    // Has to come before `wanted` is set, since it empties it. The typed text stays in the field.
    this.forget();
    this.isAskedFor = true;
    this.wanted.set(code);
    // The same code on the same cart makes the same question as before, so a repeated check has to
    // be requested.
    this.inquiry.askAgain();
  }

  cancelVoucher(): void {
    // Unlike a refusal, cancelling empties the field, too.
    this.voucher_code.set('');
    this.forget();
  }

  private forget(): void {
    this.wanted.set('');
    // Nobody waits for the store; `wanted` is already empty by then.
    void harmless('Forgetting the voucher', () => this.productProvider.clearVoucher());
  }

  private async take(answer: VoucherAnswer | undefined): Promise<void> {
    const texts = this.texts();
    // Read and reset before anything is awaited, so that the flag serves one answer and the next
    // check of a changed cart is quiet.
    const isAskedFor = this.isAskedFor;
    this.isAskedFor = false;
    if (!answer) {
      // Without a network, a voucher that holds goes on to hold.
      if (!isAskedFor) return;
      // A code that the buyer has just entered is dropped when it couldn't be checked, and has to
      // be entered again.
      this.forget();
      return this.shopAlerts.tellFailure();
    }
    const applied = voucherIn(answer);
    if (!applied) {
      // A refusal is told even when nobody asked: a changed cart can cost the buyer a voucher that
      // held until then.
      this.forget();
      // The status "expired" picks `alert_body_promo_expired`; an unknown or absent one falls back
      // on the general text.
      await this.alerts.show({
        header: texts['alert_header_error_check_promo_code'],
        message: texts[`alert_body_promo_${answer.status}`] ?? texts['alert_body_promo_failed'],
      });
      return;
    }
    // Stored after each acceptance, not just the first, since the value may differ once the cart
    // has changed.
    void harmless('Keeping the voucher', () => this.productProvider.insertVoucher(applied));
    if (isAskedFor) {
      await this.alerts.show({ header: texts['alert_header_check_promo_code'], message: answer.message });
    }
  }
}

/** What the back-end has accepted */
function voucherIn(answer: VoucherAnswer | undefined): AppliedVoucher | undefined {
  const { success, voucher, value = 0 } = answer ?? {};
  // Only the text "true" counts, not the boolean. No answer gives no voucher, and a missing value
  // counts as 0.
  return success === 'true' && voucher ? { id: voucher.id, code: voucher.code, value } : undefined;
}
