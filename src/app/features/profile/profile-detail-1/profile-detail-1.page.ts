import { Component, computed } from '@angular/core';
import { getPostMeta } from '@core/data/meta';
import { PostPage } from '@core/pages/post-page';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { articleBars, Bar, Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';

/** Somebody, or some house, that the client presents. */
@Component({
  selector: 'app-profile-detail-1',
  imports: [Article, PageFrame, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="[img()]">
          <app-viewer-picture [pictures]="[img()]" />
          <header class="ion-text-center">
            <h1 class="zq-title title-big">{{ profile_name() }}</h1>
          </header>
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-viewer-picture {
      --picture-height: 40vh;
      --picture-fit: contain;

      background: var(--ion-color-card_background);
    }
  `,
})
export default class Profiledetail1Page extends PostPage {
  protected override readonly hasOwnReaders = true;
  protected readonly bars: Bar[] = [['100%', '40vh'], ...articleBars.slice(1)];
  /** The header has the title of the post, which may be another. */
  protected readonly profile_name = computed(() => getPostMeta(this.post()?.post_meta, 'name'));

  /** The route is named after what it shows, the copy after the page. */
  protected override copyKey(): string {
    return `profile-detail-1_${this.id}`;
  }
}
