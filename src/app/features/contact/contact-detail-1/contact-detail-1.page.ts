import { Component } from '@angular/core';
import { ContactPage } from '../contact-page';
import { ContactScreen } from '../contact-screen';

@Component({
  selector: 'app-contact-detail1',
  imports: [ContactScreen],
  template: `
    <app-contact-screen [page]="this" />
  `,
})
export default class ContactDetail1Page extends ContactPage {
  /** The pages without pictures show the same, and share their copies. */
  protected override copyKey(): string {
    return `contact-detail-1_${this.id}`;
  }
}
