import { Component, ViewEncapsulation } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { EffectCube } from 'swiper/modules';
import type { SwiperOptions } from 'swiper/types';
import { TermListPage } from '@core/pages/term-list-page';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';
import { Slides } from '@ui/slides';

/** How many books before the last one the next page is asked for. */
const ahead = 3;

/** One cover at a time, on the faces of a cube that turns. */
@Component({
  selector: 'app-book-list-2',
  imports: [FallbackPicture, IonRouterLinkWithHref, PageFrame, RouterLink, Skeleton, Slides],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-slides [options]="slidesCube" (slideChange)="cameTo($event)">
          @for (book of details(); track book.id) {
            <a class="swiper-slide" [routerLink]="linkTo(book)">
              <img [appPicture]="book.featured_image_path" [alt]="book.title" loading="lazy" />
            </a>
          }
        </app-slides>
      </ng-template>
    </app-page-frame>
  `,
  styleUrls: ['../../../../../node_modules/swiper/modules/effect-cube.css', './book-list-2.page.scss'],
  encapsulation: ViewEncapsulation.None,
})
export default class Booklist2Page extends TermListPage {
  /** The cube always fills the screen, and never more than that. */
  override readonly fillsScreen = false;

  protected readonly slidesCube: SwiperOptions = {
    modules: [EffectCube],
    effect: 'cube',
    grabCursor: true,
    cubeEffect: { shadow: true, slideShadows: true, shadowOffset: 20, shadowScale: 0.94 },
  };
  protected readonly bars: Bar[] = [['100%', '100vh']];

  protected cameTo(slide: number): void {
    this.isAtStart = slide === 0;
    if (slide >= this.details().length - ahead) void this.loadList();
  }
}
