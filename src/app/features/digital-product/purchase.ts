import { computed, signal } from '@angular/core';
import { doneUntilChanged } from '@core/data/done-until-changed';
import { Latest } from '@core/data/latest';
import { Offer } from './biller';

/** What a search has come to: products to choose from, or the amount of a bill. */
export type Found = { offers: Offer[] } | { due: string };

/** What makes a purchase that of its page. */
export interface PurchaseRules {
  /** What is chosen anew once the number has changed. */
  numberEmpties: 'paymentChoice' | 'product';
  /** The category, and the way to pay, before anybody has chosen one */
  category?: string;
  payment_type?: () => string;
  /** What stays on screen when another category is chosen. */
  staysFound?: (category: string, found: Found) => Found | undefined;
  search: (customer_id: string, category: string) => Promise<Found | undefined>;
}

/** What is typed and chosen on the way to an order at the biller's. Only what was searched for can be ordered. */
export class Purchase {
  private readonly number = signal('');
  private readonly chosenCategory = signal('');
  private readonly result = signal<Found | undefined>(undefined);
  private readonly searching = signal(false);
  private readonly searches = new Latest();

  readonly customer_id = this.number.asReadonly();
  readonly category = this.chosenCategory.asReadonly();
  readonly found = this.result.asReadonly();
  readonly isSearching = this.searching.asReadonly();
  readonly product = signal('');
  readonly paymentChoice = signal('');
  readonly payment_type = computed(() => this.paymentChoice() || (this.rules.payment_type?.() ?? ''));

  readonly offers = computed(() => {
    const found = this.found();
    const offers = found && 'offers' in found ? found.offers : undefined;
    return offers?.filter(({ category }) => !category || category === this.category());
  });
  readonly due = computed(() => {
    const found = this.found();
    return found && 'due' in found ? found.due : undefined;
  });
  readonly offer = computed(() => this.offers()?.find(({ id }) => String(id) === this.product()));
  /** The form stays after an order, and only another one can follow. */
  readonly isOrdered = doneUntilChanged(() => [
    this.customer_id(),
    this.category(),
    this.product(),
    this.payment_type(),
  ]);
  readonly isComplete = computed(() =>
    Boolean(
      !this.isOrdered() &&
      this.customer_id() &&
      this.category() &&
      this.payment_type() &&
      (this.offer() ?? this.due()) !== undefined,
    ),
  );

  constructor(private readonly rules: PurchaseRules) {
    this.chosenCategory.set(rules.category ?? '');
  }

  type(customer_id: string): void {
    if (customer_id === this.number()) return;
    this.number.set(customer_id);
    this[this.rules.numberEmpties].set('');
    this.show(undefined);
  }

  /** The same number, as the back-end wants it written: nothing is searched for anew. */
  rewrite(customer_id: string): void {
    this.number.set(customer_id);
  }

  choose(category: string): void {
    const found = this.result();
    const stays = found && this.rules.staysFound?.(category, found);
    this.chosenCategory.set(category);
    this.product.set('');
    if (!stays) this.paymentChoice.set('');
    this.show(stays);
  }

  /** Another way to pay is another order of a product. A bill that was ordered is looked up first. */
  payBy(payment_type: string): void {
    if (payment_type !== this.payment_type()) this.reopen();
    this.paymentChoice.set(payment_type);
  }

  /** Whoever comes back to the form may order the same again. A bill may be paid by now: it is looked up first. */
  reopen(): void {
    if (!this.isOrdered()) return;
    this.isOrdered.set(false);
    if (this.due() !== undefined) this.show(undefined);
  }

  /** A bill that needs no payment: what it was for has to be chosen again. */
  dropCategory(): void {
    this.chosenCategory.set('');
  }

  /** The newest search counts, and none once something else was typed or chosen. */
  async search(): Promise<void> {
    const isNewest = this.searches.begin();
    this.searching.set(true);
    try {
      const found = await this.rules.search(this.number(), this.chosenCategory());
      if (isNewest()) this.result.set(found);
    } catch (error) {
      if (isNewest()) throw error;
    } finally {
      if (isNewest()) this.searching.set(false);
    }
  }

  private show(found: Found | undefined): void {
    this.searches.begin();
    this.searching.set(false);
    this.result.set(found);
  }
}
