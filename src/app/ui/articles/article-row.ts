import { booleanAttribute, Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { ContentPost } from '@core/data/records';
import { FallbackPicture } from '../fallback-picture';
import { RichText } from '../rich-text';

/**
 * An article in a list: its picture, title, date, what is put inside, and its summary. A page may set `--picture-height` and
 * `--picture-fit`; with the class `picture-last`, the picture stands below the words.
 */
@Component({
  selector: 'app-article-row',
  imports: [FallbackPicture, IonCard, IonItem, IonRouterLink, RichText, RouterLink],
  template: `
    <ion-item class="zq-page-item" button [detail]="false" [routerLink]="link()">
      <div>
        @if (article().featured_image_path || alwaysPictured()) {
          <ion-card class="zq-card" [class]="card()">
            <img [appPicture]="article().featured_image_path" alt="" loading="lazy" decoding="async" />
          </ion-card>
        }
        <h2 class="zq-title title-big">{{ article().title }}</h2>
        @if (dated()) {
          <p class="zq-page-subtitle subtitle">{{ article().published_date }}</p>
        }
        <ng-content />
        <app-rich-text class="zq-content" [html]="article().summary" />
      </div>
    </ion-item>
  `,
  styles: `
    :host {
      display: block;
      content-visibility: auto;
      contain-intrinsic-size: auto 400px;
      /* What isn't drawn beyond the edge would take the line below the entry along. */
      padding-bottom: 1px;
    }

    div {
      display: flex;
      flex-direction: column;
      width: 100%;
      max-width: 640px;
      margin: 0 auto;
      padding: 16px 0;
    }

    ion-card {
      margin: 0 0 12px;
    }

    img {
      display: block;
      width: 100%;
      height: var(--picture-height, 50vmin);
      object-fit: var(--picture-fit, cover);
    }

    :host(.picture-last) ion-card {
      order: 1;
      margin: 12px 0 0;
    }

    h2,
    p {
      margin: 0 0 4px;
    }

    /* The whole row is one link: those in the summary would compete with it. */
    app-rich-text {
      pointer-events: none;
    }
  `,
})
export class ArticleRow {
  readonly article = input.required<ContentPost>();
  readonly link = input.required<unknown[]>();
  /** The theme's classes for the card around the picture. */
  readonly card = input('');
  /** Whether an article without a picture shows that it has none. */
  readonly alwaysPictured = input(false, { transform: booleanAttribute });
  readonly dated = input(true);
}
