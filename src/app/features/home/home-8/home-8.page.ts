import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureHome } from '../picture-home';

/** The term's picture, which stays still, and over it the children as see-through tiles. */
@Component({
  selector: 'app-home-8',
  imports: [PictureHome],
  template: `
    <app-picture-home [page]="this" fills="nothing" pictured [waiting]="9" still />
  `,
  styles: `
    app-picture-home {
      --place: flex-start;
      --tile-height: 15vmax;
    }
  `,
})
export default class Home8Page extends HomeTermPage {}
