import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRippleEffect } from '@ionic/angular/ion-ripple-effect';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { ContentTerm } from '@core/records';
import { ChildLink } from './child-link';

/** The term's picture, and below it a picture for each child with the child's title on it. */
@Component({
  selector: 'app-picture-cards',
  imports: [ChildLink, IonRippleEffect, IonRouterLink, RouterLink],
  template: `
    <div class="card cover">
      @if (cover()) {
        <img [src]="cover()" alt="" />
      }
    </div>
    @for (child of cards(); track child) {
      <button class="card ion-activatable" [routerLink]="child | childLink">
        @if (child.featured_image_path) {
          <img [src]="child.featured_image_path" alt="" loading="lazy" />
        }
        <span [class]="titles()">{{ child.title }}</span>
        <ion-ripple-effect />
      </button>
    }
  `,
  styleUrl: './picture-cards.scss',
})
export class PictureCards {
  readonly cover = input<string | null>();
  readonly cards = input.required<ContentTerm[]>();
  /** Where the titles stand: on a band at an edge, or alone in the middle. */
  readonly titles = input.required<'top' | 'center' | 'bottom'>();
}
