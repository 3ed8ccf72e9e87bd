import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { TitleList } from '@ui/title-list';

@Component({
  selector: 'app-contact-list-1',
  imports: [TitleList],
  template: `
    <app-title-list [page]="this" />
  `,
})
export default class ContactList1Page extends TermListPage {
  /** The route goes without the number of the page. */
  protected override copyKey(): string {
    return `contact-list-1_${this.id}`;
  }
}
