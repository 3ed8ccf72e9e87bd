/*
 * Draws one section of a storefront as a set of cards. The section's id finds its answer and its
 * products on the page, while the block name picks the entry of the profile's inView and also
 * becomes the host's class. Both measures reach the stylesheet as CSS variables.
 */
import { Component, computed, input } from '@angular/core';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { toList } from '@core/data/json';
import { EmptyNote } from './empty-note';
import { HotelCard } from './hotel-card';
import { termLink } from './links';
import { MoreLink } from './more-link';
import { PostCard } from './post-card';
import { CardBlock } from './section-blocks';
import { SectionTitle } from './section-title';
import { ServiceCard } from './service-card';
import { Section, StorefrontPage } from './storefront-page';
import { StorefrontProduct } from './storefront-product';

/** Posts as cards, side by side. */
@Component({
  selector: 'app-card-section',
  imports: [
    EmptyNote,
    HotelCard,
    IonSkeletonText,
    MoreLink,
    PostCard,
    SectionTitle,
    ServiceCard,
    StorefrontProduct,
  ],
  templateUrl: './card-section.html',
  styleUrl: './card-section.scss',
  host: {
    '[class]': 'block()',
    '[style.--in-view]': 'page().profile.inView[block()]',
    '[style.--card-space]': 'page().profile.cardSpace',
  },
})
export class CardSection {
  readonly page = input.required<StorefrontPage>();
  readonly section = input.required<Section>();
  readonly block = input.required<CardBlock>();

  protected readonly answer = computed(() => this.page().answerFor(this.section().id));
  protected readonly posts = computed(() => toList(this.answer()?.term_posts));
  protected readonly products = computed(() => this.page().productsOf(this.section().id));

  /**
   * The profile's switch holds for the whole page, so the test of the block is what keeps hotels,
   * services and posts out of the grid.
   */
  protected readonly isGrid = computed(
    () => this.block() === 'products' && this.page().profile.hasProductGrid,
  );
  /**
   * A full section is taken as the sign that there may be more. If fullSection() gives 10, ten
   * posts bring the link and nine leave it undefined. The posts of the answer are counted here,
   * not the products.
   */
  protected readonly more = computed(() =>
    this.posts().length >= this.page().fullSection() ? termLink(this.section()) : undefined,
  );
}
