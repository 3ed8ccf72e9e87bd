/*
 * Lists the biller's types of bills and links them to the bills form, except type 17, which leads
 * to the list of taxes.
 */
import { Component, signal } from '@angular/core';
import { PpobType } from '../biller';
import { BillerMenu, BillerMenuPage } from '../biller-menu';

/** What can be paid; the taxes have a list of their own. */
@Component({
  selector: 'bills-product-list',
  imports: [BillerMenu],
  template: `
    <app-biller-menu [page]="this" />
  `,
})
export default class BillsProductListPage extends BillerMenuPage<PpobType> {
  readonly title = signal('Bills');

  protected override request() {
    return this.biller.getTypes('bills');
  }

  /**
   * Compares the exact name, capitals included.
   */
  protected override isListed({ name }: PpobType): boolean {
    return name !== 'ZAKAT';
  }

  /**
   * The type may be a number or a text, so it is compared as text and passed on unchanged.
   */
  protected linkTo({ type }: PpobType): [string, number | string] {
    return [String(type) === '17' ? '/pajak-list' : '/bills-form', type];
  }
}
