import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { TermListPage } from '@core/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';
import { bylineOf } from '../byline';

@Component({
  selector: 'app-book-list-1',
  imports: [
    EmptyState,
    FallbackPicture,
    IonCard,
    IonItem,
    IonList,
    IonRouterLink,
    PageFrame,
    RouterLink,
    Skeleton,
  ],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton>
        <app-skeleton class="beside" [bars]="rowBars" />
        <app-skeleton class="beside" [bars]="rowBars" />
      </ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          @for (book of details(); track book) {
            <ion-item class="zq-page-item" button [detail]="false" [routerLink]="linkTo(book)">
              <ion-card class="zq-card">
                <img [appPicture]="book.featured_image_path" alt="" loading="lazy" decoding="async" />
              </ion-card>
              <div>
                <h2 class="zq-title title">{{ book.title }}</h2>
                <p class="zq-page-subtitle subtitle">{{ byline(book) }}</p>
              </div>
            </ion-item>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    ion-card {
      flex: 0 0 25%;
      max-width: 140px;
      margin: 12px 16px 12px 0;
    }

    img {
      display: block;
      width: 100%;
      aspect-ratio: 3 / 4;
      object-fit: cover;
    }

    div {
      min-width: 0;
      overflow-wrap: anywhere;
    }

    h2,
    p {
      margin: 0 0 4px;
    }
  `,
})
export default class Booklist1Page extends TermListPage {
  protected readonly byline = bylineOf;
  protected readonly rowBars: Bar[] = [
    ['25vmin', '33vmin'],
    ['66%', '20px'],
    ['33%', '15px'],
  ];
}
