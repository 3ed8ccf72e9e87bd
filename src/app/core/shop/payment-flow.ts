import { inject, Injectable } from '@angular/core';
import { Subject } from 'rxjs';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { untilSignOut } from '@core/user/until-sign-out';
import { UserData } from '@core/user/user-data';
import { BrowserTab } from '@device/browser-tab';
import { DevicePlatform } from '@device/device-platform';
import { webAddress } from '@device/external-address';
import { InAppBrowser } from '@device/in-app-browser';
import { PaymentPopup } from '@device/payment-popup';
import { DanaItem, DanaOrder, danaPaidPage, DanaTransaction, FuncDana, withOneTimeToken } from './func-dana';
import { OwnPage, OwnPageAnswer, PaymentEnd, paymentService } from './payment-services';

/** What is to be paid, as the back-end and the payment services know it. */
export interface Payment {
  payment_type: string;
  /** The transaction's id */
  id: Id | undefined;
  /** The code on the receipt */
  order_id: Id | undefined;
  /** The payment's own page on the web, where there is one */
  url: string | undefined;
  /** Where the popup's token comes from */
  tokenFrom?: 'post_midtrans_token' | 'post_midtrans_token_rajabiller';
  /** What the e-wallet wants to know of an order */
  forWallet?: { transaction: DanaTransaction; items: DanaItem[]; acquirementId?: string };
}

export interface PaymentResult {
  end: PaymentEnd;
  /** The back-end's word on a refusal. Without one, nobody knows what happened. */
  message?: string;
}

/** What the e-wallet has made of an order: the page to pay it on, and what to ask about. */
type WalletOrder = NonNullable<DanaOrder['data']>;

const popupEnds = { success: 'paid', pending: 'pending', error: 'failed', close: 'closed' } as const;

/**
 * Takes a buyer through a payment and tells how it ended. Pages don't talk to payment services themselves;
 * what they say and open afterwards is their own business.
 */
@Injectable({ providedIn: 'root' })
export class PaymentFlow {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly browserTab = inject(BrowserTab);
  private readonly funcDana = inject(FuncDana);
  private readonly inAppBrowser = inject(InAppBrowser);
  private readonly platform = inject(DevicePlatform);
  private readonly popup = inject(PaymentPopup);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);
  private readonly texts = uiTexts({ alert_loading: ['Loading... Please Wait', 'ui_texts_general'] });

  private readonly returned = new Subject<void>();
  /** Buyers who come back from a page that reports nothing. They may have paid there. */
  readonly returns = this.returned.asObservable();
  private isPaying = false;
  /** The wallet's orders that were made in this run, by transaction: the back-end may not know them yet. */
  private readonly walletOrders = untilSignOut(() => new Map<string, WalletOrder>());

  /** Nothing while another payment is under way. */
  async pay(payment: Payment): Promise<PaymentResult | undefined> {
    if (this.isPaying) return undefined;
    this.isPaying = true;
    try {
      return await this.run(payment);
    } catch {
      // The request has logged its failure.
      return { end: 'refused' };
    } finally {
      this.isPaying = false;
    }
  }

  private run(payment: Payment): Promise<PaymentResult> {
    const { paidIn = 'tab' } = paymentService(payment.payment_type);
    if (typeof paidIn === 'object') return this.payOnPage(payment, paidIn);
    if (paidIn === 'wallet') return this.payWithWallet(payment);
    return paidIn === 'popup' && !this.platform.isIos ? this.payInPopup(payment) : this.payInTab(payment);
  }

  private async payInTab({ url }: Payment): Promise<PaymentResult> {
    const address = webAddress(url);
    if (!address) return { end: 'refused' };
    const { isBack } = await this.browserTab.visit(address);
    void isBack.then(() => this.returned.next());
    return { end: 'elsewhere' };
  }

  private async payInPopup({
    order_id: orderID,
    tokenFrom = 'post_midtrans_token',
  }: Payment): Promise<PaymentResult> {
    const order = { orderID, companyId: this.appData.appId };
    const answer = await this.busy(async () => {
      if (!(await this.popup.isReady())) return undefined;
      return this.services.post<{ status?: string; token?: string }>(tokenFrom, order).catch(() => undefined);
    });
    if (answer?.status !== 'valid' || !answer.token) return { end: 'failed' };
    return { end: popupEnds[await this.popup.pay(answer.token)] };
  }

  private async payOnPage(
    { id: transaction_id }: Payment,
    { request, addressIn, lastPage, isPaidThere }: OwnPage,
  ): Promise<PaymentResult> {
    const answer = await this.busy(() =>
      this.services.postWithToken<OwnPageAnswer>(request, '', { transaction_id }),
    );
    const url = webAddress(addressIn(answer) ?? undefined);
    if (!url) return { end: 'refused', message: answer.message };
    const browser = await this.inAppBrowser.open(url, { showAddress: false });
    const isThere = await (isPaidThere ? browser.closedAfter(lastPage) : browser.closeAt(lastPage));
    return { end: isPaidThere && isThere ? 'paid' : 'elsewhere' };
  }

  private async payWithWallet(payment: Payment): Promise<PaymentResult> {
    const { id = '' } = payment;
    const user = await this.userData.getUser();
    if (!user) return { end: 'refused' };
    const opened = await this.busy(() => this.openWallet(payment, user.id));
    if (!('address' in opened)) return opened;

    const browser = await this.inAppBrowser.open(opened.address, { showAddress: false, showToolbar: false });
    await browser.closeAt(danaPaidPage);

    const { result, order_status } = await this.busy(() =>
      this.funcDana.checkTransaction(id, opened.acquirementId),
    );
    if (result !== 'success') return { end: 'refused' };
    if (order_status === 'SUCCESS') return { end: 'paid' };
    if (order_status === 'INIT') return { end: 'pending' };
    this.walletOrders().delete(String(id));
    return { end: 'expired' };
  }

  /** The wallet's page for the order. The wallet gets an order once, however often the buyer comes back to it. */
  private async openWallet(
    payment: Payment,
    userId: Id,
  ): Promise<PaymentResult | { address: string; acquirementId: string }> {
    const { result, ott, message } = await this.funcDana.getOtt(userId);
    if (result !== 'success' || !ott) return { end: 'refused', message };
    const order = this.knownToWallet(payment) ?? (await this.giveToWallet(payment));
    if ('end' in order) return order;
    const url = webAddress(order.checkoutUrl);
    if (!url) return { end: 'refused' };
    return { address: withOneTimeToken(url, ott), acquirementId: order.acquirementId };
  }

  /** Without an address of its own, the order's record may still tell of one that has expired. */
  private knownToWallet({ id, url, forWallet }: Payment): WalletOrder | undefined {
    const made = this.walletOrders().get(String(id));
    if (!url || url === made?.checkoutUrl) return made;
    return { checkoutUrl: url, acquirementId: forWallet?.acquirementId || made?.acquirementId || '' };
  }

  private async giveToWallet({ id, forWallet }: Payment): Promise<PaymentResult | WalletOrder> {
    if (!forWallet) return { end: 'refused' };
    const { result, data, message } = await this.funcDana.createOrder(forWallet.transaction, forWallet.items);
    if (result !== 'success' || !data || !webAddress(data.checkoutUrl)) return { end: 'refused', message };
    this.walletOrders().set(String(id), data);
    return data;
  }

  private busy<T>(work: () => Promise<T>): Promise<T> {
    return this.alerts.busy(this.texts().alert_loading, work);
  }
}
