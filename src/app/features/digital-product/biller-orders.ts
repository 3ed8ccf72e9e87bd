/*
 * Sends a filled-in purchase as an order and leads the buyer onwards. place finds the user, joins
 * the product with the purchase's number and payment type, posts it and shows the answer. After an
 * accepted order, goOn opens the order's page or runs the online payment first. The purchase
 * belongs to the calling form; here it is read and marked as ordered.
 */
import { inject, Injectable } from '@angular/core';
import { SignInQuestion } from '@core/account/sign-in-question';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { buildSettings } from '@core/client/build-settings';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { Asker } from '@core/overlays/asker';
import { isBillPaidOnline } from '@core/shop/biller-payments';
import { PaymentFlow } from '@core/shop/payment-flow';
import { outcomeAlert, outcomeTexts } from '@core/shop/payment-result';
import { failureAlert } from '@core/shop/shop-alerts';
import { Purchase } from './purchase';

/** What is ordered. For which customer, by whom and how it is paid is added when it is sent. */
export interface PpobProductOrder {
  client_product_id: Id;
  client_product_code?: string;
  nominal?: number | string;
}

interface PpobTransactionResult {
  success?: boolean;
  message?: string;
  transaction?: { id: Id; order_id: string; payment_type: string };
  payment_url?: string;
}

/** The way from a filled-in form to its order, and on to the payment or to the order's page. */
@Injectable({ providedIn: 'root' })
export class BillerOrders {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly paymentFlow = inject(PaymentFlow);
  private readonly services = inject(ApiService);
  private readonly signInQuestion = inject(SignInQuestion);
  /**
   * The service is one root instance, so orders from different forms all pass through this same
   * object.
   */
  private readonly sending = new OneAtATime();
  private readonly texts = uiTexts({
    ...outcomeTexts,
    text_login_alert: ['Please login first before checkout', 'ui_texts_top_up_pulsa'],
    alert_button_ok: ['OK', 'ui_texts_general'],
  });

  /** `header` stands above what the back-end says. Where the page wants so, a refusal can be tapped away. */
  async place(
    purchase: Purchase,
    product: PpobProductOrder,
    asker: Asker,
    header: string,
    canDismiss = false,
  ): Promise<void> {
    await this.sending.run(async () => {
      const { text_login_alert: message, alert_button_ok: ok } = this.texts();
      const user = await this.signInQuestion.getUser({ header: 'Login', message, ok, isLocked: true });
      // Without a user nothing is sent, and the purchase stays as it was.
      if (!user) return;
      const { id: user_id, username: name, email } = user;
      // The product is spread first, so the fields named below it win over any of the same name.
      // The e-mail uses || so that an empty text also moves on to the next fallback.
      const body = {
        ...product,
        customer_id: purchase.customer_id(),
        payment_type: purchase.payment_type(),
        user_id,
        name,
        email: email || buildSettings.buyerWithoutEmail || this.appData.username,
      };
      // A rejected request becomes undefined and so shares the branch for unusable answers below,
      // instead of escaping as an error.
      const answer = await this.alerts
        .busy('Please Wait...', () =>
          this.services.postWithTokenInBody<PpobTransactionResult>('post_ppob_transaction', body),
        )
        .catch(() => undefined);
      const isAccepted = answer?.success === true;
      // A refusal that gives a message is not a failure and is shown in the back-end's words. One
      // with neither success nor message, such as { success: false }, gets the general failure
      // alert.
      if (!answer || (!isAccepted && !answer.message)) {
        await asker.tell(failureAlert);
        return;
      }
      // Set before the message is shown, so the form already knows about the order while the buyer
      // is still reading.
      purchase.isOrdered.set(isAccepted);
      // An accepted order can't be dismissed even where canDismiss is true, because the way on to
      // payment hangs on this alert's answer.
      const isClosable = !isAccepted && canDismiss;
      const goesOn = await asker.tell({
        header,
        message: answer.message,
        buttons: [{ text: ok, cancel: isClosable }],
        canDismiss: isClosable,
      });
      if (isAccepted && goesOn) await this.goOn(answer, asker);
    });
  }

  /**
   * Type, id and order number come from the back-end's answer, not from the form, which the
   * purchase may have moved on from.
   */
  private async goOn({ transaction, payment_url: url }: PpobTransactionResult, asker: Asker): Promise<void> {
    if (!transaction) return;
    const { id, order_id, payment_type } = transaction;
    const openOrder = () => void this.pageNavProvider.pushPage({ url: 'transaction-detail-ppob', id });
    // A bill that isn't paid online has nothing more to do here, so its order page opens at once.
    if (!isBillPaidOnline(payment_type)) return openOrder();
    const result = await this.paymentFlow.pay({
      payment_type,
      id,
      order_id,
      url,
      tokenFrom: 'post_midtrans_token_rajabiller',
    });
    // Whoever pays on a page of its own comes back to the form.
    if (result?.end === 'elsewhere') return;
    // With no result there is no outcome to tell, so the order page opens without a further alert.
    // Other outcomes are told first, and the page follows only if that alert is confirmed.
    if (!result) return openOrder();
    if (await asker.tell({ ...outcomeAlert(result.end, this.texts()), canDismiss: true })) openOrder();
  }
}
