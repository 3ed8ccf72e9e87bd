/*
 * Shows one post with its picture fitted whole into a box 60vh high, then title, date, text and
 * comments. The page hands itself to the frame together with a skeleton and a content template,
 * and takes its data from signals inherited from `PostPage`. Date and text are read through
 * `post()?.`, so a post that is not there yet leaves them blank.
 */
import { Component } from '@angular/core';
import { PostPage } from '@core/pages/post-page';
import { CommentSection } from '@ui/comments/comment-section';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { articleBars, Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';

/** A picture, whole, and what there is to say of it. */
@Component({
  selector: 'app-gallery-detail-1',
  imports: [CommentSection, PageFrame, RichText, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-viewer-picture [pictures]="[img()]" />
        <article class="reading ion-padding">
          <h1 class="zq-title">{{ title() }}</h1>
          <p class="zq-subtitle">{{ post()?.published_date }}</p>
          <app-rich-text [html]="post()?.content" />
        </article>
        <app-comment [post_id]="id" [opinions]="opinions()" />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-viewer-picture {
      --picture-height: 60vh;
      --picture-fit: contain;

      background: var(--ion-color-card_background);
    }

    h1,
    p {
      margin: 0 0 8px;
      text-align: center;
    }
  `,
})
export default class Gallerydetail1Page extends PostPage {
  /**
   * Held as a field because the template can reach only members of the class.
   */
  protected readonly bars = articleBars;
}
