import { Component, ViewEncapsulation } from '@angular/core';
import { EffectCube } from 'swiper/modules';
import type { SwiperOptions } from 'swiper/types';
import { TermListPage } from '@core/pages/term-list-page';
import { SlideList } from '@ui/slide-list';

/** One cover at a time, on the faces of a cube that turns. */
@Component({
  selector: 'app-book-list-2',
  imports: [SlideList],
  template: `
    <app-slide-list [page]="this" [options]="slidesCube" />
  `,
  styleUrl: '../../../../../node_modules/swiper/modules/effect-cube.css',
  styles: `
    /* No book, no cube. */
    app-book-list-2 .swiper-cube-shadow:only-child {
      display: none;
    }

    /* Nor can its shadow be scrolled to, far below the page. */
    app-book-list-2 app-slides {
      overflow: clip;
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export default class Booklist2Page extends TermListPage {
  override readonly fillsScreen = false;

  protected readonly slidesCube: SwiperOptions = {
    modules: [EffectCube],
    effect: 'cube',
    grabCursor: true,
    cubeEffect: { shadow: true, slideShadows: true, shadowOffset: 20, shadowScale: 0.94 },
  };
}
