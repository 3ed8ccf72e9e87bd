import { Component, computed } from '@angular/core';
import { PostPage } from '@core/pages/post-page';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { articleBars, Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';

@Component({
  selector: 'app-default',
  imports: [Article, PageFrame, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()">
          @if (img()) {
            <app-viewer-picture [pictures]="[img()]" />
          }
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
})
export default class DefaultPage extends PostPage {
  protected override readonly keepsCopy = false;
  protected readonly bars = articleBars;

  /** What is shared here is the link alone. */
  protected override readonly post = computed(() => {
    const post = this.answer()?.post;
    return post && { ...post, summary: undefined };
  });
}
