/*
 * Shows one order and carries out what its buyer can do with it, from paying another way to
 * confirming delivery or opening the invoice. The loaded answer is the common source: title,
 * cards, footer and delivery names are derived from it and follow when it changes. Taking in an
 * order also starts the courier requests, whose results reach the page through a signal of their
 * own. Steps that alter the order are passed as callbacks to the inherited act, while OrderActions
 * does the asking.
 */
import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ActionRequest } from '@core/actions/actions';
import { PageType } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { parseJson, toList, toText } from '@core/data/json';
import { readPhone } from '@core/forms/field-values';
import { HandOver } from '@core/navigation/hand-over';
import {
  awaitsReceipt,
  DeliveryNames,
  footerOf,
  hasInvoice,
  isContribution,
  isDelivered,
  isGuestOrder,
  isRefundRequested,
  orderMeta,
  OrderStep,
  showsConfirmation,
  TransactionDetail,
} from '@core/orders/order';
import { OrderPage } from '@core/pages/order-page';
import { FuncDana } from '@core/shop/func-dana';
import { Payment } from '@core/shop/payment-flow';
import { paymentTypeNames } from '@core/shop/payment-services';
import { failureAlert } from '@core/shop/shop-alerts';
import { AppIcon } from '@ui/app-icon';
import { FactRows } from '@ui/orders/fact-rows';
import { FlatCard } from '@ui/orders/flat-card';
import { OrderFooterBar } from '@ui/orders/order-footer';
import { ReceiptCard } from '@ui/orders/receipt-card';
import { SumCard } from '@ui/orders/sum-card';
import { PageFrame } from '@ui/page-frame';
import { DeliveryStatus } from './delivery-status';
import { LineSlides } from './line-slides';
import { OrderActions } from './order-actions';
import { OrderAddresses } from './order-addresses';
import { amountCards, deliveryCard, detailCard, dropshipperCard, isPickup, priceText } from './order-facts';
import { orderLine } from './order-lines';
import { orderTexts } from './order-texts';
import { OrderTracking, trackingCards } from './order-tracking';
import { PaymentTypeCard } from './payment-type-card';

/** An order: what it holds, how it stands, and what its buyer can do about it. */
@Component({
  selector: 'app-transaction-detail',
  imports: [
    AppIcon,
    DeliveryStatus,
    FactRows,
    FlatCard,
    IonButton,
    IonFooter,
    LineSlides,
    OrderAddresses,
    OrderFooterBar,
    PageFrame,
    PaymentTypeCard,
    ReceiptCard,
    SumCard,
  ],
  providers: [OrderActions, OrderTracking],
  templateUrl: './transaction-detail.page.html',
  styleUrl: './transaction-detail.page.scss',
})
export default class TransactionDetailPage extends OrderPage<TransactionDetail> {
  private readonly orderActions = inject(OrderActions);
  private readonly funcDana = inject(FuncDana);
  private readonly handOver = inject(HandOver);
  /**
   * Provided by this component, so each page instance has its own tracks and starts with none.
   */
  private readonly tracking = inject(OrderTracking);
  protected readonly texts = uiTexts(orderTexts);
  private readonly paymentNames = uiTexts(paymentTypeNames);

  protected override readonly pageType: PageType = 'transaction-detail';
  protected override readonly about = ['trans_master'] as const;
  /** A guest's order is kept for everybody who has its address, a member's for that member alone. */
  protected override readonly isForAll = isGuestOrder;
  readonly title = computed(() => this.answer()?.trans_master.order_id ?? '');

  // ---- What the cards show

  private readonly told = computed(() => {
    // Bundles what the card builders share. It is undefined until there is an answer, and the
    // cards are then undefined as well.
    const order = this.answer();
    return order && { order, options: this.options, texts: this.texts(), names: this.paymentNames() };
  });
  protected readonly cards = computed(() => {
    const told = this.told();
    if (!told) return undefined;
    const { order } = told;
    return {
      total: priceText(this.options, order.trans_master.total_price, 0),
      lines: toList(order.trans_details).map((item) => orderLine(item, told)),
      amounts: amountCards(told),
      detail: detailCard(told),
      log: toList(order.trans_status_log),
      dropshipper: dropshipperCard(told),
      delivery: deliveryCard(told),
      isPickup: isPickup(order),
      hasInvoice: this.options.isOn('view_transaction_invoice_enabled') && hasInvoice(order.trans_master),
      awaitsReceipt: awaitsReceipt(order.trans_master),
      isContribution: isContribution(order),
      showsConfirmation: showsConfirmation(order),
      isDelivered: this.options.isOn('vendor_enabled') && isDelivered(order.trans_master),
    };
  });
  protected readonly tracks = computed(() => trackingCards(this.tracking.tracks(), this.texts()));
  protected readonly footer = computed(() => {
    const order = this.answer();
    // Ids are compared as strings because one side may hold a number and the other text: 12 and
    // '12' count as the same order.
    const isAsked = this.funcDana.refundsAsked().some((id) => String(id) === String(this.id));
    return order && footerOf(order, isRefundRequested(order, isAsked));
  });
  /** Whoever confirms sees it at once; the next answer knows it, too. */
  protected readonly names = linkedSignal<DeliveryNames>(() => this.answer()?.delivery_status_data ?? {});
  /**
   * Holds the code from the moment it is chosen. It is cleared again if the change does not go
   * through, which takes the selection out of the payment card.
   */
  protected readonly newPaymentType = signal<string | undefined>(undefined);

