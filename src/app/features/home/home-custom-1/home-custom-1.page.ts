/*
 * Describes a storefront by data alone: the page passes itself to the storefront screen, and card
 * sections read their measures from its profile.
 */
import { Component } from '@angular/core';
import { StorefrontPage } from '../storefront/storefront-page';
import { StorefrontProfile } from '../storefront/storefront-profile';
import { StorefrontScreen } from '../storefront/storefront-screen';

@Component({
  selector: 'app-home-custom-1',
  imports: [StorefrontScreen],
  template: `
    <app-storefront-screen [page]="this" />
  `,
})
export default class Homecustom1Page extends StorefrontPage {
  /**
   * The keys of inView are the block names of card sections, so a products section gets 1.8 and a
   * posts section 2.2.
   */
  override readonly profile: StorefrontProfile = {
    inView: { products: 1.8, hotels: 1.8, services: 1.8, posts: 2.2 },
    cardSpace: '20px',
    hasProductGrid: false,
    hasLivePrices: false,
    hasDeliveryNote: true,
    hasServices: true,
    categories: 'tiles',
    hasPagingOption: true,
  };
}
