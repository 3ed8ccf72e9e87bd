import { computed, inject, Signal, signal } from '@angular/core';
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
  readonly chosen = computed(() => this.products().filter((product) => this.quantityOf(product) > 0));
  readonly totalQuantity = computed(() => this.sum((_, quantity) => quantity));
  readonly totalPrice = computed(() =>
    this.sum((product, quantity) => quantity * toAmount(this.priceOf(product))),
  );
  /** What costs nothing is bought together with other things only. */
  readonly isForSale = computed(() => this.totalPrice() > 0);

  private lastCheck: Promise<void> = Promise.resolve();
  private isAdding = false;

  constructor(
    private readonly products: Signal<Product[]>,
    private readonly rules: GateRules = {},
  ) {}

  quantityOf({ id }: Product): number {
    return this.quantities().get(id) ?? 0;
  }

  /** For one unit, when this many are bought. */
  priceOf(product: Product): number | string | undefined {
    return unitPrice(product.wholesale_prices, this.quantityOf(product), product.price);
  }

  /** Sets a quantity, whoever asks for it. With its first unit, a product has to fit the others. */
  set(product: Product, quantity: number): void {
    const before = this.quantityOf(product);
    if (quantity === before) return;
    this.quantities.update((all) => new Map(all).set(product.id, quantity));
    const isFirst = quantity > 0 && (before === 0 || quantity === 1);
    // One question at a time, and in the order in which the products were chosen.
    if (isFirst) this.lastCheck = this.lastCheck.then(() => this.check(product));
  }

  clear(): void {
    this.quantities.set(new Map());
  }

  /** Puts everything chosen into the cart. Where the user goes on then; nothing when it didn't work out. */
  async addToCart(lineOf: (product: Product) => CartItem): Promise<'more' | 'checkout' | undefined> {
    if (this.isAdding) return undefined;
    this.isAdding = true;
    try {
      const quantities = this.quantities();
      await this.lastCheck;
      // What the check has taken back is for the user to see first.
      if (this.quantities() !== quantities) return undefined;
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

  private async check(product: Product): Promise<void> {
    if (!this.quantityOf(product)) return;
    try {
      if (await this.fitsCart(product)) await this.fitChosen(product);
    } catch {
      await this.shopAlerts.tellFailure();
    }
  }

  /** False when the product has to go, or when the cart has already told that it fits. */
  private async fitsCart(product: Product): Promise<boolean> {
    const isCartEmpty = (await this.productProvider.getGoods()).length === 0;
    if (isCartEmpty) return true;
    const isOther =
      (await this.cartGate.isOtherKind(product, this.rules)) ||
      (await this.cartGate.isOtherSeller(product, this.rules));
    if (!isOther) return false;
    if (await this.shopAlerts.askToEmptyForKind(false)) {
      await this.productProvider.emptyProducts();
      return true;
    }
    this.set(product, 0);
    return false;
  }

  /** While the cart is empty, what is chosen has to fit together. */
  private async fitChosen(product: Product): Promise<void> {
    const other = this.chosen().find(({ id }) => id !== product.id);
    if (!other) return;
    const [one, two] = this.chosen().filter((each) => each.id === product.id || each.id === other.id);
    if (!(await this.cartGate.areOfOtherSellers(one, two, this.rules))) return;
    await this.shopAlerts.tellOfOtherSeller();
    for (const each of this.chosen()) {
      this.set(each, each.id === product.id ? 0 : this.quantityOf(each) - 1);
    }
  }

  private sum(amount: (product: Product, quantity: number) => number): number {
    return this.chosen().reduce((sum, product) => sum + amount(product, this.quantityOf(product)), 0);
  }
}
