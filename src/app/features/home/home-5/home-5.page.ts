import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureHome } from '../picture-home';

/** The term's picture, and over its lower end a round button for each child, with the title below. */
@Component({
  selector: 'app-home-5',
  imports: [PictureHome],
  template: `
    <app-picture-home [page]="this" fills="icon" [waiting]="8" still />
  `,
  styles: `
    app-picture-home {
      /* Four across, or fewer in large letters */
      --column-widths: repeat(auto-fill, minmax(max(25% - 8px, 4.5rem), 1fr));
      --disc-size: min(15vmin, 90px);
      --icon-size: min(8vmin, 48px);
    }
  `,
})
export default class Home5Page extends HomeTermPage {}
