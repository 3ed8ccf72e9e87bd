import { Component, input } from '@angular/core';
import { Params, RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { FallbackPicture } from './fallback-picture';

/**
 * A card that leads to a page: its picture, and below it the title and what is put inside. Badges and the
 * stock lie on the picture, what is marked `above` stands before the title. A link holds no buttons: what is
 * marked `beside` lies in its lower corner, what is marked `below` follows it. A page may set `--picture-height`;
 * with the class `flat`, the card has no shadow.
 */
@Component({
  selector: 'app-picture-card',
  imports: [FallbackPicture, IonCard, IonRouterLinkWithHref, RouterLink],
  template: `
    <ion-card class="zq-card">
      <div class="front">
        <a [routerLink]="link()" [queryParams]="queryParams()">
          <ng-content select="app-product-badges" />
          <img class="zq-card-coverImg" [appPicture]="picture()" alt="" loading="lazy" decoding="async" />
          <div class="words">
            <ng-content select="app-stock-mark" />
            <ng-content select="[above]" />
            <h2 class="zq-title two-lines">{{ title() }}</h2>
            <ng-content />
          </div>
        </a>
        <ng-content select="[beside]" />
      </div>
      <ng-content select="[below]" />
    </ion-card>
  `,
  styleUrl: './picture-card.scss',
})
export class PictureCard {
  /** A card without one leads nowhere. */
  readonly link = input<unknown[]>();
  readonly queryParams = input<Params>();
  readonly picture = input<string | null>();
  readonly title = input.required<string>();
}
