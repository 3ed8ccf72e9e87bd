/*
 * A product list in rows that keeps its stock visible even when shopping is off, unless it is
 * hidden, and has its prices on the left.
 */
import { Component } from '@angular/core';
import { rowLayout, ProductListLayout } from '../product-list-layout';
import { ProductListPage } from '../product-list-page';
import { ProductListScreen } from '../product-list-screen';

@Component({
  selector: 'app-product-list-2-2',
  imports: [ProductListScreen],
  template: `
    <app-product-list-screen [page]="this" />
  `,
})
export default class Productlist22Page extends ProductListPage {
  override readonly layout: ProductListLayout = {
    ...rowLayout,
    isHiddenWhileSearching: false,
    stock: 'even-if-not-for-sale',
    prices: 'left',
  };
}
