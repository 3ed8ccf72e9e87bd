import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureCards } from '../picture-cards';

/** The term's picture, and below it a wide picture for each child, with the title on a band along its upper edge. */
@Component({
  selector: 'app-home-16',
  imports: [PictureCards],
  template: `
    <app-picture-cards [page]="this" titles="top" />
  `,
})
export default class Home16Page extends HomeTermPage {}
