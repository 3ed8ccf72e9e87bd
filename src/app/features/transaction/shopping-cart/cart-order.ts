/*
 * Turns the cart into an order when the buyer taps, and leads on to payment. The way in is
 * submitCart: it retries inquiries that got no answer, shows an obstacle, or has the body built
 * and sent. A successful answer empties the cart and goes on to paying. Otherwise the buyer is
 * told, and where there was an answer at all, the cart is emptied or the amounts are asked for
 * again. The isSending signal holds from the sending until the cart is emptied, and keeps isReady
 * false meanwhile.
 */
import { computed, inject, Injectable, signal } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { Alerts, AlertText } from '@core/overlays/alerts';
import { askersHere } from '@core/overlays/asker';
import { CartChecks } from '@core/shop/cart-checks';
import { TransactionPayload, TransactionResult } from '@core/shop/cart-item';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { OpenPayment, paymentAddress, PaymentStep } from '@core/shop/payment-step';
import { ProductProvider } from '@core/shop/product-provider';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { harmless } from '@device/harmless';
import { CartAddress } from './cart-address';
import { CartAmounts } from './cart-amounts';
import { CartBuyer } from './cart-buyer';
import { CartDelivery } from './cart-delivery';
import { CartDiscounts } from './cart-discounts';
import { CartDropship } from './cart-dropship';
import { CartForm } from './cart-form';
import { CartInquiries } from './cart-inquiries';
import { CartLines } from './cart-lines';
import { CartOptions } from './cart-options';
import { CartPayment } from './cart-payment';
import { CartRates } from './cart-rates';
import { CartTip } from './cart-tip';
import { CartVoucher } from './cart-voucher';
import { orderBody } from './order-body';
import { isReadyToOrder } from './order-readiness';
import { refusalOf, refusalTexts } from './refusal';

/** A cart with the products of several companies can't become one order. */
type OrderAnswer = TransactionResult & { isMixed?: boolean };

/** Makes an order of the cart: once for each tap, and never by itself. */
@Injectable()
export class CartOrder {
  private readonly address = inject(CartAddress);
  private readonly amounts = inject(CartAmounts);
  private readonly buyer = inject(CartBuyer);
  private readonly cartOptions = inject(CartOptions);
  private readonly delivery = inject(CartDelivery);
  private readonly discounts = inject(CartDiscounts);
  private readonly dropship = inject(CartDropship);
  private readonly form = inject(CartForm);
  private readonly inquiries = inject(CartInquiries);
  private readonly lines = inject(CartLines);
  private readonly payment = inject(CartPayment);
  private readonly rates = inject(CartRates);
  private readonly tip = inject(CartTip);
  private readonly voucher = inject(CartVoucher);

  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly cartChecks = inject(CartChecks);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly newAsker = askersHere();
  private readonly options = inject(DataOption);
  private readonly paymentStep = inject(PaymentStep);
  private readonly productProvider = inject(ProductProvider);
  private readonly shopAlerts = inject(ShopAlerts);
  private readonly texts = uiTexts({
    ...refusalTexts,
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
    alert_unavailable_product_button_remove: ['Remove', 'ui_texts_shopping_cart'],
    text_overweight: ['Maximum weight is', 'ui_texts_shopping_cart'],
    text_success_alert: ['Your Order Submitted Successfully', 'ui_texts_shopping_cart'],
  });

  readonly isSending = signal(false);
  /** What is ordered is what is shown: while an amount may still change, the order waits. */
  private readonly isReady = computed(
    () =>
      !this.isSending() &&
      this.lines.cart().length > 0 &&
      this.inquiries.isKnown() &&
      !this.inquiries.isAsking() &&
      !this.lines.isUnfinished() &&
      isReadyToOrder(
        {
          isFormComplete: this.form.isComplete(),
          payment_type: this.payment.payment_type(),
          activeAddress: this.address.activeAddress(),
          isDeliveryChosen: this.delivery.isChosen(),
          needsPrice: this.rates.courier()?.needsPrice === true,
        },
        this.options,
      ),
  );

  /**
   * A stuck cart can be submitted too, since the tap is what asks again.
   */
  readonly canSubmit = computed(() => this.isReady() || this.inquiries.isStuck());

  /** Whoever has seen an amount that isn't certain asks for it again, and orders with another tap. */
  async submitCart(): Promise<void> {
    if (!this.canSubmit() || this.alerts.isOpen) return; // the second half of a double tap
    // A cart can be ready and stuck at once, when an inquiry about delivery got no answer but the
    // readiness check passes without it; the order then goes ahead. Otherwise this tap only asks
    // again, and sends nothing even if the answers come at once.
    if (!this.isReady()) return this.inquiries.retry();
    // One obstacle is shown at a time, weight before rules.
    const obstacle = this.overweight() ?? this.form.missingRule();
    if (obstacle) await this.alerts.show(obstacle);
    else await this.processCart();
  }

