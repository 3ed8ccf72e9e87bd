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

/** Read when a row is made: people change this seldom. */
const wantsStillness = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * A row of slides with pager dots. Each slide is an element of the class `swiper-slide`; slides may
 * come and go while the row is on screen. The arrow keys turn it, and the tab key finds the present slide.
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
        autoplay: !wantsStillness() && options.autoplay,
        modules: [Autoplay, EffectFlip, Pagination, Zoom, ...(options.modules ?? [])],
        on: {
          slideChange: ({ realIndex }) => this.slideChange.emit(realIndex),
          observerUpdate: takeInNewSlides,
          // The library's own way of enlarging blurs the picture on an iPhone.
          zoomChange: (_, scale, image) => image.style.setProperty('--scale', String(scale)),
        },
      });
      // Measured before anything stood on the slides, the row would be low until a picture has come.
      swiper.wrapperEl.style.height = '';
      keepInView(swiper);
      swiper.on('init slideChange observerUpdate', keepOneTabStop);
      keepOneTabStop(swiper);
      const turn = (event: KeyboardEvent) => turnByKey(swiper, event);
      document.addEventListener('keydown', turn);
      // The height follows the present slide, whose picture may arrive late.
      const fitHeight = () => !swiper.destroyed && swiper.params.autoHeight && swiper.updateAutoHeight(0);
      element.addEventListener('load', fitHeight, true);
      const stopFollowing = whenTurned(() => element.offsetWidth && fitHeight());
      const stopWatching = restOutOfSight(swiper);
      // A mouse that has dragged the row ends with a click, which is not meant for what is on the slide.
      element.addEventListener('click', (event) => swiper.allowClick || event.stopPropagation(), true);
      destroyRef.onDestroy(() => {
        document.removeEventListener('keydown', turn);
        stopFollowing();
        stopWatching();
        swiper.off('slideChange');
        swiper.destroy();
      });
    });
  }
}

/** Hears when a tablet is turned, but not when a keyboard opens: nothing may move under who types. */
function whenTurned(act: () => void): () => void {
  let [width, height] = [innerWidth, innerHeight];
  const hear = () => {
    // Turned while a keyboard was open, the page has got more room than it was measured for.
    if (innerWidth === width && innerHeight <= height) return;
    [width, height] = [innerWidth, innerHeight];
    act();
  };
  addEventListener('resize', hear);
  return () => removeEventListener('resize', hear);
}

/** A row that turns by itself and takes each slide's height would move what is read below it. */
function restOutOfSight({ autoplay, el }: Swiper): () => void {
  // Any other row would begin to turn.
  if (!autoplay.running) return () => undefined;
  const observer = new IntersectionObserver(
    (changes) => {
      const isInSight = changes.at(-1)!.intersectionRatio >= 0.5;
      if (isInSight !== autoplay.running) void (isInSight ? autoplay.start() : autoplay.stop());
    },
    { threshold: 0.5 },
  );
  observer.observe(el);
  return () => observer.disconnect();
}

/** A row that goes round numbers its slides once, when it is made. */
function takeInNewSlides(swiper: Swiper): void {
  const isNew = (slide: HTMLElement) => !slide.hasAttribute('data-swiper-slide-index');
  if (swiper.params.loop && swiper.slides.some(isNew)) swiper.loopCreate();
}

/** Slides that come or go before the present one don't push it away. A row that goes round looks after that itself. */
function keepInView(swiper: Swiper): void {
  const changes = 'observerUpdate resize';
  let present: HTMLElement | undefined;
  // The library itself stays with the number.
  swiper.on(changes, () => (present = swiper.slides.find(isPresent)), true);
  swiper.on(changes, () => {
    const index = present && !swiper.params.loop ? swiper.slides.indexOf(present) : -1;
    if (index >= 0 && index !== swiper.activeIndex) swiper.slideTo(index, 0);
  });
}

const isPresent = (slide: HTMLElement) => slide.classList.contains('swiper-slide-active');

/** The tab key would pass through every slide, most of them out of sight. */
function keepOneTabStop({ wrapperEl, slides, activeIndex }: Swiper): void {
  for (const control of wrapperEl.querySelectorAll<HTMLElement>('a, button')) {
    control.tabIndex = slides[activeIndex]?.contains(control) ? 0 : -1;
  }
}

/**
 * The arrow keys turn the row that is on top, unless a field has its own use for them. Of several rows, that is
 * the one with the focus, or else the first.
 */
function turnByKey(swiper: Swiper, event: KeyboardEvent): void {
  // Together with others, they belong to the browser.
  if (event.altKey || event.ctrlKey || event.metaKey) return;
  const { key, target, defaultPrevented } = event;
  const { el, wrapperEl } = swiper;
  const focused = (target as Element).closest('.swiper');
  if (focused && focused !== el) return;
  const { left, top, width, height } = el.getBoundingClientRect();
  const isOnTop = el.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  if (!isOnTop || defaultPrevented || (target as Element).matches('input, textarea')) return;

  if (key === 'ArrowRight') swiper.slideNext();
  else if (key === 'ArrowLeft') swiper.slidePrev();
  else return;
  event.preventDefault();
  if (!wrapperEl.contains(document.activeElement)) return;
  wrapperEl.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
}
