/*
 * Shows a contact with its picture beside the name; the map and the client's own button wording
 * stay as in plainLayout.
 */
import { Component } from '@angular/core';
import { ContactPage, plainLayout } from '../contact-page';
import { ContactScreen } from '../contact-screen';

@Component({
  selector: 'app-contact-2-2',
  imports: [ContactScreen],
  template: `
    <app-contact-screen [page]="this" />
  `,
})
export default class Contact22Page extends ContactPage {
  override readonly layout = { ...plainLayout, picture: 'beside-name' } as const;
}
