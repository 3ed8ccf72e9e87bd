/*
 * Shows the gallery as a coverflow inside the page frame, handing itself to both. `has_next` is
 * overridden with a constant false, while the coverflow calls `loadList` as its end nears.
 */
import { Component, signal } from '@angular/core';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';
import { GalleryCoverflow } from '../gallery-coverflow';
import { GalleryPage } from '../gallery-page';

@Component({
  selector: 'app-gallery-list-4',
  imports: [GalleryCoverflow, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content><app-gallery-coverflow [page]="this" /></ng-template>
    </app-page-frame>
  `,
})
export default class Gallerylist4Page extends GalleryPage {
  /** The slides ask for further pictures themselves. */
  override readonly has_next = signal(false);
  /**
   * A single block half the screen high holds the place of the slides.
   */
  protected readonly bars: Bar[] = [['100%', '50vh']];
}
