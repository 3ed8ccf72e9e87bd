import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PictureHome } from '../picture-home';

/** The term's picture, and over its lower end round buttons in the primary colour that share the rows. */
@Component({
  selector: 'app-home-7',
  imports: [PictureHome],
  template: `
    <app-picture-home [page]="this" fills="icon" />
  `,
  styles: `
    app-picture-home {
      --ion-color-home_shortcut_background: var(--ion-color-primary);
      --zq-home_shortcut_text-on-home_shortcut_background: var(--zq-on-primary);
      --column-widths: repeat(auto-fit, minmax(max(8vmax, 4.8rem + 10px), 1fr));
      --disc-size: 8vmax;
      --icon-size: 32px;
      --title-size: 0.75rem;
      --title-lines: none;
      --space-below: 2vh;
    }
  `,
})
export default class Home7Page extends HomeTermPage {}
