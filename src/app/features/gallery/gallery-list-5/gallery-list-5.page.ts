import { Component } from '@angular/core';
import { GalleryPage } from '../gallery-page';
import { GalleryCards } from '../gallery-cards';

@Component({
  selector: 'app-gallery-list-5',
  imports: [GalleryCards],
  template: `
    <app-gallery-cards [page]="this" card="card-noShadow" />
  `,
})
export default class Gallerylist5Page extends GalleryPage {}
