import { Component } from '@angular/core';
import { Article } from '@ui/articles/article';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton, textBars } from '@ui/skeleton';
import { BookPage } from '../book-page';

@Component({
  selector: 'app-book-detail-2',
  imports: [Article, FallbackPicture, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="[img()]">
          <img [appPicture]="img()" alt="" />
          <header class="ion-text-center">
            <h1 class="zq-title">{{ title() }}</h1>
            <p class="zq-subtitle">{{ byline() }}</p>
          </header>
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    img {
      display: block;
      width: 100%;
      height: 50vh;
      object-fit: contain;
      background: var(--ion-color-card_background);
    }
  `,
})
export default class Bookdetail2Page extends BookPage {
  protected override readonly bars: Bar[] = [['100%', '50vh'], 'gap', ...textBars];
}
