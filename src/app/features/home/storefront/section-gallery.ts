import { Component, computed, inject, input } from '@angular/core';
import type { SwiperOptions } from 'swiper/types';
import { FuncProvider } from '@core/actions/func-provider';
import { ContentPost } from '@core/data/records';
import { FallbackPicture } from '@ui/fallback-picture';
import { Slides } from '@ui/slides';
import { pictureAction } from './links';

const noPicture = { title: '', address: 'assets/zamrin/no-image.png', action: undefined };

/** Pictures that turn by themselves, round and round; many of them lead somewhere. */
@Component({
  selector: 'app-section-gallery',
  imports: [FallbackPicture, Slides],
  template: `
    <!-- A row that goes round can't take in other pictures: they get a row of their own. -->
    @for (row of [pictures()]; track row.length) {
      <app-slides [options]="row.length > 1 ? round : still">
        @for (picture of row; track $index) {
          <div class="swiper-slide zq-page-slides">
            @if (picture.action) {
              <button type="button" [attr.aria-label]="picture.title" (click)="follow(picture.action)">
                <img fallback="" [appPicture]="picture.address" alt="" />
              </button>
            } @else {
              <img fallback="" [appPicture]="picture.address" [alt]="picture.title" />
            }
          </div>
        }
      </app-slides>
    }
  `,
  styles: `
    button {
      display: block;
      width: 100%;
      padding: 0;
      background: none;
    }

    /* Until it is there, a picture is taken to be half as high as wide. */
    img {
      display: block;
      width: 100%;
      max-height: 60vh;
      aspect-ratio: auto 2 / 1;
      object-fit: contain;
    }
  `,
})
export class SectionGallery {
  readonly posts = input.required<ContentPost[]>();

  private readonly funcProvider = inject(FuncProvider);
  protected readonly still: SwiperOptions = { autoHeight: true, pagination: false };
  protected readonly round: SwiperOptions = {
    autoHeight: true,
    loop: true,
    autoplay: { delay: 4000, disableOnInteraction: false },
  };

  protected readonly pictures = computed(() => {
    const pictures = this.posts().map((post) => ({
      title: post.title,
      address: post.featured_image_path,
      action: pictureAction(post),
    }));
    return pictures.length ? pictures : [noPicture];
  });

  /** A picture without a page of its own opens over this one. */
  protected follow(action: NonNullable<ReturnType<typeof pictureAction>>): void {
    if (action.action === 'push_page' && action.data.url.includes('image-only')) {
      void this.funcProvider.openImageModalActionButton(String(action.data.id));
    } else {
      this.funcProvider.execFunction(action);
    }
  }
}
