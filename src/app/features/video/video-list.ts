/*
 * Draws the entries of a term page as a column of cards with picture, date and title, each leading
 * to the film's own page. The component loads nothing itself: it reads details() from the page it
 * is given and passes the same page on to the frame. An empty list shows the empty state. Cards
 * outside the view are skipped in rendering, and until one has been drawn an estimated height of
 * 85vmin stands in for it.
 */
import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardHeader } from '@ionic/angular/ion-card-header';
import { IonCardSubtitle } from '@ionic/angular/ion-card-subtitle';
import { IonCardTitle } from '@ionic/angular/ion-card-title';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { TermListPage } from '@core/pages/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

/**
 * One card's placeholder, each pair being width and height. The first bar is as tall as the
 * picture in the styles, 65vmin, so a change to one calls for the same change to the other.
 */
const cardBars: Bar[] = [['100%', '65vmin'], ['30%', '15px'], ['85%', '24px'], 'gap'];

/** A whole page of films, one card below the other. */
@Component({
  selector: 'app-video-list',
  imports: [
    EmptyState,
    FallbackPicture,
    IonCard,
    IonCardHeader,
    IonCardSubtitle,
    IonCardTitle,
    IonRouterLink,
    PageFrame,
    RouterLink,
    Skeleton,
  ],
  template: `
    <app-page-frame [page]="page()">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <div class="reading">
          @for (video of page().details(); track video.id) {
            <ion-card class="zq-card" button [routerLink]="['/', video.feature_type, video.id]">
              <img [appPicture]="video.featured_image_path" alt="" loading="lazy" decoding="async" />
              <ion-card-header>
                <ion-card-subtitle>{{ video.published_date }}</ion-card-subtitle>
                <ion-card-title>{{ video.title }}</ion-card-title>
              </ion-card-header>
            </ion-card>
          } @empty {
            <app-empty-state />
          }
        </div>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    ion-card {
      margin: 16px;
      content-visibility: auto;
      contain-intrinsic-size: auto 85vmin;
    }

    img {
      height: 65vmin;
      max-height: 400px;
      object-fit: cover;
    }
  `,
})
export class VideoList {
  /**
   * The page has to be a TermListPage, as both the frame and the list of films work from it.
   */
  readonly page = input.required<TermListPage>();

  /**
   * Two cards' worth of bars: the four entries above, twice, make eight.
   */
  protected readonly bars = [...cardBars, ...cardBars];
}
