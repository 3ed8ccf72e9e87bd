/*
 * Shows the events of the app as rows of picture, title and shortened text, each leading to the
 * list of attendance of its event. The template hands the page itself to the list component, and
 * the loading is left to the base class; this class only settles what to ask for, with which id,
 * and under which key the copy stands. That id is the app's and not a user's, while the right to
 * see the list comes from the sign-in of the reservation admin.
 */
import { Component, inject, signal } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { ContentPost, Id } from '@core/data/records';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { ReservationAdmin } from '@core/user/reservation-admin';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { RichText } from '@ui/rich-text';
import { Bar } from '@ui/skeleton';
import { PrivateListPage } from '../private-list-page';

interface EventsAnswer extends PagedAnswer {
  posts?: ContentPost[];
}

/** The events, for those who let the guests in. */
@Component({
  selector: 'app-reservation-list-admin',
  imports: [EntryTemplate, ListPage, PictureRow, RichText],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="beside">
      <ng-template [appEntry]="details()" let-event>
        <app-picture-row
          [picture]="event.featured_image_path"
          [link]="['/reservation-admin-list-of-attendance', event.id]"
        >
          <h2 class="zq-page-title title">{{ event.title }}</h2>
          <app-rich-text class="content zq-content" inert [html]="event.content" />
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    h2 {
      margin: 0;
    }

    app-rich-text {
      max-height: 4.8em;
      overflow: hidden;
      mask-image: linear-gradient(black 3.2em, transparent);
    }
  `,
})
export default class ReservationListAdminPage extends PrivateListPage<EventsAnswer, ContentPost> {
  private readonly appData = inject(AppData);

  protected override readonly pageType = 'admin-reservation-list';
  /**
   * Has to name the field of EventsAnswer that holds the list. With "as const" its type stays the
   * literal name instead of a list of strings.
   */
  protected override readonly about = ['posts'] as const;
  protected readonly isAllowed = inject(ReservationAdmin).isSignedIn;

  readonly title = signal('Reservation List Admin');
  protected readonly bars: Bar[] = [
    ['30vw', '15vmax'],
    ['85%', '18px'],
    ['90%', '14px'],
    ['90%', '14px'],
    ['60%', '14px'],
  ];

  protected override askedFor(): Id {
    return this.appData.appId;
  }

  /**
   * Built from the same id that is asked for, so the copies of two apps stay apart: the id 12
   * gives "reservation-list-admin_12".
   */
  protected override copyKey(): string {
    return `reservation-list-admin_${this.askedFor()}`;
  }
}
