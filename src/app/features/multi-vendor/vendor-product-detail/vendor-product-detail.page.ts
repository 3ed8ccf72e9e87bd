import { Component } from '@angular/core';
import { ContentParams } from '@core/backend/func-page-loader';
import { VendorHandOver } from '@core/navigation/hand-over';
import { Seller } from '@core/shop/product';
import { ProductDetailPageBase } from '../../transaction/product/product-detail-page-base';
import { plainLayout, ProductLayout } from '../../transaction/product/product-layout';
import { ProductScreen } from '../../transaction/product/product-screen';

/** A product in a marketplace. What the back-end knows of its vendor depends on where the user is. */
@Component({
  selector: 'app-vendor-product-detail',
  imports: [ProductScreen],
  template: `
    <app-product-screen [page]="this" />
  `,
})
export default class VendorProductDetailPage extends ProductDetailPageBase {
  override readonly layout: ProductLayout = {
    ...plainLayout,
    showsStock: 'on-demand',
    keepsStepper: true,
    currency: '',
    gate: { isLenient: false },
  };
  /** As it was when the page opened: other vendors may have been handed over since. */
  private readonly vendor = this.handOver.vendorData();

  protected override copyKey(): string {
    return `vendor-product-detail_${this.id}`;
  }

  protected override async params(): Promise<ContentParams> {
    return { ...this.vendor, ...(await super.params()) };
  }

  protected override handOverFor(seller: Seller): VendorHandOver {
    return { ...this.handOver.vendorData(), ...super.handOverFor(seller) };
  }
}
