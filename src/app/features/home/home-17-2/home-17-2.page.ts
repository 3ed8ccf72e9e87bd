import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureCards } from '../picture-cards';

/** The term's picture, and below it a wide picture for each child, with the title in its middle. */
@Component({
  selector: 'app-home-17-2',
  imports: [PictureCards],
  template: `
    <app-picture-cards [page]="this" titles="center" />
  `,
})
export default class Home172Page extends HomeTermPage {}
