/*
 * Runs the cart page: it brings the parts of the checkout together, derives from them what the
 * template shows, and tells them when to ask the back-end again. That happens through
 * `CartInquiries` on two occasions, when the connection returns and when the page is entered
 * another time. The seller, the shop link and the dropship section are computed from the cart
 * lines and the client's options, so they follow every change of the cart. Leaving for the shop
 * hands the vendor over first and navigates afterwards.
 */
import { Component, computed, inject, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { filter, skip } from 'rxjs';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { HandOver } from '@core/navigation/hand-over';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { RoutingState } from '@core/navigation/routing-state';
import { Modals } from '@core/overlays/modals';
import { CartItem } from '@core/shop/cart-item';
import { money } from '@core/shop/prices';
import { Seller, shopOf } from '@core/shop/product';
import { EmptyState } from '@ui/empty-state';
import { FormView } from '@ui/forms/form-view';
import { Gradually, partByPart } from '@ui/gradually';
import { PageHeader } from '@ui/page-header';
import { SellerCard } from '../../product/seller-card';
import { CartAmounts } from '../cart-amounts';
import { CartBuyer } from '../cart-buyer';
import { CartDelivery } from '../cart-delivery';
import { CartDiscounts } from '../cart-discounts';
import { CartForm } from '../cart-form';
import { CartInquiries } from '../cart-inquiries';
import { CartLines } from '../cart-lines';
import { CartOrder } from '../cart-order';
import { cartParts } from '../cart-parts';
import { CartPayment } from '../cart-payment';
import { CartTip } from '../cart-tip';
import { CartVendor } from '../cart-vendor';
import { CartVoucher } from '../cart-voucher';
import { DeliveryPaymentSection } from '../checkout/delivery-payment-section';
import { DropshipSection } from '../checkout/dropship-section';
import { LoyaltyCard } from '../checkout/loyalty-card';
import { DeliveryChoice } from '../delivery-choice';
import { CartFooter } from './cart-footer';
import { CartLine } from './cart-line';
import { OrderSummary } from './order-summary';
import { PromoCard } from './promo-card';
import { TipCard } from './tip-card';

/** The cart, and the way from it to an order. Each part of the checkout is a class of its own. */
@Component({
  selector: 'app-shopping-cart',
  imports: [
    CartFooter,
    CartLine,
    DeliveryPaymentSection,
    DropshipSection,
    EmptyState,
    FormView,
    Gradually,
    IonButton,
    IonContent,
    IonFooter,
    IonItemDivider,
    IonListHeader,
    LoyaltyCard,
    OrderSummary,
    PageHeader,
    PromoCard,
    SellerCard,
    TipCard,
  ],
  providers: cartParts,
  templateUrl: './shopping-cart.page.html',
  styleUrl: './shopping-cart.page.scss',
  host: { class: 'ion-page' },
})
export default class ShoppingCartPage {
  /**
   * `cartParts` stands in this component's own providers, so the parts listed there start anew
   * with each instance of the page and end with it. Components inside the page that inject one of
   * them get the same instance.
   */
  protected readonly amounts = inject(CartAmounts);
  protected readonly buyer = inject(CartBuyer);
  protected readonly delivery = inject(CartDelivery);
  protected readonly discounts = inject(CartDiscounts);
  protected readonly form = inject(CartForm);
  private readonly inquiries = inject(CartInquiries);
  protected readonly lines = inject(CartLines);
  protected readonly order = inject(CartOrder);
  protected readonly payment = inject(CartPayment);
  private readonly seller = inject(CartVendor);
  protected readonly service = inject(DeliveryChoice);
  protected readonly tip = inject(CartTip);
  protected readonly voucher = inject(CartVoucher);

  private readonly handOver = inject(HandOver);
  private readonly modals = inject(Modals);
  private readonly pageNavProvider = inject(PageNavProvider);
  protected readonly options = inject(DataOption);
  protected readonly texts = uiTexts({
    title: ['Shopping Cart', 'menu', 'cart'],
    no_cart_item: ['Your shopping cart is empty', 'menu'],
    remove_item_hint: ['*Swipe left on your order item to remove it', 'menu'],
    ui_text_item_divider_your_order: ['Your order', 'ui_texts_shopping_cart'],
    ui_text_item_divider_fill_checkout_info: ['Please Fill this Checkout Form', 'ui_texts_shopping_cart'],
    list_header_sender_information: ['Sender Information', 'ui_texts_shopping_cart'],
    text_tnc_agree: [
      'By clicking the checkout button below, you have accepted our',
      'ui_texts_shopping_cart',
    ],
    text_view_tnc: ['Terms and Conditions', 'ui_texts_shopping_cart'],
  });

  /** From a product one goes back to it; from anywhere else, on to the menu. */
  protected readonly hideMenu = inject(RoutingState).getPreviousUrl().includes('product-detail');
  /**
   * The signal itself, not its present value, so that `total` follows when the currency changes.
   */
  protected readonly currency = this.options.currency;
  protected readonly total = computed(() => money(this.currency(), this.amounts.totals().total));
  protected readonly showLoading = computed(() => this.order.isSending() || this.inquiries.isAsking());
  /** A word that is neither "YES" nor "NO" leaves the client without both layouts. */
  protected readonly hasLayout = computed(() =>
    ['YES', 'NO'].includes(this.options.getOption('address_list_enabled') || 'NO'),
  );
  /** Only what is sent has a sender. */
  protected readonly hasDropshipper = computed(() => {
    const { isAllHotel, isAllService, isAllCrowdfunding } = this.lines.kinds();
    // Each flag speaks for the whole cart. One hotel beside one parcel leaves `isAllHotel` false,
    // so the cart still counts as sent.
    const isSent = !isAllHotel && !isAllService && !isAllCrowdfunding;
    return isSent && this.options.isOn('dropship_enabled');
  });

  /** A cart holds the goods of one vendor. */
  protected readonly vendor = computed<Seller | undefined>(() => {
    // The first line stands for the whole cart. The nested defaults cover an empty cart: the
    // missing line becomes `{}`, the two fields become an empty string and undefined, and the next
    // check returns undefined instead of throwing.
    const [{ visible_vendor = '', vendor = undefined } = {}] = this.lines.cart();
    if (!this.options.isOn('vendor_enabled') || visible_vendor !== 'YES' || !vendor) return undefined;
    const { name, image } = vendor;
    // The id comes from `CartVendor`, not from the line, which only gives the name and the image.
    // The contact fields are left blank because `Seller` has them and the cart line isn't asked
    // for them.
    return { id: this.seller.vendor_id(), name, image, phone: '', email: '', location: '' };
  });
  /** Several sellers may share it, so the back-end is asked first whose goods these are. */
  protected readonly shop = computed(() => {
    // Both can be missing: the seller until it is known, the term when the cart is empty or its
    // first line has no vendor.
    const [seller, term] = [this.seller.vendor_id(), this.lines.cart()[0]?.vendor?.vendor_list_id];
    // Settled means that the seller is known or that the inquiry is no longer open. In the second
    // case the shop is made from the term alone, with an empty seller. While the inquiry is open
    // and no seller is known, there is no shop to visit yet.
    const isSettled = Boolean(seller) || !this.seller.inquiry.isOpen();
    return isSettled && term ? shopOf(seller, term) : undefined;
  });

  /**
   * Undefined until the view has drawn the rows. The strict comparison with false below matters
   * for that reason: a missing `rows` must not count as finished, or the lower parts would begin
   * before the lines are through.
   */
  private readonly rows = viewChild<Gradually<CartItem>>('rows');
  /** What stands below the lines */
  protected readonly parts = partByPart(5, () => this.rows()?.hasMore() === false);

  /**
   * A plain field will do, since only `ionViewWillEnter` reads it. Ionic can keep a page alive
   * while another one covers it, so the same instance may be entered several times although its
   * constructor runs once.
   */
  private hasBeenSeen = false;

  /**
   * The first value only tells how things stand at the start, so it is skipped, and going offline
   * is filtered out. From true, false, true only the last one asks again. `takeUntilDestroyed()`
   * without an argument needs an injection context, so the subscription has to be made here.
   */
  constructor() {
    inject(ConnectivityProvider)
      .appIsOnline.pipe(skip(1), filter(Boolean), takeUntilDestroyed())
      .subscribe(() => this.inquiries.askAgain());
  }

  /** Whatever has changed since the last visit counts. The first one asks by itself. */
  ionViewWillEnter(): void {
    // Runs on every visit, the first included. It isn't awaited, so the inquiries below don't wait
    // for the voucher.
    void this.voucher.restore();
    // Tested before the flag is set. The other way round, the first visit would ask a second time
    // for what is already being asked.
    if (this.hasBeenSeen) this.inquiries.askAgain();
    this.hasBeenSeen = true;
  }

  protected openTnC(): void {
    void this.modals.open('shopping-tnc');
  }

  /**
   * Does nothing while `shop` is undefined, which covers both an unsettled seller and a cart
   * without a term.
   */
  protected visitShop(): void {
    const shop = this.shop();
    if (!shop) return;
    // Without a seller, it would be that of the one who was visited last.
    const vendor_id = this.seller.vendor_id() || undefined;
    // The other fields of the record are kept, but `vendor_id` is overwritten even when it is
    // undefined, so no earlier one is left behind. This has to come before the push, so that the
    // page being opened finds it.
    this.handOver.vendorData.update((data) => ({ ...data, vendor_id }));
    void this.pageNavProvider.pushPage(shop);
  }
}
