/*
 * Shows the pictures of one post as slides, in a frame without refreshing. The post comes from the
 * base page, the pictures are computed from it, and the template makes one card of each.
 */
import { Component, computed } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { PostPage } from '@core/pages/post-page';
import { picturesOf } from '@core/shop/product';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Slides } from '@ui/slides';

/** The pictures of a product and nothing else, one a screen. */
@Component({
  selector: 'app-product-image-detail-1',
  imports: [FallbackPicture, IonCard, PageFrame, Slides],
  template: `
    <app-page-frame [page]="this" [refresh]="false" areaClass="stage">
      <ng-template #content>
        @if (images().length) {
          <app-slides>
            @for (image of images(); track $index) {
              <ion-card class="swiper-slide"><img [appPicture]="image" fallback="" alt="" /></ion-card>
            }
          </app-slides>
        }
      </ng-template>
    </app-page-frame>
  `,
  styleUrl: './product-image-detail-1.page.scss',
})
export default class Productimagedetail1Page extends PostPage {
  protected override readonly keepsCopy = false;

  protected readonly images = computed(() => {
    // Before the post is there the list is empty, and the template then leaves out the slides
    // altogether, so they are first created with their pictures already in place.
    const post = this.post();
    return post ? picturesOf(post) : [];
  });

  /** Found in the menu by its id alone, whatever page the entry opens. */
  protected override menuPlace() {
    return { id: this.id };
  }
}
