import { Component } from '@angular/core';
import { PostPage } from '@core/pages/post-page';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { Skeleton, textBars } from '@ui/skeleton';

@Component({
  selector: 'app-content-only',
  imports: [Article, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" />
      </ng-template>
    </app-page-frame>
  `,
})
export default class ContentonlyPage extends PostPage {
  protected override readonly keepsCopy = false;
  protected override readonly hasOwnReaders = true;
  protected readonly bars = textBars;
}
