/*
 * Holds what the product pages share: it reads the post into a product, keeps what the user picks
 * and takes that to the cart. Most fields are computed, from the answer to the post and on to the
 * product, so a new answer reaches them without further calls. Adding to the cart is a chain of
 * checks and questions, and a refusal at one of them ends it before the cart is changed. Whatever
 * opens another page goes through execFunction, which first leaves a named seller's details in the
 * hand-over.
 */
import { computed, Directive, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { ActionRequest } from '@core/actions/actions';
import { wayOn } from '@core/actions/way-on';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { OneAtATime } from '@core/data/one-at-a-time';
import { HandOver, VendorHandOver } from '@core/navigation/hand-over';
import { Alerts } from '@core/overlays/alerts';
import { Modals } from '@core/overlays/modals';
import { PostPage } from '@core/pages/post-page';
import { CartGate } from '@core/shop/cart-gate';
import { CartItem, SubscriptionChoice } from '@core/shop/cart-item';
import { cartLine } from '@core/shop/cart-line';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { Product, ProductPost, readProduct, Seller, shopOf } from '@core/shop/product';
import { ProductProvider } from '@core/shop/product-provider';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { stockLimit, wholeQuantity } from '@core/shop/stock';
import { ProductChoice } from './product-choice';
import { plainLayout, ProductLayout } from './product-layout';

/** A product to look at, to choose and to put into the cart. The pages differ in their layout alone. */
@Directive()
export abstract class ProductDetailPageBase extends PostPage {
  private readonly alerts = inject(Alerts);
  private readonly cartGate = inject(CartGate);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  protected readonly handOver = inject(HandOver);
  private readonly modals = inject(Modals);
  readonly options = inject(DataOption);
  private readonly productProvider = inject(ProductProvider);
  private readonly shopAlerts = inject(ShopAlerts);

  private readonly texts = uiTexts({
    ui_text_stock_is_not_enough_variants: ['Stock unavailable for these variants:', 'ui_texts_products'],
  });

  /**
   * A subclass that overrides this field gets its own value only after the initializers here have
   * run. So the layout is read inside computed functions and methods; an initializer that read it
   * directly would still see the plain one.
   */
  readonly layout: ProductLayout = plainLayout;

  override readonly post = computed<ProductPost | undefined>(() => this.answer()?.post);
  /**
   * Undefined until there is a post. The time is taken when the computation runs, so the passing
   * of time alone doesn't bring a new reading.
   */
  readonly product = computed(() => {
    const post = this.post();
    return post && readProduct(post, this.options, Date.now());
  });
  /**
   * Must stand below the product, which it is given while the fields are being set up. The
   * quantity comes from q in the address, read once from the snapshot: a later change of the
   * address doesn't reach the choice.
   */
  readonly choice = new ProductChoice(
    this.product,
    wholeQuantity(inject(ActivatedRoute).snapshot.queryParamMap.get('q')),
  );
  /**
   * A price of 0 still counts as for sale; only a missing one doesn't.
   */
  readonly isForSale = computed(
    () => this.options.isOn('shopping_enabled') && this.product()?.price !== undefined,
  );
  /**
   * Only a missing option gives way to the layout's currency. One that is set to an empty text
   * stays empty.
   */
  readonly currency = computed(() => this.options.getOption('price_currency') ?? this.layout.currency);

  /** How far the plus button goes. */
  readonly plusLimit = computed(() =>
    stockLimit(this.choice.offer().stock, {
      isCounted: this.options.isOn('sku_enabled'),
      isOpenEnded: this.layout.isOpenEnded,
    }),
  );
  private readonly adding = new OneAtATime();

  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }

  /** A page that opens from here may be the seller's, and shows what that one sells. */
  override execFunction(request: ActionRequest): void {
    const seller = this.product()?.namedSeller;
    // Set before the action runs, so that a page it opens can already find it. Without a named
    // seller the hand-over keeps what it had.
    if (seller) this.handOver.vendorData.set(this.handOverFor(seller));
    super.execFunction(request);
  }

  protected handOverFor({ id }: Seller): VendorHandOver {
    return { vendor_id: id };
  }

  visitSeller({ seller, vendor_product_list_term_id }: Product): void {
    this.execFunction({ action: 'push_page', data: shopOf(seller?.id ?? '', vendor_product_list_term_id) });
  }

  /** Another value makes another product, which may not exist. */
  pick(type: string, value: string): void {
    const { selection, quantity, variant } = this.choice;
    // A new record, not a change within the old one, since a signal tells its readers only of
    // another value. With size M and colour red, picking blue gives size M and colour blue.
    selection.update((values) => ({ ...values, [type]: value }));
    if (this.layout.keepsStepper) quantity.set(0);
    // Asked after the update, so that it is the new combination that is looked up. The alert isn't
    // waited for.
    if (!variant()) void this.tellIsMissing();
  }

  private async tellIsMissing(): Promise<void> {
    const { variants, selection } = this.choice;
    // One line for each type of variant, its name and the value picked, such as "Size: M". They
    // follow the heading, each on a line of its own.
    const lines = variants()?.types.map(({ id, name }) => `${name}: ${selection()[id]}`) ?? [];
    const message = [this.texts().ui_text_stock_is_not_enough_variants.trim(), ...lines].join('\n');
    await this.alerts.show({ header: this.title(), message, canDismiss: true });
  }

  async openInputSubscription(): Promise<void> {
    const data = this.product()?.data_subscription;
    const choice = await this.modals.open<SubscriptionChoice>('input-subscription', { data });
    // An empty result from the dialog leaves an earlier subscription as it was.
    if (choice) this.choice.subscription.set(choice);
  }

  /** One at a time: a second tap finds the first one still asking the back-end, or the user. */
  async addToCart(): Promise<void> {
    // The catch stands inside the run, so a step that fails ends in the failure message and not in
    // a rejection that the caller would have to handle.
    await this.adding.run(() => this.passGate().catch(() => this.shopAlerts.tellFailure()));
  }

  /** The cart is emptied last of all, when nothing else can stand in the way. */
  private async passGate(): Promise<void> {
    // Read once, so that both questions to the gate and the cart line concern the same product,
    // even if another answer arrives while the user is being asked.
    const product = this.product();
    const { gate } = this.layout;
    if (!product) return;

    const isOtherKind = await this.cartGate.isOtherKind(product, gate);
    if (isOtherKind && !(await this.shopAlerts.askToEmptyForKind())) return;
    if (!this.canBuy()) return this.shopAlerts.tellIsBought();
    // Not asked when the kind differs already: the user has then agreed to empty the cart, and
    // needn't be asked a second time.
    const isOtherSeller = !isOtherKind && (await this.cartGate.isOtherSeller(product, gate));
    if (isOtherSeller && !(await this.shopAlerts.askToEmptyForSeller())) return;
    if (this.choice.quantity() <= 0) return this.shopAlerts.tellQuantityIsInvalid();

    // Either flag is still true here only if the user agreed. Emptying has to come before adding,
    // or it would take the new line with it.
    if (isOtherKind || isOtherSeller) await this.productProvider.emptyProducts();
    await this.funcShoppingCart.addToCart(this.cartLine(product));
    const next = await this.shopAlerts.askWhereNext();
    if (next) this.execFunction(wayOn(next));
  }

  /** Some digital products are bought once and for all. */
  private canBuy(): boolean {
    // Refused only when the content is of type one_time and can_buy is exactly false. A product
    // that isn't digital has no content here and passes, as does one whose can_buy is missing.
    const content = this.product()?.isDigital ? this.post()?.digital_content : undefined;
    return content?.type !== 'one_time' || content.can_buy !== false;
  }

  private cartLine(product: Product): CartItem {
    const { selection, variant, variants, quantity, unitPrice, offer, subscription } = this.choice;
    // An empty meta counts as missing too, and takes the default.
    const meta = (key: string, otherwise: string) => getPostMeta(product.metas, key) || otherwise;
    const type = product.isDigital ? this.post()?.digital_content?.type : undefined;
    // The line carries the id of the variant where one is chosen, otherwise that of the product.
    // The values in variant follow the order of the types, while completeVariants keeps them by
    // type. The last two entries are left out altogether where they don't apply.
    return cartLine(product, quantity(), unitPrice(), {
      id: variant()?.variant_post_id ?? product.id,
      stock: offer().stock,
      variant: variants()?.types.map(({ id }) => selection()[id]) ?? [],
      completeVariants: selection(),
      origin_country: meta('origin_country', 'IDN'),
      product_currency: meta('product_currency', 'IDR'),
      quantityVisible: product.quantity_visible,
      deliverable: meta('deliverable', 'YES'),
      product_subscription: meta('product_subscription', 'NO'),
      subscription_data: subscription() ?? '',
      ...(product.isWholesale && { default_unit_price: offer().price }),
      ...(type && { digital_content_type: type }),
    });
  }
}
