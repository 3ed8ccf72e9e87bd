import { computed, Directive, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ApiError } from '@core/backend/api-service';
import { AnswerSource } from '@core/backend/saved-answers';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Latest } from '@core/data/latest';
import { Id } from '@core/data/records';
import { ReceiptUpload } from '@core/files/receipt-upload';
import { OrderStep } from '@core/orders/order';
import { Alerts } from '@core/overlays/alerts';
import { Asker } from '@core/overlays/asker';
import { Modals } from '@core/overlays/modals';
import { Payment, PaymentFlow } from '@core/shop/payment-flow';
import { outcomeTexts, resultAlert, serviceTexts } from '@core/shop/payment-result';
import { failureAlert } from '@core/shop/shop-alerts';
import { ContentPage } from './content-page';

/** How long after a question that got no answer the next one follows */
const PAUSE = 5_000;

export interface PayableOrder {
  trans_master: { id: Id; order_id: string; payment_type: string; payment_url?: string | null };
}

function nothingIfRefused(error: unknown): undefined {
  if (!(error instanceof ApiError) || error.status < 400 || error.status >= 500) throw error;
}

/**
 * An order that its buyer may still have to pay, online or by transfer. Each step is taken once, and before
 * the next one is offered, the back-end tells how the order stands now.
 */
@Directive()
export abstract class OrderPage<Order extends PayableOrder> extends ContentPage<Order> {
  protected readonly alerts = inject(Alerts);
  private readonly modals = inject(Modals);
  protected readonly options = inject(DataOption);
  private readonly paymentFlow = inject(PaymentFlow);
  private readonly receiptUpload = inject(ReceiptUpload);
  private readonly paymentTexts = uiTexts({
    ...outcomeTexts,
    ...serviceTexts,
    alert_header_transaction_detail: ['Transaction Detail', 'ui_texts_transactions'],
    alert_content_upload_receipt_success: ['Receipt has successfully uploaded', 'ui_texts_transactions'],
  });

  protected override readonly needsId = true;
  protected override readonly asksOnEntry: boolean = true;
  protected override readonly expires = true;
  override readonly showBackButton = signal(true).asReadonly();
  protected readonly receiptType: 'transaction' | 'transaction-ppob' = 'transaction';

  /** The back-end has answered, and knows of no such order. */
  private readonly isUnknown = signal(false);
  override readonly showSkeleton = computed(() => this.isWaiting() && !this.isUnknown());
  private readonly isActing = signal(false);
  /** The answers that have come from the back-end, and not out of the storage */
  private readonly live = new WeakSet<Order>();
  /** Whether the back-end has said this since the buyer last did something. A copy may be older than a payment. */
  protected readonly isCurrent = signal(false);
  /** The buyer has done something, and the back-end has been asked in vain what came of it. */
  private readonly isLost = signal(false);
  private readonly questions = new Latest();
  protected readonly isReady = computed(() => this.isCurrent() && !this.isActing());
  protected readonly receiptProgress = computed(() => {
    const { uploadId, part } = this.receiptUpload.progress() ?? {};
    return String(uploadId) === String(this.id) ? part : undefined;
  });

  constructor() {
    super();
    this.paymentFlow.returns.pipe(takeUntilDestroyed()).subscribe(() => void this.askAgain());
    effect((onCleanup) => {
      if (!this.isLost()) return;
      const timer = setTimeout(() => void this.askAgain(), PAUSE);
      onCleanup(() => clearTimeout(timer));
    });
  }

  protected override async source(isWanted?: () => boolean): Promise<AnswerSource<Order>> {
    const source = await super.source(isWanted);
    const request = async () => {
      const order = await source.request().catch(nothingIfRefused);
      if (order?.trans_master) this.live.add(order);
      else if (this.showSkeleton() && this.newAsker().isOnPage) {
        this.isUnknown.set(true);
        void this.alerts.show(failureAlert);
      }
      return order as Order;
    };
    return { ...source, request };
  }

  protected override take(order: Order): void {
    super.take(order);
    this.isCurrent.set(this.live.has(order));
    this.isLost.set(false);
  }

  protected override followNetwork(isOnline: boolean): Promise<void> {
    return isOnline && this.isLost() ? this.askAgain() : super.followNetwork(isOnline);
  }

  /** Nothing more is offered before the back-end has told how the order stands. */
  private async askAgain(): Promise<void> {
    const isNewest = this.questions.begin();
    this.isCurrent.set(false);
    this.isLost.set(false);
    await this.renew();
    if (isNewest()) this.isLost.set(!this.isCurrent());
  }

  /** One thing at a time. Whether it has been begun. */
  protected async act(run: (order: Order, asker: Asker) => Promise<unknown>): Promise<boolean> {
    const order = this.answer();
    if (!order || !this.isReady() || this.alerts.isOpen) return false;
    this.isActing.set(true);
    try {
      await run(order, this.newAsker());
      await this.askAgain();
    } finally {
      this.isActing.set(false);
    }
    return true;
  }

  /** What the buyer chooses in the order's footer. */
  protected takeStep(step: OrderStep): void {
    if (step === 'explain') this.explain();
    else if (step === 'pay') void this.continuePayment();
    else if (step !== 'refund') void this.sendReceipt(step);
  }

  protected explain(page: 'how-to-pay' | 'how-to-contribute' = 'how-to-pay'): void {
    void this.modals.open(page);
  }

  protected paymentOf({ trans_master }: Order): Payment {
    const { id, order_id, payment_type, payment_url } = trans_master;
    return { payment_type, id, order_id, url: payment_url || undefined };
  }

  protected continuePayment(): Promise<boolean> {
    return this.act(async (order, asker) => {
      const payment = this.paymentOf(order);
      const result = await this.paymentFlow.pay(payment);
      if (!result) return;
      const alert = resultAlert(payment.payment_type, result, this.paymentTexts());
      const goesOn = alert && (await asker.tell(alert));
      if (goesOn && result.end !== 'refused') await this.leavePayment();
    });
  }

  /** Once the service has told how a payment ended, what was shown is over. */
  protected async leavePayment(): Promise<void> {
    this.answer.set(undefined);
  }

  protected sendReceipt(source: 'camera' | 'photolibrary'): Promise<boolean> {
    return this.act(async ({ trans_master }, asker) => {
      const result = await this.receiptUpload.send(trans_master.id, this.receiptType, source);
      if (result === 'accepted') await this.thank(asker);
      if (result === 'failed') await asker.tell(failureAlert);
    });
  }

  /** What comes after a receipt that has been accepted */
  protected async thank(asker: Asker): Promise<void> {
    const { alert_header_transaction_detail: header, alert_content_upload_receipt_success: message } =
      this.paymentTexts();
    const goesOn = await asker.tell({ header, message, buttons: [{ text: 'OK' }] });
    // Neither a guest nor a client without a shop has a list to go to: the order itself shows the receipt.
    const hasList = this.userData.user() && this.options.isOn('shopping_enabled');
    if (goesOn && hasList) await this.pageNavProvider.openPage({ url: 'transaction-list' });
  }
}
