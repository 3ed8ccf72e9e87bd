import { computed, Directive, inject, linkedSignal, signal } from '@angular/core';
import type { InfiniteScrollCustomEvent } from '@ionic/angular';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { getPostMeta } from '@core/data/meta';
import { TermResponse } from '@core/data/records';
import { TermListPage } from '@core/pages/term-list-page';
import { CartItem } from '@core/shop/cart-item';
import { cartLine } from '@core/shop/cart-line';
import { languageMetas, Product, readProduct } from '@core/shop/product';
import { ProductSelection } from '@core/shop/product-selection';
import { ProductListLayout, rowLayout } from './product-list-layout';

/** What the user wants to see of the shelf. */
type Wish = Pick<ContentParams, 'order_by' | 'category' | 'search'>;

/** Products in a list, of which the user may choose several and buy them together. */
@Directive()
export abstract class ProductListPage extends TermListPage {
  readonly options = inject(DataOption);
  readonly layout: ProductListLayout = rowLayout;

  readonly products = computed(() => {
    const now = Date.now();
    return this.details().map((post) => {
      const metas = this.layout.isTranslated ? languageMetas(post) : post.post_meta;
      return readProduct(post, this.options, now, metas, post.post_meta);
    });
  });
  readonly selection = new ProductSelection(this.products);

  readonly currency = computed(() => this.options.getOption('price_currency') ?? this.layout.currency);
  readonly isShopping = computed(() => this.options.isOn('shopping_enabled'));
  /** Whether quantities are chosen here, and not only on the page of a product. */
  readonly hasSteppers = computed(
    () => this.isShopping() && this.options.isOn('product_list_quantity_enabled'),
  );
  /** Whether the rows tell what is in stock. */
  readonly showsStock = computed(() => {
    const wish = this.options.getOption('stock_status_visible');
    if (this.layout.stock === 'on-demand') return this.isShopping() && wish === 'YES';
    const isHidden = wish === 'NO' || this.termMeta('term_stock_status_visible') === 'NO';
    return !isHidden && (this.isShopping() || this.layout.stock === 'even-if-not-for-sale');
  });

  readonly categories = computed(() => this.answer()?.category_list);
  readonly showSearch = computed(() =>
    this.layout.hasFilters ? this.termMeta('show_product_search') : undefined,
  );
  /** What the controls show: the user's newest wish, or again the one before if no answer came to that. */
  readonly wish = linkedSignal<Wish>(() => ({ order_by: 'featured', category: this.layout.category }));
  private answered?: Wish;
  private newest?: Promise<void>;
  private readonly isSearching = signal(false);
  override readonly showSkeleton = computed(() => this.isWaiting() || this.isSearching());

  termMeta(key: string): string | undefined {
    return getPostMeta(this.answer()?.term_meta, key);
  }

  /** The copy is that of the list as it opens. */
  protected override copyKey(): string | undefined {
    const { order_by, category, search } = this.wish();
    const isOpening = order_by === 'featured' && category === this.layout.category && !search;
    return isOpening ? super.copyKey() : undefined;
  }

  protected override params(): ContentParams {
    return this.wish();
  }

  /** Another order or another category ends a search. */
  sort(order_by: string): void {
    void this.ask({ ...this.wish(), order_by, search: undefined });
  }

  showCategory(category: string | undefined): void {
    void this.ask({ ...this.wish(), category, search: undefined });
  }

  async search(search: string | undefined): Promise<void> {
    this.isSearching.set(this.layout.isHiddenWhileSearching);
    await this.ask({ ...this.wish(), search });
    this.isSearching.set(false);
  }

  protected override refresh(): Promise<void> {
    return this.ask({ ...this.wish(), search: undefined }, () => this.renew());
  }

  /** Further pages belong to the list on screen: while that changes, they wait. */
  override async loadList(event?: InfiniteScrollCustomEvent): Promise<void> {
    await this.newest;
    await super.loadList(event);
  }

  /** What the user has chosen here is not taken away by the network's return. */
  protected override async followNetwork(isOnline: boolean): Promise<void> {
    if (!this.selection.totalQuantity()) await super.followNetwork(isOnline);
  }

  /**
   * With its answer a wish is fulfilled, and the choosing begins anew, but for what was chosen while the
   * answer was on its way. Without one, everything stays.
   */
  private async ask(wish: Wish, load = () => this.load()): Promise<void> {
    const chosen = this.selection.quantities();
    this.wish.set(wish);
    this.newest = load();
    await this.newest;
    if (this.wish() !== wish) return;
    if (this.answered !== wish) this.wish.set(this.answered ?? {});
    else if (this.selection.quantities() === chosen) this.selection.clear();
  }

  protected override take(answer: TermResponse): void {
    this.answered = this.wish();
    super.take(answer);
  }

  /** The answer to another wish is another list. */
  protected override update(answer: TermResponse): void {
    if (this.answered === this.wish()) super.update(answer);
    else this.take(answer);
  }

  async addToCart(): Promise<void> {
    const next = await this.selection.addToCart((product) => this.cartLine(product));
    if (next !== 'checkout') return;
    void this.load();
    this.execFunction({ action: 'push_page', data: { url: 'shopping-cart' } });
  }

  /** The terms of the sale are those of the whole shelf. */
  protected cartLine(product: Product): CartItem {
    return cartLine(product, this.selection.quantityOf(product), this.selection.priceOf(product), {
      origin_country: this.termMeta('origin_country') || 'IDN',
      product_currency: this.termMeta('product_currency') || 'IDR',
      quantityVisible: this.termMeta('quantity_visible') || 'NO',
      deliverable: this.termMeta('deliverable') || 'NO',
      product: { id: product.id, meta: product.post.post_meta },
    });
  }
}
