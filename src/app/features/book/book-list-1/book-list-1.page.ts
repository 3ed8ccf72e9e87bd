import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { Bar } from '@ui/skeleton';
import { bylineOf } from '../byline';

@Component({
  selector: 'app-book-list-1',
  imports: [EntryTemplate, ListPage, PictureRow],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="beside">
      <ng-template [appEntry]="details()" let-book>
        <app-picture-row [picture]="book.featured_image_path" [link]="linkTo(book)">
          <h2 class="zq-title title">{{ book.title }}</h2>
          <p class="zq-page-subtitle subtitle">{{ byline(book) }}</p>
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    app-picture-row {
      --picture-width: min(25%, 140px);
      --picture-height: min(33vw, 186px);
    }

    h2,
    p {
      margin: 0 0 4px;
    }
  `,
})
export default class Booklist1Page extends TermListPage {
  protected readonly byline = bylineOf;
  protected readonly bars: Bar[] = [
    ['25vmin', '33vmin'],
    ['66%', '20px'],
    ['33%', '15px'],
  ];
}
