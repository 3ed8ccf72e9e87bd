/*
 * Shows the events of a term as rows with a picture, a title and a summary, each linked to its own
 * page. Loading and linking come from TermListPage; this class adds the look of a row, the
 * placeholder bars and its place in the menu.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { Bar } from '@ui/skeleton';

/** The events at which places can be reserved. */
@Component({
  selector: 'app-online-reservation-list-1',
  imports: [EntryTemplate, ListPage, PictureRow],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="beside">
      <ng-template [appEntry]="details()" let-event>
        <app-picture-row [picture]="event.featured_image_path" [link]="linkTo(event)">
          <h2 class="zq-page-title title">{{ event.title }}</h2>
          <p class="zq-page-subtitle content">{{ event.summary }}</p>
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    h2,
    p {
      margin: 0 0 4px;
    }
  `,
})
export default class OnlineReservationList1Page extends TermListPage {
  protected override readonly hasTemplate = false;
  protected readonly bars: Bar[] = [
    ['30vw', '15vmax'],
    ['85%', '18px'],
    ['60%', '14px'],
    ['30%', '14px'],
  ];

  /** An entry of the menu, whichever page that opens. */
  protected override menuPlace() {
    // Uses the id of the loaded term, and the page's own id as long as no answer with a term is
    // there.
    return { id: this.answer()?.term?.id ?? this.id };
  }
}
