/*
 * Shows a contact with its picture beside the map, and with the fixed wording on the button that
 * shows the way.
 */
import { Component } from '@angular/core';
import { ContactPage, plainLayout } from '../contact-page';
import { ContactScreen } from '../contact-screen';

@Component({
  selector: 'app-contact-2-1',
  imports: [ContactScreen],
  template: `
    <app-contact-screen [page]="this" />
  `,
})
export default class Contact21Page extends ContactPage {
  override readonly layout = { ...plainLayout, picture: 'beside-map', hasOwnButtonText: false } as const;
}
