/*
 * Shows an article with a single picture, and a skeleton in its place. Post, comments and picture
 * come from the inherited page class; only the template is its own.
 */
import { Component } from '@angular/core';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';
import { ArticlePage } from '../article-page';

/**
 * The one picture is wrapped in an array, as the article and the viewer are both given lists.
 */
@Component({
  selector: 'app-article-detail-1',
  imports: [Article, PageFrame, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="[img()]">
          <app-viewer-picture [pictures]="[img()]" />
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
})
export default class ArticleDetail1Page extends ArticlePage {}
