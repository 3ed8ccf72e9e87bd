/*
 * Shows one post with title and date laid over the lower edge of its picture, then the text and
 * the comments. The data comes from `PostPage`, and the frame receives the page itself along with
 * the skeleton and content templates. The section is positioned so that the overlay anchors to the
 * picture; without that, the words would settle against some outer box. The gradient behind them
 * fades upwards, and the 64px of top padding gives it room.
 */
import { Component } from '@angular/core';
import { PostPage } from '@core/pages/post-page';
import { CommentSection } from '@ui/comments/comment-section';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { articleBars, Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';

/** A picture across the screen, with its title on it. */
@Component({
  selector: 'app-gallery-detail-2',
  imports: [CommentSection, PageFrame, RichText, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <section>
          <app-viewer-picture [pictures]="[img()]" />
          <div class="ion-padding">
            <h1>{{ title() }}</h1>
            {{ post()?.published_date }}
          </div>
        </section>
        <app-rich-text class="reading ion-padding" [html]="post()?.content" />
        <app-comment [post_id]="id" [opinions]="opinions()" />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    section {
      position: relative;
    }

    app-viewer-picture {
      --picture-height: 65vh;
    }

    /* A tap on the words is one on the picture. */
    div {
      position: absolute;
      inset: auto 0 0;
      padding-top: 64px;
      background: linear-gradient(to top, var(--ion-color-image_overlay), transparent);
      color: var(--ion-color-image_text);
      overflow-wrap: anywhere;
      pointer-events: none;
    }

    h1 {
      margin: 0 0 4px;
    }
  `,
})
export default class Gallerydetail2Page extends PostPage {
  /**
   * Makes the imported bars visible to the skeleton template.
   */
  protected readonly bars = articleBars;
}
