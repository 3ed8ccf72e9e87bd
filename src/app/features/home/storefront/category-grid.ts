/*
 * Draws prepared categories, each as a plain label or as a link with a picture and a title. It
 * neither loads nor cuts the list: the user of the grid passes exactly what should appear. The
 * look becomes the host's class, and a client option adds a second one, so the stylesheet decides
 * the layout.
 */
import { Component, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { DataOption } from '@core/client/data-option';
import { FallbackPicture } from '@ui/fallback-picture';
import { CategoryLook } from './category-pages';
import { Link } from './links';

export interface Category {
  title: string;
  /**
   * Without one the frame is still drawn, and only the image inside it is left out.
   */
  picture?: string;
  /** Says something, and shows nothing. */
  isLabel: boolean;
  /**
   * Required for labels too, although the template follows it only for the other categories.
   */
  link: Link;
}

/** Categories side by side, each a picture with its title. */
@Component({
  selector: 'app-category-grid',
  imports: [FallbackPicture, IonRouterLinkWithHref, RouterLink],
  template: `
    @for (category of categories(); track $index) {
      @if (category.isLabel) {
        <span class="label">
          <span>{{ category.title }}</span>
        </span>
      } @else {
        <a [routerLink]="category.link">
          <span class="picture">
            @if (category.picture) {
              <img [appPicture]="category.picture" alt="" loading="lazy" decoding="async" />
            }
          </span>
          <strong>{{ category.title }}</strong>
        </a>
      }
    }
  `,
  host: { '[class]': 'look()', '[class.bare]': 'options.isOn("home-custom-no-box-shadow")' },
  styleUrl: './category-grid.scss',
})
export class CategoryGrid {
  /**
   * Entries may repeat, since the loop tracks them by position and not by title.
   */
  readonly categories = input.required<Category[]>();
  readonly look = input.required<CategoryLook>();

  protected readonly options = inject(DataOption);
}
