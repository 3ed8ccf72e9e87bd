/*
 * Shows either a pulsing placeholder or the given picture on a card, depending on `waiting`. The
 * placeholder is as high as the smaller of 125vw and 60vh.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { FallbackPicture } from '@ui/fallback-picture';

/** The term's picture on a card, at the top of a home page. */
@Component({
  selector: 'app-cover-card',
  imports: [FallbackPicture, IonCard, IonSkeletonText],
  template: `
    <ion-card class="zq-card">
      @if (waiting()) {
        <ion-skeleton-text class="zq-skeleton" animated />
      } @else {
        <img class="home-coverImg" [appPicture]="picture()" alt="" />
      }
    </ion-card>
  `,
  styles: `
    :host {
      display: block;
    }

    ion-skeleton-text {
      height: min(125vw, 60vh);
      margin: 0;
    }
  `,
})
export class CoverCard {
  readonly picture = input<string | null>();
  /**
   * The bare attribute `waiting` counts as true. While it is true the image element does not
   * exist.
   */
  readonly waiting = input(false, { transform: booleanAttribute });
}
