import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ActionRequest } from '@core/actions/actions';
import { AnswerSource } from '@core/backend/saved-answers';
import { ContentParams, PageType } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { parseJson, toList, toText } from '@core/data/json';
import { ReceiptUpload } from '@core/files/receipt-upload';
import { readPhone } from '@core/forms/field-values';
import { HandOver } from '@core/navigation/hand-over';
import {
  awaitsTransfer,
  DeliveryNames,
  footerOf,
  hasInvoice,
  isContribution,
  isDelivered,
  isGuestOrder,
  isRefundRequested,
  readAmount,
  showsConfirmation,
  TransactionDetail,
} from '@core/orders/order';
import { Alerts } from '@core/overlays/alerts';
import { Modals } from '@core/overlays/modals';
import { ContentPage } from '@core/pages/content-page';
import { FuncDana } from '@core/shop/func-dana';
import { paymentTypeNames } from '@core/shop/payment-names';
import { PaymentFlow } from '@core/shop/payment-flow';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { AppIcon } from '@ui/app-icon';
import { FactRows } from '@ui/orders/fact-rows';
import { FlatCard } from '@ui/orders/flat-card';
import { OrderFooterBar, OrderStep } from '@ui/orders/order-footer';
import { ReceiptCard } from '@ui/orders/receipt-card';
import { StatusBadge } from '@ui/orders/status-badge';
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
    StatusBadge,
  ],
  providers: [OrderActions, OrderTracking],
  templateUrl: './transaction-detail.page.html',
  styleUrl: './transaction-detail.page.scss',
})
export default class TransactionDetailPage extends ContentPage<TransactionDetail> {
  private readonly orderActions = inject(OrderActions);
  private readonly alerts = inject(Alerts);
  private readonly funcDana = inject(FuncDana);
  private readonly handOver = inject(HandOver);
  private readonly modals = inject(Modals);
  private readonly receiptUpload = inject(ReceiptUpload);
  private readonly shopAlerts = inject(ShopAlerts);
  private readonly tracking = inject(OrderTracking);
  protected readonly options = inject(DataOption);
  protected readonly texts = uiTexts(orderTexts);
  private readonly paymentNames = uiTexts(paymentTypeNames);

  protected override readonly pageType: PageType = 'transaction-detail';
  protected override readonly needsId = true;
  protected override readonly loadsOn = 'showing';
  protected override readonly about = ['trans_master'] as const;
  override readonly showBackButton = signal(true).asReadonly();
  readonly title = computed(() => this.answer()?.trans_master.order_id ?? '');

  // ---- What the cards show

