import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureHome } from '../picture-home';

/** The term's picture, and over its lower end the children as see-through tiles. */
@Component({
  selector: 'app-home-8-2',
  imports: [PictureHome],
  template: `
    <app-picture-home [page]="this" fills="nothing" pictured [waiting]="6" />
  `,
  styles: `
    app-picture-home {
      --tile-height: 15vmax;
    }
  `,
})
export default class Home82Page extends HomeTermPage {}
