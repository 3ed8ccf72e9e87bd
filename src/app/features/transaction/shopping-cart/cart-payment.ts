/*
 * Works out which payment types the cart may offer and which of them is in force. The candidates
 * come from the vendor's gateways, else from the back-end's list, else from the client's option,
 * and guests lose the wallets among them. The type in force is derived from these candidates and
 * the buyer's choice, so it follows whenever either changes. Choosing a wallet can start a check
 * of the buyer's DANA account, which may replace the choice. Apart from that, an effect loads the
 * payment popup with the keys that fit the cart.
 */
import { computed, effect, inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { buildSettings } from '@core/client/build-settings';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { parseList } from '@core/data/json';
import { Choice } from '@core/forms/field';
import { Alerts } from '@core/overlays/alerts';
import { FuncDana } from '@core/shop/func-dana';
import { paymentService, paymentTypeNames } from '@core/shop/payment-services';
import {
  firstByOptions,
  offeredByList,
  offeredByOptions,
  PaymentTypeSwitches,
} from '@core/shop/payment-types';
import { WalletLink } from '@core/shop/wallet-link';
import { PaymentPopup } from '@device/payment-popup';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { CartOptions } from './cart-options';
import { CartVendor } from './cart-vendor';
import { Inquiry } from './inquiry';

const isWallet = (type: string) => paymentService(type).paidIn === 'wallet';

/** How the order is paid. */
@Injectable()
export class CartPayment {
  private readonly alerts = inject(Alerts);
  private readonly buyer = inject(CartBuyer);
  private readonly cartOptions = inject(CartOptions);
  private readonly funcDana = inject(FuncDana);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly popup = inject(PaymentPopup);
  private readonly services = inject(ApiService);
  private readonly vendor = inject(CartVendor);
  private readonly walletLink = inject(WalletLink);
  private readonly names = uiTexts(paymentTypeNames);
  private readonly texts = uiTexts({
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
    ui_text_dana: ['DANA', 'ui_texts_dana'],
    alert_activate_dana_account: ['Please activate your DANA account before checkout', 'ui_texts_dana'],
  });

  /** The name of the programme that may pay, too; absent where there is none. */
  readonly loyaltyProgramme = computed(() =>
    this.options.isOn('loyalty_integration_active')
      ? (this.options.getOption('loyalty_app_integration_apps_loyalty') ?? '')
      : undefined,
  );

  /**
   * Only the first entry of the parsed option counts. Without one, an empty object stands in, so
   * that readers find no switch set.
   */
  private readonly switches = computed<PaymentTypeSwitches>(
    () => parseList<PaymentTypeSwitches>(this.cartOptions.getOption('payment_type'))[0] ?? {},
  );
  /** Any word switches it on. */
  private readonly isListed = computed(() => Boolean(this.options.getOption('order_payment_type')));
  /**
   * The request has no parameters, so the empty object only says that there is something to ask. A
   * vendor's gateways make the list needless, as `offered` would not read it.
   */
  readonly inquiry = new Inquiry({
    question: () => (this.isListed() && !this.vendor.gateways() ? {} : undefined),
    ask: () => this.services.get<{ success?: boolean; data?: string }>('get_order_payment_type'),
  });
  /**
   * Empty until an answer with `success` exactly true is there. The offer is empty meanwhile, too,
   * and `payment_type` is ''.
   */
  private readonly listed = computed(() => {
    const { success, data } = this.inquiry.answer() ?? {};
    return success === true ? parseList<{ code: string }>(data).map(({ code }) => code) : [];
  });
  private readonly offered = computed(() => {
    const app_origin = this.options.getOption('app_origin');
    // Gateways are taken as they are, without regard to the switches or the app's origin. The
    // filter for guests below holds for all three sources.
    const offered =
      this.vendor.gateways() ??
      (this.isListed()
        ? offeredByList(this.listed(), app_origin)
        : offeredByOptions(this.switches(), this.options, app_origin));
    // All guests share one account, and nobody's wallet belongs to it.
    return this.buyer.isGuest() ? offered.filter((type) => !isWallet(type)) : offered;
  });
  readonly defaultPaymentList = computed<Choice[]>(() =>
    this.offered().map((value) => ({ value, label: this.nameOf(value) })),
  );

  /**
   * Holds the pick itself, even when it has stopped being offered; `payment_type` decides whether
   * it counts.
   */
  private readonly chosen = this.buyer.perPurchase<string | undefined>(undefined);
  /** Empty while nothing is offered. What isn't offered any more gives way. */
  readonly payment_type = computed(() => {
    const offered = this.offered();
    const isByOptions = !this.isListed() && !this.vendor.gateways();
    // `firstByOptions` isn't told about guests, so its answer may be a type that was filtered out.
    // The next line checks it against the offer.
    const first = isByOptions ? firstByOptions(this.switches(), this.options) : offered[0];
    // The buyer's choice goes before the default. With 'a' and 'b' offered, 'c' chosen and 'b' as
    // the default, the result is 'b'.
    const type = [this.chosen(), first].find((type) => type !== undefined && offered.includes(type));
    // If neither is offered, the first offered type is used. An empty offer gives 'manual' only
    // where the options decide.
    return type ?? offered[0] ?? (isByOptions ? 'manual' : '');
  });
  readonly hasLeastAmount = computed(() => paymentService(this.payment_type()).hasLeastAmount === true);

  constructor() {
    // Runs again when a signal that it reads changes, such as the cart.
    effect(() => this.initMidtransSchool());
  }

  async changePaymentType(type: string): Promise<void> {
    // Set before the account is checked: `showLoginDana` compares `payment_type` afterwards and
    // needs the new choice there.
    this.chosen.set(type);
    if (isWallet(type) && this.options.isOn('dana_enabled')) await this.showLoginDana();
  }

  /** A wallet has to be linked before it can pay. */
  private async showLoginDana(): Promise<void> {
    const user_id = this.buyer.id();
    if (user_id === undefined) return;
    // A failed check leaves `account` undefined and is handled like an account that isn't linked:
    // the buyer is asked.
    const account = await this.alerts
      .busy(this.texts().alert_loading, () => this.funcDana.checkDanaAccount(user_id))
      .catch(() => undefined);
    // The type is read anew, because the buyer may have turned to another one while the check ran.
    if (account?.result === 'success' || !isWallet(this.payment_type())) return;
    const { ui_text_dana: header, alert_activate_dana_account: message } = this.texts();
    if (await this.alerts.ask({ header, message })) return this.walletLink.activateDana(user_id);
    const others = this.offered().filter((type) => !isWallet(type));
    // A buyer who declines is moved off the wallet. If there is no other type, the choice becomes
    // undefined and `payment_type` works out the default.
    this.chosen.set(others.includes('manual') ? 'manual' : others[0]);
  }

  /** A school has an account of its own with the payment service; it stays in use until its order is paid. */
  private initMidtransSchool(): void {
    if (!this.options.isOn('school_enabled') || !this.lines.cart().length) return;
    // One prefix serves both options, so that address and key belong together:
    // 'school_vt_production' with 'school_vt_client_key', or both without the prefix.
    const owner = this.cartOptions.isSchool() ? 'school_' : '';
    const { production, sandbox } = buildSettings.paymentPopupUrls;
    this.popup.load(
      this.options.isOn(`${owner}vt_production`) ? production : sandbox,
      this.options.getOption(`${owner}vt_client_key`) ?? '',
    );
  }

  /** A type that nobody has named is known by its code. */
  private nameOf(type: string): string {
    const programme = this.loyaltyProgramme();
    if (type === 'loyalty' && programme !== undefined) return `Pay with ${programme}`;
    // Codes can come from a vendor or the back-end. The test for an own key keeps one like
    // 'toString' from matching what every object inherits, and an empty text gives way to the
    // code.
    return (Object.hasOwn(paymentTypeNames, type) && this.names()[type]) || type;
  }
}
