/*
 * Gives the shared storefront screen a profile of its own, and turns keepsCopy off; the layout
 * itself lives in the screen and its sections.
 */
import { Component } from '@angular/core';
import { StorefrontPage } from '../storefront/storefront-page';
import { StorefrontProfile } from '../storefront/storefront-profile';
import { StorefrontScreen } from '../storefront/storefront-screen';

@Component({
  selector: 'app-home-custom-2',
  imports: [StorefrontScreen],
  template: `
    <app-storefront-screen [page]="this" />
  `,
})
export default class HomeCustom2Page extends StorefrontPage {
  protected override readonly keepsCopy = false;
  /**
   * With hasProductGrid on, a card section counts as a grid when its block is products; hotels,
   * services and posts don't.
   */
  override readonly profile: StorefrontProfile = {
    inView: { products: 2, hotels: 2.2, services: 2.2, posts: 2.2 },
    cardSpace: '10px',
    hasProductGrid: true,
    hasLivePrices: true,
    hasDeliveryNote: false,
    hasServices: false,
    categories: 'pages',
    hasPagingOption: false,
  };
}
