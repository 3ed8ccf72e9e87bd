import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { Id } from '@core/data/records';
import { CartItem } from './cart-item';

export interface ProductDifferenceResult {
  /** "error" when the back-end can't tell. */
  result: string;
  is_different?: boolean;
}

/** School products are ordered apart from all others, and known by their SKU. */
export function checkSchoolSKU(sku: string | null | undefined): boolean {
  return Boolean(sku?.includes('ZAMSCH'));
}

/** What only the back-end knows about the products in a cart. */
@Injectable({ providedIn: 'root' })
export class CartChecks {
  private readonly services = inject(ApiService);

  isProductHaveDifferentCompany(cartPostId: Id, newPostId: Id): Promise<ProductDifferenceResult> {
    return this.compare('check_is_product_post_different', cartPostId, newPostId);
  }

  isProductShipmentOriginDiff(cartPostId: Id, newPostId: Id): Promise<ProductDifferenceResult> {
    return this.compare('check_is_product_shippment_origin_different', cartPostId, newPostId);
  }

  /** The company that all these products belong to. `productIds` are joined with ",". */
  getProductCompanyId(productIds: string): Promise<{ result: string; company_id?: Id; message?: string }> {
    return this.services.postWithToken('get_product_company_id', { product_ids: productIds });
  }

  getProductsVendorId(items: CartItem[]): Promise<{ vendor_id: Id }> {
    return this.services.postWithToken('get_products_vendor_id', { items: JSON.stringify(items) });
  }

  private compare(
    check: 'check_is_product_post_different' | 'check_is_product_shippment_origin_different',
    cartPostId: Id,
    newPostId: Id,
  ): Promise<ProductDifferenceResult> {
    return this.services.postWithToken(check, { shopping_cart_post_id: cartPostId, new_post_id: newPostId });
  }
}
