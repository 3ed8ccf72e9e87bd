import { booleanAttribute, Component, input } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { Bar } from '@ui/skeleton';

/** A whole page of files, each with its picture on the left. `bare` pictures are shown whole, without a card. */
@Component({
  selector: 'app-file-list',
  imports: [EntryTemplate, ListPage, PictureRow],
  template: `
    <app-list-page [page]="page()" [bars]="bars" skeletonClass="beside">
      <ng-template [appEntry]="page().details()" let-post>
        <app-picture-row
          [class.bare]="bare()"
          [picture]="post.featured_image_path"
          [link]="page().linkTo(post)"
        >
          <h2 class="zq-title title">{{ post.title }}</h2>
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    .bare {
      --picture-fit: contain;
    }

    h2 {
      margin: 0;
    }
  `,
})
export class FileList {
  readonly page = input.required<TermListPage>();
  readonly bare = input(false, { transform: booleanAttribute });

  protected readonly bars: Bar[] = [
    ['30vw', '15vmax'],
    ['90%', '24px'],
  ];
}
