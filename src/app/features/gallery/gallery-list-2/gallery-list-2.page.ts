/*
 * Lists the gallery as full-width rows, each a single button that opens its picture. `ListPage`
 * receives the page and the skeleton bars, while the entry template draws one row from
 * `details()`. The row's index goes to the inherited `openDetail`, which looks the picture up in
 * the same list, so both must keep the same order. Rows off screen are not rendered: they count as
 * 400px high until they have been drawn once, and then keep their last size, which steadies the
 * scroll bar.
 */
import { Component } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { FallbackPicture } from '@ui/fallback-picture';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { RichText } from '@ui/rich-text';
import { articleBars } from '@ui/skeleton';
import { GalleryPage } from '../gallery-page';

/** Wide pictures one below the other, each with its title, date and summary. */
@Component({
  selector: 'app-gallery-list-2',
  imports: [EntryTemplate, FallbackPicture, IonItem, ListPage, RichText],
  template: `
    <app-list-page [page]="this" [bars]="bars">
      <ng-template [appEntry]="details()" let-picture let-index="index">
        <ion-item class="zq-page-item" button [detail]="false" (click)="openDetail(index)">
          <div>
            <img [appPicture]="picture.featured_image_path" alt="" loading="lazy" decoding="async" />
            <h2 class="zq-title title-big">{{ picture.title }}</h2>
            <p class="zq-page-subtitle subtitle">{{ picture.published_date }}</p>
            <app-rich-text class="zq-content" [html]="picture.summary" />
          </div>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    ion-item {
      content-visibility: auto;
      contain-intrinsic-size: auto 400px;
    }

    div {
      width: 100%;
      max-width: 640px;
      margin: 0 auto;
      padding: 16px 0;
    }

    img {
      display: block;
      width: 100%;
      aspect-ratio: auto 3 / 2;
      border-radius: 8px;
    }

    h2,
    p {
      margin: 8px 0 0;
    }

    /* The whole row is one button: the links in the summary would compete with it. */
    app-rich-text {
      pointer-events: none;
    }
  `,
})
export default class Gallerylist2Page extends GalleryPage {
  /**
   * Passed to the list page as the bars of its skeleton.
   */
  protected readonly bars = articleBars;
}
