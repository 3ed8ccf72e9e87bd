/*
 * Shows the gallery as tiles with pictures fitted whole and corners rounded by 5px, handing itself
 * over as their page.
 */
import { Component } from '@angular/core';
import { GalleryPage } from '../gallery-page';
import { GalleryTiles } from '../gallery-tiles';

@Component({
  selector: 'app-gallery-list-9',
  imports: [GalleryTiles],
  template: `
    <app-gallery-tiles [page]="this" />
  `,
  styles: `
    app-gallery-tiles {
      --picture-fit: contain;
      --tile-radius: 5px;
    }
  `,
})
export default class Gallerylist9Page extends GalleryPage {}
