import { computed, inject, Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter } from 'rxjs';
import { AppEvents } from '@core/client/app-events';
import { Id } from '@core/data/records';
import { CartGate, GateRules } from './cart-gate';
import { CartItem } from './cart-item';
import { FuncShoppingCart } from './func-shopping-cart';
import { toAmount, unitPrice } from './prices';
import { Product } from './product';
import { ProductProvider } from './product-provider';
import { ShopAlerts } from './shop-alerts';

/**
 * How many of each product the user has chosen in a list, to put them into the cart together. A page owns
 * one: `readonly selection = new ProductSelection(this.products)`. Quantities stand apart from the products,
 * so they outlive whatever brings the same products anew.
 */
export class ProductSelection {
  private readonly cartGate = inject(CartGate);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly productProvider = inject(ProductProvider);
  private readonly shopAlerts = inject(ShopAlerts);

  readonly quantities = signal<ReadonlyMap<Id, number>>(new Map());
  /** In the order of the list. */
  readonly chosen = computed(() =>
    this.quantities().size ? this.products().filter((product) => this.quantityOf(product) > 0) : [],
  );
  readonly totalQuantity = computed(() => this.sum((_, quantity) => quantity));
  readonly totalPrice = computed(() =>
    this.sum((product, quantity) => quantity * toAmount(this.priceOf(product))),
  );
  /** What costs nothing is bought together with other things only. */
  readonly isForSale = computed(() => this.totalPrice() > 0);

  /** Those whose first unit has been chosen since the last comparison. */
  private readonly newcomers = new Set<Product>();
  /** The comparison under way, and whether all of them fit. */
  private comparing?: Promise<boolean>;
  private isAdding = false;

  constructor(
    private readonly products: Signal<Product[]>,
    private readonly rules: GateRules = {},
  ) {
    // Chosen once more here, they would take the place of what was put into the cart elsewhere.
    inject(AppEvents)
      .on('cart:added')
      .pipe(
        filter(() => !this.isAdding),
        takeUntilDestroyed(),
      )
      .subscribe(({ ids }) => this.forget(ids));
  }

  /** What has no price can't be bought, even if it was chosen while it had one. */
  quantityOf({ id, price }: Product): number {
    return price === undefined ? 0 : (this.quantities().get(id) ?? 0);
  }

  /** For one unit, when this many are bought. */
  priceOf(product: Product): number | string | undefined {
    return unitPrice(product.wholesale_prices, this.quantityOf(product), product.price);
  }

  /** Sets a quantity, whoever asks for it. */
  set(product: Product, quantity: number): void {
    const before = this.quantityOf(product);
    if (quantity === before) return;
    if (before === 0 || quantity === 1) this.newcomers.add(product);
    this.quantities.update((all) => new Map(all).set(product.id, quantity));
  }

  /** With its first unit, a product has to fit the others. Called once the user is done with a quantity. */
  compare(): void {
    this.comparing ??= this.compareNewcomers().finally(() => (this.comparing = undefined));
  }

  clear(): void {
    this.quantities.set(new Map());
  }

  private forget(ids: Id[]): void {
    const others = [...this.quantities()].filter(([id]) => !ids.includes(id));
    if (others.length < this.quantities().size) this.quantities.set(new Map(others));
  }

  /**
   * Puts everything chosen into the cart, if it still fits there: others may have filled the cart since.
   * Where the user goes on then; nothing when it didn't work out.
   */
  async addToCart(lineOf: (product: Product) => CartItem): Promise<'more' | 'checkout' | undefined> {
    if (this.isAdding) return undefined;
    this.isAdding = true;
    try {
      // Whoever has just been told that something doesn't fit looks at that first.
      if ((await this.comparing) === false || !(await this.allFit())) return undefined;
      await this.funcShoppingCart.addMultipleToCart(this.chosen().map(lineOf));
      const next = await this.shopAlerts.askWhereNext();
      this.clear();
      return next;
    } catch {
      await this.shopAlerts.tellFailure();
      return undefined;
    } finally {
      this.isAdding = false;
    }
  }

  /** One question at a time. Who is chosen meanwhile has a turn, too. */
  private async compareNewcomers(): Promise<boolean> {
    let allFit = true;
    for (const product of this.newcomers) {
      this.newcomers.delete(product);
      allFit = (await this.fits(product)) && allFit;
    }
    return allFit;
  }

  /** Where two don't go together, the upper one stays. */
  private async allFit(): Promise<boolean> {
    for (const product of [...this.chosen()].reverse()) {
      if (!(await this.fits(product))) return false;
    }
    return true;
  }

  /** Whether nothing stands in the product's way. Whatever does has been told. */
  private async fits(product: Product): Promise<boolean> {
    if (!this.quantityOf(product)) return true;
    try {
      return (await this.fitsCart(product)) ?? (await this.fitsChosen(product));
    } catch {
      await this.shopAlerts.tellFailure();
      return false;
    }
  }

  /** An empty cart has no say, nor one that the user gives up for the product. */
  private async fitsCart(product: Product): Promise<boolean | undefined> {
    const isCartEmpty = (await this.productProvider.getGoods()).length === 0;
    if (isCartEmpty) return undefined;
    const isOther =
      (await this.cartGate.isOtherKind(product, this.rules)) ||
      (await this.cartGate.isOtherSeller(product, this.rules));
    if (!isOther) return true;
    if (await this.shopAlerts.askToEmptyForKind(false)) {
      await this.productProvider.emptyProducts();
      return undefined;
    }
    this.set(product, 0);
    return false;
  }

  /** While the cart is empty, what is chosen has to fit together. */
  private async fitsChosen(product: Product): Promise<boolean> {
    const other = this.chosen().find(({ id }) => id !== product.id);
    if (!other) return true;
    const [one, two] = this.chosen().filter((each) => each.id === product.id || each.id === other.id);
    if (!(await this.cartGate.areOfOtherSellers(one, two, this.rules))) return true;
    await this.shopAlerts.tellOfOtherSeller();
    for (const each of this.chosen()) {
      this.set(each, each.id === product.id ? 0 : this.quantityOf(each) - 1);
    }
    return false;
  }

  private sum(amount: (product: Product, quantity: number) => number): number {
    return this.chosen().reduce((sum, product) => sum + amount(product, this.quantityOf(product)), 0);
  }
}
