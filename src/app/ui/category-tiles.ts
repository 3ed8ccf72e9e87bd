/*
 * Turns terms or posts into tiles and draws them as a column of wide buttons. categoryTile packs
 * the page to open into an action request, which the component hands to FuncProvider on a tap
 * without looking inside, so a tile can carry other actions just as well. While waiting is set,
 * three placeholders stand in for the tiles.
 */
import { booleanAttribute, Component, inject, input } from '@angular/core';
import { IonRippleEffect } from '@ionic/angular/ion-ripple-effect';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { ActionRequest } from '@core/actions/actions';
import { FuncProvider } from '@core/actions/func-provider';
import { ContentPost, ContentTerm } from '@core/data/records';
import { EmptyState } from './empty-state';
import { FallbackPicture } from './fallback-picture';

/**
 * What a tile needs and no more, so entries that are neither terms nor posts can be shown too.
 */
export interface CategoryTileEntry {
  /**
   * May be missing: the tile is still drawn, and appPicture receives the null or undefined.
   */
  img: string | null | undefined;
  title: string;
  /** What a tap does */
  execFunction: ActionRequest;
}

/** The tile of a term or post: a tap opens its page. */
export function categoryTile({ title, featured_image_path, feature_type, id }: ContentTerm | ContentPost) {
  // A term with the feature_type "news" and the id 7 gives push_page with { url: "news", id: 7 }.
  // A missing feature_type becomes an empty string, which keeps url a string. The const assertion
  // keeps the action a literal type instead of a plain string.
  const execFunction = { action: 'push_page', data: { url: feature_type ?? '', id } } as const;
  // Checked against CategoryTileEntry here, while callers still get the narrower type of the
  // action.
  return { img: featured_image_path, title, execFunction } satisfies CategoryTileEntry;
}

/**
 * Wide pictures one below the other, each with a title in its corner. A page may set `--tile-height` (by
 * default a picture's own), `--caption-space` from the edges, `--caption-size`, `--caption-color` and
 * `--overlay-color`.
 */
@Component({
  selector: 'app-category-tiles',
  imports: [EmptyState, FallbackPicture, IonRippleEffect, IonSkeletonText],
  template: `
    @if (waiting()) {
      @for (tile of [1, 2, 3]; track tile) {
        <ion-skeleton-text class="zq-skeleton" animated />
      }
    } @else {
      @for (tile of details(); track $index) {
        <button class="fill ion-activatable" (click)="funcProvider.execFunction(tile.execFunction)">
          <!-- Browsers ask for a lazy one when it comes into view, where it would push away what is below it. -->
          <img class="ctg-img" [attr.loading]="$index < 12 ? null : 'lazy'" [appPicture]="tile.img" alt="" />
          <span class="ctg-imgFilter"></span>
          <span class="title ctg-title">{{ tile.title }}</span>
          <ion-ripple-effect />
        </button>
      } @empty {
        <app-empty-state />
      }
    }
  `,
  styles: `
    ion-skeleton-text {
      height: 35vmax;
      margin: 0;
      border-block: 1px solid var(--ion-color-page);
    }

    /* A long title in large letters makes its tile taller. */
    button {
      display: grid;
      grid-template-columns: 100%;
      width: 100%;
      min-height: 64px;
      padding: 0;
      background: none;
      font: inherit;
    }

    .ctg-img,
    .ctg-title {
      grid-area: 1 / 1;
    }

    .ctg-img {
      width: 100%;
      height: var(--tile-height, auto);
      /* Room until the picture has come */
      aspect-ratio: auto 6 / 5;
      min-height: 100%;
    }

    .ctg-imgFilter {
      background: linear-gradient(
        to top,
        var(--overlay-color, var(--ion-color-image_overlay)),
        transparent 33%
      );
    }

    .ctg-title {
      position: relative;
      inset: auto;
      place-self: end;
      margin: var(--caption-space, 16px);
      color: var(--caption-color, var(--ion-color-image_text));
      font-size: var(--caption-size, 1.0625rem);
      font-weight: 700;
      overflow-wrap: anywhere;
      text-shadow: 0 0 6px var(--overlay-color, var(--ion-color-image_overlay));
    }
  `,
})
export class CategoryTiles {
  /**
   * The tiles at index 0 to 11 load their pictures at once; from the thirteenth on they are lazy.
   * An empty array brings up the empty state.
   */
  readonly details = input.required<CategoryTileEntry[]>();
  /**
   * Takes precedence over details. Keep it set until the answer is there, or an empty list shows
   * the empty state too early.
   */
  readonly waiting = input(false, { transform: booleanAttribute });
  /**
   * Not private, because the template calls it in the click handler.
   */
  protected readonly funcProvider = inject(FuncProvider);
}
