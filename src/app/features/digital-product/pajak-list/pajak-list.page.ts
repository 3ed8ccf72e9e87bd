/*
 * Lists the product groups of the type given by the page's id and links each to the bills form.
 */
import { Component, signal } from '@angular/core';
import { Id } from '@core/data/records';
import { PpobProductGroup } from '../biller';
import { BillerMenu, BillerMenuPage } from '../biller-menu';

/** The taxes. */
@Component({
  selector: 'pajak-list',
  imports: [BillerMenu],
  template: `
    <app-biller-menu [page]="this" />
  `,
})
export default class PajakListPage extends BillerMenuPage<PpobProductGroup> {
  readonly title = signal('Pajak');

  protected override request() {
    return this.biller.getGroups(this.id);
  }

  /**
   * Passes the group's product_group_id, not its id, because the bills form loads a tax's products
   * by that number.
   */
  protected linkTo({ product_group_id }: PpobProductGroup): [string, Id] {
    return ['/bills-form', product_group_id];
  }
}
