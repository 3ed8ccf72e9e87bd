/*
 * Shows one order at a biller and works out what the buyer can still do about it. `OrderPage` is
 * the frame: this class tells it how to request the order and how to pay for it, and reads the
 * result back from `answer()`. All that is shown is computed from that answer, with empty values
 * standing in until it arrives. `footer` picks the action for the order, and `awaitsReceipt`
 * builds on that choice.
 */
import { Component, computed, inject } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ApiService } from '@core/backend/api-service';
import { capitalize } from '@core/client/language-provider';
import { UiTextTable, uiTexts } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { OrderFooter, readAmount } from '@core/orders/order';
import { OrderPage, PayableOrder } from '@core/pages/order-page';
import { billerPaymentNames, isBillPaidOnline } from '@core/shop/biller-payments';
import { Payment } from '@core/shop/payment-flow';
import { money } from '@core/shop/prices';
import { FactRow, FactRows } from '@ui/orders/fact-rows';
import { FlatCard } from '@ui/orders/flat-card';
import { OrderFooterBar } from '@ui/orders/order-footer';
import { ReceiptCard } from '@ui/orders/receipt-card';
import { SumCard } from '@ui/orders/sum-card';
import { PageFrame } from '@ui/page-frame';

interface PpobTransactionDetail extends PayableOrder {
  /**
   * Adds the fields of a biller's order to those the base type already has. Most may be missing or
   * null, hence the fallbacks wherever they are read.
   */
  trans_master: PayableOrder['trans_master'] & {
    amount?: number | string;
    price?: number | string;
    status: string;
    transfer_receipt?: string | null;
    customer_id?: string | null;
    product_type?: string | null;
    product_name?: string | null;
    date_created?: string | null;
    name?: string | null;
  };
}

/**
 * Saves repeating the table's name: `ofOrder('Total')` gives `['Total', 'ui_texts_transactions']`.
 */
const ofOrder = (text: string): UiTextTable[string] => [text, 'ui_texts_transactions'];

/** An order at the biller's: a bill, a top-up or phone credit. */
@Component({
  selector: 'app-transaction-detail-ppob',
  imports: [FactRows, FlatCard, IonFooter, OrderFooterBar, PageFrame, ReceiptCard, SumCard],
  templateUrl: './transaction-detail-ppob.page.html',
})
export default class TransactionDetailPpobPage extends OrderPage<PpobTransactionDetail> {
  private readonly services = inject(ApiService);
  protected readonly texts = uiTexts({
    subtitle_text_total: ofOrder('Total'),
    subtitle_text_product_detail: ofOrder('Your Order'),
    text_nomor_handphone: ['Nomor Handphone', 'ui_texts_top_up_pulsa'],
    text_category: ['Category', 'ui_texts_top_up_pulsa'],
    text_product_name: ['Product Name', 'ui_texts_top_up_pulsa'],
    subtitle_text_transaction_detail: ofOrder('Transaction Detail'),
    subtitle_text_payment: ofOrder('Payment'),
    ui_text_transaction_code: ofOrder('Transaction Code'),
    ui_text_date: ofOrder('Date'),
    ui_text_status: ofOrder('Status'),
    ui_text_name: ofOrder('Name'),
  });
  private readonly paymentNames = uiTexts(billerPaymentNames('ui_texts_shopping_cart'));

  protected override readonly about = ['trans_master'] as const;
  protected override readonly keepsCopy = false;
  protected override readonly receiptType = 'transaction-ppob';
  readonly title = computed(() => this.answer()?.trans_master.order_id ?? '');

  protected readonly total = computed(() =>
    money(this.options.currency(), this.answer()?.trans_master.amount),
  );
  /**
   * Unlike `detail`, this gives its three rows even before the answer is there, with empty values.
   * The product type is put in lower case before it is capitalized, so "PULSA" reaches
   * `capitalize` as "pulsa".
   */
  protected readonly purchase = computed<FactRow[]>(() => {
    const { customer_id, product_type, product_name } = this.answer()?.trans_master ?? {};
    const texts = this.texts();
    return [
      { label: texts.text_nomor_handphone, value: customer_id ?? '' },
      { label: texts.text_category, value: capitalize((toText(product_type) ?? '').toLowerCase()) },
      { label: texts.text_product_name, value: product_name ?? '' },
    ];
  });
  /**
   * No rows at all until the order is known. A payment type without a name in `paymentNames`
   * leaves its value blank instead of showing the raw code.
   */
  protected readonly detail = computed<FactRow[]>(() => {
    const order = this.answer()?.trans_master;
    if (!order) return [];
    const texts = this.texts();
    return [
      { label: texts.subtitle_text_payment, value: this.paymentNames()[order.payment_type] ?? '' },
      { label: texts.ui_text_transaction_code, value: order.order_id },
      { label: texts.ui_text_date, value: order.date_created ?? '' },
      { label: texts.ui_text_status, value: capitalize(toText(order.status) ?? '') },
      { label: texts.ui_text_name, value: capitalize(toText(order.name) ?? '') },
    ];
  });
  /**
   * Narrower than the footer: a manual order with the status "success" keeps the "transfer" footer
   * but awaits no receipt. What counts is `price`, not the `amount` shown as total, and a price
   * that is missing or can't be read counts as 0, so nothing is awaited.
   */
  protected readonly awaitsReceipt = computed(() => {
    const { price, status } = this.answer()?.trans_master ?? {};
    return this.footer() === 'transfer' && status !== 'success' && (readAmount(price) ?? 0) > 0;
  });
  /**
   * Manual payment is tested first. Manual and "pending" gives "transfer"; manual and "cancelled"
   * falls through to the last line, where the status isn't "pending", and gives undefined. Other
   * payment types get "pay" only while pending and only if the bill is paid online. Before the
   * answer arrives both values are empty strings, so there is no footer.
   */
  protected readonly footer = computed((): OrderFooter | undefined => {
    const { status = '', payment_type = '' } = this.answer()?.trans_master ?? {};
    if (payment_type === 'manual' && !['cancelled', 'completed'].includes(status)) return 'transfer';
    return status === 'pending' && isBillPaidOnline(payment_type) ? 'pay' : undefined;
  });

  protected override needsUser(): boolean {
    return true;
  }

  protected override request(): Promise<PpobTransactionDetail> {
    return this.services.getWithToken('get_ppob_transaction_detail', { transaction_id: this.id });
  }

  /**
   * Keeps what the base class says about the payment and replaces only where the token comes from.
   * The spread has to stand first, or a `tokenFrom` of the base would win.
   */
  protected override paymentOf(order: PpobTransactionDetail): Payment {
    return { ...super.paymentOf(order), tokenFrom: 'post_midtrans_token_rajabiller' };
  }
}
