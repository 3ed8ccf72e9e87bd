/*
 * Draws a gallery page as a grid of square buttons, with six pulsing squares in the skeleton
 * template. It holds no state: pictures come from the page's `details()`, and a tap returns the
 * index to the page's `openDetail`. The skeleton squares share the buttons' sizing rules, so the
 * grid keeps its measure when pictures replace them. Each custom property has a fallback in the
 * styles, so a page sets only what should differ: no padding, no radius and `cover` otherwise.
 */
import { Component, input } from '@angular/core';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { GalleryPage } from './gallery-page';

/**
 * A whole page of square pictures, three a line. A page may set `--picture-fit`, `--tile-radius` and
 * `--tile-padding`.
 */
@Component({
  selector: 'app-gallery-tiles',
  imports: [EmptyState, FallbackPicture, IonSkeletonText, PageFrame],
  template: `
    <app-page-frame [page]="page()">
      <ng-template #skeleton>
        <div class="tiles">
          @for (tile of [1, 2, 3, 4, 5, 6]; track tile) {
            <ion-skeleton-text animated />
          }
        </div>
      </ng-template>
      <ng-template #content>
        <div class="tiles">
          @for (picture of page().details(); track picture.id) {
            <button class="zq-card" [attr.aria-label]="picture.title" (click)="page().openDetail($index)">
              <img [appPicture]="picture.featured_image_path" alt="" loading="lazy" decoding="async" />
            </button>
          } @empty {
            <app-empty-state />
          }
        </div>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    .tiles {
      display: grid;
      grid-template-columns: repeat(3, 1fr);
      gap: 2.5vw;
      padding: 2.5vw;
    }

    button,
    ion-skeleton-text {
      width: 100%;
      height: auto;
      aspect-ratio: 1;
      margin: 0;
      padding: var(--tile-padding, 0);
      border-radius: var(--tile-radius, 0);
    }

    button {
      overflow: hidden;
      content-visibility: auto;
    }

    img {
      display: block;
      width: 100%;
      height: auto;
      aspect-ratio: 1;
      object-fit: var(--picture-fit, cover);
    }
  `,
})
export class GalleryTiles {
  /**
   * The outer page passes itself in, and it also goes on to the frame. Being required, it cannot
   * be read before the first binding, for instance in a constructor.
   */
  readonly page = input.required<GalleryPage>();
}
