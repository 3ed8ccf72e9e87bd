import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRippleEffect } from '@ionic/angular/ion-ripple-effect';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { HomeTermPage } from '@core/pages/home-term-page';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { ChildLink } from './child-link';

/** A whole home page: the term's picture, and below it a picture for each child with the child's title on it. */
@Component({
  selector: 'app-picture-cards',
  imports: [ChildLink, FallbackPicture, IonRippleEffect, IonRouterLink, PageFrame, RouterLink],
  template: `
    <app-page-frame [page]="page()" [refresh]="false">
      <ng-template #content>
        <div class="card cover">
          @if (page().image()) {
            <img [appPicture]="page().image()" fallback="" alt="" />
          }
        </div>
        @for (child of page().details(); track $index) {
          <button class="card ion-activatable" [routerLink]="child | childLink">
            @if (child.featured_image_path) {
              <img [appPicture]="child.featured_image_path" fallback="" alt="" loading="lazy" />
            }
            <span [class]="titles()">{{ child.title }}</span>
            <ion-ripple-effect />
          </button>
        }
      </ng-template>
    </app-page-frame>
  `,
  styleUrl: './picture-cards.scss',
})
export class PictureCards {
  readonly page = input.required<HomeTermPage>();
  /** Where the titles stand: on a band at an edge, or alone in the middle. */
  readonly titles = input.required<'top' | 'center' | 'bottom'>();
}
