import { Component, computed, inject } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Choice } from '@core/forms/field';
import { Alerts } from '@core/overlays/alerts';
import { askersHere } from '@core/overlays/asker';
import { offeredForCredit } from '@core/shop/biller-payments';
import { firstByOptions, PaymentTypeSwitches } from '@core/shop/payment-types';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { ChoiceField } from '@ui/forms/choice-field';
import { PageHeader } from '@ui/page-header';
import { PpobProduct, toOffers, withPrice } from '../biller';
import { BillerOrders } from '../biller-orders';
import { Found, Purchase } from '../purchase';
import { PurchaseForm, PurchaseWords } from '../purchase-form';
import { SignInGate } from '../sign-in-gate';
import { findOperator } from './phone-operators';

interface PulsaByOperatorResult {
  pulsa?: PpobProduct[];
  data_paket?: PpobProduct[];
}

/** Credit and data packages for a phone number. */
@Component({
  selector: 'app-top-up-pulsa',
  imports: [ChoiceField, IonContent, PageHeader, PurchaseForm, SignInGate],
  template: `
    <app-page-header
      title="Top Up Pulsa"
      [showSkeleton]="false"
      [showBackButton]="true"
      [showMenuButton]="false"
    />
    <ion-content class="zq-page">
      <app-sign-in-gate>
        <app-purchase-form
          isPhone
          [purchase]="purchase"
          [words]="words()"
          [payment_types]="payment_types()"
          (searched)="checkOperator()"
          (ordered)="submitForm()"
        >
          <app-choice-field
            found
            [name]="texts().text_category_pulsa"
            [choices]="categoryPulsa"
            [value]="purchase.category()"
            (chosen)="purchase.choose($event)"
          />
        </app-purchase-form>
      </app-sign-in-gate>
    </ion-content>
  `,
  styles: `
    app-choice-field {
      margin-inline: 0;
    }
  `,
  host: { class: 'ion-page' },
})
export default class TopUpPulsaPage implements ViewWillEnter {
  private readonly alerts = inject(Alerts);
  private readonly billerOrders = inject(BillerOrders);
  private readonly newAsker = askersHere();
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);
  private readonly shopAlerts = inject(ShopAlerts);
  protected readonly texts = uiTexts({
    text_nomor_handphone: ['Nomor Handphone', 'ui_texts_top_up_pulsa'],
    button_text_search: ['Search', 'ui_texts_top_up_pulsa'],
    text_category_pulsa: ['Category Pulsa', 'ui_texts_top_up_pulsa'],
    text_nominal: ['Nominal', 'ui_texts_top_up_pulsa'],
    text_select_nominal: ['Select Nominal', 'ui_texts_top_up_pulsa'],
    text_top_up: ['Top Up', 'ui_texts_top_up_pulsa'],
    alert_text_invalid_number: ['Invalid Number', 'ui_texts_top_up_pulsa'],
    alert_button_ok: ['OK', 'ui_texts_general'],
  });
  protected readonly words = computed((): PurchaseWords => {
    const texts = this.texts();
    return {
      number: texts.text_nomor_handphone,
      example: '081234567890',
      product: texts.text_nominal,
      productList: texts.text_select_nominal,
      search: texts.button_text_search,
      order: texts.text_top_up,
    };
  });
  protected readonly categoryPulsa: Choice[] = [
    { value: 'pulsa_regular', label: 'Pulsa Regular' },
    { value: 'paket_data', label: 'Paket Data' },
  ];

  private readonly switches = computed(
    () => this.options.getList<PaymentTypeSwitches>('payment_type')[0] ?? {},
  );
  protected readonly payment_types = computed(() => offeredForCredit(this.switches(), this.options));
  /** What the client begins with, unless it isn't offered here. */
  private readonly firstType = computed(() => {
    const first = firstByOptions(this.switches(), this.options);
    const offered = this.payment_types();
    return offered.includes(first) ? first : (offered[0] ?? 'manual');
  });
  protected readonly purchase = new Purchase({
    numberEmpties: 'product',
    category: 'pulsa_regular',
    payment_type: this.firstType,
    staysFound: (_, found) => found,
    search: (number) => this.find(number),
  });

  ionViewWillEnter(): void {
    this.purchase.reopen();
  }

  protected async checkOperator(): Promise<void> {
    if (this.purchase.isSearching() || this.alerts.isOpen) return;
    await this.purchase.search().catch(() => this.shopAlerts.tellFailure());
  }

  private async find(typed: string): Promise<Found | undefined> {
    const lookUp = findOperator(typed);
    if (!lookUp) return this.refuse('Minimal 10 digits');
    const { number, operator_id: operator } = lookUp;
    this.purchase.rewrite(number);
    if (!operator) return this.refuse('Operator not found, please check your number again. ');
    const { pulsa, data_paket } = await this.services.getWithToken<PulsaByOperatorResult>(
      'get_pulsa_by_operator',
      { operator },
    );
    const nameOf = withPrice(this.options.currency());
    const inCategory = (category: string, products: PpobProduct[] | undefined) =>
      toOffers(products, nameOf).map((offer) => ({ ...offer, category }));
    return { offers: [...inCategory('pulsa_regular', pulsa), ...inCategory('paket_data', data_paket)] };
  }

  private refuse(message: string): undefined {
    const { alert_text_invalid_number: header, alert_button_ok: text } = this.texts();
    void this.alerts.show({ header, message, buttons: [{ text }] });
  }

  protected async submitForm(): Promise<void> {
    const product = { client_product_id: this.purchase.offer()!.id };
    const header = this.texts().text_top_up;
    await this.billerOrders.place(this.purchase, product, this.newAsker(), header, true);
  }
}
