/*
 * Shows the gallery as tiles with 8px of padding around each picture, handing itself over as their
 * page.
 */
import { Component } from '@angular/core';
import { GalleryPage } from '../gallery-page';
import { GalleryTiles } from '../gallery-tiles';

@Component({
  selector: 'app-gallery-list-10',
  imports: [GalleryTiles],
  template: `
    <app-gallery-tiles [page]="this" />
  `,
  styles: `
    app-gallery-tiles {
      --tile-padding: 8px;
    }
  `,
})
export default class Gallerylist10Page extends GalleryPage {}