  private overweight(): AlertText | undefined {
    // The limit is the option's own text, present only when the parcel is above it: with '30' and
    // a parcel of 31 the message ends in '30 kg'.
    const limit = this.lines.exceededLimit();
    if (limit === undefined) return;
    return { header: '', message: `${this.texts().text_overweight} ${limit} kg` };
  }

  private async processCart(): Promise<void> {
    this.buyer.goOn();
    // Body and total are taken before anything is sent, because emptying the cart changes the
    // amounts, and the payment needs those of this order.
    const body = this.body();
    const { total } = this.amounts.totals();
    this.isSending.set(true);
    // A thrown error becomes an absent result, which refuse tells apart from an answer that says
    // no.
    const result = await this.alerts
      .busy(this.texts().alert_loading, () => this.sendCreateTransaction(body))
      .catch(() => undefined);
    const isOrdered = result?.success === true;
    // The cart is emptied before isSending falls, so that the same goods can't be ordered again in
    // between.
    if (isOrdered) await this.emptyCart();
    this.isSending.set(false);
    if (isOrdered) await this.finish(result, { payment_type: body.payment_type, total });
    else await this.refuse(result);
  }

  private body(): TransactionPayload {
    const { membershipSaving } = this.amounts.totals();
    return orderBody({
      company_id: this.appData.appId,
      cart: this.lines.cart(),
      buyer: this.buyer.user(),
      isGuest: this.buyer.isGuest(),
      form: this.form.toSend(),
      payment_type: this.payment.payment_type(),
      totalWeight: this.lines.parcel().totalWeight,
      tip: this.tip.selectedTip(),
      voucher: this.voucher.applied(),
      membershipGroupDiscount: this.discounts.amounts().membershipGroupDiscount,
      membershipSaving,
      additions: [this.address.addition(), this.delivery.addition(), this.dropship.addition()],
    });
  }

  private async sendCreateTransaction(body: TransactionPayload): Promise<OrderAnswer> {
    // With neither option on, the company is known here. With either, it is looked up from the
    // products first, which costs one more wait before the order is sent.
    if (!this.options.isOn('multi_vendor_enabled') && !this.options.isOn('multi_merchant_enabled')) {
      return this.funcShoppingCart.createTransaction(body, { company_id: this.ownCompany() });
    }
    const { result, company_id, message } = await this.cartChecks.getProductCompanyId(
      String(body.product_ids),
    );
    // No order is sent in this case. The answer takes the form of a refusal, with isMixed set so
    // that refuse empties the cart after telling the buyer.
    if (result !== 'success') return { success: false, message, isMixed: true };
    return this.funcShoppingCart.createTransaction(body, { company_id });
  }

  /** School products are ordered from the school's own company. */
  private ownCompany(): Id {
    // A cart without school products and a missing or empty option both fall back to the app's own
    // id.
    return (this.cartOptions.isSchool() && this.options.getOption('school_company_id')) || this.appData.appId;
  }

  private async refuse(result: OrderAnswer | undefined): Promise<void> {
    const texts = this.texts();
    // No result, or one that refusalOf makes nothing of, ends in the general failure message.
    const refusal = result && refusalOf(result, texts);
    if (!refusal) await this.shopAlerts.tellFailure();
    else if (!refusal.remove) await this.alerts.show(refusal);
    else {
      // Both sides are compared as text, so a number and its string match. The cart's own ids are
      // what is passed on: with 12 and 99 refused and '12' and '15' in the cart, only '12' is
      // removed.
      const gone = refusal.remove.map(String);
      const ids = this.lines.cart().map(({ id }) => id);
      const buttons = [{ text: texts.alert_unavailable_product_button_remove }];
      const agreed = await this.alerts.show({ ...refusal, buttons });
      // Without the buyer's consent the refused products stay in the cart.
      if (agreed) await this.lines.removeProduct(...ids.filter((id) => gone.includes(String(id))));
    }
    // Only an answer leads to either step. When the sending itself failed, cart and amounts are
    // left as they were.
    if (result?.isMixed) await this.emptyCart();
    else if (result) this.inquiries.askAnew();
  }

  private emptyCart(): Promise<void> {
    return harmless('Emptying the cart', () => this.productProvider.emptyProducts());
  }

  /** The cart has become an order; what is left to do is to pay it. */
  private async finish(
    result: TransactionResult,
    paid: Pick<OpenPayment, 'payment_type' | 'total'>,
  ): Promise<void> {
    const payment: OpenPayment = {
      ...paid,
      order_id: result.return_order_id,
      url: paymentAddress(paid.payment_type, result),
      page: { url: 'transaction-detail', id: result.return_trans_id },
    };
    this.form.refreshFields();
    const { alert_header_checkout: header, text_success_alert: message } = this.texts();
    // If the buyer doesn't go on to pay, the order stands all the same, and guest mode is not left
    // here.
    if (!(await this.paymentStep.askToPay({ header, message }, this.newAsker().isOnPage))) return;
    // Guest mode is left before paying only where the payment's road has no gateway; with one,
    // this step is skipped.
    if (!this.paymentStep.roadOf(payment).gateway) await this.buyer.leaveGuestMode();
    await this.paymentStep.payNow(payment);
  }
}
