/*
 * Shows the same product screen as its sibling page, but with a layout of its own.
 */
import { Component } from '@angular/core';
import { ProductDetailPageBase } from '../product-detail-page-base';
import { boldLayout, ProductLayout } from '../product-layout';
import { ProductScreen } from '../product-screen';

@Component({
  selector: 'app-product-detail-2-2',
  imports: [ProductScreen],
  template: `
    <app-product-screen [page]="this" />
  `,
})
export default class Productdetail22Page extends ProductDetailPageBase {
  /**
   * The two named values must follow the spread to win over those of boldLayout; the rest is taken
   * from there.
   */
  override readonly layout: ProductLayout = { ...boldLayout, pictures: 'one-card', hasSubcategory: false };
}
