import { Component, computed, input } from '@angular/core';
import { getMetaArray, getPostMeta } from '@core/data/meta';
import { money, shortMoney } from '@core/shop/prices';
import { Product } from '@core/shop/product';
import { PictureCard } from '@ui/picture-card';
import { ChatButton } from '@ui/shop/chat-button';
import { ListQuantity } from '@ui/shop/list-quantity';
import { ProductBadges } from '@ui/shop/product-badges';
import { ProductNotes } from '@ui/shop/product-notes';
import { StockMark } from '@ui/shop/stock-mark';
import { postLink } from './links';
import { stockIn } from './section-stock';
import { Section, StorefrontPage } from './storefront-page';

/** A product in a storefront: what it costs, and how many the user takes. */
@Component({
  selector: 'app-storefront-product',
  imports: [ChatButton, ListQuantity, PictureCard, ProductBadges, ProductNotes, StockMark],
  templateUrl: './storefront-product.html',
  styleUrl: './storefront-product.scss',
})
export class StorefrontProduct {
  readonly page = input.required<StorefrontPage>();
  readonly section = input.required<Section>();
  readonly product = input.required<Product>();

  private readonly options = computed(() => this.page().options);
  protected readonly link = computed(() => postLink(this.product().post));
  protected readonly hasChat = computed(
    () => this.page().isShopping() && this.options().isOn('whatsapp_share_product_enabled'),
  );
  protected readonly hasStepper = computed(
    () => this.page().isShopping() && this.options().isOn('product_list_quantity_enabled'),
  );
  protected readonly stock = computed(() => {
    const isHidden = getPostMeta(this.section().term_meta, 'term_stock_status_visible') === 'NO';
    if (!this.page().isShopping() || isHidden) return undefined;
    return stockIn(this.section(), this.product().stock, this.options());
  });

  /** Empty for a product without a price. */
  protected readonly price = computed(() => {
    const { currency, profile, selection } = this.page();
    const { price } = this.product();
    if (profile.hasLivePrices) return shortMoney(currency(), selection.priceOf(this.product()));
    return price === undefined ? '' : money(currency(), price);
  });
  protected readonly oldPrice = computed(() => shortMoney(this.page().currency(), this.product().old_price));
  protected readonly notes = computed(() => ({
    isDeliveryFree: this.page().profile.hasDeliveryNote && this.product().isDeliveryFree,
    product_point: this.product().product_point,
  }));
  protected readonly labels = computed(() => ({
    large: getMetaArray(this.product().metas, 'label'),
    small: getMetaArray(this.product().metas, 'small_label'),
  }));
}
