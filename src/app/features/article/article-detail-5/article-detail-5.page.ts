/*
 * Shows an article whose picture is fitted whole into its stage, in front of a blurred copy of
 * itself. The data is inherited; the layering is done by the styles alone.
 */
import { Component } from '@angular/core';
import { Article } from '@ui/articles/article';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';
import { ArticlePage } from '../article-page';

/**
 * The viewer's "position: relative" matters: without it the absolutely placed backdrop would be
 * painted over the picture. The backdrop is enlarged to 1.2 so that its soft blurred edges fall
 * outside the stage, where "overflow: hidden" cuts them off. Its empty alt keeps screen readers
 * from announcing the picture twice.
 */
@Component({
  selector: 'app-article-detail-5',
  imports: [Article, FallbackPicture, PageFrame, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="[img()]">
          <div class="stage">
            <img class="backdrop" [appPicture]="img()" alt="" />
            <app-viewer-picture [pictures]="[img()]" />
          </div>
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    .stage {
      position: relative;
      overflow: hidden;
    }

    /* The whole picture seldom fills its place: a blurred one stands behind it. */
    .backdrop {
      position: absolute;
      width: 100%;
      height: 100%;
      object-fit: cover;
      filter: blur(24px) brightness(0.8);
      transform: scale(1.2);
    }

    app-viewer-picture {
      --picture-height: 50vh;
      --picture-fit: contain;

      position: relative;
    }
  `,
})
export default class ArticleDetail5Page extends ArticlePage {}
