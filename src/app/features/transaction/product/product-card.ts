import { Component, computed, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { Product } from '@core/shop/product';
import { stockStatus } from '@core/shop/stock';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';
import { ListPrices } from '@ui/shop/list-prices';
import { ProductBadges } from '@ui/shop/product-badges';
import { ListQuantity } from './list-quantity';
import { ProductListPage } from './product-list-page';

/** A product among others, two a line: its picture, and below it what there is to say. */
@Component({
  selector: 'app-product-card',
  imports: [
    AppIcon,
    FallbackPicture,
    IonCard,
    IonRouterLinkWithHref,
    ListPrices,
    ListQuantity,
    ProductBadges,
    RouterLink,
  ],
  templateUrl: './product-card.html',
  styleUrl: './product-card.scss',
})
export class ProductCard {
  readonly page = input.required<ProductListPage>();
  readonly product = input.required<Product>();

  protected readonly link = computed(() => this.page().linkTo(this.product().post));
  protected readonly q = computed(() => ({ q: this.page().selection.quantityOf(this.product()) }));
  protected readonly status = computed(() => stockStatus(this.product().stock));
  protected readonly count = computed(() => {
    const isTold = this.page().termMeta('show_stock_value') === 'YES';
    return isTold && Number(this.product().stock) > 0 ? this.product().stock : undefined;
  });
}
