import { computed, Directive, inject, Signal } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { languageMetas } from '@core/data/meta';
import { ContentPost } from '@core/data/records';
import { FilteredListPage, FilterRules, Wish } from '@core/pages/filtered-list-page';
import { CartItem } from '@core/shop/cart-item';
import { cartLine } from '@core/shop/cart-line';
import { Product, readProduct } from '@core/shop/product';
import { ProductSelection } from '@core/shop/product-selection';
import { ProductListLayout, rowLayout } from './product-list-layout';

/** Products in a list, of which the user may choose several and buy them together. */
@Directive()
export abstract class ProductListPage extends FilteredListPage {
  readonly options = inject(DataOption);
  readonly layout: ProductListLayout = rowLayout;

  /** A list may have hundreds: each is read once it is drawn, or when something is chosen. */
  private readonly readings = new WeakMap<ContentPost, Signal<Product>>();
  private readonly products = computed(() => this.details().map((post) => this.productOf(post)));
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

  readonly hasSegments = computed(() => this.layout.hasSegments);

  productOf(post: ContentPost): Product {
    let product = this.readings.get(post);
    if (!product) {
      product = computed(() => {
        const metas = this.layout.isTranslated ? languageMetas(post) : post.post_meta;
        return readProduct(post, this.options, Date.now(), metas, post.post_meta);
      });
      this.readings.set(post, product);
    }
    return product();
  }

  protected override filterRules(): FilterRules {
    return this.layout;
  }

  /** What the user has chosen here is not taken away by the network's return. */
  protected override async followNetwork(isOnline: boolean): Promise<void> {
    if (!this.selection.totalQuantity()) await super.followNetwork(isOnline);
  }

  /** With a new list the choosing begins anew, but for what was chosen while that was on its way. */
  protected override async ask(wish: Wish, load?: () => Promise<void>): Promise<boolean> {
    const chosen = this.selection.quantities();
    const isFulfilled = await super.ask(wish, load);
    if (isFulfilled && this.selection.quantities() === chosen) this.selection.clear();
    return isFulfilled;
  }

  async addToCart(): Promise<void> {
    const next = await this.selection.addToCart((product) => this.cartLine(product));
    if (next !== 'checkout') return;
    // A page that is covered can't scroll.
    await this.awaitFirstPage();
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
