import { booleanAttribute, Component, input } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { TermListPage } from '@core/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { PictureRow } from '@ui/picture-row';
import { Bar, Skeleton } from '@ui/skeleton';

/** A whole page of files, each with its picture on the left. `bare` pictures are shown whole, without a card. */
@Component({
  selector: 'app-file-list',
  imports: [EmptyState, IonList, PageFrame, PictureRow, Skeleton],
  template: `
    <app-page-frame [page]="page()">
      <ng-template #skeleton>
        <app-skeleton class="beside" [bars]="bars" />
        <app-skeleton class="beside" [bars]="bars" />
      </ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          @for (post of page().details(); track post) {
            <app-picture-row
              [class.bare]="bare()"
              [picture]="post.featured_image_path"
              [link]="page().linkTo(post)"
            >
              <h2 class="zq-title title">{{ post.title }}</h2>
            </app-picture-row>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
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
