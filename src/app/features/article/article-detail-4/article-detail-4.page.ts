/*
 * Shows an article with its pictures in a looping slider. The class adds nothing to the page it
 * extends: the template reads inherited signals and gives the same list of pictures to the article
 * and to the slider.
 */
import { Component } from '@angular/core';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { PictureSlides } from '@ui/picture-slides';
import { Skeleton } from '@ui/skeleton';
import { ArticlePage } from '../article-page';

@Component({
  selector: 'app-article-detail-4',
  imports: [Article, PageFrame, PictureSlides, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="image_list()">
          <app-picture-slides [pictures]="image_list()" loop />
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
})
export default class Articledetail4Page extends ArticlePage {}
