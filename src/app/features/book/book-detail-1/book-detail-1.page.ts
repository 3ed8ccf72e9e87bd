import { Component } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';
import { BookPage } from '../book-page';

@Component({
  selector: 'app-book-detail-1',
  imports: [Article, IonCard, PageFrame, Skeleton, ViewerPicture],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="[img()]">
          <ion-card class="zq-card"><app-viewer-picture [pictures]="[img()]" /></ion-card>
          <header class="ion-text-center">
            <h1 class="zq-title">{{ title() }}</h1>
            <p class="zq-subtitle">{{ byline() }}</p>
          </header>
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-viewer-picture {
      --picture-height: 23vh;
    }
  `,
})
export default class Bookdetail1Page extends BookPage {}
