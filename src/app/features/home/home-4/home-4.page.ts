import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureHome } from '../picture-home';

/** The term's picture, and over its lower end a round tile for each child. */
@Component({
  selector: 'app-home-4',
  imports: [PictureHome],
  template: `
    <app-picture-home [page]="this" [waiting]="6" still />
  `,
  styles: `
    app-picture-home {
      --tile-width: min(27vmin, 150px);
      --tile-height: var(--tile-width);
      --tile-radius: 50%;
      --icon-size: min(10vw, 56px);
    }
  `,
})
export default class Home4Page extends HomeTermPage {}
