import { Component } from '@angular/core';
import { GalleryPage } from '../gallery-page';
import { GalleryCards } from '../gallery-cards';

@Component({
  selector: 'app-gallery-list-8',
  imports: [GalleryCards],
  template: `
    <app-gallery-cards [page]="this" />
  `,
})
export default class Gallerylist8Page extends GalleryPage {}
