import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { ApiFunction } from '@core/backend/api-urls';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts, UiTextTable } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { PageNavProvider, PageRequest } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { BrowserTab } from '@device/browser-tab';
import { DevicePlatform } from '@device/device-platform';
import { PaymentOutcome, PaymentPopup } from '@device/payment-popup';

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
}

/** How a buyer gets from a new order to its payment, and to its page. */
export interface PaymentRoad {
  /** Whether the order's page opens on top of the present one, or takes the place of all. */
  page: 'on top' | 'as root';
  /** Whoever takes the money, if the order's page doesn't say how to pay. */
  gateway?: 'in a popup' | 'before the page' | 'after the page';
}

const roads: Record<string, PaymentRoad> = {
  senangpay: { page: 'as root', gateway: 'after the page' },
  moneris: { page: 'as root', gateway: 'before the page' },
  global_payment: { page: 'as root', gateway: 'before the page' },
  stripe_payment: { page: 'as root', gateway: 'before the page' },
  nuvei: { page: 'as root', gateway: 'before the page' },
};

/** What the popup's end is called. */
export const outcomeTexts = {
  text_payment_success_title: ['Payment Success!', 'ui_texts_shopping_cart'],
  text_payment_success_content: [
    'Thank you for the purchase. We will process your order immediately.',
    'ui_texts_shopping_cart',
  ],
  text_payment_pending_title: ['Payment Pending', 'ui_texts_shopping_cart'],
  text_payment_pending_content: [
    'We are currently processing your payment. You will be notified soon.',
    'ui_texts_shopping_cart',
  ],
  text_payment_error_title: ['Payment Error', 'ui_texts_shopping_cart'],
  text_payment_error_content: [
    'Please contact our developer to solve this problem.',
    'ui_texts_shopping_cart',
  ],
  text_payment_close_title: ['Payment Unfinished', 'ui_texts_shopping_cart'],
  text_payment_close_content: [
    'Your payment is not finished yet. To continue, navigate to "Transaction History" and find the pending payment.',
    'ui_texts_shopping_cart',
  ],
} satisfies UiTextTable;

interface PopupSettings {
  /** The page's own words */
  texts?: Record<keyof typeof outcomeTexts, string>;
  /** Where the popup's token comes from */
  tokenFrom?: 'post_midtrans_token' | 'post_midtrans_token_rajabiller';
}

/** The step from an order to its payment. */
@Injectable({ providedIn: 'root' })
export class PaymentStep {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly browserTab = inject(BrowserTab);
  private readonly options = inject(DataOption);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly platform = inject(DevicePlatform);
  private readonly popup = inject(PaymentPopup);
  private readonly services = inject(ApiService);
  private readonly texts = uiTexts({
    ...outcomeTexts,
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  });

  roadOf({ payment_type, total }: OpenPayment): PaymentRoad {
    if (total > 0 && payment_type === 'vt' && this.options.isOn('vt_payment_service')) {
      return { page: 'on top', gateway: this.platform.isIos ? 'after the page' : 'in a popup' };
    }
    return (total > 0 && roads[payment_type]) || { page: 'on top' };
  }

  async payNow(payment: OpenPayment): Promise<void> {
    const { page, gateway } = this.roadOf(payment);
    if (gateway === 'in a popup') return this.payInPopup(payment);
    if (gateway === 'before the page') await this.browserTab.open(payment.url);
    if (page === 'as root') await this.pageNavProvider.openPage(payment.page);
    else await this.pageNavProvider.pushPage(payment.page);
    if (gateway === 'after the page' && payment.url) await this.browserTab.open(payment.url);
  }

  /** Tells how it ended; from there the order's page opens. */
  async payInPopup(
    { order_id, page }: Pick<OpenPayment, 'order_id' | 'page'>,
    { texts = this.texts(), tokenFrom = 'post_midtrans_token' }: PopupSettings = {},
  ): Promise<void> {
    const token = await this.alerts.busy(this.texts().alert_loading, () =>
      this.getToken(tokenFrom, order_id),
    );
    const outcome: PaymentOutcome = token ? await this.popup.pay(token) : 'error';
    await this.alerts.show({
      header: texts[`text_payment_${outcome}_title`],
      message: texts[`text_payment_${outcome}_content`],
      buttons: [
        { text: this.appData.alert_button_ok(), handler: () => void this.pageNavProvider.pushPage(page) },
      ],
      canDismiss: true,
    });
  }

  private async getToken(from: ApiFunction, orderID: Id | undefined): Promise<string | undefined> {
    const order = { orderID, companyId: this.appData.appId };
    const answer = await this.services
      .post<{ status?: string; token?: string }>(from, order)
      .catch(() => undefined);
    return answer?.status === 'valid' ? answer.token : undefined;
  }
}
