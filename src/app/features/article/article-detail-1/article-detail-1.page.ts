import { Component } from '@angular/core';
import { PostPage } from '@core/post-page';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { articleBars, Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';

@Component({
  selector: 'app-article-detail-1',
  imports: [PageFrame, RichText, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-viewer-picture [pictures]="[img()]" />
        <div class="ion-padding">
          <h1 class="zq-title">{{ title() }}</h1>
          <p class="zq-subtitle subtitle">{{ post()?.published_date }}</p>
          <app-rich-text [html]="post()?.content" />
        </div>
      </ng-template>
    </app-page-frame>
  `,
})
export default class ArticleDetail1Page extends PostPage {
  protected readonly bars = articleBars;
}
