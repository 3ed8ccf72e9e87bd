import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { TermListPage } from '@core/pages/term-list-page';
import { FallbackPicture } from '@ui/fallback-picture';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { Bar, headingBars } from '@ui/skeleton';

@Component({
  selector: 'app-file-list-3',
  imports: [EntryTemplate, FallbackPicture, IonCard, IonItem, IonRouterLink, ListPage, RouterLink],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="reading">
      <ng-template [appEntry]="details()" let-post>
        <ion-item class="zq-page-item" button [detail]="false" [routerLink]="linkTo(post)">
          <div class="reading">
            <h2 class="zq-page-title title">{{ post.title }}</h2>
            <p class="zq-page-subtitle subtitle margin-top-xs">{{ post.published_date }}</p>
            <ion-card class="zq-card">
              <img [appPicture]="post.featured_image_path" alt="" loading="lazy" decoding="async" />
            </ion-card>
          </div>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    .reading {
      width: 100%;
      padding-block: 16px;
    }

    h2,
    p {
      margin-bottom: 0;
    }

    h2 {
      margin-top: 0;
    }

    img {
      height: 40vh;
      object-fit: cover;
    }
  `,
})
export default class Filelist3Page extends TermListPage {
  protected readonly bars: Bar[] = [...headingBars, ['100%', '30vh']];
}
