/*
 * A product list in rows without the sort box, and with no category set where the row layout has
 * "all"; the overrides must follow the spread.
 */
import { Component } from '@angular/core';
import { rowLayout, ProductListLayout } from '../product-list-layout';
import { ProductListPage } from '../product-list-page';
import { ProductListScreen } from '../product-list-screen';

@Component({
  selector: 'app-product-list-3',
  imports: [ProductListScreen],
  template: `
    <app-product-list-screen [page]="this" />
  `,
})
export default class Productlist3Page extends ProductListPage {
  override readonly layout: ProductListLayout = { ...rowLayout, hasSortBox: false, category: undefined };
}
