import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { PageType } from '@core/backend/func-page-loader';
import { moneyIfAny } from '@core/campaigns/campaign';
import { gatewayPage } from '@core/campaigns/gateway-page';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { awaitsReceipt, footerOf, isGuestOrder, orderMeta, TransactionDetail } from '@core/orders/order';
import { Asker } from '@core/overlays/asker';
import { OrderPage } from '@core/pages/order-page';
import { Payment } from '@core/shop/payment-flow';
import { paymentName, paymentTypeNames } from '@core/shop/payment-services';
import { FallbackPicture } from '@ui/fallback-picture';
import { FactRow, FactRows } from '@ui/orders/fact-rows';
import { FlatCard } from '@ui/orders/flat-card';
import { OrderFooterBar } from '@ui/orders/order-footer';
import { ReceiptCard } from '@ui/orders/receipt-card';
import { SumCard } from '@ui/orders/sum-card';
import { PageFrame } from '@ui/page-frame';

/** What the user has given to a campaign, and how it stands. */
@Component({
  selector: 'app-donation-history-detail',
  imports: [
    FactRows,
    FallbackPicture,
    FlatCard,
    IonButton,
    IonFooter,
    OrderFooterBar,
    PageFrame,
    ReceiptCard,
    SumCard,
  ],
  templateUrl: './donation-history-detail.page.html',
  styleUrl: './donation-history-detail.page.scss',
})
export default class DonationHistoryDetailPage extends OrderPage<TransactionDetail> {
  private readonly appData = inject(AppData);
  protected readonly texts = uiTexts({
    subtitle_text_payment: ['Payment', 'ui_texts_transactions'],
    ui_text_date: ['Date', 'ui_texts_transactions'],
    ui_text_reason: ['Reason', 'ui_texts_transactions'],
    ui_text_total_donation: ['Total Donation', 'ui_texts_donation'],
    ui_text_your_donation: ['Your Donation', 'ui_texts_donation'],
    ui_text_donate_again: ['Donate again', 'ui_texts_donation'],
    ui_text_donation_detail: ['Donation Detail', 'ui_texts_donation'],
  });
  private readonly paymentNames = uiTexts(paymentTypeNames);

  protected override readonly pageType: PageType = 'transaction-detail';
  protected override readonly about = ['trans_master'] as const;
  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = false;

  protected readonly campaign = computed(() => toList(this.answer()?.trans_details)[0]);
  readonly title = computed(() => this.campaign()?.product_name ?? '');
  protected readonly total = computed(() =>
    moneyIfAny(this.options.currency(), this.answer()?.trans_master.total_price),
  );
  protected readonly facts = computed((): FactRow[] => {
    const gift = this.answer();
    if (!gift) return [];
    const { payment_type, date_created = '', trans_status } = gift.trans_master;
    const loyaltyApp = this.options.getOption('loyalty_app_integration_apps_loyalty');
    const texts = this.texts();
    const reason = trans_status === 'Cancelled' ? orderMeta(gift, 'reason_cancel_transaction') : '';
    return [
      {
        label: texts.subtitle_text_payment,
        value: paymentName(payment_type, this.paymentNames(), loyaltyApp),
      },
      { label: texts.ui_text_date, value: date_created },
      ...(reason ? [{ label: texts.ui_text_reason, value: reason }] : []),
    ];
  });
  protected readonly awaitsReceipt = awaitsReceipt;
  protected readonly footer = computed(() => {
    const gift = this.answer();
    return gift && footerOf(gift, false);
  });

  /** As for every order. */
  protected override needsUser(gift?: TransactionDetail): boolean {
    return gift?.trans_master !== undefined && !isGuestOrder(gift);
  }

  protected override paymentOf(gift: TransactionDetail): Payment {
    const payment = super.paymentOf(gift);
    return { ...payment, url: gatewayPage(this.appData.apiBaseUrl, payment) ?? payment.url };
  }

  /** From here on, a gift is an order like any other. */
  protected override async leavePayment(): Promise<void> {
    await this.pageNavProvider.openPage({ url: 'transaction-detail', id: this.id });
  }

  /** On this page, the receipt itself shows that it has arrived. */
  protected override async thank(asker: Asker): Promise<void> {
    if (!asker.isOnPage) await super.thank(asker);
  }

  protected donateAgain(): void {
    const post = this.campaign()?.post;
    if (!post) return;
    const { feature_type, post_id, id } = post;
    // Charities have a page of another kind.
    const url = feature_type === 'charity-detail-1' ? feature_type : 'donation-detail-1';
    void this.pageNavProvider.pushPage({ url, id: post_id || id });
  }
}
