/*
 * Shows a page's pictures as a Swiper coverflow and drives the loading of more. The slides report
 * each turn into `shown`, and an effect passes that position back to the page and calls its
 * `loadList` when the end comes near. A tap goes to the page's `openDetail` with the picture's
 * index in `details()`. The page owns the list; only the position lives here.
 */
import { booleanAttribute, Component, effect, inject, input, linkedSignal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { EffectCoverflow } from 'swiper/modules';
import type { SwiperOptions } from 'swiper/types';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { RichText } from '@ui/rich-text';
import { Slides } from '@ui/slides';
import { GalleryPage } from './gallery-page';

/** With so few pictures left to see, the next ones are fetched. */
const reserve = 5;

/** Pictures that turn towards the reader as they come, with or without what there is to say of them. */
@Component({
  selector: 'app-gallery-coverflow',
  imports: [EmptyState, FallbackPicture, RichText, Slides],
  template: `
    @if (page().details().length) {
      <!-- After a pull, the slides begin anew. -->
      @for (pull of [page().pulls()]; track pull) {
        <app-slides [options]="slidesCoverflow" (slideChange)="shown.set($event)">
          @for (picture of page().details(); track picture.id) {
            <figure class="swiper-slide">
              <button [attr.aria-label]="picture.title" (click)="page().openDetail($index)">
                <img [appPicture]="picture.featured_image_path" alt="" loading="lazy" decoding="async" />
              </button>
              @if (described()) {
                <figcaption>
                  <h2 class="zq-title title-big">{{ picture.title }}</h2>
                  <p class="zq-page-subtitle subtitle">{{ picture.published_date }}</p>
                  <app-rich-text class="zq-content" [html]="picture.content" />
                </figcaption>
              }
            </figure>
          }
        </app-slides>
      }
    } @else {
      <app-empty-state />
    }
  `,
  styleUrl: './gallery-coverflow.scss',
  host: { '[class.described]': 'described()' },
})
export class GalleryCoverflow {
  readonly page = input.required<GalleryPage>();
  readonly described = input(false, { transform: booleanAttribute });

  /**
   * Writable by the slides, yet back at 0 with every change of `pulls()`, in step with the slides
   * being rebuilt.
   */
  protected readonly shown = linkedSignal({ source: () => this.page().pulls(), computation: () => 0 });
  protected readonly slidesCoverflow: SwiperOptions = {
    modules: [EffectCoverflow],
    effect: 'coverflow',
    coverflowEffect: { rotate: 50, stretch: 0, depth: 100, modifier: 1, slideShadows: true },
  };

  constructor() {
    const isOnline = toSignal(inject(ConnectivityProvider).appIsOnline);
    effect(() => {
      const [page, shown] = [this.page(), this.shown()];
      page.isAtStart = shown === 0;
      // With 20 pictures, index 14 gives 19 and waits, index 15 gives 20 and loads. An empty list
      // also counts as near its end.
      const isNearEnd = shown + reserve >= page.details().length;
      // `untracked` keeps signals read inside `loadList` from rerunning this effect. Coming online
      // while near the end does rerun it.
      if (isNearEnd && isOnline()) void untracked(() => page.loadList());
    });
  }
}
