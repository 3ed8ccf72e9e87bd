import { Component, computed, inject, input, signal } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { leastGift } from '@core/campaigns/campaign';
import { gatewayPage } from '@core/campaigns/gateway-page';
import { DonationAmountProps } from '@core/campaigns/giving';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { toNumber } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id } from '@core/data/records';
import { Choice } from '@core/forms/field';
import { readAmount } from '@core/orders/order';
import { Alerts } from '@core/overlays/alerts';
import { askersHere } from '@core/overlays/asker';
import { windowCloser } from '@core/overlays/window-closer';
import { TransactionResult } from '@core/shop/cart-item';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { outcomeTexts } from '@core/shop/payment-result';
import { giftPaymentNames } from '@core/shop/payment-services';
import { OpenPayment, paymentAddress, PaymentStep } from '@core/shop/payment-step';
import { offeredForGifts, PaymentTypeSwitches } from '@core/shop/payment-types';
import { money, shortMoney } from '@core/shop/prices';
import { failureAlert } from '@core/shop/shop-alerts';
import { UserData } from '@core/user/user-data';
import { EmptyState } from '@ui/empty-state';
import { FooterButton } from '@ui/footer-button';
import { ChoiceField } from '@ui/forms/choice-field';
import { TextField } from '@ui/forms/text-field';
import { WindowHeader } from '@ui/window-header';
import { giftBody, GiftForm, giftObstacle } from './gift';

/** Takes a gift to a campaign, and leads to its payment. */
@Component({
  selector: 'app-donation-amount',
  imports: [
    ChoiceField,
    EmptyState,
    FooterButton,
    IonCard,
    IonContent,
    IonFooter,
    IonInput,
    IonToggle,
    TextField,
    WindowHeader,
  ],
  templateUrl: './donation-amount.page.html',
  styleUrl: './donation-amount.page.scss',
  host: { class: 'ion-page' },
})
export default class DonationAmountPage {
  readonly postId = input<Id>('');
  readonly donationMinAmount = input<number | string>(leastGift);
  readonly alert_loading = input('Loading...');
  readonly is_charity = input<DonationAmountProps['is_charity']>('NO');

  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly close = windowCloser();
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly newAsker = askersHere();
  private readonly options = inject(DataOption);
  private readonly paymentStep = inject(PaymentStep);
  private readonly userData = inject(UserData);
  protected readonly texts = uiTexts({
    ui_text_insert_donation_payment_type: [
      'Insert Donation Amount & Choose Payment Type',
      'ui_texts_donation',
    ],
    ui_text_minimum_donation_amount: ['Minimum amount is', 'ui_texts_donation'],
    ui_text_donation_submitted: ['Your donation has been submitted', 'ui_texts_donation'],
    ui_text_hide_name: ['Hide my name (anonymous donation)', 'ui_texts_donation'],
    ui_text_donation_full_name: ['Full Name', 'ui_texts_donation'],
    ui_text_donation_email: ['Email', 'ui_texts_donation'],
    ui_text_donation_message: ['Message (optional)', 'ui_texts_donation'],
    button_text_continue_payment: ['Continue Payment', 'ui_texts_transactions'],
    ui_text_payment_type: ['Payment Type', 'ui_texts_transactions'],
  });
  private readonly outcomeTexts = uiTexts(outcomeTexts);
  private readonly names = uiTexts(giftPaymentNames);

  protected readonly user = this.userData.user;
  protected readonly currency = this.options.currency;
  private readonly least = computed(() => toNumber(this.donationMinAmount()) ?? leastGift);
  protected readonly minimum = computed(
    () => `${this.texts().ui_text_minimum_donation_amount} ${shortMoney(this.currency(), this.least())}`,
  );

  private readonly switches = computed(
    () => this.options.getList<PaymentTypeSwitches>('payment_type')[0] ?? {},
  );
  private readonly offered = computed(() => offeredForGifts(this.switches(), this.options));
  protected readonly payment_types = computed(() =>
    this.offered().map((value): Choice => ({ value, label: this.nameOf(value) })),
  );
  protected readonly chosenType = signal<string | undefined>(undefined);
  /** What was chosen; before that the first one that is switched on, in the client's own order, if it is good for gifts. */
  protected readonly payment_type = computed(() => {
    const [offered, switches] = [this.offered(), this.switches()];
    const first = Object.keys(switches).find((type) => switches[type] === 'YES');
    return [this.chosenType(), first, offered[0]].find((type) => type && offered.includes(type)) ?? 'manual';
  });

  protected readonly amount = signal('');
  protected readonly hide_name = signal(false);
  protected readonly message = signal('');
  protected readonly fullName = signal('');
  protected readonly email = signal('');
  private readonly giving = new OneAtATime();

  protected confirmAmount(): Promise<void> {
    return this.giving.run(() => this.submitData());
  }

  private async submitData(): Promise<void> {
    const user = await this.userData.getUser();
    const form: GiftForm = {
      amount: readAmount(this.amount()),
      payment_type: this.payment_type(),
      hide_name: this.hide_name(),
      message: this.message(),
      fullName: this.fullName(),
      email: this.email(),
    };
    const obstacle = giftObstacle(form, this.least(), user);
    if (obstacle) {
      await this.alerts.show({ header: '', message: this.wordsFor(obstacle) });
      return;
    }

    const result = await this.alerts
      .busy(this.alert_loading(), () =>
        this.funcShoppingCart.createTransaction(giftBody(this.postId(), form, user), {
          company_id: this.appData.appId,
        }),
      )
      .catch(() => undefined);
    if (result?.success !== true) {
      await this.alerts.show({ ...failureAlert, ...(result?.message && { message: result.message }) });
      return;
    }
    // A closed window can't tell any more whether the giver has stayed.
    const { isOnPage } = this.newAsker();
    await this.close();
    const gift = { header: '', message: this.texts().ui_text_donation_submitted };
    if (await this.paymentStep.askToPay(gift, isOnPage)) {
      await this.paymentStep.payNow(this.paymentOf(form, result));
    }
  }

  /** Whoever takes the money on a page of its own leads back to the order, a gift like any other. */
  private paymentOf({ payment_type, amount = 0 }: GiftForm, result: TransactionResult): OpenPayment {
    const { return_trans_id: id, return_order_id: order_id } = result;
    const payment: OpenPayment = {
      payment_type,
      total: amount,
      order_id,
      url:
        gatewayPage(this.appData.apiBaseUrl, { payment_type, id, order_id }) ??
        paymentAddress(payment_type, result),
      page: { url: 'transaction-detail', id },
      words: this.outcomeTexts(),
    };
    const isOrder = this.is_charity() === 'YES' || this.paymentStep.roadOf(payment).page === 'as root';
    return isOrder ? payment : { ...payment, page: { url: 'donation-history-detail', id } };
  }

  private wordsFor(obstacle: 'amount' | 'name'): string {
    if (obstacle === 'amount') return `Min. ${money(this.currency(), this.least())}`;
    const { ui_text_donation_full_name, ui_text_donation_email } = this.texts();
    return `${ui_text_donation_full_name} & ${ui_text_donation_email} is required`;
  }

  private nameOf(type: string): string {
    if (type !== 'loyalty') return this.names()[type];
    const app = this.options.getOption('loyalty_app_integration_apps_loyalty');
    return app ? `Pay with ${app}` : 'Loyalty';
  }
}
