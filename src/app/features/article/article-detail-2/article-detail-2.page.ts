/*
 * Shows an article with its pictures as slides that flip and loop. The list of pictures, like the
 * other data, is inherited, and goes to both the article and the slides.
 */
import { Component } from '@angular/core';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { articleBars, Bar, Skeleton } from '@ui/skeleton';
import { ViewerSlides } from '@ui/viewer-slides';
import { ArticlePage } from '../article-page';

@Component({
  selector: 'app-article-detail-2',
  imports: [Article, PageFrame, Skeleton, ViewerSlides],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="image_list()">
          <app-viewer-slides
            [options]="{ effect: 'flip', loop: true, autoHeight: true }"
            [pictures]="image_list()"
          />
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-viewer-slides {
      --picture-height: 40vh;
    }
  `,
})
export default class ArticleDetail2Page extends ArticlePage {
  /**
   * Swaps the first bar for one as wide as the page and half the smaller screen side high. slice
   * makes a new array, so the shared bars stay untouched.
   */
  protected override readonly bars: Bar[] = [['100%', '50vmin'], ...articleBars.slice(1)];
}
