/*
 * The product list as the base page has it, with the row layout unchanged.
 */
import { Component } from '@angular/core';
import { ProductListPage } from '../product-list-page';
import { ProductListScreen } from '../product-list-screen';

@Component({
  selector: 'app-product-list-2',
  imports: [ProductListScreen],
  template: `
    <app-product-list-screen [page]="this" />
  `,
})
export default class Productlist2Page extends ProductListPage {}
