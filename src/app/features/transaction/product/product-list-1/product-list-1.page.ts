/*
 * A product list in rows whose layout turns on short links and translated words, and puts "Rp."
 * before amounts where the client names no currency.
 */
import { Component } from '@angular/core';
import { rowLayout, ProductListLayout } from '../product-list-layout';
import { ProductListPage } from '../product-list-page';
import { ProductListScreen } from '../product-list-screen';

@Component({
  selector: 'app-product-list-1',
  imports: [ProductListScreen],
  template: `
    <app-product-list-screen [page]="this" />
  `,
})
export default class ProductList1Page extends ProductListPage {
  override readonly layout: ProductListLayout = {
    ...rowLayout,
    isLinkShort: true,
    isTranslated: true,
    currency: 'Rp.',
  };
}
