/*
 * Shows one vendor's products in a marketplace, with the vendor's picture and name above them. The
 * vendor and the user's position are settled once, while the page is being created, and the
 * request parameters are taken from there. The answer also carries the vendor's own record, from
 * which the header, the title and the vendor part of a cart line are read, so these have no vendor
 * data until it has arrived.
 */
import { Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { ContentParams } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { TermResponse } from '@core/data/records';
import { HandOver } from '@core/navigation/hand-over';
import { Modals } from '@core/overlays/modals';
import { CartItem } from '@core/shop/cart-item';
import { Product } from '@core/shop/product';
import { ViewerPicture } from '@ui/viewer-picture';
import { cardLayout, ProductListLayout } from '../../transaction/product/product-list-layout';
import { ProductListPage } from '../../transaction/product/product-list-page';
import { ProductListScreen } from '../../transaction/product/product-list-screen';
import { VendorListEntry } from '../vendor';
import { VendorLines } from '../vendor-lines';

/** What a vendor sells, below who that is. */
@Component({
  selector: 'app-vendor-product-list',
  imports: [IonCard, ProductListScreen, VendorLines, ViewerPicture],
  template: `
    <app-product-list-screen [page]="this">
      @if (vendor(); as vendor) {
        <ion-card class="zq-card"><app-viewer-picture [pictures]="[vendor.image_path ?? '']" /></ion-card>
        <div class="about">
          <div class="name">
            <h2 class="zq-title title-big">{{ vendor.name }}</h2>
            <button class="zq-subtitle" (click)="modals.open('vendor-description', { vendor })">
              {{ texts().text_more }}
            </button>
          </div>
          <app-vendor-lines [vendor]="vendor" />
        </div>
      }
    </app-product-list-screen>
  `,
  styles: `
    app-viewer-picture {
      --picture-height: 45vw;
    }

    .about {
      padding: 0 16px;
    }

    .name {
      display: flex;
      align-items: center;
      margin-bottom: 4px;
    }

    h2,
    button {
      flex: 1;
      margin: 0;
    }

    button {
      min-height: 44px;
      padding: 0;
      background: none;
      font: inherit;
      text-align: end;
    }
  `,
  host: { class: 'list-below' },
})
export default class VendorProductListPage extends ProductListPage {
  override readonly layout: ProductListLayout = {
    ...cardLayout,
    hasSortBox: false,
    hasFilters: false,
    stock: 'on-demand',
    namesSellers: false,
    hasPointsFirst: true,
  };
  /** The list stays with the vendor that it was opened for, whoever is handed over later. */
  private readonly asked = vendorAsked();

  protected readonly modals = inject(Modals);
  protected readonly texts = uiTexts({ text_more: ['More..', 'ui_texts_general'] });
  /**
   * The inherited answer type doesn't know `vendor_data`, hence the cast, which checks nothing at
   * run time. Without an answer or without the record this is undefined, and the template leaves
   * out the whole header.
   */
  protected readonly vendor = computed(
    () => (this.answer() as (TermResponse & { vendor_data?: VendorListEntry }) | undefined)?.vendor_data,
  );
  override readonly title = computed(() => this.vendor()?.name ?? '');

  protected override params(): ContentParams {
    return this.asked;
  }

  /**
   * The vendor is part of the key because lists under the same id differ by vendor: id 12 with
   * vendor 7 gives `vendor-product-list_12_7`. With no vendor known, the key ends in the
   * underscore.
   */
  protected override copyKey(): string {
    return `vendor-product-list_${this.id}_${this.asked.vendor_id ?? ''}`;
  }

  protected override cartLine(product: Product): CartItem {
    // A cart line can be made before the vendor is known; name and image are then empty texts, not
    // undefined.
    const { name = '', image_path: image = '' } = this.vendor() ?? {};
    const line = super.cartLine(product);
    // The vendor's id comes from the product itself, so it doesn't depend on `vendor_data` being
    // there.
    return { ...line, vendor: { vendor_list_id: product.vendor_product_list_term_id, name, image } };
  }
}

/** The vendor in the address, or else the one who was handed over. The user's position counts for both. */
function vendorAsked(): ContentParams {
  // `inject` works only in an injection context, so this function has to be called from a field
  // initializer or a constructor.
  const vendor_id = inject(ActivatedRoute).snapshot.paramMap.get('vendor_id');
  // The later spread wins: vendor 7 handed over and 9 in the address give 9, with the position of
  // the hand-over kept. A null or empty `vendor_id` spreads to nothing and leaves the handed-over
  // one.
  return { ...inject(HandOver).vendorData(), ...(vendor_id && { vendor_id }) };
}
