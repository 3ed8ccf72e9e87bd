/*
 * A product list in cards, two a line, which takes the shared card layout as it is and leaves the
 * rest to the base page.
 */
import { Component } from '@angular/core';
import { cardLayout, ProductListLayout } from '../product-list-layout';
import { ProductListPage } from '../product-list-page';
import { ProductListScreen } from '../product-list-screen';

@Component({
  selector: 'app-product-list-5',
  imports: [ProductListScreen],
  template: `
    <app-product-list-screen [page]="this" />
  `,
})
export default class Productlist5Page extends ProductListPage {
  override readonly layout: ProductListLayout = cardLayout;
}
