/*
 * Sends a buyer's steps on an order to the backend and reports how they ended in popups. The
 * posted steps go through send, which types the answer and passes the request on to busy, while
 * the refund and the invoice address call busy directly. There a busy message covers the work and
 * a rejection turns into undefined, so the callers look for a missing answer and don't need to
 * catch anything. The order passed in is only read; what has changed on the server has to be
 * fetched again by the caller.
 */
import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { ApiFunction } from '@core/backend/api-urls';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { DeliveryNames, isGuestOrder, TransactionDetail } from '@core/orders/order';
import { Alerts } from '@core/overlays/alerts';
import { FuncDana } from '@core/shop/func-dana';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { UserData } from '@core/user/user-data';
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
  private readonly services = inject(ApiService);
  private readonly shopAlerts = inject(ShopAlerts);
  private readonly userData = inject(UserData);
  private readonly texts = uiTexts(orderTexts);

  /** Whether it has worked, only the order itself can tell. */
  async changePaymentType({ trans_master }: TransactionDetail, new_payment_type: string): Promise<void> {
    // This request names the order by its order_id, whereas the other posted steps send
    // trans_master.id.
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
    // A missing answer is unequal to 'success' too, so a request that broke down and one that was
    // refused end in the same popup. This endpoint is read by its status, the one in complete by
    // its result.
    const isConfirmed = answer?.status === 'success';
    if (isConfirmed) onSuccess();
    const texts = this.texts();
    await this.alerts.show({
      header: texts.ui_popup_title_confirm_delivery,
      message: texts[`ui_popup_confirm_delivery_${isConfirmed ? 'success' : 'failed'}`],
      buttons: [{ text: 'OK' }],
    });
  }

  /**
   * Only asks. The method complete sends its request without a question, so the caller has to
   * await this one first.
   */
  askToComplete(): Promise<boolean> {
    const { ui_text_complete_transaction_title: header, ui_text_complete_transaction_message: message } =
      this.texts();
    return this.alerts.ask({ header, message });
  }

  async complete({ trans_master }: TransactionDetail): Promise<void> {
    const answer = await this.send('complete_transaction', { trans_id: trans_master.id });
    const texts = this.texts();
    // The outcome is narrowed to two words because it completes the key of a text. That text is
    // the fallback: a message from the server goes first, and an empty one is passed over by the
    // || below.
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
    // Runs once the popup's promise has resolved, and only for an accepted request. A new array is
    // built because a signal given its old reference back would notify nobody.
    if (isRequested) this.funcDana.refundsAsked.update((ids) => [...ids, id]);
  }

  /** Where the invoice is to be read. The address holds a token, so it is nobody else's business. */
  async invoiceAddress(order: TransactionDetail): Promise<string | undefined> {
    const address = await this.busy(async () => {
      const buyer = isGuestOrder(order)
        ? (await this.funcShoppingCart.getGuestUser()).user
        : await this.userData.getUser();
      if (!buyer) throw new Error('Nobody has bought this');
      // The token is fetched only once a buyer is known. Each part is encoded, so that a slash or
      // an ampersand inside it can't alter the path or the query.
      const [user, transaction, token] = [
        buyer.id,
        order.trans_master.id,
        await this.services.getToken(),
      ].map(encodeURIComponent);
      return `${this.appData.apiBaseUrl}/v1/transaction/view-invoice/${user}/${transaction}?token=${token}`;
    });
    // A missing buyer, thrown above, and a failed token request both arrive here as undefined.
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
