/*
 * Draws the pictures of a gallery page as a grid of cards in two columns. It fetches nothing
 * itself: the page object supplies the pictures, opens the chosen one and is passed on to the page
 * frame. A card reports its position and not its id, so openDetail has to count in the same order
 * as details(). Through content-visibility, cards off screen can go undrawn, with 190px as their
 * assumed height until they have been drawn once.
 */
import { Component, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';
import { GalleryPage } from './gallery-page';

/** A whole page of pictures with their titles, two a line. */
@Component({
  selector: 'app-gallery-cards',
  imports: [EmptyState, FallbackPicture, IonCard, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="page()">
      <ng-template #skeleton>
        <div class="cards">
          @for (card of [1, 2, 3, 4]; track card) {
            <app-skeleton [bars]="bars" />
          }
        </div>
      </ng-template>
      <ng-template #content>
        <div class="cards">
          @for (picture of page().details(); track picture.id) {
            <ion-card class="zq-card" button [class]="card()" (click)="page().openDetail($index)">
              <img [appPicture]="picture.featured_image_path" alt="" loading="lazy" decoding="async" />
              <h2 class="zq-card-title title two-lines">{{ picture.title }}</h2>
            </ion-card>
          } @empty {
            <app-empty-state />
          }
        </div>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    .cards {
      display: grid;
      grid-template-columns: 1fr 1fr;
      gap: 12px;
      padding: 12px;
    }

    app-skeleton {
      padding: 0;
    }

    ion-card {
      margin: 0;
      content-visibility: auto;
      contain-intrinsic-size: auto 190px;
    }

    img {
      height: 8em;
      object-fit: cover;
    }

    h2 {
      min-height: 2.7em;
      margin: 10px 12px;
      overflow-wrap: anywhere;
      text-wrap: wrap;
    }
  `,
})
export class GalleryCards {
  /**
   * Required, because the frame, the list of pictures and the clicks all depend on it.
   */
  readonly page = input.required<GalleryPage>();
  /** The theme's classes for the cards. */
  readonly card = input('');

  /**
   * A tall bar in place of the picture and a short one in place of the title, repeated in each of
   * the four skeleton cards.
   */
  protected readonly bars: Bar[] = [
    ['100%', '20vh'],
    ['40%', '15px'],
  ];
}
