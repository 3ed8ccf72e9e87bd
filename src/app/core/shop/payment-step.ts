import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { PageRequest } from '@core/navigation/page-request';
import { Alerts, AlertText } from '@core/overlays/alerts';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { TransactionResult } from './cart-item';
import { PaymentFlow, PaymentResult } from './payment-flow';
import { outcomeAlert, OutcomeTexts, outcomeTexts } from './payment-result';
import { PaymentRoad, paymentService } from './payment-services';

/** Something that has been ordered, and is still to be paid. */
export interface OpenPayment {
  payment_type: string;
  total: number;
  /** By which the payment service knows the order */
  order_id: Id | undefined;
  /** The payment's own page on the web, where there is one */
  url: string | undefined;
  /** The page of the order, on which every road ends */
  page: PageRequest;
  /** How the end of the payment is called, where the cart's words don't fit */
  words?: OutcomeTexts;
}

/** Where a new order can be paid on the web. */
export function paymentAddress(payment_type: string, order: TransactionResult): string | undefined {
  const { addressIn } = paymentService(payment_type);
  return addressIn ? addressIn(order) : order.payment_url;
}

/** The step from an order to its payment. */
@Injectable({ providedIn: 'root' })
export class PaymentStep {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly options = inject(DataOption);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly paymentFlow = inject(PaymentFlow);
  private readonly platform = inject(DevicePlatform);
  private readonly userData = inject(UserData);
  private readonly texts = uiTexts({
    ...outcomeTexts,
    text_payment_success_title: ['Payment Success!', 'ui_texts_shopping_cart'],
    alert_button_pay_now: ['Pay Now', 'ui_texts_shopping_cart'],
  });

  roadOf({ payment_type, total }: OpenPayment): PaymentRoad {
    const { road, gatewayOption } = paymentService(payment_type);
    const isPaidNow = total > 0 && (!gatewayOption || this.options.isOn(gatewayOption));
    if (!road || !isPaidNow) return { page: 'on top' };
    const isInTab = road.gateway === 'in a popup' && this.platform.isIos;
    return isInTab ? { ...road, gateway: 'after the page' } : road;
  }

  /**
   * Tells of an order, with a button that leads to its payment: true when it was pressed, and nothing else pays.
   * Whoever has left the page meanwhile can stay where they are, and pay from the list of orders.
   */
  askToPay(order: Pick<AlertText, 'header' | 'message'>, isOnPage: boolean): Promise<boolean> {
    const pay = { text: this.texts().alert_button_pay_now };
    const stay = { text: this.appData.alert_button_ok(), cancel: true };
    return this.leadsOn({ ...order, buttons: isOnPage || !this.userData.user() ? [pay] : [stay, pay] });
  }

  async payNow(payment: OpenPayment): Promise<void> {
    const { page, gateway } = this.roadOf(payment);
    const pay = () => this.paymentFlow.pay({ ...payment, id: payment.page.id });
    if (gateway === 'in a popup') {
      const result = await pay();
      if (result) return this.tell(result, payment);
      // Another payment is still under way; this one can be made from the order's page.
    }
    if (gateway === 'before the page') await pay();
    if (page === 'as root') await this.pageNavProvider.openPage(payment.page);
    else await this.pageNavProvider.pushPage(payment.page);
    if (gateway === 'after the page') await pay();
  }

  /** From its button the order's page opens. */
  private async tell({ end }: PaymentResult, { page, words = this.texts() }: OpenPayment): Promise<void> {
    const goesOn = await this.leadsOn({ ...outcomeAlert(end, words), canDismiss: true });
    if (goesOn) await this.pageNavProvider.pushPage(page);
  }

  /** A guest has no list in which to find the order, and is asked again when something else has closed the alert. */
  private async leadsOn(alert: AlertText): Promise<boolean> {
    if (this.userData.user()) return this.alerts.show(alert);
    return (await this.alerts.show({ ...alert, canDismiss: false })) || this.leadsOn(alert);
  }
}
