import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { Product } from '@core/shop/product';
import { stockStatus } from '@core/shop/stock';
import { PictureCard } from '@ui/picture-card';
import { ListPrices } from '@ui/shop/list-prices';
import { ListQuantity } from '@ui/shop/list-quantity';
import { ProductBadges } from '@ui/shop/product-badges';
import { StockMark } from '@ui/shop/stock-mark';
import { ProductListPage } from './product-list-page';

/** A product among others, two a line: its picture, and below it what there is to say. */
@Component({
  selector: 'app-product-card',
  // A list may have hundreds, of which one changes at a time.
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ListPrices, ListQuantity, PictureCard, ProductBadges, StockMark],
  templateUrl: './product-card.html',
  styleUrl: './product-card.scss',
})
export class ProductCard {
  readonly page = input.required<ProductListPage>();
  readonly product = input.required<Product>();

  protected readonly link = computed(() => this.page().linkTo(this.product().post));
  /** The same record while the quantity is the same, so that a change elsewhere leaves the links of this one alone. */
  protected readonly q = computed(() => ({ q: this.page().selection.quantityOf(this.product()) }), {
    equal: (one, other) => one.q === other.q,
  });
  protected readonly status = computed(
    () => (this.page().showsStock() || undefined) && stockStatus(this.product().stock),
  );
  protected readonly count = computed(() => {
    const isTold = this.page().termMeta('show_stock_value') === 'YES';
    return isTold && Number(this.product().stock) > 0 ? this.product().stock : undefined;
  });
}
