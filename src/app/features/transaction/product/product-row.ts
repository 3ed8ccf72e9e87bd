import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { uiTexts } from '@core/client/ui-texts';
import { Product } from '@core/shop/product';
import { stockStatus } from '@core/shop/stock';
import { FallbackPicture } from '@ui/fallback-picture';
import { ListPrices } from '@ui/shop/list-prices';
import { ListQuantity } from '@ui/shop/list-quantity';
import { ProductBadges } from '@ui/shop/product-badges';
import { productTexts } from '@ui/shop/product-texts';
import { ProductListPage } from './product-list-page';

/** A product in a list: its picture, and beside it what there is to say. */
@Component({
  selector: 'app-product-row',
  // A list may have hundreds, of which one changes at a time.
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FallbackPicture,
    IonRouterLinkWithHref,
    ListPrices,
    ListQuantity,
    NgTemplateOutlet,
    ProductBadges,
    RouterLink,
  ],
  templateUrl: './product-row.html',
  styleUrl: './product-row.scss',
  host: { '[class]': 'page().layout.prices' },
})
export class ProductRow {
  readonly page = input.required<ProductListPage>();
  readonly product = input.required<Product>();

  protected readonly texts = uiTexts(productTexts);
  protected readonly link = computed(() => this.page().linkTo(this.product().post));
  /** The same record while the quantity is the same, so that a change elsewhere leaves the links of this one alone. */
  protected readonly q = computed(() => ({ q: this.page().selection.quantityOf(this.product()) }), {
    equal: (one, other) => one.q === other.q,
  });
  protected readonly status = computed(() => stockStatus(this.product().stock));
}
