import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureCards } from '../picture-cards';

/** The term's picture, and below it a wide picture for each child, with the title on a band along its lower edge. */
@Component({
  selector: 'app-home-15',
  imports: [PictureCards],
  template: `
    <app-picture-cards [page]="this" titles="bottom" />
  `,
})
export default class Home15Page extends HomeTermPage {}
