/*
 * Shows the gallery as tiles with each picture fitted whole instead of cropped, handing itself
 * over as their page.
 */
import { Component } from '@angular/core';
import { GalleryPage } from '../gallery-page';
import { GalleryTiles } from '../gallery-tiles';

@Component({
  selector: 'app-gallery-list-1',
  imports: [GalleryTiles],
  template: `
    <app-gallery-tiles [page]="this" />
  `,
  styles: `
    app-gallery-tiles {
      --picture-fit: contain;
    }
  `,
})
export default class GalleryList1Page extends GalleryPage {}
