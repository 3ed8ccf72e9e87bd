import {
  afterNextRender,
  Component,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import Swiper from 'swiper';
import { Autoplay, EffectFlip, Pagination, Zoom } from 'swiper/modules';
import type { SwiperOptions } from 'swiper/types';

/**
 * A row of slides with pager dots. Each slide is an element of the class `swiper-slide`; slides may
 * come and go while the row is on screen.
 */
@Component({
  selector: 'app-slides',
  template: `
    <div #swiper class="swiper">
      <div class="swiper-wrapper"><ng-content /></div>
      <div class="swiper-pagination"></div>
    </div>
  `,
  styleUrls: [
    '../../../node_modules/swiper/swiper.css',
    '../../../node_modules/swiper/modules/effect-flip.css',
    '../../../node_modules/swiper/modules/pagination.css',
    '../../../node_modules/swiper/modules/zoom.css',
    './slides.scss',
  ],
  encapsulation: ViewEncapsulation.None,
})
export class Slides {
  /** Swiper's own options and further modules, over the pager dots that every row has. Read once. */
  readonly options = input<SwiperOptions>({});
  /** The slide that has come into view. */
  readonly slideChange = output<number>();

  private readonly container = viewChild.required<ElementRef<HTMLElement>>('swiper');

  constructor() {
    const destroyRef = inject(DestroyRef);
    afterNextRender(() => {
      const element = this.container().nativeElement;
      const options = this.options();
      const swiper = new Swiper(element, {
        observer: true,
        // Pictures that load lazily are there before their slide is.
        lazyPreloadPrevNext: 2,
        pagination: {
          el: element.querySelector<HTMLElement>('.swiper-pagination'),
          clickable: true,
          // Of very many dots, only those around the present one show.
          dynamicBullets: true,
          dynamicMainBullets: 5,
        },
        ...options,
        modules: [Autoplay, EffectFlip, Pagination, Zoom, ...(options.modules ?? [])],
        on: {
          slideChange: ({ realIndex }) => this.slideChange.emit(realIndex),
          observerUpdate: takeInNewSlides,
        },
      });
      // The height follows the present slide, whose picture may arrive late.
      element.addEventListener(
        'load',
        () => !swiper.destroyed && swiper.params.autoHeight && swiper.updateAutoHeight(0),
        true,
      );
      // A mouse that has dragged the row ends with a click, which is not meant for what is on the slide.
      element.addEventListener('click', (event) => swiper.allowClick || event.stopPropagation(), true);
      destroyRef.onDestroy(() => {
        swiper.off('slideChange');
        swiper.destroy();
      });
    });
  }
}

/** A row that goes round numbers its slides once, when it is made. */
function takeInNewSlides(swiper: Swiper): void {
  const isNew = (slide: HTMLElement) => !slide.hasAttribute('data-swiper-slide-index');
  if (swiper.params.loop && swiper.slides.some(isNew)) swiper.loopCreate();
}