  /** The chat with the client about this order. */
  protected readonly chat = computed(() => {
    const share = parseJson<{ whatsapp_number?: unknown; content?: unknown }>(
      this.options.getOption('share_transaction_detail_content'),
    );
    // Without the switch or a number to write to there is no chat at all. A missing message alone
    // does not prevent it; the text is then empty.
    if (!this.options.isOn('share_transaction_detail_enabled') || !share?.whatsapp_number) return undefined;
    const { phone_code, phone_number } = readPhone(share.whatsapp_number);
    // The order id comes from a function because replace reads patterns such as $& in a
    // replacement string, but takes a function's result literally.
    const message = (toText(share.content) ?? '').replace('[ORDER_ID]', () => this.title());
    return { phone_no: phone_code + phone_number, message };
  });

  // ---- Loading

  protected override needsUser(order?: TransactionDetail): boolean {
    // Until the order is there nobody can tell whose it is, so no user is demanded. Once it has
    // come, a member's order needs one and a guest's does not.
    return order?.trans_master !== undefined && !isGuestOrder(order);
  }

  protected override take(order: TransactionDetail): void {
    super.take(order);
    // The couriers are asked only if the page is still current after the base class has taken the
    // order in, so a late answer starts no tracking.
    if (this.isCurrent()) this.tracking.follow(order);
  }

  // ---- What the buyer does

  protected override takeStep(step: OrderStep): void {
    // Only two cases are handled here: a refund, and an explanation while the footer is
    // 'contribute'. An 'explain' under any other footer goes to the base class like the remaining
    // steps.
    if (step === 'refund') void this.act((order) => this.orderActions.requestRefund(order));
    else if (step === 'explain' && this.footer() === 'contribute') this.explain('how-to-contribute');
    else super.takeStep(step);
  }

  /** A wallet wants to know what is paid for. */
  protected override paymentOf(order: TransactionDetail): Payment {
    // Adds the wallet's data to the base payment without touching its other fields. A missing
    // total_price becomes 0, and the lines pass through toList, so the wallet part has a price and
    // a list.
    const { trans_master: transaction, trans_details } = order;
    const forWallet = {
      transaction: { ...transaction, total_price: transaction.total_price ?? 0 },
      items: toList(trans_details),
      acquirementId: orderMeta(order, 'dana_acquirement_id'),
    };
    return { ...super.paymentOf(order), forWallet };
  }

  protected async changePaymentType(code: string): Promise<void> {
    this.newPaymentType.set(code);
    // Created before the wait, so that a later alert belongs to the page as it was when the buyer
    // chose.
    const asker = this.newAsker();
    const isSent = await this.act((order) => this.orderActions.changePaymentType(order, code));
    // Being sent is not proof of the change, so the code is compared with the payment type in the
    // current answer. This relies on that answer being up to date once act has resolved. If it was
    // sent but the old type still stands, the selection is cleared and the failure alert shown; if
    // it was not sent, it is cleared with no alert from here.
    const isChanged = this.isCurrent() && this.answer()?.trans_master.payment_type === code;
    if (isSent && isChanged) return;
    this.newPaymentType.set(undefined);
    if (isSent) await asker.tell(failureAlert);
  }

  protected confirmDelivery(names: DeliveryNames): Promise<boolean> {
    // The callback lets OrderActions put the new names on show. They hold until the linked
    // signal's source changes, when the names are read from the answer again.
    return this.act((order) => this.orderActions.confirmDelivery(order, names, () => this.names.set(names)));
  }

  protected async complete(): Promise<void> {
    // Stops a second question from opening over an alert that is already up, or before the page is
    // ready. The order is completed only after the buyer agrees.
    if (!this.isReady() || this.alerts.isOpen) return;
    if (await this.orderActions.askToComplete()) await this.act((order) => this.orderActions.complete(order));
  }

  protected complain(): void {
    // Goes through the override below, which stores the order's ids before the page is pushed.
    this.execFunction({ action: 'push_page', data: { url: 'complaint-list', id: this.id } });
  }

  protected async viewInvoice(): Promise<void> {
    const order = this.answer();
    if (!order || this.alerts.isOpen) return;
    const asker = this.newAsker();
    const url = await this.orderActions.invoiceAddress(order);
    // Fetching the address takes time, so it is opened only if the asker is still on the page.
    // Without an address nothing happens here.
    if (url && asker.isOnPage) this.execFunction({ action: 'open_url', data: { url } });
  }

  /** The pages about complaints read there which order is meant. */
  override execFunction(request: ActionRequest): void {
    // Runs for each request that passes through, not only for complaints. The ids must be stored
    // before the base class acts, or the page it opens could read those of an earlier order. Only
    // the first line's product is handed over, and whatever is missing becomes an empty string
    // rather than 'undefined'.
    const { trans_master, trans_details } = this.answer() ?? {};
    this.handOver.transComplainedData.set({
      transId: String(trans_master?.id ?? ''),
      orderId: String(trans_master?.order_id ?? ''),
      producId: String(toList(trans_details)[0]?.product_post_id ?? ''),
    });
    super.execFunction(request);
  }
}
