import { Component, input } from '@angular/core';
import type { SwiperOptions } from 'swiper/types';
import { PictureItem } from '@core/overlays/func-general';
import { Slides } from './slides';
import { ViewerPicture } from './viewer-picture';

/** Pictures to swipe through and to open in the viewer, with a dot for each. */
@Component({
  selector: 'app-viewer-slides',
  imports: [Slides, ViewerPicture],
  template: `
    <app-slides [options]="options()">
      @for (picture of pictures(); track $index) {
        <app-viewer-picture class="swiper-slide" [pictures]="pictures()" [index]="$index" />
      }
    </app-slides>
  `,
})
export class ViewerSlides {
  readonly pictures = input.required<PictureItem[]>();
  readonly options = input<SwiperOptions>({});
}
