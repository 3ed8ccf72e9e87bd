/*
 * Draws a product page, which hands itself over as the input and keeps the product, the choice and
 * the layout. From these, the client's options and the product's metas it works out what is to be
 * seen: pictures, the word on stock, and the state of the plus and buy buttons. It changes nothing
 * in the choice itself; being computed, its values follow whatever the page changes there.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { money, pricedTiers, tierRange } from '@core/shop/prices';
import { buyButton, plusButton, stockStatus } from '@core/shop/stock';
import { CommentSection } from '@ui/comments/comment-section';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { PictureSlides } from '@ui/picture-slides';
import { RichText } from '@ui/rich-text';
import { BuyBar } from '@ui/shop/buy-bar';
import { ChatButton } from '@ui/shop/chat-button';
import { ProductBadges } from '@ui/shop/product-badges';
import { ProductNotes } from '@ui/shop/product-notes';
import { productTexts } from '@ui/shop/product-texts';
import { QuantityStepper } from '@ui/shop/quantity-stepper';
import { Bar, Skeleton, textBars } from '@ui/skeleton';
import { Slides } from '@ui/slides';
import { ViewerPicture } from '@ui/viewer-picture';
import { ProductDetailPageBase } from './product-detail-page-base';
import { SellerCard } from './seller-card';

/** A whole page about a product, as the page's layout wants it. */
@Component({
  selector: 'app-product-screen',
  imports: [
    BuyBar,
    ChatButton,
    CommentSection,
    EmptyState,
    IonButton,
    IonCard,
    IonFooter,
    IonSelect,
    IonSelectOption,
    IonSkeletonText,
    PageFrame,
    PictureSlides,
    ProductBadges,
    ProductNotes,
    QuantityStepper,
    RichText,
    SellerCard,
    Skeleton,
    Slides,
    ViewerPicture,
  ],
  templateUrl: './product-screen.html',
  styleUrl: './product-screen.scss',
})
export class ProductScreen {
  readonly page = input.required<ProductDetailPageBase>();

  protected readonly appData = inject(AppData);
  /**
   * Each entry has its default first and then the group it belongs to. The one for the initial fee
   * names a third text, a longer key than its own.
   */
  protected readonly texts = uiTexts({
    ...productTexts,
    button_text_add_to_cart: ['', 'ui_texts_products'],
    ui_text_quantity_to_buy: ['Quantity', 'ui_texts_products'],
    ui_text_initial_fee: [
      'Initial Fee will be applied during checkout',
      'ui_texts_products',
      'ui_text_initial_fee_will_be_applied_during_checkout',
    ],
    ui_text_wholesale_price_title: ['Wholesale Prices', 'ui_texts_products'],
    ui_text_wholesale_quantity_title: ['Quantity', 'ui_texts_products'],
    ui_text_wholesale_unit_price_title: ['Unit Price', 'ui_texts_products'],
    ui_text_subscribe: ['Subscribe', 'ui_texts_subscription'],
    ui_text_subscribed: ['Subscribed', 'ui_texts_subscription'],
    ui_text_cancel_subscribe: ['Cancel Subscribe', 'ui_texts_subscription'],
  });
  protected readonly headingBars: Bar[] = [['90%', '22px'], ['60%', '22px'], 'gap', ['40%', '22px']];
  protected readonly textBars = textBars;
  protected readonly pricedTiers = pricedTiers;
  protected readonly tierRange = tierRange;

  private readonly options = computed(() => this.page().options);
  protected readonly isShopping = computed(() => this.options().isOn('shopping_enabled'));
  protected readonly isBold = computed(() => this.page().layout.look === 'bold');
  /**
   * The default of this text is empty on purpose for this line: without a text from the client,
   * the look decides between capitals and plain writing. Hence the test for an empty text and not
   * just for a missing one.
   */
  protected readonly addText = computed(
    () => this.texts().button_text_add_to_cart || (this.isBold() ? 'ADD TO CART' : 'Add to Cart'),
  );

  /** Without any, one place says so. */
  protected readonly images = computed(() => {
    const images = this.page().product()?.images ?? [];
    return images.length ? images : [''];
  });

  /** What is left, or that nothing is; flags are no count, and say nothing here. */
  protected readonly stock = computed(() => {
    // The stock is that of the current offer and not of the product as a whole, so it can change
    // with the variant picked.
    const { layout, product, choice } = this.page();
    const { stock } = choice.offer();
    const wish = [
      this.options().getOption('stock_status_visible'),
      getPostMeta(product()?.metas, 'term_stock_status_visible'),
    ];
    // By default a NO from either the client or the product's meta hides the stock. On demand only
    // the client's option counts: without its YES nothing shows, whatever the meta says.
    const isShown = layout.showsStock === 'by-default' ? !wish.includes('NO') : wish[0] === 'YES';
    // A text that isn't a number becomes NaN and a missing stock does too, so neither gets a
    // status and the result is undefined.
    const status = Number.isFinite(Number(stock)) ? stockStatus(stock) : undefined;
    if (!isShown || !status) return undefined;
    if (status === 'out') {
      const mark = layout.hasSubcategory ? '• ' : '';
      return { color: 'danger', text: this.texts().ui_text_out_of_stock, mark };
    }
    // The count is shown only where the meta is exactly YES: a stock of 5 then has the mark "5 • "
    // before its text, and otherwise the text stands alone.
    const isCounted = getPostMeta(product()?.metas, 'show_stock_value') === 'YES';
    return { color: 'success', text: this.texts().ui_text_in_stock, mark: isCounted ? `${stock} • ` : '' };
  });

  private readonly isCounted = computed(() => this.options().isOn('sku_enabled'));
  /**
   * Offer and quantity are both read in here, so the button is worked out anew when another
   * variant is picked as well as when the stepper moves.
   */
  protected readonly plus = computed(() => {
    const { offer, quantity } = this.page().choice;
    return plusButton(offer().stock, quantity(), { isCounted: this.isCounted() });
  });
  protected readonly buy = computed(() => {
    const { offer, quantity } = this.page().choice;
    const button = buyButton(offer().stock, quantity(), { isCounted: this.isCounted() });
    // A button that the stock allows is muted while the offer has no price. Where there is no
    // button to begin with, a missing price doesn't bring one. A price of 0 counts as a price.
    return button && offer().price === undefined ? 'muted' : button;
  });

  protected money(value: number | string | undefined): string {
    // This calls the imported function, not the method itself, and adds the page's currency, so
    // that the template has only to name the amount.
    return money(this.page().currency(), value);
  }
}
