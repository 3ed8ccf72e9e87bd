/*
 * Shows the gallery as a column of cards, or an empty state when `details()` has no pictures. The
 * frame receives the page and two templates, one for the skeleton and one for the cards. A tap
 * sends the card's index to the inherited `openDetail`, which reads the same list.
 */
import { Component } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';
import { GalleryPage } from '../gallery-page';

/**
 * One card's worth of bars in the order the card shows its parts: picture, date, title, then a gap
 * to the next.
 */
const cardBars: Bar[] = [['100%', '50vmin'], ['30%', '15px'], ['85%', '24px'], 'gap'];

/** Big cards one below the other, each with its date and title. */
@Component({
  selector: 'app-gallery-list-3',
  imports: [EmptyState, FallbackPicture, IonCard, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        @for (picture of details(); track picture.id) {
          <ion-card class="zq-card" button (click)="openDetail($index)">
            <img [appPicture]="picture.featured_image_path" alt="" loading="lazy" decoding="async" />
            <p class="zq-card-subtitle subtitle">{{ picture.published_date }}</p>
            <h2 class="zq-card-title title-big">{{ picture.title }}</h2>
          </ion-card>
        } @empty {
          <app-empty-state />
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    ion-card {
      max-width: 640px;
      margin: 16px auto;
      width: calc(100% - 32px);
      content-visibility: auto;
      contain-intrinsic-size: auto 440px;
    }

    img {
      height: 40vh;
      object-fit: cover;
    }

    p {
      margin: 12px 16px 2px;
    }

    h2 {
      margin: 0 16px 14px;
      overflow-wrap: anywhere;
    }
  `,
})
export default class Gallerylist3Page extends GalleryPage {
  /**
   * Two cards of placeholders: the four entries spread twice make eight.
   */
  protected readonly bars = [...cardBars, ...cardBars];
}
