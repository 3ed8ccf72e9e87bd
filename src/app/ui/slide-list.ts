import { Component, effect, input, linkedSignal, untracked, ViewEncapsulation } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import type { SwiperOptions } from 'swiper/types';
import { TermListPage } from '@core/pages/term-list-page';
import { FallbackPicture } from './fallback-picture';
import { PageFrame } from './page-frame';
import { Bar, Skeleton } from './skeleton';
import { Slides } from './slides';

/** How many posts before the last one the next page is asked for. */
const ahead = 3;

/**
 * A whole page of pictures, one at a time, each of which leads to its post. It always fills the screen, and
 * never more than that: its page sets `fillsScreen` to false. What the tag holds lies below the slides.
 */
@Component({
  selector: 'app-slide-list',
  imports: [FallbackPicture, IonRouterLinkWithHref, PageFrame, RouterLink, Skeleton, Slides],
  template: `
    <app-page-frame [page]="page()">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <ng-content />
        <!-- After a pull, the slides begin anew. -->
        @for (pull of [page().pulls()]; track pull) {
          <app-slides [options]="options()" (slideChange)="slide.set($event)">
            @for (post of page().details(); track post.id) {
              <a class="swiper-slide" [routerLink]="page().linkTo(post)">
                <img [appPicture]="post.featured_image_path" [alt]="post.title" loading="lazy" />
              </a>
            }
          </app-slides>
        }
      </ng-template>
    </app-page-frame>
  `,
  styleUrl: './slide-list.scss',
  encapsulation: ViewEncapsulation.None,
})
export class SlideList {
  readonly page = input.required<TermListPage>();
  readonly options = input.required<SwiperOptions>();

  protected readonly bars: Bar[] = [['100%', '100vh']];

  protected readonly slide = linkedSignal({ source: () => this.page().pulls(), computation: () => 0 });

  constructor() {
    effect(() => {
      const [page, slide] = [this.page(), this.slide()];
      page.isAtStart = slide === 0;
      // A first page may be so short that there is nothing to turn.
      if (slide >= page.details().length - ahead) untracked(() => void page.loadList());
    });
  }
}
