import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { Bar } from '@ui/skeleton';

/** Nothing but titles. */
@Component({
  selector: 'app-list-title-post-1',
  imports: [EntryTemplate, IonItem, IonLabel, IonRouterLink, ListPage, RouterLink],
  template: `
    <app-list-page [page]="this" [bars]="bars">
      <ng-template [appEntry]="details()" let-post>
        <ion-item class="zq-page-item" button [routerLink]="['/', post.feature_type, post.id]">
          <ion-label class="zq-page-title">{{ post.title }}</ion-label>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
})
export default class Listtitlepost1Page extends TermListPage {
  protected override readonly pageType = 'term';
  protected override readonly loadsOn = 'once';
  protected readonly bars: Bar[] = [['90%', '24px']];
}
