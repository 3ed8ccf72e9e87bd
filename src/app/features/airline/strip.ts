import { FreeMode } from 'swiper/modules';
import type { SwiperOptions } from 'swiper/types';

/** A strip of cards that can be pushed along; the next one looks in. */
export const strip: SwiperOptions = {
  modules: [FreeMode],
  freeMode: true,
  watchOverflow: true,
  slidesPerView: 1.3,
  pagination: false,
};
