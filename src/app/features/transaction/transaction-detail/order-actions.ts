import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { ApiFunction } from '@core/backend/api-urls';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { ReceiptUpload } from '@core/files/receipt-upload';
import { DeliveryNames, isGuestOrder, orderMeta, TransactionDetail } from '@core/orders/order';
import { Alerts } from '@core/overlays/alerts';
import { FuncDana } from '@core/shop/func-dana';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { PaymentEnd, PaymentFlow } from '@core/shop/payment-flow';
import { resultAlert } from '@core/shop/payment-result';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { UserData } from '@core/user/user-data';
import { toList } from '@core/data/json';
import { orderTexts } from './order-texts';

interface Answer {
  result?: string;
  status?: string;
  message?: string;
}

/** What a buyer does with an order. Each step is sent once, and tells how it ended. */
@Injectable()
export class OrderActions {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly funcDana = inject(FuncDana);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly paymentFlow = inject(PaymentFlow);
  private readonly receiptUpload = inject(ReceiptUpload);
  private readonly services = inject(ApiService);
  private readonly shopAlerts = inject(ShopAlerts);
  private readonly userData = inject(UserData);
  private readonly texts = uiTexts(orderTexts);

  async pay(order: TransactionDetail): Promise<PaymentEnd | undefined> {
    const { trans_master: transaction, trans_details } = order;
    const { id, order_id, payment_type, payment_url } = transaction;
    const acquirementId = orderMeta(order, 'dana_acquirement_id');
    const forWallet = {
      transaction: { ...transaction, total_price: transaction.total_price ?? 0 },
      items: toList(trans_details),
      acquirementId,
    };
    const payment = { payment_type, id, order_id, url: payment_url || undefined, forWallet };
    const result = await this.paymentFlow.pay(payment);
    const alert = result && resultAlert(payment_type, result, this.texts());
    if (alert) await this.alerts.show(alert);
    return result?.end;
  }

  /** Whether it has worked, only the order itself can tell. */
  async changePaymentType({ trans_master }: TransactionDetail, new_payment_type: string): Promise<void> {
    const body = { origin_order_id: trans_master.order_id, new_payment_type };
    await this.send('change_payment_type', body, this.texts().ui_text_loading_changing_payment_type);
  }

  /** `onSuccess` is called before the buyer has read the thanks. */
  async confirmDelivery(
    { trans_master }: TransactionDetail,
    names: DeliveryNames,
    onSuccess: () => void,
  ): Promise<void> {
    const body = { transaction_id: trans_master.id, ...names };
    const answer = await this.send('approve_user_transaction', body);
    const isConfirmed = answer?.status === 'success';
    if (isConfirmed) onSuccess();
    const texts = this.texts();
    await this.alerts.show({
      header: texts.ui_popup_title_confirm_delivery,
      message: texts[`ui_popup_confirm_delivery_${isConfirmed ? 'success' : 'failed'}`],
      buttons: [{ text: 'OK' }],
    });
  }

  askToComplete(): Promise<boolean> {
    const { ui_text_complete_transaction_title: header, ui_text_complete_transaction_message: message } =
      this.texts();
    return this.alerts.ask({ header, message });
  }

  async complete({ trans_master }: TransactionDetail): Promise<void> {
    const answer = await this.send('complete_transaction', { trans_id: trans_master.id });
    const texts = this.texts();
    const outcome = answer?.result === 'success' ? 'success' : 'failed';
    await this.alerts.show({
      header: texts.ui_text_complete_transaction_title,
      message: answer?.message || texts[`ui_text_complete_transaction_${outcome}`],
    });
  }

  async requestRefund({ trans_master: { id } }: TransactionDetail): Promise<void> {
    const answer = await this.busy(() => this.funcDana.requestRefund(id));
    const isRequested = answer?.result === 'success';
    await this.alerts.show({
      header: this.texts().ui_text_dana,
      message: isRequested ? 'Success request refund' : 'Failed request refund',
    });
    if (isRequested) this.funcDana.refundsAsked.update((ids) => [...ids, id]);
  }

  /** True when the receipt is there. */
  async sendReceipt(
    { trans_master }: TransactionDetail,
    source: 'camera' | 'photolibrary',
  ): Promise<boolean> {
    const result = await this.receiptUpload.send(trans_master.id, 'transaction', source);
    const { alert_header_transaction_detail: header, alert_content_upload_receipt_success: message } =
      this.texts();
    if (result === 'accepted') await this.alerts.show({ header, message, buttons: [{ text: 'OK' }] });
    if (result === 'failed') await this.shopAlerts.tellFailure();
    return result === 'accepted';
  }

  /** Where the invoice is to be read. The address holds a token, so it is nobody else's business. */
  async invoiceAddress(order: TransactionDetail): Promise<string | undefined> {
    const address = await this.busy(async () => {
      const buyer = isGuestOrder(order)
        ? (await this.funcShoppingCart.getGuestUser()).user
        : await this.userData.getUser();
      if (!buyer) throw new Error('Nobody has bought this');
      const [user, transaction, token] = [
        buyer.id,
        order.trans_master.id,
        await this.services.getToken(),
      ].map(encodeURIComponent);
      return `${this.appData.apiBaseUrl}/v1/transaction/view-invoice/${user}/${transaction}?token=${token}`;
    });
    if (!address) await this.shopAlerts.tellFailure();
    return address;
  }

  private send(key: ApiFunction, body: object, message?: string): Promise<Answer | undefined> {
    return this.busy(() => this.services.postWithToken<Answer>(key, body), message);
  }

  /** Nothing when no answer has come. The request has logged its failure. */
  private busy<T>(work: () => Promise<T>, message = this.texts().alert_loading): Promise<T | undefined> {
    return this.alerts.busy(message, work).catch(() => undefined);
  }
}
