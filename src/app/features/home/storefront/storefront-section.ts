import { Component, computed, input } from '@angular/core';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { toList } from '@core/data/json';
import { CardSection } from './card-section';
import { CategorySection } from './category-section';
import { postLink } from './links';
import { SectionGallery } from './section-gallery';
import { SectionTitle } from './section-title';
import { Section, StorefrontPage } from './storefront-page';
import { TitleSection } from './title-section';

/** A section of a storefront, in all the forms that it has. */
@Component({
  selector: 'app-storefront-section',
  imports: [CardSection, CategorySection, IonSkeletonText, SectionGallery, SectionTitle, TitleSection],
  template: `
    @for (block of section().blocks; track block) {
      @if (block === 'gallery') {
        @if (answer()) {
          <app-section-gallery [posts]="posts()" />
        } @else {
          <ion-skeleton-text class="zq-skeleton" animated />
        }
      } @else if (block === 'categories') {
        @if (answer(); as answer) {
          <app-category-section [section]="section()" [answer]="answer" [look]="page().profile.categories" />
        } @else {
          <div class="room"></div>
        }
      } @else if (block === 'titles' || block === 'web-pages') {
        <app-title-section [page]="page()" [section]="section()" [block]="block" />
      } @else if (block === 'single-post') {
        <app-section-title [title]="section().title" [link]="singlePost()" />
      } @else {
        <app-card-section [page]="page()" [section]="section()" [block]="block" />
      }
    }
  `,
  styles: `
    :host {
      display: block;
    }

    ion-skeleton-text {
      height: auto;
      max-height: 60vh;
      aspect-ratio: 2 / 1;
      margin: 0;
    }

    /* Categories show nothing before they are there, but find room then. */
    .room {
      height: min(60vw + 100px, 330px);
    }
  `,
})
export class StorefrontSection {
  readonly page = input.required<StorefrontPage>();
  readonly section = input.required<Section>();

  protected readonly answer = computed(() => this.page().answerFor(this.section().id));
  protected readonly posts = computed(() => toList(this.answer()?.term_posts));
  protected readonly singlePost = computed(() => postLink(this.section().post));
}
