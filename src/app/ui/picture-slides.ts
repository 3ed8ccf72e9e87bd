import { booleanAttribute, Component, computed, input, linkedSignal } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import type { SwiperOptions } from 'swiper/types';
import { PictureItem } from '@core/overlays/func-general';
import { Slides } from './slides';
import { ViewerPicture } from './viewer-picture';

/** With fewer slides than this, a row that goes round has none to show on the far side. */
const fullRound = 5;

/**
 * Pictures on cards, to swipe through and to open in the viewer. A bar tells how far one has come.
 */
@Component({
  selector: 'app-picture-slides',
  imports: [IonCard, Slides, ViewerPicture],
  template: `
    <!-- A row that goes round can't take in other pictures: they get a row of their own. -->
    @for (row of [pictures()]; track row.length) {
      <app-slides [options]="options()" (slideChange)="shown.set($event % row.length)">
        @for (index of order(); track $index) {
          <div class="swiper-slide">
            <ion-card class="zq-card" [class]="card()">
              <app-viewer-picture [pictures]="row" [index]="index" />
            </ion-card>
          </div>
        }
      </app-slides>
      @if (row.length > 1) {
        <div class="bar">
          <div
            [style.width.%]="100 / row.length"
            [style.inset-inline-start.%]="(100 * shown()) / row.length"
          ></div>
        </div>
      }
    }
  `,
  styles: `
    ion-card {
      margin: 12px 6px 22px;
    }

    .bar {
      position: relative;
      height: 4px;
      margin: 0 auto;
      width: 96px;
      border-radius: 2px;
      background: var(--ion-color-divider-shade);
      overflow: hidden;

      div {
        position: absolute;
        height: 100%;
        border-radius: inherit;
        background: var(--zq-primary);
        transition: inset-inline-start 0.3s;
      }
    }
  `,
})
export class PictureSlides {
  readonly pictures = input.required<PictureItem[]>();
  /** How many pictures are in view: with a part of one more, the neighbours show at the edges. */
  readonly inView = input(1.2);
  /** The theme's classes for the cards. */
  readonly card = input('');
  /** Whether the first picture follows the last. */
  readonly loop = input(false, { transform: booleanAttribute });

  protected readonly options = computed<SwiperOptions>(() => ({
    slidesPerView: this.inView(),
    centeredSlides: true,
    autoHeight: true,
    loop: this.loop(),
    pagination: false,
  }));
  protected readonly shown = linkedSignal({ source: () => this.pictures().length, computation: () => 0 });

  /** Which picture stands on which slide. */
  protected readonly order = computed(() => {
    const round = [...this.pictures().keys()];
    const isShort = this.loop() && round.length > 1 && round.length < fullRound;
    return isShort ? Array.from({ length: Math.ceil(fullRound / round.length) }, () => round).flat() : round;
  });
}
