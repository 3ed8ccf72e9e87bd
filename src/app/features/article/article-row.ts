import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { ContentPost } from '@core/records';
import { FallbackPicture } from '@ui/fallback-picture';
import { RichText } from '@ui/rich-text';
import { Bar, headingBars } from '@ui/skeleton';

export const articleRowBars: Bar[] = [
  ['100%', '50vmin'],
  'gap',
  ...headingBars,
  ['100%', '15px'],
  ['100%', '15px'],
  ['45%', '15px'],
  'gap',
  ['100%', '50vmin'],
  'gap',
  ...headingBars,
];

/** An article in a list: its picture, title, date and summary. */
@Component({
  selector: 'app-article-row',
  imports: [FallbackPicture, IonCard, IonItem, IonRouterLink, RichText, RouterLink],
  template: `
    <ion-item class="zq-page-item" button [detail]="false" [routerLink]="link()">
      <article>
        @if (article().featured_image_path) {
          <ion-card class="zq-card"><img [appPicture]="article().featured_image_path" alt="" /></ion-card>
        }
        <h2 class="zq-title">{{ article().title }}</h2>
        <p class="zq-page-subtitle subtitle">{{ article().published_date }}</p>
        <app-rich-text class="zq-content" [html]="article().summary" />
      </article>
    </ion-item>
  `,
})
export class ArticleRow {
  readonly article = input.required<ContentPost>();
  readonly link = input.required<unknown[]>();
}
