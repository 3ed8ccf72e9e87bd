/*
 * Shows the gallery as tiles with their default look: pictures cropped to squares, without
 * padding.
 */
import { Component } from '@angular/core';
import { GalleryPage } from '../gallery-page';
import { GalleryTiles } from '../gallery-tiles';

@Component({
  selector: 'app-gallery-list-7',
  imports: [GalleryTiles],
  template: `
    <app-gallery-tiles [page]="this" />
  `,
})
export default class Gallerylist7Page extends GalleryPage {}
