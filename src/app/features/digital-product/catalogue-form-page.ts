/*
 * Holds what forms that sell by customer number share: loading categories, searching and ordering.
 * The purchase keeps what was entered and calls back into the page, where a subclass decides what
 * a search finds and what stays found. On submit, ordered shapes the product and BillerOrders
 * sends it. Categories travel as text ids and are looked up in the loaded answer when needed.
 */
import { computed, Directive, inject, signal, WritableSignal } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { Choice } from '@core/forms/field';
import { Alerts } from '@core/overlays/alerts';
import { ContentPage } from '@core/pages/content-page';
import { offeredForBills } from '@core/shop/biller-payments';
import { PaymentTypeSwitches } from '@core/shop/payment-types';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { Biller, PpobProduct, PpobProductGroup } from './biller';
import { BillerOrders, PpobProductOrder } from './biller-orders';
import { Found, Purchase } from './purchase';

export type Category = PpobProduct | PpobProductGroup;

export interface Catalogue {
  categories: Category[];
}

/** Bought by customer number, out of the biller's catalogue. */
@Directive()
export abstract class CatalogueFormPage<Answer extends Catalogue = Catalogue> extends ContentPage<Answer> {
  protected readonly alerts = inject(Alerts);
  protected readonly biller = inject(Biller);
  private readonly billerOrders = inject(BillerOrders);
  protected readonly options = inject(DataOption);
  private readonly shopAlerts = inject(ShopAlerts);

  protected override readonly keepsCopy = false;
  protected override readonly about = ['categories'] as const;
  readonly title: WritableSignal<string> = signal('');
  /** The form is there at once; only its categories may take a while. */
  override readonly showSkeleton = signal(false).asReadonly();
  readonly isWorking = this.isWaiting;
  override readonly showBackButton = signal(true).asReadonly();

  readonly purchase = new Purchase({
    numberEmpties: 'paymentChoice',
    staysFound: (category, found) => this.staysFound(this.categoryOf(category), found),
    // The assertion relies on a search starting only after a category was chosen from the loaded
    // list; the form keeps its search button disabled until then.
    search: (customer_id, category) => this.find(customer_id, this.categoryOf(category)!),
  });
  /**
   * Ids become texts here, and categoryOf compares them as texts too, so the id 12 is found again
   * by "12".
   */
  readonly categoryList = computed(() =>
    (this.answer()?.categories ?? []).map(({ id, name }): Choice => ({ value: String(id), label: name })),
  );
  readonly payment_types = computed(() =>
    offeredForBills(this.options.getList<PaymentTypeSwitches>('payment_type')[0] ?? {}),
  );

  protected readonly currency = this.options.currency;

  /**
   * Ionic calls this on every entry, also when the page was kept in the stack, so coming back from
   * another page reopens the purchase as well.
   */
  override ionViewWillEnter(): void {
    super.ionViewWillEnter();
    this.purchase.reopen();
  }

  /** Nothing waits for the title. */
  protected async findTitle(of: 'bills' | 'top-ups'): Promise<void> {
    // nameOf turns a failed request into an empty name, so callers can leave this promise
    // unawaited.
    this.title.set(await this.biller.nameOf(this.id, of));
  }

  protected categoryOf(value: string): Category | undefined {
    return this.answer()?.categories.find(({ id }) => String(id) === value);
  }

  protected staysFound(_category: Category | undefined, _found: Found): Found | undefined {
    return undefined;
  }

  /**
   * Undefined means that nothing was found. A rejection ends up in checkCustomerId, which reports
   * it as a failure.
   */
  protected abstract find(customer_id: string, category: Category): Promise<Found | undefined>;

  protected abstract ordered(category: Category): PpobProductOrder;

  async checkCustomerId(): Promise<void> {
    // No second search starts while one is running or an alert is open.
    if (this.purchase.isSearching() || this.alerts.isOpen) return;
    await this.purchase.search().catch(() => this.shopAlerts.tellFailure());
  }

  protected busy<T>(work: () => Promise<T>): Promise<T> {
    return this.alerts.busy('Please Wait...', work);
  }

  async submitForm(): Promise<void> {
    // Without a category from the loaded answer there is nothing to order, so the call ends
    // silently.
    const chosen = this.categoryOf(this.purchase.category());
    if (!chosen) return;
    // The product is settled here, before the sign-in question; the number and the payment type
    // are read from the purchase after it.
    await this.billerOrders.place(this.purchase, this.ordered(chosen), this.newAsker(), 'Top Up');
  }
}
