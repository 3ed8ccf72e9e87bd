/*
 * Shows the campaigns of a page object as rows with a picture, a title, two short facts and their
 * progress. The template calls the page's rowOf for an entry and takes the badge, the facts, the
 * part and the figures from that one result, while picture and title come straight from the entry.
 * It turns the list page's empty state off.
 */
import { Component, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { CampaignListPage } from '@core/pages/campaign-list-page';
import { EntryTemplate, ListPage } from '../list-page';
import { PictureRow } from '../picture-row';
import { Bar } from '../skeleton';
import { CampaignProgress } from './campaign-progress';

/**
 * Pairs of width and height. The array stands outside the class, so the instances share it and the
 * binding doesn't get a new one.
 */
const bars: Bar[] = [
  ['33vw', '30vmin'],
  ['85%', '15px'],
  ['45%', '15px'],
  ['30%', '10px'],
  'gap',
  ['45%', '15px'],
];

/** A whole page of campaigns, one row below the other. */
@Component({
  selector: 'app-campaign-list',
  imports: [CampaignProgress, EntryTemplate, IonBadge, ListPage, PictureRow],
  template: `
    <app-list-page [page]="page()" skeletonClass="beside" [bars]="bars" [hasEmptyState]="false">
      <ng-template [appEntry]="page().details()" let-post>
        @let row = page().rowOf(post);
        <app-picture-row [picture]="post.featured_image_path" [link]="page().linkTo(post)">
          @if (row.badge) {
            <ion-badge color="primary" corner>{{ row.badge }}</ion-badge>
          }
          <h2 class="zq-title title two-lines">{{ post.title }}</h2>
          <p class="zq-subtitle">
            <span>{{ row.about }}</span>
            <span>{{ row.percent }}</span>
          </p>
          <app-campaign-progress class="stacked" [part]="row.part" [figures]="row.figures" />
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    h2,
    p {
      margin: 0;
    }

    p {
      display: flex;
      justify-content: space-between;
      gap: 8px;
      font-size: 0.875rem;
    }

    p :last-child {
      flex: none;
    }
  `,
})
export class CampaignList {
  readonly page = input.required<CampaignListPage>();

  /**
   * A template reaches only the members of its class. The name on the right is the constant above,
   * not this field.
   */
  protected readonly bars = bars;
}
