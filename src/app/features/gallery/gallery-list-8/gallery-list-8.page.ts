/*
 * Shows the gallery through `GalleryCards` without a `card` setting, handing itself over as the
 * page.
 */
import { Component } from '@angular/core';
import { GalleryCards } from '../gallery-cards';
import { GalleryPage } from '../gallery-page';

@Component({
  selector: 'app-gallery-list-8',
  imports: [GalleryCards],
  template: `
    <app-gallery-cards [page]="this" />
  `,
})
export default class Gallerylist8Page extends GalleryPage {}