  private readonly told = computed(() => {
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
      awaitsReceipt:
        (readAmount(order.trans_master.total_price) ?? 0) > 0 && awaitsTransfer(order.trans_master),
      isContribution: isContribution(order),
      showsConfirmation: showsConfirmation(order),
      isDelivered: this.options.isOn('vendor_enabled') && isDelivered(order.trans_master),
    };
  });
  protected readonly tracks = computed(() => trackingCards(this.tracking.tracks(), this.texts()));
  protected readonly footer = computed(() => {
    const order = this.answer();
    const isAsked = this.funcDana.refundsAsked().some((id) => String(id) === String(this.id));
    return order && footerOf(order, isRefundRequested(order, isAsked));
  });
  protected readonly receiptProgress = computed(() => {
    const { uploadId, part } = this.receiptUpload.progress() ?? {};
    return String(uploadId) === String(this.id) ? part : undefined;
  });
  /** Whoever confirms sees it at once; the next answer knows it, too. */
  protected readonly names = linkedSignal<DeliveryNames>(() => this.answer()?.delivery_status_data ?? {});
  protected readonly newPaymentType = signal<string | undefined>(undefined);

  /** The chat with the client about this order. */
  protected readonly chat = computed(() => {
    const share = parseJson<{ whatsapp_number?: unknown; content?: unknown }>(
      this.options.getOption('share_transaction_detail_content'),
    );
    if (!this.options.isOn('share_transaction_detail_enabled') || !share?.whatsapp_number) return undefined;
    const { phone_code, phone_number } = readPhone(share.whatsapp_number);
    const message = (toText(share.content) ?? '').replace('[ORDER_ID]', () => this.title());
    return { phone_no: phone_code + phone_number, message };
  });

  // ---- Loading

  private readonly isActing = signal(false);
  /** The answers that have come from the back-end, and not out of the storage */
  private readonly live = new WeakSet<TransactionDetail>();
  /** Whether the back-end has said this since the buyer last did something. A copy may be older than a payment. */
  private readonly isCurrent = signal(false);
  protected readonly isReady = computed(() => this.isCurrent() && !this.isActing());

  constructor() {
    super();
    inject(PaymentFlow)
      .returns.pipe(takeUntilDestroyed())
      .subscribe(() => void this.askAgain());
  }

  protected override needsUser(order?: TransactionDetail): boolean {
    return order !== undefined && !isGuestOrder(order);
  }

  protected override async params(): Promise<ContentParams> {
    await this.userData.getUser();
    return {};
  }

  /** A guest's order is kept for everybody who has its address, a member's for that member alone. */
  protected override owner(): AnswerSource<TransactionDetail>['personalTo'] {
    const reader = this.userData.user()?.id ?? '';
    return (order) => (isGuestOrder(order) ? undefined : reader);
  }

  protected override async request(params: ContentParams): Promise<TransactionDetail> {
    const order = await super.request(params);
    this.live.add(order);
    return order;
  }

  protected override take(order: TransactionDetail): void {
    super.take(order);
    const isLive = this.live.has(order);
    this.isCurrent.set(isLive);
    if (isLive) this.tracking.follow(order);
  }

  private async askAgain(): Promise<void> {
    this.isCurrent.set(false);
    await this.renew();
  }

  // ---- What the buyer does

  /** One thing at a time. Before the next one is offered, the order tells how it stands now. */
  private async act(run: (order: TransactionDetail) => Promise<unknown>): Promise<boolean> {
    const order = this.answer();
    if (!order || !this.isReady() || this.alerts.isOpen) return false;
    this.isActing.set(true);
    try {
      await run(order);
      await this.askAgain();
    } finally {
      this.isActing.set(false);
    }
    return true;
  }

  protected takeStep(step: OrderStep): void {
    if (step === 'explain') this.explain();
    else if (step === 'pay') void this.continuePayment();
    else if (step === 'refund') void this.act((order) => this.orderActions.requestRefund(order));
    else void this.sendReceipt(step);
  }

  protected explain(): void {
    void this.modals.open(this.footer() === 'contribute' ? 'how-to-contribute' : 'how-to-pay');
  }

  private continuePayment(): Promise<boolean> {
    return this.act(async (order) => {
      const end = await this.orderActions.pay(order);
      // What was shown is over.
      if (end && end !== 'elsewhere' && end !== 'refused') this.answer.set(undefined);
    });
  }

  protected sendReceipt(source: 'camera' | 'photolibrary'): Promise<boolean> {
    return this.act(async (order) => {
      const isSent = await this.orderActions.sendReceipt(order, source);
      // A guest has no list to go to.
      if (isSent && this.userData.user()) await this.pageNavProvider.openPage({ url: 'transaction-list' });
    });
  }

  protected async changePaymentType(code: string): Promise<void> {
    this.newPaymentType.set(code);
    const isSent = await this.act((order) => this.orderActions.changePaymentType(order, code));
    const isChanged = this.isCurrent() && this.answer()?.trans_master.payment_type === code;
    if (isSent && isChanged) return;
    this.newPaymentType.set(undefined);
    if (isSent) await this.shopAlerts.tellFailure();
  }

  protected confirmDelivery(names: DeliveryNames): Promise<boolean> {
    return this.act((order) => this.orderActions.confirmDelivery(order, names, () => this.names.set(names)));
  }

  protected async complete(): Promise<void> {
    if (!this.isReady() || this.alerts.isOpen) return;
    if (await this.orderActions.askToComplete()) await this.act((order) => this.orderActions.complete(order));
  }

  protected complain(): void {
    this.execFunction({ action: 'push_page', data: { url: 'complaint-list', id: this.id } });
  }

  protected async viewInvoice(): Promise<void> {
    const order = this.answer();
    if (!order || this.alerts.isOpen) return;
    const url = await this.orderActions.invoiceAddress(order);
    if (url) this.execFunction({ action: 'open_url', data: { url } });
  }

  /** The pages about complaints read there which order is meant. */
  override execFunction(request: ActionRequest): void {
    const { trans_master, trans_details } = this.answer() ?? {};
    this.handOver.transComplainedData = {
      transId: String(trans_master?.id ?? ''),
      orderId: String(trans_master?.order_id ?? ''),
      producId: String(toList(trans_details)[0]?.product_post_id ?? ''),
    };
    super.execFunction(request);
  }
}
