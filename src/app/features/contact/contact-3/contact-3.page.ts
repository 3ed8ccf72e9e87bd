import { Component } from '@angular/core';
import { ContactPage, plainLayout } from '../contact-page';
import { ContactScreen } from '../contact-screen';

@Component({
  selector: 'app-contact-3',
  imports: [ContactScreen],
  template: `
    <app-contact-screen [page]="this" />
  `,
})
export default class Contact3Page extends ContactPage {
  override readonly layout = { ...plainLayout, hasMap: false };

  /** The pages without pictures show the same, and share their copies. */
  protected override copyKey(): string {
    return `contact-detail-1_${this.id}`;
  }
}
