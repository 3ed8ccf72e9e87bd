/*
 * Shows the gallery through `GalleryCards` with the `card-noShadow` setting; opening a picture is
 * inherited from `GalleryPage`.
 */
import { Component } from '@angular/core';
import { GalleryCards } from '../gallery-cards';
import { GalleryPage } from '../gallery-page';

@Component({
  selector: 'app-gallery-list-5',
  imports: [GalleryCards],
  template: `
    <app-gallery-cards [page]="this" card="card-noShadow" />
  `,
})
export default class Gallerylist5Page extends GalleryPage {}
