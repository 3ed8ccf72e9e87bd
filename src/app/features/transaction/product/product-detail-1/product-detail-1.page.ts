/*
 * Shows the product screen with this page as its source, adding nothing to what the base class
 * provides.
 */
import { Component } from '@angular/core';
import { ProductDetailPageBase } from '../product-detail-page-base';
import { ProductScreen } from '../product-screen';

@Component({
  selector: 'app-product-detail-1',
  imports: [ProductScreen],
  template: `
    <app-product-screen [page]="this" />
  `,
})
export default class ProductDetail1Page extends ProductDetailPageBase {}
