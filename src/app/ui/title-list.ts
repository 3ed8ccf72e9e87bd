/*
 * Supplies the look of one entry and leaves the rest of the page to `app-list-page`. The `page`
 * passed in gives both the entries and, through `linkTo`, the route that each of them opens.
 */
import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from './list-page';
import { Bar } from './skeleton';

/** A whole page of titles, each of which leads to its post. */
@Component({
  selector: 'app-title-list',
  imports: [EntryTemplate, IonItem, IonLabel, IonRouterLink, ListPage, RouterLink],
  template: `
    <app-list-page [page]="page()" [bars]="bars">
      <ng-template [appEntry]="page().details()" let-post>
        <ion-item class="zq-page-item" button [routerLink]="page().linkTo(post)">
          <ion-label class="zq-page-title">{{ post.title }}</ion-label>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
})
export class TitleList {
  readonly page = input.required<TermListPage>();

  /**
   * Held in a field so that the list page is given the same array at each check.
   */
  protected readonly bars: Bar[] = [['90%', '24px']];
}
